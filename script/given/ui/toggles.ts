import { Label, Toggle, type Node } from '@engine';
import { effect, play, TabGroup } from '@kit';
import { ColorConst } from '../../names/ColorConst';

/** A toggle of any look. Its words change their colour while it is checked. */
export class TsToggle extends Toggle {
  selectColor: keyof typeof ColorConst = 'WHITE';
  unSelectColor: keyof typeof ColorConst = 'BLACK';

  _updateCheckMark() {
    super._updateCheckMark();
    const color = ColorConst[this.checked ? this.selectColor : this.unSelectColor];
    for (const label of this.node.allBelow(Label)) label.color = color;
  }
}

/** Tabs that can have a light run along the chosen one: `<Tabs group={TsToggleContainer}>`. */
export class TsToggleContainer extends TabGroup {
  #light?: Node;

  get curSelectIdx() {
    return this.value;
  }
  set curSelectIdx(index: number) {
    this.value = index;
  }
  /** from now on the light is there, and follows the choice */
  setEffect() {
    const tab = this.node.children[this.value];
    this.#light?.destroy();
    if (tab) this.#light = play(tab, effect('shine', { w: tab.w, h: tab.h }));
  }
  protected show() {
    super.show();
    if (this.#light) this.setEffect();
  }
}
