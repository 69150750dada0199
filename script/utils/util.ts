export * from './cost';
export * from './format';
export * from './goods';
export * from './lists';
export * from './names';
export * from './rows';
export { formatSecond } from './durations';
export { getDateZeroTime, getWeekFirstDayDateZeroTime } from './moments';
