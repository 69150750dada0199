/*
 * Builds the window where the player starts rewarding the army, with a row of soldiers, the
 * current prosperity and four reward tiers with their coin amounts. The tier captions in TIERS
 * drive both the cards and the list of label names handed to the script, so the two stay in step.
 */
import { prefab } from '@engine';
import { Btn, Column, Grid, Inset, Pic, Rich, RoundBtn, Row, Scenery, Text, Window } from '@kit';
import { RewardArmyView } from '@script/view/rewardarmy/RewardArmyView';

/**
 * The order matters: a caption's index becomes part of its label name, and the last entry gets the
 * lock. A fifth caption would add coin4, move the lock to it and need a coin4 value in the sample.
 */
const TIERS = ['军无士气', '中规中矩', '火爆异常', '盛况空前'];

/**
 * The lb_coin prop becomes ['coin0', 'coin1', 'coin2', 'coin3'], the same strings that name the
 * Text nodes in the grid; both use the same template and must change together. Among the soldiers,
 * only index 1, the archer, is a woman.
 */
export default prefab('prefab/rewardArmy/RewardArmyView', () => (
  <Window name="rewardArmy" title="犒赏三军" gap={16}>
    <RewardArmyView quickClose lb_coin={TIERS.map((_, i) => `coin${i}`)} />
    <Scenery view="dawn" h={250} clip>
      <Row x={0} y={-24} gap={0}>
        {['general', 'archer', 'soldier', 'cavalry'].map((calling, i) => (
          <Pic
            frame={`idle:军士${i}?sex=${i === 1 ? 'woman' : 'man'}&calling=${calling}&camp=crimson`}
            w={150}
            h={127}
          />
        ))}
      </Row>
    </Scenery>
    <Row gap={10} spread="center">
      <Pic frame="icon:繁荣值" w={54} h={54} />
      <Text size={24} text="繁荣值" />
      <Rich name="rt_num" size={28} />
      <RoundBtn name="btn_help" sign="help" w={42} />
    </Row>
    <Rich name="rt_hint" size={21} align="center" />
    <Inset pad={[16, 18, 18, 18]}>
      <Grid name="tiers" cols={2} gap={12}>
        {TIERS.map((caption, i) => (
          <Column frame="row:plain" w={288} h={92} pad={[12, 16, 14, 16]} gap={4} align="center">
            <Text size={20} text={caption} />
            <Row gap={6}>
              <Pic frame="icon:铜币" w={32} h={32} />
              <Text name={`coin${i}`} kind="value" />
            </Row>
            {i === TIERS.length - 1 && (
              <Pic name="lock" frame="tag:violet" w={124} h={32} right={-6} top={-20}>
                <Text name="lb_vip" kind="light" size={18} bold />
              </Pic>
            )}
          </Column>
        ))}
      </Grid>
    </Inset>
    <Btn name="btn_start" text="开始犒赏" look="red" size="big" self="center" />
  </Window>
));
/**
 * Coin values are keyed by tier index, and lb_vip fills the tag on the last card. The first number
 * of rt_num may pass the second, as 120/100 shows.
 */
export const sample = {
  rt_num: '<color=#5b8f1e>120</c>/100',
  rt_hint: '繁荣值越高，犒赏三军时的收益越丰。<color=#C8502A>征战途中的奇遇</color>可得繁荣值。',
  coin0: 1200,
  coin1: 12000,
  coin2: 36000,
  coin3: 72000,
  lb_vip: 'VIP3解锁',
};
