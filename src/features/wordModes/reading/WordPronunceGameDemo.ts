import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { Reward } from '../../../core/reward';
import { WordMode } from '../../../core/rules/wordMode';
import { startOf, type TextbookUnit } from '../../../core/rules/wordPlay/sources';
import { studyWords, type WritingWords } from '../../../core/rules/wordPlay/wordSet';
import { clock } from '../../../engine/time/clock';
import { MessageManager } from '../../../net/MessageManager';
import { TestDis } from '../../../net/TestDis';
import { STUtil } from '../../../phone/STUtil';
import { hearLevelEnd } from '../../../service/endingLevel';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { hush, say } from '../../../sound/say';
import { wordVoice } from '../../../sound/voicePaths';
import { Praise } from '../../../widgets/playing/Praise';
import { followResult } from '../../../widgets/results/unitResult';
import { ears } from '../../../widgets/speaking/ears';
import { ReadingSet } from '../../../widgets/speaking/ReadingSet';
import { isReadWell, REASONS } from '../../../widgets/speaking/task';
import { wordMode } from '../frame/wordMode';
import { releaseStones } from '../play/releaseStones';
import { Board } from './Board';
import { readingTask, type WordScore } from './readingTask';
import { WordPronunceGameViewUI } from './WordPronunceGameViewUI';

/** The score is looked at before a fight. */
const SCORE_SEEN = 1500;
/** The last word of a level is looked at before its result. */
const LEVEL_SEEN = 2000;

/** The player reads every word of a unit aloud. The score is looked at, and a tap leads on. */
export class WordPronunceGameDemo extends wordMode(WordPronunceGameViewUI) {
  readonly board = new Board(this);
  readonly set = new ReadingSet<WordScore>(this);
  private readonly praise = new Praise(this.encourageBox);
  private readonly textbookUnit?: TextbookUnit;

  private wrong = 0;
  /** The word was read badly before. */
  private isWrong = false;
  /** The whole set is read. */
  private prize?: Reward;

  constructor(
    private readonly bigId: number,
    _smallId: number,
    { wordData, unitData }: WritingWords,
    private readonly monsterId?: number | string | null,
    isWordgame = false,
  ) {
    super({
      name: 'WordPronunceGameDemo',
      mode: WordMode.Reading,
    });
    this.set.words = studyWords(wordData);
    if (!isWordgame) this.textbookUnit = unitData;
    STUtil.isHasST();
    this.setUpStage();
    this.nextBtn.on('click', this.set.goOn, this.set);
    hearLevelEnd(() => clock.after(LEVEL_SEEN, this.endLevel, this), this);
    TestDis.AddNotice('NET_CHANGE', this, () => this.changeNet());
    MessageManager.addMessage('ERROR_WORD_MAX_NOTIFY_MSG', this, () => this.close());
    if (this.set.words.length) this.start();
    else this.leaveEmpty();
  }

  private setUpStage() {
    const { _baseView: frame, bigId, monsterId } = this;
    frame.initData(bigId);
    frame.hideClockTime();
    if (!monsterId) return;
    frame.showPet();
    frame.showMonster(monsterId);
  }

  private start() {
    this.begin();
    this._baseView.showAni(this.mainUI, () => this.sayWord(() => this.explain()));
  }

  override restart() {
    this.begin();
  }

  private begin() {
    const { textbookUnit, set } = this;
    this.wrong = 0;
    this.isWrong = false;
    this.prize = undefined;
    set.done = textbookUnit ? startOf(textbookUnit, set.words.length).index : 0;
    this.showCounts();
    this.showHp();
    set.next();
    set.step = 'ready';
  }

  /** Players who don't read yet are told what to do. */
  private explain() {
    const { microphone } = this.set;
    if (microphone.reading) return;
    microphone.pointAt();
    say('sound/aside/langdu/start.wav', this);
  }

