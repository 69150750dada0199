// The animations that the game names, as skeleton data with an animation or as a clip, and the effect that each shows.
import type { Effect } from './effects/effect';
import type { Options } from './effects/layers';
import { EFFECTS, effect } from './effects/list';
import { living } from './effects/loops';

/** data, or data and animation: the effect of ours, and words or a size for it */
const ENTRIES: Record<string, string | [string, Options]> = {
  // growth
  ef_skill_upgrade: 'skill-up',
  ef_ui_upgrade: 'level-up',
  ef_ui_recruit: 'recruited',
  ef_gain_wj: 'newcomer',
  ef_ui_card: 'card-call',
  ef_main_build: 'building',
  // chests and envelopes
  'ef_baoxiang play_shut': 'chest-shut',
  'ef_baoxiang play_open': 'chest',
  ef_baoxiang2: 'gift-burst',
  play_gain: 'envelope',
  play_missed: 'envelope-empty',
  ef_hmyh_hb: 'envelope-rain',
  // war
  ef_fireball: 'fireball',
  ef_cj_fire2: 'blaze',
  ef_ui_bwjs: 'settled',
  ef_ui_cz: 'siege',
  idle: 'idle',
  run: 'run',
  attack: 'attack',
  // summoning
  beijing_fazhen: 'circle',
  danchou: 'summon-one',
  shilianchou: 'summon-ten',
  // the story, and what lies over screens
  ef_loading_fire: 'loading',
  ef_cj_story: 'story',
  ef_cj_bg_fire: 'fire-sweep',
  ef_hy_lianzi: 'curtain',
  ef_vip_prize: 'gift-light',
  'ef_main_cloud2 play_unlock': 'clouds-part',
  'ef_main_cloud3 play_unlock': 'clouds-part',
  'ef_main_cloud4 play_unlock': 'clouds-part',
  ef_main_cloud2: 'clouds-2',
  ef_main_cloud3: 'clouds-3',
  ef_main_cloud4: 'clouds-4',
  // the colours of an escort's cart
  lv: 'halo-jade',
  lan: 'halo-blue',
  zi: 'halo-violet',
  chen: 'halo-orange',
  // clips: borders in the colours of qualities, and buildings
  violet_Anim: ['border-violet', { w: 104, h: 104 }],
  orange_Anim: ['border-orange', { w: 104, h: 104 }],
  red_Anim: ['border-red', { w: 104, h: 104 }],
  clickBuildAnim: 'nudge',
  unlockBuildAnim: 'unlock',
};
type Rule = [RegExp, (part: string) => string];
const RULES: Rule[] = [
  [/^dart\/act_mc([1-5])$/, grade => `cart-${grade}`],
  [/^ironmine\//, () => 'mine'],
  [/^yu([12])$/, kind => (kind === '1' ? 'fish-small' : 'fish-great')],
  [/^activity\//, () => 'halo'],
];
/** who speaks in the guide when the story names nobody */
const GUIDES: Record<string, string> = {
  act_guide_zg: '白鹿先生?sex=man&calling=strategist&quality=4&beard=goatee&headgear=scholar',
  act_guide_xhfr: '小荷?sex=woman&age=youth&calling=courtier&quality=3',
};
const figure = (name: string, picture: Parameters<typeof living>[0]): Effect => ({
  name,
  duration: 4,
  loop: true,
  size: 660,
  layers: living(picture),
});

/**
 * What an animation shows; nothing for one that nobody has drawn. Persons are pictures by path, so the caller tells
 * where such a path leads.
 */
export function animationOf(
  data: string,
  animation = '',
  address = (path: string) => path,
): Effect | undefined {
  const name = data.replace(/^effect\//, ''),
    person = name.match(/^discipleEffect\/act_(.+)$/)?.[1];
  if (person) return figure(name, part => address(`images/disciple/act/${part}/${person}`));
  const somebody = name.startsWith('full:') ? name : GUIDES[name] && `full:${GUIDES[name]}`;
  if (somebody) return figure(name, part => `${somebody}&part=${part}`);
  const rule = RULES.find(([pattern]) => pattern.test(name));
  if (rule) return effect(rule[1](name.match(rule[0])![1]!));
  const entry = ENTRIES[`${name} ${animation}`] ?? ENTRIES[name] ?? ENTRIES[animation];
  if (entry) return typeof entry === 'string' ? effect(entry) : effect(...entry);
  // prefabs may name our effects as they are
  const own = [name, animation].find(word => EFFECTS[word]);
  return own ? effect(own) : undefined;
}
