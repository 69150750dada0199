/** when an activity runs, and shows, in epoch seconds */
export interface ActivityTime {
  id: number;
  startTime: number;
  endTime: number;
  preShowTime: number;
  endShowTime: number;
}
/** all activities that the server has listed, in the order of their ids */
export const activityTimes = new Map<number, ActivityTime>();
