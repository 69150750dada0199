import { Component, Label, ref } from '@engine';
import { Each } from '@kit';
import type { EmployeeHeartBookConfig } from '../../config/rows';

/** A book of heart methods, opened at its title. */
export class BookItem extends Component {
  private bookName = ref(Label);
  /** from right to left, as one reads a scroll */
  private dec = ref(Each);

  set data(book: EmployeeHeartBookConfig | undefined) {
    this.bookName.text = book?.name ?? '';
    this.dec.value = (book?.dec ?? '')
      .split(/[，。：；？！]/)
      .filter(Boolean)
      .reverse();
  }
}
