/*
 * Lets a fake server speak to the chat model and checks what is kept, counted and passed on. Lines
 * are written as the server writes them, so they go through readLine and the blacklist before they
 * reach a channel. The array heard collects what the model announces by RECEIVE_NOTICE. Each test
 * starts with a new model, while server, spies and listener stay for the whole run.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { forget } from '../../../tools/fresh';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { FakeServer } from '../../network/FakeServer';
import { ChatGetWorldChatRecordOkPro, ChatReceiveStringMessagePro } from '../../proto/chat';
import { TipsMgr } from '../../screens/TipsMgr';
import { friends } from '../friend/FriendModel';
import { player } from '../player/PlayerInfoModel';
import { chat } from './ChitchatModel';

const WORLD = 0,
  SYSTEM = 1,
  UNION = 2,
  ME = 101_001,
  OTHER = 101_002,
  BLOCKED = 101_003;
// Every table is this one row; its value1 is the number of free messages, 10.
vi.spyOn(ConfigManager, 'getConfig').mockReturnValue([{ id: 7, value1: '10' }] as never);
const rolling = vi.spyOn(TipsMgr, 'showRollingTips').mockReturnValue(),
  server = new FakeServer(),
  heard: string[] = [];
EventMgr.addEventListener(GameEvent.RECEIVE_NOTICE, (_, line) => heard.push(line.content));

/**
 * The author is JSON within JSON. The time is fixed, so two system lines with the same words count
 * as the same notice. The closing 1 is the post, which reads as 盟主.
 */
const line = (channel: number, content: string, author = OTHER) =>
  JSON.stringify([channel, JSON.stringify({ id: author, a: '季疏影' }), 0, content, 1_700_000_000, 1]);
const say = (channel: number, content: string, author?: number) =>
  server.say(ChatReceiveStringMessagePro, { data: line(channel, content, author) });

beforeEach(() => {
  forget();
  player().playerInfo.playerId = ME;
  friends().arr_blacklisId = [BLOCKED];
  // The constructor registers for the server's messages, so the model has to exist before the
  // server speaks.
  chat();
  // Emptied in place, because the listener holds on to this array.
  heard.length = 0;
});

test('lines reach their channel, without those of blocked players and broken ones', () => {
  say(WORLD, '早');
  say(UNION, '盟主好');
  say(SYSTEM, '山门初开');
  // the server tells it once more to whoever enters anew
  say(SYSTEM, '山门初开');
  say(WORLD, '滚', BLOCKED);
  // Cut off in the middle, so parsing throws and readLine gives nothing; the next one parses but
  // has no author.
  server.say(ChatReceiveStringMessagePro, { data: '[0,"' });
  server.say(ChatReceiveStringMessagePro, { data: '[0,"",0,"谁说的"]' });
  expect(heard).toEqual(['早', '盟主好', '山门初开']);
  expect([chat().WorldArr, chat().SociatyArr, chat().NoticeArr].map(lines => lines.length)).toEqual([
    1, 1, 1,
  ]);
  expect(chat().SociatyArr[0]).toMatchObject({ post: '盟主', worldPlayer: { name: '季疏影' } });
  expect(rolling).toHaveBeenCalledExactlyOnceWith('山门初开');
});

test('a record takes the place of what was there, and counts the free messages', () => {
  const record = (count: number) => Array.from({ length: count }, (_, i) => line(WORLD, `${i}`));
  // 200 lines are not above the bound, so all stay, and 10 - 8 leaves 2 free messages. Only the
  // last line is announced.
  server.say(ChatGetWorldChatRecordOkPro, { channel: WORLD, worldChatRecord: record(200), chatNum: 8 });
  expect([chat().WorldArr.length, chat().chatNum]).toEqual([200, 2]);
  expect(heard).toEqual(['199']);
  // one more, and only the newest stay
  say(WORLD, '我来了', ME);
  // The 201st line cuts the list to the newest 50, and the player's own words use up a free
  // message. Those of others, below, don't.
  expect([chat().WorldArr.length, chat().chatNum]).toEqual([50, 1]);
  say(WORLD, '欢迎');
  expect(chat().chatNum).toBe(1);
});

test('words whose echo was lost are known by the record, and others come back', () => {
  const tell = () =>
    server.say(ChatGetWorldChatRecordOkPro, {
      channel: WORLD,
      worldChatRecord: [line(WORLD, '1 &lt; 2', ME)],
      chatNum: 1,
    });
  // the server leaves out what isn't seen
  for (const words of [' 1 < 2 ', '1 <\u200b 2\ufeff']) {
    // These words wait as unheard, since no echo comes. The record has them escaped, so both sides
    // are compared escaped and without blanks or invisible signs: 1&lt;2. What is kept in said is
    // the text as typed.
    chat().postMessage(words, WORLD);
    tell();
    expect([chat().takeBack(WORLD), chat().said.get(WORLD)]).toEqual([undefined, words]);
  }
  chat().postMessage('3', WORLD);
  tell();
  // The latest own line in the record differs from 3, so the words stay unheard and can be given
  // back.
  expect(chat().takeBack(WORLD)).toBe('3');
});
