/*
 * Runs a copying exercise from loading its words to the final report. Words arrive through the
 * constructor or a server request, and start() then picks the first one and lets the stage bring
 * the content in. openInput() opens typing once that move is over. Accepted letters pass through
 * type() into CopiedWord, which decides whether they fit, then to the row and the keyboards. A
 * full word leads through finishWord() and, after a pause, goOn(), which updates the stage and
 * either opens the next word or hands over to the ending. `done` and `isOpen` tie these steps
 * together.
 */
import { GameData } from '../../core/GameData';
import { WordMode } from '../../core/rules/wordMode';
import { CopiedWord } from '../../core/rules/wordPlay/CopiedWord';
import { sourceOf, startOf, type WordSource } from '../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords, type WritingWords } from '../../core/rules/wordPlay/wordSet';
import type { WordLists } from '../../core/rules/wordSets';
import { sounds } from '../../engine/sound/sounds';
import { clock, wallClock } from '../../engine/time/clock';
import { ImgUtil } from '../../figures/ImgUtil';
import { DebugManager } from '../../net/DebugManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { reportAnswer } from '../../service/wordAnswers';
import { AudioMgr } from '../../sound/AudioMgr';
import { SoundUtil } from '../../sound/SoundUtil';
import { wordMode } from '../frame/wordMode';
import { burst } from '../parts/burst';
import { Praise } from '../parts/Praise';
import { releaseStones } from '../parts/releaseStones';
import { hearKeys } from '../typing/hearKeys';
import { Keyboards } from '../typing/Keyboards';
import { CopyEnding } from './CopyEnding';
import { CopyModeViewUI, MEANING, PLACES, SYMBOL } from './CopyModeViewUI';
import { WordRow } from './WordRow';

/**
 * How long a finished word stays before goOn() runs. Letters typed meanwhile have no effect,
 * because finishWord() has closed the input.
 */
const DONE_FOR = 2000;

/** Shows one word after the other in grey; the player types it letter by letter. Wrong letters don't count. */
export class CopyModeView extends wordMode(CopyModeViewUI) {
  private readonly source: WordSource;
  private readonly ending: CopyEnding;
  private readonly keyboards = new Keyboards(
    this,
    (letter) => this.type(letter),
    (isWhole) => this.arrange(isWhole),
  );
  private readonly row = new WordRow(this);
  private readonly praise = new Praise(this.aniBox);

  private words: StudyWord[] = [];
  /**
   * Both the number of finished words and the index of the next one to show. Between finishWord()
   * and the next showWord() it is already one ahead of `word`.
   */
  private done = 0;
  private word: StudyWord = { word: '', meaning: '', symbol: '' };
  private copied = new CopiedWord('');
  /**
   * Gate for type(): opened by openInput() when a word is in place, closed by finishWord().
   */
  private isOpen = false;
  /**
   * Start of the current word's time, whereas `startTime` belongs to the whole run.
   */
  private shownAt = 0;
  private startTime = 0;
  /** The first key counts as the start: until then the player has looked for the keyboard. */
  private isKeyTouched = false;

  /** `unit` is one of an island; there is none for a textbook's, and for a whole level, which has no words yet. */
  constructor(
    code: number,
    level: number,
    private readonly monsterId?: number | string | null,
    wordsData?: WritingWords | null,
    unit?: number,
  ) {
    super({
      name: 'CopyModeView',
      title: '抄写模式',
      mode: WordMode.Copy,
      leaving: '抄写模式中途退出',
      music: 'silent',
    });
    this.source = sourceOf(Number(code), Number(level), wordsData, unit);
    this.ending = new CopyEnding(this, this.source, wordsData?.score ?? 0);
    this.setUpStage();
    this.addEvents();
    // The content stays hidden until start() has words, which may be only after the server has
    // answered.
    this.mainUI.visible = false;
    if (wordsData) this.start(wordsData.wordData);
    else this.fetchWords();
  }

  private setUpStage() {
    const { _baseView: frame, source, monsterId } = this;
    // This comes before showPet(), which reads the pet module that initData() fetches. No level is
    // passed, so the stage has no level type to choose a guardian by.
    frame.initData(source.code);
    frame.hideClockTime();
    if (!monsterId) return;
    frame.showPet();
    frame.showMonster(monsterId);
  }

  private addEvents() {
    hearKeys(this, { typed: (letter) => this.onKey(letter), control: () => this.speak() });
    this.soundBtn.on('click', this.speak, this);
  }

  // ---- start

  private async fetchWords() {
    const { code: BigId, level: SmallId } = this.source;
    const game = { GameMode: String(WordMode.Copy), BigId, SmallId };
    const answer = await PbServiceManager.gameService.startRequest(this, game);
    // An answer without data still goes to start(), which treats it as an empty list; no answer at
    // all closes the screen.
    if (answer) this.start(answer.Data);
    else this.close();
  }

  private start(lists?: WordLists | null) {
    // The screen may have been closed while the request was running.
    if (this.isClose) return;
    this.words = lists ? studyWords(lists) : [];
    if (!this.words.length) return this.leaveEmpty();
    const { source, words, mainUI } = this;
    // A textbook resumes at the place startOf() finds. With index 3 of 10 words, the count reads
    // 3/10, the monster has 7 of 10 left and words[3] is shown.
    this.begin(source.kind === 'textbook' ? startOf(source.unitData, words.length).index : 0);
    mainUI.visible = true;
    this._baseView.showAni(mainUI, () => this.openInput());
    // The timer keeps running between words; type() ignores its letters while the input is closed.
    if (GameData.IS_AUTO_ANSWER) clock.every(100, () => this.type(this.copied.expected), this);
  }

