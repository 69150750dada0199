/*
 * Lets the player try decorations on and keeps list, panel and preview in step. A change of tab
 * forgets the choice, redraw settles which row to show, and choose passes it to all three. A tap
 * on a cell goes straight to choose, while a change reported by the panel first asks for the
 * player's decorations and redraws when they are answered.
 */
import { Button, Label, List, ref, Sprite } from '@engine';
import { TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { DecorationConfig } from '../../config/rows';
import {
  BUBBLE,
  FRAME,
  HEAD,
  isWorn,
  KINDS,
  looksOf,
  pictureOfLook,
  TITLE,
} from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { addTabDot } from '../../ui/redPoints';
import { Master } from '../player/Master';
import { DecorationItem } from './DecorationItem';
import { DecorationPanel } from './DecorationPanel';

/** width and height of what is tried on */
const AROUND_HEAD = [228, 228] as const,
  AS_TITLE = [300, 80] as const;

/** The wardrobe: heads, frames, titles and bubbles to try on, to activate and to wear. */
export class lordMansionRoleDetailsView extends UIView {
  private master = ref(Master);
  private headSprite = ref(Sprite);
  private frameSprite = ref(Sprite);
  private bubble = ref(Sprite);
  private lookName = ref(Label);
  private tabs = ref(TabGroup);
  private looks = ref(List);
  private panel = ref(DecorationPanel);
  private rows: DecorationConfig[] = [];
  private chosen = 0;

  init() {
    this.tabs.onChange = () => this.showTab();
    // The place in KINDS is both the kind and the number of the tab, so the tabs must stand in the
    // same order.
    KINDS.forEach(({ redDot }, kind) => addTabDot(this.tabs, kind, redDot));
    this.looks.onCell = (cell, place) => {
      const row = this.rows[place]!;
      cell.get(DecorationItem)!.data = { row, isChosen: row.id === this.chosen };
      cell.get(Button)!.onTap = () => this.choose(row.id);
    };
  }
  onOpen(below: UIID | 0) {
    const { roleId, playerLevel } = player().playerInfo;
    this.master.value = [roleId, playerLevel];
    // The panel calls this after an activation, after a change of dress and when a decoration runs
    // out.
    this.panel.onChanged = () => this.ask();
    this.showTab();
  }
  ask() {
    player().getPlayerDecoration()?.answered(this.redraw, this);
  }
  showOwned() {
    this.redraw();
  }

  /** Begins with what he wears. Where something new can be activated, it comes into view. */
  private showTab() {
    // With the old choice cleared, redraw falls through to the worn one.
    this.chosen = 0;
    this.redraw();
    // Has to follow redraw, which loads the rows of this tab. Where nothing can be activated,
    // findIndex gives -1 and the list goes to its start at 0.
    this.looks.scrollToIndex(
      Math.max(
        0,
        this.rows.findIndex(({ id }) => player().onIsActivation(id)),
      ),
    );
  }
  /** What he has just activated stays chosen: the next tap puts it on. */
  private redraw() {
    this.rows = looksOf(this.tabs.value);
    // First the chosen one if it is still in this tab, then the worn one, then the first of the
    // list.
    const shown = this.rows.find(({ id }) => id === this.chosen) ?? this.rows.find(isWorn) ?? this.rows[0];
    if (shown) this.choose(shown.id);
  }
  private choose(id: number) {
    const row = ConfigHelper.getDecorationConfig(id);
    if (!row) return;
    // Set before the count is given, because the cells compare their id with it to mark the chosen
    // one.
    this.chosen = id;
    this.looks.count = this.rows.length;
    this.panel.data = { cfg: row };
    this.preview(row);
  }
  /** the chosen one in place of what he wears of its kind */
  private preview(row: DecorationConfig) {
    // A portrait is shown inside the frame he wears, and a frame around the portrait he wears. For
    // a title or a bubble the portrait is hidden.
    const kind = row.type - 1,
      { headId, headFrameId } = player().playerInfo,
      head = kind === HEAD ? row : ConfigHelper.getDecorationConfig(headId),
      shown = kind === HEAD ? ConfigHelper.getDecorationConfig(headFrameId) : row,
      [w, h] = kind === TITLE ? AS_TITLE : AROUND_HEAD;
    this.headSprite.node.active = kind <= FRAME;
    if (head) this.setSprite(pictureOfLook(head), this.headSprite);
    this.frameSprite.node.active = kind !== BUBBLE;
    // The same sprite serves frames and titles, so its size is set each time: 300 by 80 for a
    // title, 228 by 228 otherwise. A bubble has a sprite of its own, and this one is hidden.
    this.frameSprite.node.resize(w, h);
    this.bubble.node.active = kind === BUBBLE;
    if (shown) this.setSprite(pictureOfLook(shown), kind === BUBBLE ? this.bubble : this.frameSprite);
    this.lookName.text = row.name;
  }
}
