/*
 * Runs a quiz that goes on until each word has been matched with its meaning. The constructor
 * shuffles the words and deals them to the table, which calls back with match or miss once two
 * cards are picked. A miss waits and then puts the cards back. A match is counted and submitted,
 * the word is shown and heard, it slides away, and goOn deals again or ends the quiz. On both
 * paths the table keeps its two picked cards, which blocks further taps until putBack or deal lets
 * go of them.
 */
import { GameData } from '../../../core/GameData';
import { WordMode } from '../../../core/rules/wordMode';
import { sourceOf, type WordSource } from '../../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords, type WritingWords } from '../../../core/rules/wordPlay/wordSet';
import { assign } from '../../../engine/assign';
import { free, load } from '../../../engine/load/load';
import { shuffle } from '../../../engine/random';
import { clock, wallClock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import { writeMessage } from '../../../kit/message';
import { SetOutcome } from '../../../service/SetOutcome';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { endUnit } from '../../../widgets/results/unitResult';
import { wordMode } from '../frame/wordMode';
import { teach } from '../parts/teach';
import { CardTable } from './CardTable';
import { PICTURE, ReviewWordViewUI } from './ReviewWordViewUI';

const JUDGED_FOR = 1000;
const SLIDE = 500;
const STARS = 3;

/** The quiz over a few levels: each word is to be matched with its meaning. */
export class ReviewWordView extends wordMode(ReviewWordViewUI) {
  private readonly source: WordSource;
  private readonly outcome: SetOutcome;
  /**
   * Fields are set after super() returns, so the lists that CardTable hooks into exist by then.
   */
  readonly table = new CardTable(this, (pair, isMatch) => (isMatch ? this.match(pair) : this.miss(pair)));
  private readonly pictures: string[] = [];

  /**
   * Words that have not been on the table yet; pairs that lie there are kept by the table alone.
   */
  private waiting: readonly StudyWord[];
  private readonly wordsCount: number;
  private rightCount = 0;
  private errorCount = 0;
  private startedAt = 0;

  constructor(
    code: number,
    level: number,
    monsterId: number | string | undefined,
    { wordData }: WritingWords,
    unit: number,
  ) {
    super({
      name: 'ReviewWordView',
      title: '单元小测',
      again: WordMode.Compose,
    });
    this.source = sourceOf(Number(code), Number(level), [], unit);
    this.outcome = new SetOutcome(this.source, this);
    this.waiting = shuffle(studyWords(wordData));
    this.wordsCount = this.waiting.length;
    this.setUpStage(monsterId);
    this.note('开始答题');
    this.showCounts();
    this.showHp();
    // The deal below already starts the answer time. This callback starts it anew, so the time
    // before it is not counted.
    this._baseView.showAniEx2(this.mainUI, () => this.startAnswer());
    this.deal();
  }

  protected override get losesAnswers() {
    // With 10 words, 1 to 9 matches can be lost; misses alone are nothing to lose.
    return this.rightCount > 0 && this.rightCount < this.wordsCount;
  }

  private setUpStage(monsterId?: number | string) {
    const { _baseView: frame, source } = this;
    frame.initData(source.code, source.level);
    frame.hideMode();
    frame.hideClockTime();
    frame.hidePower();
    frame.joinCounts();
    frame.hideImg();
    frame.setModelTip('请将单词和释义进行匹配');
    frame.showPet();
    if (monsterId) frame.showMonster(monsterId);
  }

  private showCounts() {
    this._baseView.setProcessTxt(this.rightCount, this.wordsCount);
    this._baseView.setWrongTxt(this.errorCount);
  }

  private showHp() {
    // The monster's health is the number of unmatched words: 3 matches out of 10 leave 7 of 10.
    this._baseView.updateHp(this.wordsCount - this.rightCount, this.wordsCount);
  }

  // ---- cards

  private deal() {
    this.waiting = this.table.deal(this.waiting);
    this.startAnswer();
  }

  private startAnswer() {
    this.startedAt = wallClock.now();
    // The constructor leads here twice, so no pair is tapped while the cards still appear.
    if (GameData.IS_AUTO_ANSWER && !this._baseView.isAppearAni) this.table.playItself();
  }

  private miss({ word }: StudyWord) {
    SoundUtil.playLocalSound('sound/wrong.wav');
    // The partner is found through the first picked card, so this must come before putBack forgets
    // it.
    teach(word, this.table.partner);
    this.errorCount++;
    this.showCounts();
    const again = () => {
      this.table.putBack();
      this.startAnswer();
    };
    clock.after(JUDGED_FOR, again, this);
  }

  /** Only matches are reported: they end the quiz, whatever was tried before. */
  private match(word: StudyWord) {
    const { outcome, startedAt } = this;
    SoundUtil.playLocalSound('sound/correct.wav');
    this.rightCount++;
    this.showCounts();
    this._baseView.monsterInjury();
    this.showHp();
    // Counts from the last start, which a miss renews: a match 2000 after the cards were put back
    // costs 2000, however long the tries before took.
    const costTime = wallClock.now() - startedAt;
    outcome.submit({ word, right: true, costTime, mode: WordMode.Compose });
    this.showWord(word.word);
  }

  // ---- the matched word

  private showWord(word: string) {
    const hasImg = ImgUtil.hasWordImg(word);
    writeMessage(this.matchedTxt, hasImg ? '' : word, 54);
    this.showPicture(hasImg ? ImgUtil.getWordImgUrl(word) : '');
    const slideAway = () =>
      tween(this.wordImgBg, { y: PICTURE.gone }, SLIDE, { ease: 'quintOut', done: () => this.goOn() });
    AudioMgr.playRemoteWord(word, () => !this.isClose && clock.after(JUDGED_FOR, slideAway, this));
  }

  private showPicture(path: string) {
    const { wordImgBg, wordImg } = this;
    wordImg.skin = '';
    // The last slide left the frame at PICTURE.gone and goOn hid it, so place and visibility are
    // set again.
    assign(wordImgBg, { x: PICTURE.x, y: PICTURE.y, visible: true });
    if (!path) return;
    this.pictures.push(path);
    load(path, {
      done: (found) => {
        // A picture that arrives late is dropped when the screen is closed or a newer path was
        // asked for.
        if (found && !this.isClose && this.pictures[this.pictures.length - 1] === path) wordImg.skin = path;
      },
    });
  }

  private goOn() {
    if (this.isClose) return;
    this.wordImgBg.visible = false;
    this.deal();
    // The deal may fill an empty table from the waiting words, so only a table still empty
    // afterwards ends the quiz.
    if (this.table.isEmpty) this.end();
  }

  // ---- end

  private end() {
    this.note('结束，显示结果');
    endUnit(this, this.outcome, { mode: WordMode.Compose, stars: STARS });
  }

  override close() {
    if (this.isClose) return;
    super.close();
    for (const path of this.pictures) free(path);
  }
}
