/*
 * Checks that rewards left untaken at the end of a round arrive by letter, once and with the right
 * goods. Each case names the days of a round, what a player does in it and the requests that would
 * collect the rewards. What one player collects by these requests is the measure for the letters
 * of two others who collect nothing. A last test does without cases and looks at letters that fall
 * due over a long pause and survive restarts from saved data.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { range } from '@content/economy';
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import { TaskStatus } from '@script/names/enums/tasks';
import {
  ActivitiesReceiveActivitiesContentPro,
  ActivitiesReceiveItemPro,
  ActivitiesReceiveSevenLoginPro,
  ActivitiesSignPro,
} from '@script/proto/activities';
import { ActivityReceiveRankTaskScorePro } from '@script/proto/activity';
import { type AbstractData, ItemData } from '@script/proto/Base/AbstractData';
import {
  ConsortiaApplyJoinConsortiaPro,
  ConsortiaBeginBossFightPro,
  ConsortiaGetCallBossListPro,
  ConsortiaGetCallBossListOkPro,
} from '@script/proto/consortia';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import { PlayerBuyBattlePassLevelPro, PlayerReceiveBattlePassPro } from '@script/proto/player';
import {
  PurchaseGetOrderNumOkPro,
  PurchaseGetOrderNumPro,
  PurchasePaySuccessPro,
} from '@script/proto/purchase';
import { SystemShakeHandsPro } from '@script/proto/system';
import {
  TaskCommitTaskPro,
  TaskGetTaskListOkPro,
  TaskGetTaskListPro,
  TaskReceiveTaskScorePro,
} from '@script/proto/task';
import {
  TradeGetGodLotteryInfoOkPro,
  TradeGetGodLotteryInfoPro,
  TradeGodLotteryItemsPro,
  TradeReceiveGodLotteryTaskPro,
} from '@script/proto/trade';
import { expect, it } from 'vitest';
import { disciples } from './disciple';
import { clock, profile } from './frame';
import { closeGame, openGame } from './frame/game';
import { type Visitor, enterGame } from './testing';

const JADE = 10002,
  DAY = 86_400;

/**
 * Orders and pays in one go. The order number comes as text, but the payment carries it as a list
 * of character codes.
 */
function buy(me: Visitor, chargePointId: number) {
  const { orderNum } = me.ask(PurchaseGetOrderNumPro, { chargePointId }, PurchaseGetOrderNumOkPro);
  me.send(PurchasePaySuccessPro, { orderNum: [...orderNum].map(letter => letter.charCodeAt(0)) });
}
/**
 * Each pass draws ten times, so 7 passes make 70 draws. The jade is given first, to pay for them.
 */
function openVault(me: Visitor, times: number) {
  const { godLotteryPoolId } = me.ask(TradeGetGodLotteryInfoPro, {}, TradeGetGodLotteryInfoOkPro);
  me.given(JADE, 100_000);
  for (let i = 0; i < times; i++)
    me.send(TradeGodLotteryItemsPro, { lotteryId: godLotteryPoolId, num: 10, diamond: 1 });
}
/**
 * Does enough of many deeds to complete tasks, then hands in those that the list shows as
 * completed. The ids and the statuses are parallel lists, which is why the filter goes by place.
 */
function workForADay(me: Visitor) {
  profile(me.player).level = 30;
  for (const deed of ['battle', 'climb', 'collect', 'recruit', 'train', 'treasury'] as const)
    me.player.did(deed, 50);
  const { taskId, taskStatus } = me.ask(TaskGetTaskListPro, {}, TaskGetTaskListOkPro);
  taskId
    .filter((_, place) => taskStatus[place] === TaskStatus.Completed)
    .forEach(id => me.send(TaskCommitTaskPro, { taskId: id }));
}

/**
 * The high level makes the disciples strong enough for the bosses. The boss is asked for anew
 * before each strike, since the current one may have changed after the last.
 */
function fightBosses(me: Visitor) {
  for (const disciple of Object.values(disciples(me.player))) disciple.level = 9000;
  me.send(ConsortiaApplyJoinConsortiaPro, { consortiaId: 4 });
  for (let strikes = 0; strikes < 3; strikes++) {
    const { curBossId: bossId } = me.ask(
      ConsortiaGetCallBossListPro,
      { bossId: -1 },
      ConsortiaGetCallBossListOkPro,
    );
    me.send(ConsortiaBeginBossFightPro, { bossId });
  }
}

/**
 * A kind of request together with the fields of each one to send.
 */
type Requests = [new () => AbstractData, fields: object[]][];
/**
 * These helpers ask for more than can be had, such as days that don't exist. That does no harm:
 * `send` lets a refusal pass, and `take` counts only what arrives.
 */
