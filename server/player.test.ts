/*
 * Plays the player's requests against a freshly entered player and checks replies, refusals and
 * pushed updates. Promotion, options, renaming, looks, previews and the view of others each have a
 * test. Time moves only when a test moves the clock, and some tests write the level straight into
 * the profile to skip the way there.
 */
import { rowsOf } from '@content/tables';
import { GoodId } from '@script/names/enums/goods';
import { Checkbox } from '@script/names/enums/player';
import {
  PlayerChangeIconOkPro,
  PlayerChangeIconPro,
  PlayerGetPlayPreviewInfoOkPro,
  PlayerGetPlayPreviewInfoPro,
  PlayerGetPlayerDecorationOkPro,
  PlayerGetPlayerDecorationPro,
  PlayerGetPlayerInfoOkPro,
  PlayerGetPlayerInfoPro,
  PlayerReceivePlayPreviewOkPro,
  PlayerReceivePlayPreviewPro,
  PlayerReceivePlayerLevelOkPro,
  PlayerReceivePlayerLevelPro,
  PlayerRenameOkPro,
  PlayerRenamePro,
  PlayerUpdatePlayerInfoPro,
  PlayerUpdateStateOkPro,
  PlayerUpdateStatePro,
  PlayerUpgradePlayerLevelOkPro,
  PlayerUpgradePlayerLevelPro,
} from '@script/proto/player';
import { beforeEach, expect, it } from 'vitest';
import { clock, coins, figure, profile } from './frame';
import { neighbours } from './neighbours';
import { enterGame } from './testing';

let me: ReturnType<typeof enterGame>,
  extraIncome = 0;
// The figure reads the variable at every call, so a test changes the income by assigning to
// extraIncome; beforeEach puts it back to 0.
figure('cityIncome', () => extraIncome);
beforeEach(() => {
  extraIncome = 0;
  me = enterGame();
});

it('promotes a sect with fame and income, and pays a salary for each grade and day', () => {
  const promote = () => me.ask(PlayerUpgradePlayerLevelPro, { level: 1 }, PlayerUpgradePlayerLevelOkPro),
    salary = () => me.ask(PlayerReceivePlayerLevelPro, {}, PlayerReceivePlayerLevelOkPro),
    { exp, income } = rowsOf('PlayerLevelConfig')[0]!;
  // The 3 beyond the price are what the update must show as exp once the promotion has taken its
  // fame.
  me.player.grant(GoodId.Fame, exp + 3);
  // Fame already suffices here, so the refusal can only be about income.
  expect(promote).toThrow('赚速不足');
  extraIncome = 10 * income;
  salary();
  expect(salary).toThrow('今日已领取');
  expect(promote().newLevel).toBe(2);
  expect(me.last(PlayerUpdatePlayerInfoPro)).toMatchObject({ level: 2, exp: '3', mineIncome: 10 * income });
  expect(promote).toThrow('声望不足');
  // The salary of grade 2 is a new one, so it can be had on the day that grade 1 was paid.
  salary();
  clock.pass(86400);
  salary();
});

it('keeps options for good, and what is chosen for today until midnight', () => {
  const [AUTO_EXCHANGE, SKIP_SHOW] = [Checkbox.isAutoExchange, Checkbox.isPlayAnim],
    choose = (stateId: number, change: boolean) =>
      me.ask(PlayerUpdateStatePro, { stateId, change }, PlayerUpdateStateOkPro).states;
  choose(SKIP_SHOW, true);
  expect(choose(AUTO_EXCHANGE, true)).toEqual([SKIP_SHOW, AUTO_EXCHANGE]);
  // These twelve hours carry the clock past midnight, which drops AUTO_EXCHANGE and keeps
  // SKIP_SHOW.
  clock.pass(12 * 3600);
  // Choosing what is already chosen must not list it twice.
  expect(choose(SKIP_SHOW, true)).toEqual([SKIP_SHOW]);
});

it('changes names for a card each', () => {
  const rename = (nameType: number, newName: string) =>
    me.ask(PlayerRenamePro, { nameType, newName }, PlayerRenameOkPro);
  expect(() => rename(1, '白衣客')).toThrow('改名帖不足');
  // One card of each kind must last through the refused names below, because both good renames at
  // the end still need theirs.
  me.player.grant([70018, 70019], [1, 1]);
  // The first name belongs to a neighbour; the two sect names fail on their form, the last being
  // seven characters long.
  for (const [type, name] of [
    [1, neighbours()[0]!.name],
    [2, '没有结尾'],
    [2, '这个名字太长门'],
  ] as const)
    expect(() => rename(type, name)).toThrow();
  expect(rename(1, ' 白衣客 ').newName).toBe('白衣客');
  expect(rename(2, '听风楼阁 ').newName).toBe('听风楼阁');
  expect(profile(me.player)).toMatchObject({ name: '白衣客', sect: '听风楼阁' });
});

it('wears what is there from the start or was paid for, and is the stronger for it', () => {
  const change = (activeType: number, iconId: number) =>
      me.ask(PlayerChangeIconPro, { activeType, iconId }, PlayerChangeIconOkPro),
    looks = () => me.ask(PlayerGetPlayerDecorationPro, {}, PlayerGetPlayerDecorationOkPro),
    WEEKLY_TITLE = 3007,
    power = me.player.figure('power');
  // Power was measured before this change, yet the last comparison expects the same value with
  // 1002 still worn, so 1002 adds none.
  change(2, 1002);
  expect(() => change(2, WEEKLY_TITLE)).toThrow('尚未激活');
  expect(() => change(1, WEEKLY_TITLE)).toThrow('丹青墨宝不足');
  me.player.grant(71101, 5);
  // Type 1 pays to activate the title, and type 2 then puts it on.
  change(1, WEEKLY_TITLE);
  change(2, WEEKLY_TITLE);
  expect(looks().using).toEqual([1002, 2001, WEEKLY_TITLE, 4001]);
  expect(me.player.figure('power')).toBeGreaterThan(power);
  // Eight days outlast the title: 3001 takes its place and the power it gave is gone.
  clock.pass(8 * 86400);
  expect(me.player.figure('power')).toBe(power);
  expect(looks().using).toEqual([1002, 2001, 3001, 4001]);
});

it('rewards a preview once, when its level is reached', () => {
  const claim = () => me.ask(PlayerReceivePlayPreviewPro, { playId: 1 }, PlayerReceivePlayPreviewOkPro);
  expect(claim).toThrow('4级');
  profile(me.player).level = 4;
  expect(claim().itemId).toHaveLength(2);
  expect(claim).toThrow('已领取');
  const { playIds, receives } = me.ask(PlayerGetPlayPreviewInfoPro, {}, PlayerGetPlayPreviewInfoOkPro);
  // The two lists run side by side, so the filter leaves the ids of the previews already received.
  expect(playIds.filter((_, place) => receives[place])).toEqual([1]);
});

it('tells of other players and of neighbours', () => {
  const other = enterGame().player,
    [neighbour] = neighbours();
  // A real player and a neighbour must answer to the same request in the same form.
  for (const { id, name } of [other, neighbour!]) {
    const { playerInfoJson } = me.ask(PlayerGetPlayerInfoPro, { playerId: id }, PlayerGetPlayerInfoOkPro);
    expect(JSON.parse(playerInfoJson)).toMatchObject({ id, a: name });
  }
  expect(coins(other).amount).toBe(5000);
});
