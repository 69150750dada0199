import { refs } from '@engine';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import type { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { PvpGetPvpTeamListOkPro } from '../../proto/pvp';
import { UIView } from '../../ui/UIView';
import { RivalTeam } from './RivalTeam';

/** Where the teams of an attacker are, so that the player can strike back. */
export class RevengeView extends UIView {
  private teams = refs(RivalTeam);
  private playerId = 0;

  onOpen(below: UIID | 0, { id }: { id: number }) {
    this.playerId = id;
    receive(PvpGetPvpTeamListOkPro, this.initialize, this);
    mines().onGetPvpTeamList(id);
  }
  private initialize(list: PvpGetPvpTeamListOkPro) {
    if (list.playerId === this.playerId) this.teams.forEach((team, slot) => team.show(list, slot));
  }
}
