/*
 * Plays one adventure from its opening text to its outcome. onOpen looks up the challenge and its
 * story and lays out the panel for its type; a choice or an errand then waits for the player,
 * while a chest is answered at once. The decision goes through answer, whose reply reaches
 * onOutcome, and that tells the result and shows the closing panel. Putting it off bypasses answer
 * and leaves directly.
 */
import { Button, Label, Node, ref, refs, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ChapterEventConfig, PointChallengeConfig } from '../../config/rows';
import { getRewards, type Reward } from '../../data/bag/goods';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, PointChallengeType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { Request } from '../../network/Request';
import { PointsBeginPointsOkPro, type PointsCommitPointEventOkPro } from '../../proto/points';
import { presently } from '../../screens/presently';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { Errand } from '../building/Errand';
import { STRANGERS } from './Roadside';

const { TreasureBox, Choice, Dispatch } = PointChallengeType;
type Reply = PointsBeginPointsOkPro | PointsCommitPointEventOkPro;

/** An adventure of the march: a chest, a choice or an errand, and what comes of it. */
export class ChallengeAdventureUI extends UIView {
  private screenTitle = ref(Label);
  private lbDesc = ref(Label);
  private chest = ref(Node);
  private stranger = ref(Sprite);
  private panels = ref(Node);
  private lyReward = ref(TsLayout);
  private nothing = ref(Node);
  private confirmBtn = ref(Button);
  private options = refs(Button);
  private errand = ref(Errand);
  private sendBtn = ref(Button);
  private later = ref(Button);
  private challenge!: PointChallengeConfig;
  private story!: ChapterEventConfig;
  /** it comes from the list of those that were kept for later */
  private isManual = false;
  private choice = 0;
  /** what the player has decided */
  private decision?: Request;
  /** what the answer brought */
  private spoils: Reward[] = [];
  private isTold = false;

  init() {
    this.confirmBtn.onTap = () => this.onBtnGet();
    this.options.forEach((option, place) => (option.onTap = () => this.choose(place)));
    // The same team goes along in two forms: [3, 8] becomes '3|8' for an event from the list,
    // while the march takes the array itself.
    this.sendBtn.onTap = () => this.errand.send(team => this.answer(team.join('|'), team));
    this.later.onTap = () => this.onLaterDo();
  }
  onOpen(below: UIID | 0, { challengeId, isManual }: { challengeId: number; isManual: boolean }) {
    this.challenge = ConfigHelper.getPointChallengeConfig(challengeId)!;
    this.story = ConfigHelper.getChapterEventConfig(this.challenge.eventId)!;
    this.isManual = isManual;
    this.decision = undefined;
    this.spoils = [];
    // A chest counts as told from the start, so ask never checks whether it is still open: its own
    // request may already have settled it.
    this.isTold = this.challenge.type === TreasureBox;
    this.tell();
    if (this.isTold) this.openBox();
  }
  ask() {
    if (!this.isTold) campaign().requestChapterInfo()?.answered(this.leaveSettled, this);
  }
  /** what has come of it was lost with the line */
  private leaveSettled() {
    // An event from the list is open while its id is still among the kept ones, one met on the
    // march while it is still the next challenge.
    const { id } = this.challenge,
      isOpen = this.isManual ? campaign().eventIds.includes(id) : campaign().nextChallenge?.id === id;
    // isTold is looked at again because the outcome may have come in while this request was under
    // way; the player should still get to read it.
    if (!isOpen && !this.isTold) this.close();
  }

  private tell() {
    const { type, eventId } = this.challenge,
      { eventname, eventDesc, option1Desc, option2Desc } = this.story;
    this.screenTitle.text = eventname;
    this.lbDesc.text = eventDesc;
    this.chest.active = type === TreasureBox;
    this.stranger.node.active = type !== TreasureBox;
    if (type !== TreasureBox) this.setSprite(STRANGERS + eventId, this.stranger);
    this.show(type);
    this.later.node.get(Face)!.value = type === Dispatch ? '稍后处理' : '容我想想';
    this.options.forEach((option, place) => {
      option.node.get(Face)!.value = [option1Desc, option2Desc][place]!;
    });
    if (type === Dispatch) this.errand.begin(this.challenge);
  }
  private show(kind: PointChallengeType) {
    // The panels must lie in the order of the enum, beginning with the chest: TreasureBox itself
    // gives place 0, the next higher value place 1.
    this.panels.children.forEach((panel, place) => (panel.active = place === kind - TreasureBox));
    this.later.node.active = kind !== TreasureBox;
  }
  private showSpoils(spoils: Reward[]) {
    this.lyReward.data = spoils;
    this.nothing.active = !spoils.length;
  }

  /** on the march the challenge itself is dealt with, from the list what was kept of it */
  private answer(param: string, team: number[] = []) {
    const { id, type } = this.challenge;
    const decision = this.isManual
      ? campaign().onCommitPointEvent(id, param)
      : campaign().beginChallenge(campaign().isAuto, false, id, type, this.choice, team);
    // If no request was made, decision stays undefined: openBox then closes the view, and choose
    // lets the player try again.
    this.decision = decision?.answered(this.onOutcome, this) as Request | undefined;
  }
  /** the server has yet to tell what came of it */
  private get isDecided() {
    return this.decision?.isOver === false;
  }
  /** A chest is the player's as soon as he sees it. One that the server keeps shut isn't shown open. */
  private openBox() {
    // What the config promises is shown first; onOutcome replaces it if the reply names goods.
    this.showSpoils(getRewards(this.challenge.item_ids, this.challenge.item_nums));
    this.answer('');
    if (this.decision) this.decision.failed(this.close, this);
    else this.close();
  }
  private choose(option: number) {
    if (this.isDecided) return;
    // Must be set before answer, which passes it on during the march. onOutcome reads it again to
    // pick the text.
    this.choice = option;
    this.answer(`${option}`);
  }
  /** what comes from the list stays there */
  private onLaterDo() {
    const { id, type } = this.challenge;
    // True stands where answer passes isAuto, so the adventure is kept as on the automatic march.
    if (!this.isManual) campaign().beginChallenge(true, false, id, type, 0, this.errand.team);
    this.leave();
  }

  private onOutcome({ itemId, itemNum, employeeResult }: Reply) {
    // For a choice the first option is 0, so !0 is true and result1Desc is told; option 1 leads to
    // result2Desc. An errand goes by employeeResult instead.
    const { type } = this.challenge,
      { result1Desc, result2Desc } = this.story,
      wentWell = type === Choice ? !this.choice : employeeResult;
    this.isTold = true;
    this.spoils = getRewards(itemId.join('|'), itemNum.join('|'));
    if (type !== TreasureBox) this.lbDesc.text = wentWell ? result1Desc : result2Desc;
    // A chest with an empty reply keeps the goods that openBox showed. The other kinds show even
    // an empty result, which turns on the nothing node.
    if (this.spoils.length || type !== TreasureBox) this.showSpoils(this.spoils);
    if (itemId.includes(CCYID.Prestige)) EventMgr.raiseEvent(GameEvent.PRESTIGE_ANIM);
    // The chest's panel also closes a choice or an errand, and showing it hides the later button.
    this.show(TreasureBox);
  }
  private onBtnGet() {
    if (this.spoils.length) presently(UIID.UIRewardTip, { reward: this.spoils });
    this.leave();
  }
}
