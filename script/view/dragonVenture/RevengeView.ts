/*
 * Asks for the teams of the player whose id came with the opening, and gives the whole reply to
 * the team items, which find their part by slot. onOpen has to store the id before ask reads it; a
 * change reported by a team asks again.
 */
import { refs } from '@engine';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import type { UIID } from '../../names/UIID';
import type { PvpGetPvpTeamListOkPro } from '../../proto/pvp';
import { UIView } from '../../screens/UIView';
import { RivalTeam } from './RivalTeam';

/** Where the teams of an attacker are, so that the player can strike back. */
export class RevengeView extends UIView {
  private teams = refs(RivalTeam);
  private id = 0;

  onOpen(below: UIID | 0, { id }: { id: number }) {
    this.id = id;
    for (const team of this.teams) team.onChanged = () => this.ask();
  }
  ask() {
    this.veilUntil(mines().onGetPvpTeamList(this.id)?.answered(this.initialize, this), ...this.teams);
  }
  private initialize(list: PvpGetPvpTeamListOkPro) {
    this.teams.forEach((team, slot) => team.show(list, slot));
  }
}
