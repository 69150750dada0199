/*
 * Lays out one row of a player list and builds sample data for it. The left side holds the head,
 * name, level, status and fight value, and the right side holds four button groups inside "lists".
 * One row serves four kinds of list because the data switches the groups by position. The helper
 * friend() turns a few arguments into an object keyed by the node names of the layout, so renaming
 * a node means renaming its key as well.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Row, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { AListOfFloor } from '@script/view/friend/AListOfFloor';

/**
 * The spread comes last, so name, text and look reach the button while the shared size stays in
 * one place.
 */
const Small = (props: { name: string; text: string; look?: 'red' | 'jade' | 'wood' | 'gold' }) => (
  <Btn size="small" w={108} h={56} {...props} />
);

/**
 * Group order is part of the contract with friend(): 0 remove/block/gift, 1 relation/add, 2
 * accept/refuse, 3 release. Moving a group changes which index shows it.
 */
export default prefab('prefab/Friend/AListOfFloor', () => (
  <ListRow name="AListOfFloor" h={124} pad={[8, 16, 12, 18]} gap={20}>
    <AListOfFloor />
    <PlayerHead name="avatar" size={82} />
    <Column gap={4} grow={1} align="start">
      <Text name="playerName" kind="head" size={25} />
      <Row gap={12}>
        <Text name="level" kind="small" />
        <Text name="status" size={19} />
      </Row>
      <Row gap={4}>
        <Pic frame="gi:crossed-swords/gold" w={26} h={26} />
        <Text name="fight" kind="value" size={21} />
      </Row>
    </Column>
    <Row name="lists" gap={0}>
      <Row gap={8}>
        <Small name="remove" text="删除" look="wood" />
        <Small name="block" text="拉黑" look="wood" />
        <Small name="gift" text="赠礼" />
      </Row>
      <Row>
        <Text name="relation" size={22} color="#705839" />
        <Btn name="add" text="添加好友" look="jade" size="small" w={150} />
      </Row>
      <Row gap={8}>
        <Small name="accept" text="添加" look="jade" />
        <Small name="refuse" text="拒绝" look="wood" />
      </Row>
      <Small name="release" text="移出" look="wood" />
    </Row>
  </ListRow>
));
/**
 * Default status, taken when a caller leaves the argument out or passes undefined.
 */
const HERE = '在线';
/** one of the four lists shows its buttons */
export const friend = (
  playerName: string,
  headId: number,
  fight: number,
  status = HERE,
  gift = '赠礼',
  list = 0,
) => ({
  avatar: { headId, headFrameId: 2001 + (headId % 6), vipLevel: headId % 4 },
  playerName,
  level: '县令',
  status,
  fight: String(fight),
  lists: [0, 1, 2, 3].map(place => place === list),
  relation: false,
  gift: { text: gift, gray: gift === '已赠', dot: gift === '领取' },
});
/**
 * With headId 1003 the frame is 2001 + 1003 % 6 = 2002 and vipLevel is 1003 % 4 = 3; list stays 0,
 * so lists becomes [true, false, false, false].
 */
export const sample = friend('顾长风', 1003, 486200);
