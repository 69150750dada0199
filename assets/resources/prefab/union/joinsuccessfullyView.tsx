/*
 * Lays out the greeting after joining a union: two figures in a scene, a ribbon and a verse of
 * four lines on a letter. All its texts are fixed, so the sample is empty.
 */
import { comp, prefab } from '@engine';
import { Column, Pic, Ribbon, Scenery, Text, Window } from '@kit';
import { joinsuccessfullyView } from '@script/view/union/joinsuccessfullyView';

const VERSE = ['灯火千重照画堂', '四方豪杰共飞觞', '今宵把臂同盟后', '万里江山任翱翔'];

/**
 * The figures stand mirrored about the middle at x -190 and 190. With a height of 300 and 10 below
 * them they reach 310, inside the scene's 360.
 */
export default prefab('prefab/union/joinsuccessfullyView', () => (
  <Window name="joinsuccessfullyView" title="联盟" gap={10}>
    {comp(joinsuccessfullyView, { quickClose: true })}
    <Scenery view="dusk:gold" h={360}>
      <Pic
        frame="full:云中鹤?sex=man&beard=none&age=youth&calling=master"
        w={173}
        h={300}
        x={-190}
        bottom={10}
      />
      <Pic frame="full:江湖女侠?sex=woman&calling=archer" w={173} h={300} x={190} bottom={10} />
    </Scenery>
    <Ribbon text="喜迎主公" />
    <Column frame="letter" pad={[30, 30, 46, 30]} gap={10} align="center">
      {VERSE.map(text => (
        <Text kind="head" size={30} text={text} />
      ))}
    </Column>
  </Window>
));
export const sample = {};
