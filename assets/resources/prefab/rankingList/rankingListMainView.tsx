/*
 * Builds the main ranking page: tabs on top, a podium for the first three, a table of entries and
 * a footer with the player's own rank. Pedestal draws one podium place and the Winner component on
 * it handles its content, while the list rows come from rankingListItem. The sample feeds the
 * podium and the table from the same three records.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, HeadRow, ListView, Page, Pic, Rich, Row, Scenery, Tabs, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { rankingListMainView } from '@script/view/rankingList/rankingListMainView';
import { Winner } from '@script/view/rankingList/Winner';
import rankingListItem, { ranked } from './rankingListItem';

/** one of the first three on their pedestals */
const Pedestal = ({ place }: { place: 1 | 2 | 3 }) => {
  // Index 0 is filler because places count from 1: place 1 gives 150, 2 gives 118 and 3 gives 98.
  // The type 1 | 2 | 3 keeps the lookup in range, which is what the non-null mark relies on.
  const high = [0, 150, 118, 98][place]!,
    size = place === 1 ? 118 : 96;
  // Both nobody and avatar start inactive, so an unfilled pedestal shows neither until one is
  // switched on. The place digit is fixed here and does not come from data.
  return (
    <Column name={`top${place}`} w={214} gap={6} align="center" self="end">
      {comp(Winner)}
      <Pic name="nobody" frame="gi:person/wood" w={size} h={size} opacity={150} active={false} />
      <PlayerHead name="avatar" size={size} active={false} />
      <Text name="playerName" kind="number" font="body" size={25} />
      <Pic frame={`podium:${place}`} w={200} h={high}>
        <Pic frame={`place:${place}`} w={58} h={58} top={-2}>
          <Text kind="value" size={24} color="#5a2a10" text={place} y={4} />
        </Pic>
        <Text name="score" kind="number" color="gold" size={22} x={0} bottom={16} />
      </Pic>
    </Column>
  );
};

/**
 * The pedestals stand in the order 2, 1, 3 to put the winner in the middle, and data for the
 * winners row has to follow that order. Two table headings are left blank and named nameHead and
 * valueHead, so their text can be supplied from outside.
 */
export default prefab('prefab/rankingList/rankingListMainView', () => (
  <Page
    name="rankingListMainView"
    title="天榜"
    help={false}
    gap={10}
    footer={
      <Row grow={1} gap={12}>
        <Column gap={4} grow={1} align="start">
          <Rich name="myRank" light size={25} />
          <Row gap={6}>
            <Pic name="myFightIcon" frame="gi:crossed-swords/gold" w={30} h={30} />
            <Text name="myValue" kind="number" color="gold" size={25} />
          </Row>
        </Column>
        <Btn name="worship" text="膜拜" look="red" />
      </Row>
    }
  >
    {comp(rankingListMainView)}
    <Tabs
      name="tabs"
      look="brush"
      items={['战力榜', '出征榜', '等级榜', '产量榜', '联盟榜', '坐骑榜', '神器榜', '官爵榜']}
    />
    <Scenery view="dusk:bare" h={340}>
      <Row name="winners" left={14} right={14} bottom={8} h={322} align="end" spread="between" gap={0}>
        <Pedestal place={2} />
        <Pedestal place={1} />
        <Pedestal place={3} />
      </Row>
    </Scenery>
    <Text kind="small" align="center" text="膜拜榜单主公可获得元宝奖励，每天可膜拜1次。" />
    <HeadRow
      cells={[
        ['名次', 66],
        ['', 0, 'nameHead'],
        ['', 130, 'valueHead'],
      ]}
    />
    <ListView name="list" cell={rankingListItem} gap={6} empty="启禀主公，当前暂时无人上榜哟。" />
  </Page>
));

/**
 * Kept in rank order and used twice below, so the podium and the first three rows cannot disagree.
 */
const BEST = [
  ranked(1, '顾长风', '刺史', '486.2万'),
  ranked(2, '沈清歌', '刺史', '431.7万', true),
  ranked(3, '独孤照夜', '太守', '402.5万'),
];
/**
 * BEST[1], BEST[0], BEST[2] matches the podium order of second, first, third. Only avatar,
 * playerName and score are taken from each record, since a pedestal has no node for the note and
 * draws its own place.
 */
export const sample = {
  winners: [BEST[1]!, BEST[0]!, BEST[2]!].map(({ avatar, playerName, score }) => ({
    nobody: false,
    avatar,
    playerName,
    score,
  })),
  nameHead: '玩家信息',
  valueHead: '总战力',
  list: [
    ...BEST,
    ranked(4, '裴无咎', '太守', '388.1万'),
    ranked(5, '柳如初', '太守', '365.9万', true),
    ranked(6, '上官问天', '县令', '340.3万'),
  ],
  myRank: '<color=#FFFFFF>我的排行：</c><color=#FFBA00>126</color>',
  myValue: '12.8万',
};
