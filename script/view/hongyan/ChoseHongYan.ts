/*
 * Reads the candidates and their introductions from a table entry and lets the player leaf through
 * them with arrows or by tapping a cell. Both ways lead to turnTo, which alone changes the choice
 * and redraws what depends on it. The confirm button hands the chosen id to the model, and the
 * screen goes as soon as the model knows of an owned beauty.
 */
import { Button, Label, ref } from '@engine';
import { Each } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { beauties } from '../../data/hongyan/HongYanModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UILayer, Tunable } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { beautyItem } from './beautyItem';
import { choseItem } from './choseItem';
import { Lines } from './Speech';

/** Some beauties have come to the sect, and the player receives one of them. He can't leave without having chosen. */
export class ChoseHongYan extends UIView {
  private face = ref(beautyItem);
  private intro = ref(Label);
  private lines = ref(Lines);
  private left = ref(Button);
  private right = ref(Button);
  private candidates = ref(Each);
  private choose = ref(Button);
  private chosen = 0;
  private ids: number[] = [];
  private intros: string[] = [];

  init() {
    // Both values are lists split at '|' and matched by place: the second introduction belongs to
    // the second id. They have to keep the same length and order.
    const { value1, value2 } = ConfigHelper.getDispersionConfig(Tunable.FirstBeauties)!;
    this.ids = value1.split('|').map(Number);
    this.intros = value2.split('|');
    this.left.onTap = () => this.turnTo(this.chosen - 1);
    this.right.onTap = () => this.turnTo(this.chosen + 1);
    this.choose.onTap = () => {
      // When onAddPartner returns nothing truthy, the screen stays open and he can tap again.
      if (beauties().onAddPartner(this.ids[this.chosen]!)) this.close();
    };
  }
  onOpen(below: UIID | 0) {
    this.node.z = UILayer.Tips - 1;
    this.candidates.onChild = (cell, place) => {
      cell.get(choseItem)!.data = this.ids[place]!;
      cell.below(Button)!.onTap = () => this.turnTo(place);
    };
    this.candidates.count = this.ids.length;
    this.turnTo(0);
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, this.leaveIfChosen, this);
    // The listener hears only of later changes, so a beauty who was already owned on opening is
    // looked for here.
    this.leaveIfChosen();
  }
  /** news from before the choice may have opened it once more */
  private leaveIfChosen() {
    if (beauties().alreadyOwnedPartner.length) this.leave();
  }
  private turnTo(place: number) {
    const id = this.ids[place];
    // Places before the first and after the last find no id, so the arrows stop at the ends
    // instead of going round: with three candidates, a tap on the right arrow at place 2 asks for
    // place 3 and changes nothing.
    if (!id) return;
    const partner = beauties().allPartnerMap.get(id)!;
    this.chosen = place;
    this.face.data = { partner };
    this.face.isClick = false;
    this.intro.text = this.intros[place]!;
    this.candidates.node.children.forEach((cell, i) => cell.get(choseItem)!.onShowClick(i === place));
    this.lines.say(partner.config.event_content);
  }
}
