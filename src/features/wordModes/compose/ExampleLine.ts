/*
 * Writes the example sentence twice: first with a gap in place of the word, then whole once the
 * word is right. hideWord has to come first, as it stores the parts that reveal writes again. Both
 * go through write, which colours, shrinks and centres the line.
 */
import type { WordChunks } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import { fitText } from '../../../kit/runTime/fitText';
import { COLOR } from '../../../kit/style';
import { type SentencePart, sentenceParts } from '../../../text/sentenceParts';
import type { NewComposeViewUI } from './NewComposeViewUI';

const WORD = '#e30000';
const REST = COLOR.dark;
const GAP = '_____';
const HIDDEN = { fontSize: 46, longest: 560 };
const REVEALED = { fontSize: 48, longest: 580 };
const MIDDLE = { x: 650, y: 359 };

/** A sentence with a gap, which the composed word fills. */
export class ExampleLine {
  private parts: SentencePart[] = [];

  constructor(private readonly ui: Pick<NewComposeViewUI, 'sentenceTxt' | 'sentenceCnTxt' | 'lineBg'>) {}

  hideWord(word: string, chunks?: WordChunks) {
    const { Sentence = '', SentenceCn = '' } = chunks ?? {};
    this.parts = Sentence ? sentenceParts(word, Sentence) : [];
    // One empty place is enough: the line comes with the first piece.
    this.ui.lineBg.visible = !Sentence;
    this.ui.sentenceCnTxt.text = Sentence ? SentenceCn : '';
    fitText(this.ui.sentenceCnTxt, HIDDEN.longest);
    // Only the text from the first visible sign onwards gives way to the gap, so " apples" becomes
    // " _____" and keeps its leading blank.
    this.write(
      this.parts.map(({ text, isWord }) => ({ isWord, text: isWord ? text.replace(/\S.*/, GAP) : text })),
      HIDDEN,
    );
  }

  reveal() {
    const scale = this.write(this.parts, REVEALED);
    const { sentenceTxt: line } = this.ui;
    line.scale = 0.9 * scale;
    tween(line, { scaleX: scale, scaleY: scale }, 300, { ease: 'backOut' });
  }

  private write(parts: SentencePart[], { fontSize, longest }: typeof HIDDEN) {
    const { sentenceTxt: line } = this.ui;
    line.fontSize = fontSize;
    line.runs = parts.map(({ text, isWord }) => ({ text, color: isWord ? WORD : REST }));
    // Long lines shrink, short ones are never enlarged: a width of 1160 with a limit of 580 gives
    // 0.5. An empty line counts as 1 wide, which avoids dividing by zero. The width is read after
    // font size and runs are set, as it depends on them.
    const scale = Math.min(1, longest / Math.max(1, line.width));
    assign(line, { ...MIDDLE, pivotX: line.width / 2, pivotY: line.height / 2, scale });
    return scale;
  }
}
