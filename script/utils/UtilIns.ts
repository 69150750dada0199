export * as UtilIns from './util';
