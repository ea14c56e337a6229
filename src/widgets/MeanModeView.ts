import type { MeaningOption } from '../core/wordRecords';
import { assign } from '../engine/assign';
import type { GameNode } from '../engine/node';
import { restAtFirst } from '../engine/pointer';
import { randomInt } from '../engine/random';
import { clock } from '../engine/time/clock';
import { EffectUtil } from '../figures/EffectUtil';
import { MovingHand } from '../figures/MovingHand';
import { writeMessage } from '../kit/message';
import { AudioMgr } from '../sound/AudioMgr';
import { SoundUtil } from '../sound/SoundUtil';
import { Countdown } from './countdownRing';
import { MeanModeViewUI } from './MeanModeViewUI';

/** As the server counts it: the English words, and the seconds it took. */
export interface MeaningAnswer {
  Title: string;
  Answer: string;
  CostTime: number;
}

/** Of the word, and of what it may mean. */
const LARGEST = { word: 56, meaning: 28 };
const PAUSE = 500;
/**
 * After so many misses of the same word one wrong answer steps back, and then the hand points at the right one: sooner
 * than in a level, which gives twice the time for a word.
 */
const HELP = { easier: 1, finger: 2 };

const OPEN = 'img/newWordGame/未选中.png';
const JUDGED = {
  right: { row: 'img/newWordGame/选中.png', mark: 'img/newWordGame/right.png' },
  wrong: { row: 'img/newWordGame/选错.png', mark: 'img/newWordGame/wrongs.png' },
};

/**
 * Asks the meaning of one word at a time, with ten seconds for each. Its owner moves it in and out and gives it the
 * words; whether a wrong pick ends the question follows from the mode.
 */
export class MeanModeView extends MeanModeViewUI {
  /** Since the owner last set them to 0. */
  rightCount = 0;
  wrongNumber = 0;

  private options: readonly MeaningOption[] = [];
  private answer: MeaningOption = { En: '', Cn: '' };
  private isWrong = false;
  private open = false;
  private readonly hand = new MovingHand();
  private readonly countdown = new Countdown(this, () => this.timeOver(), this.mode === 'cardWar');

  /**
   * `answered` hears of each word once, and whether the player knew it at once. For a boss it is called in that moment:
   * a player who leaves then has used up a try. Else the player first sees how the answer was judged.
   */
  constructor(
    private readonly mode: 'boss' | 'cardWar' | 'house',
    private readonly answered: (isRight: boolean, answer: MeaningAnswer) => void,
  ) {
    super();
    this.name = 'MeanModeView';
    this.soundBtn.on('click', this.speak, this);
    this.answerList.onCellTap = (row) => this.pick(row);
  }

  setProcess(current: number, total: number) {
    this.processTxt.visible = true;
    this.processTxt.text = `${current}/${total}`;
  }

  /** Without an index any of the options is asked. A word that was missed comes back with help. */
  setWords(options: readonly MeaningOption[], index = -1, timesMissed = 0) {
    this.options = options;
    this.answer = options[index < 0 ? randomInt(0, options.length - 1) : index];
    this.isWrong = false;
    this.open = true;
    this.lateTxt.visible = false;
    writeMessage(this.wordTxt, this.answer.En, LARGEST.word);
    this.answerList.show(options, (row, { Cn }, i) => {
      row.optionImg.skin = OPEN;
      row.gray = false;
      row.symbolIcon.visible = false;
      writeMessage(row.optionTxt, Cn, LARGEST.meaning);
      row.optionWord.text = 'ABC'[i] ?? 'C';
    });
    this.help(timesMissed);
    for (const cell of this.answerList.shownCells) restAtFirst(cell);
    this.countdown.start();
    // Whoever is shown the answer has all the time.
    if (timesMissed >= HELP.finger) this.countdown.stop();
    this.speak();
  }

  /** No word can hold a player for ever. */
  private help(timesMissed: number) {
    const { options, answer, answerList, hand } = this;
    const wrong = answerList.cellOf(options.find((option) => option !== answer));
    if (wrong && timesMissed >= HELP.easier) wrong.gray = true;
    hand.callTo(timesMissed >= HELP.finger ? answerList.cellOf(answer) : undefined);
  }

  /** Time ran out before the first pick. */
  get isLate() {
    return this.countdown.isOver;
  }

  /** Ends the question; the next one starts with `setWords`. */
  dispose() {
    this.open = false;
    this.countdown.stop();
  }

  private speak() {
    AudioMgr.playRemoteWord(this.answer.En);
  }

  private timeOver() {
    this.isWrong = true;
    if (this.mode === 'house') return this.hurry();
    this.open = false;
    this.wrongNumber++;
    this.answered(false, { Title: this.answer.En, Answer: 'timeout', CostTime: this.countdown.used });
  }

  /** The question stays open, but it will come back. */
  private hurry() {
    this.lateTxt.visible = true;
    EffectUtil.shake(this.ringBox, true);
    this.speak();
  }

  /** The wrong answer steps back, and the player hears the word once more. */
  private askAgain(picked: GameNode) {
    if (!this.open) return;
    picked.gray = true;
    this.speak();
  }

  private pick(row: number) {
    const cell = this.answerList.cellAt(row);
    if (!this.open || !cell) return;
    this.countdown.stop();
    const { En } = this.options[row];
    const isRight = En === this.answer.En;
    const look = isRight ? JUDGED.right : JUDGED.wrong;
    cell.optionImg.skin = look.row;
    assign(cell.symbolIcon, { skin: look.mark, visible: true });
    if (isRight) this.rightCount++;
    else this.wrongNumber++;
    SoundUtil.playLocalSound(isRight ? 'sound/right.wav' : 'sound/wrong.wav');
    if (this.mode === 'house' && !isRight) {
      this.isWrong = true;
      clock.after(PAUSE, this.askAgain, this, cell);
      return;
    }
    this.open = false;
    const answer = { Title: this.answer.En, Answer: En, CostTime: this.countdown.used };
    if (this.mode === 'boss') this.answered(isRight, answer);
    else clock.after(PAUSE, this.answered, this, isRight && !this.isWrong, answer);
  }
}
