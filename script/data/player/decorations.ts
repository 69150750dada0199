import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { DecorationConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { IconAction, redDotType } from '../../names/enums';
import { messageOf, receive } from '../../network/talk';
import { AccountRoleActorLoginOkPro } from '../../proto/account';
import { PlayerGetPlayerDecorationOkPro } from '../../proto/player';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { RedDotControl } from '../redDot/RedDotControl';
import { player } from './PlayerInfoModel';

const DAY = 86_400;
/** What can be worn, in the order in which the server lists it: `type` of a DecorationConfig row is the place from 1. */
export const KINDS = [
  { worn: 'headId', folder: AppConst.headIcon, redDot: redDotType.Head },
  { worn: 'headFrameId', folder: AppConst.headFrameIcon, redDot: redDotType.HeadBox },
  { worn: 'titleId', folder: 'images/icon/title/', redDot: redDotType.Avatar },
  { worn: 'chatFrameId', folder: 'images/icon/chatBubble/', redDot: redDotType.ChatBubble },
] as const;
export const HEAD = 0,
  FRAME = 1,
  TITLE = 2,
  BUBBLE = 3;

const kindOf = ({ type }: DecorationConfig) => KINDS[type - 1]!;
/** the path of a decoration's picture */
export const pictureOfLook = (row: DecorationConfig) => kindOf(row).folder + row.image;
export const isWorn = (row: DecorationConfig) => player().playerInfo[kindOf(row).worn] === row.id;
export const isOwned = ({ id }: DecorationConfig) => player().decorateMap.has(id);
/** when something that the player has ends, in epoch seconds; what stays for ever has no such moment */
export function endOf({ id }: DecorationConfig) {
  const { decorations, expireTimes } = messageOf(PlayerGetPlayerDecorationOkPro);
  return Math.max(0, expireTimes[decorations.indexOf(id)] ?? 0);
}
/** for how long it may be used once it is activated; below 0 for ever */
export const daysOf = ({ duration }: DecorationConfig) => Math.floor(duration / DAY);
/** Puts it on, or activates it first. If that cannot be yet, the player learns what is missing. */
export function useLook(row: DecorationConfig) {
  const { id, active_item, active_item_num } = row;
  if (isOwned(row)) return player().modifyHead(IconAction.Wear, id);
  if (active_item_num > 0 && !hasGood(active_item, active_item_num)) return;
  if (player().onIsActivation(id)) return player().modifyHead(IconAction.Activate, id);
  TipsMgr.showTips('条件未满足');
}
/** the decorations of a kind, as the server listed them last */
export const looksOf = (kind: number) =>
  messageOf(PlayerGetPlayerDecorationOkPro)
    .decorations.map(id => ConfigHelper.getDecorationConfig(id))
    .filter(row => row?.type === kind + 1) as DecorationConfig[];

/** Keeps what the player wears and has, and hints at what he could activate. */
export class HeadAndHeadBoxInfo {
  private static made?: HeadAndHeadBoxInfo;
  static get interest() {
    return (this.made ??= new HeadAndHeadBoxInfo());
  }

  constructor() {
    receive(AccountRoleActorLoginOkPro, () => player().getPlayerDecoration(), this);
    receive(PlayerGetPlayerDecorationOkPro, this.take, this);
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.SetData, this);
  }

  private take({ using, decorations, expireTimes, condition }: PlayerGetPlayerDecorationOkPro) {
    const model = player();
    KINDS.forEach(({ worn }, place) => (model.playerInfo[worn] = using[place] ?? 0));
    model.canActivationMap = new Map(decorations.map((id, place) => [id, !!condition[place]]));
    model.decorateMap = new Set(decorations.filter((_, place) => expireTimes[place]));
    this.SetData();
    EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
  }
  /** lights the kinds of which something can be activated */
  SetData() {
    const free = (ConfigManager.getConfig('DecorationConfig') ?? []).filter(({ id }) =>
      player().onIsActivation(id),
    );
    KINDS.forEach(({ redDot }, kind) =>
      RedDotControl.interest.opeRedDot(
        redDot,
        free.some(({ type }) => type === kind + 1),
      ),
    );
  }
}
