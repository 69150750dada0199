/*
 * Checks the reward screen along with the coins that fly from it, and the ring in which coins
 * burst. Helpers make rewards, put a purse on the canvas and read which coins are under way from
 * the pictures of its sprites. Times follow the delays of the reward screen, so a change there
 * shifts them.
 */
import { Node, Sprite } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import type { ShopItemConfig } from '../../config/rows';
import { getCirclePoints } from '../../effect/Coin_fly_to_wallet';
import { CoinTarget } from '../../effect/CoinTarget';
import { CCYID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { emptyScene, opened, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { GridItem } from '../../ui/GridItem';

const some = (id: number, count = 1) => ({
  base: { id, name: `${id}`, icon: `${id}`, quality_type: 3 } as ShopItemConfig,
  count,
});
/** shows jade alone */
class Purse extends CoinTarget {
  icon = new Node({ name: 'icon' });
  onInit() {
    this.node.add(this.icon);
  }
  /**
   * Diamonds find no icon here, so their coins have no target and none are poured.
   */
  iconOf(good: number) {
    return good === CCYID.JADE ? this.icon : undefined;
  }
}
const purse = (opacity = 255) => {
  const node = new Node({ opacity, y: 600 });
  canvas.add(node);
  return node.use(new Purse()).icon;
};
/** coins on their way, by their picture */
const coins = () =>
  canvas.children.flatMap(({ valid, components: [part] }) =>
    valid && part instanceof Sprite ? part.frame.match(/\d+(?=\.png)/)![0] : [],
  );

beforeEach(() => {
  // Goes through a copy, so that destroying nodes can't upset the loop; coins of an earlier test
  // would otherwise be counted.
  for (const node of [...canvas.children]) node.destroy();
  emptyScene();
});

test('rewards that come together are shown together, and their coins fly to where they are kept', async () => {
  const icon = purse(),
    hidden = purse(0),
    { node } = await opened(UIID.UIRewardTip, { reward: [some(CCYID.DIAMONDS, 80), some(CCYID.JADE, 6)] });
  uiManager.open(UIID.UIRewardTip, { reward: [some(70006)] });
  expect(node.allBelow(GridItem).map(({ data }) => data!.base.id)).toEqual([
    CCYID.DIAMONDS,
    CCYID.JADE,
    70006,
  ]);
  // A good that is already shown gets no second cell: 1 and 2 of 70006 become 3.
  uiManager.open(UIID.UIRewardTip, { reward: [some(70006, 2)] });
  expect(node.allBelow(GridItem).map(({ data }) => data!.count)).toEqual([80, 6, 3]);
  // Jade is the second cell, so its 20 coins start after 0.5 + 0.07 = 0.57 seconds.
  await pass(0.65);
  expect(coins()).toEqual(Array(20).fill(`${CCYID.JADE}`));
  await pass(0.9);
  // The visible purse is pulsing as coins arrive, while the one with opacity 0 was passed over and
  // keeps its scale.
  expect([icon.scale === 1, hidden.scale]).toEqual([false, 1]);
  await pass(0.5);
  expect([coins().length, icon.scale]).toEqual([0, 1]);
});

test('coins stay where they are when the rewards have been closed', async () => {
  purse();
  await opened(UIID.UIRewardTip, { reward: [some(CCYID.JADE)] });
  // Closes before the 0.5 seconds after which the coins would start, so the pending call must
  // lapse with the screen.
  uiManager.close();
  await pass(1);
  expect(coins()).toEqual([]);
});

test('coins burst into a ring that closes only where its steps allow', () => {
  // Angles are measured from the y axis and brought into 0 to 359. Seven coins stand 51 degrees
  // apart, which leaves a gap of 54 between the last at 306 and the first.
  const angles = getCirclePoints(100, { x: 0, y: 0 }, 7, 0).map(
    ({ x, y }) => Math.round((Math.atan2(x, y) * 180) / Math.PI + 360) % 360,
  );
  expect(angles).toEqual([0, 51, 102, 153, 204, 255, 306]);
});
