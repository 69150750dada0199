import { clock } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ChildrenConfig } from '../../config/rows';
import { Stage, School } from '../../names/enums';
import { numbersIn } from '../disciple/lists';
import { player } from '../player/PlayerInfoModel';

/** MobilityConfig row: minutes until a child is ready for another lesson */
const REST = 11002;

/** What the server knows of a child. */
export interface ChildrenInfo {
  id: number;
  /** its kind: ChildrenConfig id */
  childrenId: number;
  /** its mother */
  partnerId: number;
  stage: Stage;
  /** empty until it is named */
  name: string;
  exp: number;
  baseIncome: number;
  /** coins a second */
  income: number;
  learn: School;
  /** its bed, while it is underage */
  mobilityIndex: number;
  /** lessons that it is ready for, when for one more, and for how many at most, joined by "|" */
  mobilityInfo: string;
  /** the family it has married into; 0 not married, below 0 stays single */
  otherId: number;
  otherName: string;
  otherChildrenId: number;
  marryTime: number;
  /** when its proposal is answered or lapses, or 0 */
  applyTime: number;
}

/** A child of any player, as lists, head cells and requests name it. */
export interface ChildRef {
  id: number;
  childrenId: number;
  playerId: number;
  name?: string;
}

/** steps of growing up: the marks on the growth bar at which they begin, and the ends of their pictures' names */
const AGES = [
  { mark: -1, picture: '_toddler' },
  { mark: 2, picture: '_child' },
  { mark: 4, picture: '_youth' },
  { mark: 6, picture: '' },
];

/** One of the player's children. It stays the same record, whatever becomes of the child. */
export class ChildrenVO {
  constructor(
    readonly config: ChildrenConfig,
    readonly data: ChildrenInfo,
  ) {}

  get isGrown() {
    return this.data.exp >= this.config.exp;
  }
  /** 0 a toddler, 3 grown */
  get age() {
    const marks = numbersIn(this.config.grow_stage);
    return AGES.findLastIndex(({ mark }) => mark < 0 || this.data.exp >= marks[mark]!);
  }
  /** the name of its pictures at this age */
  get picture() {
    return this.config.head_icon + AGES[this.age]!.picture;
  }
  /** what a lesson costs */
  get cost() {
    return lessonCost(this.data.learn);
  }
  /** Lessons that it is ready for by now, the most, and when it will be ready for one more; 0 if it is rested. */
  get vitality() {
    const [known, next, most] = numbersIn(this.data.mobilityInfo) as [number, number, number],
      interval = 60 * ConfigHelper.getMobilityConfig(REST)!.recovery,
      rested = next > 0 ? Math.max(0, Math.floor((clock.now() / 1000 - next) / interval) + 1) : 0,
      ready = Math.max(known, Math.min(most, known + rested));
    return { ready, most, next: ready < most ? next + rested * interval : 0 };
  }
}

/** Coins for a lesson. Teachers ask more of a greater sect. */
export function lessonCost(school: School) {
  const { private_learn_cost, public_learn_cost } = ConfigHelper.getPlayerLevelConfig(
    player().playerInfo.playerLevel,
  )!;
  return { [School.Private]: private_learn_cost, [School.Public]: public_learn_cost }[school as number] ?? 0;
}
