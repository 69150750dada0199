import { type Node, ref, RichText, ScrollView } from '@engine';
import { storyOf } from '../../data/battle/story';
import type { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { NodePool } from '../../res/NodePool';
import { UIView } from '../../screens/UIView';

const LINE = 'prefab/battle/result/item/RichText',
  /** seconds until the window has its size */
  PAUSE = 0.1;
/** lines outlive the window, for the next fight's story */
const pool = new NodePool();

/** The course of a fight in words. */
export class BattleDetailsView extends UIView {
  private lines = ref(ScrollView);

  onOpen(_below: UIID | 0, args?: { combatData: BeginFighting }) {
    const story = args ? storyOf(args.combatData) : [''];
    void pool.init(LINE).then(() => this.once(() => story.forEach(text => this.write(text)), PAUSE));
  }
  onClose() {
    for (const line of [...this.content.children]) pool.freeNode(line);
  }

  private get content(): Node {
    return this.lines.node.find('content')!;
  }
  private write(text: string) {
    const line = pool.getNode()!;
    line.get(RichText)!.text = text;
    this.content.add(line);
  }
}
