// Every animation that the game names shows something, and its pictures exist.
import { expect, test } from 'vitest';
import './all';
import { animationOf } from './animations';
import { artOf } from './registry';

const NAMES = `
  effect/ef_skill_upgrade play | effect/ef_ui_upgrade play | effect/ef_ui_recruit play | effect/ef_gain_wj play
  effect/ef_ui_card play | effect/ef_main_build play | effect/ef_baoxiang play_shut | effect/ef_baoxiang play_open
  effect/ef_baoxiang2 play | effect/ef_hmyh_hb play | effect/ef_fireball play | effect/ef_cj_fire2 play
  effect/ef_ui_bwjs play | effect/ef_ui_cz play | effect/beijing_fazhen animation | effect/danchou animation
  effect/shilianchou animation | effect/ef_loading_fire play | effect/ef_cj_story play | effect/ef_cj_bg_fire play
  effect/ef_hy_lianzi play | effect/ef_vip_prize play | effect/ef_main_cloud2 play_loop | effect/ef_main_cloud3 play_unlock
  effect/act_guide_zg play | effect/act_guide_xhfr play | effect/ironmine/ef_scene_cj_tkc2 play
  effect/dart/act_mc1 play | effect/dart/act_mc5 play_light | effect/dart/act_mc3 zi | effect/activity/glow play
  march idle | march run | march attack | opened play_gain | empty play_missed | yu1 idle | yu2 attack
  violet_Anim | orange_Anim | red_Anim | clickBuildAnim | unlockBuildAnim | discipleEffect/act_20201 play
`;
// Entries are parted at a bar or a line end, with the blanks around it. `march idle` gives the
// pair march and idle, while `violet_Anim` has no blank and so leaves the animation to its
// default, the empty word.
test.each(NAMES.trim().split(/\s*[|\n]\s*/))('%s', name => {
  const { duration, layers } = animationOf(...(name.split(' ') as [string, string?]))!;
  expect(duration).toBeGreaterThan(0);
  for (const { art, keys } of layers) {
    // Layers without a picture are passed over, and so are paths under images/, such as those of
    // act_20201, which the default `address` hands back unchanged and which are not looked up
    // among our own art.
    if (art && !art.startsWith('images/')) expect(artOf(art), art).toBeTruthy();
    // a timeline runs forward, and ends with the animation
    expect(keys.map(([second]) => second)).toEqual(keys.map(([second]) => second).sort((a, b) => a - b));
    // Key times can be sums such as 0.74 + i * 0.09, so a key meant for the very end may overshoot
    // by a rounding error; the 0.001 lets that pass.
    expect(keys.at(-1)![0]).toBeLessThanOrEqual(duration + 0.001);
  }
});
test('a disciple is made of pictures by path, and an unknown name shows nothing', () => {
  const figure = animationOf('discipleEffect/act_20201', 'play', path => `/content/${path}.png`)!;
  expect(figure.layers.map(layer => layer.art)).toContain('/content/images/disciple/act/head/20201.png');
  expect(animationOf('effect/never_seen', 'play')).toBeUndefined();
});
