/*
 * Runs a word quiz on a panel that slides down over a screen and back up. A start replaces the
 * quiz and loads the atlas, and only then does the panel come down and ask. Each answer goes into
 * the `Quiz`, whose queue decides whether another word is asked or the panel leaves. `won` runs
 * only at the end of a leave that a finished quiz caused, not when the player quits.
 */
import { designScale } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { assign } from '../../engine/assign';
import { load } from '../../engine/load/load';
import { shuffle } from '../../engine/random';
import { stage } from '../../engine/stage';
import { tween } from '../../engine/time/tween';
import { MeanModeView } from '../MeanModeView';
import { Quiz, type QuizWord } from './quiz';
import type { QuizScreen } from './quizCover';

const AWAY = -1300;
const SLIDE_MS = 500;

/** The words that open a diamond bubble, on a panel that comes down over the screen. */
export class DiamondQuiz {
  isOpen = false;
  private panel?: MeanModeView;
  private quiz = new Quiz([]);
  private won: (quiz: Quiz) => void = () => {};

  constructor(private readonly ui: QuizScreen) {
    ui.closeOperateBtn.on('click', this.askToQuit, this);
  }

  /** The window has another shape. */
  fit() {
    const { ui } = this;
    // The stage size is turned into design units: 1600 wide at scale 2 gives 800, so the button
    // sits at x 740.
    const scale = designScale();
    const [width, height] = [stage.width / scale, stage.height / scale];
    for (const cover of [ui.operateMask, ui.operateShade]) assign(cover, { width, height });
    assign(ui.closeOperateBtn, { x: width - 60, y: 60 });
  }

  /** `won` hears of the quiz once all its words were answered right. */
  start(words: QuizWord[], won: (quiz: Quiz) => void) {
    this.isOpen = true;
    this.quiz = new Quiz(words);
    this.won = won;
    this.ui.operateMask.visible = true;
    Tool.showLoading();
    load('res/atlas/img/newWordGame.atlas', { owner: this.ui, done: () => this.comeDown() });
  }

  private comeDown() {
    Tool.hiedLoading();
    this.panel ??= this.buildPanel();
    this.ask();
    tween(this.panel, { y: 0 }, SLIDE_MS, { ease: 'backOut' });
  }

  /** Beside its progress stands why to go on: below the panel, other texts shine through. */
  private buildPanel() {
    const panel = this.ui.addChild(assign(new MeanModeView('house', this.answered), { y: AWAY }));
    panel.processTxt.x = 116;
    panel.addChild(assign(this.ui.operateTip, { x: 672, y: 583, visible: true }));
    return panel;
  }

  private ask() {
    const { quiz, panel } = this;
    const options = quiz.options(shuffle);
    // The options come shuffled, so the place of the right one is looked up afterwards; it is -1
    // when no word is asked.
    const answer = quiz.asked ? options.indexOf(quiz.asked) : -1;
    panel?.setProcess(...quiz.progress);
    panel?.setWords(
      options.map(({ Word, Cn }) => ({ En: Word, Cn })),
      answer,
      quiz.timesMissed,
    );
  }

  private readonly answered = (isRight: boolean) => {
    if (!this.isOpen) return;
    this.quiz.answer(!isRight);
    if (!isRight) Tool.tip(`${this.panel?.isLate ? '答对啦！刚才超时了，' : ''}这个单词待会儿再来一次哦~`);
    // A missed word went to the end of the queue, so the last one left is asked again at once.
    if (this.quiz.asked) return this.ask();
    this.leave(() => this.won(this.quiz));
  };

  private askToQuit() {
    Tool.confirmLoss(
      ['leaveQuiz', '答完单词才能获得奖励哦，确定要退出吗？'],
      ['退出', () => this.leave()],
      ['继续答题'],
    );
  }

  private leave(then?: () => void) {
    if (!this.isOpen) return;
    // Cleared before the slide, so that answers and a second leave are ignored during it; the mask
    // stays until the slide ends.
    this.isOpen = false;
    const done = () => {
      this.ui.operateMask.visible = false;
      then?.();
    };
    this.panel?.dispose();
    if (this.panel) tween(this.panel, { y: AWAY }, SLIDE_MS, { ease: 'backIn', done });
    else done();
  }
}
