import { modelOf } from '../../data/modelOf';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, TALENTS } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  PlayerGetPlayerGeniusInfoOkPro,
  PlayerGetPlayerGeniusInfoPro,
  PlayerResetPlayerGeniusOkPro,
  PlayerResetPlayerGeniusPro,
  PlayerUpPlayerGeniusLevelOkPro,
  PlayerUpPlayerGeniusLevelPro,
} from '../../proto/player';
import { GameEvent } from '../EventConst';

/** The sect's talents, as the server told of them last. */
export class TalentVo {
  currGeniusId: number[] = [];
  /** side by side with the talents */
  currGeniusLevel: number[] = [];
  /** points that can still be given */
  geniusNum = 0;

  levelOf(id: number) {
    return this.currGeniusLevel[this.currGeniusId.indexOf(id)] ?? 0;
  }
  decode({ currGeniusId, currGeniusLevel, geniusNum }: PlayerGetPlayerGeniusInfoOkPro) {
    Object.assign(this, { currGeniusId, currGeniusLevel, geniusNum });
  }
}

/** What the sect is gifted with. The server keeps it and decides every change. */
export class TalentModel {
  readonly talents = new TalentVo();
  /** all there are, those of the sword, and those of the scroll */
  readonly rows = TALENTS;
  readonly martial = TALENTS.filter(({ type }) => type === 1);
  readonly civil = TALENTS.filter(({ type }) => type === 2);

  constructor() {
    receive(PlayerGetPlayerGeniusInfoOkPro, this.take, this);
    for (const changed of [PlayerUpPlayerGeniusLevelOkPro, PlayerResetPlayerGeniusOkPro])
      receive(changed, this.PLAYER_GetPlayerGeniusInfo, this);
  }
  PLAYER_GetPlayerGeniusInfo() {
    return send(PlayerGetPlayerGeniusInfoPro);
  }
  PlayerUpPlayerGeniusLevelPro(geniusId: string[], upLevel: string[]) {
    return send(PlayerUpPlayerGeniusLevelPro, { geniusId, upLevel });
  }
  PlayerResetPlayerGeniusPro() {
    return send(PlayerResetPlayerGeniusPro);
  }
  isHaveGeniusNum() {
    return this.talents.geniusNum;
  }

  private take(info: PlayerGetPlayerGeniusInfoOkPro) {
    this.talents.decode(info);
    RedDotControl.interest.opeRedDot(redDotType.PopeDoorTalent, info.geniusNum > 0);
    EventMgr.raiseEvent(GameEvent.TALEN_UPDATE);
  }
}

export const talents = modelOf(TalentModel);
