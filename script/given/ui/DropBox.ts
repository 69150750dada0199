import { comp, Component, type Toggle } from '@engine';
import { DropDown, Filter } from '@kit';

export enum DropDirection {
  Up,
  Down,
}

/** The game's side of a filter: `<ChoiceBox />` in a prefab, its choices by `data`. */
export class DropBox extends Component {
  /** runs when a choice is ticked or no longer ticked */
  filterEvent: ((toggle: Toggle) => void) | null = null;
  private texts: readonly string[] = [];

  onLoad() {
    this.box.onChange = (_, toggle) => this.filterEvent?.(toggle);
  }
  private get box() {
    return this.node.get(DropDown)!;
  }
  get type() {
    return this.box.up ? DropDirection.Up : DropDirection.Down;
  }
  set type(direction: DropDirection) {
    this.box.up = direction === DropDirection.Up;
  }
  get data() {
    return this.texts;
  }
  set data(texts: readonly string[]) {
    this.texts = texts;
    this.box.value = texts;
  }
  onBtnMain() {
    this.box.open = !this.box.open;
  }
  /** the places of what is ticked, in their order */
  getSelectIdx() {
    return this.box.chosen;
  }
  getIsSelectByIdx(index: number) {
    return this.box.chosen.includes(index);
  }
}

export const ChoiceBox = (props: Parameters<typeof Filter>[0]) =>
  Filter({ name: '(choice)', up: true, ...props }).with(comp(DropBox));