  private showCounts() {
    this._baseView.setProcessTxt(this.set.done, this.set.words.length);
    this._baseView.setWrongTxt(this.wrong);
  }

  private showHp() {
    const { words, done } = this.set;
    if (this.monsterId) this._baseView.updateHp(words.length - done, words.length);
  }

  // ---- one word

  goOn() {
    const { set } = this;
    SoundUtil.stopSound(wordVoice(this.wordTxt.text, GameData.useUS));
    hush();
    if (this.prize || !set.next()) return void this.showResult();
    this.sayWord(() => {
      set.step = 'ready';
      if (ears.areDeaf) set.microphone.leadOn();
    });
  }

  /** Nothing follows when the player reads meanwhile. */
  private sayWord(then: () => void) {
    const { microphone, word } = this.set;
    const { reading } = microphone;
    AudioMgr.playRemoteWord(word.word, () => !this.isClose && microphone.reading === reading && then());
  }

  /** Always in American. */
  speak() {
    const { step, isFree } = this.set;
    if (!isFree && step !== 'passed') return;
    hush();
    AudioMgr.playSound(wordVoice(this.wordTxt.text, true));
  }

  task(word: string) {
    return readingTask(this, word, this.textbookUnit);
  }

  showTime(left: number) {
    this._baseView.setClockTime(left);
  }

  /** A recording that was on its way to the server is lost. */
  private changeNet() {
    Tool.tip(REASONS.late);
    if (this.set.step === 'reading') this.note('评测异常');
    this.breakOff();
  }

  /** The word can be read again. */
  private breakOff() {
    const { set } = this;
    if (set.step !== 'reading') return;
    set.stop();
    set.step = 'ready';
  }

  judge(score: WordScore) {
    const { Result, PassFlag, Prize = {}, LastIndex = 0, LastTotal = LastIndex } = score;
    const { _baseView: frame, set } = this;
    const isAccepted = Result !== 0;
    if (PassFlag === 1) this.prize = Prize;
    this.board.judge(score, isAccepted);
    if (isAccepted) set.pass(this.prize ? LastTotal : LastIndex, score);
    else set.comfort();
    if (isReadWell(score)) this.praise.give();
    // A word that is taken is never a wrong one, also when it was taken only for patience.
    if (isAccepted) frame.addRightPower();
    else {
      // A wrong word counts once.
      if (!this.isWrong) this.wrong++;
      frame.addWrongPower();
    }
    this.isWrong = !isAccepted;
    this.showCounts();
    // The last stones fight as if they were a full set.
    if (isAccepted && this.prize) frame.showPower(frame.getPowerCount());
    if (!frame.isPowerFull()) return;
    set.step = 'held';
    this.board.hold(true);
    clock.after(SCORE_SEEN, this.fight, this, isAccepted);
  }

  private fight(isAccepted: boolean) {
    const { set } = this;
    const fought = () => {
      this.board.hold(false);
      // The words may have begun anew.
      if (set.step !== 'held') return;
      set.step = isAccepted ? 'passed' : 'ready';
      if (this.prize && !isAccepted) this.showResult();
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
    this.set.step = 'held';
    this.note('答题结束，显示结果');
    const result = { ...this.prize, bigId: this.bigId };
    followResult(this, await openScreen('MywordResult', { star: 3 }, WordMode.Reading, result));
  }

  /** The server has judged a whole level. */
  private async endLevel() {
    const { bigId } = this;
    this.set.stop();
    followResult(this, await openScreen('WordGameResultDialog', 'reading', { bigId }));
  }

  /** Units of textbooks go on from where they were left. */
  protected override get losesAnswers() {
    const { done, words } = this.set;
    return !this.textbookUnit && done > 0 && done < words.length;
  }

  /** The reading ends, as the microphone would hear the question. */
  protected override askToLeave() {
    this.breakOff();
    super.askToLeave();
  }

  override close() {
    if (this.isClose) return;
    this.set.stop();
    super.close();
  }
}
