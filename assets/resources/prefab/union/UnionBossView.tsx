/*
 * Lays out the page for fighting the union's bosses: progress chests on top, a sideways strip of
 * stages, the boss beside the damage ranking, then the rewards and a footer with the challenge
 * button. The markup computes no state; the UnionBossView component sits first inside the page,
 * and the nodes carry names that the example data repeats as keys. The stage strip and the ranking
 * take their cells from the two neighbouring prefabs.
 */
import { prefab } from '@engine';
import { Bar, Btn, Card, Column, IconBtn, ListView, Page, Pic, Rich, Row, Space, Text } from '@kit';
import { CCYID, TaskType } from '@script/names/enums';
import { BoxBar } from '@script/ui/ScoreBoxes';
import { standing } from '@script/ui/StandingLine';
import { CurrencyBar, GoodsRow } from '@script/ui/widgets';
import { UnionBossView } from '@script/view/union/UnionBossView';
import UnionBossItem, { boss } from './UnionBossItem';
import UnionBossRankItem from './UnionBossRankItem';

/** camp, rank and arms of the boss, on little plates */
const Trait = (name: string) => (
  <Row frame="tag:violet" h={34} pad={[0, 12]}>
    <Text kind="light" name={name} size={21} bold />
  </Row>
);
/**
 * The name goes to the goods row, not to the column, so the two uses need different ones:
 * challengeReward and killReward are also keys of the sample.
 */
const Reward = ({ name, text }: { name: string; text: string }) => (
  <Column frame="row:dark" pad={[12, 16, 18, 16]} gap={8} grow={1}>
    <Text kind="light" size={21} text={text} />
    <GoodsRow name={name} size={78} gap={10} />
  </Column>
);
const Footer = () => (
  <Row grow={1} gap={18}>
    <IconBtn name="damageBonus" icon="gi:open-treasure-chest/gold" text="累计伤害" look="jade" w={72} />
    <Space />
    <Rich name="remainingTimes" light size={24} w={170} />
    <Btn name="challenge" text="挑战" look="red" w={220} />
  </Row>
);

/**
 * The about block and the nobody line start inactive, so neither an unfilled boss nor the
 * empty-ranking note shows until something turns them on. map hands Trait a string that becomes
 * the name of the text inside the plate, so the three strings must match the keys that fill them.
 */
export default prefab('prefab/union/UnionBossView', () => (
  <Page
    name="UnionBossView"
    title="联盟首领"
    frame="field:burning"
    gap={12}
    purse={<CurrencyBar ids={[CCYID.xmgx, CCYID.JADE]} />}
    footer={<Footer />}
  >
    <UnionBossView />
    <Card gap={2} pad={[10, 18, 14, 18]}>
      <Text name="cleared" size={21} />
      <BoxBar name="chests" type={TaskType.unionBoss} count={4} isWorded />
    </Card>
    <ListView
      name="checkpointslist"
      cell={UnionBossItem}
      axes="x"
      gap={10}
      pad={8}
      frame="row:dark"
      h={178}
      grow={0}
    />
    <Row grow={1} gap={12} align="stretch">
      <node grow={1}>
        <Pic frame="altar" w={400} h={122} x={0} bottom={34} />
        <Pic name="bossSprite" w={264} h={459} x={0} bottom={82} />
        <Column name="about" left={0} top={0} gap={8} align="start" active={false}>
          <Row frame="row:dark" pad={[4, 22, 8, 18]}>
            <Text name="bossName" kind="title" size={40} />
          </Row>
          <Row gap={8}>{['bossNationality', 'famousGeneral', 'archer'].map(Trait)}</Row>
        </Column>
        <Bar name="progressBar" look="red" h={32} left={0} right={0} bottom={0} />
        <Text name="remainingBlood" kind="number" size={21} x={0} bottom={3} />
      </node>
      <Column frame="row:dark" w={290} pad={[12, 8, 16, 8]} gap={6}>
        <Text kind="light" size={21} text="伤害排行" align="center" />
        <ListView name="rankList" cell={UnionBossRankItem} gap={0} frame="" />
        <Text name="nobody" kind="light" size={21} text="尚无人出手" x={0} y={0} active={false} />
      </Column>
    </Row>
    <Row gap={12}>
      <Reward name="challengeReward" text="挑战奖励" />
      <Reward name="killReward" text="击杀奖励" />
    </Row>
  </Page>
));
/**
 * The first stack is fixed and the argument sets the second: goods(10) gives 60 of id 10006 and 10
 * of id 10002.
 */
const goods = (jade: number) => [
  { id: 10006, count: 60 },
  { id: 10002, count: jade },
];
/**
 * map passes its index on as place, so the first two bosses are cleared, 屠千里 at index 2 is being
 * fought and the last three are locked. The chest score of 2 is below the first step of 5, so no
 * chest is reached yet; steps and words run in parallel, one of each for the 4 chests.
 */
export const sample = {
  cleared: '已通关 2/30',
  chests: {
    score: 2,
    steps: [5, 10, 20, 30],
    words: ['击败5位首领', '击败10位首领', '击败20位首领', '击败30位首领'],
  },
  checkpointslist: ['马三刀', '雷万钧', '屠千里', '阎九', '罗刹', '鬼斧'].map((who, place) =>
    boss(place, who),
  ),
  about: true,
  bossName: '血手屠千里',
  bossSprite: 'full:屠千里?calling=bandit',
  bossNationality: '魏',
  famousGeneral: '勇将',
  archer: '骑',
  progressBar: 0.42,
  remainingBlood: '42.18%',
  nobody: false,
  rankList: [
    standing(1, '顾长风', 2860000),
    standing(2, '沈清歌', 1204300),
    standing(3, '裴无咎', 98600),
    standing(4, '柳如初', 45200),
  ],
  challengeReward: goods(10),
  killReward: goods(60),
  remainingTimes: '<color=#F2EFDD>剩余次数：</c><color=#12FF00>3</color>',
};
