// Messages of the game server, beside JSON
import { AccountRoleActorLoginOkPro } from '../../script/proto/account';
import type { AbstractData } from '../../script/proto/Base/AbstractData';
import { BufferWriter } from '../../script/proto/Base/BufferWriter';
import { PlayerUseItemPro } from '../../script/proto/player';
import { TopGetTopListOkPro } from '../../script/proto/top';

const list = <Value>(length: number, make: (index: number) => Value) =>
  Array.from({ length }, (_, index) => make(index));

const request = Object.assign(new PlayerUseItemPro(), { playerItemId: 500_123, itemId: 70_006, useNum: 12 });

const record = Object.assign(new AccountRoleActorLoginOkPro(), {
  playerId: 100_234,
  playerName: '清风明月',
  groupName: '云霄宗',
  combat: '123456789',
  roleId: 1,
  playerLevel: 35,
  playerExp: '9876543',
  headId: 101,
  playerIsVip: true,
  playerVipLevel: 5,
  consortiaId: 77,
  moneyId: 10_001,
  moneyGold: '12345678901',
  coinItemId: list(14, index => 10_002 + index),
  coinItemNum: list(14, index => String(index * 12_345)),
  playerItemIds: list(80, index => 500_000 + index),
  itemIds: list(80, index => 70_000 + index),
  itemNums: list(80, index => index + 1),
  extraJsons: list(80, () => '{}'),
  taskId: 1001,
  taskStatus: 1,
  nowNum: '3',
  needNum: '10',
  states: [1, 4],
  pointId: 1234,
});

/**
 * The players' details are JSON texts inside the message, so the JSON codec has to escape their
 * quotes a second time.
 */
const ranks = Object.assign(new TopGetTopListOkPro(), {
  myRank: 7,
  myValue: '123456789',
  playerRank: list(100, index => index + 1),
  topValue: list(100, index => String(123_456_789 - index * 1000)),
  playerJsonInfo: list(100, index =>
    JSON.stringify({
      i: 100_000 + index,
      n: `清风明月${index}`,
      g: '云霄宗',
      l: 35,
      c: '1234567890',
      h: 101,
      v: 5,
    }),
  ),
});

/**
 * What both formats offer to measure(), which ignores the result of decode; that is why one codec
 * may return an object and the other nothing.
 */
interface Codec {
  encode(): Uint8Array;
  decode(bytes: Uint8Array): unknown;
}
/**
 * Writer and reader are made once per message and used again, so the rates leave out the cost of
 * creating them.
 */
function ownCodec(message: AbstractData): Codec {
  const writer = new BufferWriter('server'),
    reader = new BufferWriter();
  return {
    encode() {
      // Rewinds, so that each encoding starts at the front of the buffer instead of following the
      // last one.
      writer.position = 0;
      message.writeToBuffer(writer);
      return writer.written();
    },
    decode(bytes) {
      reader.open(bytes);
      // Fills the message that was passed in, where the JSON codec builds a new object each time.
      message.readFromBuffer(reader);
    },
  };
}
const [toBytes, toText] = [new TextEncoder(), new TextDecoder()];
/**
 * Goes all the way to UTF-8 bytes and back, because a socket carries bytes for both formats.
 */
const jsonCodec = (message: AbstractData): Codec => ({
  encode: () => toBytes.encode(JSON.stringify(message)),
  decode: bytes => JSON.parse(toText.decode(bytes)),
});

/** how often a second */
function rateOf(run: () => void) {
  // Looks at the clock only after every 100 runs, so that reading it hardly weighs on the result.
  // The last batch may end past 20 ms, hence the division by the time really spent: 5,000 runs in
  // 20 ms are 250,000 a second.
  const start = performance.now();
  let times = 0;
  while (performance.now() - start < 20) for (let round = 0; round < 100; round++, times++) run();
  return (times / (performance.now() - start)) * 1000;
}
/** the best of many short runs, in turns */
function measure(codecs: Codec[]) {
  const best = codecs.map(() => ({ encoded: 0, decoded: 0 }));
  // The codecs take turns within each round, so a slow spell of the machine does not fall on one
  // of them alone. Forty rounds of two codecs, each run both ways for 20 ms, take at least 3.2
  // seconds a message.
  for (let round = 0; round < 40; round++)
    codecs.forEach((codec, index) => {
      // as a browser's socket delivers them
      const bytes = new Uint8Array(codec.encode()),
        rates = best[index]!;
      // Other work on the machine can only lower a rate, so the highest one comes closest to the
      // true cost.
      rates.encoded = Math.max(
        rates.encoded,
        rateOf(() => codec.encode()),
      );
      rates.decoded = Math.max(
        rates.decoded,
        rateOf(() => codec.decode(bytes)),
      );
    });
  // Times add up, rates do not: 300,000 encoded and 600,000 decoded a second give 200,000 that go
  // both ways.
  return best.map(({ encoded, decoded }) => ({ encoded, decoded, both: 1 / (1 / encoded + 1 / decoded) }));
}

const number = (value: number) => Math.round(value).toLocaleString('en').padStart(12);
// The columns match the rows below: 34 is 22 for the message and 12 for the format, and each
// heading is as wide as number() pads. Change them together.
console.log('messages a second'.padEnd(34), '     encoded      decoded         both');
for (const [name, message] of Object.entries({
  'small request': request,
  'full player record': record,
  'rank list of 100': ranks,
})) {
  const [own, other] = measure([ownCodec(message), jsonCodec(message)]);
  for (const [who, rates] of Object.entries({ game: own!, JSON: other! }))
    console.log(
      `${name.padEnd(22)}${who.padEnd(12)}`,
      number(rates.encoded),
      number(rates.decoded),
      number(rates.both),
    );
}
