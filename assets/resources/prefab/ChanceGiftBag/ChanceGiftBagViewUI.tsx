import { prefab } from '@engine';
import TimerGift from '../activity/TimerGift';

/** the same packs, as a lost battle shows them */
export default prefab('prefab/ChanceGiftBag/ChanceGiftBagViewUI', () => (
  <TimerGift name="ChanceGiftBagViewUI" />
));
export { sample } from '../activity/TimerGift';
