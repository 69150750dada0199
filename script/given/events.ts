// Events that others are promised. The game's own screens hear what they follow.
import { ConfigHelper } from '../config/ConfigHelper';
import { feasts } from '../data/activity/FeastModel';
import { races } from '../data/activity/RaceModel';
import { BattleModel } from '../data/battle/BattleModel';
import { guides } from '../data/guide/GuideModel';
import { lottery } from '../data/lottery/LotteryModel';
import { ranks } from '../data/rank/RankModel';
import { EventMgr } from '../events/EventMgr';
import { messageOf, receive } from '../network/talk';
import {
  ActivitiesGetGoldenEggContentOkPro,
  ActivitiesGetOneDollarContentOkPro,
  ActivitiesGetTimePackListOkPro,
  ActivitiesGetUnlimitedOkPro,
  ActivitiesReceiveActivitiesContentOkPro,
} from '../proto/activities';
import { ActivityGetRankTaskScoreOkPro } from '../proto/activity';
import { CenterGetCenterTopListOkPro } from '../proto/center';
import { GvgPartyReceiveAllOkPro } from '../proto/gvg';
import { PlayerRecordPlayerGuideOkPro } from '../proto/player';
import { PurchasePushPaySuccessOkPro } from '../proto/purchase';
import { TopGetPlayerAllEmployeeInfoOkPro } from '../proto/top';
import { TradeGetGodLotteryInfoOkPro } from '../proto/trade';
import {
  WeaponRandomWeaponOkPro,
  WeaponSelfWeaponOkPro,
  WeaponSelfWeaponPro,
  WeaponUpStarWeaponOkPro,
  WeaponUpWeaponLevelOkPro,
} from '../proto/weapon';
import { GameEvent } from './EventConst';
import { promise } from './promise';

// these keep what they are told, and hear it first
for (const model of [feasts, lottery, races, ranks]) model();

/**
 * Each key is an event to raise, and its list holds what brings it about: game events and ids of
 * server messages, both listened for through EventMgr.
 */
const FOLLOWING = {
  REFRESH_UI: [
    GameEvent.FEAST_UPDATE,
    GvgPartyReceiveAllOkPro.id,
    ActivitiesGetOneDollarContentOkPro.id,
    ActivitiesReceiveActivitiesContentOkPro.id,
    ActivitiesGetUnlimitedOkPro.id,
    ActivitiesGetGoldenEggContentOkPro.id,
    ActivityGetRankTaskScoreOkPro.id,
    CenterGetCenterTopListOkPro.id,
    PurchasePushPaySuccessOkPro.id,
    TradeGetGodLotteryInfoOkPro.id,
  ],
  Basilika_INFO_UPDATE: [GameEvent.BUILDING_INFO_UPDATE],
  PLAYER_LINEUP_DATA: [TopGetPlayerAllEmployeeInfoOkPro.id],
  SHOW_LEVELUP: [WeaponRandomWeaponOkPro.id, WeaponUpWeaponLevelOkPro.id, WeaponUpStarWeaponOkPro.id],
} as const;
// The names are written out again here, so a new row in FOLLOWING needs its name in this list too,
// or it gets no listeners. Values that come with a cause are not passed on.
for (const event of ['REFRESH_UI', 'Basilika_INFO_UPDATE', 'PLAYER_LINEUP_DATA', 'SHOW_LEVELUP'] as const)
  for (const cause of FOLLOWING[event]) EventMgr.addEventListener(cause, () => EventMgr.raiseEvent(event));

// Kept out of FOLLOWING because it depends on the content: a list with newPack set raises no
// refresh.
receive(ActivitiesGetTimePackListOkPro, ({ newPack }) => {
  if (!newPack) EventMgr.raiseEvent(GameEvent.REFRESH_UI);
});
// Only the first TREASURE_UPDATE counts as the start; later ones raise no TREASURE_INIT.
EventMgr.once(GameEvent.TREASURE_UPDATE, () => EventMgr.raiseEvent(GameEvent.TREASURE_INIT));
receive(WeaponSelfWeaponOkPro, () => {
  // The details come from the request, not from the reply. With several weapons, the first one
  // alone decides which aptitude is told.
  const { showItem, weaponIds } = messageOf(WeaponSelfWeaponPro),
    kind = ConfigHelper.getWeaponConfig(weaponIds[0]!);
  if (!showItem && kind) EventMgr.raiseEvent(GameEvent.WEAPON_BATCH, kind.aptitude);
});

// the first question whether a guide may begin
const askForGuide = () => guides().getGuideEnd();
// The function has a name because removing the listener below takes the same one. Once the server
// has answered, GUIDE_CHECK_ONCE asks nothing more.
EventMgr.addEventListener(GameEvent.GUIDE_CHECK_ONCE, askForGuide);
receive(PlayerRecordPlayerGuideOkPro, () =>
  EventMgr.removeEventListener(GameEvent.GUIDE_CHECK_ONCE, askForGuide),
);

/**
 * Taken before promise gives the model a finish of the same name; read later, it could be the one
 * below, which would then call itself without end.
 */
const { finish } = BattleModel.prototype;
promise(BattleModel, {
  finish(hasWon: boolean) {
    // Listeners hear the result before the model's own finish runs, so they find the battle as it
    // was until then.
    EventMgr.raiseEvent(GameEvent.FIGHT_FINISH, hasWon);
    // The method was taken off its prototype, so it needs the model handed to it as this.
    finish.call(this, hasWon);
  },
});
