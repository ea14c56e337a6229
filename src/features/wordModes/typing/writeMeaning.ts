import { assign } from '../../../engine/assign';
import type { Label } from '../../../engine/text/label';
import { fitText } from '../../../kit/runTime/fitText';
import type { CopyModeViewUI } from '../copy/CopyModeViewUI';

/** Long meanings are written smaller, in up to three lines. */
const MEANING = { size: 44, longest: 5, small: 28 };
/** The sounds of a word never push the horn into the picture. Sounds of a long phrase stand in two lines. */
const SYMBOL = { size: 30, longest: 14, small: 22, width: 150 };

/** Beside the picture there is room for two lines, below it for one, and then the word stands lower. */
const PLACES = {
  beside: {
    cnTxt: { x: 478, y: 236, anchorX: 0.5, align: 'center' },
    soundBox: { x: 478, y: 306, anchorX: 0.5 },
    wordBox: { y: 0 },
  },
  below: {
    cnTxt: { x: 610, y: 400, anchorX: 1, align: 'right' },
    soundBox: { x: 634, y: 397, anchorX: 0 },
    wordBox: { y: 44 },
  },
};

type Screen = Pick<CopyModeViewUI, 'cnTxt' | 'phonicTxt' | 'soundBox' | 'wordBox'>;

/** The whole keyboard leaves room beside the picture only. */
export function arrange(screen: Screen, isWhole: boolean) {
  for (const [part, place] of Object.entries(isWhole ? PLACES.beside : PLACES.below))
    assign(screen[part as keyof typeof PLACES.below], place);
}

export function writeMeaning({ cnTxt, phonicTxt }: Screen, meaning: string, symbol = '') {
  cnTxt.fontSize = 2 * (meaning.length > MEANING.longest ? MEANING.small : MEANING.size);
  cnTxt.text = meaning;
  writeSymbol(phonicTxt, symbol);
}

function writeSymbol(text: Label, symbol: string) {
  const { size, longest, small, width } = SYMBOL;
  const gap = symbol.length > longest ? symbol.indexOf(' ', symbol.length / 3) : -1;
  const lines = gap < 0 ? [symbol] : [symbol.slice(0, gap), symbol.slice(gap + 1)];
  assign(text, { text: lines.join('\n'), fontSize: 2 * (lines.length > 1 ? small : size) });
  fitText(text, width);
}
