/*
 * Takes the player through a unit word by word: the word is shown and said, recorded, and passed
 * or read again by the server's score. One entry point, goOn(), serves the buttons and the space
 * key and picks the next action from step, while isHeldUp blocks it during a next word's voice, a
 * fight or the result. A reading runs from read() through judge() to pass() or miss(), and full
 * power then starts a fight. A prize, or no word left, leads to the result; a separate server
 * message ends a whole level.
 */
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import type { Reward } from '../../core/reward';
import { WordMode } from '../../core/rules/wordMode';
import { startOf, type TextbookUnit } from '../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords, type WritingWords } from '../../core/rules/wordPlay/wordSet';
import { randomInt } from '../../engine/random';
import { clock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { MessageManager } from '../../net/MessageManager';
import { ChishengManager } from '../../phone/recording/ChishengManager';
import { STUtil } from '../../phone/STUtil';
import { AudioMgr } from '../../sound/AudioMgr';
import { SoundUtil } from '../../sound/SoundUtil';
import { say } from '../../sound/say';
import { wordVoice } from '../../sound/voicePaths';
import { Praise } from '../../widgets/playing/Praise';
import { isReadWell, REASONS } from '../../widgets/speaking/task';
import { hearKeys } from '../../widgets/typing/hearKeys';
import { wordMode } from '../frame/wordMode';
import { followResult } from '../parts/unitResult';
import { releaseStones } from '../play/releaseStones';
import { Board } from './Board';
import { readingTask, type WordScore } from './readingTask';
import { WordPronunceGameViewUI } from './WordPronunceGameViewUI';

/** The score is looked at before a fight. */
const SCORE_SEEN = 1500;
/** So is the last word of a level before its result. */
const LEVEL_SEEN = 2000;

/** The player reads every word of a unit aloud, each one until the server takes it. */
export class WordPronunceGameDemo extends wordMode(WordPronunceGameViewUI) {
  readonly board = new Board(this);
  private readonly praise = new Praise(this.encourageBox);
  private readonly words: StudyWord[];
  private readonly textbookUnit?: TextbookUnit;

  /** Words that were taken, and so the place of the next one. */
  private done = 0;
  private wrong = 0;
  /**
   * Decides what goOn() does next: ready and missed start a recording, reading stops it, passed
   * moves on to the next word or the result.
   */
  private step: 'ready' | 'reading' | 'missed' | 'passed' = 'ready';
  /** The word was read badly before. */
  private isWrong = false;
  /** The voice of a new word is heard out, and so is a fight. */
  private isHeldUp = false;
  /** The whole set is read. */
  private prize?: Reward;

  constructor(
    private readonly bigId: number,
    _smallId: number,
    set: WritingWords,
    private readonly monsterId?: number | string | null,
    isWordgame = false,
  ) {
    super({
      name: 'WordPronunceGameDemo',
      title: '朗读模式',
      mode: WordMode.Reading,
      leaving: '朗读模式中途退出',
    });
    this.words = studyWords(set.wordData);
    // Without a unit, begin() starts at the first word and readingTask() gets no unit either.
    if (!isWordgame) this.textbookUnit = set.unitData;
    STUtil.isHasST();
    ChishengManager.clear();
    this.setUpStage();
    this.addEvents();
    if (this.words.length) this.start();
    else this.leaveEmpty();
  }

  private setUpStage() {
    const { _baseView: frame, bigId, monsterId } = this;
    frame.initData(bigId);
    frame.hideClockTime();
    // Without a monster there is no pet either: showHp() does nothing and releaseStones() is told
    // not to fight.
    if (!monsterId) return;
    frame.showPet();
    frame.showMonster(monsterId);
  }

  private addEvents() {
    this.startRecord.on('click', this.goOn, this);
    this.retryBtn.on('click', this.goOn, this);
    this.nextBtn.on('click', this.goOn, this);
    this.playSoundBtn.on('click', this.speak, this);
    hearKeys(this, { control: () => this.speak(), typed: (key) => key === ' ' && this.goOn() });
    MessageManager.listen('GAME_RESULT_NOTIFY_MSG', () => clock.after(LEVEL_SEEN, this.endLevel, this), this);
    MessageManager.listen('NET_CHANGE', () => this.changeNet(), this);
    MessageManager.listen('ERROR_WORD_MAX_NOTIFY_MSG', () => this.close(), this);
  }

  private start() {
    // Has to come first: it sets done, and sayWord() looks up words[done].
    this.begin();
    this._baseView.showAni(this.mainUI, () => this.sayWord(() => this.explain()));
  }

  /** Also once more after a level. */
  private begin() {
    const { textbookUnit, words } = this;
    this.wrong = 0;
    // Lifts a hold left from the last round, or goOn() would stay blocked in the new one.
    this.isWrong = this.isHeldUp = false;
    this.prize = undefined;
    this.done = textbookUnit ? startOf(textbookUnit, words.length).index : 0;
    this.showCounts();
    this.showHp();
    this.ask();
  }

  /** Players who don't read yet are told what to do. */
  private explain() {
    const { microphone } = this.board;
    // The player may have started recording while the word was still being said, and then needs no
    // hint.
    if (microphone.reading) return;
    microphone.pointAt();
    say('sound/aside/langdu/start.wav', this);
  }

  private showCounts() {
    this._baseView.setProcessTxt(this.done, this.words.length);
    this._baseView.setWrongTxt(this.wrong);
  }

  private showHp() {
    // Hit points are the words still to pass: with 4 of 10 done the monster has 6 of 10.
    if (this.monsterId) this._baseView.updateHp(this.words.length - this.done, this.words.length);
  }

  // ---- one word

  /** There is always one thing to do next, for every finger and for the space key. */
  private goOn() {
    if (this.isClose || this.isHeldUp) return;
    // A second press ends the recording; its score arrives in read(), which is still waiting.
    if (this.step === 'reading') return this.board.microphone.stop();
    if (this.step !== 'passed') return void this.read();
    // The prize is tested first because ask() doesn't just look: it puts the next word on the
    // board, and returns false only past the end of the list.
    if (this.prize || !this.ask()) return void this.showResult();
    this.isHeldUp = true;
    this.sayWord(() => {
      this.isHeldUp = false;
    });
  }

  private ask() {
    const word = this.words[this.done];
    if (!word) return false;
    DebugManager.addAction(`朗读模式开始答题：${word.word}`);
    this.step = 'ready';
    this.board.show(word, this.words[this.done + 1]);
    this.board.ask();
    return true;
  }

  private sayWord(done: () => void) {
    // After a pass, done already points to the new word; after a miss it still points to the one
    // to repeat.
    const { word } = this.words[this.done];
    AudioMgr.playRemoteWord(word, () => !this.isClose && done());
  }

  /** Always in American. */
  private speak() {
    // Taken from the screen and not from words[done], because pass() moves done on while the word
    // just read is still showing.
    const word = this.wordTxt.text;
    if (!this.isHeldUp && this.step !== 'reading') SoundUtil.playSound(wordVoice(word, true));
  }

  // ---- its reading

  private async read() {
    const { board, _baseView: frame, textbookUnit } = this;
    const { word } = this.words[this.done];
    DebugManager.addAction('朗读模式开始录音');
    // Set before the wait, so that another press stops this recording and doesn't start a second
    // one.
    this.step = 'reading';
    board.ask();
    const task = readingTask(this, word, textbookUnit);
    const score = await board.microphone.read(task, (left) => frame.setClockTime(left));
    // No score means no judgement: the word stays, and no mistake is counted.
    if (score) this.judge(score);
    else this.startOver();
  }

  /** The same word can be read again. */
  private startOver() {
    DebugManager.addAction('朗读模式评测异常');
    this.step = 'ready';
  }

  /** What was on its way to the server is lost. */
  private changeNet() {
    Tool.tip(REASONS.late);
    if (this.step !== 'reading') return;
    this.board.microphone.cancel();
    this.startOver();
  }

  private judge(score: WordScore) {
    const { PassFlag, Prize = {}, Result } = score;
    // Only 0 rejects a reading; a reply without Result counts as accepted.
    const isAccepted = Result !== 0;
    DebugManager.addAction('朗读模式评测结果');
    // Stored before pass(), which chooses the new count by it. A missing Prize becomes an empty
    // object, which is still truthy and so still ends the unit.
    if (PassFlag === 1) this.prize = Prize;
    this.board.judge(score, isAccepted);
    if (isAccepted) this.pass(score);
    else this.miss();
    this.showCounts();
    if (!this._baseView.isPowerFull()) return;
    // Held from now on, so that no new recording begins in the 1500 ms before the fight or during
    // it.
    this.isHeldUp = true;
    clock.after(SCORE_SEEN, this.fight, this);
  }

  private pass(score: WordScore) {
    const { LastIndex = 0, LastTotal = LastIndex } = score;
    const { _baseView: frame, prize } = this;
    this.step = 'passed';
    // LastIndex is the place of the next word: 4 makes words[4], the fifth, come next. With a
    // prize LastTotal counts, or LastIndex if that is absent.
    this.done = prize ? LastTotal : LastIndex;
    if (isReadWell(score)) {
      this.praise.give();
      frame.addRightPower();
    } else {
      // Accepted, but not read well. This has to run before isWrong is reset below: two misses and
      // then a weak pass add 1 to wrong, not 2 or 3.
      this.countMiss();
      frame.addWrongPower();
    }
    this.isWrong = false;
    // The last stones fight as if they were a full set.
    if (prize) frame.showPower(frame.getPowerCount());
  }

  private miss() {
    this.step = 'missed';
    this.countMiss();
    this._baseView.addWrongPower();
    const { microphone } = this.board;
    // Remembered so that the advice to try again is dropped if the microphone's reading has
    // changed while the word was said.
    const { reading } = microphone;
    this.sayWord(() => {
      if (microphone.reading === reading) say(`sound/aside/langdu/again_${randomInt(0, 2)}.wav`, this);
    });
  }

  /** Once for each word. */
  private countMiss() {
    if (!this.isWrong) this.wrong++;
    this.isWrong = true;
  }

  private fight() {
    const fought = () => {
      this.isHeldUp = false;
      // After a miss goOn() would record the word again, prize or not, so the result opens from
      // here. After a pass it waits for the next press.
      if (this.prize && this.step === 'missed') this.showResult();
    };
    releaseStones(this._baseView, {
      content: this.mainUI,
      fights: !!this.monsterId,
      isLast: false,
      strike: () => this.showHp(),
      change: () => {},
      next: fought,
    });
  }

  // ---- end

  private async showResult() {
    this.isHeldUp = true;
    DebugManager.addAction('朗读模式答题结束，显示结果');
    // An undefined prize spreads to nothing, so bigId goes along even when the words simply ran
    // out.
    const result = { ...this.prize, bigId: this.bigId };
    followResult(this, await openScreen('MywordResult', { star: 3 }, WordMode.Reading, result));
  }

  /** The server has judged a whole level. */
  private async endLevel() {
    const { bigId } = this;
    this.board.microphone.cancel();
    const result = await openScreen('WordGameResultDialog', 'reading', { bigId });
    followResult(this, result, () => this.begin());
  }

  override close() {
    if (this.isClose) return;
    this.board.microphone.cancel();
    ChishengManager.clear();
    super.close();
  }
}
