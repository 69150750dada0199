/*
 * Sets two fish of different size in a sea that fills the screen.
 */
import { prefab } from '@engine';
import { FULL, Pic, type Place } from '@kit';
import { DevourView } from '@script/given/view/DevourView';

/**
 * The tail spans -140 to -40 and the body -72 to 138, so they overlap by 32 and leave no gap at
 * the joint.
 */
const Fish = ({ kind, ...place }: Place & { kind: 'great' | 'small' }) => (
  <node w={280} h={150} {...place}>
    <Pic frame={`fish:${kind}:tail`} w={100} h={150} x={-90} y={0} />
    <Pic frame={`fish:${kind}:body`} w={210} h={150} x={33} y={0} />
  </node>
);
export default prefab('prefab/miniGames/DevourView', () => (
  <node name="DevourView" {...FULL} w={750} h={1334}>
    <DevourView />
    <Pic frame="sea" {...FULL} />
    <node name="monster" x={0} y={-420} scale={1.8}>
      <Fish kind="great" x={0} y={0} />
    </node>
    <node name="grayling" x={190} y={180} scale={0.4}>
      <Fish kind="small" x={0} y={0} />
    </node>
  </node>
));
export const sample = {};
