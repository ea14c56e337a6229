/*
 * Lays a real text field over a drawn input and carries text both ways. `update` copies the
 * input's look and text to the field, and `take` hands typed text to `input.write`. Both heed
 * `composing`, so a half-composed word is neither taken nor overwritten.
 */
import { assign } from '../assign';
import { fontOf } from '../text/measure';
import type { PageField, TextInput } from '../text/textInput';
import { keepAboveKeyboard } from './keyboard';
import { keepOver } from './over';

/** The page's own text field, laid over an input while that has the focus: only it knows Chinese typing. */
export function openPageField(input: TextInput): PageField {
  const field = document.createElement(input.multiline ? 'textarea' : 'input');
  assign(field.style, { border: 'none', outline: 'none', background: 'transparent', resize: 'none' });
  // While a Chinese word is being composed the field holds letters that are not the text yet.
  let composing = false;

  const update = () => {
    dress(field, input);
    if (!composing && field.value !== input.text) field.value = input.text;
  };
  const take = () => {
    if (composing) return;
    const taken = input.write(field.value);
    // What `write` returns wins: if it differs from what was typed, the field shows that instead.
    if (taken !== field.value) field.value = taken;
  };
  const compose = (begins: boolean) => () => {
    // The flag changes first, so `take` does nothing at the start and takes the finished word at
    // the end.
    composing = begins;
    take();
  };
  field.addEventListener('compositionstart', compose(true));
  field.addEventListener('compositionend', compose(false));
  field.addEventListener('input', take);
  field.addEventListener('blur', () => {
    // Focus can go in mid-word: ending the composition first still takes the text.
    compose(false)();
    input.focus = false;
  });

  update();
  document.body.append(field);
  const letGo = keepOver(field, input);
  field.focus();
  const settle = keepAboveKeyboard(field);
  return {
    update,
    close() {
      letGo();
      settle();
      field.remove();
    },
  };
}

function dress(field: HTMLInputElement | HTMLTextAreaElement, input: TextInput) {
  const type = input.type === 'number' ? 'text' : input.type;
  if (field instanceof HTMLInputElement && field.type !== type) field.type = type;
  field.inputMode = input.type === 'number' ? 'decimal' : '';
  field.placeholder = input.prompt;
  // Padding "4,8" becomes "4px 8px"; a gap that isn't a number counts as 0.
  assign(field.style, {
    padding: input.padding
      .split(',')
      .map((gap) => `${Number(gap) || 0}px`)
      .join(' '),
    font: fontOf(input),
    color: input.color,
    textAlign: input.align,
  });
}
