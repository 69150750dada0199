/*
 * Stages a single skill when `data` is assigned. The caster's panel slides in from his side while
 * tiles for those touched come in from above and below. After 3.1 beats, a beat being
 * battle().combatSpeed seconds, SKILL_SHOW_FINISH is raised, and FightingUI waits for that event
 * to hide the show and go on. The tiles have to be built before the rows are set moving.
 */
import { Label, Node, ref, Sprite, tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { battle } from '../../data/battle/BattleModel';
import { generalOf, type Touched } from '../../data/battle/record';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { SkillEffectItem, SkillTarget } from './SkillEffectItem';

/** tiles in the upper row; the others stand in the lower one */
const UPPER = 3,
  /** way of a row between its place beyond the edge and the one in view */
  WAY = 405,
  AWAY = 750;
/** each skill has a look of its own */
const BLOWS = ['slash', 'blast', 'arrow'];

export interface SkillShow {
  /** player, general and skill */
  params: string[];
  /**
   * Three lists with one index: hp[i] and quality[i] belong to effect[i]. hp is the change of
   * troops, so a loss is negative.
   */
  effectData: { effect: Touched[]; hp: number[]; quality: number[] };
}
/** Announces a skill over the whole field: who uses it, what it does, and whom it reaches. */
export class CombatSkillShowItem extends ResKeeper {
  private enemyGeneralsVss = ref(Node);
  private playerGeneralsVss = ref(Node);
  private benefitVssUp = ref(Node);
  private benefitVssDown = ref(Node);

  set data({ params, effectData }: SkillShow) {
    // Params of 12, 305 and 4 mean player 12, general 305 and skill 4; a general or skill left out
    // counts as 0.
    const [owner, general = 0, skill = 0] = params.map(Number),
      isOwn = owner === player().playerInfo.playerId,
      caster = isOwn ? this.playerGeneralsVss : this.enemyGeneralsVss,
      away = isOwn ? -AWAY : AWAY,
      rows = [this.benefitVssUp, this.benefitVssDown];
    for (const node of [this.enemyGeneralsVss, this.playerGeneralsVss, ...rows]) node.stop();
    this.enemyGeneralsVss.active = !isOwn;
    this.playerGeneralsVss.active = isOwn;
    this.introduce(caster, general, skill);
    this.showTargets(effectData, BLOWS[skill % BLOWS.length]!);

    const k = battle().combatSpeed;
    caster.x = away;
    tween(caster)
      .to(0.5 * k, { x: 0 }, 'backInOut')
      .wait(2.3 * k)
      .to(0.3 * k, { x: away }, 'backInOut')
      .call(() => EventMgr.raiseEvent(GameEvent.SKILL_SHOW_FINISH))
      .start();
    rows.forEach((row, place) => {
      const way = place ? WAY : -WAY;
      // With a height of 1000 the upper row starts at 712.5 and moves by -405 to 307.5; the lower
      // one mirrors it. The moves are relative, so the start is set anew for each show.
      row.y = (place ? -1 : 1) * (this.node.h / 2 + WAY / 2 + 10);
      if (row.children.length)
        tween(row)
          .wait(0.5 * k)
          .by(0.3 * k, { y: way }, 'backInOut')
          .wait(2 * k)
          .by(0.3 * k, { y: -way }, 'backInOut')
          .start();
    });
  }
  private introduce(panel: Node, general: number, skill: number) {
    const row = ConfigHelper.getSkillConfig(skill),
      name = panel.find('skillName')!,
      rays = panel.find('rays')!;
    this.setSprite(generalOf(general).whole, panel.find('generalsIcon')!.get(Sprite)!);
    name.get(Label)!.text = row?.name ?? '';
    for (const node of [name, rays]) node.stop();
    tween(rays)
      .set({ angle: -15 })
      .to(3 * battle().combatSpeed, { angle: 15 }, 'linear')
      .start();
    // Hidden until 0.4 beats, then it shrinks from 2.4 to full size at 0.7, just after the panel
    // has come to rest at 0.5.
    name.scale = 0;
    tween(name)
      .wait(0.4 * battle().combatSpeed)
      .set({ scale: 2.4 })
      .to(0.3 * battle().combatSpeed, { scale: 1 }, 'quadIn')
      .start();
    panel.find('skillTip')!.get(Label)!.text = row?.res ?? '';
  }
  private showTargets({ effect, hp, quality }: SkillShow['effectData'], blow: string) {
    const rows = [this.benefitVssUp, this.benefitVssDown];
    for (const tile of rows.flatMap(row => [...row.children])) tile.destroy();
    effect.forEach((touched, idx) => {
      const tile = SkillTarget();
      // Of five touched, 0 to 2 stand above, 3 and 4 below.
      rows[idx < UPPER ? 0 : 1]!.add(tile);
      tile.get(SkillEffectItem)!.data = { effect: touched, hp: hp[idx]!, quality: quality[idx]!, idx, blow };
    });
  }
}
