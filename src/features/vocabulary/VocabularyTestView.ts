/*
 * Runs a timed test, one question after the other. The path goes from ask to answer, which notes
 * the choice and marks the cells, and after a pause to goNext, which asks again or commits. The
 * number of answers is also the index of the next question, so they must grow by exactly one each
 * time. Beside this a clock counts down and offers to commit early. Whichever way leads to commit
 * first sets isOver, and later calls do nothing.
 */
import type { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { keepFit } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { clock, wallClock } from '../../engine/time/clock';
import { playersRole } from '../../figures/playersRole';
import { writeMessage } from '../../kit/message';
import { fitText } from '../../kit/runTime/fitText';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { TimeFormat } from '../../text/TimeFormat';
import { handIn } from '../../widgets/playing/handIn';
import { ASKED, askedWords, optionsFor, type TestWord } from './questions';
import { VocabularyTestViewUI } from './VocabularyTestViewUI';

const SECOND = 1000;
const PAUSE_MS = 1000;
const TEST_SECONDS = 300;
const WIDEST = 700;

/** The words of a level with what they mean: the same index is the same word. */
interface Listed {
  Word: readonly string[];
  Cn: readonly string[];
}

/** The vocabulary test. The server counts what was right, and estimates by it. */
export class VocabularyTestView extends VocabularyTestViewUI {
  private readonly questions: readonly TestWord[];
  /**
   * The chosen words, right or wrong, in the order of the questions.
   */
  private readonly answers: string[] = [];
  private readonly startTime = wallClock.now();
  private remainTime = TEST_SECONDS;
  private isOver = false;
  /**
   * Kept so that commit can close it, in case the last answer hands the test in while the player
   * is still being asked about leaving.
   */
  private question?: ConfirmDialog;

  constructor(
    private readonly list: Listed,
    private readonly difficulty: 1 | 2 | 3,
  ) {
    super();
    this.name = 'VocabularyTestView';
    // A list that is unfit gives no questions, while ask needs at least one, so the caller has to
    // check the list before opening this screen.
    this.questions = askedWords(list) ?? [];
    this.closeBtn.on('click', this.askToLeave, this);
    keepFit(this);
    this.roleBox.addChild(playersRole(0.9));
    wallClock.every(SECOND, this.tick, this);
    this.ask();
  }

  // ---- questions

  private ask() {
    const question = this.questions[this.answers.length];
    this.wordTxt.text = question.word;
    fitText(this.wordTxt, WIDEST);
    const options = optionsFor(question, this.list);
    this.optionList.show(options, (cell, { Cn }, i) => {
      // Takes away the mark that the question before may have left on this cell.
      cell.optionImg.skin = 'img/entrance/item_n.png';
      cell.optionWord.text = 'ABCD'[i];
      writeMessage(cell.optionTxt, Cn, 38);
    });
    // Set anew for each question, since the handler holds on to this question and its options.
    this.optionList.onCellTap = (index) => this.answer(question, options, options[index]);
  }

  private answer(question: TestWord, options: readonly TestWord[], chosen: TestWord) {
    // Taps are cut off at once: a second one during the pause would add another answer and skip a
    // question.
    this.optionList.onCellTap = null;
    this.answers.push(chosen.word);
    this.processTxt.text = `当前进度:${this.answers.length}/${ASKED}`;
    // Compares the objects, not their words, and mark looks them up in the same way. The options
    // must therefore contain the very question object, not a copy.
    const isRight = chosen === question;
    SoundUtil.playLocalSound(isRight ? 'sound/right.wav' : 'sound/wrong.wav');
    const mark = (word: TestWord, skin: string) => {
      const cell = this.optionList.cellAt(options.indexOf(word));
      if (cell) cell.optionImg.skin = `img/entrance/${skin}.png`;
    };
    // After a wrong choice two cells are marked, the chosen one and the right one; after a right
    // choice only one.
    if (!isRight) mark(chosen, 'wrongbg');
    mark(question, 'item_s');
    clock.after(PAUSE_MS, this.goNext, this);
  }

  private goNext() {
    if (this.answers.length < ASKED) this.ask();
    else this.commit();
  }

  // ---- time

  private tick() {
    this.remainTime--;
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, this.remainTime);
    // At zero the countdown ends for good, so the player is asked just once. Going on with the
    // test then has no limit.
    if (this.remainTime > 0) return;
    wallClock.cancel(this.tick, this);
    // The last answer hands the test in by itself.
    if (this.isOver || this.answers.length === ASKED) return;
    Tool.confirm(
      ['testTime', '时间到了，是否继续？'],
      undefined,
      this,
      () => this.commit(),
      '查看结果',
      '继续测试',
    );
  }

  // ---- the end

  private askToLeave() {
    // Without an answer there is nothing to lose, and once the test is over it is being handed in,
    // so both cases leave without a question.
    if (!this.answers.length || this.isOver) return this.close();
    this.question = Tool.confirmLoss(
      ['leaveTraining', '测试还没有做完，现在退出就没有成绩了。'],
      ['退出', () => this.close()],
      ['继续测试'],
    );
  }

  /** Commits the answers so far, which count. */
  private async commit() {
    // The last answer and the dialog about the time can both lead here, even after the screen was
    // closed. The flag is set before the wait below, so a second call cannot hand in twice.
    if (this.isOver || this.isClose) return;
    this.isOver = true;
    this.question?.close();
    this.optionList.onCellTap = null;
    // A pause may still be running after an answer; its goNext would put up a new question during
    // the handing in.
    clock.cancel(this.goNext, this);
    // SubWords holds all the questions, but Answer may be shorter: after three answers its entries
    // match the first three words. CostTime drops the started second, so 61,900 ms count as 61,
    // and it can exceed the 300 of the countdown.
    const test = {
      Difficulty: this.difficulty,
      SubWords: this.questions.map(({ word }) => word),
      Answer: this.answers,
      CostTime: Math.floor((wallClock.now() - this.startTime) / SECOND),
    };
    const { vocabularySub_Commit } = PbServiceManager.entranceExamService;
    const { Data } = await handIn(this, vocabularySub_Commit, test);
    openScreen('VocabularyTestResult', Data);
    this.close();
  }
}
