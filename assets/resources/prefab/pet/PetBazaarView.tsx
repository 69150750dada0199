/*
 * Arranges the horse market panel: a merchant with a speech bubble on top, a strip with the
 * refresh timer, cost and button below him, and a three-column list of goods. PetBazaarItem is the
 * cell of that list, and its sample is the base from which the sample goods are made.
 */
import { prefab } from '@engine';
import { Btn, Column, Cost, FULL, ListView, Pic, Rim, Row, Scenery, Text, Timer } from '@kit';
import { PetBazaarView } from '@script/view/pet/PetBazaarView';
import PetBazaarItem, { sample as good } from './PetBazaarItem';

export default prefab('prefab/pet/PetBazaarView', () => (
  <Column name="PetBazaarView" gap={12} {...FULL}>
    <PetBazaarView />
    <Scenery view="dusk" h={190}>
      <Pic
        frame="half:西域马商?sex=man&calling=merchant&age=elder&beard=long&quality=3"
        w={126}
        h={166}
        left={18}
        bottom={12}
      >
        <Rim quality={3} />
      </Pic>
      <Row frame="bubble:left" left={160} right={20} top={26} pad={[16, 24, 18, 34]}>
        <Text name="praise" size={23} wrap grow={1} />
      </Row>
    </Scenery>
    <Row frame="card" pad={[12, 18, 14, 18]}>
      <Column grow={1} gap={2}>
        <Text name="daily" size={21} text="每日0点刷新" />
        <Timer name="renewal" size={21} before="下次自动刷新商品: " />
        <Text name="refreshes" kind="small" size={20} />
      </Column>
      <Cost name="cost" />
      <Btn name="refresh" size="small" text="免费刷新" look="jade" w={160} />
    </Row>
    <ListView name="goods" cell={PetBazaarItem} cols={3} gap={10} pad={6} empty="马市暂无良驹，稍后再来" />
  </Column>
));
/**
 * The spread is shallow, so a buyBtn given here replaces the base one whole. The first good keeps
 * price 2000 together with its coin, while the fourth has just price 150 and no coin field; an
 * entry that wants both has to state both.
 */
export const sample = {
  praise: '西域马商带来的良驹，日行千里，先到先得。',
  daily: false,
  renewal: 12345,
  refreshes: '剩余免费刷新次数: 2',
  cost: false,
  goods: [
    { ...good, recommended: true },
    { ...good, face: 50301, limit: '限购：0/1', soldOut: true, buyBtn: { price: 500, gray: true } },
    { ...good, face: 50302, buyBtn: { price: 500 } },
    { ...good, face: 50203, limit: '限购：3/3', buyBtn: { price: 150 } },
    { ...good, face: 50101, limit: '限购：4/5', buyBtn: { price: 50 } },
  ],
};
