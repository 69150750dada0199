import type { LotteryWish } from '../config/rows';
import type { ChatLine } from '../data/chat/ChatLine';
import type { Prize } from '../data/employeeLottery/EmployeeLotteryModel';
import type { ServerGroupVo } from '../data/login/ServerGroupVo';
import type { ChancePack } from '../data/pay/ChanceGiftBagModel';
import type { RankList } from '../data/rank/RankModel';
import type { ChatInterfaceType } from '../names/enums';
import type { AbstractData, MessageId } from '../proto/Base/AbstractData';
import type { FriendGetFriendListOkPro } from '../proto/friend';
import type { PayTab } from '../view/pay/PayPrivilegeView';
import type { Choice } from '../view/Weiguozi/candidates';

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
    'BOOK_SELECTED',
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
    'GRID_DATA_CHANGE',
    'CHAPTER_INFO_UPDATE',
    'CHALLENGE_SELECT_DIZI',
    'CHALLENGE_AUTO_GOTO',
    'PLAYER_LAVEL_UPDATE',
    'SELECTED_TAIL_NAME',
    'SELECTED_HEAD_FRAME',
    'PLOT_FINISH',
    'Red_Dot_Message_Update',
    'RECEIVE_MESSAGE',
    'RECEIVE_NOTICE',
    'RECEIVE_ALL_MESSAGES',
    'EMOJI_SELES',
    'LIMITED_DATA',
    'ACTIVITY_SHOW_UPDATE',
    'FUNCTION_SHOW_UPDATE',
    'GUIDE_CHECK',
    'GUIDE_CHECK_ONCE',
    'TASK_UP',
    'GUIDE_PLOT_OVER',
    'INTERFACE_TO_REFRES',
    'GETSHOUCHONG_DATA',
    'SEVENDAYS_LOGIN_DATA',
    'GET_SOCIATY_INFO',
    'SOCIATY_INFO_INIT',
    'QUIT_SOCIATY',
    'UPDATE_SOCIATY_SKILL',
    'MOUNTAINS_SELECTED',
    'SIGNIN_DATA_INITIALIZE_SUCCEED',
    'ZERODOLLARSBUY_DATA_INIT_SUCCEED',
    'ALLIANCE_LIST_DATA',
    'PLAYER_LINEUP_DATA',
    'BLACKLIST_DATA_SUCCEED',
    'BLACKLIST_UPDATE',
    'FRIENDLIST_DATA_SUCCEED',
    'GET_FRIENDLIST_DATA',
    'COLSE_LOTT_ANIM',
    'WX_SHARE_UPDATE',
    'GETPLAYPREVIEWINFO_SUCCEED',
    'REFRESH_CURREBCY_ICON',
    'COLSE_MAP_UPGRADE',
    'GENERALS_APPOINT_SELECTED',
    'EXAMINE_PLAYER_DATA',
    'SKILL_SHOW_FINISH',
    'GENERALS_GODOWN',
    'GENERALS_MARTIAL_SELECTED',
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
    'WEIGUOZHI_SELECTED',
    'BATTLE_GENERALS',
    'UPDATE_LOTTERY_AWARD',
    'SHOW_LOTTERY_AWARD',
    'FIGHT_FINISH',
    'BATTLE_END',
    'CLICK_DECORARION',
    'PLAY_DISCIPLE_EFFECT',
    'VIP_VIEW_SKIP',
    'VIP_DATA_UPDATE',
    'UPDATE_COPY',
    'THENEXT_LEVEL',
    'OPTIONAL_SELECTNUM',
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
    'CLOST_ACTVITYPREVEIW',
    'HIDE_HAND',
    'CHOSE_PARTNER',
    'ADDITION_PARTNER',
    'SHOW_BG_PASS',
    'PARTY_OVER',
    'ACTIVITY_TASK_CONTENTCHANGE',
    'UPDATE_PRESTIGE',
    'START_PRESTIGE',
    'CLOSE_PRESTIGE',
    'SHOW_EFFECT_PRESTIGE',
    'UPDATE_DATA_TASKGIVING',
    'CLICK_WISH',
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
  /** the number of a choice in a box, and how many of it */
  OPTIONAL_SELECTNUM: { index: number; num: number };
  /** the book's id */
  BOOK_SELECTED: number;
  CHALLENGE_SELECT_DIZI: { discipleId: number; idx: number };
  ALLIANCE_LIST_DATA: RankList;
  FRIENDLIST_DATA_SUCCEED: FriendGetFriendListOkPro;
  RECEIVE_NOTICE: ChatLine;
  RECEIVE_ALL_MESSAGES: ChatInterfaceType;
  /** the emoji's id */
  EMOJI_SELES: string;
  /** the newest pack, none when only the list has changed */
  LIMITED_DATA: ChancePack | undefined;
  VIP_VIEW_SKIP: PayTab;
  UPDATE_LOTTERY_AWARD: Prize[];
  CLICK_WISH: LotteryWish;
  /** who is sent into battle, or comes back */
  BATTLE_GENERALS: Choice;
  /** whether the player has won, if it was his fight */
  FIGHT_FINISH: boolean | undefined;
  /** true: the column of carts stands still; false: it goes on */
  STOP_DART_ANIM: boolean;
  /** the mine's id */
  MOUNTAINS_SELECTED: number;
  /** the mount's id */
  MOUNT_UPDATE_EMPLOYEE: number;
  /** the decoration's id */
  CLICK_DECORARION: number;
  // a row's place in its list
  CHOSE_PARTNER: number;
  EXAMINE_PLAYER_DATA: number;
  GENERALS_APPOINT_SELECTED: number;
  GENERALS_GODOWN: number;
  GENERALS_MARTIAL_SELECTED: number;
  SELECTED_HEAD_FRAME: number;
  SELECTED_TAIL_NAME: number;
  WEIGUOZHI_SELECTED: number;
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
