/*
 * Shows a book's name and spine, and marks it when its id is the selected one.
 */
import { Component, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';

/** spines of books, in turn */
const SPINES = ['red', 'jade', 'violet', 'blue', 'wood', 'gold'];

/** A book on the shelf. */
export class BookcaseItem extends Component {
  private spine = ref(Sprite);
  private bookName = ref(Label);
  private selected = ref(Node);

  set data({ configId, selectedId }: { configId: number; selectedId: number }) {
    this.bookName.text = ConfigHelper.getEmployeeHeartBookConfig(configId)?.name ?? '';
    // Ids count from 1 and the colours repeat after six: 1 is red, 6 is gold, 7 is red again.
    this.spine.frame = 'button:' + SPINES[(configId - 1) % SPINES.length];
    this.selected.active = configId === selectedId;
  }
}
