/*
 * Lets the player settle the future of one grown child, by keeping it single or by sending it to
 * look for a match. Opening the screen stores the child, and both buttons act on that stored one.
 * The single choice closes the screen once it is answered, and so does a data update that finds
 * the child's stage to be Adult. The marriage choice goes on to the marriage hall without waiting
 * for an answer.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { pictureOf } from '../../data/bag/goods';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { offspring } from '../../data/offspring/OffspringModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { Life, Stage } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { interfaceWhetherCanOpen } from '../../screens/gate';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';

/** A grown child leaves the nursery: on its own, or to be married. */
export class AdultChooseView extends UIView {
  private half = ref(Sprite);
  private childName = ref(Label);
  private mother = ref(Label);
  private income = ref(Label);
  private good = ref(Sprite);
  private amount = ref(Label);
  private nature = ref(Button);
  private marry = ref(Button);
  private child!: ChildrenVO;

  init() {
    // The request may return nothing to wait for; the screen then stays until a data update closes
    // it.
    this.nature.onTap = () =>
      offspring().onSelectChildrenLife(this.child, Life.Single)?.answered(this.close, this);
    this.marry.onTap = () => this.seekMarriage();
  }
  onOpen(below: UIID | 0, { childrenVO: child }: { childrenVO: ChildrenVO }) {
    const { data, config } = child;
    this.child = child;
    this.setSprite(AppConst.childrenHalf + child.picture, this.half);
    this.childName.text = data.name;
    this.mother.text = ConfigHelper.getPartnerConfig(data.partnerId)?.name ?? '';
    this.income.text = `${data.income}/秒`;
    this.good.frame = pictureOf(config.item_ids);
    this.amount.text = `+${config.item_nums}`;
    EventMgr.addEventListener(GameEvent.CHILDREN_DATA_UPDATE, this.leaveIfChosen, this);
  }
  /** it has been done, though the answer may have been lost */
  private leaveIfChosen() {
    // This reads the object stored on opening, so it notices a change written into that same
    // object.
    if (this.child.data.stage === Stage.Adult) this.close();
  }
  private seekMarriage() {
    // before the marriage hall is open, nobody could be found there
    if (!interfaceWhetherCanOpen(UIID.UIMarriageView)) return;
    // Sent only after the gate above, so a closed hall leaves the child's choice open.
    offspring().onSelectChildrenLife(this.child, Life.Marriage);
    this.leave();
    leadTo(UIID.UIMarriageView);
  }
}
