import { comp, prefab } from '@engine';
import { FULL, ListView, Pic } from '@kit';
import { activityPreview } from '@script/view/activity/activityPreview';
import previewItem, { feast, sample as carnival } from './previewItem';

export default prefab('prefab/activity/ActivityPreview', () => (
  <node name="activityPreview" {...FULL}>
    {comp(activityPreview)}
    <Pic name="backdrop" frame="shade" opacity={168} {...FULL} />
    <ListView name="pages" cell={previewItem} paged frame="" x={0} y={0} w={730} h={800} />
  </node>
));
export const sample = { pages: [carnival, feast] };
