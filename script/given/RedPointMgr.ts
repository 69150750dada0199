/** Names of red points. */
export const RedPointConst = {
  MAIN_CHALLENGE: 'MAIN_CHALLENGE',
  /** Goes on with the id of a chest's place. Without it, the event that tells of a change. */
  MAIN_CHALLENGE_BOX: 'MAIN_CHALLENGE_BOX',

  // no feature has made these yet
  MINE_ENTRANCE: 'MINE_ENTRANCE',
  MINE_SEND_DISCIPLE_BTN: 'MINE_SEND_DISCIPLE_BTN',
  MINE_SEND_DISCIPLE_SEAT: 'MINE_SEND_DISCIPLE_SEAT',
  MINE_EXPAND_BTN: 'MINE_EXPAND_BTN',
  MEDICINE_ENTRANCE: 'MEDICINE_ENTRANCE',
  MEDICINE_SINGLE_FIELD: 'MEDICINE_SINGLE_FIELD',
  Pole: 'Pole',
  Head_Portrait_BTN: 'Head_Portrait_BTN',
  Head_Portrait: 'Head_Portrait',
  Picture_Frame_BTN: 'Picture_Frame_BTN',
  Picture_Frame: 'Picture_Frame',
  Use_BTN: 'Use_BTN',
  Promote: 'Promote',
  Pay_Tribute: 'Pay_Tribute',
  Disciple: 'Disciple',
  Disciple_L_Star: 'Disciple_L_Star',
  Disciple_Spirit_Animal: 'Disciple_Spirit_Animal',
} as const;

export class RedPointBase {
  pointFlag = false;
  pointChildren: RedPointBase[] = [];

  constructor(
    readonly pointName: string,
    readonly pointParent?: RedPointBase,
    readonly pointChangeFunc?: () => void,
  ) {}

  /** what its flag should be by those below it */
  get checkChild() {
    const { pointChildren } = this;
    return pointChildren.length ? pointChildren.some(child => child.pointFlag) : this.pointFlag;
  }
}

/** Red points that a feature makes by itself, by name. A point with others below it follows them. */
class RedPointManager {
  private points = new Map<string, RedPointBase>();

  /** Adds a point, unless its name is taken or there is no such parent. `onChange` is told of each change of its flag. */
  addRedPoint(name: string, parentName?: string, onChange?: () => void) {
    const parent = parentName === undefined ? undefined : this.points.get(parentName);
    if (this.points.has(name)) return void console.log(`point named ${name} already exist!`);
    if (parentName !== undefined && !parent)
      return void console.log(`point named ${parentName} does not exist!`);
    const point = new RedPointBase(name, parent, onChange);
    this.points.set(name, point);
    if (parent) {
      parent.pointChildren.push(point);
      parent.pointFlag = parent.checkChild;
    }
    return point;
  }
  getRedPointFlagByName(name: string) {
    return this.points.get(name)?.pointFlag ?? false;
  }
  /** The points above follow first. */
  setRedPointFlagByName(name: string, flag: boolean) {
    const point = this.points.get(name);
    if (!point) return console.log(`there is no point named ${name}`);
    if (point.pointFlag === flag) return;
    point.pointFlag = flag;
    const { pointParent: parent, pointChangeFunc } = point;
    if (parent) this.setRedPointFlagByName(parent.pointName, parent.checkChild);
    pointChangeFunc?.();
  }
  /** for developers: all points, into the log */
  showCurPointTree() {
    console.log(this.points);
  }
}

export const RedPointMgr = new RedPointManager();
