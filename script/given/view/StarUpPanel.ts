import { Button, Node, ref, refs } from '@engine';
import { Change } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeStarConfig } from '../../config/rows';
import { getGood, getReward } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import { hasGood } from '../../screens/cost';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/GridItem';
import { StarSteps } from '../../view/disciple/DiscipleStars';

const TOP = 15;

/** What the next star of a disciple adds, and what it costs. */
export class StarUpPanel extends UIView {
  private before = ref(StarSteps);
  private after = ref(StarSteps);
  private gains = refs(Change);
  private pieces = ref(GridItem);
  private full = ref(Node);
  private upStarBtn = ref(Button);

  setData(quality: number, star: number, generalsId: number) {
    const now = ConfigHelper.getEmployeeStarConfig(quality, star),
      next = star < TOP ? ConfigHelper.getEmployeeStarConfig(quality, star + 1) : undefined,
      disciple = ConfigHelper.getEmployeeConfig(generalsId);
    if (!now || !disciple) return;
    const { piece_item } = disciple,
      later = next && valuesOf(next);
    this.node.active = true;
    this.before.value = star;
    this.after.value = next ? star + 1 : TOP;
    valuesOf(now).forEach((value, place) => (this.gains[place]!.value = [value, later?.[place] ?? '已满级']));
    this.pieces.node.active = this.upStarBtn.node.active = !!next;
    this.full.active = !next;
    this.pieces.data = { ...getReward(piece_item, getGood(piece_item))!, needcount: now.debris };
    this.upStarBtn.onTap = () => {
      if (hasGood(piece_item, now.debris)) disciples().onUpEmployeeStar(generalsId);
    };
  }
}
const valuesOf = ({ hp, attack, hp_percent, attack_percent }: EmployeeStarConfig) => [
  hp,
  attack,
  `${hp_percent}%`,
  `${attack_percent}%`,
];
