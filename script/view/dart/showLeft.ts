import type { Label } from '@engine';
import { ColorConst } from '../../names/ColorConst';

/** What is left of a day's goes: 2/3. */
export function showLeft(label: Label, most: number, done: number) {
  const left = Math.max(0, most - done);
  label.text = `${left}/${most}`;
  label.accent = left > 0 ? ColorConst.GREEN1 : ColorConst.RED;
}
