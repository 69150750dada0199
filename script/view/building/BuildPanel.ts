import { Button, Component, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings, isPoint } from '../../data/building/BuildingModel';
import { conditionOf } from '../../data/building/conditions';
import { toUnlock } from './ways';

const MET = '#84CC57',
  UNMET = '#E91C3E';

/** What opens a building that is not there yet, and the button that has it built. */
export class BuildPanel extends Component {
  private jzCondition = ref(Label);
  private accomplish = ref(Node);
  private jindu = ref(Label);
  private buildBtn = ref(Button);
  private goBtn = ref(Button);
  /** leads the player to the building instead, who was sent there by a task */
  onLead: (() => void) | null = null;
  private id = 0;

  onLoad() {
    this.buildBtn.onTap = () => (this.onLead ? this.onLead() : buildings().onActiveMineBuilding(this.id));
    this.goBtn.onTap = () => toUnlock(this.id);
  }

  /** the building's id; set again, it is drawn anew */
  set data(id: number) {
    this.id = id;
    const { open_level } = ConfigHelper.getBuildingConfig(id)!,
      { text, progress, isMet } = conditionOf(open_level);
    // some stand there from the beginning, or never
    this.node.active = open_level > 0;
    this.jzCondition.text = text;
    this.jzCondition.accent = isMet ? MET : UNMET;
    this.jindu.text = progress;
    this.accomplish.active = this.buildBtn.node.active = isMet;
    this.jindu.node.active = this.goBtn.node.active = !isMet;
    this.buildBtn.node.get(Face)!.value = {
      text: this.onLead ? '前往' : isPoint(open_level) ? '新建封地' : '建造',
      dot: buildings().isBuild(id),
    };
  }
}
