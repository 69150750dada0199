// Other players, as the player meets them, with the real server behind them.
import { Button, List, type Node } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../../server/frame';
import { cardOf, lordWith } from '../../../server/lords';
import { neighbours } from '../../../server/neighbours';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { friends } from '../../data/friend/FriendModel';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation, type PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { RankList, ranks } from '../../data/rank/RankModel';
import type { SharedTreasure } from '../../data/treasure/WeaponInfoVO';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { playerAvatar, PlayerHead } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

/**
 * The server's card goes through the client's own reader, so that the screens get a record of the
 * same form as in the game. The id must belong to an existing lord.
 */
const recordOf = (id: number) => getPlayerInformation(cardOf(lordWith(id)!))!;
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame();
});

test('a head tells more about a player, and nothing about somebody made up', () => {
  // Replaced so that no screen really opens; the test just counts the calls.
  const open = vi.spyOn(uiManager, 'open').mockReturnValue(),
    head = PlayerHead({}),
    avatar = head.get(playerAvatar)!;
  canvas.add(head);
  const asked = (id?: number) => {
    // Cleared before each tap, so that the count belongs to this id alone.
    open.mockClear();
    avatar.data = { playData: id ? ({ id } as PlayerInfoVo) : undefined };
    head.get(Button)!.onTap?.({} as never);
    return open.mock.calls.length;
  };
  // No player and an id of 99999 open nothing; 100000 is the first of the three that counts as a
  // real player.
  expect([undefined, 99_999, 100_000].map(asked)).toEqual([0, 0, 1]);
  // The following tests need the real function again.
  open.mockRestore();
  head.destroy();
});

test('a neighbour becomes a friend, is blocked, and forgiven', async () => {
  const { id, name, team } = neighbours()[7]!,
    details = await openScreen(UIID.UIRoleDetails, { data: recordOf(id) }),
    confirm = async () => {
      tap(await screenOf(UIID.TipsUI), 'ok');
      await pass(0.5);
    };
  expect(textOf(details, 'lbName')).toBe(name);
  // The list is filled from the server's answer and must hold his whole team.
  expect(details.find('list')!.get(List)!.count).toBe(team.length);

  tap(details, 'add');
  await pass(1.1);
  // he thinks about it
  clock.pass(300);
  // His acceptance is found out by asking for the friend list again.
  friends().GetFriendList();
  await until(() => friends().PlayerIsOnTheFriendlist(id));
  expect(details.find('delete')!.active).toBe(true);
  tap(details, 'lh');
  await confirm();
  // Blocking him also ends the friendship.
  expect([friends().PlayerIsOnTheBlacklist(id), friends().PlayerIsOnTheFriendlist(id)]).toEqual([
    true,
    false,
  ]);
  // the record keeps it, so that nothing that renews the record forgives him
  expect(player().playerInfo.blackList).toEqual([id]);
  toasts.length = 0;
  // He is no longer a friend but blocked, so the same button is now refused with a message.
  tap(details, 'add');
  expect(toasts).toEqual(['此人在黑名单中，无法添加好友。']);
  tap(details, 'qxlh');
  await confirm();
  expect(friends().PlayerIsOnTheBlacklist(id)).toBe(false);
});

test('the disciple who is tapped is shown closer, in the line-up too', async () => {
  // A team of more than three makes sure that the third and second cards tapped below exist.
  const { id } = neighbours().find(({ team }) => team.length > 3)!,
    details = await openScreen(UIID.UIRoleDetails, { data: recordOf(id) }),
    choose = (screen: Node, place: number) => {
      const [, card] = screen.find('list')!.get(List)!.cells[place]!;
      card.get(Button)!.onTap!({} as never);
      return pass(0.3);
    },
    open = vi.spyOn(uiManager, 'open');
  await choose(details, 2);
  // Other screens may have been opened through the same function, so the call is looked for by its
  // screen.
  const [, args] = open.mock.calls.find(([screen]) => screen === UIID.UIDisciplePreview)!,
    all = ranks().arr_allPlayerInformation.map(({ employeeInfo }) => Number(employeeInfo.combatValues));
  expect((args as { shareDate: object }).shareDate).toBe(ranks().arr_allPlayerInformation[2]);
  // The line-up runs from the strongest to the weakest, and the third card of the details has led
  // to its third entry. Sorting a copy leaves the order under test alone.
  expect(all).toEqual([...all].sort((one, other) => other - one));
  uiManager.close(UIID.UIDisciplePreview);

  tap(details, 'lineupBtn');
  const lineup = await screenOf(UIID.UIPlayerParticulars);
  // Forgets the calls so far, so that the empty list below proves that choosing another disciple
  // opens no screen.
  open.mockClear();
  await choose(lineup, 1);
  // The strength shown is that of the second fighter: the card changed within the screen.
  expect([textOf(lineup, 'fight'), open.mock.calls]).toEqual([currencyConvert(all[1]!), []]);
});

