import { assign } from '../../../engine/assign';
import { GameNode } from '../../../engine/node';
import type { Font } from '../../../engine/text/measure';
import { RichText } from '../../../engine/text/richText';
import { FONT } from '../../../kit/style';
import type { StyledRun } from '../../../text/styledRun';

/** Room that stays free at the end of a row. */
const FREE = 30;
const ROW_GAP = 5;
/** The height of the engine's own rows, by the size of the letters. */
const ROW = 1.25;

/** Styled text over as many rows as it takes. Words stay whole. */
export class CustomRichSentence extends GameNode {
  constructor(
    formatArr: readonly StyledRun[],
    width: number,
    fontSize = 20,
    font: Font = FONT.word,
    scale = 1,
  ) {
    super();
    const text = this.addChild(new RichText());
    const runs = formatArr.map(({ str, color, bold }) => ({ text: str, color, bold }));
    const leading = fontSize + ROW_GAP / scale - fontSize * ROW;
    assign(text, { font, fontSize, leading, scale, width: (width - FREE) / scale, runs });
    this.width = width;
  }
}
