/*
 * Shows a shelf of books, the gains of the chosen book and the gains of the whole set. Opening
 * works out the heart levels once and keeps them; choosing a book then filters those same levels
 * by book, so the sum for the set is not touched again. A tap on a row comes back to the same
 * selection step, which redraws the list.
 */
import { Button, Label, List, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { EmployeeHeartConfig } from '../../config/rows';
import { gainsOf, heartLevels } from '../../data/disciple/hearts';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { BookcaseItem } from './BookcaseItem';
import { HeartGains } from './HeartGains';

interface Args {
  qualityLevel: number;
  studyNum: number;
  /** the highest level that he can reach */
  top?: number;
}

/** All books that a disciple can study: what each of them adds to him, and what they add together. */
export class BookcaseView extends UIView {
  private bookList = ref(List);
  private studyNum = ref(Label);
  private bookName = ref(Label);
  private ofBook = ref(HeartGains);
  private ofAll = ref(HeartGains);
  private levels: EmployeeHeartConfig[] = [];

  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    this.levels = heartLevels(args.qualityLevel, args.top);
    this.studyNum.text = `已研读书籍: ${args.studyNum}`;
    this.ofAll.value = gainsOf(this.levels);
    // The levels must be in place by now, since the selection reads them. Book 1 is chosen at
    // first.
    this.select(1);
  }
  private select(selectedId: number) {
    // A book without a level among those kept is left off the shelf, so a row's place in the list
    // may differ from the book's id.
    const levelsOf = (book: number) => this.levels.filter(({ book_id }) => book_id === book),
      all = ConfigManager.getConfig('EmployeeHeartBookConfig') ?? [],
      books = all.filter(({ id }) => levelsOf(id).length);
    // The row callback holds the selected id and the books of this call, so it is replaced at each
    // selection, before the count is set.
    this.bookList.onCell = (row, place) => {
      const configId = books[place]!.id;
      row.get(BookcaseItem)!.data = { configId, selectedId };
      row.get(Button)!.onTap = () => this.select(configId);
    };
    this.bookList.count = books.length;
    this.bookName.text = `选中书籍: ${ConfigHelper.getEmployeeHeartBookConfig(selectedId)?.name ?? ''}`;
    this.ofBook.value = gainsOf(levelsOf(selectedId));
  }
}
