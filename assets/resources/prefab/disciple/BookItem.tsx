/*
 * Draws an open book page with a vertical title on the right and columns of vertical verse to its
 * left. Heart uses it as the cell of its paged list.
 */
import { prefab } from '@engine';
import { Pic, RowOf, Text } from '@kit';
import { BookItem } from '@script/view/disciple/BookItem';

export default prefab('prefab/disciple/BookItem', () => (
  <node name="book" w={706} h={560}>
    <BookItem />
    <Pic frame="letter" w={470} h={540}>
      <Text name="bookName" font="title" size={64} color="#4a1a0c" vertical x={150} y={0} />
      <RowOf name="dec" gap={26} align="start" x={-66} y={0} of={() => <Text size={24} vertical />} />
    </Pic>
  </node>
));
/**
 * Vertical columns are read from the right, so the opening line of the saying stands last in dec.
 */
export const sample = { bookName: '听泉诀', dec: ['争的是滔滔不绝', '泉水不争先'] };
