/*
 * Lays out a dark row for one past fight: two avatars with VS between them, the outcome and the
 * change of rank, and a seal at the end. Both seals lie on the same spot, so just one of them
 * should be on at a time.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, Pic, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { officialdomJournalItem } from '@script/view/officialdom/officialdomJournalItem';

export default prefab('prefab/officialdom/officialdomJournalItem', () => (
  <ListRow name="officialdomJournalItem" h={136} look="dark" pad={[10, 22, 16, 22]} gap={18}>
    {comp(officialdomJournalItem)}
    <PlayerHead name="myPlayerAvatar" size={78} />
    <Text kind="number" font="title" size={30} color="gold" text="VS" />
    <PlayerHead name="PlayerAvatar" size={78} />
    <Column gap={6} grow={1} align="center">
      <Text name="slOrsb" kind="light" bold size={25} />
      <Text name="rankingChange" kind="light" size={22} />
    </Column>
    <node w={76} h={76}>
      <Pic name="slSprite" frame="seal:胜:red" w={76} h={76} />
      <Pic name="sbSprite" frame="seal:败:gray" w={76} h={76} />
    </node>
  </ListRow>
));
/**
 * hasWon sets the text and both seals, so they cannot disagree. `look` varies the opponent: 4
 * gives headId 1005, headFrameId 2005 and vipLevel 0 (4 % 4), and the remainder keeps the frame
 * between 2001 and 2006.
 */
export const fought = (hasWon: boolean, rankingChange: string, look: number) => ({
  myPlayerAvatar: { headId: 1003, headFrameId: 2003, vipLevel: 2 },
  PlayerAvatar: { headId: 1001 + look, headFrameId: 2001 + (look % 6), vipLevel: look % 4 },
  slOrsb: hasWon ? '进攻胜利' : '进攻失败',
  rankingChange,
  slSprite: hasWon,
  sbSprite: !hasWon,
});
export const sample = fought(true, '排名上升6', 4);
