import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import type { WordEntrance } from '../../../core/PbConst';
import type { TextBookWordGameDataModule } from '../../../core/records/wordBook';
import { InsertTypeEnum, type Written } from '../../../core/rules/spelling/SpelledWord';
import { isLost, TrainingMode } from '../../../core/rules/trainingMode';
import type { WordVerdict } from '../../../core/textbookRecords';
import { clock, wallClock } from '../../../engine/time/clock';
import { twoDigits } from '../../../net/dateText';
import { MessageManager } from '../../../net/MessageManager';
import { PbSocket } from '../../../net/PbSocket';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { TimeFormat } from '../../../text/TimeFormat';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { LetterCells } from '../../battles/letterCells/LetterCells';
import { makeRoom } from '../../battles/letterCells/makeRoom';
import { battle } from '../../battles/stage/battle';
import { writeOnCard } from '../../battles/stage/writeOnCard';
import { TRAININGS } from '../training';
import { BookWordViewUI } from './BookWordViewUI';
import { reportTraining } from './reportTraining';
import type { GameEnd } from './SentenceResultDialog';

/** A right word is seen for a moment; a wrong one a little longer, where it isn't corrected. */
const SEEN = 450;
const LESSON = 1200;
const LONGEST_WAIT = 8000;

/** Units of textbooks come with the number of their book. */
export type TrainingSet = TextBookWordGameDataModule & { bookId?: number };

/**
 * The words of a textbook unit or a class, spelled letter by letter. The server judges each, names the next one, and
 * keeps the game for a player who leaves.
 */
export class BookWordView extends battle(BookWordViewUI) {
  private readonly training;
  private readonly cells = new LetterCells(this, 'textbook', this);
  private readonly picture = new WordPicture(this.contentImg);
  private words: string[] = [];
  /** What is asked. */
  private word = '';
  /** The index of the next word, as the server has said. */
  private index = 0;
  /** All words are right, or too many wrong. */
  private isDone = false;
  private startedAt = 0;
  private shownAt = 0;
  /** How long the game had taken at the last answer. */
  private usedTime = 0;
  /** How the game ended, until that is shown. */
  private ending?: GameEnd & { PassFlag: number; SumTime?: number };
  private isWaiting = false;
  /** Keys mean nothing from an answer until the next word. */
  isHeld = true;

  constructor(
    private set: TrainingSet,
    private readonly title: string,
    private readonly entrance: WordEntrance,
  ) {
    super({ name: 'BookWordView', island: 1, ground: 'img/wordsTypeDialog/classroom.jpg' });
    this.training = TRAININGS[entrance];
    // Nothing gives letters away here.
    this.propBtn101.visible = false;
    // No question mark stands beside the title.
    this.titleBg.x = -24;
    this.soundBtn.on('click', this.speak, this);
    MessageManager.addMessage('SUB_RESULT_RESPONSE_MSG', this, this.end);
    MessageManager.addMessage(this.training.closed, this, this.close);
    this.begin(set);
  }

  private get mode(): TrainingMode {
    return this.set.gameMode;
  }

  /** The name of the unit or the class. */
  private get id() {
    const { scId, sgId, id } = this.set;
    return scId || sgId || id;
  }

  // ---- words

  /** From the first word, or where the player left it. */
  private begin(set: TrainingSet) {
    this.set = set;
    this.words = set.word ? set.word.split('|') : [];
    this.index = set.lastIndex;
    this.startedAt = wallClock.now() - 1000 * Math.floor(set.sumTime / 1000);
    this.showCounts(set.lastRight, set.errorNum);
    this.tick();
    clock.every(100, this.tick, this);
    if (this.words.length) this.ask();
    else Tool.alert('请编辑单词');
  }

  private get meaning() {
    return this.set.wordCn.split('|')[this.index] ?? '';
  }

  private ask() {
    const { words, index } = this;
    const word = words[index];
    if (!word) return this.awaitEnding();
    this.word = word;
    this.isHeld = false;
    writeOnCard(this, this.meaning, this.picture.show(word, words[index + 1]));
    this.cells.ask(word);
    this.shownAt = wallClock.now();
    this.speak();
  }

  speak() {
    if (this.word) AudioMgr.playRemoteWord(this.word);
  }

  // ---- answers

