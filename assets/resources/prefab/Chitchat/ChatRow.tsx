/*
 * One chat line, built in two mirrored halves: theirs with the portrait on the left, mine with it
 * on the right. A message fills one half and the other is set to false. Both halves use the same
 * child names, so code that fills them can treat them alike but must start from the right half.
 * The sample lines are also what the chat page shows in its list.
 */
import { comp, prefab } from '@engine';
import { Column, Pic, Rich, Row, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { ChatRow } from '@script/view/chitchat/ChatRow';
import { item_WordBubble } from '@script/view/chitchat/item_WordBubble';

/** the ground is turned so that its tail points to who speaks */
const Bubble = ({ isOwn }: { isOwn?: boolean }) => (
  <Column align="start" pad={isOwn ? [13, 28, 17, 18] : [13, 18, 17, 28]}>
    <Pic name="bubble" frame="bubble:left" left={0} right={0} top={0} bottom={0} sx={isOwn ? -1 : 1} />
    <Rich name="words" size={24} color="#3a2414" />
  </Column>
);
/**
 * Has no frame of its own; the data gives one, or false when the speaker bears no title.
 */
const Title = () => <Pic name="title" w={120} h={32} />;

/**
 * The second half reverses the order of its children, so that the portrait stands at the outer
 * edge and the name at the end of the heading nearest to it. The padding of 70 is on the far side
 * from the portrait and keeps a long message from running the full width. In the bubble only the
 * ground is flipped, as the words are its sibling; put inside it, they would be mirrored too.
 */
export default prefab('prefab/Chitchat/ChatRow', () => (
  <Column name="ChatRow" gap={0}>
    <ChatRow />
    <Row name="theirs" align="start" gap={16} pad={[8, 70, 4, 10]}>
      {comp(item_WordBubble)}
      <PlayerHead name="avatar" size={78} />
      <Column align="start" gap={4}>
        <Row gap={10}>
          <Text name="playerName" size={22} bold />
          <Title />
          <Text name="time" kind="small" size={18} />
        </Row>
        <Bubble />
      </Column>
    </Row>
    <Row name="mine" align="start" gap={16} pad={[8, 10, 4, 70]} spread="end">
      {comp(item_WordBubble)}
      <Column align="end" gap={4}>
        <Row gap={10}>
          <Text name="time" kind="small" size={18} />
          <Title />
          <Text name="playerName" size={22} bold />
        </Row>
        <Bubble isOwn />
      </Column>
      <PlayerHead name="avatar" size={78} />
    </Row>
  </Column>
));

/**
 * sign gives the markup for an emoji inside a message. said derives the portrait's looks from
 * headId, so that a speaker looks the same in every line: 1003 % 6 is 1 and 1003 % 3 is 1, giving
 * frame 2002 and VIP level 1. A title left out stays false instead of becoming the text
 * label:false.
 */
const sign = (id: number) => `<img src='Chat/emoji/emoji_${id}' width=48 height=48 />`,
  said = (headId: number, playerName: string, words: string, title: string | false = false) => ({
    avatar: { headId, headFrameId: 2001 + (headId % 6), vipLevel: headId % 3 },
    playerName,
    title: title && `label:${title}`,
    time: '[05-03 21:05]',
    words,
  });
/**
 * Each sets the opposite half to false, so that one message never fills both. theirs takes the
 * same arguments as said, the optional title included; mine fixes the speaker and gives no title.
 */
const theirs = (...line: Parameters<typeof said>) => ({ theirs: said(...line), mine: false }),
  mine = (words: string) => ({ mine: said(1001, '云中鹤', words), theirs: false });
/**
 * Chosen to cover the different shapes of a message: with a title, with an emoji in the text, the
 * player's own with a coloured name, one long enough to wrap, and one of emojis alone.
 */
export const lines = [
  theirs(1003, '顾长风', '有没有一起去千层阁的？我卡在这一层三天了', '一方豪杰:blue'),
  theirs(1004, '沈清歌', `算我一个！${sign(2)}`),
  mine(`我也去，带上我家<color=#a2571c>[裴昭]</color>${sign(11)}`),
  theirs(
    1009,
    '裴无咎',
    '昨夜行军遇雨，将士们唱了一路的歌。天明时分兵临城下，守军竟也跟着唱起来，城门就这么开了。',
    '剑试天下:violet',
  ),
  theirs(1006, '柳如初', `${sign(19)}${sign(22)}`),
];
export const sample = lines[0];
