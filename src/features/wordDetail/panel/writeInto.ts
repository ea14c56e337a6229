import { assign } from '../../../engine/assign';
import type { RichText, Run } from '../../../engine/text/richText';

const SMALLEST = 0.3;

/** Writes a text as large as its room allows, up to this scale, in lines of like length. */
export function writeInto(
  text: RichText,
  runs: readonly Run[],
  { width, height }: { width: number; height: number },
  largest = 1,
) {
  const write = (scale: number) => assign(text, { runs, scale, width: width / scale });
  const fits = (scale: number) => text.textHeight * scale <= height && text.textWidth <= text.width;
  let scale = largest;
  for (write(scale); !fits(scale) && scale > SMALLEST; write(scale)) scale *= 0.95;
  // A little smaller is better than one more line.
  const { textHeight } = text;
  const smaller = [0.95, 0.9, 0.85].map((part) => scale * part);
  write(smaller.find((each) => write(each).textHeight < textHeight) ?? scale);
  balance(text);
}

/** As narrow as it can be with as many lines: no last one with a single word. */
function balance(text: RichText) {
  const { textHeight } = text;
  let [narrow, wide] = [text.width / 2, text.width];
  while (wide - narrow > 1) {
    text.width = (narrow + wide) / 2;
    if (text.textHeight === textHeight && text.textWidth <= text.width) wide = text.width;
    else narrow = text.width;
  }
  text.width = wide;
}
