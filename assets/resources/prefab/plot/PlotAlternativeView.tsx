/*
 * Puts a story question with two answers over a shaded screen. Button sits on the full-size
 * question node that also holds the text and the answers. The question is typed out at the speed
 * LETTERS, which comes from the dialogue view's module.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, FULL, Pic, Rich, Typewriter } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { PlotAlternativeView } from '@script/view/plot/PlotAlternativeView';
import { LETTERS } from '@script/view/plot/PlotDialogueView';

/**
 * Rich is called as a function here so that its result can be chained: with adds the Typewriter to
 * the same node as the text. The answer buttons have no label in the markup.
 */
export default prefab('prefab/plot/PlotAlternativeView', () => (
  <node name="PlotAlternativeView" {...FULL}>
    <PlotAlternativeView showType={UIShowTypes.UIAddition} isPlay={false} />
    <Pic name="imgBg" frame="shade" opacity={128} {...FULL} />
    <node name="question" {...FULL}>
      {comp(Button)}
      <Column x={0} y={60} w={750} gap={36} align="center">
        <Pic frame="story" w={750} h={210}>
          {Rich({
            name: 'dialogueDetails',
            size: 30,
            color: '#f6e6c2',
            align: 'center',
            x: 0,
            y: 0,
            w: 640,
          }).with(comp(Typewriter, { speed: LETTERS }))}
        </Pic>
        <Column name="answers" gap={22}>
          <Btn name="selectBtn1" look="red" size="big" w={460} />
          <Btn name="selectBtn2" look="jade" size="big" w={460} />
        </Column>
      </Column>
    </node>
  </node>
));
/**
 * Texts reach the question and both buttons by node name.
 */
export const sample = {
  dialogueDetails: '先礼后兵，还是直接动手？',
  selectBtn1: '先送一壶茶去',
  selectBtn2: '带上弟子就走',
};
