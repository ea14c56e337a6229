/*
 * Runs the study of a unit as pages of one word each. StudyProgress keeps the place, showWord()
 * fetches the record for it, and a single WordDetailView is refilled from page to page. The page's
 * next and previous notices move the place, and a word done for the first time strikes the
 * monster. A textbook unit submits each such word and gets its result in a reply, while an
 * island's unit is reported once by finish(). Experience comes in its own message and is merged
 * into the result in either order.
 */
import { GameData } from '../../core/GameData';
import type { Reward } from '../../core/reward';
import type { WordDetail } from '../../core/wordRecords';
import { sounds } from '../../engine/sound/sounds';
import { stage } from '../../engine/stage';
import { clock, wallClock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { DebugManager } from '../../net/DebugManager';
import { MessageEvent } from '../../net/MessageEvent';
import { MessageManager } from '../../net/MessageManager';
import type { Reply } from '../../net/protocol';
import { WordFlag } from '../../net/protocol/answerFlag';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';
import { PAGE_AT, WordStudyModeDialogUI } from '../../ui/wordAdventure/WordStudyModeDialogUI';
import { fitScreen } from '../../util/fit';
import { openScreen } from '../../util/openScreen';
import { SoundUtil } from '../../util/SoundUtil';
import { WordDetailView } from '../../wordDetail/WordDetailView';
import { WordModeBaseView } from '../frame/WordModeBaseView';
import { type Place, StudyProgress } from './StudyProgress';

const STUDY = 0;
const MEANING = 7;
/**
 * A unit with this bigId belongs to a textbook; isMyWord tests for it.
 */
const TEXTBOOK = 999;
/** Until then the newbie guide keeps the player in the study. */
const GUIDED_UNTIL = 10;
/** The button of a textbook's result that leads on. */
const MEANING_LABEL = '词译模式练习';

/** A unit of an island, or one of a textbook, which also knows its book and the first word not yet studied. */
export interface StudyUnit {
  bigId: number;
  smallId: number;
  microId?: number;
  TypeName?: string;
  BookName?: string;
  Grade?: string;
  Unit?: string;
  Idx?: number;
  score?: number;
}

/**
 * Both lists share one index: WordsCn[2] translates Words[2]. An empty translation is replaced by
 * the one in the server's record.
 */
interface StudyWords {
  Words: readonly string[];
  WordsCn: readonly string[];
}

/** The first mode of a unit: the player pages through its words. Each word that is done strikes the monster. */
export class WordStudyModeDialog extends WordStudyModeDialogUI {
  readonly _baseView = this.plBg.addChild(new WordModeBaseView());
  /**
   * Missing until the first record arrives, then reused for every word; hence the optional calls
   * on it.
   */
  wordDetailView?: WordDetailView;

  private readonly progress: StudyProgress;
  private readonly startTime = wallClock.now();
  /** When the word on show appeared. */
  private costTime = 0;
  /**
   * While true, close() does nothing. A guideStep of 9 holds the player, 10 doesn't; reaching the
   * end of the unit lifts it.
   */
  private isinGuide = GameData.guideStep < GUIDED_UNTIL;
  /**
   * True until the entrance is over, so that a page built during it is told so.
   */
  private isShowAni = true;
  /** Experience is told apart from the result, before or after it. */
  private addExp?: number;
  /**
   * The same object that is handed to the result screen, so experience that comes late is written
   * into it.
   */
  private resultData?: Reward & { addExp?: number };

  constructor(
    private readonly unit: StudyUnit,
    private readonly wordSet: StudyWords,
    private readonly monsterId?: number | string | null,
  ) {
    super();
    this.name = 'WordStudyModeDialog';
    this.popupEffect = this.closeEffect = null;
    // Has to exist before setUpStage(), whose showHp() reads the words left.
    this.progress = new StudyProgress(wordSet.Words.length, unit.Idx);
    Object.assign(GameData, { inBattle: true, MeanDialog: this });
    SoundUtil.stopMusic();
    this.setUpStage();
    this.addEvents();
    this.onResize();
    this.showWord();
    this._baseView.showAniEx(this.mainBox, () => this.onEntered());
  }

  private setUpStage() {
    const { _baseView: frame, monsterId, unit } = this;
    frame.initData(unit.bigId);
    frame.setModel(STUDY);
    frame.setTitle('单词导学');
    frame.setBackCall(() => this.close());
    frame.hideMainUI();
    frame.showPet();
    if (monsterId) frame.showMonster(monsterId);
    frame.hideClockTime();
    frame.hidePower();
    this.showHp();
  }

  private addEvents() {
    // Listeners are registered under this name, so the constructor sets it before calling
    // addEvents().
    const { name } = this;
    stage.on('resize', this.onResize, this);
    TestDis.AddNotice('DetailBoxNextWord', this, this.onNextWord);
    TestDis.AddNotice('DetailBoxPreWord', this, this.onPreWord);
    MessageManager.listen('study_restart', name, this.onRestart, this);
    MessageManager.listen('GAME_MEAN_MSG', name, this.onMeanStart, this);
    MessageManager.listen(MessageEvent.CLOSE_WORD_GAME_VIEW_MSG, name, this.close, this);
    MessageManager.listen('Classification_GameSubmit', name, this.onGameSubmit, this);
    MessageManager.listen('Account_AddExp', name, this.onAddExp, this);
  }

  setSourceTxt(text: string) {
    this._baseView.setSourceTxt(text);
  }

  private onResize() {
    fitScreen(this);
    this._baseView.onResize();
  }

  private onEntered() {
    // The entrance may end after the player has already left.
    if (this.isClose) return;
    this.isShowAni = false;
    this.wordDetailView?.setAppearAniStatus(false);
    if (GameData.IS_AUTO_ANSWER) clock.every(1000, this.answerItself, this);
  }

  private get isMyWord() {
    return this.unit.bigId === TEXTBOOK;
  }

  // ---- one word

  private showWord() {
    const { progress, wordSet } = this;
    const { index } = progress;
    const word = wordSet.Words[index];
    sounds.stopAll();
    // Starts the clock for this word; submit() sends the time since then.
    this.costTime = wallClock.now();
    DebugManager.addAction(`教材导学开始学习：${word}`);
    this._baseView.setProcessTxt(progress.done, progress.count);
    const Cn = wordSet.WordsCn[index];
    const show = (found?: WordDetail) => {
      // A failed request, or a record without a word, still gives a page: the bare word with the
      // translation from the set.
      const record = found?.Word ? found : { Word: word, Cn: '', Symbol: '', SymbolUs: '', Phonic: '' };
      // A slow reply for a word that the player has paged away from is dropped, or it would
      // overwrite the page now on show.
      if (!this.isClose && progress.index === index) this.onWordDetail({ ...record, Cn: Cn || record.Cn });
    };
    PbServiceManager.mywordService.gameWord(word, show, () => show());
  }

  private onWordDetail(word: WordDetail) {
    // Only the first record builds the page and its listener; later ones just replace its data.
    if (this.wordDetailView) return this.wordDetailView.setWordData(word);
    const page = this.mainBox.addChild(new WordDetailView(word));
    this.wordDetailView = page;
    page.setStudyMode();
    page.setAppearAniStatus(this.isShowAni);
    page.moreImg.on('click', this.onMoreClick, this);
    this.showPlace();
  }

  private showPlace() {
    const status: Record<Place, () => void> = {
      first: () => this.wordDetailView?.setFirstWordStatus(),
      middle: () => this.wordDetailView?.setMiddleWordStatus(),
      last: () => this.wordDetailView?.setLastWordStatus(),
    };
    // Does nothing before there is a page, which is why onWordDetail() calls it again after
    // building one.
    status[this.progress.place]();
  }

  private onMoreClick() {
    const showsMore = this.wordDetailView?.shorOrHideMore();
    // Undefined when there is no page or it reports no state; nothing moves then.
    if (showsMore === undefined) return;
    tween(this.mainBox, { x: showsMore ? PAGE_AT.over : PAGE_AT.beside }, 300, { ease: 'quadOut' });
    tween(this._baseView.modeProgressSp, { alpha: showsMore ? 0 : 1 }, 300);
  }

  // ---- from word to word

  private onNextWord() {
    // Clicks are ignored until the page is fully drawn, so quick clicks can't skip words.
    if (!this.wordDetailView?.isRenderComplete) return;
    const { progress, wordSet } = this;
    // Read before next() moves the index, or submit() would report the following word.
    const left = wordSet.Words[progress.index];
    const { isNew, ends } = progress.next();
    // Paging back and forth over finished words gives isNew false, so they neither strike nor get
    // submitted again.
    if (isNew) this.strikeMonster();
    if (isNew && this.isMyWord) this.submit(left);
    if (ends) return this.finish();
    this.showPlace();
    this.showWord();
  }

  private onPreWord() {
    // The order matters: previous() itself moves the place, so it must not run while the page is
    // still being drawn.
    if (!this.wordDetailView?.isRenderComplete || !this.progress.previous()) return;
    this.showPlace();
    this.showWord();
  }

  private strikeMonster() {
    const { _baseView: frame, progress } = this;
    frame.setProcessTxt(progress.done, progress.count);
    // The count changes at once, the hit points only when the blow has landed.
    frame.monsterInjury(() => this.showHp());
  }

  private showHp() {
    // The blow's callback can come after the frame was closed.
    if (!this._baseView.isClose) this._baseView.updateHp(this.progress.left, this.progress.count);
  }

  private answerItself() {
    // Taken before the step: with 5 words, the call that starts at index 4 is the one that stops
    // the timer.
    const { index, count } = this.progress;
    this.onNextWord();
    if (index >= count - 1) clock.cancel(this.answerItself, this);
  }

  // ---- the end of a textbook unit: the reply to its last word brings the result

  private submit(Word: string) {
    // Runs before showWord() restarts costTime, so the time sent is that of the word just left.
    const { TypeName = '', BookName = '', Grade = '', Unit = '' } = this.unit;
    PbServiceManager.mywordService.GameSubmit({
      ...{ TypeName, BookName, Grade, Unit, Word },
      ...{ GameMode: STUDY, WordFlag: WordFlag.Right, CostTime: wallClock.now() - this.costTime },
    });
  }

  private async onGameSubmit({ PassFlag, Data }: Reply<'Classification_GameSubmit'>) {
    // Replies come for each submitted word, and only a PassFlag of 1 or 2 opens the result.
    if (PassFlag !== 1 && PassFlag !== 2) return;
    this.isinGuide = false;
    this.resultData = { ...Data, ...(this.addExp && { addExp: this.addExp }) };
    // At least one star: a score of 0 or none gives 1, a score of 3 stays 3.
    const star = Math.max(this.unit.score ?? 1, 1);
    const result = await openScreen('MywordResult', ...([{ star }, STUDY, this.resultData] as never[]));
    result?.on('close', this.onResultClosed, this);
  }

  private onResultClosed(button?: string) {
    const { TypeName = '', BookName = '', Grade = '', Unit = '' } = this.unit;
    // Only the button that leads on asks for the unit's state in the meaning mode; the study
    // closes either way.
    if (button === MEANING_LABEL)
      PbServiceManager.mywordService.unitStatus(TypeName, BookName, Grade, Unit, MEANING);
    this.close();
  }

  private onAddExp({ AddExp }: { AddExp?: number }) {
    // If the result is there already, it is completed; otherwise the number waits in addExp until
    // the result is put together.
    if (this.resultData) this.resultData.addExp = AddExp;
    else this.addExp = AddExp;
  }

  // ---- the end of an island's unit

  private finish() {
    // The last word of a textbook was submitted just before, and its reply brings the result to
    // onGameSubmit().
    if (this.isMyWord) return;
    this.isinGuide = false;
    const { bigId, smallId, microId } = this.unit;
    const time = wallClock.now() - this.startTime;
    PbServiceManager.wordGameService.ResultUp(bigId, smallId, microId, STUDY, time, ({ Data, PassedNum }) => {
      if (this.isClose) return;
      // Later parts win: Data with Coin 5 and an earlier addExp of 20 give addExp 20, Diamond 0,
      // Coin 5.
      const prize = { addExp: 0, Diamond: 0, Coin: 0, ...Data, ...(this.addExp && { addExp: this.addExp }) };
      this.resultData = prize;
      openScreen('NewResultDialog', ...([STUDY, { prize, passCount: PassedNum, bigId, smallId }] as never[]));
    });
  }

  private onRestart() {
    this.progress.restart();
    // Cleared so that experience from the new round isn't written into the old result.
    this.resultData = this.addExp = undefined;
    this.showHp();
    this.showPlace();
    this.showWord();
  }

  private onMeanStart() {
    // This study leaves before the meaning mode is asked to start.
    this.close();
    TestDis.Emit('StartMode', { mode: MEANING });
  }

  /** The newbie guide keeps its player until the words are done. */
  override close() {
    if (this.isinGuide || this.isClose) return;
    GameData.inBattle = false;
    // Another dialog may have taken this place in the meantime, and its entry must stay.
    if (GameData.MeanDialog === this) GameData.MeanDialog = undefined;
    this.wordDetailView?.close();
    super.close();
  }
}
