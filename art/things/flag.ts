/*
 * Registers the hanging flag: the word after the colon picks three shades of lacquer, and the
 * picture is built up from shadow to cloth to gilt bar in one fixed frame.
 */
import { GOLD, INK, block, disc, down, fill, glow, line, painted } from '../drawing';
import { LACQUER } from '../palette';
import { rule } from '../registry';

const CLOTH = 'M16 18 H104 V118 L82 108 L60 138 L38 108 L16 118Z',
  CURL = 'M0 0c9 0 12-9 4-11c-7-1-9 6-3 7M4-11c4-8 17-7 18 2c8-3 13 6 7 9H0';

/** flag:red: a cloth on its staff, with a light round on which a screen writes one character */
rule(/^flag:(\w+)$/, ([, lacquer]) => {
  const tones = LACQUER[lacquer!];
  // The pattern lets any word through, so a lacquer that does not exist ends here with no picture.
  if (!tones) return;
  const [light, middle, dark] = tones as [string, string, string],
    cloud = (x: number, y: number, size: number) =>
      `<g transform="translate(${x} ${y}) scale(${size})">${line(CURL, '#fff0c8', 2.4, 'opacity=".45"')}</g>`;
  // The bar comes after the cloth because it has to cover the top edge at y 18.
  return {
    w: 120,
    h: 150,
    svg: painted(
      fill(CLOTH, '#150a05', 'opacity=".35" transform="translate(3 5)"') +
        fill(CLOTH, down(light, middle, dark), `stroke="${INK}" stroke-width="5"`) +
        fill(CLOTH, 'none', `stroke="${GOLD}" stroke-width="2.6"`) +
        cloud(24, 108, 0.8) +
        cloud(72, 108, 0.8) +
        disc(60, 64, 33, glow('#fff3cf66', '#fff3cf22', '#fff3cf00')) +
        disc(60, 64, 31, 'none', `stroke="${GOLD}" stroke-width="2.4" opacity=".85"`) +
        block(4, 8, 112, 13, GOLD, `rx="6.500" stroke="${INK}" stroke-width="3"`) +
        disc(7, 14.5, 7.5, GOLD, `stroke="${INK}" stroke-width="3"`) +
        disc(113, 14.5, 7.5, GOLD, `stroke="${INK}" stroke-width="3"`),
    ),
  };
});
