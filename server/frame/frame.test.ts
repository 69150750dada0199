/*
 * Sends requests through the frame with made-up handlers, and checks what players hear of them and
 * what stays in their parts. One message type is answered by whatever work stands in `deed`:
 * `does` puts the work there and returns the type, so that `send` or `ask` can take both in one
 * expression. The part `shrine` gives the handlers state of their own to change. Event listeners
 * and keepers stay registered from one test to the next, so a new one must not disturb the tests
 * after it.
 */
import { CCYID, ItemType } from '@script/names/enums/goods';
import { AccountRoleActorRepeatPro } from '@script/proto/account';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { PlayerUpdateItemInfoPro, PlayerUpdatePlayerInfoPro } from '@script/proto/player';
import { TaskStatusChangedPro } from '@script/proto/task';
import { PlayerReceivePlayerPromoteOkPro, PlayerReceivePlayerPromotePro } from '@script/proto/unused/player';
import { TradeBuyGmItemPro } from '@script/proto/unused/trade';
import { beforeAll, expect, it, vi } from 'vitest';
import { aside, keeps, on, onBeat, onEnter, onLeave, part, refuse, reply } from '.';
import { enterGame } from '../testing';
import { Document } from './document';

const JADE = CCYID.JADE,
  TOKEN = 70001;
const shrine = part('shrine', () => ({ visits: 0, wishes: [] as string[] }));
/** what the next request does */
let deed: (player: ReturnType<typeof enterGame>['player']) => ReturnType<typeof reply>;
beforeAll(() => {
  on(PlayerReceivePlayerPromotePro, player => deed(player));
});
/**
 * The work stays in `deed` until the next call replaces it, so a wish must be sent before another
 * is made.
 */
const does = (work: typeof deed) => {
  deed = work;
  return PlayerReceivePlayerPromotePro;
};
const done = () => reply(PlayerReceivePlayerPromoteOkPro);

it('tells what changed once and ahead of the reply', () => {
  const me = enterGame(),
    from = me.heard.length;
  me.send(
    does(player => {
      player.pay(JADE, 50);
      // Three times '2|1' gives 6 tokens and 3 jade. With the token granted below that makes 7,
      // told in one update.
      player.grant(`${TOKEN}|${JADE}`, '2|1', 3);
      return reply(PlayerReceivePlayerPromoteOkPro, player.grant(TOKEN, 1));
    }),
  );
  const news = me.heard.slice(from).filter(message => !(message instanceof TaskStatusChangedPro));
  expect(news.map(message => message.constructor)).toEqual([
    PlayerUpdatePlayerInfoPro,
    PlayerUpdateItemInfoPro,
    PlayerReceivePlayerPromoteOkPro,
  ]);
  // The update names the whole number owned now, whereas the reply names only the last grant, a
  // single token.
  expect(news[1]).toMatchObject({ itemIds: [TOKEN], itemNums: [me.player.owns(TOKEN)] });
  expect(news[2]).toMatchObject({ itemId: [TOKEN], itemNum: ['1'] });
});

it.each([
  ['refuses', () => refuse('时辰未到'), '时辰未到'],
  [
    'fails',
    () => {
      throw new TypeError('a bug');
    },
    '服务器开小差了，请稍后再试',
  ],
])('undoes everything when a handler %s', (_, end, cause) => {
  const me = enterGame(),
    friend = enterGame();
  shrine(me.player).wishes.push('长生');
  // Handlers change parts in place, so without a deep copy the comparison below would hold the
  // state against itself.
  const before = structuredClone([me.player.parts, friend.player.parts]),
    from = me.heard.length;
  me.send(
    does(player => {
      shrine(player).visits++;
      shrine(player).wishes.push('暴富');
      player.pay(JADE, 1);
      friend.player.grant(TOKEN, 1);
      // Pushed before the handler ends, yet the friend must not hear it, since the gift it speaks
      // of is undone too.
      friend.player.push(ErrorProtocolErrorPro, { cause: '有礼来' });
      return end();
    }),
  );
  expect([me.player.parts, friend.player.parts]).toMatchObject(before);
  expect(me.heard.slice(from)).toMatchObject([{ cause }]);
  expect(friend.last(ErrorProtocolErrorPro)).toBeUndefined();
});

