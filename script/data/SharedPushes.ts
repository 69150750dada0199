/*
 * Connects server pushes that belong to no single screen to the code that handles them. One call
 * registers the handlers, then runs through the models that listen for themselves, then starts the
 * followers of grades and names. Item and player updates go straight to imported functions; the
 * rest pass through the small handlers below, which change shared player or red dot state, raise
 * an event or open a window. Two of the pushes end the session and share one path for it.
 */
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { HintType, redDotType } from '../names/enums';
import { UIID } from '../names/UIID';
import { NetNode } from '../network/NetNode';
import { receive } from '../network/talk';
import {
  AccountGetAllRedPointsOkPro,
  AccountRedPointPushPro,
  AccountRoleActorRepeatPro,
} from '../proto/account';
import { ChatPopupMessagePro } from '../proto/chat';
import { ErrorProtocolErrorPro } from '../proto/error';
import {
  PlayerSendOffTimeIncomePro,
  PlayerUpdateItemInfoPro,
  PlayerUpdatePlayerInfoPro,
  PlayerUpdateVipInfoPro,
} from '../proto/player';
import { SystemServerClosePro } from '../proto/system';
import { presently } from '../screens/presently';
import { TipsMgr } from '../screens/TipsMgr';
import { uiManager } from '../screens/UIManager';
import { ccy } from './bag/CCYModel';
import { refreshItems } from './bag/itemPush';
import { bazaar } from './bazaar/BazaarModel';
import { buildings } from './building/BuildingModel';
import { disciples } from './disciple/DiscipleModel';
import { beauties } from './hongyan/HongYanModel';
import { offspring } from './offspring/OffspringModel';
import { chanceGiftBag } from './pay/ChanceGiftBagModel';
import { vipPay } from './pay/VipPayModel';
import { pets } from './pet/PetModel';
import { HeadAndHeadBoxInfo } from './player/decorations';
import { followGrades } from './player/grades';
import { followNames } from './player/names';
import { player } from './player/PlayerInfoModel';
import { updatePlayerInfo } from './player/playerPush';
import { RedDotControl } from './redDot/RedDotControl';
import { treasures } from './treasure/TreasureModel';

/** Models that hear pushes of their own, whether or not a screen has asked for them. The tables are not there yet. */
const HEARING = [
  ccy,
  vipPay,
  chanceGiftBag,
  buildings,
  disciples,
  treasures,
  pets,
  bazaar,
  beauties,
  offspring,
  () => HeadAndHeadBoxInfo.interest,
];

/**
 * What the server may send whatever screen is open, and before any screen has asked for its model. Called before the
 * first connection, so that these handlers run before those of screens.
 */
export function hearSharedPushes() {
  // Several handlers are constants defined further down, so this function may run only after the
  // module has finished loading; an earlier call would throw on the first of them.
  receive(ErrorProtocolErrorPro, showErrorTips);
  receive(PlayerUpdateItemInfoPro, refreshItems);
  receive(PlayerUpdatePlayerInfoPro, updatePlayerInfo);
  receive(PlayerUpdateVipInfoPro, VipLvChange);
  receive(AccountGetAllRedPointsOkPro, GetRedDots);
  receive(AccountRedPointPushPro, GetRedDot);
  receive(PlayerSendOffTimeIncomePro, offTimeIncome);
  receive(ChatPopupMessagePro, popupMessage);
  receive(AccountRoleActorRepeatPro, CrowdOutLine);
  receive(SystemServerClosePro, ServerShutdown);
  // The last entry is wrapped in a function so that `interest` is read here and not while the
  // modules are still loading.
  for (const model of HEARING) model();
  followGrades();
  followNames();
}

const showErrorTips = ({ cause }: ErrorProtocolErrorPro) => TipsMgr.showTips(cause);
const offTimeIncome = (data: PlayerSendOffTimeIncomePro) => presently(UIID.UIOffTimeIncomeView, { data });

/**
 * Both kinds of hint carry the same two button labels, so `id` is what tells the window an
 * ordinary message from the end of a session.
 */
const hint = (id: HintType, content: string) =>
  uiManager.open(UIID.UIHint, { id, content, lab_1: '确定', lab_2: '重新登陆' });

const popupMessage = ({ message }: ChatPopupMessagePro) => hint(HintType.Message, message);

/** The server ends it on purpose: the connection is not restored, and the player can only begin anew. */
function endSession(reason: string) {
  // Cleared before the window opens, so that reconnection is already off while the player reads
  // the reason.
  NetNode.isReconnection = false;
  hint(HintType.Ended, reason);
}

const CrowdOutLine = ({ message }: AccountRoleActorRepeatPro) => endSession(message);
/**
 * The text is fixed here, whereas a repeated login shows the message that came with the push.
 */
const ServerShutdown = () => endSession('服务器正在维护中，具体维护时间及更新内容可留意更新公告');

function GetRedDots({ redPointsId }: AccountGetAllRedPointsOkPro) {
  RedDotControl.interest.redVary(redPointsId);
}
function GetRedDot({ redPointId }: AccountRedPointPushPro) {
  RedDotControl.interest.redOpew(redPointId);
  // Raised after the dot is updated, and just for this one id; the full list in `GetRedDots` does
  // not raise it.
  if (redPointId === redDotType.CanReceive) EventMgr.raiseEvent(GameEvent.GET_FRIENDLIST_DATA);
}

function VipLvChange({ oldVipLevel, vipLevel }: PlayerUpdateVipInfoPro) {
  const { playerInfo } = player();
  // Both fields are set before the event, so its listeners read the new level. Level 0 gives
  // `playerIsVip` false, level 3 gives true.
  playerInfo.playerVipLevel = vipLevel;
  playerInfo.playerIsVip = vipLevel > 0;
  EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
  // The old level has to come from the push, since `playerInfo` already holds the new one.
  presently(UIID.UIVipLVPromote, { oldVipLevel, vipLevel });
}
