/*
 * Builds the worship window, with the ranked player's full figure in a dusk scene, the name and
 * VIP level below, and the reward for worshipping.
 */
import { prefab } from '@engine';
import { Pic, Row, Scenery, Text, Window } from '@kit';
import { RankWorshipUI } from '@script/given/view/RankWorshipUI';
import { Price } from '@script/ui/Price';

export default prefab('prefab/rankingList/RankWorshipUI', () => (
  <Window name="RankWorshipUI" title="膜拜" w={620} gap={20}>
    <RankWorshipUI quickClose />
    <Scenery view="dusk:bare" h={460}>
      <Pic name="figure" w={248} h={430} x={0} bottom={8} />
    </Scenery>
    <Row spread="center" gap={14}>
      <Text name="playerName" kind="head" size={30} />
      <Text name="vip" kind="value" size={24} />
    </Row>
    <Price name="reward" text="膜拜可得" self="center" />
  </Window>
));
/**
 * reward uses the id and num shape of a price, since a Price node displays what is gained here.
 */
export const sample = {
  figure: 'full:云中鹤?sex=man&age=youth&calling=master',
  playerName: '云中鹤',
  vip: 'vip6',
  reward: { id: 10002, num: 20 },
};
