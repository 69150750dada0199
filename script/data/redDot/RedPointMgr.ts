/** Names of red points. */
export const RedPointConst = {
  MAIN_CHALLENGE: 'MAIN_CHALLENGE',
  /** Goes on with the id of a chest's place. Without it, the event that tells of a change. */
  MAIN_CHALLENGE_BOX: 'MAIN_CHALLENGE_BOX',
} as const;

interface RedPoint {
  pointName: string;
  pointFlag: boolean;
  pointParent?: RedPoint;
  pointChildren: RedPoint[];
  pointChangeFunc?: () => void;
}
const checkChild = (point: RedPoint) => point.pointChildren.some(child => child.pointFlag);

/** Red points that a feature makes by itself, by name. A point with others below it follows them. */
class RedPointManager {
  private points = new Map<string, RedPoint>();

  /** Adds a point, unless its name is taken or there is no such parent. `onChange` is told of each change of its flag. */
  addRedPoint(name: string, parentName?: string, onChange?: () => void) {
    const parent = parentName === undefined ? undefined : this.points.get(parentName);
    if (this.points.has(name)) return void console.log(`point named ${name} already exist!`);
    if (parentName !== undefined && !parent)
      return void console.log(`point named ${parentName} does not exist!`);
    const point: RedPoint = {
      pointName: name,
      pointFlag: false,
      pointParent: parent,
      pointChildren: [],
      pointChangeFunc: onChange,
    };
    this.points.set(name, point);
    if (parent) {
      parent.pointChildren.push(point);
      parent.pointFlag = checkChild(parent);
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
    if (parent) this.setRedPointFlagByName(parent.pointName, checkChild(parent));
    pointChangeFunc?.();
  }
}

export const RedPointMgr = new RedPointManager();
