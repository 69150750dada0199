/*
 * Lets the player choose the chat channel to share to, world or union, with one button for each;
 * ShareChitView on the window handles the choice.
 */
import { prefab } from '@engine';
import { Btn, Row, Text, Window } from '@kit';
import { ShareChitView } from '@script/view/chitchat/ShareChitView';

export default prefab('prefabDir/common/CommonShare', () => (
  <Window name="CommonShare" title="分享" w={600} gap={30}>
    <ShareChitView quickClose />
    <Row frame="inset" h={130} spread="center">
      <Text size={26} text="请选择你要分享的聊天频道" />
    </Row>
    <Row spread="center" gap={40}>
      <Btn name="world" text="世界" look="red" />
      <Btn name="union" text="联盟" look="jade" />
    </Row>
  </Window>
));
/**
 * Empty, since the question and both labels are fixed in the tree.
 */
export const sample = {};
