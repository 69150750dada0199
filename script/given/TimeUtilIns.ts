/*
 * Offers the helpers of ./time as a namespace and as TimeUtil.Instance.
 */
import * as TimeUtilIns from './time';

export { TimeUtilIns };
export const TimeUtil = { Instance: TimeUtilIns };
