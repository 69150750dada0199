// The chat: what players say to the world and to their unions, the talk of the neighbours between them, and rumours.
import { rowsOf, settings } from '@content/tables';
import { UNION_TALK } from '@content/unions';
import { ChatInterfaceType } from '@script/names/enums/screens';
import { Tunable } from '@script/names/enums/tunables';
import { MessageType } from '@script/names/enums/wire';
import {
  ChatGetWorldChatRecordOkPro,
  ChatGetWorldChatRecordPro,
  ChatReceiveStringMessagePro,
  ChatSendMessagePro,
} from '@script/proto/chat';
import {
  change,
  type Player,
  everybody,
  grown,
  growing,
  mirror,
  now,
  on,
  part,
  pick,
  refuse,
  reply,
  sequence,
  world,
} from './frame';
import { wornBy } from './looks';
import { sharedDisciple } from './lord-details';
import { type Lord, cardOf, lordOf } from './lords';
import { escape, written } from './names';
import { neighbours } from './neighbours';
import { unionOf } from './unions';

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
  RUMOURS = `
<color=#ffe08a>{0}</color>张榜招贤，名将<color=#ffb59a>{1}</color>慕名来投
<color=#ffe08a>{0}</color>连克数城，<color=#ffb59a>{1}</color>一马当先，威震九州
有人看见<color=#ffe08a>{0}</color>与<color=#ffb59a>{1}</color>在封侯台上对饮，醉后各赋诗一首
<color=#ffe08a>{0}</color>门下<color=#ffb59a>{1}</color>闭关三月，今日破关而出
`
    .trim()
    .split('\n'),
  /** a neighbour speaks every so many seconds, and something is told of one */
  PAUSE = 420,
  RUMOUR_PAUSE = 900,
  /** lines that are kept, and neighbours' lines between them */
  KEPT = 50,
  HEARD = 12,
  LONGEST = 100;

interface Said {
  time: number;
  line: string;
}
const { World: WORLD, system: SYSTEM, Sociaty: UNION } = ChatInterfaceType;

/** one line, as the game reads it */
const lineOf = (channel: number, lord: Lord, content: string, time: number, bubble = 0, shared = '') => {
  const post = channel === UNION ? unionOf(lord.id)?.members[lord.id] : 0;
  return JSON.stringify([channel, cardOf(lord), 0, content, time, post, bubble, 0, shared]);
};
/** what a neighbour says to the world at this time, or to his union */
function talkAt(time: number, union = 0) {
  const turn = Math.floor(time / PAUSE),
    chance = sequence(turn + 7919 * union),
    speakers = union ? neighbours().filter(({ id }) => unionOf(id)?.id === union) : neighbours();
  if (!speakers.length) return;
  const [channel, lines] = union ? [UNION, UNION_TALK] : [WORLD, TALK];
  // one after the other, so that nobody repeats what has just been said
  return lineOf(channel, pick(speakers, chance), lines[(turn + union) % lines.length]!, turn * PAUSE);
}
function rumourAt(time: number) {
  const turn = Math.floor(time / RUMOUR_PAUSE),
    chance = sequence(turn),
    { name, team } = pick(neighbours(), chance),
    hero = rowsOf('EmployeeConfig').find(({ id }) => id === team[0])!,
    words = pick(RUMOURS, chance).replace('{0}', name).replace('{1}', hero.name);
  return JSON.stringify([SYSTEM, '', 0, words, turn * RUMOUR_PAUSE]);
}

/** by the union's id; 0 is the world */
const talk = part('talk', (): Record<number, Said[]> => ({})),
  spoken = part('spoken', () => ({ times: 0 }), 'daily'),
  /** So many free lines may come at once, and another one after so many seconds: the others want to be read, too. */
  FREE_LINES = 10,
  FREE_PAUSE = 5,
  freeLines = part('freeLines', () => growing(FREE_LINES, 1 / FREE_PAUSE));

on(ChatGetWorldChatRecordPro, (player, { channel }) => {
  const union = channel === WORLD ? 0 : player.figure('union') || refuse('尚未加入联盟'),
    said = talk(world)[union] ?? [],
    neighboursTalk = Array.from({ length: HEARD }, (_, place): Said => {
      const time = now() - place * PAUSE;
      return { time: time - (time % PAUSE), line: talkAt(time, union) ?? '' };
    }).filter(({ line }) => line),
    lines = [...said, ...neighboursTalk].sort((one, other) => one.time - other.time);
  return reply(ChatGetWorldChatRecordOkPro, {
    channel,
    worldChatRecord: lines.map(({ line }) => line),
    chatNum: spoken(player).times,
  });
});

// a player who stays hears the neighbours go on, and what is told of them
mirror(
  () => ({ turn: Math.floor(now() / PAUSE) }),
  (player, _, isEntering) =>
    isEntering
      ? []
      : [...new Set([0, player.figure('union')])]
          .flatMap(union => talkAt(now(), union) ?? [])
          .map(data => reply(ChatReceiveStringMessagePro, { data })),
);
mirror(
  () => ({ turn: Math.floor(now() / RUMOUR_PAUSE) }),
  () => reply(ChatReceiveStringMessagePro, { data: rumourAt(now()) }),
);

const { value1: free, value2: currency, value3: price } = settings(Tunable.Speech);
function payForSpeech(player: Player) {
  if (++spoken(player).times > Number(free)) player.pay(currency, price);
}
function countFreeLine(player: Player) {
  if (grown(freeLines(player), FREE_LINES) < 1) refuse('传音太勤了，稍后再来');
  change(freeLines(player), -1, FREE_LINES);
}

/** the only words with marks that a player may send: they show a disciple of his */
const SHARE = /^我分享了武将<color = #[0-9a-f]{6} ?>#\{(\d+)\}<\/c>,点击查看$/;
function contentOf(player: Player, message: string, isShare: boolean) {
  if (!isShare) return { content: escape(message), shared: '' };
  const [, id] = message.match(SHARE) ?? refuse('无法分享');
  return { content: message, shared: JSON.stringify({ [id!]: sharedDisciple(player, +id!) }) };
}

on(ChatSendMessagePro, (player, { channel, message: typed, messageType }) => {
  const union = channel === UNION ? player.figure('union') || refuse('尚未加入联盟') : 0,
    isShare = messageType === MessageType.Share,
    message = written(typed);
  if (!message || message.length > LONGEST) refuse(`传音须为1至${LONGEST}个字`);
  (union || isShare ? countFreeLine : payForSpeech)(player);
  player.did('talk');
  const { content, shared } = contentOf(player, message, isShare);
  say(player, union, content, shared);
});
/** Tells it in a player's name to the union with that id, or with 0 to the world. */
export function say(player: Player, union: number, content: string, shared = '') {
  const time = now(),
    line = lineOf(union ? UNION : WORLD, lordOf(player), content, time, wornBy(player).chatFrameId, shared);
  talk(world)[union] = [...(talk(world)[union] ?? []), { time, line }].slice(-KEPT);
  for (const other of everybody())
    if (!union || other.figure('union') === union) other.push(ChatReceiveStringMessagePro, { data: line });
}
