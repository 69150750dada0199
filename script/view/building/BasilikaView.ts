/*
 * Fills one panel about the player in two steps and opens the screens behind the entry buttons. On
 * opening it writes what the client already holds: name, id and official rank. Then ask requests
 * the rest, and onInfo writes it when the answer comes. The two calls of fill use different keys,
 * so neither overwrites the other's fields.
 */
import { Button, fill, Node, ref, refs } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { basilika } from '../../data/building/BasilikaModel';
import { player } from '../../data/player/PlayerInfoModel';
import { ArchitectureID, redDotType, RedPointCorner, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { BuildingGetBuildingKingInfoOkPro } from '../../proto/building';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { addRedDot } from '../../ui/redPoints';
import { currencyConvert } from '../../utils/format';

const NONE = '暂无',
  /** where each way into the city's affairs leads */
  WAYS: Record<string, [screen: UIID, args?: object]> = {
    economy: [UIID.UIBasilikaManorView, { type: 0 }],
    resource: [UIID.UIBasilikaManorView, { type: 1 }],
    manor: [UIID.UIBasilikaManorView, { type: 2 }],
    officials: [UIID.UIGeneralsAppointView, { architectureId: ArchitectureID.Basilika }],
    yield: [UIID.UIBasilikaStatsView],
  };

/** The King hall: how the player stands, and the ways to all that the city is run by. */
export class BasilikaView extends UIView {
  rules = RuleExplain.KingExplain;
  private playerInfo = ref(Node);
  private entries = refs(Button);

  init() {
    // The node's name must be a key of WAYS: for another name the lookup gives undefined, and
    // spreading that throws on the tap.
    for (const entry of this.entries) entry.onTap = () => uiManager.open(...WAYS[entry.node.name]!);
    addRedDot(this.node.find('entries/resource'), redDotType.Resource, RedPointCorner.RightUp);
    addRedDot(this.node.find('entries/officials'), redDotType.OfficialAppointment, RedPointCorner.RightUp);
  }
  onOpen(below: UIID | 0) {
    const { playerName, playerId, playerLevel } = player().playerInfo;
    fill(this.playerInfo, {
      name: playerName,
      id: `${playerId}`,
      official: ConfigHelper.getPlayerLevelConfig(playerLevel)?.name ?? NONE,
    });
  }
  ask() {
    basilika().ontGetBuildingKingInfo()?.answered(this.onInfo, this);
  }
  private onInfo({
    consortiaName,
    consortiaPosition,
    contendRank,
    mineNum,
    income,
  }: BuildingGetBuildingKingInfoOkPro) {
    // A position of 0 stands for no group, so the name in the answer is then passed over. Job and
    // knighthood fall back to NONE when there is no config row for their number.
    fill(this.playerInfo, {
      group: consortiaPosition ? consortiaName : NONE,
      job: ConfigHelper.getConsortiaPosition(consortiaPosition)?.name ?? NONE,
      knighthood: ConfigHelper.getContendConfig(contendRank)?.name ?? NONE,
      manor: `${mineNum}`,
      yield: `${currencyConvert(income)}/秒`,
    });
  }
}
