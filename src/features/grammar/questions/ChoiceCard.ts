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
/** Longer options stand two in a row. */
const SHORT = 10;
const LOOKS = {
  open: { skin: 'img/grammarTrain/option.png', color: COLOR.dark },
  picked: { skin: 'img/grammarTrain/option_chosen.png', color: COLOR.dark },
  right: { skin: 'img/grammarTrain/option_picked.png', color: '#2f7d19' },
  wrong: { skin: 'img/grammarTrain/option_wrong.png', color: '#c92a1c' },
};

const option = (letter: string, text: string, width: number) =>
  button(
    LOOKS.open.skin,
    { width, height: HEIGHT, sizeGrid: '28,28,34,28' },
    label({ text: letter, x: 24, y: 28, anchorY: 0.5, size: 26, font: FONT.title, color: COLOR.soft }),
    label({ var: 'optionTxt', text, x: 58, y: 28, anchorY: 0.5, size: 28, font: FONT.word }),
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

  private showOptions(texts: string[]) {
    const inARow = texts.some(({ length }) => length > SHORT) ? 2 : 4;
    const width = (this.room - (inARow - 1) * GAP) / inARow;
    const height = Math.ceil(texts.length / inARow) * (HEIGHT + GAP) - GAP;
    const group = this.append(box({ width: this.room, height }));
    for (const [i, text] of texts.entries()) {
      const made = buildNode(option('ABCD'[i], text, width), this.name) as Option;
      made.x = (i % inARow) * (width + GAP) + width / 2;
      made.y = Math.floor(i / inARow) * (HEIGHT + GAP) + HEIGHT / 2;
      made.on('click', this.pick, this, text);
      this.options.set(text, group.addChild(made));
    }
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
    if (this.answer && this.answer !== Answer) this.paint(this.answer, 'wrong');
    this.paint(Answer, 'right');
    return this.answer === Answer;
  }
}
