// The words of a text, each stretch with its place from the node's anchor point.
import { Label, type RichText } from '..';
import type { Run } from './ink';

export const runsOf = (text: Label | RichText) => (text instanceof Label ? linesOf(text) : wordsOf(text));

function linesOf(label: Label): Run[] {
  const { node, font, bold, ink, outline, underline, gray, drawn, lineHeight, align } = label,
    { left, top } = node.inner,
    side = { left: 0, center: 0.5, right: 1 }[align];
  return label.lines
    .map(({ text, w }, i) => ({
      text,
      x: left + (node.w - w) * side,
      y: -top + (i + 0.5) * lineHeight,
      w,
      align,
      size: drawn,
      font,
      bold,
      color: ink,
      outline,
      outlineWidth: Math.max(3, label.size / 7) / 2,
      underline,
      gray,
    }))
    .filter(run => run.underline || run.text.trim());
}
function wordsOf(text: RichText): Run[] {
  const { node, font, gray, ink, align } = text,
    { left, top } = node.inner;
  // `piece.y` is a top edge; half of `h` makes it the middle, as in linesOf.
  return text.pieces
    .filter(piece => piece.text)
    .map(piece => ({
      text: piece.text,
      x: left + piece.x,
      y: -top + piece.y + piece.h / 2,
      w: piece.w,
      align,
      size: piece.size,
      font,
      bold: !!piece.bold,
      italic: piece.italic,
      color: piece.color ?? ink,
      outline: piece.outline ?? '',
      outlineWidth: piece.outlineWidth ?? 1,
      underline: piece.underline,
      gray,
    }));
}
