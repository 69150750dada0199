import type { Reward } from '../data/bag/goods';
import { GameEvent as used, named } from '../events/EventConst';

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
);
/** The events of the game with those that only screens without a road raise, or nobody. */
export const GameEvent = {
  ...used,
  ...more,
  ...named('USE_ITEMS', 'PARTNER_SKIN_UPDATE', 'WEAPON_BATCH'),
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
    /** a row's place in its list */
    PARTNER_SKIN_UPDATE: number;
  }
}
