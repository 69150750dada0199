import {
  ChatGetWorldChatRecordOkPro,
  ChatGetWorldChatRecordPro,
  ChatReceiveStringMessagePro,
  ChatSendMessagePro,
} from '@script/proto/chat';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { expect, it } from 'vitest';
import { clock } from './frame';
import { enterGame } from './testing';

const CHATTER = { channel: 0, message: '今夜月色真好' };

it('carries words to everybody who is here, and keeps them for those who come', () => {
  clock.set('2024-05-01T12:00+08:00');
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
  expect(lines.at(-1)[3]).toBe(CHATTER.message);
  expect(lines.length).toBeGreaterThan(5);
  expect(lines.map(line => line[4])).toEqual(lines.map(line => line[4]).sort());
  expect(chatNum).toBe(1);
});

it('takes jade for every word after the free ones, and none too long', () => {
  const me = enterGame();
  for (let i = 0; i < 10; i++) me.send(ChatSendMessagePro, CHATTER);
  const jade = me.player.owns(10002);
  me.send(ChatSendMessagePro, CHATTER);
  expect(me.player.owns(10002)).toBe(jade - 10);
  me.send(ChatSendMessagePro, { channel: 0, message: '长'.repeat(101) });
  expect(me.last(ErrorProtocolErrorPro)?.cause).toContain('100');
});
