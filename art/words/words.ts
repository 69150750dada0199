// Pictures that are words: titles in brush strokes, plates and seals. Their letters come from the title font, as
// outlines, since a picture can't reach the fonts of the page.
import { INK, block, disc, down, line, painted, place, slant, times } from '../drawing';
import { LACQUER, plateOf, TONES } from '../palette';
import { rule } from '../registry';
import { OUTLINES, STEPS } from './outlines';
import { advance, TITLE, titleWidth, widthOf } from './width';

/** letters of that height in a row; drawn once and used again for edge and shine */
function letters(text: string, size: number) {
  let x = 0;
  return [...text]
    .map(letter => {
      const outline = OUTLINES[letter],
        from = x;
      x += advance(letter) * size;
      return outline
        ? place(`<path d="${outline}"/>`, from, 0, size / STEPS)
        : `<text x="${from}" y="${size * 0.86}" font-size="${size}" font-family="serif">${letter}</text>`;
    })
    .join('');
}
const shown = (content: string, ...looks: string[]) =>
  `<defs><g id="letters">${content}</g></defs>` +
  looks.map(look => `<use href="#letters" ${look}/>`).join('');

/** a title in brush strokes; 100 high */
export function title(text: string, tone: string) {
  const [light, middle, dark] = TONES[tone]!;
  return {
    w: titleWidth(text),
    h: TITLE,
    svg: painted(
      place(
        shown(
          letters(text, 92),
          `fill="${INK}" stroke="${INK}" stroke-width="30" stroke-linejoin="round" y="4"`,
          `fill="#5a150c" stroke="#5a150c" stroke-width="17" stroke-linejoin="round"`,
          `fill="${down(light, middle, middle, dark)}"`,
        ),
        13,
        9,
      ),
    ),
  };
}
/** a lacquered plate with a few small letters; 40 high */
function label(text: string, lacquer: string) {
  const { ground, letters: ink } = plateOf(lacquer),
    w = Math.round(widthOf(text, 28) + 24);
  return {
    w,
    h: 40,
    svg: painted(
      block(1, 3, w - 2, 36, '#1a0c06', 'rx="9" opacity=".45"') +
        block(1.5, 1.5, w - 3, 35, down(...ground), 'rx="8" stroke="#f6e2ae" stroke-width="2"') +
        line(`M10,5 H${w - 10}`, '#fff', 1.6, 'opacity=".35"') +
        place(shown(letters(text, 28), `fill="${ink}" stroke="${ink}" stroke-width="7"`), 12, 5),
    ),
  };
}
/** a round seal with one or two letters; 84 wide */
function seal(text: string, lacquer: string) {
  const colours = LACQUER[lacquer]!,
    size = [...text].length > 1 ? 30 : 52;
  return {
    w: 84,
    h: 84,
    svg: painted(
      disc(42, 45, 38, '#1a0c06', 'opacity=".45"') +
        disc(
          42,
          42,
          38,
          slant(...colours),
          `stroke="${slant('#fff2c4', '#e2b966', '#a8742c', '#f0cf86')}" stroke-width="5"`,
        ) +
        times(16, i => place(disc(0, -31.5, 1.5, '#fff0c8', 'opacity=".7"'), 42, 42, 1, i * 22.5)) +
        place(
          shown(
            letters(text, size),
            `fill="#fff6dc" stroke="${colours[2]}" stroke-width="9" paint-order="stroke"`,
          ),
          42 - widthOf(text, size) / 2,
          42 - size * 0.52,
        ),
    ),
  };
}
/** words in the red ink of a chop */
function chop(text: string, tone: string) {
  const colour = tone === 'ink' ? '#5a5148' : '#b3200f',
    w = Math.round(widthOf(text, 50) + 34);
  return {
    w,
    h: 78,
    svg:
      block(4, 4, w - 8, 70, '#fff4dc', `rx="10" fill-opacity=".82" stroke="${colour}" stroke-width="5"`) +
      block(11, 11, w - 22, 56, 'none', `rx="5" stroke="${colour}" stroke-width="1.800"`) +
      place(shown(letters(text, 50), `fill="${colour}"`), 15, 13),
  };
}

rule(/^word:([^:]+)(?::(\w+))?$/, ([, text, tone]) => title(text!, tone ?? 'gold'));
rule(/^label:([^:]+):(\w+)$/, ([, text, lacquer]) => label(text!, lacquer!));
rule(/^seal:([^:]+):(\w+)$/, ([, text, lacquer]) => seal(text!, lacquer!));
rule(/^chop:([^:]+)(?::(\w+))?$/, ([, text, tone]) => chop(text!, tone ?? 'red'));
