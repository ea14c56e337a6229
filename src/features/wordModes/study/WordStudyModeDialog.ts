/*
 * Pages through the words of a study unit and reports what was studied. StudyProgress holds the
 * position and the count of done words, StudyEnding sends the results, and one WordDetailView is
 * refilled for each word; its events drive the paging. A move changes the progress first, since
 * the page's buttons, the monster's health and the request for the next word all read it.
 * Finishing the last word hands control to the ending instead of showing another page.
 */
import { patiently } from '../../../app/patiently';
import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import { WordMode } from '../../../core/rules/wordMode';
import type { WordDetail } from '../../../core/wordRecords';
import { tappedOnce } from '../../../engine/pointer';
import { sounds } from '../../../engine/sound/sounds';
import { clock, wallClock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { WordDetailView } from '../../wordDetail/WordDetailView';
import { wordMode } from '../frame/wordMode';
import { StudyEnding, type StudyUnit } from './StudyEnding';
import { type Place, StudyProgress } from './StudyProgress';
import { PAGE_AT, WordStudyModeDialogUI } from './WordStudyModeDialogUI';

/**
 * The lists run in parallel: one index serves both. An empty or missing meaning falls back to the
 * one in the fetched record.
 */
interface StudyWords {
  Words: readonly string[];
  WordsCn: readonly string[];
}

/** The first mode of a unit: the player pages through its words. Each word that is done strikes the monster. */
export class WordStudyModeDialog extends wordMode(WordStudyModeDialogUI) {
  wordDetailView?: WordDetailView;

  private readonly progress: StudyProgress;
  private readonly ending: StudyEnding;
  /** The time at which the word on show appeared. */
  private costTime = 0;
  /**
   * Read once, so a guide step that changes during the unit doesn't alter whether the player is
   * held.
   */
  private readonly isinGuide = GameData.guideStep <= GuideStep.Rewards;
  private isShowAni = true;

  constructor(
    private readonly unit: StudyUnit,
    private readonly wordSet: StudyWords,
    private readonly monsterId?: number | string | null,
  ) {
    super({ name: 'WordStudyModeDialog', mode: WordMode.Study });
    // With 10 words, an Idx of 4 starts at the fifth word with 4 done; an Idx of 10 or none starts
    // at the first with 0 done.
    this.progress = new StudyProgress(wordSet.Words.length, unit.Idx);
    this.ending = new StudyEnding(unit, this);
    // Needs the progress, because the health shown here is computed from it.
    this.setUpStage();
    this.showWord();
    this._baseView.showAniEx(this.mainBox, () => this.onEntered());
  }

  private setUpStage() {
    const { _baseView: frame, monsterId, unit } = this;
    frame.initData(unit.bigId);
    frame.hideMainUI();
    frame.showPet();
    if (monsterId) frame.showMonster(monsterId);
    frame.hideClockTime();
    frame.hidePower();
    frame.joinCounts();
    this.showHp();
  }

  private onEntered() {
    // The screen may have been closed during the entrance; then no timer may start.
    if (this.isClose) return;
    this.isShowAni = false;
    // The first answer can come before or after the entrance ends. A page that exists is told
    // here; a later one reads the flag when it is built.
    this.wordDetailView?.setAppearAniStatus(false);
    if (GameData.IS_AUTO_ANSWER) clock.every(1000, this.answerItself, this);
  }

  // ---- one word

  private async showWord() {
    const { progress, wordSet } = this;
    const { index } = progress;
    const word = wordSet.Words[index];
    sounds.stopAll();
    this.costTime = wallClock.now();
    this.note(`开始学习：${word}`);
    this._baseView.setProcessTxt(progress.done, progress.count);
    const Cn = wordSet.WordsCn[index];
    const answer = await patiently(this, PbServiceManager.mywordService.gameWord, { Word: word });
    const found = answer?.Data;
    const record = found?.Word ? found : { Word: word, Cn: '', Symbol: '', SymbolUs: '', Phonic: '' };
    // The player may have paged on while the request ran. An answer for a word that has been left
    // is dropped, or it would overwrite the current page.
    if (progress.index === index) this.onWordDetail({ ...record, Cn: Cn || record.Cn });
  }

  private onWordDetail(word: WordDetail) {
    // Only the first word builds the page and its listeners; building it again would stack pages.
    if (this.wordDetailView) return this.wordDetailView.setWordData(word);
    const page = this.mainBox.addChild(new WordDetailView(word));
    this.wordDetailView = page;
    page.setStudyMode();
    page.setAppearAniStatus(this.isShowAni);
    page.moreImg.on('click', this.onMoreClick, this);
    page.on('next', this.onNextWord, this);
    page.on('previous', this.onPreWord, this);
    this.showPlace();
  }

  private showPlace() {
    const status: Record<Place, () => void> = {
      first: () => this.wordDetailView?.setFirstWordStatus(),
      middle: () => this.wordDetailView?.setMiddleWordStatus(),
      last: () => this.wordDetailView?.setLastWordStatus(),
    };
    // Before the page exists this does nothing, which is why onWordDetail calls it again. A single
    // word counts as last, not first.
    status[this.progress.place]();
  }

  private onMoreClick() {
    const showsMore = this.wordDetailView?.shorOrHideMore();
    if (showsMore === undefined) return;
    tappedOnce();
    tween(this.mainBox, { x: showsMore ? PAGE_AT.over : PAGE_AT.beside }, 300, { ease: 'quadOut' });
    // Both would stick out from under the wide page.
    const { modeProgressSp, monsterBox } = this._baseView;
    for (const beside of [modeProgressSp, monsterBox]) tween(beside, { alpha: showsMore ? 0 : 1 }, 300);
  }

  // ---- from word to word

  private onNextWord() {
    if (!this.wordDetailView?.isRenderComplete) return;
    const { progress, wordSet } = this;
    // Must be read before next() moves the index, as the word that was left is the one to report.
    const left = wordSet.Words[progress.index];
    // Of 3 words, leaving the first gives done 1. Going back and leaving it again moves to index
    // 1, which is not above 1, so it neither strikes nor reports twice.
    const { isNew, ends } = progress.next();
    if (isNew) this.strikeMonster();
    // Comes before allDone(), after which the ending ignores single words, and before showWord(),
    // which resets the start time.
    if (isNew) this.ending.wordDone(left, wallClock.now() - this.costTime);
    if (ends) return this.ending.allDone();
    this.showPlace();
    this.showWord();
  }

  private onPreWord() {
    if (!this.wordDetailView?.isRenderComplete || !this.progress.previous()) return;
    this.showPlace();
    this.showWord();
  }

  private strikeMonster() {
    const { _baseView: frame, progress } = this;
    frame.setProcessTxt(progress.done, progress.count);
    // The counter changes at once, the health only when the frame calls back. By then the frame
    // may be closed, hence the check in showHp().
    frame.monsterInjury(() => this.showHp());
  }

  private showHp() {
    // Health is the share of words still to do: 4 done of 10 shows 6 of 10.
    if (!this._baseView.isClose) this._baseView.updateHp(this.progress.left, this.progress.count);
  }

  private answerItself() {
    // A tick that comes before the page has rendered is ignored by onNextWord(), and the next one
    // tries again.
    this.onNextWord();
    if (this.ending.isOver) clock.cancel(this.answerItself, this);
  }

  // ---- what the result leads to

  override restart() {
    // Reset first, since the health, the place and the word shown below are all taken from the
    // progress.
    this.progress.restart();
    this.ending.forget();
    this.showHp();
    this.showPlace();
    this.showWord();
  }

  /** Islands hear of a unit only when it is done. */
  protected override get losesAnswers() {
    const { done, left } = this.progress;
    // True only partway: with 5 words, 2 done would be lost, while with 0 or 5 done there is
    // nothing to lose.
    return this.unit.TypeName === undefined && done > 0 && left > 0;
  }

  /** The newbie guide keeps its player until the words are done. */
  protected override get isHeld() {
    return this.isinGuide && !this.ending.isOver;
  }

  override close() {
    // The page is missing if the screen closes before the first answer.
    this.wordDetailView?.hush();
    super.close();
  }
}
