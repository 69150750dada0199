// The light of the hour on the pictures of the city.
import { clock, comp, Node, Sprite } from '@engine';

export type Hour = 'day' | 'dusk' | 'night';

/** by the player's own clock */
export function hourOfDay(): Hour {
  const hour = clock.local().getUTCHours();
  if (hour >= 7 && hour < 17) return 'day';
  return hour === 6 || (hour >= 17 && hour < 19) ? 'dusk' : 'night';
}

/** Every picture of the land has its twins for dusk and night; houses take theirs by a mark behind their name. */
function lit(frame: string, hour: Hour) {
  if (/^city:(day|dusk|night)/.test(frame)) return frame.replace(/:(day|dusk|night)/, ':' + hour);
  const mark = hour === 'day' ? '' : '@' + hour;
  if (/^(building|cloud|city|run):?/.test(frame)) return frame.split('@')[0] + mark;
  return frame.includes('/images/map/') ? frame.replace(/(@\w+)?\.png$/, mark + '.png') : frame;
}
/** The land takes longest to draw. Somewhere on the screen, too small to be seen, it is made ready for the city. */
export function landscape() {
  const rows = [0, 1, 2, 3, 4],
    parts = ['sky', ...rows.flatMap(row => [`0:${row}`, `1:${row}`])],
    land = new Node();
  land.scale = 0.0001;
  return land.add(
    ...parts.map(part => new Node().with(comp(Sprite, { frame: `city:${hourOfDay()}:${part}` }))),
  );
}
export function light(node: Node, hour: Hour) {
  const sprite = node.get(Sprite);
  if (sprite) sprite.frame = lit(sprite.frame, hour);
  for (const kid of node.children) light(kid, hour);
}
