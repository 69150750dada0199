// Small signs in the colours of qualities and tones: stars, plates, arrows, lights, and the ornament for unknown names.
import { QUALITY, TONES } from '../palette';
import { rule } from '../registry';
import { box, grad, GOLD, NONE, path, surface } from './parts';

const STAR = 'M16,2 L20,12 L30,12.5 L22,19 L25,29.5 L16,23.5 L7,29.5 L10,19 L2,12.5 L12,12Z';
/** star:violet; the plain golden one is `star` */
rule(/^star:(\w+)$/, ([, tone]) => {
  const colours = TONES[tone!];
  return (
    colours && {
      w: 32,
      h: 32,
      svg:
        `<defs>${grad('f', colours, 'x2="1" y2="1"')}</defs>` +
        path(STAR, 'fill="url(#f)" stroke="#3a1c0d" stroke-width="1.8" stroke-linejoin="round"') +
        path('M16,6 L18.6,13.4 L25,14.4 L16,17.4Z', 'fill="#fff" opacity=".45"'),
    }
  );
});

/** a plate for a few letters, in the colour of a quality */
rule(/^plate:([0-5])$/, ([, quality]) => {
  const [text, light, dark, glow] = QUALITY[+quality!]!;
  return {
    svg: (w, h) =>
      `<defs>${grad('f', [glow, text, dark])}</defs>` +
      box(1, 1, w - 2, h - 2, Math.min(8, h / 3), `fill="url(#f)" stroke="${light}" stroke-width="1.8"`) +
      box(4, 3, w - 8, h * 0.34, Math.min(5, h / 6), 'fill="#fff" opacity=".16"'),
  };
});
/** the foot of a card, where name and stars stand */
rule(/^footing:([0-5])$/, ([, quality]) => {
  const [, light, dark] = QUALITY[+quality!]!;
  return {
    svg: (w, h) =>
      `<defs><linearGradient id="f" x2="0" y2="1"><stop stop-color="${dark}" stop-opacity="0"/><stop offset=".45"
    stop-color="${dark}" stop-opacity=".86"/><stop offset="1" stop-color="#1a0c06"/></linearGradient></defs>` +
      path(`M0,0 H${w} V${h - 8} Q${w},${h} ${w - 8},${h} H8 Q0,${h} 0,${h - 8}Z`, 'fill="url(#f)"') +
      path(`M${w * 0.12},${h * 0.42} H${w * 0.88}`, `stroke="${light}" stroke-width="1.2" opacity=".5"`),
  };
});

/** a place on the way: still ahead, or reached */
rule(/^marker:(on|off)$/, ([, state]) => ({
  w: 40,
  h: 40,
  svg:
    `<defs>${GOLD}${grad('f', state === 'on' ? ['#f2634a', '#a3200f'] : ['#8d8272', '#4a4238'])}</defs>
  <circle cx="20" cy="21" r="17" fill="#150a05" opacity=".45"/>
  <circle cx="20" cy="20" r="16" fill="url(#f)" stroke="${state === 'on' ? 'url(#gold)' : '#c9b48a'}" stroke-width="3.5"/>` +
    (state === 'on'
      ? path('M14,29 V11 M14,12 H28 L24,17 L28,22 H14', 'fill="#fff0c8" stroke="#fff0c8" stroke-width="2.4"')
      : '<circle cx="20" cy="20" r="5" fill="#c9b48a"/>'),
}));
rule(/^arrow:(up|down)$/, ([, way]) => ({
  w: 40,
  h: 44,
  svg:
    `<defs>${grad('f', way === 'up' ? ['#d8ffcf', '#5fae4a', '#2a6a24'] : ['#ffd9c4', '#e2583a', '#8a1d10'])}</defs>` +
    path(
      'M20,3 L37,22 H27 V40 H13 V22 H3Z',
      `fill="url(#f)" stroke="#2a160d" stroke-width="3" stroke-linejoin="round"${way === 'down' ? ' transform="rotate(180 20 22)"' : ''}`,
    ),
}));
/** a small lamp that tells a state, as that of a server */
rule(/^light:(\w+)$/, ([, tone]) => {
  const [light, middle, dark] = TONES[tone!]!;
  return {
    w: 32,
    h: 32,
    svg: `<defs><radialGradient id="f" cx=".38" cy=".32" r=".8"><stop stop-color="${light}"/><stop offset=".5"
    stop-color="${middle}"/><stop offset="1" stop-color="${dark}"/></radialGradient></defs><circle cx="16" cy="16"
    r="15" fill="${middle}" opacity=".3"/><circle cx="16" cy="16" r="10" fill="url(#f)" stroke="#2a160d" stroke-width="2"/>`,
  };
});

const KNOT =
  'M0,-26 C10,-26 14,-14 0,-6 C-14,-14 -10,-26 0,-26Z M0,26 C10,26 14,14 0,6 C-14,14 -10,26 0,26Z ' +
  'M-26,0 C-26,10 -14,14 -6,0 C-14,-14 -26,-10 -26,0Z M26,0 C26,10 14,14 6,0 C14,-14 26,-10 26,0Z';
/** stands in for a picture that nobody has drawn: a knot, faint as a watermark */
surface('ornament', (w, h) => {
  const size = Math.min(w, h) / 72;
  return (
    `<g ${NONE} stroke="#a9814a" stroke-width="2.6" opacity=".55" transform="translate(${w / 2},${h / 2}) scale(${size})">` +
    path(KNOT, '') +
    path('M0,-34 L34,0 L0,34 L-34,0Z', 'stroke-width="1.4"') +
    '</g>'
  );
});