  written(led: Written) {
    if (led === 'right') this.commit();
    if (led === 'repeat') this.speak();
    if (led === 'repeated') this.goOn(SEEN);
  }

  /** The player gives the word up, or wants to see once more what is wrong. */
  entered() {
    if (this.cells.word.state === InsertTypeEnum.Normal) this.commit();
    else this.cells.look();
  }

  private async commit() {
    const { subCommitRequest, wordGameCommitRequest } = PbServiceManager.wordService;
    const { set, word, entrance, mode, id, meaning } = this;
    const answer = this.cells.word.spacedAnswer;
    const now = wallClock.now();
    this.isHeld = true;
    this.usedTime = now - this.startedAt;
    reportTraining(set, entrance, { word, answer, meaning, costTime: now - this.shownAt });
    const typed = { Word: answer, ScId: id, UseTime: this.usedTime, Mode: entrance };
    const ask = mode === TrainingMode.Pass ? wordGameCommitRequest : subCommitRequest;
    const verdict = await patiently(this, ask, typed);
    if (verdict) this.follow(verdict.Data);
    else this.resume();
  }

  private follow({ LastIndex, Result, RightNum, ErrNum }: WordVerdict) {
    const { cells, mode, set } = this;
    this.index = LastIndex;
    this.isDone = isLost(mode, ErrNum) || RightNum === set.lastTotal;
    this.showCounts(RightNum, ErrNum);
    if (Result) {
      cells.row.cheer();
      SoundUtil.playLocalSound('sound/correct.wav');
    }
    // A word that stands there as it should needs no correction, whatever the server says.
    if (cells.word.isDone) this.goOn(SEEN);
    else if (mode === TrainingMode.Pass) {
      cells.solve();
      this.goOn(LESSON);
    } else {
      cells.look();
      this.isHeld = false;
    }
  }

  private goOn(pause: number) {
    const next = () => (this.isDone || this.ending ? this.awaitEnding() : this.ask());
    this.isHeld = true;
    clock.after(pause, next, this);
  }

  /** The answer was refused, or got lost on its way: the server knows where the game stands. */
  private async resume() {
    const { set, id, mode } = this;
    const questions = await patiently(this, this.training.questions, id, mode);
    // The answer has arrived late, and was the last one.
    if (this.ending) this.awaitEnding();
    else if (questions) this.begin({ ...questions, bookId: set.bookId });
    else this.goBack();
  }

  // ---- the end

  private awaitEnding() {
    this.isHeld = this.isWaiting = true;
    clock.after(LONGEST_WAIT, this.miss, this);
    // Nothing else is asked that would open a lost connection again.
    PbSocket.ensureConnected(() => {});
    this.showEnding();
  }

  /** The server tells the end by itself. A player who is correcting a word finishes that first. */
  private end(ending: BookWordView['ending']) {
    this.ending ??= ending;
    if (!this.isHeld && this.cells.word.state === InsertTypeEnum.Normal) this.awaitEnding();
    else this.showEnding();
  }

  private showEnding() {
    const { ending, isWaiting, usedTime, entrance, mode, title } = this;
    if (!ending || !isWaiting) return;
    this.isWaiting = false;
    clock.cancel(this.miss, this);
    clock.cancel(this.tick, this);
    const { PassFlag, Coin, SumTime, LastMinTime } = ending;
    const result = PassFlag ? { Coin, LastMinTime } : {};
    const lost = PassFlag ? undefined : mode;
    openScreen('SentenceResultDialog', { ...result, currTime: SumTime ?? usedTime }, entrance, lost, title);
  }

  private miss() {
    Tool.alert('成绩还没有送到，请回到列表里看一看。', () => this.goBack());
  }

  protected override goBack() {
    super.goBack();
    MessageManager.sendMessage(this.training.closed);
  }

  override close() {
    this.picture.fetchAhead();
    super.close();
  }

  // ---- what the player sees

  private showCounts(right: number, errors: number) {
    this.progressTxt.text = `闯关进度：${right}/${this.words.length}`;
    this.errorTxt.text = `错误：${twoDigits(errors)}`;
  }

  private tick() {
    const seconds = (wallClock.now() - this.startedAt) / 1000;
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, seconds);
  }

  /** With the keyboard on the screen, all else moves up. */
  arrange(withKeys: boolean) {
    makeRoom(this, withKeys);
  }
}
