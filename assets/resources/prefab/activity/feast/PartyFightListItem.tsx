/*
 * Draws one row of the feast's fight ranking: place, portrait, name, power and a chest that can be
 * pressed. The name takes the spare width, which pushes power and chest to the right edge.
 */
import { Button, comp, prefab } from '@engine';
import { ListRow, Pic, RankMark, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { PartyFightListItem } from '@script/view/feast/PartyFightListItem';

export default prefab('prefab/activity/feast/PartyFightListItem', () => (
  <ListRow name="PartyFightListItem" h={108}>
    <PartyFightListItem />
    <RankMark name="item_rank" w={74} />
    <PlayerHead name="item_avatar" size={70} />
    <Text name="lb_name" kind="head" size={23} grow={1} />
    <Text name="lb_power" kind="value" size={24} />
    <Pic name="btn_box" frame="chest:3" w={66} h={66}>
      {comp(Button)}
    </Pic>
  </ListRow>
));
/**
 * The rank also makes the player and head ids, so rank 1 gives 100001 and 1001; two rows with the
 * same rank would share them.
 */
export const standing = (item_rank: number, lb_name: string, lb_power: string) => ({
  item_rank,
  lb_name,
  lb_power,
  item_avatar: { id: 100_000 + item_rank, name: lb_name, headId: 1000 + item_rank },
});
export const sample = standing(1, '顾长风', '547119');
