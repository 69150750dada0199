/*
 * Shows the bookcase window: a grid of spines, the gains of the selected book, and the total gains
 * of the books studied so far. BookcaseView drives the window, and the two gain tables are told
 * apart by their names, ofBook and ofAll.
 */
import { prefab } from '@engine';
import { Column, ListView, Row, Section, Space, Text, Window } from '@kit';
import { BookcaseView } from '@script/view/disciple/BookcaseView';
import { HeartGainsTable } from '@script/view/disciple/HeartGains';
import BookcaseItem from './BookcaseItem';

/**
 * Two rows of 214-high spines take 428 of the fixed 456, and grow 0 keeps the list at that height;
 * nine books fill one row of six and half of the next.
 */
export default prefab('prefab/disciple/BookcaseView', () => (
  <Window name="bookcase" title="书架">
    <BookcaseView quickClose />
    <ListView name="bookList" cell={BookcaseItem} cols={6} h={456} grow={0} frame="bookcase" />
    <Column frame="inset" pad={[14, 22, 18, 22]} gap={12}>
      <Text name="bookName" kind="head" size={24} />
      <Section text="研读完成效果：" side />
      <HeartGainsTable name="ofBook" all />
    </Column>
    <Column pad={[0, 22]} gap={12}>
      <Row>
        <Text kind="head" size={24} text="研读总加成：" />
        <Space />
        <Text name="studyNum" />
      </Row>
      <HeartGainsTable name="ofAll" all />
    </Column>
  </Window>
));
const books = [
  '云岭心经',
  '听泉诀',
  '枕戈录',
  '流云手札',
  '观棋谱',
  '寒江独钓图',
  '焚香录',
  '玄铁剑论',
  '太虚残篇',
];
const spines = ['red', 'jade', 'violet', 'blue', 'wood', 'gold'];
/**
 * Colours repeat after six, so the seventh book is red again. The negation is true at place 0
 * alone, which selects the first book, the same one that bookName mentions.
 */
export const sample = {
  bookName: '选中书籍: 云岭心经',
  studyNum: '已研读书籍: 3',
  ofBook: { attack: 60, intelligence: 45, magic: 30, hp: 50 },
  ofAll: { attack: 1860, intelligence: 1420, magic: 960, hp: 1580 },
  bookList: books.map((bookName, place) => ({
    bookName,
    spine: `button:${spines[place % spines.length]}`,
    selected: !place,
  })),
};
/**
 * Covers a nearly empty case: two books with the remaining fields unchanged.
 */
export const few = { ...sample, bookList: sample.bookList.slice(0, 2) };
