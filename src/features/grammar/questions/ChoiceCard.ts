/*
 * Lays out a question with its options as buttons and keeps the text of the picked one as the
 * answer. The constructor builds and places the buttons; a tap then goes through pick, which
 * stores the answer and repaints them all. When the card is handed in, mark locks the buttons and
 * shows the right option and a wrong pick. The text of an option is its key throughout, so the
 * question's right answer is compared as text, not as a letter.
 */
import { assign } from '../../../engine/assign';
import { buildNode } from '../../../engine/layout/build';
import type { MembersOf } from '../../../engine/layout/description';
import type { GameNode } from '../../../engine/node';
import { button } from '../../../kit/buttons';
import { box } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import type { GrammarQuestion } from '../../../net/protocol/grammar';
import { QuestionCard } from './QuestionCard';

const GAP = 16;
const HEIGHT = 64;
/** Where the text of an option begins, and what is left free after it. */
const TEXT = { x: 58, end: 18 };
const LOOKS = {
  open: { skin: 'img/grammarTrain/option.png', color: COLOR.dark },
  picked: { skin: 'img/grammarTrain/option_chosen.png', color: COLOR.dark },
  right: { skin: 'img/grammarTrain/option_picked.png', color: '#2f7d19' },
  wrong: { skin: 'img/grammarTrain/option_wrong.png', color: '#c92a1c' },
};

const option = (letter: string, text: string) =>
  button(
    LOOKS.open.skin,
    { height: HEIGHT, sizeGrid: '28,28,34,28' },
    label({ text: letter, x: 24, y: 28, anchorY: 0.5, size: 26, font: FONT.title, color: COLOR.soft }),
    label({ var: 'optionTxt', text, x: TEXT.x, y: 28, anchorY: 0.5, size: 28, font: FONT.word }),
  );

type Option = GameNode & { skin: string } & MembersOf<ReturnType<typeof option>>;

/** Asks to pick one of up to four texts. */
export class ChoiceCard extends QuestionCard {
  private readonly options = new Map<string, Option>();
  answer = '';

  constructor(question: GrammarQuestion, index: number, width: number) {
    super(question, index, width);
    this.append(
      label({ text: question.Name, size: 30, font: FONT.word, bold: true, width: this.room, wordWrap: true }),
    );
    const { Opt1, Opt2, Opt3, Opt4 } = question;
    this.showOptions([Opt1, Opt2, Opt3, Opt4].filter((text) => !!text) as string[]);
  }

  /** As many in a row as their texts leave room for. */
  private showOptions(texts: string[]) {
    const group = this.append(box({ width: this.room }));
    for (const [i, text] of texts.entries()) {
      const made = buildNode(option('ABCD'[i], text), this.name) as Option;
      made.on('click', this.pick, this, text);
      this.options.set(text, group.addChild(made));
    }
    const all = [...this.options.values()];
    // The widest option decides for all: its text as drawn, plus 58 in front and 18 behind.
    const needed = Math.max(
      ...all.map(({ optionTxt }) => TEXT.x + optionTxt.width * optionTxt.scaleX + TEXT.end),
    );
    const widthOf = (inARow: number) => (this.room - (inARow - 1) * GAP) / inARow;
    // All in one row if they fit, else two, else one. With a room of 896, four options could be
    // 212, 440 or 896 wide; if 300 is needed, two stand in a row.
    const inARow = [texts.length, 2].find((count) => widthOf(count) >= needed) ?? 1;
    const width = widthOf(inARow);
    for (const [i, made] of all.entries()) {
      // Places count to the middle of an option: at a width of 440, the fourth gets x 676 and y
      // 112.
      const x = (i % inARow) * (width + GAP) + width / 2;
      assign(made, { width, x, y: Math.floor(i / inARow) * (HEIGHT + GAP) + HEIGHT / 2 });
    }
    group.height = Math.ceil(texts.length / inARow) * (HEIGHT + GAP) - GAP;
    // The height of the group is set only now, after append has fitted the card, so the card is
    // fitted again.
    this.fit();
  }

  private pick(text: string) {
    this.answer = text;
    this.answered();
    for (const each of this.options.keys()) this.paint(each, each === text ? 'picked' : 'open');
  }

  private paint(text: string, look: keyof typeof LOOKS) {
    const shown = this.options.get(text);
    if (!shown) return;
    shown.skin = LOOKS[look].skin;
    shown.optionTxt.color = LOOKS[look].color;
  }

  protected mark() {
    const { Answer } = this.question;
    for (const each of this.options.values()) each.mouseEnabled = false;
    // A question without an answer has no wrong pick to paint, only the right option.
    if (this.answer && this.answer !== Answer) this.paint(this.answer, 'wrong');
    this.paint(Answer, 'right');
    return this.answer === Answer;
  }
}
