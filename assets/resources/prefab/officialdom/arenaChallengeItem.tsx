/*
 * Lays out a row for one rank holder: a framed portrait with its VIP mark, three lines of text,
 * and at the end a challenge button or a stamp marking the player's own row. holder() makes the
 * data and is exported, so the list view can build its sample from it.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Row, Stamp, Text } from '@kit';
import { arenaChallengeItem } from '@script/view/officialdom/arenaChallengeItem';

export default prefab('prefab/officialdom/arenaChallengeItem', () => (
  <ListRow name="arenaChallengeItem" h={128} pad={[8, 18, 12, 18]} gap={18}>
    {comp(arenaChallengeItem)}
    <node w={88} h={88}>
      <Pic name="headIcon" w={80} h={80} x={0} y={0} />
      <Pic name="headFrame" w={94} h={94} x={0} y={0} />
      <Pic frame="pill" w={64} h={24} x={0} bottom={-8}>
        <Text name="lab_vip" kind="number" size={18} color="gold" />
      </Pic>
    </node>
    <Column gap={3} grow={1} align="start">
      <Text name="theName" kind="head" size={25} />
      <Text name="lbPlayerFigh" size={21} />
      <Text name="salaryOutput" kind="small" size={20} />
    </Column>
    <Column name="challenge" gap={0} align="center">
      <Btn name="tz" text="挑战" look="red" size="small" />
      <Row gap={4} h={26}>
        <Pic frame="gi:crossed-swords/wood" w={24} h={24} />
        <Text kind="value" size={19} text="X1" />
      </Row>
    </Column>
    <Stamp name="oneself" text="自己" right={34} y={2} />
  </ListRow>
));
/**
 * The rank also picks the looks: 7 % 5 = 2 gives VIP2 and frame vip_tx3, the + 1 being there
 * because frames count from 1. isMyself drives two nodes in opposite ways, so a row has the
 * challenge column or the stamp, not both. The button is jade for 扫荡 and red for any other text.
 */
export const holder = (rank: number, name: string, combat: number, tz = '挑战', isMyself = false) => ({
  headIcon: `avatar:${name}?calling=general`,
  headFrame: `Pay/vipPay/vip_tx${(rank % 5) + 1}`,
  lab_vip: `VIP${rank % 5}`,
  theName: `第${rank}名/${name}`,
  lbPlayerFigh: `战力: ${combat}`,
  salaryOutput: '俸禄产出: 180/小时',
  challenge: !isMyself,
  tz: { text: tz, look: tz === '扫荡' ? 'jade' : 'red' },
  oneself: isMyself,
});
export const sample = holder(7, '裴无咎', 386240);
