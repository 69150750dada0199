import { prefab } from '@engine';
import { Rich } from '@kit';

/** a line of a fight's story */
export default prefab('prefab/battle/result/item/RichText', () => (
  <Rich name="RichText" size={23} color="#4d3824" />
));
export const sample = {};
