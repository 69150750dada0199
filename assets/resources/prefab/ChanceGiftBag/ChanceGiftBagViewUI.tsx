import { prefab } from '@engine';
import TimerGift from '../activity/TimerGift';

/** the same packs, for buttons that know them by this name */
export default prefab('prefab/ChanceGiftBag/ChanceGiftBagViewUI', () => (
  <TimerGift name="ChanceGiftBagViewUI" />
));
export { sample } from '../activity/TimerGift';
