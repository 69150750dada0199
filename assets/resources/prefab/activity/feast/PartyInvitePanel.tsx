/*
 * Builds the window that sends banquet invitations, with one card for the whole server and one for
 * the alliance. Both come from the same component and differ just in the values passed to it.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Pic, Row, Text, Window } from '@kit';
import { PartyInvitePanel } from '@script/view/feast/PartyInvitePanel';

interface Channel {
  icon: string;
  text: string;
  note: string;
  /**
   * Name of the button's node, not its caption; the two cards share a window, so each needs a name
   * of its own.
   */
  button: string;
  /**
   * Name of the text node for the time, which starts without text and is filled from data under
   * this name.
   */
  time: string;
}
const Way = ({ icon, text, note, button, time }: Channel) => (
  <Card>
    <Row gap={16}>
      <Pic frame={icon} w={72} h={72} />
      <Column grow={1} gap={4}>
        <Text kind="small" size={21} text={note} />
        <Text name={time} kind="value" size={24} color="#a32c16" />
      </Column>
      <Btn name={button} text={text} look="red" w={200} />
    </Row>
  </Card>
);
export default prefab('prefab/activity/feast/PartyInvitePanel', () => (
  <Window name="PartyInvitePanel" title="邀请玩家" w={640}>
    <PartyInvitePanel quickClose />
    <Text kind="head" size={25} align="center" text="发送宴会参与邀请" />
    <Way
      icon="gi:scroll-unfurled/red"
      text="全服玩家"
      note="【国公宴专属】"
      button="btn_allServer"
      time="lb_allServerTime"
    />
    <Way
      icon="gi:tower-flag/wood"
      text="联盟玩家"
      note="请同盟之友共饮"
      button="btn_union"
      time="lb_unionTime"
    />
  </Window>
));
export const sample = { lb_allServerTime: '', lb_unionTime: '04:32秒' };
