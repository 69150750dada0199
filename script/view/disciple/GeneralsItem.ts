import { Button, Component, Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { SharedDisciple } from '../../data/disciple/EmployeeInfoVO';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { StarSteps } from './DiscipleStars';
import { HalfCard } from './HalfCard';

/** Another player's disciple. A tap tells its place in the list. */
export class GeneralsItem extends Component {
  private figure = ref(HalfCard);
  private generalsStarLevel = ref(Label);
  private generalsStar = ref(StarSteps);
  private index = 0;

  onLoad() {
    this.node.get(Button)!.onTap = () => EventMgr.raiseEvent(GameEvent.EXAMINE_PLAYER_DATA, this.index);
  }
  set data({ employeeInfo, index }: { employeeInfo: SharedDisciple; index: number }) {
    const config = ConfigHelper.getEmployeeConfig(employeeInfo.id);
    this.index = index;
    this.node.active = !!config;
    if (!config) return;
    this.figure.show(config, employeeInfo.quality || config.quality_level);
    this.generalsStarLevel.text = String(employeeInfo.starLevel);
    this.generalsStar.value = employeeInfo.starLevel;
  }
}
