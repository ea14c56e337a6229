import { GameData } from '../../../core/GameData';
import { isDeepSea } from '../../../core/rules/islandProgress';
import { WordMode } from '../../../core/rules/wordMode';
import { DictatedWord, type Judged } from '../../../core/rules/wordPlay/DictatedWord';
import { sourceOf, type TextbookUnit } from '../../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords } from '../../../core/rules/wordPlay/wordSet';
import { shuffle } from '../../../engine/random';
import { clock, wallClock } from '../../../engine/time/clock';
import { TestDis } from '../../../net/TestDis';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { Praise } from '../../../widgets/playing/Praise';
import { afterHabit } from '../../../widgets/typing/enterHabit';
import { offerFullScreen } from '../../../widgets/typing/fullScreenKey';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { C_MODEL_TIP } from '../frame/modeTips';
import { exercise } from '../play/exercise';
import { Keyboards } from '../typing/Keyboards';
import { WordRow } from '../typing/WordRow';
import { arrange, writeMeaning } from '../typing/writeMeaning';
import { SpellWordViewUI } from './SpellWordViewUI';

const PRAISED_FOR = 1000;
/** A key that bounces writes its letter twice. */
const BOUNCE = 20;

/** What to do with a word: write it, copy it, and then write it once more. */
const TIPS = {
  listen: C_MODEL_TIP[WordMode.Dictation],
  copy: '照着写一遍，把它记住',
  capital: '拼对啦，只差大写！照着写一遍',
  recall: '现在不看，自己再写一遍',
};
type Step = keyof typeof TIPS;

/** The words as one text each, joined by "|", and where the player left them. */
interface DictationWords {
  word: string;
  wordCn: string;
  lastIndex?: number;
  errorCount?: number;
  unitData?: TextbookUnit;
}

/**
 * Speaks a word; the player writes it without seeing it, copies the parts that were wrong, and writes them once more.
 */
export class SpellWordView extends exercise(SpellWordViewUI) {
  private readonly showFullScreenKey = offerFullScreen(this.f11);
  private readonly keyboards = new Keyboards(this, {
    typed: (letter) => this.type(letter),
    erase: () => this.erase(),
    enter: () => this.enter(),
    take: (letter) => {
      this.type(letter);
      return true;
    },
    arrange: (isWhole) => this.arrange(isWhole),
  });
  private readonly row = new WordRow(this);
  private readonly praise = new Praise(this.aniBox);

  private dictated = new DictatedWord('');
  /** The server has heard of the word: it was wrong before, or is done. */
  private isTold = false;
  private readonly explained = new Set<Step>();
  private last = { letter: '', at: 0 };
  private enterOpensAt = 0;

  /** What an opener calls the exercise is ignored. A unit of -1 is one of a textbook or a review set. */
  constructor(
    data: DictationWords,
    _title: string,
    monsterId?: number | string | null,
    unit = -1,
    code = 1,
    level = -1,
  ) {
    super({
      name: 'SpellWordView',
      mode: WordMode.Dictation,
      source: sourceOf(Number(code), Number(level), data, unit),
      monsterId,
    });
    this._baseView.initData(this.source.code, this.source.level);
    this.addEvents();
    this.begin(data);
  }

  private addEvents() {
    hearKeys(this, {
      typed: (letter) => this.onKey(letter),
      enter: () => this.keyboards.isWhole && this.enter(),
      erase: () => this.erase(),
      left: () => this.erase(),
      control: () => this.speak(),
    });
    this.refreshBtn.on('click', this.startOver, this);
    this.delBtn.on('click', this.erase, this);
  }

  private begin({ word, wordCn, lastIndex = 0, errorCount = 0 }: DictationWords) {
    const words = word ? studyWords({ Words: word.split('|'), WordsCn: wordCn.split('|') }) : [];
    if (!words.length) return this.leaveEmpty();
    const { conductor, mainUI } = this;
    // A unit that was written to its end starts over.
    const start = lastIndex < words.length ? { index: lastIndex, wrong: errorCount } : undefined;
    conductor.begin(words, start);
    conductor.showFighters();
    this._baseView.showAni(mainUI, () => conductor.open());
    if (GameData.IS_AUTO_ANSWER) clock.every(200, () => this.type(this.dictated.expected), this);
  }

  // ---- one word

  showWord(asked: StudyWord, following?: StudyWord) {
    this.note(`开始答题：${asked.word}`);
    this._baseView.showImg(asked.word, following?.word);
    writeMeaning(this, asked.meaning);
    this.dictated = new DictatedWord(asked.word);
    this.row.begin(asked.word);
    this.keyboards.begin();
    this.showWritten();
  }

