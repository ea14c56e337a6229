import type { Label } from '../engine/text/label';
import { label } from './text';

/** The text of an alert or a question, on the page of its panel. */
export const messageLabel = (text: string) =>
  label({
    var: 'msgTxt',
    text,
    x: 44,
    y: 76,
    width: 552,
    height: 180,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
    bold: true,
  });

const SIZES = [30, 25, 20, 16];

/** Written as large as its room allows. */
export function writeMessage(message: Label, text: string, sizes = SIZES) {
  message.text = text;
  for (const size of sizes) {
    message.fontSize = 2 * size;
    if (!message.maxScrollY) return;
  }
}
