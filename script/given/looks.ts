import { UIID } from '../names/UIID';
// Kinds and pictures that others may ask for by name, and the game does without.

export const BigQualityLevel = [
  'tj_kongk',
  'color_0_101',
  'color_0_111',
  'color_0_121',
  'color_0_131',
  'color_0_141',
];

export const zbLevelIcon = ['ls_xmgm_wu', 'ls_xmgm_wm', 'ls_xmgm_ws'];

/** Badges by a child's quality - 1. */
export const QualityChildren = [
  'pj_py',
  'pj_hp',
  'pj_jl',
  'pj_jm',
  'pj_cm',
  'pj_rz',
  'pj_bf',
  'pj_tc',
  'pj_qc',
  'pj_gc',
  'pj_st',
];

const FROM_SHOP = {
  title: '获取途径',
  text: `可前往<on click=open param=${UIID.UIMarket}><u>宗门商店</u></on>购买`,
};
/** Where goods of some kinds come from. */
export const ItemTypeName: Record<number, typeof FROM_SHOP> = {
  41: FROM_SHOP,
  95: FROM_SHOP,
  73: FROM_SHOP,
  42: FROM_SHOP,
  101: FROM_SHOP,
};
