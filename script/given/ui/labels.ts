import { Component, Label } from '@engine';
import { ColorConst } from '../../names/ColorConst';
import type { FontSizeEnum } from '../../names/enums';

/** A text in one of the game's colours. */
export class TsLabel extends Label {
  fontSizeEnum?: FontSizeEnum;
  #colour: keyof typeof ColorConst = 'WHITE';

  onLoad() {
    this.colorEnum = this.#colour;
  }
  get colorEnum() {
    return this.#colour;
  }
  set colorEnum(colour: keyof typeof ColorConst) {
    this.#colour = colour;
    this.accent = ColorConst[colour];
  }
}

/** Writes an amount into the text of its node: 99999 · 10万 · 1.5亿. What is no number changes nothing. */
export class CCYNumFormat extends Component {
  #count = 0;

  get ccyCount() {
    return this.#count;
  }
  set ccyCount(count: number | string) {
    if (Number.isNaN(Number(count))) return;
    this.#count = Number(count);
    const label = this.node.get(Label);
    if (label) label.value = this.#count;
  }
}
