import { clock } from '@engine';
import { modelOf } from '../../common/ModelMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ModelEnum } from '../../misc/ConfigModel';

const MINUTE = 60_000,
  DAY = 24 * 60 * MINUTE,
  /** DispersionConfig row with the hours of the day in which mines can be taken */
  WINDOWS = 6;

/** 19:30 as milliseconds since midnight */
function timeCycle(text: string) {
  const [hours, minutes] = text.split(':').map(Number);
  return (hours! * 60 + minutes!) * MINUTE;
}

/** The national mines. They can be taken in three windows of the day, by the player's own clock. */
export class DragonVentureModel {
  private windows?: { start: number; end: number }[];

  get isOccupyMineField() {
    return !!this.now.open;
  }
  /** milliseconds until the open window ends, or else until the next one begins */
  get beginningOrEndTime() {
    const { time, open } = this.now,
      next = this.times.find(({ start }) => start > time) ?? { start: this.times[0]!.start + DAY };
    return (open ? open.end : next.start) - time;
  }

  private get now() {
    const time = clock.local().getTime() % DAY;
    return { time, open: this.times.find(({ start, end }) => start <= time && time < end) };
  }
  private get times() {
    const { value1 = '', value2 = '', value3 = '' } = ConfigHelper.getDispersionConfig(WINDOWS) ?? {};
    return (this.windows ??= [value1, value2, value3].map(text => {
      const [start, end] = text.split('-');
      return { start: timeCycle(start!), end: timeCycle(end!) };
    }));
  }
}

export const mines = modelOf(ModelEnum.DragonVentureModel, DragonVentureModel);
