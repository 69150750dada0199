/*
 * Renames the sect from two pieces, a stem in the input and an ending from a fixed list. Opening
 * splits the present name into both, and confirming sends both. The button for a random name asks
 * the server for a stem and draws the ending here. The chosen index is shared by the cells and by
 * choose, which keeps the label in step with it.
 */
import { Button, EditBox, Label, List, ref } from '@engine';
import { CARDS, renameSect } from '../../data/player/names';
import { player } from '../../data/player/PlayerInfoModel';
import { NameType, SECT_ENDINGS } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { random } from '../../utils/chance';
import { RenameCard } from './CardCount';
import { MameItem } from './MameItem';

/** asks for the name of a sect, and not of a person */
const OF_SECT = 0;

/** A new name for the sect: a stem to write, and an ending to choose. */
export class ModifyVotaryName extends UIView {
  private current = ref(Label);
  private nameInput = ref(EditBox);
  private labtailName = ref(Label);
  private listFont = ref(List);
  private card = ref(RenameCard);
  private random = ref(Button);
  private confirm = ref(Button);
  private selected = 0;

  init() {
    this.random.onTap = () => this.propose();
    this.confirm.onTap = () =>
      renameSect(this.nameInput.text, this.labtailName.text)?.answered(this.close, this);
    this.listFont.onCell = (cell, index) => {
      cell.get(MameItem)!.data = { text: SECT_ENDINGS[index]!, index, selected: this.selected };
      cell.get(Button)!.onTap = () => this.choose(index);
    };
  }
  onOpen(below: UIID | 0) {
    const { groupName } = player().playerInfo,
      ending = groupName.slice(-1);
    // The last character counts as the ending: 青云宗 gives the stem 青云 and the ending 宗.
    this.nameInput.text = groupName.slice(0, -1);
    this.labtailName.text = ending;
    // indexOf gives -1 for an ending that is not in the list; the first one is marked then.
    this.selected = Math.max(0, SECT_ENDINGS.indexOf(ending));
    this.listFont.count = SECT_ENDINGS.length;
    this.showOwned();
  }
  showOwned() {
    this.current.text = player().playerInfo.groupName;
    this.card.value = CARDS[NameType.Sect];
  }
  private choose(place: number) {
    if (place === this.selected) return;
    this.selected = place;
    this.labtailName.text = SECT_ENDINGS[place]!;
    // Setting the same count again fills the cells anew, and so the mark moves to the new ending.
    this.listFont.count = SECT_ENDINGS.length;
  }
  private propose() {
    const write = this.nameInput.later();
    player()
      .getRandomName(OF_SECT)
      ?.answered(({ name }) => {
        TipsMgr.showTips('名字生成成功');
        // This is the imported function; the button of the same name is this.random. Drawing the
        // ending already chosen changes nothing.
        this.choose(random(0, SECT_ENDINGS.length - 1));
        write(name);
      }, this);
  }
}
