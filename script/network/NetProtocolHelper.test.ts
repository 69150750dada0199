/*
 * Drives the frame encoder and decoder without a socket. Outgoing messages are filled in on their
 * shared instance, encoded by id and judged by their bytes and number. Incoming frames are built
 * with writeReply, passed to decodeProto and judged by the event bus, the reward tip and
 * console.error. Message instances and listeners outlive a test, the helper does not.
 */
import { clock } from '@engine';
import { zlibSync } from 'fflate';
import { beforeEach, expect, it, vi } from 'vitest';
import { EventMgr } from '../events/EventMgr';
import { AccountLoginPro, AccountRoleActorLoginOkPro } from '../proto/account';
import { AbstractData } from '../proto/Base/AbstractData';
import '../proto/Base/inflate';
import { ProtocolMap } from '../proto/Base/ProtocolMap';
import { ProtocolPro } from '../proto/Base/ProtocolPro';
import { writeReply } from '../proto/Base/serverEnd';
import { PlayerUpdateItemInfoPro, PlayerUseItemPro } from '../proto/player';
import { PointsBeginPointsOkPro } from '../proto/points';
import { SystemShakeHandsPro } from '../proto/system';
import { PlayerSendItemOkPro } from '../proto/unused/player';
import { SystemNOPPro } from '../proto/unused/system';
import { NetProtocolHelper } from './NetProtocolHelper';
import { type MessageClass, messageOf, receive } from './talk';

const rewardTip = vi.fn(),
  errors = vi.spyOn(console, 'error').mockReturnValue(),
  debug = vi.spyOn(console, 'debug').mockReturnValue();
let helper: NetProtocolHelper;

// A new helper counts from 0 and remembers no last message, so the first one of a test goes out as
// number 1.
beforeEach(() => {
  clock.set(0);
  helper = new NetProtocolHelper({ rewardTip, reconnectTips() {}, reconnectionFailure() {} });
});

const hexOf = (frame?: Uint8Array) => Buffer.from(frame!).toString('hex');
function encode<Message extends AbstractData>(Class: MessageClass<Message>, fields: Partial<Message> = {}) {
  Object.assign(messageOf(Class), fields);
  return helper.encodeProto(Class.id);
}

/**
 * The length at offset 12 leaves out the last zero byte, hence length - 1, and is known only after
 * packing. The 18 bytes of head stay unpacked.
 */
function compress(frame: Uint8Array, fields = frame.subarray(18)) {
  const compressed = Buffer.concat([frame.subarray(0, 18), zlibSync(fields), Buffer.alloc(1)]);
  compressed.write('ZKEL');
  compressed.writeInt32BE(compressed.length - 1, 12);
  return compressed;
}

it('puts head, fields and a last zero byte into a frame', () => {
  // 0x1a is 26: 18 bytes of head and 8 after it, without the last zero. The second length, 8,
  // counts its own 4 bytes, the 3 before it and the 1 after it.
  expect(hexOf(encode(SystemNOPPro))).toBe(
    '4e4b454c' + '00000000' + '00000001' + '0000001a' + '0001' + '005001' + '00000008' + '00' + '00',
  );
  expect(hexOf(encode(SystemShakeHandsPro, { code: 7 }))).toBe(
    '4e4b454c' +
      '00000000' +
      '00000002' +
      '0000001f' +
      '0001' +
      '005004' +
      '0000000d' +
      '00' +
      '0400000007' +
      '00',
  );
});

it('numbers what goes out, from the login on, and refuses what was said a moment ago', () => {
  const use = (itemId: number) =>
    encode(PlayerUseItemPro, { playerItemId: 0, itemId, useNum: 1 }) && messageOf(PlayerUseItemPro).serialNum;
  // The second is refused and uses up no number. The fourth passes because only the message just
  // before it is compared, and that one spoke of item 2.
  expect([use(1), use(1), use(2), use(1)]).toEqual([1, undefined, 2, 3]);
  // The last one was accepted at 0, so 1000 is still within the limit and 1001 is past it.
  clock.set(1000);
  expect(use(1)).toBe(undefined);
  clock.set(1001);
  expect(use(1)).toBe(4);
  encode(AccountLoginPro, { token: 'secret' });
  expect(messageOf(AccountLoginPro).serialNum).toBe(1);
  expect(use(1)).toBe(2);
  expect(debug.mock.calls.join()).not.toContain('secret');
});

