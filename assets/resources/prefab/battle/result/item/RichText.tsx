import { prefab } from '@engine';
import { Rich } from '@kit';

export default prefab('prefab/battle/result/item/RichText', () => (
  <Rich name="RichText" size={23} color="#4d3824" />
));
export const sample = {
  RichText: '<color=#2f6f3a>沈听澜</color>施展「听潮」：<color=#b3200f>黑山君</color>余兵3200',
};
