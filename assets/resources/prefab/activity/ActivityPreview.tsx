/*
 * Shows activities as a paged list over the screen, one previewItem to a page; the sample pairs
 * that item's own sample with its `feast`.
 */
import { comp, prefab } from '@engine';
import { ListView, Overlay } from '@kit';
import { activityPreview } from '@script/view/activity/activityPreview';
import previewItem, { feast, sample as carnival } from './previewItem';

export default prefab('prefab/activity/ActivityPreview', () => (
  <Overlay name="activityPreview">
    {comp(activityPreview)}
    <ListView name="pages" cell={previewItem} paged frame="" x={0} y={0} w={730} h={800} />
  </Overlay>
));
export const sample = { pages: [carnival, feast] };
