import { Component, Label, ref, RichText } from '@engine';
import { getGood } from '../../data/bag/goods';
import { MATERIALS } from '../../data/bazaar/BazaarModel';
import { GridItem, TsLayout } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

/** What is given, or what is taken for it: one material of four. */
export class TradeSide extends Component {
  private good = ref(GridItem);
  private has = ref(Label);
  private use = ref(RichText);
  private choices = ref(TsLayout<{ id: number; count: number }>);
  private id: number = MATERIALS[0];
  /** runs when the player has chosen another material */
  onChoose = () => {};

  onLoad() {
    this.choices.renderEvent = (child, material) => {
      const cell = child.get(GridItem)!;
      cell.isShowSelected = material.id === this.id;
      cell.isFunction = () => {
        this.chosen = material.id;
        this.onChoose();
      };
      cell.value = material;
    };
  }
  get chosen() {
    return this.id;
  }
  set chosen(id: number) {
    this.id = id;
    this.show();
  }
  /** what there is of each material by now */
  show() {
    const { id } = this;
    this.good.value = { id, count: 0 };
    this.has.text = `拥有：${currencyConvert(getGood(id))}`;
    this.choices.data = MATERIALS.map(material => ({ id: material, count: getGood(material) }));
  }
  set change(text: string) {
    this.use.text = text;
  }
}
