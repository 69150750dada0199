/*
 * Lists the players who want to join, to be accepted or refused singly, or refused all together.
 * ask() fetches them when the panel is enabled, after each answered decision and whenever the
 * union's info arrives; onList() then fills people, which the cells and refuseAll() read. It also
 * sets the red dot, so the dot follows the length of this list.
 */
import { Button, Label, List, ref } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { getPlayerInformation, type PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { ConsortiaGetApprovalMemberListOkPro } from '../../proto/consortia';
import { ask, tell } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { Panel } from '../../ui/Panel';
import { playerAvatar } from '../../ui/widgets';

/** Who would like to join. */
export class recruitmentManagement extends Panel {
  private applicants = ref(List);
  private setting = ref(Button);
  private clear = ref(Button);
  private people: PlayerInfoVo[] = [];

  onLoad() {
    // A row keeps to its applicant by his id, as places shift when somebody is accepted or
    // refused.
    this.applicants.idOf = place => this.people[place]!.id;
    this.applicants.onCell = (row, place) => {
      const who = this.people[place]!;
      row.find('head')!.get(playerAvatar)!.value = who;
      row.find('theName')!.get(Label)!.text = who.name;
      row.find('Combat')!.get(Label)!.text = String(who.combat);
      row.find('accept')!.get(Button)!.onTap = () =>
        sociaty().onAllowMember([who.id])?.answered(this.ask, this);
      row.find('refuse')!.get(Button)!.onTap = () =>
        sociaty().onRejectMember([who.id])?.answered(this.ask, this);
    };
    this.setting.onTap = () => uiManager.open(UIID.UIHiredManaged);
    this.clear.onTap = () => this.refuseAll();
  }
  onEnable() {
    // somebody else may knock meanwhile, or be let in by another officer
    EventMgr.addEventListener(GameEvent.SOCIATY_INFO_INIT, this.ask, this);
    this.ask();
  }
  ask() {
    // The request may yield nothing to wait for, and then veilUntil() is given undefined.
    this.veilUntil(sociaty().onGetApprovalMemberList()?.answered(this.onList, this), this.clear);
  }
  private onList({ playerInfoJson }: ConsortiaGetApprovalMemberListOkPro) {
    // An applicant whose info can't be read is dropped. A place in people may thus differ from his
    // place in the answer, so rows and requests must go by people alone.
    this.people = playerInfoJson.flatMap(text => getPlayerInformation(text) ?? []);
    this.applicants.count = this.people.length;
    RedDotControl.interest.opeRedDot(redDotType.SociatyApplyFor, this.people.length > 0);
  }
  private refuseAll() {
    // The ids are taken before the question is put: whoever knocks while it is open hasn't been
    // seen and isn't refused.
    const ids = this.people.map(({ id }) => id);
    if (!ids.length) return tell(Phrase.NobodyApplies);
    // The bare ask() puts the question to the player, while this.ask fetches the list again. The
    // refusal is sent only when the choice under left is made.
    ask(Phrase.RefuseAll, { left: () => sociaty().onRejectMember(ids)?.answered(this.ask, this) });
  }
}
