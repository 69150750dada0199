import { device, type EditBox } from '..';
import { placeOf, type Page } from './page';

/** Lays a real input over the edit box while the player writes, with all that the device has for writing. What it returns
 *  ends that. */
export function write(page: Page, box: EditBox) {
  const field = document.createElement(box.lines > 1 ? 'textarea' : 'input'),
    { x, y, width, height } = placeOf(box.node, page),
    size = (box.label?.size ?? 26) * device.scale;
  field.className = 'field';
  field.value = box.text;
  field.placeholder = box.hint;
  if (box.max) field.maxLength = box.max;
  if (box.numeric) field.inputMode = 'numeric';
  if (box.secret) field.setAttribute('type', 'password');
  field.enterKeyHint = 'done';
  Object.assign(field.style, {
    left: `${x}px`,
    top: `${y}px`,
    width: `${width}px`,
    height: `${height}px`,
    fontSize: `${size}px`,
    textAlign: box.label?.align ?? 'left',
  });
  let composing = false;
  // an unfinished word of an input method is not the player's text yet
  field.addEventListener('compositionstart', () => (composing = true));
  field.addEventListener('compositionend', () => {
    composing = false;
    box.type(field.value);
  });
  field.addEventListener('input', () => composing || box.type(field.value));
  field.addEventListener('keydown', event => {
    const { key, isComposing } = event as KeyboardEvent;
    if (key === 'Escape' || (key === 'Enter' && box.lines === 1 && !isComposing)) field.blur();
  });
  field.addEventListener('blur', () => {
    field.remove();
    if (box.valid) box.enter(field.value);
  });
  document.body.append(field);
  field.focus();
  return () => field.blur();
}
/** Who touches something else has finished. Of a finger the device would say so only after its tap, and a button would not
 *  know yet what was written. */
export const endWriting = () => document.querySelector<HTMLElement>('.field')?.blur();
