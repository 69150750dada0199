// The buttons of the city, through the first forty days of a sect: each stands there as long as it has something to show,
// and has a dot while something waits behind it.
import { rowsOf } from '@content/tables';
import { Button, clock, Label, List, type Node, RichText, Sprite } from '@engine';
import { expect, test } from 'vitest';
import homePanel from '../../../assets/resources/hall/Home';
import { profile } from '../../../server/frame';
import { joinGame, tap, until } from '../../../tools/local';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigConst } from '../../config/GameConfig';
import { entranceOf, pagesBehind } from '../../data/home/windows';
import { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { PurchaseGetOrderNumPro } from '../../proto/purchase';
import { SystemShakeHandsPro } from '../../proto/system';
import { canvas } from '../../screens/canvas';
import { pass } from '../../screens/testing';
import { UICF } from '../../screens/UICF';
import { uiManager } from '../../screens/UIManager';
import { leadTo } from '../../screens/ways';
import { activityBtn } from '../activity/activityBtn';
import { UIHome } from './UIHome';

const DAY = 86_400_000,
  /** a Saturday, at the hour of lunch */
  FOUNDED = Date.parse('2030-04-20T12:30+08:00'),
  PAY_TOKEN = 72301,
  /** what shows itself while he takes this and that */
  NEWS = [
    UIID.UIRewardTip,
    UIID.UIGetNewDisciple,
    UIID.UIGetNewPet,
    UIID.UINewWeaponView,
    UIID.UIVipLVPromote,
    UIID.UIAdvanced,
    UIID.UIOpenFunctionView,
  ];
let me: Awaited<ReturnType<typeof joinGame>>, city: Node;

async function found(sellsForMoney = true) {
  me = await joinGame(FOUNDED);
  ConfigConst.pay = sellsForMoney;
  city = homePanel();
  canvas.add(city);
  city.get(UIHome)!.init();
}
/** the sect is so many days old, and has grown with them */
async function live(day: number) {
  clock.set(FOUNDED + (day - 1) * DAY);
  profile(me.player).level = Math.min(20, 2 + day);
  send(SystemShakeHandsPro, { code: 0 });
  await pass(2, 0.5);
}
/** buys whatever is sold to him today */
async function buyAll() {
  await me.own(PAY_TOKEN, 1e6);
  for (const { id, price } of rowsOf('RechargeConfig')) {
    const ticketItem = `${PAY_TOKEN}|${price}`;
    send(PurchaseGetOrderNumPro, { chargePointId: id, channel: 1, sdkType: 0, ticketItem });
    await pass(0.05);
  }
  await me.own(PAY_TOKEN, 0);
}

/** also within the lists that hold it */
const isSeen = (node: Node, [x, y] = node.toScene(0, 0)): boolean =>
    node === canvas ||
    (node.active &&
      node.opacity > 99 &&
      (!node.clip || node.inner.holds(...node.toLocal(x, y))) &&
      (!node.parent || isSeen(node.parent, [x, y]))),
  /** what has a red dot that can be seen */
  calling = (node: Node) =>
    node
      .allBelow(Sprite)
      .filter(({ frame, node: dot }) => ['dot', 'Common/red_dian'].includes(frame) && isSeen(dot))
      .map(dot => dot.node.parent!)
      .filter(node => isSeen(node)),
  wordsOf = (node: Node) =>
    [...node.allBelow(Label), ...node.allBelow(RichText)]
      .filter(part => isSeen(part.node))
      .map(({ text }) => text);

interface Door {
  node: Node;
  window: UIID;
  enter: () => void;
}
/** the buttons of activities, and the sign of VIP */
function doors(): Door[] {
  const ofActivity = ({ node, funId }: activityBtn): Door => ({
    node,
    window: UIID[entranceOf(ConfigHelper.getFunctionConfig(funId)!).screen as keyof typeof UIID],
    enter: () => node.get(Button)!.onTap!(undefined as never),
  });
  return [
    ...city.allBelow(activityBtn).map(ofActivity),
    {
      node: city.find('vip')!,
      window: UIID.UIPayPrivilegeView,
      enter: () => leadTo(UIID.UIPayPrivilegeView, { type: 1 }),
    },
  ];
}
async function go({ window: id, enter }: Door) {
  for (const open of Object.keys(UICF)) uiManager.close(Number(open));
  await pass(0.1);
  enter();
  const window = await until(() => uiManager.getUI(id)?.node),
    panels = window.find('panels');
  if (panels) await until(() => panels.children.length);
  await pass(0.4, 0.2);
  return window;
}
/** taps whatever has a dot, until nothing has; tells what calls him in vain */
async function follow(window: Node) {
  let last: Node | undefined;
  for (let tapped = 0; tapped < 200; tapped++) {
    for (const id of NEWS) uiManager.close(id);
    await pass(0.1);
    const top = await until(() => uiManager.getTopUI()),
      found = calling(top.node),
      next = found.findLast(node => node !== last) ?? found[0];
    if (next) tap(next);
    else if (top.node === window) return [];
    else uiManager.close(top);
    last = next;
    await pass(0.4, 0.2);
    // what waits may be out of sight
    if (tapped % 9 === 8)
      for (const list of top.node.allBelow(List))
        if (list.count) list.scrollToIndex(((5 * (tapped + 1)) / 9) % list.count);
  }
  return calling(window).map(wordsOf);
}

test('a button leads to something as long as it stands, and its dot calls whenever something waits there', async () => {
  await found();
  for (let day = 1; day <= 40; day++) {
    await live(day);
    if ([3, 10, 25].includes(day)) await buyAll();
    const pages = city
      .allBelow(activityBtn)
      .flatMap(({ funId }) => pagesBehind(ConfigHelper.getFunctionConfig(funId)!) ?? []);
    // no two buttons call for the same page
    expect(new Set(pages.map(({ id }) => id)).size).toBe(pages.length);
    for (const door of doors()) {
      // it may have gone with what was taken elsewhere
      if (!door.node.valid) continue;
      const name = `day ${day}: ${wordsOf(door.node)[0]}`,
        isCalling = calling(door.node).length > 0,
        window = await go(door),
        waiting = calling(window).map(wordsOf),
        pages = window.find('strip')?.get(List),
        chosen = pages && calling(pages.cellAt(pages.selectedId)!);
      expect([name, isCalling, waiting]).toEqual([name, waiting.length > 0, waiting]);
      // it leads to what calls
      expect([name, chosen?.length !== 0]).toEqual([name, !pages || isCalling]);
      if (!isCalling || day % 5) continue;
      expect([name, await follow(window)]).toEqual([name, []]);
      expect([name, door.node.valid && calling(door.node).length]).toEqual([name, door.node.valid && 0]);
    }
  }
});

test('where nothing is sold for money, nothing is offered for it', async () => {
  const money = /\d ?元(?!宝)|￥|充值|月卡/,
    // its envelopes are worth some yuan, and cost nothing
    gifts = UIID.UIRedEnvelopeView,
    seen: string[] = [];
  await found(false);
  for (const day of [1, 3, 8, 13, 20, 27, 36]) {
    await live(day);
    const [vip, ...others] = doors().reverse();
    expect(calling(vip!.node)).toHaveLength(0);
    for (const door of others.filter(({ window }) => window !== gifts)) {
      const window = await go(door),
        pages = window.find('strip')?.get(List);
      for (let page = 0; page < (pages?.count ?? 1); page++) {
        if (pages) tap(pages.cellAt(page)!);
        await pass(0.3, 0.1);
        seen.push(...wordsOf(window).filter(words => money.test(words)));
      }
    }
  }
  expect(seen).toEqual([]);
});

test('timed packs leave the city with the last of them, also while the player only looks on', async () => {
  const hasPacks = () => city.allBelow(activityBtn).some(({ funId }) => funId === 157);
  await found();
  await live(1);
  expect(hasPacks()).toBe(true);
  clock.set(clock.now() + DAY + 3000);
  await pass(3, 0.5);
  expect(hasPacks()).toBe(false);
});
