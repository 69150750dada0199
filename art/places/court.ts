import { REGIONS } from './region';

/** home ground without rice fields */
export const COURT = { ...REGIONS.plain!, detail: REGIONS.bamboo!.detail };