  override openWord() {
    if (this.isClose) return;
    this.isOpen = true;
    this.enterOpensAt = afterHabit();
    const { isShown, lacksCapitals } = this.dictated;
    this.explain(!isShown ? 'listen' : lacksCapitals ? 'capital' : 'copy');
    // Nobody can write a word without letters.
    if (this.dictated.isDone) this.complete();
  }

  /** The word is said. Players who don't read yet are told once what to do with it. */
  private explain(step: Step) {
    const { dictated, conductor, explained } = this;
    this._baseView.setModelTip(TIPS[step]);
    AudioMgr.playRemoteWord(conductor.word.word, () => {
      if (this.isClose || explained.has(step) || dictated !== this.dictated || !dictated.isFresh) return;
      explained.add(step);
      say(`sound/aside/tingxie/${step}.wav`, this);
    });
  }

  private arrange(isWhole: boolean) {
    arrange(this);
    this.editBox.visible = !isWhole;
    this.showFullScreenKey(isWhole);
  }

  private showWritten() {
    const { dictated, row, keyboards } = this;
    row.show(dictated.shown, dictated.written, !dictated.isShown && !dictated.isDone);
    const { letters, ...part } = dictated.left;
    // The order of the letters mustn't tell the word.
    keyboards.offer({ ...part, letters: shuffle(letters) }, dictated.isShown ? dictated.expected : '');
  }

  // ---- writing

  private onKey(letter: string) {
    const { last, dictated } = this;
    const now = wallClock.now();
    const bounces = letter === last.letter && now - last.at < BOUNCE;
    this.last = { letter, at: now };
    if (bounces && letter.toLowerCase() !== dictated.expected.toLowerCase()) return;
    if (!this.keyboards.isWhole) return;
    this.keyboards.press(letter);
    this.type(letter);
  }

  /** An Android phone tells no capitals. */
  private caseOf(letter: string) {
    const { expected } = this.dictated;
    const isSame = GameData.environment === 'android' && letter.toLowerCase() === expected.toLowerCase();
    return isSame ? expected : letter;
  }

  private type(letter: string) {
    if (!this.isOpen) return;
    const { dictated } = this;
    const place = dictated.written.length;
    const judged = dictated.type(this.caseOf(letter));
    SoundUtil.playLocalSound('sound/keyclick.wav');
    this.showWritten();
    if (dictated.written.length > place) this.row.greet(place);
    this.follow(judged);
  }

  private enter() {
    if (this.isOpen && wallClock.now() >= this.enterOpensAt) this.follow(this.dictated.enter());
  }

  private erase() {
    if (!this.isOpen) return;
    this.dictated.erase();
    this.showWritten();
  }

  private startOver() {
    if (!this.isOpen) return;
    this.dictated.eraseAll();
    this.showWritten();
  }

  // ---- the answer

  private follow(judged: Judged) {
    if (judged === 'open') return;
    if (judged === 'wrong') return this.miss();
    if (judged === 'refused') this.row.refuse();
    else this.enterOpensAt = afterHabit();
    if (judged === 'right') this.cheer();
    if (judged === 'copied') this.explain('recall');
    this.showWritten();
  }

  private cheer() {
    this.praise.give();
    if (!this.dictated.isDone) return;
    this.row.cheer();
    burst(this, this.wordScrollView);
    this.complete();
  }

  private complete() {
    this.isOpen = false;
    this.tell(true);
    clock.after(PRAISED_FOR, this.finishWord, this);
  }

  private finishWord() {
    this.isTold = false;
    this.conductor.judge(true);
    this.conductor.goOn();
  }

  /** A wrong word is shown to be copied. */
  private miss() {
    const { conductor, dictated, isTold } = this;
    this.isOpen = false;
    SoundUtil.playLocalSound('sound/wrong.wav');
    this.tell(false);
    conductor.missAttempt(!isTold);
    dictated.show();
    this.showWritten();
    conductor.goOn(true);
  }

  /** The server hears of each word once: right at the first attempt, or not. */
  private async tell(isRight: boolean) {
    const { conductor, source, dictated } = this;
    if (this.isTold) return;
    this.isTold = true;
    const told = conductor.submit(isRight);
    if (source.kind === 'textbook') conductor.report(isRight, dictated.written);
    await told;
    const isCurrent = isDeepSea(source.code) && source.code === GameData.nowBigID;
    if (isCurrent && conductor.outcome.isPassed) TestDis.Emit('updateSeven');
  }

  /** A word is counted on the frame only after its praise. */
  protected override get answered() {
    return super.answered + Number(this.isTold);
  }

  override end() {
    this.note('结束，显示结果');
    super.end();
  }
}