  private begin(done: number) {
    this.done = done;
    this.startTime = wallClock.now();
    this.isKeyTouched = false;
    this.showCounts();
    this.showHp();
    this.showWord();
  }

  private showCounts() {
    this._baseView.setProcessTxt(this.done, this.words.length);
  }

  private showHp() {
    // The monster's health is the number of words left: 10 words with 3 done give 7 of 10.
    if (this.monsterId) this._baseView.updateHp(this.words.length - this.done, this.words.length);
  }

  // ---- one word

  private showWord() {
    this.word = this.words[this.done];
    const { word, meaning, symbol } = this.word;
    DebugManager.addAction(`抄写模式开始答题：${word}`);
    this.showMeaning(meaning, symbol);
    this._baseView.showImg(word, this.words[this.done + 1]?.word);
    // Units come with their own words; for whole levels the content server shows how each is put together.
    if (this.source.kind === 'level') this.wordSplit.skin = ImgUtil.getWordSplitUrl(word);
    this.row.show(word);
    this.copied = new CopiedWord(word);
    // The keyboards are offered the new CopiedWord, so it has to replace the previous word's
    // before this call.
    this.keyboards.offer(this.copied);
  }

  /** The meaning stands where the keyboard leaves room. */
  private arrange(isWhole: boolean) {
    // The keys of PLACES are names of nodes on this view, so an entry added there is moved here
    // too. Both arrangements need the same nodes and properties, or a value from the one would
    // linger in the other.
    const places = isWhole ? PLACES.besidePicture : PLACES.belowPicture;
    for (const [part, place] of Object.entries(places))
      Object.assign(this[part as keyof typeof places], place);
  }

  private showMeaning(meaning: string, symbol: string) {
    const { cnTxt, phonicTxt } = this;
    // A meaning of 5 signs gets 2 * 44 = 88, one of 6 gets 2 * 28 = 56.
    cnTxt.fontSize = 2 * (meaning.length > MEANING.longest ? MEANING.small : MEANING.size);
    cnTxt.text = meaning;
    phonicTxt.text = symbol;
    // Measured after the text is set. A width of 400 gives 0.5 * 300 / 400 = 0.375 and so 150 on
    // screen; up to 300 the scale stays 0.5.
    phonicTxt.scale = 0.5 * Math.min(1, (2 * SYMBOL.width) / phonicTxt.width);
  }

  /** The word can be typed from now on. */
  private openInput() {
    if (this.isClose) return;
    this.isOpen = true;
    // Taken here and not in showWord(), so that the time a word needs to move in isn't charged to
    // the player.
    this.shownAt = wallClock.now();
    this.speak();
  }

  private speak() {
    if (this.word.word) AudioMgr.playRemoteWord(this.word.word);
  }

  // ---- typing

  private onKey(letter: string) {
    if (!this.isKeyTouched) this.startTime = wallClock.now();
    this.isKeyTouched = true;
    this.keyboards.press(letter);
    this.type(letter);
  }

  /**
   * Returns false only for a letter that CopiedWord refuses; while the input is closed, letters
   * are dropped but answered with true.
   */
  private type(letter: string) {
    const { copied } = this;
    // Read before copied.type() moves the length on. In "cat", going from 1 to 2 makes the row
    // write "ca" and lets the sign at place 1, the "a", jump.
    const place = copied.length;
    if (!this.isOpen) return true;
    if (!copied.type(letter)) return false;
    SoundUtil.playLocalSound('sound/keyclick.wav');
    this.row.write(copied.length, place);
    this.keyboards.offer(copied);
    if (copied.isDone) this.finishWord();
    return true;
  }

  private finishWord() {
    const { _baseView: frame, word, source, shownAt } = this;
    // Closed first, so that no further letter can finish the same word twice during the pause.
    this.isOpen = false;
    this.speak();
    // `right` is fixed because a word can only be completed with accepted letters.
    const answer = { word, right: true, costTime: wallClock.now() - shownAt, mode: WordMode.Copy };
    if (source.kind === 'textbook') this.ending.outcome.submit(answer);
    reportAnswer(source, answer, word.word);
    this.done++;
    this.showCounts();
    frame.addRightPower();
    this.row.cheer();
    burst(this, this.wordScrollView);
    this.praise.give();
    clock.after(DONE_FOR, this.goOn, this);
  }

  private goOn() {
    // finishWord() has already counted the word, so after the last of 10 `done` is 10.
    const isLast = this.done >= this.words.length;
    sounds.stopAll();
    // The total time is taken before the stones are released, so a fight doesn't lengthen it.
    if (isLast) this.ending.report(wallClock.now() - this.startTime);
    releaseStones(this._baseView, {
      content: this.mainUI,
      fights: !!this.monsterId,
      isLast,
      // Only here does the monster lose the finished word's point; finishWord() updates just the
      // count.
      strike: () => this.showHp(),
      // showWord() reads words[done], which lies past the end after the last word, so this may run
      // only while `isLast` is false.
      change: () => this.showWord(),
      next: () => (isLast ? this.ending.fought() : this.openInput()),
    });
  }

  // ---- what the result leads to

  restart() {
    // Starts from the first word, even where start() resumed a textbook further on.
    this.begin(0);
    // The last fight has taken the words away.
    if (this.monsterId) this._baseView.showMainUIByAni(this.mainUI, () => this.openInput(), true);
    else this.openInput();
  }
}
