/*
 * Makes the beauty version of the pack window that EmperorView defines.
 */
import { prefab } from '@engine';
import { unit as general, unitPack } from './EmperorView';

export default prefab('prefab/activity/BuyPartnerrView', () =>
  unitPack({ name: 'BuyPartnerrView', title: '佳人有约', kind: 'beauty', view: 'night:red' }),
);
/**
 * The beauty layout has a courtesy line where the others have `power`, so that key is dropped from
 * the shared data.
 */
const { power: _, ...others } = general;
export const sample = {
  ...others,
  picture: 'full:苏小棠?sex=woman&calling=dancer&quality=5',
  heading: '苏小棠',
};
