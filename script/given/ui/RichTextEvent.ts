import { Component, RichText, type Touch } from '@engine';

type Handlers = Record<string, ((touch: Touch, param: string) => void) | undefined>;

/** Hands taps on the links of a text to an object that has methods of their names. */
export class RichTextEvent extends Component {
  private object?: Handlers;

  onLoad() {
    this.node.get(RichText)!.onLink = (click, param, touch) => this.object?.[click]?.(touch, param);
  }
  onDestroy() {
    this.object = undefined;
  }
  setObject(object: object) {
    this.object = object as Handlers;
  }
}
