/*
 * Lists helpers in five slots with their total strength, and lets the player send or withdraw
 * them. The same screen serves one place and a roster of many places; the length of placeId
 * decides which. The slots are drawn from args: ask() fetches fresh data, the answers overwrite
 * fields of args, and initialize() then redraws. Sending and withdrawing go to the model and come
 * back through onHelped.
 */
import { Label, ref } from '@engine';
import { helperOf, mines } from '../../data/dragonVenture/DragonVentureModel';
import { player } from '../../data/player/PlayerInfoModel';
import { HelpOperation, Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PvpGetPvpPlaceInfoOkPro, PvpGetPvpTeamListOkPro, PvpHelpPvpPlaceOkPro } from '../../proto/pvp';
import { ask } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { AssistSlot } from './AssistSlot';
import { ownHelpers } from './OwnContingent';

interface Args {
  helperInfos: string[];
  /** who holds the place; the player himself for his own generals at the places of others */
  playerId: number;
  consortiaId: number;
  /** one place, or the place of each slot */
  placeId: number[];
  /** the holder's generals there: nobody fights beside himself */
  team?: number[];
}
const SLOTS = 5;

/** Generals of a union who help at a place, or those of the player who help at the places of others. */
export class AssistZenWarrior extends UIView {
  private lab_combat = ref(Label);
  private listRivalDisciple = ref(TsLayout);
  private args!: Args;

  onOpen(below: UIID | 0, args: Args) {
    this.args = args;
    this.listRivalDisciple.renderEvent = (node, text: string, slot) => {
      const row = node.get(AssistSlot)!;
      // On the player's own screen each helper can be taken away, elsewhere just the one he sent
      // himself.
      row.show(text, this.isOwn || helperOf(text).lord === this.me.playerId, this.mayHelp);
      row.onAdd = () => this.click_help(slot);
      row.onRemove = () => this.click_demount(slot);
    };
    this.initialize();
  }
  /**
   * Inside the class this.ask() means this method, while a plain ask() is the imported question to
   * the player.
   */
  ask() {
    if (this.isRoster) mines().onGetPvpTeamList()?.answered(this.onTeams, this);
    else mines().askForPlace(this.args.placeId[0]!)?.answered(this.onPlace, this);
  }
  private get me() {
    return player().playerInfo;
  }
  private get isOwn() {
    return this.args.playerId === this.me.playerId;
  }
  /** an ally sends one of his generals to each place */
  private get mayHelp() {
    const { consortiaId, playerId } = this.me,
      isThere = this.args.helperInfos.some(text => helperOf(text).lord === playerId);
    // Without the test for more than 0, two ids of 0 would match and pass for one union.
    return !this.isOwn && consortiaId > 0 && consortiaId === this.args.consortiaId && !isThere;
  }
  /** it shows the player's generals at many places, not those at one */
  private get isRoster() {
    return this.args.placeId.length > 1;
  }
  private placeOf(slot: number) {
    // For placeId [7, 9] slot 1 means place 9; for [7] each slot means place 7.
    return this.isRoster ? this.args.placeId[slot]! : this.args.placeId[0]!;
  }
  private initialize() {
    // A roster keeps its gaps, because a slot's index must still find its place in placeId; at a
    // single place the helpers close up. If the middle one of three texts is empty, the others
    // fill slots 0 and 2 in a roster, but 0 and 1 otherwise.
    const texts = this.args.helperInfos.filter(Boolean),
      shown = this.isRoster ? this.args.helperInfos : texts,
      combat = texts.reduce((sum, text) => sum + helperOf(text).combat, 0);
    this.lab_combat.text = `${combat}`;
    this.listRivalDisciple.data = Array.from({ length: SLOTS }, (_, slot) => shown[slot] ?? '');
  }

  private click_demount(slot: number) {
    const { id } = helperOf(this.listRivalDisciple.data[slot]),
      withdraw = () =>
        mines().onHelpPvpPlace(HelpOperation.Withdraw, this.placeOf(slot), id)?.answered(this.onHelped, this);
    // Withdrawing from somebody else's place is sent at once; on the player's own screen he is
    // asked first.
    if (!this.isOwn) return withdraw();
    ask(Phrase.WithdrawHelpers, { left: withdraw });
  }
  private click_help(slot: number) {
    const { mining, helping } = mines().busy;
    if (!this.mayHelp) return;
    const send = (id: number) =>
      mines().onHelpPvpPlace(HelpOperation.Send, this.placeOf(slot), id)?.answered(this.onHelped, this);
    const there = this.args.helperInfos.filter(Boolean).map(text => helperOf(text).id);
    uiManager.open(UIID.UIChallengeSendDiziList, [
      [...(this.args.team ?? []), ...there],
      slot,
      mining,
      [],
      undefined,
      helping,
      send,
    ]);
  }

  private onHelped({ helpInfos }: PvpHelpPvpPlaceOkPro) {
    mines().onGetPvpAreaInfo();
    // The answer brings a single list of helpers, which cannot refill a roster of several places,
    // so the roster is fetched anew.
    if (this.isRoster) return this.ask();
    this.args.helperInfos = helpInfos;
    this.initialize();
  }
  private onPlace({ helperInfos, employeeIds: team }: PvpGetPvpPlaceInfoOkPro) {
    Object.assign(this.args, { helperInfos, team });
    this.initialize();
  }
  private onTeams(list: PvpGetPvpTeamListOkPro) {
    // Helpers and places are replaced together, since a slot finds its place by index.
    Object.assign(this.args, { helperInfos: ownHelpers(list), placeId: list.helpPlaces });
    this.initialize();
  }
}
