/*
 * One applicant to the union, with avatar, name and combat strength beside the buttons to accept
 * or refuse.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Row, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';

export default prefab('prefab/union/recruitmentManagementItem', () => (
  <ListRow name="recruitmentManagementItem" h={112} pad={[8, 16, 12, 20]} gap={20}>
    <PlayerHead name="head" size={76} />
    <Column gap={6} grow={1}>
      <Text name="theName" kind="head" size={25} />
      <Row gap={6}>
        <Pic frame="gi:crossed-swords/gold" w={26} h={26} />
        <Text name="Combat" kind="value" size={21} />
      </Row>
    </Column>
    <Btn name="accept" text="同意入盟" size="small" look="jade" w={132} />
    <Btn name="refuse" text="拒绝入盟" size="small" look="wood" w={132} />
  </ListRow>
));
/**
 * Combat keeps its capital because the key has to equal the name of the node. The strength and the
 * head frame are the same for each applicant made here.
 */
export const applicant = (theName: string, headId: number) => ({
  head: { headId, headFrameId: 2001 },
  theName,
  Combat: '1243109',
});
export const sample = applicant('柳如初', 1004);
