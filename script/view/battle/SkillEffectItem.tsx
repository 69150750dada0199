// One of those whom a skill reaches: his figure, and what it does to his troops.
import { bind, Label, Node, ref, Sprite, tween } from '@engine';
import { effect, FULL, Pic, play, Text } from '@kit';
import { battle } from '../../data/battle/BattleModel';
import { generalOf, type Touched } from '../../data/battle/record';
import { shakeNode } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { getColor } from '../../utils/names';

const LOW = -60,
  HIGH = 60,
  /** seconds from the beginning of a blow until it hits */
  IMPACT = 0.12,
  GAIN = '#8ff0a0',
  LOSS = '#ff6a42';

export interface EffectData {
  effect: Touched;
  /** by how much his troops change */
  hp: number;
  quality: number;
  idx: number;
  /** what a blow looks like */
  blow?: string;
}
export class SkillEffectItem extends ResKeeper {
  private bg = ref(Sprite);
  private generalsIcon = ref(Sprite);
  private generalsName = ref(Label);
  private changeVss = ref(Node);
  private hpChange = ref(Label);

  /**
   * Shows a target's figure at once, and the change of his troops in time with the blow. Without
   * data the old contents stay.
   */
  set data(data: EffectData | undefined) {
    if (!data) return;
    const { hp, quality, blow = 'slash' } = data,
      { name, whole } = generalOf(data.effect.id);
    this.setCommonSprite(this.bg, 'bgKuang' + quality);
    this.setSprite(whole, this.generalsIcon);
    this.generalsName.text = name;
    this.generalsName.accent = getColor(quality);
    // A number left from earlier data is hidden and put back at the bottom, so that the next rise
    // starts from LOW.
    this.changeVss.active = false;
    this.changeVss.y = LOW;
    // A target whose troops stay the same gets neither an effect nor a number.
    if (!hp) return;
    this.hpChange.text = hp < 0 ? `血量${hp}` : `血量+${hp}`;
    this.hpChange.accent = hp < 0 ? LOSS : GAIN;
    // The effect starts IMPACT early, so that it hits as the number appears: at a combatSpeed of
    // 0.6 it starts after 0.48 s and the number comes after 0.6 s.
    this.once(() => play(this.node, effect(hp < 0 ? blow : 'heal')), battle().combatSpeed - IMPACT);
    this.once(() => this.float(hp < 0), battle().combatSpeed);
  }
  private float(isHarm: boolean) {
    if (isHarm) shakeNode(this.generalsIcon.node);
    this.changeVss.active = true;
    this.changeVss.scale = 1.6;
    tween(this.changeVss).to(0.15, { scale: 1 }).start();
    // The number stands for 0.3 s, by when the shrinking of 0.15 s is over, then climbs from -60
    // to 60 during one combatSpeed and hides. At 0.6 that makes 0.9 s in all.
    tween(this.changeVss)
      .wait(0.3)
      .to(battle().combatSpeed, { y: HIGH }, 'backInOut')
      .call(() => (this.changeVss.active = false))
      .start();
  }
}

export const SkillTarget = () =>
  bind(
    (
      <node name="target" w={196} h={322}>
        <SkillEffectItem />
        <Pic frame="shade" opacity={150} left={4} right={4} top={4} bottom={4} />
        <Pic name="generalsIcon" w={176} h={306} y={4} />
        <Pic name="bg" {...FULL} />
        <Text name="generalsName" kind="number" font="body" size={26} bottom={12} x={0} />
        <node name="changeVss" x={0} y={LOW} z={1}>
          <Text name="hpChange" kind="title" size={31} outline="#2a0d06" />
        </node>
      </node>
    ) as Node,
  );
