export * as TimeUtilIns from './time';
