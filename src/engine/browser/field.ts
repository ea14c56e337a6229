import { fontOf } from '../text/measure';
import type { PageField, TextInput } from '../text/textInput';
import { keepOver } from './over';

/** The page's own text field, laid over an input while that has the focus: only it knows Chinese typing. */
export function openPageField(input: TextInput): PageField {
  const field = document.createElement(input.multiline ? 'textarea' : 'input');
  if (field instanceof HTMLInputElement) field.type = input.type === 'number' ? 'text' : input.type;
  if (input.type === 'number') field.inputMode = 'decimal';
  field.value = input.text;
  field.placeholder = input.prompt;
  Object.assign(field.style, {
    border: 'none',
    outline: 'none',
    background: 'transparent',
    resize: 'none',
    padding: input.padding
      .split(',')
      .map((gap) => `${Number(gap) || 0}px`)
      .join(' '),
    font: fontOf(input),
    color: input.color,
    textAlign: input.align,
  });

  // While a Chinese word is being composed the field holds letters that are not the text yet.
  let composing = false;
  const take = () => {
    if (composing) return;
    const taken = input.write(field.value);
    if (taken !== field.value) field.value = taken;
  };
  field.addEventListener('compositionstart', () => {
    composing = true;
  });
  field.addEventListener('compositionend', () => {
    composing = false;
    take();
  });
  field.addEventListener('input', take);
  field.addEventListener('blur', () => {
    composing = false;
    take();
    input.focus = false;
  });
  document.body.append(field);
  const letGo = keepOver(field, input);
  field.focus();

  return {
    close() {
      letGo();
      field.remove();
    },
  };
}
