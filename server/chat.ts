// The world's chat: what players say, and the talk of the neighbours between them.
import { rowsOf } from '@content/tables';
import {
  ChatGetWorldChatRecordOkPro,
  ChatGetWorldChatRecordPro,
  ChatReceiveStringMessagePro,
  ChatSendMessagePro,
} from '@script/proto/chat';
import { type Player, everybody, mirror, now, on, part, pick, refuse, reply, sequence, world } from './frame';
import { type Lord, cardOf, lordOf } from './lords';
import { wornBy } from './looks';
import { neighbours } from './neighbours';

const TALK = `
早起上香，山门外的桃花开了
有没有一起去千层阁的？我卡在这一层三天了
今天求仙令十连，出了个良将，知足了
封侯台那位前辈，手下留情啊
刚把君王殿升上去，满城产量都涨了
新人请教：铁矿总是不够用，该先升哪处矿场？
联盟招人，每日捐献即可，盟主请喝茶
谁有多余的御兽丹？我用故事换
国库的门都快被我敲坏了
昨夜行军遇雨，将士们唱了一路的歌
今日宜练兵，忌冲动上封侯台
集市的粮价又变了，走，看看去
三餐有时，记得回来吃饭领赏
听说上古秘库又换了一批宝贝
我家弟子突破了！放烟花！
护送粮草的路上被劫了两次，都是熟人
有人见过云太虚吗？我找了他一个月
月黑风高，正好征战
刚入山门，请诸位前辈多多关照
坐骑养到上品了，上街都有人让路
下棋输了三局，弟子们在旁边偷笑
劳工招满，今年的收成错不了
终于晋升了，俸禄也涨了一截
江湖不大，抬头便是故人
`
    .trim()
    .split('\n'),
  WORLD = 0,
  /** a neighbour speaks every so many seconds */
  PAUSE = 420,
  /** lines that are kept, and neighbours' lines between them */
  KEPT = 50,
  HEARD = 12,
  LONGEST = 100;

/** one line, as the game reads it */
const lineOf = (lord: Lord, content: string, time: number, bubble = 0) =>
  JSON.stringify([WORLD, cardOf(lord), 0, content, time, 0, bubble, 0, '']);
function talkAt(time: number) {
  const turn = Math.floor(time / PAUSE),
    chance = sequence(turn);
  return lineOf(pick(neighbours(), chance), pick(TALK, chance), turn * PAUSE);
}

interface Said {
  time: number;
  line: string;
}
const talk = part('talk', () => ({ said: [] as Said[] })),
  spoken = part('spoken', () => ({ times: 0 }), 'daily');

on(ChatGetWorldChatRecordPro, (player, { channel }) => {
  if (channel !== WORLD) return reply(ChatGetWorldChatRecordOkPro, { channel });
  const neighboursTalk = Array.from({ length: HEARD }, (_, place): Said => {
    const time = now() - place * PAUSE;
    return { time: time - (time % PAUSE), line: talkAt(time) };
  });
  const lines = [...talk(world).said, ...neighboursTalk].sort((one, other) => one.time - other.time);
  return reply(ChatGetWorldChatRecordOkPro, {
    channel,
    worldChatRecord: lines.map(({ line }) => line),
    chatNum: spoken(player).times,
  });
});

// a player who stays hears the neighbours go on
mirror(
  () => ({ turn: Math.floor(now() / PAUSE) }),
  (_, __, isEntering) => (isEntering ? [] : reply(ChatReceiveStringMessagePro, { data: talkAt(now()) })),
);

const {
  value1: free,
  value2: currency,
  value3: price,
} = rowsOf('DispersionConfig').find(({ id }) => id === 7)!;
function payForSpeech(player: Player) {
  if (++spoken(player).times > Number(free)) player.pay(currency, price);
}
on(ChatSendMessagePro, (player, { channel, message }) => {
  if (channel !== WORLD) refuse('尚未加入联盟');
  if (!message.trim() || message.length > LONGEST) refuse(`传音须为1至${LONGEST}个字`);
  payForSpeech(player);
  player.did('talk');
  const time = now(),
    line = lineOf(lordOf(player), message, time, wornBy(player).chatFrameId);
  talk(world).said = [...talk(world).said, { time, line }].slice(-KEPT);
  for (const other of everybody()) other.push(ChatReceiveStringMessagePro, { data: line });
});
