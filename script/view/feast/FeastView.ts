/*
 * Offers the kinds of feast and shows how many times are left today. A player who is at a feast
 * already is sent on to its hall instead, before any of this is filled in. Otherwise the kinds go
 * through layout_list to FeastItem.setInfo(), and the count is drawn once at opening and again
 * whenever a GvgPartySendStatusPro arrives.
 */
import { Button, Label, ref } from '@engine';
import { feasts } from '../../data/activity/FeastModel';
import { RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { GvgPartySendStatusPro } from '../../proto/gvg';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { TsLayout } from '../../ui/TsLayout';
import { hoursText } from '../../utils/moments';
import { FeastItem } from './FeastItem';

/**
 * Keys of the party config, counted from 1; FeastItem takes one off to find the picture.
 */
const KINDS = [1, 2, 3];

/** Where a player holds a feast, or goes to those of others. */
export class FeastView extends UIView {
  rules = RuleExplain.Feast;
  private layout_list = ref(TsLayout);
  private label_fuyanCount = ref(Label);
  private rt_desc = ref(Label);
  private btn_fuyan = ref(Button);
  private btn_convert = ref(Button);

  init() {
    this.btn_fuyan.onTap = () => feasts().openParty();
    this.btn_convert.onTap = () => feasts().openConvertShop();
    // Has to stand before onOpen() assigns the kinds, as it turns each of them into a card.
    this.layout_list.renderEvent = (row, kind: number) => row.get(FeastItem)!.setInfo(kind);
  }
  onOpen(below: UIID | 0) {
    // tasks and goods lead here whether he sits at a feast or not
    if (feasts().isAtParty) return this.whenSeen(() => this.goOn());
    this.layout_list.data = KINDS;
    this.rt_desc.text = `每天晚上${hoursText(feasts().partyHours)}可举办宴会`;
    receive(GvgPartySendStatusPro, this.showTimes, this);
    this.showTimes();
  }
  private goOn() {
    this.leave();
    leadTo(UIID.UIFeastMainView);
  }
  private showTimes() {
    // The numbers are joined as they come: [1, 3] reads 1/3.
    this.label_fuyanCount.text = `剩余次数：${feasts().getParyStatus().todayTimes.join('/')}`;
  }
}
