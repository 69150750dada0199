/*
 * Makes the mount version of EmperorView's pack window, with a square picture.
 */
import { prefab } from '@engine';
import { unit as general, unitPack } from './EmperorView';

export default prefab('prefab/activity/BuyPetView', () =>
  unitPack({ name: 'BuyPetView', title: '神驹现世', kind: 'mount', view: 'dawn:jade', w: 460, h: 460 }),
);
/**
 * The spread comes first so that the later keys win: power becomes 15900, not the shared 190273.
 */
export const sample = {
  ...general,
  picture: 'mount:qilin:whole:5',
  heading: '太平麒麟',
  power: 15900,
};
