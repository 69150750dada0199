// The pictures that the game takes from its asset bundles, by bundle and name, as Common/kuang3. Each stands for a
// name of our art: by rule where names follow a pattern, else by an entry. Their names are one of a kind, so a picture
// is found in whichever bundle it is looked for.
import { CAMPS_BY_NAME, PICTURES } from './bundle-pictures';
import { artOf, rule } from './registry';

type Rule = [RegExp, (...parts: string[]) => string];
const at = (list: string, number: string) => {
  const names = list.split(' ');
  return names[(Math.max(1, +number) - 1) % names.length]!;
};
const REGIONS = 'plain bamboo marsh snow desert burning',
  CAMPS = 'azure jade crimson violet iron gold',
  /** of the campaign's four regions; crimson is the player's own */
  HOLDERS = 'azure jade gold violet';

const RULES: Rule[] = [
  // frames and grounds in the colours of the qualities 1 to 6; the one without a number is an empty place
  [/\/kuang$/, () => 'cell:empty'],
  [/\/kuang(\d)$/, quality => `cell:${+quality - 1}`],
  [/\/bgKuang(\d)$/, quality => `rim:${+quality - 1}`],
  [/\/wj_jb_(\d)$/, quality => `footing:${+quality - 1}`],
  [/\/(?:wj_djdb_|wj_zy_red)(\d)$/, quality => `plate:${+quality - 1}`],
  [/\/ph([123])$/, place => `place:${place}`],
  [/\/wj_bz(\d)$/, arms => `seal:${at('骑 盾 弓 枪', arms)}:wood`],
  [/\/preview_(\d+)$/, id => `banner:${at(PREVIEWS, id)}:${at('red jade violet blue wood', id)}`],
  [/\/cnsj_(\d)$/, kind => `crest:${at('宝箱 抉择 弟子 礼包', kind)}:${at('gold violet jade red', kind)}`],
  [/\/ren_(\d+)$/, id => `idle:${at(VISITORS, String(+id - 1000))}`],
  [/\/event_(\d)$/, kind => `crest:${at('战役 宝箱 抉择 弟子', kind)}:${at('red gold violet jade', kind)}`],
  // places
  [/\/bj_(\w+)$/, camp => `banners:${CAMPS_BY_NAME[camp] ?? 'iron'}`],
  [/\/(?:zd_bg|combatBg|battle_)(\d+)$/, n => `field:${at(REGIONS, n)}`],
  [
    /\/march_(?:bg)?(\d+)(?:_(far|middle|near))?$/,
    (n, layer) => `march:${at(REGIONS, n)}:${layer ?? 'whole'}`,
  ],
  [/\/march_(?:bg)?([a-z]+)$/, region => `march:${region}:whole`],
  [/\/city_wall(\d+)_([12])$/, (n, side) => `rampart:${at(CAMPS, n)}:${side === '1' ? 'behind' : 'before'}`],
  [
    /\/city_(\d+)(_lock)?$/,
    (n, locked) =>
      locked
        ? `fortress:${+n - 1}:${at(HOLDERS, `${Math.ceil(+n / 9)}`)}:intact`
        : `fortress:${+n - 1}:crimson:taken`,
  ],
  [/\/preview_bg(\d)$/, mode => at(MODE_PLACES, mode)],
  [/\/kc_mine(\d)$/, grade => `building:mine:${Math.min(3, Math.ceil(+grade / 2))}`],
  [/\/wgz_jz(\d+)$/, n => `fortress:${+n % 36}:${at(CAMPS, n)}:intact`],
  [/\/wgz_jzk(\d+)$/, () => 'chosen'],
  [/\/kc_area(\d+)$/, n => `crest:矿脉:${at('wood jade blue violet gold red', n)}`],
  // the ways of the copy hub lie in dimmer light until they open
  [/\/copy_banner(\d)(_lock)?$/, (mode, locked) => at(MODE_BANNERS, mode) + (locked ? '@dusk' : '')],
  [/\/preview_title(\d)$/, mode => `word:${at('千层阁 星图秘境 前尘录 护送 访贤', mode)}`],
  [/mainHall\/map_([1-6])$/, piece => `realm:${+piece - 1}`],
  // chat, children, escort, shops
  [/\/emoji_(\d+)$/, n => `emoji:${n}`],
  [/\/mc(\d)$/, grade => `cart:${+grade - 1}`],
  [/\/yb(\d)$/, grade => `plate:${+grade - 4}`],
  [/\/quality_(\d)$/, quality => `crest:坐骑:${at('gray jade blue violet gold red', quality)}`],
  [/\/vip_tx(\d?)$/, tier => `ring:${tier || 0}`],
  [/\/vip_yb(\d)$/, size => `heap:${+size - 1}`],
  [/\/btsc_db(\d)$/, tier => `vista:${at('dawn dusk night dusk', tier)}`],
  [/\/btsc_wz(\d)$/, tier => `word:${at('十元礼 三十元礼 六八元礼 一二八元礼', tier)}`],
  [/\/flqt([0134])$/, fund => `crest:${at('声望 签到 _ 战役 攻击', `${+fund + 1}`)}:gold`],
  [/\/ptqd_banner([23]?)$/, track => `banner:签到:${at('jade violet red', track)}`],
  [/\/cb_bg(\d)$/, n => `banner:${at('声望 铜币 弟子 坐骑 神器', n)}:${at('red wood jade blue violet', n)}`],
  // the puzzle: whole pictures, and each cut in six
  [/XiaoYouXi\/([123])$/, n => `puzzle:${n}`],
  [/XiaoYouXi\/([123])_([1-6])$/, (n, piece) => `puzzle:${n}:${piece}`],
  // arts of the union, named after what they raise
  [/\/kj_(\w+)$/, art => `crest:${UNION_ARTS[art] ?? '攻击'}:blue`],
];
const PREVIEWS = '排行 红颜 高塔 坐骑 竞技 联盟 神器 星图 矿脉 前尘 镖车 宴席 招募 子嗣 婚',
  MODE_BANNERS = 'yard:tower@850 vista:night room:library@400 yard:market@310 yard:garden@300',
  MODE_PLACES = 'yard:tower vista:night room:library yard:market yard:garden',
  VISITORS = '云游郎中?calling=physician 卖花女?sex=woman&calling=civilian 老樵夫?age=elder&calling=servant',
  UNION_ARTS: Record<string, string> = {
    gongji: '攻击',
    fangyu: '防御',
    shengming: '生命',
    sudu: '速度',
    baoji: '暴击',
    chanliang: '铜币',
    caiji: '矿脉',
    bingli: '弟子',
  };

/** the name of our art for a picture of a bundle; nothing for a picture that nobody knows */
export function pictureOf(name: string): string | undefined {
  const entry = PICTURES[name.slice(name.lastIndexOf('/') + 1)];
  if (entry) return entry;
  for (const [pattern, art] of RULES) {
    const match = name.match(pattern);
    if (match) return art(...match.slice(1));
  }
}

/** the file that draws the name behind it has to be loaded, as names.ts does */
rule(/^\w+\/.+/, ([name]) => {
  const ours = pictureOf(name);
  return ours ? artOf(ours) : undefined;
});
