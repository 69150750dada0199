/*
 * Lays out the screen for arranging a battle: the stage's picture and text, the enemy line, the
 * player's own line and two buttons. The enemy row holds a TsLayout that is given Enemy as a
 * template, while the own row has five Place nodes written out. Each line has its combat power
 * beside its heading.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, FULL, Pic, Power, Row, Section, Text, Window } from '@kit';
import { TsLayout } from '@script/ui/widgets';
import { DiziHead } from '@script/view/disciple/heads';
import { BattlePlace } from '@script/view/Weiguozi/BattlePlace';
import { EmbattleView } from '@script/view/Weiguozi/EmbattleView';
import { EnemyHead } from '@script/view/Weiguozi/EnemyHead';

/**
 * Enemy heads and own places share this size, so both rows line up. Five places at 112 with four
 * gaps of 8 take 592, and the row's side padding brings that to 616.
 */
const HEAD = 112;
/**
 * Registered as a prefab of its own because TsLayout receives it as the thing to repeat. The frame
 * comes first and the portrait is inset by 5 on each side, so the border stays visible around it;
 * the camp and corps badges follow and lie over the portrait.
 */
const Enemy = prefab('Weiguozi/enemy', () => (
  <node w={HEAD} h={HEAD}>
    <EnemyHead />
    <Pic name="frame" {...FULL} />
    <Pic name="head" left={5} right={5} top={5} bottom={5} />
    <Pic name="campBg" w={32} h={32} left={3} top={3}>
      <Text name="camp" kind="number" font="body" size={19} y={1} />
    </Pic>
    <Pic name="corps" w={34} h={34} right={3} top={3} />
  </node>
));
/**
 * A plain component, copied into the layout at each use. The head takes the top 112 and the extra
 * 66 leaves room for the bonus beneath it. Button sits on the root, so its node spans the full
 * height of 178 and not just the head.
 */
const Place = () => (
  <node w={HEAD} h={HEAD + 66}>
    {comp(Button)}
    <BattlePlace />
    <DiziHead name="general" size={HEAD} x={0} top={0} />
    <Text name="bonus" kind="number" size={22} x={0} bottom={0} />
  </node>
);

/**
 * The enemy count can vary with the data, but the own row is fixed at five, so another place means
 * adding both a node here and an entry in `places`.
 */
export default prefab('prefab/Weiguozi/EmbattleView', () => (
  <Window name="EmbattleView" title="排兵布阵" gap={14}>
    <EmbattleView />
    <Row frame="letter" pad={[36, 30, 36, 30]} gap={20}>
      <Pic name="building" w={186} h={150} />
      <Column grow={1} gap={8} align="start">
        <Text name="stageName" kind="head" size={30} />
        <Text name="desc" size={21} wrap w={330} />
      </Column>
    </Row>
    <Section text="敌方阵容" side>
      <Power name="enemyCombat" />
    </Section>
    <Row name="enemies" frame="row:dark" pad={[14, 12, 18, 12]} gap={8} spread="center">
      <TsLayout of={() => <Enemy />} />
    </Row>
    <Section text="我方阵容" side>
      <Power name="ownCombat" />
    </Section>
    <Row name="places" frame="row:dark" pad={[14, 12, 16, 12]} gap={8} spread="center">
      <Place />
      <Place />
      <Place />
      <Place />
      <Place />
    </Row>
    {/* apart: between them, where he has just tapped to get here, a second tap does nothing */}
    <Row spread="between">
      <Btn name="quickBtn" text="一键派遣" look="wood" />
      <Btn name="attackBtn" text="讨伐" look="red" />
    </Row>
  </Window>
));

/**
 * `enemy` fills the children of Enemy, and its `who` already contains name and query; `own` joins
 * the two with a question mark itself. In both, camp letter and corps number are passed
 * separately, so 蜀 with corps 4 is possible. `nobody` turns off the filled head, the lock and the
 * bonus, leaving the text that invites adding a general.
 */
const enemy = (who: string, quality: number, camp: string, corps: number) => ({
    frame: `cell:${quality}`,
    head: `avatar:${who}`,
    campBg: `plate:${quality}`,
    camp,
    corps: `Common/wj_bz${corps}`,
  }),
  own = (name: string, who: string, quality: number, camp: string, corps: number, bonus: string) => ({
    'general/emptyVss': false,
    'general/haveVss/generalsQuality': `cell:${quality}`,
    'general/haveVss/generalsIcon': `avatar:${name}?${who}`,
    'general/haveVss/generalsForce': `plate:${quality}`,
    'general/haveVss/lbForce': camp,
    'general/haveVss/generalsCorps': `Common/wj_bz${corps}`,
    'general/haveVss/generalsName': name,
    bonus,
  }),
  nobody = {
    'general/haveVss': false,
    'general/lockIcon': false,
    'general/unlockLevel': '添加武将',
    bonus: false,
  };
/**
 * `places` has five entries for the five nodes, in the same order, with the two empty ones last.
 * `enemies` has three, one for each repeated head.
 */
export const sample = {
  building: 'Pve/weiguozi/wgz_jz4',
  stageName: '青龙无声殿',
  desc: '殿中一切声音都会迟到一刻，包括刀声。',
  enemies: [
    enemy('铁浮屠?sex=man&calling=general', 3, '魏', 1),
    enemy('毒娘子?sex=woman&calling=strategist', 2, '吴', 3),
    enemy('黑山君?sex=man&calling=bandit', 2, '群', 4),
  ],
  enemyCombat: '54000',
  ownCombat: '61280',
  places: [
    own('沈听澜', 'sex=woman&calling=general', 4, '蜀', 4, '10%'),
    own('陆沉舟', 'sex=man&calling=general', 3, '魏', 1, '20%'),
    own('叶知秋', 'sex=woman&calling=archer', 3, '吴', 3, '0%'),
    nobody,
    nobody,
  ],
};
