import { Component, Node, ref, RichText, tween } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { oneOf } from '../../utils/chance';

/** StringConfig: `strType` of the commander's lines */
const LINES = 5,
  /** seconds until his first word, for which it stays, and to the next */
  FIRST = 2,
  STAYS = 2.6,
  PAUSE = 8.4;

/** The commander says something now and then. */
export class CommanderTalk extends Component {
  private words = ref(RichText);
  private bubble = ref(Node);

  onEnable() {
    this.bubble.scale = 0;
    tween(this.bubble)
      .wait(FIRST)
      .call(() => this.say())
      .to(0.2, { scale: 1 }, 'backOut')
      .wait(STAYS)
      .to(0.15, { scale: 0 })
      .wait(PAUSE - FIRST)
      .forever();
  }
  onDisable() {
    this.bubble.stop();
  }
  private say() {
    const lines = ConfigManager.getConfig('StringConfig')!.filter(({ strType }) => strType === LINES);
    this.words.text = oneOf(lines)?.text ?? '';
  }
}
