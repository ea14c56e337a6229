import type { WordMode } from '../../core/rules/wordMode';
import type { Start, WordSource } from '../../core/rules/wordPlay/sources';
import { type Asked, WordQueue } from '../../core/rules/wordPlay/WordQueue';
import type { StudyWord } from '../../core/rules/wordPlay/wordSet';
import type { GameNode } from '../../engine/node';
import { wallClock } from '../../engine/time/clock';
import { SetOutcome } from '../../service/SetOutcome';
import { reportAnswer } from '../../service/wordAnswers';
import type { WordModeBaseView } from '../frame/WordModeBaseView';
import { releaseStones } from './releaseStones';
import { Tally } from './Tally';

/** What an exercise does with its words. The conductor says when. */
export interface Exercise extends GameNode {
  readonly _baseView: WordModeBaseView;
  /** Another word is asked. After a fight it comes while the content is out of sight. */
  showWord(word: StudyWord, following?: StudyWord): void;
  /** The word can be answered from now on: the first time, or once more. */
  openWord(): void;
  /** All words are done, and the last fight is over. */
  end(): void;
}

interface Piece {
  source: WordSource;
  mode: WordMode;
  /** What lies on the book. It makes way for a fight. */
  content: GameNode;
  /** Without a monster nobody fights. */
  monsterId?: number | string | null;
}

/**
 * Plays a set of words: which one is asked, how it was answered, who is told, when pet and monster fight, and when it is
 * over. An exercise shows a word and says how it was answered.
 */
export class Conductor {
  readonly outcome: SetOutcome;
  words: readonly StudyWord[] = [];
  tally = new Tally();
  private queue = new WordQueue(0);
  private asked: Asked = { index: 0, isRepeated: false };
  private shownAt = 0;

  constructor(
    private readonly exercise: Exercise,
    private readonly piece: Piece,
  ) {
    this.outcome = new SetOutcome(piece.source, exercise);
  }

  private get frame() {
    return this.exercise._baseView;
  }

  get mode() {
    return this.piece.mode;
  }

  showFighters() {
    const { frame } = this;
    const { monsterId } = this.piece;
    if (!monsterId) return;
    frame.showPet();
    frame.showMonster(monsterId);
    this.showHp();
  }

  /** Some sets drop at their end what is still missed. */
  begin(words: readonly StudyWord[], start?: Start, untilAllRight = true) {
    this.words = words;
    this.tally = new Tally(start);
    this.queue = new WordQueue(words.length, { from: start?.index, untilAllRight });
    this.showCounts();
    this.showHp();
    this.next();
  }

  private next() {
    const asked = this.queue.next();
    if (!asked) return;
    this.asked = asked;
    this.startTime();
    this.exercise.showWord(this.word, this.words[asked.index + 1]);
  }

  get isDone() {
    return this.queue.isDone;
  }

  /** The set begins anew; a last fight has taken the words away. */
  reopen() {
    const { content } = this.piece;
    if (content.y < 0) this.frame.showMainUIByAni(content, () => this.open(), true);
    else this.open();
  }

  /** The player sees the word from now on. */
  open() {
    this.startTime();
    this.exercise.openWord();
  }

  startTime() {
    this.shownAt = wallClock.now();
  }

  get word() {
    return this.words[this.asked.index];
  }

  get index() {
    return this.asked.index;
  }

  /** The word was missed before. */
  get isRepeated() {
    return this.asked.isRepeated;
  }

  private showCounts() {
    this.frame.setProcessTxt(this.tally.answered, this.words.length);
    this.frame.setWrongTxt(this.tally.wrong);
  }

  private showHp() {
    if (this.piece.monsterId) this.frame.updateHp(this.words.length - this.tally.right, this.words.length);
  }

  /** The answer to the word; a missed one comes back after a few others. */
  judge(isRight: boolean, answer = this.word.word) {
    this.tally.add(this.asked, isRight, answer);
    if (!isRight) this.queue.miss(this.asked.index);
    this.charge(isRight);
  }

  /** A wrong attempt at a word that stays until it is right. Only the first one counts as a miss. */
  missAttempt(isFirst: boolean) {
    if (isFirst) this.tally.wrong++;
    this.charge(false);
  }

  private charge(isRight: boolean) {
    if (isRight) this.frame.addRightPower();
    else this.frame.addWrongPower();
    this.showCounts();
  }

  private answer(right: boolean) {
    return { word: this.word, right, costTime: wallClock.now() - this.shownAt, mode: this.piece.mode };
  }

  /** Tells who judges the set. */
  submit(isRight: boolean) {
    this.outcome.submit(this.answer(isRight));
  }

  /** For the statistics: what the player has given. */
  report(isRight: boolean, given: string) {
    reportAnswer(this.piece.source, this.answer(isRight), given);
  }

  /** After a fight, if the stones are full, comes the next word, or the same one once more. */
  goOn(stays = false) {
    const { queue, exercise } = this;
    const { content, monsterId } = this.piece;
    const isLast = !stays && queue.isDone;
    releaseStones(this.frame, {
      content,
      fights: !!monsterId,
      isLast,
      strike: () => this.showHp(),
      change: () => stays || this.next(),
      next: () => (isLast ? exercise.end() : this.open()),
    });
  }
}
