/*
 * Sets the stage for the opening story: a first scene with upright columns of text over a painted
 * pillar, a second with an animation and a caption, and a way to skip. Both scenes fill the same
 * area and the second starts inactive, so they are meant to follow one another. The skeletons have
 * no data here; CutscenesView sits on the root, above them all.
 */
import { prefab, Skeleton } from '@engine';
import { Btn, FULL, Painting, Pic, Text } from '@kit';
import { CutscenesView } from '@script/view/login/CutscenesView';

/** written from top to bottom, the first line at the right */
const COLUMNS = [0, 1, 2, 3, 4, 5];

/**
 * Column i stands at 225 - 90i, from 225 for the first to -225 for the sixth, and odd ones begin
 * 60 lower. The node anim2 and the skip button lie outside loadNode, so hiding that node leaves
 * them in place.
 */
export default prefab('prefabDir/Cutscenes', () => (
  <node name="cutscenes" {...FULL}>
    <CutscenesView />
    <Painting name="gate" frame="scene:ruin" />
    <node name="loadNode" {...FULL}>
      <node name="first" {...FULL}>
        <Pic name="bg" frame="scene:pillar" w={1000} h={1334} ax={0} y={0}>
          {/* over a burning house */}
          <node name="anim" x={418} y={-400} w={0} h={0} scale={0.8}>
            <Skeleton />
          </node>
        </Pic>
        <node name="labNode" x={0} top={150} w={560} h={640}>
          {COLUMNS.map(i => (
            <Text
              kind="number"
              font="body"
              size={42}
              vertical
              ay={1}
              x={225 - i * 90}
              top={(i % 2) * 60}
              text="三百年前天柱崩折"
            />
          ))}
        </node>
      </node>
      <node name="second" {...FULL} active={false}>
        <node name="anim1" x={0} y={0} w={0} h={0}>
          <Skeleton />
        </node>
        <Pic name="zsdb" frame="story" left={0} right={0} bottom={110} h={130}>
          <Text name="caption" kind="number" font="body" size={36} />
        </Pic>
      </node>
    </node>
    <node name="anim2" x={0} y={0} w={0} h={0}>
      <Skeleton />
    </node>
    <Btn name="stop" text="跳过" look="wood" size="small" right={24} top={24} />
  </node>
));
export const sample = { gate: false, stop: true };
