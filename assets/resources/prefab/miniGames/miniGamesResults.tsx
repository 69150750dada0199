/*
 * Lays out the result of a mini-game: a grade picture, a remark, the goods gained and a button to
 * accept. The class is imported as Results because a JSX tag with a small first letter would be
 * read as a built-in element.
 */
import { prefab } from '@engine';
import { Btn, Column, Pic, Section, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { miniGamesResults as Results } from '@script/view/miniGames/miniGamesResults';

/**
 * The heading and the goods share the node `gains`, so switching that one off removes both when
 * there is nothing to hand out.
 */
export default prefab('prefab/miniGames/miniGamesResults', () => (
  <Window name="miniGamesResults" title="评定" gap={18}>
    <Results quickClose />
    <node h={190}>
      <Pic name="img_grade" w={170} h={170} x={0} y={0} />
    </node>
    <Column frame="letter" pad={[28, 40, 32, 40]} align="center">
      <Text name="lab_remark" size={25} wrap w={520} align="center" />
    </Column>
    <Column name="gains" gap={18}>
      <Section text="所得" />
      <node h={150}>
        <GoodsRow name="list" size={104} named x={0} y={0} />
      </node>
    </Column>
    <Btn name="ok" text="收下" look="red" self="center" />
  </Window>
));
export const sample = {
  img_grade: 'Function/XiaoYouXi/z_jia',
  lab_remark: '古图合拢，一道微光指向远山。',
  list: [
    { id: 10004, count: 3600 },
    { id: 70001, count: 3 },
  ],
};
