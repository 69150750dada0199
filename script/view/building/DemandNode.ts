import { Button, Component, Label, Node, ref } from '@engine';
import { BAD, GOOD } from '@kit';

export interface Demand {
  name: string;
  need: string;
  have: string;
  isMet: boolean;
  /** leads to where the rest is found */
  onJump: () => void;
}

/** One thing that a building's next step asks for. */
export class DemandNode extends Component {
  private propName = ref(Label);
  private neededNum = ref(Label);
  private ownedNum = ref(Label);
  private satisfy = ref(Node);
  private jumpBtn = ref(Button);

  set value({ name, need, have, isMet, onJump }: Demand) {
    this.propName.text = name;
    this.neededNum.text = need;
    this.ownedNum.text = have;
    this.ownedNum.accent = isMet ? GOOD : BAD;
    this.satisfy.active = isMet;
    this.jumpBtn.node.active = !isMet;
    this.jumpBtn.onTap = onJump;
  }
}
