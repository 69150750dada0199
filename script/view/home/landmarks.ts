// The houses of the town, in the order of its grounds.
import { player } from '../../data/player/PlayerInfoModel';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';

/**
 * One house: its name, the words on it, its picture and where it leads. The guide looks up several
 * houses by these names, such as tavernBtn and horse, so a name changed here must be changed in
 * its table too.
 */
interface Landmark {
  name: string;
  title: string;
  art: string;
  /**
   * A function, so that the screen is chosen when it is called and not when the list is loaded;
   * the alliance depends on that.
   */
  leadsTo: () => [screen: UIID, args?: unknown];
  redDot?: redDotType;
}
/**
 * An id above 0 counts as being in a union and leads to its main view; with 0 the player gets
 * UIUnion instead.
 */
const unionHall = () => (player().playerInfo.consortiaId > 0 ? UIID.UIUnionMainView : UIID.UIUnion);
/** the achievements of the task screen */
const ACHIEVEMENTS = 2;

export const LANDMARKS: Landmark[] = [
  {
    name: 'promotion',
    title: '封侯台',
    art: 'watchtower',
    leadsTo: () => [UIID.UIofficialdomMainView],
    redDot: redDotType.Officialdom,
  },
  {
    name: 'tavernBtn',
    title: '点将台',
    art: 'recruit-camp',
    leadsTo: () => [UIID.UIEmployeeLotteryView],
    redDot: redDotType.PointWillStand,
  },
  {
    name: 'missionHall',
    title: '功课堂',
    art: 'library',
    // The one house that gives its screen an argument, the page to show.
    leadsTo: () => [UIID.UITaskView, ACHIEVEMENTS],
    redDot: redDotType.Task,
  },
  {
    name: 'horse',
    title: '御兽苑',
    art: 'stables',
    leadsTo: () => [UIID.UIMountView],
    redDot: redDotType.HorseTraining,
  },
  {
    name: 'hongYan',
    title: '红颜阁',
    art: 'inn',
    leadsTo: () => [UIID.UIHongYanMainView],
    redDot: redDotType.HongYan,
  },
  {
    name: 'marriage',
    title: '喜堂',
    art: 'bridal',
    leadsTo: () => [UIID.UIMarriageView],
    redDot: redDotType.Marriage,
  },
  {
    name: 'alliance',
    title: '联盟',
    art: 'gate',
    leadsTo: () => [unionHall()],
    redDot: redDotType.Sociaty,
  },
  {
    name: 'offspring',
    title: '育英堂',
    art: 'nursery',
    leadsTo: () => [UIID.UIOffspringMainView],
    redDot: redDotType.Offspring,
  },
  {
    name: 'nationalMine',
    title: '国家矿脉',
    art: 'mine',
    leadsTo: () => [UIID.UIDragonVentureView],
    redDot: redDotType.NationalMine,
  },
  {
    name: 'vault',
    title: '藏珍阁',
    art: 'vault',
    leadsTo: () => [UIID.UITreasureRoom],
    redDot: redDotType.WeaponRelation,
  },
];
