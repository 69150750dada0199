/*
 * Plays one line of story dialogue: a shaded backdrop, the speaker's skeleton, the text box and a
 * skip button.
 */
import { Button, comp, prefab, Skeleton } from '@engine';
import { FULL, Pic, Skip, StoryBox } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { PlotDialogueView } from '@script/view/plot/PlotDialogueView';

/**
 * Role and speaker have no size, so just their origin counts. The stage ends 232 above the bottom
 * and the role stands 318 above that, 550 in total; whatever reaches below the stage is clipped.
 */
export default prefab('prefab/plot/PlotDialogueView', () => (
  <node name="PlotDialogueView" {...FULL}>
    {/* a tap anywhere leads on */}
    {comp(Button)}
    <PlotDialogueView showType={UIShowTypes.UIAddition} isPlay={false} />
    <Pic name="imgBg" frame="shade" opacity={178} {...FULL} />
    {/* whoever speaks stands behind the box */}
    <node name="stage" {...FULL} bottom={232} clip>
      <node name="role" w={0} h={0} bottom={318}>
        <node name="speaker" w={0} h={0} scale={1.5}>
          <Skeleton />
        </node>
      </node>
    </node>
    <StoryBox name="talk" />
    <Skip right={20} top={24} />
  </node>
));
// shot talk +2600 ms
export const sample = {
  talk: {
    who: '',
    name: '老茶头',
    text: '掌门，您可算来了！这山门空了三年，就剩我一个<color=#ffd985>卖茶的</c>。',
    right: true,
  },
  speaker: 'discipleEffect/act_20214',
};
