/*
 * Lays out one row of the mailbox and builds the example letters for it. The whole row is a
 * Button, with an icon and dot on the left, subject and sender in the middle, and attachment mark,
 * received label and time on the right. The mail helper derives the row's flags from two booleans,
 * and MailView reuses the resulting letters.
 */
import { Button, comp, prefab } from '@engine';
import { Column, Dot, GOOD, ListRow, Pic, Text } from '@kit';
import { MailItem } from '@script/view/mail/MailItem';

export default prefab('prefab/mail/MailItem', () => (
  <ListRow name="MailItem" h={104} pad={[8, 20, 12, 16]}>
    {comp(Button)}
    <MailItem />
    <Pic name="icon" frame="icon:信" w={70} h={70}>
      <Dot right={-6} top={-6} />
    </Pic>
    <Column gap={4} grow={1} align="start">
      <Text name="mailTitle" kind="head" size={25} />
      <Text name="sender" kind="small" />
    </Column>
    <Column gap={4} align="end">
      <Pic name="attachment" frame="gi:present/gold" w={42} h={42} />
      <Text name="received" size={20} bold color={GOOD} text="已领取" />
      <Text name="sendTime" kind="small" />
    </Column>
  </ListRow>
));
/**
 * received needs a letter that is read and no longer full. Read with isFull left at its default
 * true gives the opened icon, attachment and dot true, received false.
 */
const mail = (mailTitle: string, sender: string, sendTime: string, isRead: boolean, isFull = true) => ({
  icon: isRead ? 'icon:拆开的信' : 'icon:信',
  mailTitle,
  sender,
  sendTime: `2024-05-${sendTime}`,
  attachment: isFull,
  received: isRead && !isFull,
  dot: isFull,
});
export const letters = [
  mail('掌门亲启', '执事堂', '01 09:30', true, false),
  mail('江湖行路须知', '藏经阁', '01 09:30', true, false),
  mail('桃花酿成', '青崖宗　顾长风', '02 14:00', true),
  mail('商队过境', '听涛阁　沈清歌', '02 19:00', false),
  mail('山中落雪', '落霞谷　裴无咎', '03 10:00', false, false),
];
export const sample = letters[2];
