/*
 * Lets the player type answers, either into gaps within a sentence or into one field below it. The
 * constructor builds the fields in reading order, and that order ties everything together: the
 * answer joins their texts with semicolons, and mark colours each field by the verdict at the same
 * index. Sentences with gaps are laid out word by word, and again whenever the stage reports
 * fonts.
 */
import { judge } from '../../../core/rules/grammar';
import { assign } from '../../../engine/assign';
import { buildNode } from '../../../engine/layout/build';
import { type MembersOf, node } from '../../../engine/layout/description';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import { box } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import type { GrammarQuestion } from '../../../net/protocol/grammar';
import { QuestionCard } from './QuestionCard';

const SIZE = 30;
const LINE = 62;
const BLANK = 9;
const FIELD = 52;
/** The width of one sign in a gap. */
const SIGN = 17;
/**
 * The brackets make split keep the gaps: "go__." gives "go", "__" and ".". A single underscore
 * stays plain text.
 */
const GAP = /(_{2,})/;

const field = (width: number) =>
  box(
    { width, height: FIELD },
    node('Rect', {
      var: 'frame',
      width,
      height: FIELD,
      radius: 14,
      fillColor: '#ffffff',
      lineColor: '#e0a458',
      lineWidth: 3,
    }),
    node('TextInput', {
      var: 'inputTxt',
      x: 10,
      width: width - 20,
      height: FIELD,
      font: FONT.word,
      fontSize: SIZE,
      color: '#1f6fc4',
      align: 'center',
    }),
  );

type Field = GameNode & MembersOf<ReturnType<typeof field>>;

/** Asks for the missing words of a sentence, or for a whole one. */
export class WrittenCard extends QuestionCard {
  private readonly fields: Field[] = [];

  constructor(question: GrammarQuestion, index: number, width: number) {
    super(question, index, width);
    if (question.Type === 2) this.showGaps();
    else this.showSentence();
  }

  get answer() {
    const answers = this.fields.map(({ inputTxt }) => inputTxt.text.trim());
    // One filled field is enough to count as answered; empty ones keep their place, so "is" and
    // nothing give "is;". Only when all are empty is the answer empty, too.
    return answers.some((answer) => answer) ? answers.join(';') : '';
  }

  private showSentence() {
    this.append(
      label({ text: this.question.Name, size: SIZE, bold: true, width: this.room, wordWrap: true }),
    );
    this.rows.addChild(this.makeField(this.room)).inputTxt.align = 'left';
    this.fit();
  }

  /** Word after word, with a field wherever the sentence has a gap. */
  private showGaps() {
    const line = this.append(box({ width: this.room }));
    // The parts of one word stay together in an inner list, so that a comma never parts from its
    // gap at the end of a line.
    const words = this.question.Name.split(' ').map((word) =>
      word
        .split(GAP)
        .filter((part) => part)
        .map((part) => line.addChild(GAP.test(part) ? this.makeField(part.length * SIGN) : this.word(part))),
    );
    this.lay(line, words);
    stage.on('fonts', this.lay, this, line, words);
  }

  /** A word that doesn't fit begins a new line. */
  private lay(line: GameNode, words: GameNode[][]) {
    let [x, y] = [0, 0];
    for (const parts of words) {
      const widths = parts.map((part) => part.width * part.scaleX);
      // The first word of a line stays there even if it is too wide. With a room of 896, a word of
      // 60 at x 850 would end at 910, so it moves to x 0, one line of 62 down.
      if (x && x + widths.reduce((sum, each) => sum + each, 0) > this.room) [x, y] = [0, y + LINE];
      for (const [i, part] of parts.entries()) {
        assign(part, { x, y: y + (FIELD - part.height * part.scaleY) / 2 });
        x += widths[i];
      }
      x += BLANK;
    }
    line.height = y + FIELD;
    this.fit();
  }

  private word = (text: string) =>
    buildNode(label({ text, size: SIZE, font: FONT.word, bold: true }), this.name);

  private makeField(width: number) {
    // Fields are collected here as they are made, so they must be made in the order of the gaps.
    const made = buildNode(field(width), this.name) as Field;
    made.inputTxt.on('input', this.answered, this);
    this.fields.push(made);
    return made;
  }

  protected mark() {
    const marks = judge(this.question, this.answer);
    for (const [i, { frame, inputTxt }] of this.fields.entries()) {
      inputTxt.focus = false;
      inputTxt.editable = false;
      inputTxt.color = marks[i] ? COLOR.right : COLOR.wrong;
      frame.lineColor = marks[i] ? '#55b833' : '#f4503f';
    }
    return marks.every((right) => right);
  }
}
