// The icon of a skill, and how far a disciple has come with it.
import { Button, Label, Node, ref, Sprite } from '@engine';
import { FULL, Pic, sealed, split, Tag, Text, type Place } from '@kit';
import { disciples } from '../../data/disciple/DiscipleModel';
import { canRaise } from '../../data/disciple/hints';
import { skillLevelOf, starsFor } from '../../data/disciple/skills';
import { UIID } from '../../names/UIID';
import { setSkillIcon } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';

/**
 * The sign of the level decides the look: above 0 the level shows, 0 offers activation, below 0
 * the padlock covers the icon. The tap follows the same state.
 */
export class CommonSkillItem extends ResKeeper {
  private spIcon = ref(Sprite);
  private lbLevel = ref(Label);
  private lbUpArrows = ref(Node);
  private mayUnlock = ref(Node);
  private node_lock = ref(Node);
  private lab_unlockLv = ref(Label);
  private skillId = 0;
  private level = 1;
  /**
   * 0 when the icon belongs to no disciple; a tap then leads to the plain details.
   */
  private generalsId = 0;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onClickSelf();
  }
  /**
   * Shows a skill by itself, with no disciple behind it.
   */
  set value([skillId, level]: readonly [skillId: number, level?: number]) {
    this.setData(skillId, level);
  }
  /** Of a disciple whom the player owns, the level is the one that his record tells. */
  setData(skillId: number, level = 1, generalsId = 0) {
    const disciple = disciples().discipleMap.get(generalsId),
      known = skillLevelOf(disciple, skillId);
    // A level from the record wins even when it is 0 or below, as only a missing one falls back to
    // the argument. That argument is raised to at least 1: a passed 0 shows as level 1, a recorded
    // 0 as ready to activate.
    Object.assign(this, { skillId, generalsId, level: known ?? Math.max(1, level) });
    setSkillIcon(this.spIcon, skillId);
    this.lbLevel.text = this.level > 0 ? `${this.level}级` : '';
    // The pill behind the number is the label's parent, so hiding the parent removes both.
    this.lbLevel.node.parent!.active = this.level > 0;
    this.mayUnlock.active = this.level === 0;
    this.node_lock.active = this.level < 0;
    // The stars needed come from the disciple's config, so without a disciple the text is left as
    // it was.
    if (disciple) this.lab_unlockLv.text = `${starsFor(disciple.config, skillId)}星解锁`;
    // The arrow needs a recorded level; one that was merely passed in never lights it.
    this.lbUpArrows.active = known !== undefined && canRaise(skillId, known);
  }

  private onClickSelf() {
    const { skillId, level, generalsId } = this;
    // Raising needs a disciple and a skill that is not locked. A locked skill, or one shown by
    // itself, opens the details.
    if (generalsId && level >= 0) uiManager.open(UIID.UISkillUpLevelView, { skillId, generalsId });
    else uiManager.open(UIID.UISkillDetails, [skillId, level]);
  }
}

/** `ref(CommonSkillItem)` */
export function SkillIcon(props: Place & { size?: number }): Node {
  // The size is taken out of the props with 100 as its default, and what remains places the node.
  // The names of the nodes below match the fields of CommonSkillItem.
  const [place, { size = 100 }] = split(props);
  return sealed(
    <node name="skill" w={size} h={size} {...place}>
      <Button />
      <CommonSkillItem />
      <Pic name="spIcon" {...FULL} />
      <Pic frame="pill" h={28} left={4} right={4} bottom={4}>
        <Text name="lbLevel" kind="number" size={19} y={1} />
      </Pic>
      <Pic name="lbUpArrows" frame="arrow:up" w={34} h={34} right={-6} top={-6} />
      <Tag name="mayUnlock" look="jade" text="可激活" x={0} bottom={2} />
      <Pic name="node_lock" frame="shade" opacity={200} left={4} right={4} top={4} bottom={4}>
        <Pic frame="gi:padlock/gold" w={40} h={40} y={12} />
        <Text name="lab_unlockLv" kind="number" font="body" size={19} y={-28} />
      </Pic>
    </node>,
  );
}
