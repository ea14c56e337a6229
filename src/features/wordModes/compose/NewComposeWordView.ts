/*
 * Runs the compose exercise, in which a word is built from offered pieces. The constructor either
 * takes the words it was given or fetches the place where the player left off; both ways lead
 * through prepare, which loads the chunks, and enter, which starts the conductor. For each word
 * showWord fills the stage and openWord lets the player begin. The puzzle calls judge back, and
 * after cheer or comfort a timer moves the conductor on. Timers are registered on this screen, so
 * that restart can cancel them together.
 */
import { patiently } from '../../../app/patiently';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { WordMode } from '../../../core/rules/wordMode';
import { type Start, sourceOf, startOf } from '../../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords, type WritingWords } from '../../../core/rules/wordPlay/wordSet';
import { storage } from '../../../core/storage';
import type { WordChunks } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { Praise } from '../../../widgets/playing/Praise';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { placeMeaning } from '../parts/placeMeaning';
import { Voices } from '../parts/Voices';
import { exercise } from '../play/exercise';
import { ComposedWord } from './ComposedWord';
import { ComposeEnding } from './ComposeEnding';
import { ExampleLine } from './ExampleLine';
import { fetchChunks } from './fetchChunks';
import { fetchLeft, type Left } from './fetchLeft';
import { MARK, NewComposeViewUI } from './NewComposeViewUI';
import { Puzzle } from './Puzzle';

const EXPLAINED = 'zu_des';
/** Children need so long to read the right word. */
const WRONG_FOR = 2000;
/**
 * Milliseconds between the end of the voices and the next word. A right answer waits for its
 * voices, a wrong one for the fixed time above.
 */
const AFTER_VOICES = 100;
const FIRST_UNIT = 1;
/**
 * The picture shrinks to this share, and its x grows by the share that is lost: at a width of 400
 * it moves 40 to the right. With x at the left edge, the right edge stays in place.
 */
const PICTURE = 0.9;

/** Shows what a word means; the player puts it together from its pieces. */
export class NewComposeWordView extends exercise(NewComposeViewUI) {
  readonly ending: ComposeEnding;
  readonly puzzle = new Puzzle(this, () => this.judge());
  private readonly example = new ExampleLine(this);
  private readonly praise = new Praise(this.aniBox);
  private readonly voices = new Voices();

  private words: StudyWord[] = [];
  private chunks = new Map<string, WordChunks>();

  /** `unit` is that of an island. An opener without words at hand plays the first unit of the level. */
  constructor(
    code: number,
    level: number,
    private readonly monsterId?: number | string | null,
    wordsData?: WritingWords | null,
    unit?: number,
  ) {
    super({
      name: 'NewComposeWordView',
      mode: WordMode.Compose,
      source: sourceOf(Number(code), Number(level), wordsData ?? {}, wordsData ? unit : FIRST_UNIT),
      monsterId,
    });
    this.ending = new ComposeEnding(this, this.source, this.conductor.outcome);
    this.setUpStage();
    this.addEvents();
    const words = wordsData?.wordData;
    if (!words || this.isFinalReview) this.goOnWhereLeft();
    else this.prepare(studyWords(words), this.source.kind === 'textbook' ? this.source.unitData : {});
  }

  private setUpStage() {
    const { _baseView: frame, source, mainUI } = this;
    frame.initData(source.code);
    frame.showImgPos(false);
    // It leaves air over the sentence.
    assign(frame.wordImgBg, { scale: PICTURE, x: frame.wordImgBg.x + (1 - PICTURE) * frame.wordImgBg.width });
    frame.hideBook();
    mainUI.visible = false;
  }

  private addEvents() {
    hearKeys(this, { control: () => this.speak() });
    this.resetBtn.on('click', this.startOver, this);
  }

  // ---- start

  /** The long set that the guardian of an island keeps is composed in several goes. */
  private get isFinalReview() {
    // Both conditions count: a guardian's id makes a final review only when the source is a unit.
    // The answer decides whether words are fetched at the start, redrawn on a restart and counted
    // as lost on leaving.
    return this.source.kind === 'unit' && !!GameDataController.getGuardian(this.monsterId ?? 0);
  }

  private async goOnWhereLeft() {
    const left = await fetchLeft(this, this.source);
    // Left holds the words and the place to go on from, in the order of prepare's parameters.
    // Without it there is nothing to play, and the screen closes.
    if (left) this.prepare(...left);
    else this.close();
  }

  /**
   * The chunks must have arrived before enter, because showWord reads them from the map without
   * waiting.
   */
  private async prepare(words: StudyWord[], left: Left) {
    if (!words.length) return this.leaveEmpty();
    await this.take(words);
    this.enter(startOf(left, words.length));
  }

  private async take(words: StudyWord[]) {
    this.words = words;
    // With an empty map the game still works: ComposedWord cuts each word into three pieces
    // itself, and the example line stays without a sentence.
    this.chunks = (await patiently(this, fetchChunks, this.source, words)) ?? new Map();
  }

