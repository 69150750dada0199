// What players wear and say: portraits, frames, titles, bubbles and the faces of the chat.
import type { DecorationConfig, EmojiConfig } from '@script/config/rows';
import { goodId } from './goods';
import type { Content } from './tables';
import { table } from './text-table';

/**
 * Durations are in seconds; -1 marks a look that doesn't end.
 */
const FOREVER = -1,
  DAY = 86400;
/** kinds: 1 portrait, 2 frame, 3 title, 4 bubble; price in ink, - for what everybody has, days for what ends */
export const LOOKS = table(
  'id name price days attack hp magic road',
  `
1001 | 布衣少侠 | - | - | 0 | 0 | 0 | 初入山门即可使用
1002 | 白衣仙子 | - | - | 0 | 0 | 0 | 初入山门即可使用
1003 | 云中剑客 | 2 | - | 0 | 100 | 0 | 集市与活动可得墨宝
1004 | 江湖女侠 | 2 | - | 0 | 100 | 0 | 集市与活动可得墨宝
1005 | 书院先生 | 3 | - | 0 | 0 | 60 | 集市与活动可得墨宝
1006 | 药谷医仙 | 3 | - | 0 | 0 | 60 | 集市与活动可得墨宝
1007 | 边关老将 | 5 | - | 80 | 200 | 0 | 集市与活动可得墨宝
1008 | 草原骑手 | 5 | - | 80 | 200 | 0 | 集市与活动可得墨宝
1009 | 白眉真人 | 10 | - | 150 | 500 | 100 | 集市与活动可得墨宝
1010 | 沧海女君 | 10 | - | 150 | 500 | 100 | 集市与活动可得墨宝
2001 | 素木框 | - | - | 0 | 0 | 0 | 初入山门即可使用
2002 | 青竹框 | 2 | - | 0 | 100 | 0 | 集市与活动可得墨宝
2003 | 碧波框 | 3 | - | 40 | 0 | 0 | 集市与活动可得墨宝
2004 | 紫霞框 | 5 | - | 80 | 0 | 40 | 集市与活动可得墨宝
2005 | 鎏金框 | 8 | - | 120 | 300 | 0 | 集市与活动可得墨宝
2006 | 赤凰框 | 15 | - | 200 | 800 | 150 | 集市与活动可得墨宝
3001 | 初入江湖 | - | - | 0 | 0 | 0 | 初入山门即可使用
3002 | 云岭少侠 | 2 | - | 30 | 0 | 0 | 集市与活动可得墨宝
3003 | 一方豪杰 | 4 | - | 60 | 0 | 0 | 集市与活动可得墨宝
3004 | 富甲天下 | 6 | - | 0 | 300 | 60 | 集市与活动可得墨宝
3005 | 剑试天下 | 8 | - | 160 | 0 | 0 | 集市与活动可得墨宝
3006 | 一代宗师 | 12 | - | 200 | 500 | 100 | 集市与活动可得墨宝
3007 | 本周魁首 | 5 | 7 | 300 | 1000 | 200 | 集市与活动可得墨宝
4001 | 素笺 | - | - | 0 | 0 | 0 | 初入山门即可使用
4002 | 青荷 | 2 | - | 0 | 50 | 0 | 集市与活动可得墨宝
4003 | 金缕 | 5 | - | 50 | 0 | 0 | 集市与活动可得墨宝
`,
);
/**
 * The cells are still text here, hence the comparisons with '-' and '0' and the plus signs where
 * numbers are needed.
 */
type Look = (typeof LOOKS)[number];
/** a portrait has a second part to its name */
export const lookPicture = ({ id }: Look) => (id.startsWith('1') ? `${id}_1` : id);

/**
 * The first digit of the id decides the kind, so a new look must be numbered within its own
 * thousand.
 */
const look = (it: Look): DecorationConfig => {
  // Traits of '0' are dropped from the description: 1003 names only 统率+100, and a look without
  // gains gets the plain sentence instead.
  const free = it.price === '-',
    gains = [
      ['武力', it.attack],
      ['统率', it.hp],
      ['智力', it.magic],
    ].filter(([, value]) => value !== '0');
  // A free look is active from the start and has item 0 and amount -1 in place of a price. 3007
  // costs 5 丹青墨宝 and lasts 7 * 86400 = 604800 seconds.
  return {
    id: +it.id,
    image: lookPicture(it),
    name: it.name,
    type: +it.id[0]!,
    active_item: free ? 0 : goodId('丹青墨宝'),
    active_item_num: free ? -1 : +it.price,
    default_active: free ? 1 : 0,
    description: gains.length
      ? `激活后全体弟子${gains.map(([name, value]) => `${name}+${value}`).join('，')}`
      : '朴实无华，自有风骨',
    desc: it.road,
    hp: +it.hp,
    attack: +it.attack,
    magic: +it.magic,
    duration: it.days === '-' ? FOREVER : +it.days * DAY,
  };
};
/**
 * The place in this list gives both id and picture, so new faces belong at the end; one put in
 * between would shift the pictures of all after it.
 */
const EMOJI =
  '微笑 大笑 大哭 生气 喜欢 流汗 害羞 调皮 惊讶 困 得意 疑问 偷笑 飞吻 晕 酷 尴尬 无语 抱拳 赞 玫瑰 爱心 干杯 切磋'.split(
    ' ',
  );
/**
 * Counted from 1: 大哭 is emoji_3. A name that isn't in the list gives emoji_0, without an error.
 */
export const emojiPicture = (name: string) => `emoji_${EMOJI.indexOf(name) + 1}`;

/**
 * The chat names carry square brackets, as in [微笑], while emojiPicture takes the bare name.
 */
export const lookTables = {
  DecorationConfig: LOOKS.map(look),
  EmojiConfig: EMOJI.map((name, i): EmojiConfig => ({
    id: i + 1,
    name: `[${name}]`,
    icon: emojiPicture(name),
  })),
  FightBuffConfig: [],
  MailConfig: [],
  RandomNameConfig: [],
} satisfies Content;
