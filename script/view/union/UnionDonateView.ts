/*
 * Shows the union's donations of the day, the ways to give, the reward boxes and the log. ask()
 * requests everything in one message and draw() spreads it over the parts. Nothing is added up
 * here: after a box or a donation is taken, or when another member changes the union, the whole
 * state is requested again.
 */
import { clock, List, ref, refs, RichText } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType, RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import {
  type ConsortiaDonateConsortiaInfoOkPro,
  ConsortiaUpdateConsortiaInfoPro,
} from '../../proto/consortia';
import { UIView } from '../../screens/UIView';
import { ScoreBoxes } from '../../ui/ScoreBoxes';
import { Donation } from './Donation';
import { isWrongDoor, leaveWithUnion } from './door';
import { UnionDonateItem } from './UnionDonateItem';

/** What members give to their union, and what it gives to all of them for it. */
export class UnionDonateView extends UIView {
  rules = RuleExplain.UnionExplain;
  private boxes = ref(ScoreBoxes);
  private donationProgress = ref(RichText);
  private numberOfDonations = ref(RichText);
  private kinds = refs(Donation);
  private donationLog = ref(List);
  private info?: ConsortiaDonateConsortiaInfoOkPro;

  init() {
    // param and logTime are parallel lists: the same place holds an entry and its time.
    this.donationLog.onCell = (row, place) =>
      row.get(UnionDonateItem)!.show(this.info!.param[place]!, this.info!.logTime[place]!);
  }
  onOpen(below: UIID | 0) {
    // Returns before any handler is set, so a view opened without right listens to nothing.
    if (isWrongDoor(this, true)) return;
    leaveWithUnion(this);
    for (const part of [this.boxes, ...this.kinds]) part.onTaken = () => this.ask();
    // another member has given something
    receive(ConsortiaUpdateConsortiaInfoPro, this.ask, this);
  }
  ask() {
    // The donate buttons are handed over with the request, to be veiled until it is answered.
    this.veilUntil(
      sociaty().onDonateConsortiaInfo()?.answered(this.draw, this),
      ...this.kinds.map(({ donateBtn }) => donateBtn),
    );
  }
  private draw(info: ConsortiaDonateConsortiaInfoOkPro) {
    // Has to precede the count of the log, whose rows read from it.
    this.info = info;
    this.boxes.show(info.todayProgress, info.receiveStatus);
    this.donationProgress.text = `捐献进度：<color=#2f7d1f>${info.todayProgress}</color>`;
    this.numberOfDonations.text = `捐献人数：<color=#2f7d1f>${info.donateNum}</color>`;
    // cd is in seconds and the clock in milliseconds: a wait of 90 ends 90000 after now. A kind
    // missing from the lists counts as never given and free at once.
    this.kinds.forEach((kind, place) =>
      kind.show(place, info.num[place] ?? 0, clock.now() + 1000 * (info.cd[place] ?? 0)),
    );
    this.donationLog.count = info.param.length;
    // Read after boxes.show(), so that the dot follows the new progress.
    RedDotControl.interest.opeRedDot(redDotType.SociatyConstruction, this.boxes.isReady);
  }
}