it('announces a message, plain or compressed, once all of it is read', () => {
  const heard: unknown[] = [],
    owner = {};
  receive(
    PlayerUpdateItemInfoPro,
    ({ itemIds, itemNums, serialNum }) =>
      heard.push({ itemIds: [...itemIds], itemNums: [...itemNums], serialNum }),
    owner,
  );
  const frame = writeReply(PlayerUpdateItemInfoPro, {
    itemIds: [1, 2, 3],
    itemNums: [7, 8, 9],
    serialNum: 5,
  });
  helper.decodeProto(frame);
  helper.decodeProto(compress(frame));
  helper.decodeProto(frame.subarray(0, -1));
  expect(heard).toEqual(Array(2).fill({ itemIds: [1, 2, 3], itemNums: [7, 8, 9], serialNum: 5 }));
  EventMgr.removeEventListenerByTarget(owner);
});

const record = {
  playerId: 100_001,
  playerName: '清风明月',
  playerIsVip: true,
  coinItemId: [10_002, 10_014],
  coinItemNum: ['300', '12345678901'],
  itemIds: [1, 2, 3],
};

it('drops a frame that cannot be read, and leaves everything else as it was', () => {
  const player = messageOf(AccountRoleActorLoginOkPro),
    good = writeReply(AccountRoleActorLoginOkPro, record),
    flood = compress(good, new Uint8Array(32 * 1024 * 1024));
  // the same numbers in every run
  let seed = 7;
  const random = (below: number) => (seed = (seed * 48_271) % 0x7fffffff) % below;
  helper.decodeProto(good);
  expect(player).toMatchObject(record);

  const spoil = (frame: Uint8Array) => {
    // About one copy in four is cut, perhaps to nothing, and writing into an empty one has no
    // effect. Then one to four bytes are overwritten, now and then with what they already held.
    const spoilt = frame.slice(0, random(4) ? undefined : random(frame.length));
    for (let times = random(4); times >= 0; times--) spoilt[random(spoilt.length)] = random(256);
    return spoilt;
  };
  let dropped = 0;
  for (let round = 0; round < 4000; round++) {
    // Taken anew each round, since a spoilt frame that can still be read may change the player.
    // Round 0 sends the flood, 32 MiB of zeros that pack into a small frame.
    const before = JSON.stringify(player);
    errors.mockClear();
    helper.decodeProto(round ? spoil(round % 2 ? good : compress(good)) : flood);
    if (!errors.mock.calls.length) continue;
    dropped++;
    expect(JSON.stringify(player)).toBe(before);
  }
  // Without this the loop would also pass if no frame were ever dropped.
  expect(dropped).toBeGreaterThan(1000);
  helper.decodeProto(good);
  expect(player).toMatchObject(record);
});

/**
 * Amounts are strings but compared as numbers: 5 is granted, 0 and -1 are not, which leaves '1'
 * and '5'.
 */
const goods = { itemId: [1, 2, 3], itemNum: ['5', '0', '-1'] };
it.each([
  ['what was granted', PlayerSendItemOkPro, goods, ['1', '5']],
  ['nothing when every amount is 0', PlayerSendItemOkPro, { itemId: [1], itemNum: ['0'] }, undefined],
  ['nothing of a fight', PointsBeginPointsOkPro, goods, undefined],
])('shows %s', (_, Class, fields, shown) => {
  helper.decodeProto(writeReply(Class as new () => AbstractData, fields as object));
  expect(rewardTip.mock.calls[0]).toEqual(shown);
});
it('leaves the rewards of one reply to who has heard it', () => {
  const owner = {};
  // The handler runs before the rewards are shown, and its mark is taken back with that reply, so
  // the next one on the same instance is shown again.
  receive(PlayerSendItemOkPro, reply => (reply.isShowDrug = true), owner);
  helper.decodeProto(writeReply(PlayerSendItemOkPro, goods));
  EventMgr.removeEventListenerByTarget(owner);
  expect(rewardTip).not.toHaveBeenCalled();
  helper.decodeProto(writeReply(PlayerSendItemOkPro, goods));
  expect(rewardTip).toHaveBeenCalledOnce();
});
it('reads a message that the game does without as soon as it has come', async () => {
  const { MAIN_SERVER: type, SERVER_ShutDown: subType } = ProtocolPro,
    heard = vi.fn(),
    ShutDown = class extends AbstractData {
      type = type;
      subType = subType;
    };
  EventMgr.addEventListener(`${type}_${subType}`, heard);
  helper.decodeProto(writeReply(ShutDown));
  // The first reading announces nothing and starts the search; the frame is decoded again when the
  // class is found. The timeout lets that second reading finish before the calls are counted.
  await ProtocolMap.find(`${type}_${subType}`);
  await new Promise(done => setTimeout(done));
  expect(heard).toHaveBeenCalledOnce();
});
