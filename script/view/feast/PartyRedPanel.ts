/*
 * Takes one envelope from unopened to its result, a prize or nothing. The open button asks the
 * model for the envelope at idx, onOpened swaps the nodes according to the answer, and after a
 * prize reveal ends the sequence. quickClose stays false until a result has been shown or the
 * request has failed.
 */
import { Button, escape, Label, Node, ref, RichText, Skeleton } from '@engine';
import { feasts } from '../../data/activity/FeastModel';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import type { UIID } from '../../names/UIID';
import type { GvgPartyRedReceiveOkPro } from '../../proto/gvg';
import { UIView } from '../../screens/UIView';

/** seconds until the envelope has shown what is in it */
const REVEALED = 2;

/** An envelope that was caught: it has to be opened before it can be put away. */
export class PartyRedPanel extends UIView {
  private node_normal = ref(Node);
  private node_open = ref(Node);
  private node_null = ref(Node);
  private node_icon = ref(Node);
  private sk_open = ref(Skeleton);
  private sk_null = ref(Skeleton);
  private lb_num = ref(Label);
  private rt_content = ref(RichText);
  private btn_open = ref(Button);

  onOpen(below: UIID | 0, { pData, idx }: { pData: PlayerInfoVo; idx: number }) {
    // Each opening starts from the unopened state, whatever the last one left behind.
    this.quickClose = false;
    this.node_normal.active = true;
    this.node_open.active = this.node_null.active = this.node_icon.active = false;
    // A player's name may contain tags, which RichText would read as markup if it weren't escaped.
    this.rt_content.text = `<color=#00FF0C>${escape(pData.name)}</c><color=#FFFFFF>的助兴红包</color>`;
    this.btn_open.onTap = () =>
      feasts()
        .getRed(idx)
        ?.answered(this.onOpened, this)
        // whoever is refused may put it away unopened
        .failed(() => (this.quickClose = true), this);
    this.ways = [this.btn_open];
  }

  private onOpened({ success, redValue }: GvgPartyRedReceiveOkPro) {
    this.node_normal.active = false;
    this.node_open.active = success;
    this.node_null.active = !success;
    if (success) {
      this.lb_num.text = `${redValue}`;
      this.sk_open.play('play_gain');
      // The icon, and the right to close, wait 2 seconds for the animation; an envelope with
      // nothing in it can be closed at once.
      this.once(this.reveal, REVEALED);
    } else {
      this.sk_null.play('play_missed');
      this.quickClose = true;
    }
  }
  private reveal() {
    this.node_icon.active = this.quickClose = true;
  }
}
