/*
 * Draws one card of the horse market: the mount's face, the purchase limit and a priced button,
 * with a tag and a sold-out stamp placed over them by offsets.
 */
import { prefab } from '@engine';
import { Btn, Card, Stamp, Tag, Text } from '@kit';
import { MountCard } from '@script/view/pet/MountFace';
import { PetBazaarItem } from '@script/view/pet/PetBazaarItem';

export default prefab('prefab/pet/PetBazaarItem', () => (
  <Card name="PetBazaarItem" h={334} pad={[10, 10, 16, 10]} gap={7} align="center">
    <PetBazaarItem />
    <MountCard name="face" self="stretch" h={206} />
    <Text name="limit" kind="small" size={20} />
    <Btn name="buyBtn" size="small" price={0} w={172} />
    <Tag name="recommended" hang text="推荐" left={-3} top={20} />
    <Stamp name="soldOut" text="已售罄" x={0} y={50} />
  </Card>
));
/**
 * PetBazaarView spreads this object into each of its goods and overrides only the fields that
 * differ.
 */
export const sample = {
  face: 50401,
  limit: '限购：1/1',
  recommended: false,
  soldOut: false,
  buyBtn: { price: 2000, coin: 'good:兽魂:3' },
};
