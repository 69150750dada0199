// A stone terrace with a red carpet on its stairs. Several of them, each wider than the one above, lead up to a throne.
import { block, down, fill, line, oval, painted, short, times } from '../drawing';
import { rule } from '../registry';

const HIGH = 260,
  /** the floor on which people stand, seen from above */
  FLOOR = 46,
  CARPET = 150,
  STONE = down('#e6dabf', '#a8977a'),
  SHADE = down('#cdbf9f', '#8a7a60'),
  RED = down('#c93a26', '#8c1f14');

const post = (x: number) =>
  block(x - 8, FLOOR - 40, 16, 46, STONE, 'stroke="#7d6c52" stroke-width="2"') +
  oval(x, FLOOR - 44, 10, 7, '#e2b966', 'stroke="#8a5a22" stroke-width="2"');

function terrace(wide: number) {
  const [left, right] = [6, wide - 6],
    middle = wide / 2,
    panels = Math.max(1, Math.round((wide - CARPET - 60) / 2 / 90)),
    room = (middle - CARPET / 2 - left - 18) / panels;
  const panel = (x: number) =>
    block(x + 5, FLOOR + 26, room - 10, 74, SHADE, 'rx="6" stroke="#8c7b61" stroke-width="2"') +
    line(`M${short(x + room / 2 - 16)},${FLOOR + 64}q8,-16 16,0t16,0`, '#e6dabf', 4, 'opacity=".7"');
  return painted(
    fill(`M34,0H${wide - 34}L${right},${FLOOR}H${left}Z`, down('#d9ccae', '#f1e8d2')) +
      fill(
        `M${middle - CARPET * 0.4},0h${CARPET * 0.8}L${middle + CARPET / 2},${FLOOR}h${-CARPET}Z`,
        down('#a82c1c', '#d24630'),
      ) +
      block(left, FLOOR, right - left, HIGH - FLOOR, STONE) +
      times(panels, i => panel(left + 10 + i * room) + panel(right - 10 - (i + 1) * room)) +
      block(middle - CARPET / 2 - 14, FLOOR, CARPET + 28, HIGH - FLOOR, SHADE) +
      block(middle - CARPET / 2, FLOOR, CARPET, HIGH - FLOOR, RED) +
      times(9, i =>
        line(`M${middle - CARPET / 2 - 14},${FLOOR + 22 + i * 23}h${CARPET + 28}`, '#5a1a10', 2.5),
      ) +
      line(
        `M${middle - CARPET / 2 + 7},${FLOOR}V${HIGH}M${middle + CARPET / 2 - 7},${FLOOR}V${HIGH}`,
        '#e2b966',
        4,
      ) +
      block(left - 6, FLOOR - 4, wide, 16, '#f4ecd8', 'stroke="#8c7b61" stroke-width="2"') +
      line(`M${left + 8},${FLOOR + 4}H${right - 8}`, '#e0b45e', 3, 'stroke-dasharray="14 9"') +
      post(left + 12) +
      post(right - 12),
  );
}
/** terrace:400 is so wide; its lower part is hidden by the next one */
rule(/^terrace:(\d+)$/, ([, wide]) => ({ w: +wide!, h: HIGH, svg: terrace(+wide!) }), 'terrace:400');
