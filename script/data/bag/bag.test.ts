/*
 * Checks how server lists become bag items, how these are laid out in cells, and how currency
 * pushes that change something are told from repeats. The first test uses a BagModel of its own;
 * the layout test fills the shared bag, as cellsOf reads that one, and it is emptied before each
 * test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import '../../../tools/tables';
import { ConfigHelper } from '../../config/ConfigHelper';
import { EventMgr } from '../../events/EventMgr';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { PlayerUpdatePlayerInfoPro } from '../../proto/player';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { RedDotControl } from '../redDot/RedDotControl';
import { bag, BagModel } from './BagModel';
import { ccy } from './CCYModel';
import { BagType, cellsOf } from './cells';

const JADE = 10002,
  TOKEN = 70001,
  LUCKY_BAG = 80201,
  /** chips of disciples, of a treasure */
  [WEAK, STRONG, SWORD] = [30101, 30105, 36004];
let events: string[];
const hear = (...names: ('ITEM_CHANGE' | 'CCY_CHANGE' | 'UPDATE_BAG' | 'ADDITION_PARTNER')[]) => {
  // A new list for each call. Listeners of earlier calls are not removed here, but write into
  // their own old list, so `events` holds just the names asked for last.
  const heard: string[] = (events = []);
  for (const name of names)
    EventMgr.addEventListener(name, (_, value) => heard.push(value ? `${name} ${value.id}` : name));
};
beforeEach(() => {
  bag().getAllBagList().clear();
});

it('follows the lists of the server, whose amounts are totals', () => {
  const model = new BagModel(),
    amounts = () => [...model.getAllBagList()].map(([id, item]) => [id, item.id, item.count]);
  hear('ITEM_CHANGE', 'UPDATE_BAG', 'ADDITION_PARTNER');
  // Closed first, so that the dot found below comes from the box among these items.
  RedDotControl.interest.redClose(redDotType.Bag);
  // 999999 has no row and is skipped, and a first list raises no UPDATE_BAG. Both stacks of TOKEN
  // count: 3 + 7 = 10.
  model.refreshItems([1, 2, 3, 4], [TOKEN, 999_999, TOKEN, LUCKY_BAG], [3, 1, 7, 5], ['', '', '', '']);
  expect(events).toEqual([
    `ITEM_CHANGE ${TOKEN}`,
    `ITEM_CHANGE ${TOKEN}`,
    `ITEM_CHANGE ${LUCKY_BAG}`,
    'ADDITION_PARTNER',
  ]);
  expect(RedDotControl.interest.getRedMessage(redDotType.Bag)).toMatchObject({ vary: true });
  expect(model.getPropNum(TOKEN)).toBe(10);
  hear('UPDATE_BAG');
  // Item 1 falls to 0 and goes; item 4 now holds 4, not 9.
  model.refreshItems([1, 4], [TOKEN, LUCKY_BAG], [0, 4], ['', '']);
  expect(events).toEqual(['UPDATE_BAG']);
  expect(amounts()).toEqual([
    [3, TOKEN, 7],
    [4, LUCKY_BAG, 4],
  ]);
});

it('lays items out by tab, in several cells where one holds only so many', () => {
  // `find` is taken before the spy replaces the method; looked up later, it would call itself
  // without end.
  const tokens = { ...ConfigHelper.getShopItemConfig(TOKEN)!, max_stacking: 99 },
    find = ConfigHelper.getShopItemConfig;
  vi.spyOn(ConfigHelper, 'getShopItemConfig').mockImplementation(id => (id === TOKEN ? tokens : find(id)));
  const ids = [TOKEN, WEAK, SWORD, STRONG, LUCKY_BAG];
  bag().refreshItems(ids, ids, [250, 8, 25, 6, 250], ids.map(String));
  const cells = (tab: BagType) => cellsOf(tab).map(({ id, count }) => [id, count]);
  expect(cells(BagType.Prop)).toEqual([
    [TOKEN, 99],
    [TOKEN, 99],
    [TOKEN, 52],
    [LUCKY_BAG, 250],
  ]);
  // The cells of a split item copy no owned amount, so itemNnm stays 0; this third one holds 250 -
  // 2 * 99 = 52.
  expect(cellsOf(BagType.Prop)[2]).toMatchObject({ playerItemId: TOKEN, extraJson: `${TOKEN}`, itemNnm: 0 });
  const [first, second] = cellsOf(BagType.Chip).map(({ base }) => base.quality_type);
  expect(first).toBeGreaterThan(second!);
  expect(cells(BagType.WeaponChip)).toEqual([[SWORD, 25]]);
});

it('tells which currency has changed, and what the player lacks', () => {
  const server = new FakeServer(),
    open = vi.spyOn(uiManager, 'open').mockReturnValue(),
    push = (coins: string, jade: string) =>
      server.say(PlayerUpdatePlayerInfoPro, {
        moneyId: 10001,
        moneyGold: coins,
        coinItemId: [JADE],
        coinItemNum: [jade],
      });
  ccy().initCCY([10001, JADE], ['500', 20]);
  hear('CCY_CHANGE');
  // 500 is unchanged and jade goes from 20 to 90, which makes one event; the second push repeats
  // both totals and raises none.
  push('500', '90');
  push('500', '90');
  expect(events).toEqual([`CCY_CHANGE ${JADE}`]);
  expect([ccy().getCCY(JADE), ccy().getCCY(77)]).toEqual([90, null]);
  expect([hasGood(JADE, 90), hasGood(JADE, 91), hasGood(10001, 501)]).toEqual([true, false, false]);
  // with payments off nothing leads to a till
  expect(open.mock.calls.map(([screen]) => screen)).toEqual([UIID.UIUseItemTip, UIID.UIUseItemTip]);
});
