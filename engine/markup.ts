// Tags in texts become styles. Broken markup never throws and never shows.
//   <color=#c00> <outline color=#000 width=2> <size=30> <b> <i> <u> <br>
//   <img src=… width= height= align=top> <on click=… param=…>
//   any closing tag, </c> too, ends the innermost open one

import { colour } from './colour';

export interface Style {
  color?: string;
  outline?: string;
  outlineWidth?: number;
  size?: number;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  click?: string;
  param?: string;
}
export interface Part extends Style {
  text: string;
  img?: string;
  w?: number;
  h?: number;
  align?: string;
}

/** makes a player's text safe to stand in rich text */
export const escape = (text: string) => text.replace(/[&<]/g, sign => (sign === '&' ? '&amp;' : '&lt;'));
const plain = (text: string) => text.replace(/&lt;/g, '<').replace(/&gt;/g, '>').replace(/&amp;/g, '&');

/** a value of a tag: `color = '#fff'`, `color=#fffwidth=1`, `width=1` */
function value(tag: string, key: string): string | undefined {
  const found = tag.match(
    new RegExp(
      `${key}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|(#[0-9a-f]{8}|#[0-9a-f]{6}|#[0-9a-f]{3}|[^\\s"'>]+))`,
      'i',
    ),
  );
  return found?.[1] ?? found?.[2] ?? found?.[3];
}
const tint = (tag: string) => {
  const found = value(tag, 'color');
  return found && colour(found);
};
const number = (tag: string, key: string) => Number.parseFloat(value(tag, key) ?? '') || undefined;
const nameOf = (tag: string) => tag.match(/^\s*(\/|\w+)/)?.[1]?.toLowerCase();

/** an unknown tag has no style, but its end belongs to it */
function styleOf(tag: string): Style {
  switch (nameOf(tag)) {
    case 'color':
      return { color: tint(tag) };
    case 'outline':
      return { outline: tint(tag) ?? '#000000', outlineWidth: number(tag, 'width') ?? 1 };
    case 'size':
      return { size: number(tag, 'size') };
    case 'b':
      return { bold: true };
    case 'i':
      return { italic: true };
    case 'u':
      return { underline: true };
    case 'on':
      return { click: value(tag, 'click'), param: value(tag, 'param') };
  }
  return {};
}
const given = (style: Style) => Object.fromEntries(Object.entries(style).filter(([, v]) => v !== undefined));

export function parse(source: string): Part[] {
  const parts: Part[] = [],
    open: Style[] = [{}],
    now = () => open.at(-1)!;
  // the last alternative is a tag still being typed: it is dropped
  for (const [, text, tag] of source.matchAll(/([^<]+)|<([^<>]*?)\/?>|<[^<>]*$/g)) {
    if (text !== undefined) {
      parts.push({ ...now(), text: plain(text) });
      continue;
    }
    const name = nameOf(tag ?? '');
    if (!name) continue;
    if (name === '/') {
      if (open.length > 1) open.pop();
    } else if (name === 'br') parts.push({ ...now(), text: '\n' });
    else if (name === 'img')
      parts.push({
        ...now(),
        text: '',
        img: value(tag!, 'src') ?? '',
        w: number(tag!, 'width'),
        h: number(tag!, 'height'),
        align: value(tag!, 'align'),
      });
    else open.push({ ...now(), ...given(styleOf(tag!)) });
  }
  return parts;
}
