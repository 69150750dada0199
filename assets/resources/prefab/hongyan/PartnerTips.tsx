/*
 * Builds a small pill with a heart and one rich-text line; the colour of the gain travels inside
 * the string as a tag.
 */
import { prefab } from '@engine';
import { Pic, Rich, Row } from '@kit';

export default prefab('prefab/hongyan/PartnerTips', () => (
  <Row name="partnerTips" frame="pill" pad={[10, 34]} gap={8}>
    <Pic frame="gi:hearts/red" w={34} h={34} />
    <Rich name="said" size={24} color="#ffdfe2" />
  </Row>
));
export const sample = { said: '红颜亲密度 <color=#ffd24a>+12</color>' };