it('lets nobody wait for what goes on by the way, and undoes what fails of it', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue(),
    host = enterGame();
  // The listeners registered below outlive this test. The flag lets host enter undisturbed, and
  // quiets them again at the end.
  let isBroken = false;
  const fails = (player: typeof host.player) => {
    if (!isBroken) return;
    const { wishes } = shrine(host.player);
    wishes.push('半途而废');
    player.grant(TOKEN, 5);
    throw new TypeError('a bug');
  };
  for (const event of [onEnter, onBeat, onLeave]) {
    event(fails);
    event(player => void (isBroken && shrine(player).visits++));
  }
  isBroken = true;
  const me = enterGame(),
    tokens = me.player.owns(TOKEN),
    state = shrine(me.player);
  me.ask(
    does(() => {
      // what is at work with its part goes on with it
      state.wishes.push('平安');
      // The failure inside `aside` takes back its own changes only: 平安 from before it stays, and
      // `state` must still be the live part for 喜乐 to arrive.
      expect(aside(() => fails(me.player))).toBe(false);
      state.wishes.push('喜乐');
      return done();
    }),
    {},
    PlayerReceivePlayerPromoteOkPro,
  );
  me.leave();
  isBroken = false;
  // Entering, the beat and leaving fail once each, and the `aside` once, which makes 4. The second
  // listener still runs after each failed event, hence 3 visits.
  expect(log).toHaveBeenCalledTimes(4);
  expect(me.player.owns(TOKEN)).toBe(tokens);
  expect(shrine(me.player)).toEqual({ visits: 3, wishes: ['平安', '喜乐'] });
  expect(shrine(host.player).wishes).toEqual([]);
});

it.each([
  ['more than there is', (num: number) => num + 1],
  ['less than nothing', () => -1],
  ['no number at all', () => NaN],
])('does not take %s', (_, amount) => {
  const me = enterGame(),
    owned = me.player.owns(JADE);
  const wish = does(player => {
    player.pay(JADE, amount(owned));
    return done();
  });
  // In `take`, `owned < num` is false for -1 and for NaN, so that comparison alone wouldn't stop
  // them. The check `!(num >= 0)` in `amountsOf` is true of both.
  expect(() => me.ask(wish, {}, PlayerReceivePlayerPromoteOkPro)).toThrow();
  expect(me.player.owns(JADE)).toBe(owned);
});

it('hands goods of a kind to the service that keeps it, and tells others what happens to them', () => {
  const taken: number[] = [];
  keeps(ItemType.Pet, (_, id, num) => taken.push(id, num));
  const me = enterGame(),
    friend = enterGame();
  const gift = does(() => {
    friend.player.grant([50101, TOKEN], [1, 1]);
    return done();
  });
  const from = friend.heard.length;
  me.send(gift);
  expect(taken).toEqual([50101, 1]);
  // The pet goes to its keeper and not into the bag, so the update that the friend hears names the
  // token alone.
  expect(friend.heard.slice(from)).toMatchObject([{ itemIds: [TOKEN] }]);
});

it('begins what is newer than a save with its start values', () => {
  expect(shrine(new Document({ shrine: { visits: 3 } }))).toEqual({ visits: 3, wishes: [] });
});

it('lets a player be in one place only', () => {
  const me = enterGame('阿青'),
    again = enterGame('阿青');
  expect(me.last(AccountRoleActorRepeatPro)).toBeDefined();
  expect(me.isConnected).toBe(false);
  expect(again.player.client).toBeDefined();
});

it('names a request that nobody answers, once', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue(),
    me = enterGame();
  me.send(TradeBuyGmItemPro, { gmLevel: 1 });
  me.send(TradeBuyGmItemPro, { gmLevel: 2 });
  expect(warn.mock.calls).toEqual([['nobody answers TradeBuyGmItemPro']]);
});