const boxes = (receiveType: number): Requests[number] => [
    TaskReceiveTaskScorePro,
    range(12).map(sort => ({ receiveType, sort })),
  ],
  tasks = (activity: ActId, isWanted = (_stage: number) => true): Requests[number] => [
    ActivitiesReceiveActivitiesContentPro,
    rowsOf('ActivitiesContentConfig')
      .filter(({ activities_id, stage }) => activities_id === activity && isWanted(stage))
      .map(({ id: contentId }) => ({ contentId })),
  ],
  days = (fields: object) => range(30).map(day => ({ day, ...fields }));

/**
 * `founded` and `last` are dates in the time zone of `at`. `founded` is when the players first
 * enter, and rounds that are counted from there depend on it.
 */
interface Case {
  name: string;
  founded: string;
  /** the last day */
  last: string;
  /** if he has reached it before that */
  reached?: string;
  /**
   * Run for each of the three players alike, so it has to bring all of them to the same result.
   */
  reach: (me: Visitor) => void;
  take: Requests;
}
/**
 * The dates must fit the length of the round, with both ends counted: from 2024-04-03 a carnival
 * of 7 days lasts until 04-09 and one of 14 days until 04-16, and 30 days of signing in from 04-05
 * last until 05-04. With a wrong last day the letter wouldn't bear the expected time.
 */
const CASES: Case[] = [
  {
    name: 'the season of a battle pass, with what was bought for it, and a month with payments',
    ...{ founded: '2024-05-10', last: '2024-05-31' },
    // Mixes levels that are bought with a deed that is done, and a payment in the same month,
    // because the season and the month end together on the 31st.
    reach(me) {
      buy(me, 61);
      me.given(JADE, 5000);
      me.send(PlayerBuyBattlePassLevelPro, { activityId: ActId.marchingOrder1, level: 5 });
      me.player.did('climb', 15);
    },
    take: [
      tasks(ActId.marchingOrder1, stage => stage > 1),
      [PlayerReceiveBattlePassPro, [{ activityId: ActId.marchingOrder1, level: -1 }]],
      boxes(23),
    ],
  },
  {
    name: 'a cycle of signing in, with a bought track',
    ...{ founded: '2024-04-05', last: '2024-05-04', reached: '2024-04-10' },
    reach: me => buy(me, 42),
    take: [[ActivitiesSignPro, days({ signType: 2 })]],
  },
  {
    name: 'a day on which enough was paid for the gift of a new server',
    ...{ founded: '2024-04-10', last: '2024-04-10' },
    reach: me => buy(me, 1),
    take: [[ActivitiesReceiveItemPro, [{ receiveType: 2 }]]],
  },
  {
    name: 'the vault',
    ...{ founded: '2024-04-05', last: '2024-04-24' },
    reach: me => openVault(me, 7),
    take: [[TradeReceiveGodLotteryTaskPro, [{}, {}, {}]]],
  },
  {
    name: 'the first carnival',
    ...{ founded: '2024-04-03', last: '2024-04-09' },
    // The cast only satisfies the type of `did`; both deeds are passed on as they are.
    reach: me => ['recruit', 'train'].forEach(deed => me.player.did(deed as 'train', 1000)),
    take: [tasks(ActId.SevenTarge), boxes(1)],
  },
  {
    name: 'the second carnival, and the gifts of seven logins',
    ...{ founded: '2024-04-03', last: '2024-04-16' },
    reach: me => ['recruit', 'train'].forEach(deed => me.player.did(deed as 'train', 1000)),
    take: [tasks(ActId.qdhd), boxes(14), [ActivitiesReceiveSevenLoginPro, days({})]],
  },
  {
    name: 'the rush for one yuan, and what was reached in the competitions',
    ...{ founded: '2024-04-03', last: '2024-04-10', reached: '2024-04-09' },
    reach(me) {
      buy(me, 45);
      profile(me.player).level = 20;
    },
    take: [
      tasks(ActId.oneRush),
      [
        ActivityReceiveRankTaskScorePro,
        range(6).flatMap(sort => range(24, 20).map(activityId => ({ activityId, sort }))),
      ],
    ],
  },
  {
    name: 'the golden eggs',
    ...{ founded: '2024-03-20', last: '2024-04-14' },
    reach: me => me.player.did('battle', 5),
    take: [tasks(ActId.zjd)],
  },
  {
    name: 'a week of work',
    ...{ founded: '2024-04-01', last: '2024-04-21' },
    reach: workForADay,
    take: [boxes(4), tasks(ActId.marchingOrder1, stage => stage > 1)],
  },
  {
    name: "a week of a union's battles",
    ...{ founded: '2024-04-02', last: '2024-04-21' },
    reach: fightBosses,
    take: [boxes(16), boxes(17)],
  },
];

/**
 * The fixed offset keeps the dates the same on a machine in any time zone.
 */
const at = (day: string, time: string) => clock.set(`${day}T${time}+08:00`),
  TITLE = '未领奖励';
