import { Component, type Ctor, type Label, type Node, type NodeProps } from '@engine';
import { type Good, GridItem } from '../../ui/GridItem';

/** a prefab, or any tag */
type Make = (props: NodeProps) => Node;

/** Holds a copy of a prefab, and grows to its size. What is set here reaches the good's cell, if there is one inside. */
export class LinkPrefab extends Component {
  isNeedItemName = true;
  /** another label that takes the colour of the good's quality */
  lbExtraName: Label | null = null;
  touchEvent: ((good: Good) => void) | null = null;
  scale = 1;
  #prefab?: Make;
  #copy?: Node;

  onLoad() {
    this.updateGridItemShowName();
    this.updateEvent();
    this.updateExtraName();
  }
  get prefab() {
    return this.#prefab;
  }
  set prefab(prefab: Make | undefined) {
    this.#copy?.destroy();
    this.#copy = undefined;
    this.#prefab = prefab;
    if (this.node) this.updateScale();
  }

  getPefabNode() {
    if (!this.#copy && this.#prefab) {
      this.#copy = this.#prefab({ name: 'prefabNode', x: 0, y: 0, z: -1 });
      this.node.add(this.#copy);
    }
    return this.#copy;
  }
  getPrefabComponent<Part extends Component>(type: Ctor<Part>) {
    return this.getPefabNode()?.get(type) ?? null;
  }

  updateEvent() {
    this.tell({ touchEvent: this.touchEvent });
  }
  updateExtraName() {
    this.tell({ lbExtraName: this.lbExtraName });
  }
  updateGridItemShowName() {
    this.tell({ isShowName: this.isNeedItemName });
    this.updateScale();
  }
  updateScale() {
    const copy = this.getPefabNode();
    if (!copy) return;
    copy.scale = this.scale;
    this.node.resize(copy.w * this.scale, copy.h * this.scale);
  }
  private tell(settings: Partial<GridItem>) {
    const cell = this.getPrefabComponent(GridItem);
    if (cell) Object.assign(cell, settings);
  }
}
