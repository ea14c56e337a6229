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
  let scale = largest;
  const write = () => assign(text, { runs, scale, width: width / scale });
  const fits = () => text.textHeight * scale <= height && text.textWidth <= text.width;
  for (write(); !fits() && scale > SMALLEST; write()) scale *= 0.9;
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
