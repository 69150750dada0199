// Member names are data: tables name tabs, screens and red dots by them.
export * from './screens';
export * from './player';
export * from './goods';
export * from './world';
export * from './tasks';
export * from './guide';
export * from './activities';
export * from './redDots';
export * from './talents';
export * from './tunables';
export * from './wire';
export * from './features';
export * from './phrases';
export * from './rules';
