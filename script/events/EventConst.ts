import type { ChatLine } from '../data/chat/ChatLine';
import type { Prize } from '../data/employeeLottery/EmployeeLotteryModel';
import type { ServerGroupVo } from '../data/login/ServerGroupVo';
import type { ChancePack } from '../data/pay/ChanceGiftBagModel';
import type { RankList } from '../data/rank/RankModel';
import type { ChatInterfaceType } from '../names/enums';
import type { AbstractData, MessageId } from '../proto/Base/AbstractData';
import type { FriendGetFriendListOkPro } from '../proto/friend';
import type { PayTab } from '../view/pay/PayPrivilegeView';

/** Each name is its own value, so that an event reads the same in code and log. */
export const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Key in Name]: Key };

/** What the parts of the game tell each other on the event bus, besides the server's messages. */
export const GameEvent = {
  ...named(
    'HOTUPDATE_SUCCESS',
    'CONFIG_SUCCESS',
    'LOGIN_SUCCESS',
    'SERVER_LIST',
    'UPDATE_BAG',
    'EMPLOY_DATA_UPDATE',
    'CCY_CHANGE',
    'ITEM_CHANGE',
    'TREASURE_UPDATE',
    'TREASURE_ALL_UPDATE',
    'TREASURE_SUIT_UPDATE',
    'PET_UPDATE',
    'PLAYER_INFO_UPDATE',
    'BUILDING_INFO_UPDATE',
    'UPDATE_CITY',
    'MINEINFO_INFO_UPDATE',
    'CHAPTER_INFO_UPDATE',
    'CHALLENGE_SELECT_DIZI',
    'CHALLENGE_AUTO_GOTO',
    'PLAYER_LAVEL_UPDATE',
    'PLOT_FINISH',
    'Red_Dot_Message_Update',
    'RECEIVE_MESSAGE',
    'RECEIVE_NOTICE',
    'RECEIVE_ALL_MESSAGES',
    'LIMITED_DATA',
    'ACTIVITY_SHOW_UPDATE',
    'FUNCTION_SHOW_UPDATE',
    'GUIDE_CHECK',
    'TASK_UP',
    'GUIDE_PLOT_OVER',
    'INTERFACE_TO_REFRES',
    'GETSHOUCHONG_DATA',
    'SEVENDAYS_LOGIN_DATA',
    'GET_SOCIATY_INFO',
    'SOCIATY_INFO_INIT',
    'QUIT_SOCIATY',
    'UPDATE_SOCIATY_SKILL',
    'SIGNIN_DATA_INITIALIZE_SUCCEED',
    'ZERODOLLARSBUY_DATA_INIT_SUCCEED',
    'ALLIANCE_LIST_DATA',
    'BLACKLIST_DATA_SUCCEED',
    'BLACKLIST_UPDATE',
    'FRIENDLIST_DATA_SUCCEED',
    'GET_FRIENDLIST_DATA',
    'COLSE_LOTT_ANIM',
    'WX_SHARE_UPDATE',
    'GETPLAYPREVIEWINFO_SUCCEED',
    'REFRESH_CURREBCY_ICON',
    'COLSE_MAP_UPGRADE',
    'SKILL_SHOW_FINISH',
    'GENERALS_MARTIAL_UPDATE',
    'COLSE_MQ_UPGRADE',
    'MOUNT_UPDATE_EMPLOYEE',
    'GetCharacterList',
    'SHOW_SGZ_PROPERTY',
    'SHOW_SGZ_RESULT',
    'SGZ_FIGHTING',
    'UPDATE_SGZ_COUNT',
    'SHOW_SGZ_HISTORY',
    'EXIT_CONSOTTIA_COMPLETE',
    'UPDATE_LOTTERY_AWARD',
    'SHOW_LOTTERY_AWARD',
    'BATTLE_END',
    'VIP_VIEW_SKIP',
    'VIP_DATA_UPDATE',
    'UPDATE_COPY',
    'THENEXT_LEVEL',
    'UPDATE_DART_DATA',
    'STOP_DART_ANIM',
    'LUCKY_LOTTERY',
    'REFRESH_ONLINE',
    'PARTNER_DATA_UPDATE',
    'FEAST_UPDATE',
    'UIPANEL_CLOSE',
    'UIPANEL_OPEN',
    'CHILDREN_DATA_UPDATE',
    'ADULTD_DATA_UPDATE',
    'SHOW_HALL',
    'HIDE_HAND',
    'ADDITION_PARTNER',
    'SHOW_BG_PASS',
    'PARTY_OVER',
    'ACTIVITY_TASK_CONTENTCHANGE',
    'UPDATE_PRESTIGE',
    'START_PRESTIGE',
    'CLOSE_PRESTIGE',
    'SHOW_EFFECT_PRESTIGE',
    'UPDATE_DATA_TASKGIVING',
    'PRESTIGE_ANIM',
  ),
  OPEN_CHALLENGEINSTANCE_UI: 'ADD_CHALLENGEINSTANCE_UI',
} as const;

type Name = (typeof GameEvent)[keyof typeof GameEvent];
/** Every event with its value; those that `Values` doesn't name carry none. */
export type GameEventValues = Record<Exclude<Name, keyof Values>, void> & Values;

/** What events carry. */
export interface Values {
  /** a message of the server, by its id */
  [message: MessageId]: AbstractData;
  /** the answer to a request, nothing if it is lost */
  [request: `request ${number}`]: AbstractData | undefined;
  /** the outcome of a fight has been shown: whether it was won */
  [fight: `fight ${number}`]: boolean | undefined;
  /** an answer of the app around a native build */
  '@event:native/native-callback': void;
  /** the server that the player has picked; none when a fresh list has come */
  SERVER_LIST: ServerGroupVo | undefined;
  /** true when the player has reached a new level */
  FUNCTION_SHOW_UPDATE: boolean;
  /** once for each currency whose amount changed */
  CCY_CHANGE: { id: number; offset: number };
  /** once for each item of an update; the offset is 0 */
  ITEM_CHANGE: { id: number; offset: number };
  CHALLENGE_SELECT_DIZI: { discipleId: number; idx: number };
  ALLIANCE_LIST_DATA: RankList;
  FRIENDLIST_DATA_SUCCEED: FriendGetFriendListOkPro;
  RECEIVE_NOTICE: ChatLine;
  RECEIVE_ALL_MESSAGES: ChatInterfaceType;
  /** the newest pack, none when only the list has changed */
  LIMITED_DATA: ChancePack | undefined;
  VIP_VIEW_SKIP: PayTab;
  UPDATE_LOTTERY_AWARD: Prize[];
  /** true: the column of carts stands still; false: it goes on */
  STOP_DART_ANIM: boolean;
  /** the mount's id */
  MOUNT_UPDATE_EMPLOYEE: number;
  ACTIVITY_TASK_CONTENTCHANGE: {
    activityId: number;
    contentId: number[];
    status: number[];
    nowNum: string[];
    needNum: string[];
  };
  /** where on the canvas the reward's effect appears, and how much it gives */
  SHOW_EFFECT_PRESTIGE: { pos: { x: number; y: number }; path: string; num: number };
  /** the screen's id */
  UIPANEL_OPEN: number;
  /** the screen's id */
  UIPANEL_CLOSE: number;
}
