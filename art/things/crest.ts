// Goods and signs on a ground of their own: round crests for buttons, and banners that fill any width.
import { block, disc, down, fill, glow, line, oval, place, short, slant, times } from '../drawing';
import { LACQUER } from '../palette';
import { randomOf, between } from '../random';
import { iconDrawing } from './goods';

const GILT = slant('#fff2c4', '#e2b966', '#a8742c', '#f0cf86', '#9a6828');
/** crest:招募:red, 96 wide */
export const crest = (name: string, lacquer: string) => {
  const [light, middle, dark] = LACQUER[lacquer]!;
  return (
    disc(48, 51, 44, '#150a05', 'opacity=".5"') +
    disc(48, 48, 44, '#2a130b') +
    disc(48, 48, 41, glow(light!, middle!, dark!), `stroke="${GILT}" stroke-width="4"`) +
    disc(48, 48, 35, 'none', 'stroke="#fff0c8" stroke-width="1.200" opacity=".5"') +
    place(iconDrawing(name), 16, 15, 0.64)
  );
};

/** outlines that suit an icon are heavy on a picture three times its size */
const finelyLined = (drawing: string) =>
  drawing.replaceAll(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${short(0.45 * width)}"`);

const CLOUD = 'M0,0 c14,0 18,-14 6,-17 c-10,-2 -14,9 -5,11 M6,-17 c6,-12 26,-10 27,3 c12,-5 20,9 10,14 H0';
/** banner:招募:red: light from the right, where the thing itself stands; the left is free for words */
export const banner = (name: string, lacquer: string) => (w: number, h: number) => {
  const [light, middle, dark] = LACQUER[lacquer]!,
    random = randomOf(name),
    size = Math.min(h * 0.86, w * 0.5),
    x = w - size * 0.62 - Math.min(24, w * 0.05),
    y = h / 2;
  const rays = times(14, i =>
    place(fill(`M0,0 L${w},${-w * 0.09} V${w * 0.09}Z`, '#fff3cf', 'opacity=".1"'), x, y, 1, i * 25.7 + 6),
  );
  const clouds = times(4, i =>
    place(
      line(CLOUD, '#fff0c8', 2, 'opacity=".34"'),
      w * (0.06 + i * 0.22),
      h - 4 - between(random, 0, 10),
      h / 110,
    ),
  );
  return (
    `<clipPath id="in"><rect x="2" y="2" width="${w - 4}" height="${h - 4}" rx="12"/></clipPath>` +
    `<g clip-path="url(#in)">` +
    block(0, 0, w, h, down(light!, middle!, dark!)) +
    rays +
    disc(x, y, size * 0.8, glow('#fff6d8dd', light + '88', light + '00')) +
    clouds +
    oval(x, y + size * 0.46, size * 0.42, size * 0.06, '#1a0c06', 'opacity=".35"') +
    place(finelyLined(iconDrawing(name)), x - size / 2, y - size / 2, size / 100) +
    '</g>' +
    block(3, 3, w - 6, h - 6, 'none', `rx="12" stroke="#24110a" stroke-width="6"`) +
    block(3, 3, w - 6, h - 6, 'none', `rx="12" stroke="${GILT}" stroke-width="3"`)
  );
};
