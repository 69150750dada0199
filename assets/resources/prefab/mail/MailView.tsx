/*
 * Lays out the mailbox window: a count line, a list whose cells are MailItem prefabs, and two
 * buttons for deleting read letters and claiming everything.
 */
import { prefab } from '@engine';
import { Btn, ListView, Row, Text, Window } from '@kit';
import { MailView } from '@script/view/mail/MailView';
import MailItem, { letters } from './MailItem';

export default prefab('prefab/mail/MailView', () => (
  <Window name="MailView" title="邮件" h={1060}>
    <MailView quickClose />
    <Text name="amount" kind="small" size={22} align="center" />
    <ListView name="list" cell={MailItem} pad={6} empty="主公，暂无收到任何邮件哟。" />
    <Row name="buttons" spread="around">
      <Btn name="deleteRead" text="删除已读" look="wood" />
      <Btn name="receiveAll" text="一键领取" look="red" />
    </Row>
  </Window>
));
/**
 * The count 5/30 agrees with the five entries in letters; change both together.
 */
export const sample = { amount: '当前邮件：5/30', list: letters };
