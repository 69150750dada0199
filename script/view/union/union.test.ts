// Unions as a player meets them, with the real server behind the screens.
import { Button, clock, EditBox, List, type Node } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { profile, seed, world } from '../../../server/frame';
import { enterGame } from '../../../server/testing';
import { allUnions, leave, tell as tellUnion, unionOf } from '../../../server/unions';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { chat } from '../../data/chat/ChitchatModel';
import { sociaty } from '../../data/consortia/SociatyModel';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { shop } from '../../data/shop/ShopModel';
import { ChatInterfaceType, MarketEnum, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import {
  ConsortiaAllowMemberPro,
  ConsortiaApplyJoinConsortiaPro,
  ConsortiaBeginBossFightPro,
  ConsortiaChangeMemberPositionPro,
  ConsortiaCreateConsortiaPro,
  ConsortiaExitConsortiaPro,
  ConsortiaRejectMemberPro,
} from '../../proto/consortia';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { strengthAfter } from './hiredManaged';

/**
 * Ids of the goods that the tests hand out and count. Merit is earned by donating and spent on
 * arts.
 */
const [COINS, JADE, MERIT] = [10001, 10002, 10006];
let me: Awaited<ReturnType<typeof joinGame>>;
/**
 * closed() waits until a screen is gone. rowOf() needs the row to be there already, so the tests
 * wait for the count of the list first. press() calls the handler of a button directly instead of
 * going through tap().
 */
const lastToast = () => toasts.at(-1),
  closed = (screen: UIID) => until(() => !uiManager.isOpenUI(screen)),
  rowOf = (screen: Node, list: string, place: number) => screen.find(list)!.get(List)!.cellAt(place)!,
  press = (node: Node, name: string) => node.find(name)!.get(Button)!.onTap!(undefined as never);

// Each test starts with a player of his own, with level, VIP and means enough to found a union,
// and with no screen open.
beforeEach(async () => {
  me = await joinGame();
  me.rise(12);
  profile(me.player).vip = 2;
  await me.given([COINS, JADE], [1e8, 2000]);
  uiManager.closeAll();
});

/**
 * Founds a union by way of the screen, always with the same sign, and gives back the hall once it
 * is open.
 */
async function found(name: string) {
  const screen = await openScreen(UIID.UIUnion);
  tap(screen, '创建联盟');
  const write = (box: string, text: string) => {
    const edit = screen.find(`createUnion/${box}`)!.get(EditBox)!;
    edit.text = text;
    // Setting the text doesn't finish the typing by itself here, so onDone is called by hand.
    edit.onDone?.(text, edit);
  };
  write('nameEditBox', name);
  write('wordEditBox', '凌');
  await pass(0.1);
  tap(screen, 'create');
  return screenOf(UIID.UIUnionMainView);
}

test('a newcomer finds company at one tap, and donates to his union', async () => {
  const screen = await openScreen(UIID.UIUnion);
  // Without the list quickJoin would find no place and only say that no union is open.
  await until(() => screen.find('listSociaty')!.get(List)!.count);
  tap(screen, 'quickJoin');
  const welcome = await screenOf(UIID.UIUnionJoinsuccess),
    union = unionOf(me.player.id)!;
  let hall = await screenOf(UIID.UIUnionMainView);
  // The old screen closes before the welcome opens, so it must be gone by the time the welcome is
  // seen.
  expect(uiManager.isOpenUI(UIID.UIUnion)).toBe(false);
  tap(welcome, 'close');
  await closed(UIID.UIUnionJoinsuccess);
  // The hall may open before the info of the union has come, so the name is waited for.
  await until(() => textOf(hall, 'theName') === union.name);
  expect(textOf(hall, 'guest1/guestName')).toBe(me.player.name);
  chat().postMessage('请[干杯]', ChatInterfaceType.Sociaty);
  await pass(0.2);
  // The part in brackets is left out of what the guest is seen to say.
  expect(textOf(hall, 'guest1/said')).toBe('请');
  // a task that leads to unions leads him home from now on
  uiManager.closeAll();
  uiManager.open(UIID.UIUnion);
  // isWrongDoor() finds a member at the door for strangers and leads him to the hall.
  hall = await screenOf(UIID.UIUnionMainView);
  await closed(UIID.UIUnion);

  tap(hall, 'donate');
  const donations = await screenOf(UIID.UIUnionDonateView),
    coins = donations.find('coins')!;
  await until(() => textOf(coins, 'frequency') === '次数：5/5');
  // Taken before the donation, so the 50 is checked as a gain, whatever he owned.
  const merit = me.player.owns(MERIT);
  tap(coins, 'donateBtn');
  await until(() => textOf(coins, 'frequency') === '次数：4/5');
  expect(me.player.owns(MERIT)).toBe(merit + 50);
  // The button now counts down from about five minutes; both 00:05 and 00:04 are allowed, as a
  // second may have passed.
  expect(textOf(coins, 'donateBtn')).toMatch(/^00:0[45]:\d\d$/);
  // A second donation during the countdown must be refused with a hint.
  press(coins, 'donateBtn');
  expect(lastToast()).toBe('冷却中');
  await screenOf(UIID.UIRewardTip);
  for (const screen of [UIID.UIRewardTip, UIID.UIUnionDonateView]) uiManager.close(screen);
  // The first half of the bar is compared with the experience that the server holds after the
  // donation.
  expect(textOf(hall, 'expBar').split('/')[0]).toBe(`${union.exp}`);
});

// Each row has one fault: a name of a single character, a Latin letter in the name, no sign, and a
// digit as the sign. The four hints differ, so none can pass for the one before it.
test('whoever is told what is wrong with a name founds nothing', async () => {
  const screen = await openScreen(UIID.UIUnion),
    name = screen.find('createUnion/nameEditBox')!.get(EditBox)!,
    word = screen.find('createUnion/wordEditBox')!.get(EditBox)!,
    before = allUnions().length;
  tap(screen, '创建联盟');
  for (const [wanted, sign, fault] of [
    ['凌', '凌', '您的联盟名称格式错误'],
    ['凌霄a', '凌', '名字有非法字符'],
    ['凌霄盟', '', '您的旗号格式错误'],
    ['凌霄盟', '9', '旗号有非法字符'],
  ] as const) {
    name.text = wanted;
    word.text = sign;
    press(screen, 'create');
    expect(lastToast()).toBe(fault);
  }
  // Gives a request that was sent by mistake time to reach the server before the unions are
  // counted.
  await pass(0.2);
  expect(allUnions()).toHaveLength(before);
});

test('the leader takes in who asks, puts him into office, and hands over', async () => {
  await found('凌霄盟');
  // The guest has no screens; he speaks to the server by messages alone.
  const union = unionOf(me.player.id)!,
    guest = enterGame();
  guest.send(ConsortiaApplyJoinConsortiaPro, { consortiaId: union.id });
  // The office is opened only when the client knows its new union.
  await until(() => sociaty().consortiaInfo?.consortiaName === '凌霄盟');
  const office = await openScreen(UIID.UIUnionAdministrationView);
  tap(office, '招募管理');
  await until(() => office.find('applicants')!.get(List)!.count);
  expect(textOf(rowOf(office, 'applicants', 0), 'theName')).toBe(guest.player.name);
  tap(rowOf(office, 'applicants', 0), 'accept');
  // Checked on the server's side, not by what the screen shows.
  await until(() => guest.player.id in union.members);

  tap(office, '联盟成员');
  await until(() => office.find('memberList')!.get(List)!.count === 2);
  // The first row is the leader himself, and he can't manage himself.
  expect(rowOf(office, 'memberList', 0).find('manageButton')!.active).toBe(false);
  // The deed lies in the menu, which is shown only after the first tap. The row is looked up again
  // after the pause, since it may have been drawn anew.
  const manage = async (deed: string) => {
    tap(rowOf(office, 'memberList', 1), 'manageButton');
    await pass(0.1);
    tap(rowOf(office, 'memberList', 1), deed);
    await pass(0.3);
  };
  await manage('viceLeader');
  // On the server 2 is the deputy, 1 the leader and 4 a plain member.
  expect(union.members[guest.player.id]).toBe(2);
  tap(rowOf(office, 'memberList', 1), 'manageButton');
  await pass(0.1);
  // A deputy can't be made deputy again, so his menu lacks that button.
  expect(rowOf(office, 'memberList', 1).find('viceLeader')!.active).toBe(false);
  tap(rowOf(office, 'memberList', 1), 'handOver');
  await until(() => sociaty().consortiaInfo!.position === 4);
  await pass(0.1);
  // With the office handed over, the tab for applicants is gone.
  expect(office.find('招募管理')!.active).toBe(false);
});

test('arts are studied with merit, as far as the level of the union allows', async () => {
  await found('望月楼');
  // One study costs 100 of these 150, which leaves the 50 checked below.
  await me.own(MERIT, 150);
  const screen = await openScreen(UIID.UIUnionTechnologyView);
  await until(() => screen.find('list')!.get(List)!.count);
  // A function, so that each check reads the row as it is now.
  const art = () => rowOf(screen, 'list', 0);
  expect(textOf(art(), 'lbLevel')).toBe('武力加成+0%（下一级+1%)');
  tap(art(), 'upBtn');
  await until(() => textOf(art(), 'unLockLab') === '等级1/20');
  expect(me.player.owns(MERIT)).toBe(50);
  const union = unionOf(me.player.id)!;
  // Puts the first art at level 2 while the union is at level 1, which locks it until the union
  // has grown.
  union.arts[1] = 2;
  // Changing the server's record alone shows nothing; the screen follows only once the union is
  // told.
  tellUnion(union);
  await until(() => textOf(art(), 'unLockLab') === '联盟等级达到2级解锁');
  union.level = 2;
  tellUnion(union);
  await until(() => textOf(art(), 'unLockLab') === '等级2/20');
});

test('a boss is fought together, and damage is rewarded', async () => {
  await found('破阵营');
  unionOf(me.player.id)!.level = 2;
  const screen = await openScreen(UIID.UIUnionBossView);
  await until(() => textOf(screen, 'remainingTimes') === '剩余次数：3');
  expect([textOf(screen, 'remainingBlood'), textOf(screen, 'cleared')]).toEqual(['100.00%', '已通关 0/30']);
  tap(screen, 'challenge');
  await screenOf(UIID.UIFightAnimeView);
  // The fight uses up one of the three tries, and the view beneath shows it while the fight is
  // still on top.
  await until(() => textOf(screen, 'remainingTimes') === '剩余次数：2');
  expect(textOf(rowOf(screen, 'rankList', 0), 'theName')).toBe(me.player.name);
  uiManager.close(UIID.UIFightAnimeView);
  // one in six newcomers falls before he has struck, and then there is nothing to tell
  seed(1);
  const friend = enterGame();
  // The friend is written into the union directly, as a plain member, without applying.
  unionOf(me.player.id)!.members[friend.player.id] = 4;
  friend.send(ConsortiaBeginBossFightPro, { bossId: sociaty().BossData!.curBossId });
  await until(() => screen.find('rankList')!.get(List)!.count === 2);

  const [first] = sociaty().theConfig;
  // Exactly the score of the first prize, which must count as reached. The record is a text, as
  // the view turns it into a number itself.
  sociaty().BossData!.hurtRecord = `${first!.config.score}`;
  // The next request for the bosses isn't sent, so no answer replaces the damage just written. The
  // view copes with undefined and draws what the model holds.
  vi.spyOn(sociaty(), 'onGetCallBossList').mockReturnValueOnce(undefined);
  const rewards = await openScreen(UIID.UICumulativeDamageView),
    row = rowOf(rewards, 'list', 0);
  // The first prize can be claimed, and the second is still out of reach. Nothing is taken yet, so
  // the rows stand in the order of the config.
  expect([row.find('lqBtn')!.active, rowOf(rewards, 'list', 1).find('wdc')!.active]).toEqual([true, true]);
});

test('whoever looks at a beaten boss comes back to the one who is fought', async () => {
  await found('连破营');
  const union = unionOf(me.player.id)!,
    beat = (bosses: number) => {
      const hunt = (world.parts.unionHunts as Record<number, { damage: object[] }>)[union.id]!;
      // One entry for each beaten boss and one for the boss being fought: beat(2) makes three
      // entries, and the screen then says 2/30.
      hunt.damage = Array.from({ length: bosses + 1 }, () => ({}));
    };
  union.level = 2;
  const screen = await openScreen(UIID.UIUnionBossView),
    stage = (place: number) => {
      // A row is scrolled to before it is read, since a row out of sight may not exist.
      screen.find('checkpointslist')!.get(List)!.scrollToIndex(place);
      return rowOf(screen, 'checkpointslist', place);
    },
    shows = (place: number) => until(() => stage(place).find('chosen')!.active, `boss ${place}`),
    look = async (place: number) => {
      tap(stage(place));
      await shows(place);
    };
  await shows(0);
  // Two bosses fall on the server while the screen still has the first one chosen.
  beat(2);
  await look(0);
  await until(() => textOf(screen, 'cleared') === '已通关 2/30');
  tap(screen, 'challenge');
  // The challenge was made from a beaten boss, yet the third one, at place 2, must now be chosen.
  await shows(2);
  // the fight, or how it went
  await until(() => !uiManager.isTopUI(UIID.UIUnionBossView));
  uiManager.closeToUI(UIID.UIUnionBossView, undefined, false);
  await pass(0.5);
  // Leaves a beaten boss chosen, so that the return to the first one after the week has turned can
  // be seen.
  await look(1);
  // with the new week they begin anew, and he who was shown is locked
  clock.set(clock.now() + 7 * 86_400_000);
  // The clock is now a week ahead, and the reconnected client has to find the hunt begun anew.
  await me.reconnect();
  await shows(0);
});

test('whoever was dismissed while his line was down finds himself outside', async () => {
  await found('断弦阁');
  await openScreen(UIID.UIUnionAdministrationView);
  // Lights a dot of the union beforehand, so that the last check proves it was put out and wasn't
  // merely dark all along.
  RedDotControl.interest.redOpew(redDotType.SociatyConstruction);
  leave(unionOf(me.player.id)!, me.player.id);
  // Logs in again, as after a lost line, and so learns that he is no longer a member.
  player().sendRoleActorLogin();
  for (const room of [UIID.UIUnionAdministrationView, UIID.UIUnionMainView]) await closed(room);
  expect(lastToast()).toContain('你已离开联盟');
  expect(RedDotControl.interest.isLit(redDotType.Sociaty)).toBe(false);
});

test('the last member is told that the union ends with him', async () => {
  await found('孤灯阁');
  await until(() => sociaty().consortiaInfo);
  const rooms = await openScreen(UIID.UIUnionAdministrationView);
  tap(rooms, 'exit');
  const question = await screenOf(UIID.UITipsBase);
  expect(textOf(question, 'text')).toContain('就此解散');
  // Empties the shared array in place, so the last check sees only toasts shown from here on.
  toasts.length = 0;
  const arrive = me.waits();
  tap(question, 'ok');
  await pass(0.5);
  // Called only half a second after the tap, so leaving is also tried with a delay between the
  // question and its outcome.
  arrive();
  await closed(UIID.UIUnionMainView);
  // A second toast would have time to appear here; the check wants exactly one.
  await pass(1);
  expect(toasts).toEqual([expect.stringContaining('你已离开联盟')]);
});

test('what is being changed in the settings stays when somebody knocks', async () => {
  await found('叩门居');
  await until(() => sociaty().consortiaInfo?.consortiaName === '叩门居');
  const settings = await openScreen(UIID.UIHiredManaged),
    guest = enterGame();
  // Raises the level from 0 to 1 and doesn't save it.
  tap(settings, 'higherLevel');
  guest.send(ConsortiaApplyJoinConsortiaPro, { consortiaId: unionOf(me.player.id)!.id });
  // The new count proves that fresh info has come. The settings in it are the old ones, so fill()
  // must leave the 1 alone.
  await until(() => sociaty().consortiaInfo!.applyCount === 1);
  expect(textOf(settings, 'lvLimit')).toBe('1');
});

test('demands of strength grow and shrink by ten', () => {
  // Covers the edges: 0 steps up to 10, 1e8 stays, 5 can't go lower, 10 drops straight to 0, and
  // 12345 isn't rounded.
  const stricter = [0, 5, 10, 1e8].map(strength => strengthAfter(strength, true)),
    milder = [0, 5, 10, 12345].map(strength => strengthAfter(strength, false));
  expect([stricter, milder]).toEqual([
    [10, 50, 100, 1e8],
    [0, 5, 0, 1234.5],
  ]);
});

test('what others decide shows on the page that is open', async () => {
  const head = enterGame(),
    other = enterGame(),
    ask = (Request: new () => object, fields: object) => head.send(Request as never, fields);
  // The other leader founds his union by message, so he gets level, VIP and jade on the server.
  Object.assign(profile(head.player), { level: 12, vip: 2 });
  head.given(JADE, 1000);
  ask(ConsortiaCreateConsortiaPro, { consortiaName: '听涛盟', iconId: 1, sign: '涛' });
  const union = unionOf(head.player.id)!,
    mine = me.player.id;

  const door = await openScreen(UIID.UIUnion),
    row = () => rowOf(door, 'listSociaty', 0),
    search = door.find('joinUnion/nameEditBox')!.get(EditBox)!;
  search.text = union.name;
  // Ends the search as typing would, which fetches the list anew. It then holds the union just
  // founded, as the one row that matches.
  search.onDone!(union.name, search);
  await until(() => textOf(row(), 'unionName') === union.name);
  tap(row(), 'apply');
  await until(() => textOf(row(), 'apply') === '已申请');
  ask(ConsortiaRejectMemberPro, { playerId: [mine] });
  // The refusal makes the open list ask again, and the button offers to apply once more.
  await until(() => textOf(row(), 'apply') === '申请加入');
  expect(lastToast()).toBe('盟主婉拒了你的名帖');
  // The second application goes through the model, with no tap on the row.
  sociaty().onApplyJoinConsortia(union.id);
  await until(() => union.applicants.includes(mine));
  ask(ConsortiaAllowMemberPro, { playerId: [mine] });
  // Nothing is tapped here: being let in by the leader is enough to bring the player to the hall.
  const hall = await screenOf(UIID.UIUnionMainView);
  await closed(UIID.UIUnion);
  uiManager.close(UIID.UIUnionJoinsuccess);

  const office = await openScreen(UIID.UIUnionAdministrationView),
    applications = office.find('招募管理')!;
  await until(() => sociaty().consortiaInfo?.position === 4);
  await pass(0.1);
  expect(applications.active).toBe(false);
  ask(ConsortiaChangeMemberPositionPro, { playerId: mine, newPosition: 1 });
  // The tab appears on the open office as soon as the player is made leader.
  await until(() => applications.active);
  expect(textOf(hall, 'allyLeader')).toBe(`盟主：${me.player.name}`);
  tap(office, '招募管理');
  await pass(1.1);
  other.send(ConsortiaApplyJoinConsortiaPro, { consortiaId: union.id });
  // The panel was open before the other applied, so his row must come by the event and not by
  // opening.
  await until(() => office.find('applicants')!.get(List)!.count === 1);

  // The offices are swapped back on the server alone, so that the first leader may dismiss the
  // player.
  union.members[mine] = 4;
  union.members[head.player.id] = 1;
  const talk = await openScreen(UIID.UIChitchat, { type: 1 });
  await openScreen(UIID.UIUnionShopView);
  ask(ConsortiaExitConsortiaPro, { playerId: mine });
  // The shop, the office and the hall all belong to the union and close when he is dismissed.
  for (const room of [UIID.UIUnionShopView, UIID.UIUnionAdministrationView, UIID.UIUnionMainView])
    await closed(room);
  expect(talk.find('world')!.active).toBe(true);
  const [ware] = ConfigManager.getConfig('ShopConfig')!.filter(({ type }) => type === MarketEnum.UnionShop);
  // Merit in plenty, so that the purchase can fail only for want of a union.
  await me.own(MERIT, 1e5);
  shop().buyRow(ware!.id);
  await until(() => lastToast() === '尚未加入联盟');
});
