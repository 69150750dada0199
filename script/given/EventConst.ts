import type { LotteryWish } from '../config/rows';
import type { Reward } from '../data/bag/goods';
import { GameEvent as used, named } from '../events/EventConst';
import type { Choice } from '../view/Weiguozi/candidates';

const more = named(
  'GET_BAG_ITEMS',
  'REFRESH_UI',
  'RETURN_DISCIPLE',
  'UPSTAR_COLSE',
  'STUDY_COLSE',
  'TREASURE_INIT',
  'PET_SWITCH',
  'OPEN_DIZI_LIST',
  'ADD_DIS_CLICK',
  'DELETE_SPIRITUAL_HERBS',
  'CHALLENGE_RUN',
  'CHALLENGE_BATTLE_OVER',
  'USE_DRUG_SEND',
  'DANLU_DATA_UPDATE',
  'DANFANG_DATA_UPDATE',
  'DANLU_CLICK',
  'DANFANG_CLICK',
  'REWARD_TIP_CLOSE',
  'UPDATE_MINE_PRO_ONCE',
  'SELECTED_TEMPER',
  'CILCK_TEMPER_EVENT',
  'CILCK_BOUNDARY_EVENT',
  'EASILIKA_EVENT',
  'ESECRET_END',
  'PLANT_BOTANY',
  'PURCHASE_SEED',
  'UPDATE_BOOK_LEVEL',
  'CILCK_RAYJADE',
  'RAYJADE_SDK',
  'RECEIVE_BOX_UPDATE',
  'WEAPON_REFRESH',
  'UODETE_GAME_NOTICE',
  'COLSE_SIGNINTIP',
  'SHOW_FIRSTCHARGE',
  'OPEN_GOLDUNION',
  'MEMBER_INDEX',
  'GET_SOCIATY_SKILL_INFO',
  'SOSIATY_COPY_SELECTED',
  'SOWRDS_VIEW_UPDATE',
  'SOWRDS_VIEW_GET',
  'cancelAutoMj',
  'mjEvenUpdate',
  'BUYER_UPDATE',
  'BUYER_SEARCH_UPDATE',
  'SELECT_DAYS',
  'PARTNERINFOOK',
  'ISNEWCOUPLE',
  'LUCK_UPDATE',
  'GETMARRIED',
  'FAR_FRIEND_UP',
  'FAR_VIST_UP',
  'MOVE_UPDATE',
  'SOCIATYCOMBAT_INFO_INIT',
  'SOCIATYPLYCE_INFO_INIT',
  'SOCIATYCOMBAT_SELECTED',
  'SOCIATYRANKING_INFO_INIT',
  'SOCIATYCONSORTIAHISTOTY_INFO_INIT',
  'SOCIATYCONSORTIARECORD_INFO_INIT',
  'MOUNT_COMPUND_SELECTED',
  'MOUNT_ROWEI_SELECTED',
  'UPDATE_Character',
  'CLOS_MANAGETOGGLE_CONTAINER',
  'SHOW_SGZ_COUNT',
  'SHOW_SGZ_SWEEP',
  'NATIONAL_MINE_GRAB_ANIMATION',
  'Basilika_INFO_UPDATE',
  'CANCEL_RECHARGE',
  'ACQUIRE_BOX',
  'FUNCTION_SELECTED',
  'REFRESH_DART_CAR',
  'REFRESH_LEVELPACK',
  'CLOSE_CHALLENGEINSTANCE_UI',
  'SHOW_LEVELUP',
  'BUY_ITEM',
  'CHOSE_RESOURCES',
  'UPDATE_EMPLOYYDATA',
  'PET_ITEM_CLICK',
  'GUIDE_POS_UPDATA',
  'SINGLE_BUY',
  'TALEN_UPDATE',
  'GRID_DATA_CHANGE',
  'GUIDE_CHECK_ONCE',
  'PLAYER_LINEUP_DATA',
  'PLAY_DISCIPLE_EFFECT',
  'CLOST_ACTVITYPREVEIW',
);
/** The events of the game with those that it does without. Some are raised by screens without a road, or by nobody. */
export const GameEvent = {
  ...used,
  ...more,
  ...named(
    'USE_ITEMS',
    'PARTNER_SKIN_UPDATE',
    'WEAPON_BATCH',
    'FIGHT_FINISH',
    'BOOK_SELECTED',
    'MOUNTAINS_SELECTED',
    'CLICK_DECORARION',
    'CLICK_WISH',
    'EMOJI_SELES',
    'OPTIONAL_SELECTNUM',
    'BATTLE_GENERALS',
    'CHOSE_PARTNER',
    'EXAMINE_PLAYER_DATA',
    'GENERALS_APPOINT_SELECTED',
    'GENERALS_GODOWN',
    'GENERALS_MARTIAL_SELECTED',
    'SELECTED_HEAD_FRAME',
    'SELECTED_TAIL_NAME',
    'WEIGUOZHI_SELECTED',
  ),
  /** the same event as PET_ITEM_CLICK */
  PET_INFO_CLICK: 'PET_ITEM_CLICK',
} as const;

declare module '../events/EventConst' {
  interface Values extends Record<keyof typeof more, void> {
    'audio/music-switch-open': void;
    /** a box of the campaign can be opened, or was */
    MAIN_CHALLENGE_BOX: void;
    /** the aptitude of treasures that were taken apart */
    WEAPON_BATCH: number;
    /** the pill that raises a disciple's aptitude */
    USE_ITEMS: Reward;
    /** whether the player has won, if it was his fight */
    FIGHT_FINISH: boolean | undefined;
    /** the book's id */
    BOOK_SELECTED: number;
    /** the area's id */
    MOUNTAINS_SELECTED: number;
    /** the decoration's id */
    CLICK_DECORARION: number;
    CLICK_WISH: LotteryWish;
    /** the emoji's id */
    EMOJI_SELES: string;
    /** the number of a choice in a box, and how many of it */
    OPTIONAL_SELECTNUM: { index: number; num: number };
    /** who is sent into battle, or comes back */
    BATTLE_GENERALS: Choice;
    // a row's place in its list
    CHOSE_PARTNER: number;
    EXAMINE_PLAYER_DATA: number;
    GENERALS_APPOINT_SELECTED: number;
    GENERALS_GODOWN: number;
    GENERALS_MARTIAL_SELECTED: number;
    PARTNER_SKIN_UPDATE: number;
    SELECTED_HEAD_FRAME: number;
    SELECTED_TAIL_NAME: number;
    WEIGUOZHI_SELECTED: number;
  }
}
