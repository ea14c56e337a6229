/*
 * Runs one question at a time: `setWords` fills the list and starts the countdown, and a pick or
 * the last tick stops it. The result goes out by mode, as a `TestDis` notice for "cardWar" and
 * "house", or to the world boss service for "boss". `open` decides whether picks count, and
 * `isWrong` remembers a mistake until the next question.
 */
import { GameData } from '../core/GameData';
import type { Image } from '../engine/image';
import type { Cell } from '../engine/list/list';
import { randomInt } from '../engine/random';
import { clock, wallClock } from '../engine/time/clock';
import { stopTweens, tween } from '../engine/time/tween';
import { TestDis } from '../net/TestDis';
import { PbServiceManager } from '../service/PbServiceManager';
import { MeanModeViewUI } from '../ui/newWordGame/MeanModeViewUI';
import { SoundUtil } from './SoundUtil';
import { wordVoice } from './voicePaths';

export interface MeaningOption {
  En: string;
  Cn: string;
}

const SECONDS = 10;
const HURRY = 5;
/** Between the speaker and the clock. */
const WIDEST_WORD = 350;
/**
 * In milliseconds, between a pick and its report, so that the marked option can be seen.
 */
const PAUSE = 500;
/**
 * In degrees: the pie starts at twelve o'clock and runs from -90 to 270.
 */
const TOP = -90;

/**
 * Keyed by the names of the cell's children. `open` is spread into new rows, which resets the
 * marks of the last question, while `right` and `wrong` are assigned to the children of the picked
 * cell.
 */
const LOOKS = {
  open: { optionImg: { skin: 'img/newWordGame/未选中.png' }, symbolIcon: { visible: false } },
  right: {
    optionImg: { skin: 'img/newWordGame/选中.png' },
    symbolIcon: { visible: true, skin: 'img/newWordGame/right.png' },
  },
  wrong: {
    optionImg: { skin: 'img/newWordGame/选错.png' },
    symbolIcon: { visible: true, skin: 'img/newWordGame/wrongs.png' },
  },
};

/**
 * Asks the meaning of one word at a time, with ten seconds for each. Its owner moves it in and out and gives it the
 * words; what it reports, and whether a wrong pick ends the question, follows from the mode.
 */
export class MeanModeView extends MeanModeViewUI {
  /** Since the owner last set them to 0. */
  rightCount = 0;
  wrongNumber = 0;

  private answer: MeaningOption = { En: '', Cn: '' };
  private currentTime = SECONDS;
  /**
   * Set by a wrong pick or by running out of time. In "house" mode the question goes on after
   * either, and this is what gets reported at the end.
   */
  private isWrong = false;
  private bossNo = 0;
  private open = false;

  constructor(private readonly mode: 'boss' | 'cardWar' | 'house' = 'boss') {
    super();
    this.name = 'MeanModeView';
    this.soundBtn.on('click', this.speak, this);
  }

  setBossNo(bossNo: number) {
    this.bossNo = bossNo;
  }

  setProcess(current: number, total: number) {
    this.processTxt.visible = true;
    this.processTxt.text = `${current}/${total}`;
  }

  /** Without an index any of the options is asked. */
  setWords(options: readonly MeaningOption[], index = -1) {
    this.answer = options[index < 0 ? randomInt(0, options.length - 1) : index];
    this.isWrong = false;
    this.open = true;
    this.showWord(this.answer.En);
    const { answerList } = this;
    answerList.renderHandler = this.hookRow;
    answerList.array = options.map((option, i) => ({
      ...LOOKS.open,
      option,
      optionTxt: { text: option.Cn },
      optionWord: { text: 'ABC'[i] ?? 'C' },
    }));
    this.startCountdown();
    this.speak();
  }

  /** Ends the question; the next one starts with `setWords`. */
  dispose() {
    this.open = false;
    this.stopCountdown();
  }

  /**
   * The text is set first, because its width decides the scale. A word 600 wide is shown at 0.5,
   * taking up 300; one 1000 wide gets 0.5 * 0.7 = 0.35 and takes up the full 350.
   */
  private showWord(word: string) {
    const { wordTxt } = this;
    wordTxt.text = word;
    // Its letters are written at twice their size.
    wordTxt.scale = 0.5 * Math.min(1, (2 * WIDEST_WORD) / wordTxt.width);
  }

  private speak() {
    SoundUtil.playSound(wordVoice(this.answer.En, GameData.useUS));
  }

  private startCountdown() {
    this.currentTime = SECONDS;
    this.timeTxt.text = `${SECONDS}s`;
    this.circleImg.skin = 'img/newWordGame/circle1.png';
    Object.assign(this.pie, { startAngle: TOP, endAngle: TOP });
    tween(this.pie, { endAngle: TOP + 360 }, SECONDS * 1000);
    wallClock.every(1000, this.tick, this);
  }

  private stopCountdown() {
    stopTweens(this.pie);
    wallClock.cancel(this.tick, this);
  }

  /**
   * At zero "house" keeps the question open for a late pick, "cardWar" counts a mistake and
   * reports it at once, and "boss" submits "timeout" with the full ten seconds after the pause.
   */
  private tick() {
    this.currentTime--;
    this.timeTxt.text = `${this.currentTime}s`;
    if (this.currentTime <= HURRY) this.circleImg.skin = 'img/newWordGame/circle2.png';
    if (this.currentTime > 0) return;
    this.stopCountdown();
    this.isWrong = true;
    if (this.mode === 'house') return;
    this.open = false;
    if (this.mode === 'cardWar') {
      this.wrongNumber++;
      TestDis.Emit('cardWarAnswer', false);
    } else clock.after(PAUSE, this.tellBoss, this, this.answer.En, 'timeout', SECONDS);
  }

  private readonly hookRow = (cell: Cell) => {
    cell.on('click', this.pick, this, cell);
  };

  private pick(cell: Cell) {
    if (!this.open) return;
    // Also after a wrong pick in "house" mode: the player may go on trying, but without a
    // countdown.
    this.stopCountdown();
    const { En } = cell.record.option as MeaningOption;
    const isRight = En === this.answer.En;
    const { optionImg, symbolIcon } = isRight ? LOOKS.right : LOOKS.wrong;
    Object.assign(cell.child<Image>('optionImg') ?? {}, optionImg);
    Object.assign(cell.child<Image>('symbolIcon') ?? {}, symbolIcon);
    if (isRight) this.rightCount++;
    else this.wrongNumber++;
    SoundUtil.playLocalSound(isRight ? 'sound/right.wav' : 'sound/wrong.wav');
    if (this.mode === 'house' && !isRight) {
      this.isWrong = true;
      return;
    }
    this.open = false;
    // The two notices have opposite senses: `houseAnswer` carries true if there was a mistake,
    // `cardWarAnswer` carries true if the pick was right.
    if (this.mode === 'house') clock.after(PAUSE, this.tell, this, 'houseAnswer', this.isWrong);
    else if (this.mode === 'cardWar') clock.after(PAUSE, this.tell, this, 'cardWarAnswer', isRight);
    else clock.after(PAUSE, this.tellBoss, this, this.answer.En, En, SECONDS - this.currentTime);
  }

  private tell(notice: string, value: boolean) {
    TestDis.Emit(notice, value);
  }

  private tellBoss(asked: string, picked: string, seconds: number) {
    PbServiceManager.worldBossService.BossSubmit(asked, picked, seconds, this.bossNo);
  }
}
