import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, Tunable } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ContendChallengeEnemyPro,
  ContendGetContendInfoOkPro,
  ContendGetContendInfoPro,
  ContendGetContendRecordListPro,
  ContendReceiveContendIncomePro,
  ContendRefreshEnemyListPro,
} from '../../proto/contend';
import { TradeBuyCountOkPro } from '../../proto/trade';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

const MINUTE = 60;

/** The ladder of posts: who beats others climbs, and each post pays a salary. */
export class OfficialdomModel {
  /** the last that the server said of the player's post; nothing before that */
  contendListInfo?: ContendGetContendInfoOkPro;

  constructor() {
    receive(
      ContendGetContendInfoOkPro,
      info => {
        this.contendListInfo = info;
        const isFull = info.remainTime >= this.getMaxSalaryReceiveTime();
        RedDotControl.interest.opeRedDot(redDotType.Officialdom, isFull);
        EventMgr.raiseEvent(GameEvent.EXIT_CONSOTTIA_COMPLETE);
      },
      this,
    );
    receive(TradeBuyCountOkPro, this.onGetContendInfo, this);
  }

  onGetContendInfo() {
    return send(ContendGetContendInfoPro);
  }
  onRefreshEnemyList(stage: number) {
    return send(ContendRefreshEnemyListPro, { stage });
  }
  onChallengeEnemy(stage: number, rank: number) {
    return send(ContendChallengeEnemyPro, { stage, rank });
  }
  onGetContendRecordList() {
    return send(ContendGetContendRecordListPro);
  }
  onReceiveContendIncome() {
    return send(ContendReceiveContendIncomePro)?.answered(this.onGetContendInfo, this);
  }

  /** goes at others that are left, and the most that there can be */
  getPropsNum() {
    return this.contendListInfo?.mobilityInfo[0] ?? 0;
  }
  getPropsMaxNum() {
    return this.contendListInfo?.mobilityInfo[2] ?? 0;
  }
  getMaxSalaryReceiveTime() {
    return MINUTE * Number(ConfigHelper.getDispersionConfig(Tunable.SalaryMinutes)?.value1);
  }

  /** Posts up to his own are open, and the next one to the best of his own. */
  isOpen(post: number) {
    const { stage, rank } = this.contendListInfo ?? { stage: 1, rank: -1 },
      isNext = rank > 0 && rank <= ConfigHelper.getContendConfig(stage)!.promote;
    return post <= stage || (post === stage + 1 && isNext);
  }
}
export const officialdom = modelOf(OfficialdomModel);
