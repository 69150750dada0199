// The arts of a union: whoever has merit may study them, and all members gain.
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import {
  ConsortiaGetConsortiaSkillInfoOkPro,
  ConsortiaGetConsortiaSkillInfoPro,
  ConsortiaUpConsortiaSkillLevelOkPro,
  ConsortiaUpConsortiaSkillLevelPro,
} from '@script/proto/consortia';
import { strengthens } from './disciple';
import { idsIn, mirror, on, pick, refuse, reply } from './frame';
import { redDot } from './reddots';
import { habit, ownUnion } from './union-life';
import { type Union, artOf, tell, unionBonus, unionOf } from './unions';

/** EffectConfig ids */
const RAISED = { attack: 1, intelligence: 2, hp: 3 };
// The bonus is a percentage and only that share is returned, rounded: 2000 at a bonus of 5 gives
// 100.
strengthens((player, _, grown) => ({
  attack: Math.round((grown.attack * unionBonus(player, RAISED.attack)) / 100),
  intelligence: Math.round((grown.intelligence * unionBonus(player, RAISED.intelligence)) / 100),
  hp: Math.round((grown.hp * unionBonus(player, RAISED.hp)) / 100),
}));

/**
 * Two parallel lists: the level at an index belongs to the id at the same index, so both must keep
 * the same order.
 */
const levelsOf = ({ arts }: Union) =>
  reply(ConsortiaGetConsortiaSkillInfoOkPro, { skillId: idsIn(arts), skillLevel: Object.values(arts) });
on(ConsortiaGetConsortiaSkillInfoPro, player => levelsOf(ownUnion(player)));
// others study as well, and the next level is dearer then
mirror(
  player => ({ ...unionOf(player.id)?.arts }),
  (player, _, isEntering) => {
    // ownUnion would refuse a player without a union; unionOf lets this end quietly with nothing
    // to send.
    const union = unionOf(player.id);
    if (union && !isEntering) return levelsOf(union);
  },
);

on(ConsortiaUpConsortiaSkillLevelPro, (player, { consortiaSkillId: id }) => {
  const union = ownUnion(player),
    { level, row, next } = artOf(union, id);
  // No next row means the last level is reached. The price and the union level needed stand in
  // row, that of the level held now.
  if (!next) refuse('技艺已满级');
  if (union.level < row.consortia_level) refuse('联盟等级不足');
  player.pay(CCYID.xmgx, row.level_cost);
  // Payment comes before the raise, so if it is refused the art keeps its level.
  union.arts[id] = level + 1;
  tell(union);
  return reply(ConsortiaUpConsortiaSkillLevelOkPro);
});

redDot(redDotType.UnionTechnology, player => {
  const union = unionOf(player.id),
    merit = player.owns(CCYID.xmgx);
  return (
    !!union &&
    idsIn(union.arts).some(id => {
      // The same three conditions as in the request above. Keep them alike, or the dot would call
      // him to a study that is refused.
      const { row, next } = artOf(union, id);
      return !!next && union.level >= row.consortia_level && merit >= row.level_cost;
    })
  );
});

/** simulated members save their merit for it as well */
const STUDIES = 1 / 40;
// With 40 simulated members this comes to one study a day on average. No merit is paid here, and a
// pick that can't be raised is simply lost.
habit(STUDIES, (union, _lord, _time, chance) => {
  const id = +pick(Object.keys(union.arts), chance),
    { level, row, next } = artOf(union, id);
  if (next && union.level >= row.consortia_level) union.arts[id] = level + 1;
});
