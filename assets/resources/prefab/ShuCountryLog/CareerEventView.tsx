/*
 * Builds the event window of a simulated life, with one scene picture and three alternative
 * bodies. The choice body tells the year's story and offers answers, outcome tells what came of it
 * and what was gained, and duel presents an opponent with the likely drops. They sit in the same
 * column of the window, so the data has to switch two of them off whenever the third is shown.
 * There is one exported sample for each body.
 */
import { prefab } from '@engine';
import { Btn, Column, Fact, Inset, NameSign, Pic, Rim, Row, Section, Text, Window } from '@kit';
import { GoodsRow, Price } from '@script/ui/widgets';
import { CareerEventView } from '@script/view/shuCountryLog/CareerEventView';

/**
 * The numbers in the options array merely set how many buttons exist; the buttons have no names
 * and are matched to data by position. A fourth answer would need a fourth entry here.
 */
export default prefab('prefab/ShuCountryLog/CareerEventView', () => (
  // what the last year has brought floats over the scene, and not over the title
  <Window name="CareerEventView" title="" w={690} gap={16} top={190}>
    <CareerEventView />
    <Pic name="scene" h={184}>
      <Rim />
    </Pic>
    <Column name="choice" gap={16}>
      <Text name="year" kind="small" size={21} align="center" />
      <Text name="story" size={26} wrap />
      <Column name="options" gap={12}>
        {[1, 2, 3].map(() => (
          <Btn w={620} h={74} />
        ))}
      </Column>
      <Row spread="center" gap={4}>
        <Price name="cost" text="此年所费" size={21} />
      </Row>
    </Column>
    <Column name="outcome" gap={16}>
      <Inset pad={[24, 26]}>
        <Text name="tale" size={26} wrap />
      </Inset>
      <Column name="gains" gap={10}>
        <Section text="所得" />
        <GoodsRow name="lyReward" spread="center" gap={14} isShowName={false} />
      </Column>
      <Row spread="center">
        <Btn name="confirm" text="确认" look="jade" />
      </Row>
    </Column>
    <Column name="duel" gap={14}>
      <Pic frame="vista:dusk:bare" h={430}>
        <Pic name="bossQuality" w={270} h={400} x={0} y={0} />
        <Pic name="boss" w={250} h={414} x={0} bottom={8} />
        <Rim />
        <NameSign name="bossName" size={34} left={54} top={34} />
        <Text name="bossType" kind="title" size={48} right={70} top={40} />
      </Pic>
      <Fact text="推荐战力：" name="combat" self="center" />
      <Section text="掉落物品" />
      <GoodsRow name="drops" size={84} spread="center" gap={14} isShowName={false} isShowCount={false} />
      <Row spread="center">
        <Btn name="fight" text="战斗" look="red" size="big" />
      </Row>
    </Column>
  </Window>
));

/**
 * The choice body. Two answers are given and the third slot is false, so the number of answers may
 * be smaller than the number of buttons. Outcome and duel are switched off explicitly, as the
 * layout itself hides neither.
 */
export const sample = {
  screenTitle: '断粮',
  scene: 'field:snow@130',
  year: '【公元190年】',
  story: '大雪封关三月，粮仓见底，副将劝你弃关南撤。',
  options: [{ text: '杀马分粮', look: 'jade' }, { text: '夜袭敌营夺粮', look: 'red' }, false],
  cost: { id: 10001, num: 520 },
  outcome: false,
  duel: false,
};
/**
 * The outcome body, which keeps the same scene picture as the choice before it, so the window
 * appears to continue rather than change.
 */
export const outcome = {
  screenTitle: '杀马分粮',
  scene: 'field:snow@130',
  choice: false,
  duel: false,
  tale: '你亲手牵出了自己的战马。那一碗汤，没有人喝得下去。',
  lyReward: [{ id: 10001, count: 3000 }],
};
/**
 * The duel body. It turns the scene off as well, because the duel brings its own larger backdrop
 * of 430 against 184. The drops carry an id and no count, in keeping with isShowCount={false} on
 * that row.
 */
export const duel = {
  screenTitle: '宿敌对决',
  scene: false,
  choice: false,
  outcome: false,
  bossQuality: 'plate:4',
  boss: 'full:鸣沙狼主?calling=cavalry&sex=man&quality=4',
  bossName: '鸣沙狼主',
  bossType: '群',
  combat: '2200',
  drops: [{ id: 10001 }, { id: 10003 }],
};
