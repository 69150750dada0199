export * from './durations';
export * from './moments';
export * from '../utils/durations';
export * from '../utils/moments';
