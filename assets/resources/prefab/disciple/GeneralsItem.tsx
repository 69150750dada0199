/*
 * Draws a compact disciple card with a half figure, a small level pill and a row of stars. The
 * figure is declared before the pill and stars, so they are drawn over it.
 */
import { Button, prefab } from '@engine';
import { Pic, Text } from '@kit';
import { DiscipleStars } from '@script/view/disciple/DiscipleStars';
import { GeneralsItem } from '@script/view/disciple/GeneralsItem';
import { HalfFigure } from '@script/view/disciple/HalfCard';

export default prefab('prefab/disciple/GeneralsItem', () => (
  <node name="GeneralsItem" w={200} h={262}>
    <Button />
    <GeneralsItem />
    <HalfFigure />
    <Pic frame="pill" w={46} h={28} left={10} top={58}>
      <Text name="generalsStarLevel" kind="number" size={18} y={1} />
    </Pic>
    <DiscipleStars size={22} x={0} bottom={13} />
  </node>
));
/**
 * The pill takes text and the stars take a number, hence '7' beside 7.
 */
export const sample = { figure: 20201, generalsStarLevel: '7', generalsStar: 7 };
