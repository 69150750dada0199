import { Label, List, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { EventMgr } from '../../events/EventMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import { gainsOf, heartLevels } from '../../data/disciple/hearts';
import { GameEvent } from '../../events/EventConst';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { BookcaseItem } from './BookcaseItem';
import { HeartGains } from './HeartGains';

/** All books of heart methods: what each of them adds to a disciple, and what they add together. */
export class BookcaseView extends UIView {
  private bookList = ref(List);
  private studyNum = ref(Label);
  private bookName = ref(Label);
  private ofBook = ref(HeartGains);
  private ofAll = ref(HeartGains);
  private quality = 0;

  onOpen(below: UIID | 0, args?: { qualityLevel: number; studyNum: number }) {
    if (!args) return;
    this.quality = args.qualityLevel;
    this.studyNum.text = `已研读书籍: ${args.studyNum}`;
    this.ofAll.value = gainsOf(heartLevels(this.quality));
    EventMgr.addEventListener(GameEvent.BOOK_SELECTED, (_, id) => this.select(id), this);
    this.select(1);
  }
  private select(selectedId: number) {
    const books = ConfigManager.getConfig('EmployeeHeartBookConfig') ?? [];
    this.bookList.onCell = (row, place) =>
      (row.get(BookcaseItem)!.data = { configId: books[place]!.id, selectedId });
    this.bookList.count = books.length;
    this.bookName.text = `选中书籍: ${ConfigHelper.getEmployeeHeartBookConfig(selectedId)?.name ?? ''}`;
    this.ofBook.value = gainsOf(heartLevels(this.quality, selectedId));
  }
}
