export * from './durations';
export * from './moments';