  /**
   * Index and wrong count give the right ones: going on at 5 with 2 wrong means 3 right. The first
   * word opens only when the entrance animation calls back.
   */
  private enter(start: Start) {
    const { _baseView: frame, mainUI, conductor } = this;
    // Missed words come back, so they took no hit point yet.
    conductor.begin(this.words, { ...start, right: start.index - start.wrong });
    frame.showBook();
    mainUI.visible = true;
    conductor.showFighters();
    frame.showAni(mainUI, () => conductor.open());
  }

  // ---- one word

  showWord({ word, meaning }: StudyWord, following?: StudyWord) {
    // The order matters below: hasImg is asked after showImg, as the picture decides where the
    // meaning goes.
    this.note(`开始答题：${word}`);
    const chunks = this.chunks.get(word);
    this._baseView.showImg(word, following?.word);
    placeMeaning(this, meaning, this._baseView.hasImg ? 'beside' : 'nowhere');
    this.resultImg.skin = '';
    this.example.hideWord(word, chunks);
    this.puzzle.show(new ComposedWord(word, chunks));
  }

  override openWord() {
    if (GameData.IS_AUTO_ANSWER) clock.after(100, () => this.puzzle.playItself(), this);
    this.puzzle.open(this.conductor.help);
    this.explain();
  }

  /** Players who don't read yet are told what to do, once on each device. */
  private explain() {
    if (storage.getItem(EXPLAINED)) return;
    // Marked before the voice plays, so an explanation that is cut short isn't repeated either.
    storage.setItem(EXPLAINED, '1');
    say('sound/aside/zuhe/des.wav', this);
  }

  private startOver() {
    // The time starts again only if the puzzle reports that it did reset.
    if (this.puzzle.reset()) this.conductor.startTime();
  }

  override speak() {
    // A request to hear the word is ignored while the voices of a right answer are still speaking.
    if (!this.voices.areHeard) super.speak();
  }

  // ---- the answer

  private judge() {
    if (this.isClose) return;
    const { puzzle } = this;
    // Read before puzzle.judge(), so that the mark and the report rest on the pieces as the player
    // left them.
    const { isRight, lastPiece } = puzzle.composed;
    this.note(isRight ? '答题正确' : '答题错误');
    puzzle.judge();
    this.showMark(isRight);
    this.count(isRight, lastPiece);
    if (isRight) this.cheer();
    else this.comfort();
  }

  protected count(isRight: boolean, lastPiece: string) {
    const { conductor } = this;
    // A word that comes back is still judged by the conductor, but no longer reported.
    if (!conductor.round.isRepeated) this.report(isRight, lastPiece);
    conductor.judge(isRight);
  }

  private showMark(isRight: boolean) {
    const { resultImg } = this;
    const mark = isRight ? 'right' : 'wrong';
    assign(resultImg, { ...MARK[mark], skin: `img/wordGame/img_${mark}.png`, scale: 0.3 });
    tween(resultImg, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' });
  }

  private cheer() {
    burst(this.mainUI, this.wordTxt);
    this.praise.give();
    this.example.reveal();
    const { word } = this.conductor.word;
    const goOn = () => clock.after(AFTER_VOICES, this.goOn, this);
    this.voices.speak(word, this.chunks.get(word)?.Sentence, goOn);
  }

  /** The right word stands there, and is said at once, before the comfort. */
  private comfort() {
    const { conductor } = this;
    // The recording may end after the next word has come. Comparing the index then keeps the
    // comfort from sounding over another word.
    const { index } = conductor.round;
    AudioMgr.playRemoteWord(conductor.word.word, () => {
      if (!this.isClose && conductor.round.index === index) SoundUtil.playLocalSound('sound/TryAgain.wav');
    });
    clock.after(WRONG_FOR, this.goOn, this);
  }

  /** The server hears only of the first answer to each word. */
  private report(right: boolean, lastPiece: string) {
    const { source, conductor } = this;
    conductor.submit(right);
    if (source.kind === 'review') return;
    // A textbook gets a fixed text for a wrong answer, other sources the last piece without its
    // first blank: " ing" is sent as "ing". Reviews have returned before this, after submit alone.
    const wrong = source.kind === 'textbook' ? 'wrong ' : lastPiece.replace(' ', '');
    conductor.report(right, right ? conductor.word.word : wrong);
  }

  private goOn() {
    this.conductor.goOn();
  }

  // ---- end

  override end() {
    this.ending.show();
  }

  protected override get losesAnswers() {
    return !this.isFinalReview && super.losesAnswers;
  }

  override async restart() {
    // A pending goOn from the last word would otherwise skip a word of the new round. The final
    // review must also have its new words before begin is called.
    clock.cancelAll(this);
    this.voices.stop();
    if (this.isFinalReview) await this.drawAnew();
    // The monster may have been caught in a card.
    this.conductor.showFighters();
    this.conductor.begin(this.words);
    this.conductor.reopen();
  }

  /** Each try of the final review has words of its own. */
  private async drawAnew() {
    const left = await fetchLeft(this, this.source);
    // If nothing could be fetched, the words and chunks of the last try stay and are played again.
    if (left) await this.take(left[0]);
  }

  /**
   * Held from the end of a level until its result dialog is open; ComposeEnding sets and clears
   * the lock.
   */
  protected override get isHeld() {
    return this.ending.isLocked;
  }

  override close() {
    this.voices.stop();
    super.close();
  }
}
