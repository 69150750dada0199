/*
 * A row that points to another place in the game: picture, name, description and a button to go
 * there. The column of texts grows, which keeps the button at the right edge however short they
 * are.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Text } from '@kit';
import { InterfaceJumpNew } from '@script/ui/InterfaceJumpNew';

export default prefab('prefab/Common/InterfaceJumpNew', () => (
  <ListRow name="jump">
    <InterfaceJumpNew />
    <Pic name="spIcon" w={68} h={68} />
    <Column grow={1} gap={0}>
      <Text name="theName" kind="head" size={25} />
      <Text name="desc" kind="small" />
    </Column>
    <Btn name="go" text="前往" size="small" look="jade" />
  </ListRow>
));
export const sample = { spIcon: 'medal:gold', theName: '点将台', desc: '张榜招贤，结识天下豪杰。' };
