import { isRightInSmallLetters, readOut } from '../../../core/rules/grammar';
import { assign } from '../../../engine/assign';
import { buildNode } from '../../../engine/layout/build';
import { type Description, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import type { GameNode } from '../../../engine/node';
import { EffectUtil } from '../../../figures/EffectUtil';
import { ImgUtil } from '../../../figures/ImgUtil';
import { button } from '../../../kit/buttons';
import { box, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import type { GrammarQuestion } from '../../../net/protocol/grammar';
import { AudioMgr } from '../../../sound/AudioMgr';

const LEFT = 84;
const EDGE = 20;
const PICTURE = { width: 232, height: 116 };
/** The horn stands below the number, the picture at the other end. */
const LOWEST = PICTURE.height + 2 * EDGE;
const FRAME = { plain: { lineColor: '#f0cf94', lineWidth: 3 }, open: { lineColor: '#ff7a1a', lineWidth: 7 } };
/** The panel that scrolls would cut off what a frame has outside of its page. */
const FRAME_ROOM = 4;
const MARKS = { right: '#55b833', wrong: '#f4503f' };

class QuestionCardUI extends viewLayout(
  box(
    {},
    node('Rect', { var: 'page', x: FRAME_ROOM, radius: 24, fillColor: COLOR.page, ...FRAME.plain }),
    node('Circle', { var: 'badge', x: 44, y: 44, radius: 24, fillColor: '#ff9a1f' }),
    title({ var: 'indexTxt', x: 44, y: 45, size: 26 }),
    button('img/grammarTrain/horn.png', { var: 'hornBtn', x: 44, y: 108 }),
    picture('', { var: 'thingImg', y: EDGE, ...PICTURE }),
    node('VBox', { var: 'rows', x: LEFT, y: EDGE, space: 14 }),
  ),
) {}

/** A question on its card, with a picture and a voice. When it is handed in, the card says what was right, and why. */
export abstract class QuestionCard extends QuestionCardUI {
  /** How wide the text of the question may be. */
  protected readonly room: number;
  private isSolved = false;
  onFirstAnswer?: () => void;

  constructor(
    readonly question: GrammarQuestion,
    index: number,
    width: number,
  ) {
    super();
    this.name = `question${index}`;
    this.indexTxt.text = `${index}`;
    this.page.width = width - 2 * FRAME_ROOM;
    const { Picture } = question;
    this.room = width - LEFT - EDGE - (Picture ? PICTURE.width + EDGE : 0);
    this.thingImg.x = width - EDGE - PICTURE.width;
    if (Picture) this.thingImg.skin = ImgUtil.getWordImgUrl(Picture);
    this.hornBtn.on('click', this.read, this);
    this.showHorn();
  }

  private get aloud() {
    return readOut(this.question, this.isSolved);
  }

  private showHorn() {
    this.hornBtn.visible = !!this.aloud;
  }

  private read() {
    AudioMgr.playRemoteSentence(this.aloud);
  }

  /** What the player has answered; empty when nothing was. */
  abstract get answer(): string;

  /** An answer was overlooked: the card calls for it until it is given. */
  call() {
    assign(this.page, FRAME.open);
    EffectUtil.shake(this.badge, true);
  }

  protected answered() {
    assign(this.page, FRAME.plain);
    this.onFirstAnswer?.();
    this.onFirstAnswer = undefined;
  }

  /** Takes no more answers, and shows which were wrong. */
  protected abstract mark(): boolean;

  handIn() {
    assign(this.page, FRAME.plain);
    this.isSolved = true;
    this.showHorn();
    const isRight = this.mark();
    this.badge.fillColor = isRight ? MARKS.right : MARKS.wrong;
    if (isRight) return;
    const { Type, Answer, Reason } = this.question;
    const answers = Answer.split(';').map((gap) => gap.split('|')[0]);
    // Among the options the right one shows by itself.
    if (Type !== 1) this.append(this.note(`正确答案：${answers.join('，')}`, COLOR.right));
    const note = isRightInSmallLetters(this.question, this.answer) ? '注意大小写' : Reason;
    if (note) this.append(this.note(note, COLOR.soft));
  }

  protected append<Node extends GameNode>(description: Description) {
    const added = this.rows.addChild(buildNode(description, this.name) as Node);
    this.fit();
    return added;
  }

  /** Makes the card as high as its content. */
  protected fit() {
    this.page.height = Math.max(LOWEST, this.rows.height + 2 * EDGE);
  }

  private note = (text: string, color: string) =>
    label({ text, color, size: 24, width: this.room, wordWrap: true });
}
