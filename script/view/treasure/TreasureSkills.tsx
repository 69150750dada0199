// The bonds that a treasure ties with its stars: two places, `ref(TreasureSkills)`.
import { Button, Component, Label, Node, ref, refs, Sprite } from '@engine';
import { Column, FULL, Pic, sealed, split, Text, type Place } from '@kit';
import { starsOf } from '../../data/treasure/growth';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { UIID } from '../../names/UIID';
import { setSkillIcon } from '../../res/nodes';
import { uiManager } from '../../screens/UIManager';

/**
 * The fields carry the same names as the nodes that TreasureBonds builds, so rename them in step.
 */
class Bond extends Component {
  button = ref(Button);
  icon = ref(Sprite);
  badge = ref(Node);
  level = ref(Label);
  lock = ref(Node);
}
export class TreasureSkills extends Component {
  bonds = refs(Bond);

  /**
   * Skills are matched to bonds by position. A place without a skill falls back to [0, 0]: its
   * node is hidden and the rest is skipped. Level 0 shows the lock, a higher level the badge, so
   * [[301, 2], [302, 0]] gives an open bond marked 2级 and a locked one.
   */
  set value(treasure: TreasureVo) {
    const skills = starsOf(treasure)?.skills ?? [];
    this.bonds.forEach((bond, place) => {
      const [id, level] = skills[place] ?? [0, 0];
      bond.node.active = id > 0;
      if (!id) return;
      setSkillIcon(bond.icon, id);
      bond.badge.active = level > 0;
      bond.level.text = `${level}级`;
      bond.lock.active = level <= 0;
      // The id and the place are fixed when the value is set, while the star is read from the
      // treasure at the moment of the tap.
      bond.button.onTap = () => uiManager.open(UIID.UISkillDetails, [id, treasure.star, place]);
    });
  }
}

/**
 * Takes the size out of the props and hands the rest to the column as its place; each cell is a
 * square of 88 unless told otherwise.
 */
export function TreasureBonds(props: Place & { size?: number }): Node {
  const [place, { size = 88 }] = split(props);
  return sealed(
    <Column name="skills" gap={12} align="center" {...place}>
      <TreasureSkills bonds="skills" />
      {[0, 1].map(() => (
        <node w={size} h={size}>
          <Bond />
          <node name="button" {...FULL}>
            <Button />
            <Pic name="icon" {...FULL} />
          </node>
          <Pic name="badge" frame="pill" h={26} left={4} right={4} bottom={4}>
            <Text name="level" kind="number" size={18} y={1} />
          </Pic>
          <Pic name="lock" frame="shade" opacity={200} left={4} right={4} top={4} bottom={4}>
            <Pic frame="gi:padlock/gold" w={36} h={36} y={10} />
            <Text kind="number" font="body" size={18} text="未解锁" y={-24} />
          </Pic>
        </node>
      ))}
    </Column>,
  );
}
