// The ladder of posts, with the real server behind its screens.
import { clock, List, type Node } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { disciples } from '../../../server/disciple';
import { holdersOf, overtake } from '../../../server/ladder';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { officialdom } from '../../data/officialdom/OfficialdomModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { messageOf } from '../../network/talk';
import { ContendGetContendRecordListOkPro } from '../../proto/contend';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { officialdomJournalItem } from './officialdomJournalItem';

const HONOUR = 10012;
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame();
  me.rise(12);
  // Makes the disciples strong, so that the fight below can be won.
  for (const disciple of Object.values(disciples(me.player)))
    Object.assign(disciple, { level: 400, star: 10, quality: 6, heart: 20 });
});
/** what has just been asked is not asked again at once */
const later = (seconds: number) => clock.set(clock.now() + 1000 * seconds);
/** puts him in somebody's place without a fight */
const place = (stage: number, rank: number) => overtake(me.player.id, holdersOf(stage)[rank - 1]!),
  ladder = async () => {
    const screen = await openScreen(UIID.UIofficialdomMainView);
    // The title is empty until the server has answered, so it marks the screen as drawn.
    await until(() => textOf(screen, 'title'));
    return screen;
  },
  post = (screen: Node, stage: number) => screen.find(`buildBtn/post${stage}`)!,
  holders = async (stage: number) => {
    const screen = await openScreen(UIID.UIarenaChallengeView, stage),
      list = screen.find('challengeList')!.get(List)!;
    // The rows come with the answer, so a test must not read them before.
    await until(() => list.count);
    // rows is a function because the cells in view change when the list scrolls.
    return { screen, list, rows: () => list.cells.map(([, row]) => row) };
  };

test('the next post opens to the best of one’s own', async () => {
  // One place short: the second post asks for rank 20 or better on the first.
  place(1, 21);
  const screen = await ladder();
  tap(post(screen, 2), 'way');
  expect(toasts).toEqual(['达到亭侯前20名后解锁']);
  place(1, 20);
  // Enough time for the next request to be sent rather than dropped as a repeat.
  later(2);
  officialdom().onGetContendInfo();
  await until(() => officialdom().contendListInfo!.rank === 20);
  expect([textOf(screen, 'title'), textOf(screen, 'propsNum')]).toEqual(['亭侯', '10/10']);
  tap(post(screen, 2), 'way');
  const above = await screenOf(UIID.UIarenaChallengeView);
  expect(textOf(above, 'postName')).toBe('乡侯');
});

test('the salary is collected from the ring, from a full minute on', async () => {
  const screen = await ladder(),
    own = post(screen, 1),
    isLit = () => (RedDotControl.interest.getRedMessage(redDotType.Officialdom) as { vary: boolean }).vary;
  // No full minute has gone by since the player joined, so the tap only brings a message.
  tap(own, 'quan');
  expect(toasts).toEqual(['俸禄还未攒满一分钟，稍候再来领取。']);
  // Nine hours are longer than salary can gather, so the countdown stands at zero and the red dot
  // is lit.
  later(9 * 3600);
  officialdom().onGetContendInfo();
  await until(() => textOf(screen, 'deposit') === '480');
  expect([textOf(own, 'countdown'), isLit()]).toEqual(['00:00:00', true]);
  tap(own, 'quan');
  await until(() => textOf(screen, 'deposit') === '0');
  // Taking the salary empties the deposit, moves all 480 to the player's honour and puts out the
  // dot.
  expect([me.player.owns(HONOUR), isLit()]).toEqual([480, false]);
});

test('who stands above is fought, who stands below is swept, and lower posts are only looked at', async () => {
  place(2, 10);
  const { list, rows, screen } = await holders(2),
    shown = () => rows().map(row => (row.find('oneself')!.shown ? '自己' : textOf(row, 'tz')));
  // The list opens at its top, where everybody in view stands above rank 10.
  expect(new Set(shown())).toEqual(new Set(['挑战']));
  list.scrollTo(Infinity);
  await pass(0.1);
  // At the end of the list the player's own row parts those to challenge from those to sweep.
  expect(shown().slice(-4)).toEqual(['挑战', '自己', '扫荡', '扫荡']);
  tap(rows().at(-1)!, 'tz');
  const result = await screenOf(UIID.UIBattleResult);
  // A sweep costs a try like a fight, but leaves the rank as it was.
  expect(textOf(screen, 'remainingTimes')).toBe('今日剩余次数：9/10');
  expect(result.find('rankingUnchanged')!.shown).toBe(true);
  uiManager.closeAll();

  // The first post is lower than the player's own, the second, so no row offers a button.
  const below = await holders(1);
  expect(below.rows().some(row => row.find('tz')!.shown)).toBe(false);
});

test('a victory moves the player up, and the log tells of it beside the prizes of the season', async () => {
  place(2, 10);
  const { rows } = await holders(2);
  // The fourth row holds rank 7. The victory takes that rank, three places up from 10, which the
  // log repeats below.
  tap(rows()[3]!, 'tz');
  await screenOf(UIID.UIFightAnimeView);
  expect(officialdom().contendListInfo).toMatchObject({ stage: 2, rank: 7 });
  uiManager.closeAll();

  // A Sunday night, one hour before the week of the server turns and the season ends.
  clock.set('2024-05-05T23:00+08:00');
  const season = await openScreen(UIID.UIrankingRewardView),
    rewards = season.find('rewardList')!.get(List)!;
  await pass(1);
  // The last digit is left open, because the exact second depends on how long the screen took.
  expect(textOf(season, 'countDown')).toContain('00:59:5');
  tap(season, 'jumpBtn');
  await pass(0.2);
  // The jump brings the band with rank 7 to the top, the one from 4 to 10.
  expect(textOf(rewards.cells[0]![1], 'title')).toBe('乡侯：排名第4至10名玩家');
  tap(season, '竞技日记');
  const log = season.find('journalList')!.get(List)!;
  await until(() => log.count);
  const [, row] = log.cells[0]!;
  const told = () => [textOf(row, 'slOrsb'), textOf(row, 'rankingChange')];
  expect(told()).toEqual(['进攻胜利', '排名上升3']);
  // who was attacked is not told that he attacked
  const list = messageOf(ContendGetContendRecordListOkPro);
  // Turns the fight round: the other side is now the attacker, the player has lost and falls one
  // place.
  Object.assign(list, { attackerIds: list.beAttackerIds, results: [false], ranks: [-1] });
  row.get(officialdomJournalItem)!.setInfo(list, 0);
  expect(told()).toEqual(['防守失败', '排名下降1']);
});
