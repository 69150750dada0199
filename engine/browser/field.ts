import { device, type EditBox } from '..';

const nothing = () => {},
  /** the code of keys that an input method has used */
  OF_A_WORD = 229;
/** Who touches something else has finished. Of a finger the device would say so only after its tap, and a button would not
 *  know yet what was written. */
export let endWriting = nothing;

/** Lays a real input over the edit box while the player writes, with all that the device has for writing. What it returns
 *  ends that. */
export function write(box: EditBox) {
  const field = document.createElement(box.lines > 1 ? 'textarea' : 'input'),
    { scale } = device,
    { left, right, top, bottom } = box.node.boxIn();
  field.className = 'field';
  field.value = box.text;
  field.placeholder = box.hint;
  if (box.max) field.maxLength = box.max;
  if (box.numeric) field.inputMode = 'numeric';
  if (box.secret) field.setAttribute('type', 'password');
  field.enterKeyHint = box.onSend ? 'send' : 'done';
  // from the middle of the game, wherever that is by then
  Object.assign(field.style, {
    left: `${((left + right) / 2) * scale}px`,
    top: `${(-(top + bottom) / 2) * scale}px`,
    width: `${(right - left) * scale}px`,
    height: `${(top - bottom) * scale}px`,
    fontSize: `${(box.label?.size ?? 26) * scale}px`,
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
    const { key, isComposing, keyCode } = event as KeyboardEvent,
      isEnter = key === 'Enter' && box.lines === 1;
    // the game has keys of its own
    event.stopPropagation();
    // Safari tells of the key that ended a word only afterwards
    if (isComposing || keyCode === OF_A_WORD) return;
    if (isEnter && box.onSend) {
      box.type(field.value);
      box.onSend();
      field.value = box.text;
    } else if (isEnter || key === 'Escape') endWriting();
  });
  const finish = () => {
    if (endWriting !== finish) return;
    endWriting = nothing;
    field.blur();
    field.remove();
    if (box.valid) box.enter(field.value);
  };
  field.addEventListener('focusout', finish);
  endWriting();
  endWriting = finish;
  document.body.append(field);
  field.focus();
  return finish;
}
