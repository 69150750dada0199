/*
 * Lays out the proposal window: two tabs over an initially empty Panels container, with
 * ChildrenMarriage placed inside the Window as its component.
 */
import { prefab } from '@engine';
import { Tabs, Window } from '@kit';
import { Panels } from '@script/ui/widgets';
import { ChildrenMarriage } from '@script/view/marriage/ChildrenMarriage';

export default prefab('prefab/marriage/ChildrenMarriage', () => (
  <Window name="ChildrenMarriage" title="子嗣提亲" h={1060}>
    <ChildrenMarriage quickClose />
    <Tabs name="tabs" items={['本服', '指定']} />
    <Panels name="container" />
  </Window>
));
export const sample = { container: {} };