type Amounts = Record<number, number>;
/**
 * Changes `amounts` and returns it. An id that occurs twice is summed: ids 7 and 7 with 5 and 3
 * give 8 of 7.
 */
function add(amounts: Amounts, ids: number[], nums: number[]) {
  ids.forEach((id, place) => (amounts[id] = (amounts[id] ?? 0) + nums[place]!));
  return amounts;
}
/** what the requests bring that aren't refused */
function take(me: Visitor, requests: Requests) {
  // Marks the place in the messages, so that goods received earlier, while reaching the goal,
  // don't count.
  const from = me.heard.length;
  for (const [Request, all] of requests) for (const fields of all) me.send(Request, fields);
  return me.heard
    .slice(from)
    .filter(message => message instanceof ItemData)
    .reduce((all: Amounts, { itemId, itemNum }) => add(all, itemId, itemNum.map(Number)), {});
}
/** when they came, and what lies in them */
function letters(me: Visitor) {
  // Each letter holds its ids and its amounts as text, with a bar between the entries, and both
  // are split into numbers.
  const { mailTitle, sendTime, ...mail } = me.ask(MailGetMailListPro, {}, MailGetMailListOkPro),
    [ids, nums] = [mail.showItemIds, mail.showItemNums].map(texts =>
      texts.map(text => text.split('|').map(Number)),
    );
  // The filter comes after the map, which keeps the length, so `place` still fits `mailTitle`.
  // Letters with other titles drop out.
  return sendTime
    .map((time, place) => ({ time, goods: add({}, ids![place]!, nums![place]!) }))
    .filter((_, place) => mailTitle[place] === TITLE);
}

// three players have reached the same: one takes it, one stays and forgets, one has left
it.each(CASES)(
  '$name: what waits at the end comes by letter, once',
  ({ founded, last, reached = last, reach, take: requests }) => {
    // The players must enter on this day, before the clock moves on, for the round to run as the
    // case says.
    at(founded, '12:00');
    const all = [enterGame(), enterGame(), enterGame()],
      [taker, dreamer, traveller] = all as [Visitor, Visitor, Visitor],
      end = `${new Date(Date.parse(last) + DAY * 1000).toISOString().slice(0, 10)} 00:00`,
      sentAt = (me: Visitor) => letters(me).flatMap(({ time, goods }) => (time === end ? [goods] : []));
    at(reached, '20:00');
    for (const me of all) {
      me.send(SystemShakeHandsPro);
      reach(me);
    }
    // An hour before the end the round still runs, so the taker can collect everything that the
    // others will leave.
    at(last, '23:00');
    for (const me of all) me.send(SystemShakeHandsPro);

    // The requests of a case have to bring something, or there would be nothing to compare the
    // letters with.
    const taken = take(taker, requests);
    expect(Object.keys(taken)).not.toEqual([]);
    traveller.leave();
    // Ten seconds before midnight. The first pause of 20 seconds leads to 00:00:10 of the next
    // day, past the end.
    at(last, '23:59:50');
    dreamer.send(SystemShakeHandsPro);
    // Looks just after the end, a day later and 20 days after that. The dreamer has exactly one
    // letter of that time throughout, so it neither gets lost nor comes again, and the taker has
    // none. Letters from other ends don't disturb this, since `sentAt` keeps only those that bear
    // the time `end`.
    for (const pause of [20, DAY, 20 * DAY]) {
      clock.pass(pause);
      dreamer.send(SystemShakeHandsPro);
      expect([taker, dreamer].map(sentAt)).toEqual([[], [taken]]);
    }
    // The traveller was away when the round ended and finds the same letter, dated at the end and
    // not at his return.
    expect(sentAt(enterGame(traveller.account))).toEqual([taken]);
  },
);

it('sends it after weeks without anybody, however often the server begins anew', async () => {
  // `restart` uses `account`, which is declared further down. That works because it is first
  // called after the declaration.
  const saves = mkdtempSync(`${tmpdir()}/saves-`),
    restart = async () => {
      await closeGame();
      openGame(saves);
      return letters(enterGame(account)).map(({ time }) => time);
    };
  openGame(saves);
  at('2024-05-28', '12:00');
  const me = enterGame(),
    { account } = me;
  buy(me, 61);
  workForADay(me);
  // Nothing has ended yet, so a restart alone must not send a letter.
  expect(await restart()).toEqual([]);
  // Leads from May 28 to June 17, past the end of the month and past Monday, June 3.
  clock.pass(20 * DAY);
  // Each letter bears the midnight at which its own round ended, not the time at which the server
  // caught up. Further letters may lie among them.
  const times = await restart();
  // the season and the month end first, the week after them
  expect(times).toEqual(expect.arrayContaining(['2024-06-01 00:00', '2024-06-03 00:00']));
  // A second restart adds none, so what was settled has been saved too.
  expect(await restart()).toEqual(times);
  // Opens a game without the folder before that is deleted.
  openGame();
  rmSync(saves, { recursive: true });
});
