import type { Image } from '../../engine/image';
import type { Label } from '../../engine/text/label';

const HINT = '#5bb432';
const FAULT = '#f20000';

/** A row to type in, with the line below it. */
interface CheckedRow {
  /** The picture of the row's sign. */
  sign: 'icon' | 'lock';
  icon: Image;
  tip: Label;
  warn?: Image;
  hint: string;
}

/** Shows what is wrong with a row, or again what is asked for. Returns whether all is well. */
export function showFault({ sign, icon, tip, warn, hint }: CheckedRow, fault?: string) {
  tip.text = fault ?? hint;
  tip.color = fault ? FAULT : HINT;
  icon.skin = `img/login/${sign}${fault ? '_r' : ''}.png`;
  if (warn) warn.visible = !!fault;
  return !fault;
}
