import { type WordMode, wordModes } from '../../../core/rules/wordMode';
import type { Start, WordSource } from '../../../core/rules/wordPlay/sources';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import type { GameNode } from '../../../engine/node';
import { wallClock } from '../../../engine/time/clock';
import { SetOutcome } from '../../../service/SetOutcome';
import { reportAnswer } from '../../../service/wordAnswers';
import { Round } from '../../../widgets/playing/Round';
import type { WordModeBaseView } from '../frame/WordModeBaseView';
import { helpAfter, missesOf } from './help';
import { releaseStones } from './releaseStones';

/** All that an exercise does with its words. The conductor says when. */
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
  /** The content of the book. It makes way for a fight. */
  content: GameNode;
  /** Without a monster nobody fights. */
  monsterId?: number | string | null;
}

/**
 * Plays a set of words: chooses the next word, counts how it was answered, tells the server, lets pet and monster
 * fight, and knows when all is over. An exercise shows a word and says how it was answered.
 */
export class Conductor {
  readonly outcome: SetOutcome;
  round = new Round();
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
    if (!monsterId) return frame.hidePower();
    frame.showPet();
    frame.showMonster(monsterId);
    this.showHp();
  }

  /** Some sets drop at their end words that are still missed. */
  begin(words: readonly StudyWord[], start?: Start, untilAllRight = true) {
    this.round = new Round(words, start, { untilAllRight }, missesOf(words, this.mode));
    this.outcome.wordCount = words.length;
    this.showCounts();
    this.showHp();
    this.next();
  }

  private next() {
    const { round } = this;
    if (!round.next()) return;
    this.startTime();
    this.exercise.showWord(round.word, round.following);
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
    return this.round.word;
  }

  /** What a word needs that was missed again and again. */
  get help() {
    return helpAfter(this.round.timesMissed);
  }

  private showCounts() {
    const { answered, wrong, words } = this.round;
    this.frame.setProcessTxt(answered, words.length);
    this.frame.setWrongTxt(wrong);
  }

  private showHp() {
    const { right, words } = this.round;
    const left = words.length - right;
    if (this.piece.monsterId) this.frame.updateHp(this.isLost ? Math.max(left, 1) : left, words.length);
  }

  /** The result will be a loss, so the monster has to stand to the end. */
  private get isLost() {
    const { mode, source } = this.piece;
    const isJudged = source.kind === 'unit' || source.kind === 'textbook';
    return isJudged && wordModes[mode].canBeLost && this.round.isLost;
  }

  /** The answer to the word; a missed one comes back after a few others. */
  judge(isRight: boolean, answer?: string) {
    this.round.count(isRight, answer);
    if (!isRight) this.round.miss();
    this.charge(isRight);
  }

  /** A wrong attempt at a word that stays until it is right. Only the first attempt counts as a miss. */
  missAttempt(isFirst: boolean) {
    if (isFirst) this.round.wrong++;
    this.charge(false);
  }

  private charge(isRight: boolean) {
    const { frame, piece } = this;
    if (!piece.monsterId) this.showOff(isRight);
    else if (isRight) frame.addRightPower();
    else frame.addWrongPower();
    this.showCounts();
  }

  /** Without a monster there are no stones to collect: at each third right answer the pet shows its skill. */
  private showOff(isRight: boolean) {
    const { pet } = this.frame;
    if (!isRight) return;
    if (this.round.right % 3) pet?.cheer();
    else pet?.attack();
  }

  private answer(right: boolean) {
    return { word: this.word, right, costTime: wallClock.now() - this.shownAt, mode: this.piece.mode };
  }

  /** Tells the server or the list that judges the set. */
  submit(isRight: boolean) {
    return this.outcome.submit(this.answer(isRight));
  }

  /** Tells the statistics what the player has answered. */
  report(isRight: boolean, given: string) {
    reportAnswer(this.piece.source, this.answer(isRight), given);
  }

  /** After a fight, if the stones are full, comes the next word, or the same one once more. */
  goOn(stays = false) {
    const { round, exercise } = this;
    const { content, monsterId } = this.piece;
    const isLast = !stays && round.isDone;
    if (isLast && !this.isLost) round.misses.length = 0;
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
