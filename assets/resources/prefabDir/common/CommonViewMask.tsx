/*
 * Darkens the whole area behind a view; the z of -1 sorts it below its siblings.
 */
import { prefab } from '@engine';
import { FULL, Pic } from '@kit';

export default prefab('prefabDir/common/CommonViewMask', () => (
  <Pic name="CommonViewMask" frame="shade" opacity={168} z={-1} {...FULL} />
));
export const sample = {};
