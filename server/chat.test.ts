/*
 * Plays the chat with visitors from enterGame, who send messages and then look at the last push or
 * error that reached them. A pushed line is a JSON array read by position: 0 is the channel, 1 the
 * speaker's card, 3 the content, 4 the time and 8 a shared disciple. A refused `send` doesn't
 * throw here; its reason is read from the last ErrorProtocolErrorPro.
 */
import {
  ChatGetWorldChatRecordOkPro,
  ChatGetWorldChatRecordPro,
  ChatReceiveStringMessagePro,
  ChatSendMessagePro,
} from '@script/proto/chat';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { expect, it } from 'vitest';
import { disciples } from './disciple';
import { clock, figure } from './frame';
import { enterGame } from './testing';

/**
 * Ids put in here belong to union 7001 from then on, as the figure below looks them up whenever it
 * is asked; 0 means no union.
 */
const members = new Set<number>();
figure('union', ({ id }) => (members.has(id) ? 7001 : 0));

const CHATTER = { channel: 0, message: '今夜月色真好' };

it('carries words to everybody who is here, and keeps them for those who come', () => {
  const me = enterGame(),
    friend = enterGame();
  me.send(ChatSendMessagePro, CHATTER);
  for (const visitor of [me, friend]) {
    const [channel, card, , content] = JSON.parse(visitor.last(ChatReceiveStringMessagePro)!.data);
    expect([channel, JSON.parse(card).a, content]).toEqual([0, me.player.name, CHATTER.message]);
  }
  const { worldChatRecord, chatNum } = me.ask(
      ChatGetWorldChatRecordPro,
      { channel: 0 },
      ChatGetWorldChatRecordOkPro,
    ),
    lines = worldChatRecord.map(line => JSON.parse(line));
  // Neighbours' lines bear the start of their 420 seconds, so what has just been said comes last.
  expect(lines.at(-1)[3]).toBe(CHATTER.message);
  expect(lines.length).toBeGreaterThan(5);
  // `sort` without a comparison goes by text, which is right for times with equally many digits.
  expect(lines.map(line => line[4])).toEqual(lines.map(line => line[4]).sort());
  expect(chatNum).toBe(1);
});

it('says of a disciple what he is like, and lets no other marks through', () => {
  const me = enterGame(),
    [id] = Object.keys(disciples(me.player)),
    share = (id?: string) => `我分享了武将<color = #d84cff>#{${id}}</c>,点击查看`,
    said = (message: string, messageType: number) => {
      // After a refusal the last push is still an older one, so the result counts for accepted
      // words alone.
      me.send(ChatSendMessagePro, { channel: 0, message, messageType });
      const [, , , content, , , , , shared] = JSON.parse(me.last(ChatReceiveStringMessagePro)!.data);
      return { content, shared };
    };
  const { content, shared } = said(share(id), 1);
  expect([content, JSON.parse(shared)[id!][0].id]).toEqual([share(id), +id!]);
  expect(said('<size=90>我<img src=x>', 0)).toEqual({ content: '&lt;size=90>我&lt;img src=x>', shared: '' });
  said('<size=90>我分享了', 1);
  expect(me.last(ErrorProtocolErrorPro)?.cause).toBe('无法分享');
  // The pattern fits this time; it is the search for disciple 1 that fails.
  said(share('1'), 1);
  expect(me.last(ErrorProtocolErrorPro)?.cause).toContain('弟子');
});

it('lets nobody fill a channel with what costs nothing', () => {
  const [me, friend] = [enterGame(), enterGame()],
    say = (message: string) => me.send(ChatSendMessagePro, { channel: 2, message }),
    heard = () => JSON.parse(friend.last(ChatReceiveStringMessagePro)!.data)[3];
  for (const { player } of [me, friend]) members.add(player.id);
  for (let line = 1; line <= 50; line++) say(`${line}`);
  // Ten free lines go through at once and the other forty are refused, so the friend heard '10'
  // last.
  expect([heard(), me.last(ErrorProtocolErrorPro)?.cause]).toEqual(['10', '传音太勤了，稍后再来']);
  // Five seconds bring back exactly one free line.
  clock.pass(5);
  say('现在呢');
  expect(heard()).toBe('现在呢');
});

it('keeps the words of a union among its members', () => {
  const [one, other, stranger] = [enterGame(), enterGame(), enterGame()];
  for (const member of [one, other]) members.add(member.player.id);
  one.send(ChatSendMessagePro, { channel: 2, message: '今晚议事' });
  expect(other.last(ChatReceiveStringMessagePro)!.data).toContain('今晚议事');
  expect(stranger.last(ChatReceiveStringMessagePro)?.data ?? '').not.toContain('今晚议事');
  const { worldChatRecord } = other.ask(
    ChatGetWorldChatRecordPro,
    { channel: 2 },
    ChatGetWorldChatRecordOkPro,
  );
  // The neighbours have no line in this union, or there would be more than one.
  expect(worldChatRecord).toHaveLength(1);
  stranger.send(ChatSendMessagePro, { channel: 2, message: '让我进来' });
  expect(stranger.last(ErrorProtocolErrorPro)?.cause).toBe('尚未加入联盟');
});

it('takes jade for every word after the free ones, and none too long', () => {
  const me = enterGame();
  for (let i = 0; i < 10; i++) me.send(ChatSendMessagePro, CHATTER);
  const jade = me.player.owns(10002);
  me.send(ChatSendMessagePro, CHATTER);
  expect(me.player.owns(10002)).toBe(jade - 10);
  // One character too many. The length is checked before anything is paid.
  me.send(ChatSendMessagePro, { channel: 0, message: '长'.repeat(101) });
  expect(me.last(ErrorProtocolErrorPro)?.cause).toContain('100');
});
