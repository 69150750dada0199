/*
 * Draws one row of a ranking: place, avatar, name with a note, and a score. It also exports the
 * builders of sample rows, so other ranking screens can show the same people without repeating the
 * avatar data.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, Pic, RankMark, Row, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { rankingListItem } from '@script/view/rankingList/rankingListItem';

/**
 * The fightIcon picture has its own name so that a ranking not measured in strength can hide it,
 * as best does with fightIcon: false.
 */
export default prefab('prefab/rankingList/rankingListItem', () => (
  <ListRow name="rankingListItem" h={108} pad={[8, 24, 12, 14]} gap={20}>
    {comp(rankingListItem)}
    <RankMark name="place" />
    <PlayerHead name="avatar" size={72} />
    <Column gap={3} grow={1} align="start">
      <Text name="playerName" kind="head" size={25} />
      <Text name="note" kind="small" size={20} />
    </Column>
    <Row gap={6} spread="end">
      <Pic name="fightIcon" frame="gi:crossed-swords/gold" w={32} h={32} />
      <Text name="score" kind="value" size={25} />
    </Row>
  </ListRow>
));
/**
 * Ids are derived from place so that neighbours look different yet stay the same on each run.
 * Place 4 for a man gives headId 1001 + 2 * 4 + 0 = 1009, frame 2001 + 4 = 2005 and VIP 0. Men get
 * odd head ids and women even ones, within 1001 to 1010.
 */
export const ranked = (place: number, playerName: string, note: string, score: string, isWoman = false) => ({
  place,
  avatar: {
    headId: 1001 + 2 * (place % 5) + Number(isWoman),
    headFrameId: 2001 + (place % 6),
    vipLevel: place % 4,
  },
  playerName,
  note,
  score,
});
/** who leads a way to play, by what each has reached */
export const best = (scores: string[]) =>
  ['顾长风', '沈清歌', '独孤照夜', '裴无咎', '柳如初'].slice(0, scores.length).map((name, i) => ({
    ...ranked(i + 1, name, `LV.${41 - 2 * i}`, scores[i]!, i % 3 === 1),
    fightIcon: false,
  }));
/**
 * Uses a place below the podium, so the row is seen as an ordinary entry.
 */
export const sample = ranked(4, '裴无咎', '县令', '98.6万');
