/*
 * Draws a book's spine for the bookcase grid, with a vertical title on a coloured strip and a
 * frame over it for the selected book. Sprite, title and selection are given per book.
 */
import { Button, prefab } from '@engine';
import { FULL, Pic, Text } from '@kit';
import { BookcaseItem } from '@script/view/disciple/BookcaseItem';

export default prefab('prefab/disciple/BookcaseItem', () => (
  <node name="book" w={96} h={214}>
    <Button />
    <BookcaseItem />
    <Pic name="spine" left={10} right={10} top={6} bottom={6}>
      <Text name="bookName" kind="number" font="body" size={25} vertical y={2} />
    </Pic>
    <Pic name="selected" frame="chosen" {...FULL} />
  </node>
));
export const sample = { spine: 'button:red', bookName: '云岭心经', selected: true };