test('a line-up that comes after its owner was left opens over nobody else', async () => {
  const [one, other] = neighbours().map(({ id }) => recordOf(id)),
    details = await openScreen(UIID.UIRoleDetails, { data: one }),
    arrive = me.waits();
  tap(details, 'lineupBtn');
  uiManager.close(UIID.UIRoleDetails);
  // The same screen is open again, but for another player, when the first one's line-up arrives.
  // It must not be taken for the answer to the new visit.
  uiManager.open(UIID.UIRoleDetails, { data: other });
  await pass(1);
  arrive();
  await pass(0.5);
  // The details stand alone: no line-up has opened above them.
  expect(uiManager.openScreens.map(({ UIid }) => UIid)).toEqual([UIID.UIRoleDetails]);
});

test('lists of unions and of other servers name the leader and his server', async () => {
  const data = recordOf(neighbours()[3]!.id),
    said = async (metOn?: RankList) => {
      // Opened afresh for each list, because the list is taken over when the screen opens.
      const details = await openScreen(UIID.UIRoleDetails, { data, metOn });
      await pass(0.2);
      const words = ['lbName', 'lbZxjd', 'lab_manifesto'].map(name => textOf(details, name));
      uiManager.close(UIID.UIRoleDetails);
      return words;
    };
  // A ranking of unions changes all three texts; one of other servers changes just the progress,
  // which gives way to the name of his server.
  expect(await said(RankList.Unions)).toEqual([`盟主：${data.name}`, '区服：云岭一区', '仙盟宣言']);
  expect(await said(RankList.Center)).toEqual([data.name, '区服：云岭一区', '个性宣言']);
  // the union's own screen has asked for its ranking
  ranks().getConsortiaTopList();
  // Without a list the wording is that for players, even though another ranking was the last to be
  // asked for.
  expect(await said()).toEqual([data.name, expect.stringContaining('主线进度：'), '个性宣言']);
});

test('the arrows lead from one treasure to the next, past those who have none', async () => {
  const treasure = (id: number) => ({ id, level: 3, combatValues: 100, starLevel: 7, breakLevel: 3 }),
    [first, last] = [60030, 60031].map(treasure),
    heroes = [20101, 20102, 20103, 20104];
  // Four fighters, of whom the first has no record of a treasure and the third one with id 0. Both
  // count as none, so places 1 and 3 are all that the arrows may reach.
  ranks().arr_allPlayerInformation = heroes.map((id, i) => ({
    employeeInfo: { id },
    weaponInfo: [undefined, first, { id: 0 }, last][i],
  })) as never;
  const card = await openScreen(UIID.UIPetAndEquipParticulars, { data: first as SharedTreasure, idx: 1 }),
    arrows = () => [card.find('before')!.active, card.find('after')!.active],
    owner = () => textOf(card, 'ownerName');
  // From place 1 there is nothing further back, so just the arrow forward is shown. The break
  // level 3 is written as a word.
  expect([arrows(), textOf(card, 'aptitude')]).toEqual([[false, true], '阶级：三阶']);
  const before = owner();
  tap(card, 'after');
  // One tap goes from place 1 to 3, and there the arrows are the other way round. The owner's name
  // must change with it, and come back with the step back.
  expect([arrows(), owner() === before]).toEqual([[true, false], false]);
  tap(card, 'before');
  expect(owner()).toBe(before);
});
