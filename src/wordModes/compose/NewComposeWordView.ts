/*
 * Runs a set of words that the player composes from pieces. Words come from the caller or the
 * server, then their chunks are fetched, and only then does the first word appear. From there it
 * is a circle: showWord fills the puzzle, the puzzle calls judge, judge cheers or comforts, and
 * goOn leads to the next word or to the ending. `asked`, `queue` and `tally` carry the state
 * between these steps, and begin renews the queue and the tally for a first start as well as for a
 * restart.
 */
import { patiently } from '../../app/patiently';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { WordMode } from '../../core/rules/wordMode';
import { type Start, sourceOf, startOf, type WordSource } from '../../core/rules/wordPlay/sources';
import { type Asked, WordQueue } from '../../core/rules/wordPlay/WordQueue';
import { type StudyWord, studyWords, type WritingWords } from '../../core/rules/wordPlay/wordSet';
import type { WordChunks } from '../../core/wordRecords';
import { clock, wallClock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { writeMessage } from '../../kit/message';
import { DebugManager } from '../../net/DebugManager';
import { reportAnswer } from '../../service/wordAnswers';
import { AudioMgr } from '../../sound/AudioMgr';
import { SoundUtil } from '../../sound/SoundUtil';
import { wordMode } from '../frame/wordMode';
import { burst } from '../parts/burst';
import { Praise } from '../parts/Praise';
import { refreshLists } from '../parts/refreshLists';
import { releaseStones } from '../parts/releaseStones';
import { Tally } from '../parts/Tally';
import { Voices } from '../parts/Voices';
import { hearKeys } from '../typing/hearKeys';
import { ComposedWord } from './ComposedWord';
import { ComposeEnding } from './ComposeEnding';
import { ExampleLine } from './ExampleLine';
import { fetchChunks } from './fetchChunks';
import { fetchLeft, type Left } from './fetchLeft';
import { NewComposeViewUI } from './NewComposeViewUI';
import { Puzzle } from './Puzzle';

/**
 * How long the wrong answer's mark stands before the next step, in milliseconds like all delays
 * here.
 */
const WRONG_FOR = 1000;
const AFTER_VOICES = 100;
const MEANING_SIZES = [40, 32, 26, 20];
const FIRST_UNIT = 1;

/** Shows what a word means; the player puts it together from its pieces. */
export class NewComposeWordView extends wordMode(NewComposeViewUI) {
  private readonly source: WordSource;
  readonly ending: ComposeEnding;
  readonly puzzle = new Puzzle(this, () => this.judge());
  private readonly example = new ExampleLine(this);
  private readonly praise = new Praise(this.aniBox);
  private readonly voices = new Voices();

  private words: StudyWord[] = [];
  private chunks = new Map<string, WordChunks>();
  private queue = new WordQueue(0);
  private tally = new Tally();
  private asked: Asked = { index: 0, isRepeated: false };
  /**
   * The moment from which the time for an answer counts. It is set when the word is filled in, and
   * again when it can be played or is reset.
   */
  private shownAt = 0;

  /** `unit` is one of an island. Who has no words at hand plays the first unit of the level. */
  constructor(
    code: number,
    level: number,
    private readonly monsterId?: number | string | null,
    wordsData?: WritingWords | null,
    unit?: number,
  ) {
    super({
      name: 'NewComposeWordView',
      title: '拼写模式',
      mode: WordMode.Compose,
      leaving: '组合模式中途退出',
    });
    // The first unit is put in only when no words are given. With words but no `unit`, sourceOf
    // gets undefined and settles the kind of source from the rest.
    this.source = sourceOf(Number(code), Number(level), wordsData ?? {}, wordsData ? unit : FIRST_UNIT);
    this.ending = new ComposeEnding(this, this.source);
    this.setUpStage();
    this.addEvents();
    const words = wordsData?.wordData;
    // A final review asks the server even if words were handed over. A textbook brings its
    // progress along in unitData; other sources with words at hand start with an empty record.
    if (!words || this.isFinalReview) this.goOnWhereLeft();
    else this.prepare(studyWords(words), this.source.kind === 'textbook' ? this.source.unitData : {});
  }

  private setUpStage() {
    const { _baseView: frame, source, mainUI } = this;
    frame.hideClockTime();
    frame.initData(source.code);
    frame.showImgPos(false);
    frame.hideBook();
    mainUI.visible = false;
  }

  private addEvents() {
    hearKeys(this, { control: () => this.speak() });
    this.soundBtn.on('click', this.speak, this);
    this.resetBtn.on('click', this.startOver, this);
  }

  // ---- start

  /** The long set that the guardian of an island keeps is composed in several goes. */
  private get isFinalReview() {
    // A monster that is missing is looked up as 0. Only sources of the kind "unit" can be a final
    // review, whatever their monster is.
    return this.source.kind === 'unit' && !!GameDataController.getGuardian(this.monsterId ?? 0);
  }

  private async goOnWhereLeft() {
    const left = await fetchLeft(this, this.source);
    if (left) this.prepare(...left);
    else this.close();
  }

  private async prepare(words: StudyWord[], left: Left) {
    // An empty set must stop here, since showWord would have no word to read.
    if (!words.length) return this.leaveEmpty();
    await this.take(words);
    this.enter(startOf(left, words.length));
  }

  private async take(words: StudyWord[]) {
    this.words = words;
    // Without an answer the map is empty, and each word is then shown without chunks. The set can
    // still be played.
    this.chunks = (await patiently(this, fetchChunks, this.source, words)) ?? new Map();
  }

  private enter(start: Start) {
    const { _baseView: frame, monsterId, mainUI } = this;
    // The first word is filled in while mainUI is still hidden, so that the page never appears
    // empty.
    this.begin(start);
    frame.showBook();
    mainUI.visible = true;
    if (monsterId) {
      frame.showPet();
      frame.showMonster(monsterId);
      this.showHp();
    }
    // openWord waits for the entrance to end, so the animation isn't counted as thinking time.
    frame.showAni(mainUI, () => this.openWord());
  }

  private begin(start?: Start) {
    this.tally = new Tally(start);
    this.tally.right -= this.tally.wrong;
    // restart passes no start, so the queue then gets no index to go on from.
    this.queue = new WordQueue(this.words.length, start?.index);
    this._baseView.setWrongTxt(this.tally.wrong);
    this.showWord();
  }

  private showHp() {
    // With 10 words and tally.right at 3, the monster is shown with 7 of 10. Without a monster
    // there is nothing to update.
    if (this.monsterId) this._baseView.updateHp(this.words.length - this.tally.right, this.words.length);
  }

  private showProgress() {
    this._baseView.setProcessTxt(this.tally.answered, this.words.length);
  }

  // ---- one word

  private get word() {
    return this.words[this.asked.index];
  }

  private showWord() {
    const asked = this.queue.next();
    // An empty queue leaves the last word and `asked` as they are.
    if (!asked) return;
    this.asked = asked;
    const { word, meaning } = this.word;
    DebugManager.addAction(`组合模式开始答题： ${word}`);
    const chunks = this.chunks.get(word);
    this.showProgress();
    writeMessage(this.cnTxt, meaning, MEANING_SIZES);
    // The picture of the following word goes along too; behind the last word of the list it is
    // undefined.
    this._baseView.showImg(word, this.words[asked.index + 1]?.word);
    this.resultImg.skin = '';
    this.example.hideWord(word, chunks);
    this.puzzle.show(new ComposedWord(word, chunks));
    this.shownAt = wallClock.now();
  }

  /** It can be seen and tapped from now on. */
  private openWord() {
    this.shownAt = wallClock.now();
    // The timer belongs to this screen, so that restart can cancel it together with the others.
    if (GameData.IS_AUTO_ANSWER) clock.after(100, () => this.puzzle.playItself(), this);
  }

  private startOver() {
    // The time starts anew only if the puzzle really was reset; otherwise a tap on the button
    // would shorten the time reported.
    if (this.puzzle.reset()) this.shownAt = wallClock.now();
  }

  private speak() {
    // A tap is ignored while the voices are speaking, so that the word isn't said over them.
    if (this.word && !this.voices.areHeard) AudioMgr.playRemoteWord(this.word.word);
  }

  // ---- the answer

  private judge() {
    if (this.isClose) return;
    const { puzzle, tally, asked, word } = this;
    // Read before puzzle.judge() runs, so the verdict rests on what the player has put together.
    const { isRight, lastPiece } = puzzle.composed;
    DebugManager.addAction(isRight ? '组合模式答题正确' : '组合模式答题错误');
    puzzle.judge();
    this.showMark(isRight);
    // The tally has to count the answer before comfort writes the number of wrong ones.
    tally.add(asked, isRight, word.word);
    if (!asked.isRepeated) this.report(isRight, lastPiece);
    if (isRight) this.cheer();
    else this.comfort();
  }

  private showMark(isRight: boolean) {
    const { resultImg } = this;
    // The mark starts at 0.3 of its size and springs to full size in a quarter of a second.
    Object.assign(resultImg, { skin: `img/wordGame/img_${isRight ? 'right' : 'wrong'}.png`, scale: 0.3 });
    tween(resultImg, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' });
  }

  private cheer() {
    this._baseView.addRightPower();
    burst(this.mainUI, this.wordTxt);
    this.praise.give();
    this.example.reveal();
    const { word } = this.word;
    // The voices call this when they are through. The next step then follows 100 ms later, on a
    // timer that restart can cancel.
    const goOn = () => clock.after(AFTER_VOICES, this.goOn, this);
    this.voices.speak(word, this.chunks.get(word)?.Sentence, goOn);
  }

  private comfort() {
    // The queue must know of the miss before goOn asks whether it is done; otherwise a miss on the
    // last word could end the set.
    this.queue.miss(this.asked.index);
    this._baseView.setWrongTxt(this.tally.wrong);
    this._baseView.addWrongPower();
    this.sayRight();
    clock.after(WRONG_FOR, this.goOn, this);
  }

  /** The right word stands there for a second. It is said at once, and what comforts comes after it. */
  private sayRight() {
    const { asked } = this;
    AudioMgr.playRemoteWord(this.word.word, () => {
      // The voice may end after the next word has come or the screen has closed. Comparing the
      // `asked` object itself, not its index, also tells a repeated word from its first showing.
      if (!this.isClose && this.asked === asked) SoundUtil.playLocalSound('sound/TryAgain.wav');
    });
  }

  /** The server hears only of the first answer to each word. */
  private report(right: boolean, lastPiece: string) {
    const { source, word, shownAt } = this;
    const answer = { word, right, costTime: wallClock.now() - shownAt, mode: WordMode.Compose };
    this.ending.outcome.submit(answer);
    // Answers of a review go to the outcome alone; the others are also reported to their source.
    if (source.kind === 'review') return;
    // For a wrong answer an island gets the last piece the player laid, while a textbook gets a
    // fixed text.
    const wrong = source.kind === 'textbook' ? 'wrong ' : lastPiece.replace(' ', '');
    reportAnswer(source, answer, right ? word.word : wrong);
  }

  private goOn() {
    const { queue, mainUI, monsterId } = this;
    // Read once, so that the release of the stones and the step after it agree on whether this was
    // the end.
    const isLast = queue.isDone;
    // Otherwise showWord writes the progress, but after the last word it isn't called again.
    if (isLast) this.showProgress();
    releaseStones(this._baseView, {
      content: mainUI,
      fights: !!monsterId,
      isLast,
      strike: () => this.showHp(),
      // The word is changed first and opened in `next`, so its time starts when it can be played
      // and not during the change.
      change: () => this.showWord(),
      next: () => (isLast ? this.ending.show() : this.openWord()),
    });
  }

  // ---- end

  async restart() {
    // A goOn still waiting from the old round would otherwise push the new one a word ahead.
    clock.cancelAll(this);
    this.voices.stop();
    // Awaited, because begin builds the queue from the number of words and shows the first of
    // them.
    if (this.isFinalReview) await this.drawAnew();
    this.begin();
    this.showHp();
    // A last fight has taken the words away.
    if (this.mainUI.y < 0) this._baseView.showMainUIByAni(this.mainUI, () => this.openWord(), true);
    else this.openWord();
  }

  /** Each try of the final review has words of its own. */
  private async drawAnew() {
    const left = await fetchLeft(this, this.source);
    // If nothing comes back, the words of the last try stay in place and are played again.
    if (left) await this.take(left[0]);
  }

  protected override get isHeld() {
    return this.ending.isLocked;
  }

  override close() {
    // The steps below must run once, even if closing is asked for twice.
    if (this.isClose) return;
    this.voices.stop();
    refreshLists(this, this.source.kind);
    super.close();
  }
}
