/*
 * Labels and rich texts are measured, broken into lines, shortened and tapped, and the parser and
 * the short form of amounts are checked by tables. The helpers fix the size at 20, at which a
 * Chinese character is 20 wide and a blank 7, so the expected widths can be worked out by hand.
 */
import { amount, Button, comp, escape, Label, Node, parse, RichText, Scene, type PropsOf } from '@engine';
import { expect, test } from 'vitest';

const label = (text: string, props: PropsOf<Label> = {}, place: object = {}) =>
  new Node(place).use(comp(Label, { text, size: 20, ...props }));
const rich = (text: string, props: PropsOf<RichText> = {}, place: object = {}) =>
  new Node(place).use(comp(RichText, { text, size: 20, ...props }));
const linesOf = (part: Label) => part.lines.map(line => line.text);

test('a label is as wide as its text at once, blanks included', () => {
  const part = label('一  二');
  expect(part.node.w).toBeCloseTo(40 + 2 * 7);
  part.text = '一二三';
  expect(part.node.w).toBe(60);
});
// A line of 100 has room for five Chinese characters. A stop may not begin a line, so the
// character before it moves down with it, and an opening sign may not end one.
test.each([
  ['a stop stays with its word', '一二三四五。六七', 100, ['一二三四', '五。六七']],
  ['an opening sign goes with what it opens', '一二三四《五六》', 100, ['一二三四', '《五六》']],
  ['words and numbers stay whole', '攻击 12,800 strong', 100, ['攻击 ', '12,800 ', 'strong']],
  ['what is wider than the line is broken', 'abcdefghijklmnopqrst', 100, ['abcdefghij', 'klmnopqrs', 't']],
])('breaking lines: %s', (_, text, wrap, lines) => {
  expect(linesOf(label(text, { wrap }))).toEqual(lines);
});
test('a text without room shrinks, then ends in …; in a box of fixed height too', () => {
  const line = label('一二三四五六', {}, { w: 110 });
  // Six characters need 120 at size 20, so 110 allows 20 * 110 / 120, which is 18.3. Ten would
  // have to become far smaller, so they are cut instead.
  expect([line.drawn, line.shortened]).toEqual([18.3, false]);
  line.text = '一二三四五六七八九十';
  expect([linesOf(line), line.shortened]).toEqual([['一二三四五…'], true]);
  // Two lines of five fit the width even at size 20, so it is the height of 49 that brings the
  // size down to 18.
  const box = label('一二三四五六七八九十', { wrap: true }, { w: 100, h: 49 });
  expect([box.drawn, linesOf(box).length, box.shortened]).toEqual([18, 2, false]);
  box.text += box.text;
  expect(linesOf(box)).toEqual(['一二三四五', '六七八九…']);
});

// Blanks inside tags, a colour without its #, surplus closing tags and a tag cut off at the end
// must all leave the words readable. In the fourth row 丙 keeps the colour, since b is still open
// when color is closed.
test.each([
  ['<color = #78C14A >绿< /c>白', ['绿 #78C14A', '白']],
  ['<color=78C14A>绿</c ></c></c>白', ['绿 #78C14A', '白']],
  ["<color='red'>红<br/>", ['红 red', '\n red']],
  ['<color=#ff0000><u>甲</u><b>乙</color>丙', ['甲 #ff0000', '乙 #ff0000', '丙 #ff0000']],
  ['<nonsense a=1>甲</nonsense><color=red>乙', ['甲', '乙 red']],
  ['甲<col', ['甲']],
  ['甲<>乙< >丙', ['甲', '乙', '丙']],
  [escape('a <b> & <c'), ['a <b> & <c']],
])('rich text %s', (source, parts) => {
  expect(parse(source).map(({ text, color }) => text + (color ? ' ' + color : ''))).toEqual(parts);
});
test('outlines and pictures in sloppy forms', () => {
  // The colour runs straight into the next attribute, so it has to end after its six digits.
  expect(parse('<outline color=#0D192Awidth=1>字')[0]).toMatchObject({ outline: '#0D192A', outlineWidth: 1 });
  expect(parse("<img src='10001' width = 30 height=20 align=top/>")[0]).toMatchObject({
    img: '10001',
    w: 30,
    h: 20,
    align: 'top',
  });
});

test('a rich text breaks at its room, across styles, and never before a stop', () => {
  const part = rich('一二<color=red>三四五</color>，六', { wrap: 100 });
  // The comma starts at 100, already past the room, because it may not begin the second line.
  expect(part.pieces.map(({ text, x, y }) => [text, x, y > 10])).toEqual([
    ['一二', 0, false],
    ['三四五', 40, false],
    ['，', 100, false],
    ['六', 0, true],
  ]);
  part.wrap = 0;
  expect(part.node.w).toBe(140);
  // One line of 60 would hold three characters, but the last place goes to the …, so 三 is dropped
  // as well.
  part.lineLimit = 1;
  part.wrap = 60;
  expect(part.pieces.map(piece => piece.text)).toEqual(['一二', '…']);
});
test('a link is tapped; beside it the tap goes to the button around', () => {
  const heard: string[] = [],
    part = comp(RichText, { text: '请<on click=visit param=7>拜访</on>', size: 20 }),
    scene = new Scene();
  scene.root.add(
    new Node({ w: 300, h: 60 })
      .with(comp(Button, { onTap: () => heard.push('button') }))
      .add(new Node().with(part)),
  );
  part.onLink = (click, param) => heard.push(click + param);
  // The text is 60 wide around 0, so -20 falls on 请 and 20 on the link, which keeps its tap from
  // the button.
  for (const x of [-20, 20]) {
    scene.touch('down', x, 0);
    scene.touch('up', x, 0);
  }
  expect(heard).toEqual(['button', 'visit7']);
  expect(part.pieces.map(piece => piece.click)).toEqual([undefined, 'visit']);
});
test('a label and a rich text share a node; the one with words gives the size', () => {
  const node = new Node(),
    plain = node.use(comp(Label, { text: '三个字', size: 20 })),
    styled = node.use(comp(RichText, { text: '', size: 20 }));
  expect(node.w).toBe(60);
  plain.text = '';
  styled.text = '<u>五个字了吧</u>';
  expect(node.w).toBe(100);
});

// Units change at 10000 and then with every four more digits. 199999 is 19.9999万 and rounds to
// 20.0, while an exact 10万 shows no decimal.
test.each([
  [0, '0'],
  [-5, '-5'],
  [99999, '99999'],
  [1e5, '10万'],
  [199999, '20.0万'],
  [234567, '23.5万'],
  [1.5e8, '1.5亿'],
  [1e12, '1兆'],
  [2.5e16, '2.5京'],
])('amount %d is %s', (value, text) => {
  expect(amount(value)).toBe(text);
});
