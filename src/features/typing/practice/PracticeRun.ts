import { PRACTICES, practiceScore } from '../../../core/rules/typing';
import type { KeyPlace } from '../../../core/state/LoadedTables';
import { shuffle } from '../../../engine/random';

type Key = Pick<KeyPlace, 'name' | 'finger'>;

const isOf = (hand: 'left' | 'right') => (key: Key) => key.finger.startsWith(hand);
const isLetter = ({ finger }: Key) => finger !== 'noImg';

/** Keys that a part practises: those of one hand several times, or all of them once; in any order. */
export function keysToPress(part: number, keys: readonly Key[]) {
  const left = keys.filter(isOf('left'));
  const right = keys.filter(isOf('right'));
  return shuffle(
    part === 1 ? [...left, ...left] : part === 2 ? [...right, ...right, ...right] : keys.filter(isLetter),
  );
}

/** One practice: each press counts as a step, right or wrong. After a wrong one a key is left out. */
export class PracticeRun {
  /** So many keys were pressed. */
  count = 0;
  errors = 0;
  private readonly typed: string[] = [];
  private readonly asked: string[];
  private place = 0;

  constructor(
    readonly practice: number,
    keys: readonly Key[],
  ) {
    this.asked = keys.slice(0, this.length).map(({ name }) => name);
  }

  get length(): number {
    return PRACTICES[this.practice].letters;
  }
  get target() {
    return this.asked[this.place];
  }
  get isOver() {
    return this.count >= this.length;
  }
  get accuracy() {
    return Math.floor((100 * (this.length - this.errors)) / this.length);
  }

  /** Says whether the character was the right key. */
  press(character: string) {
    const isRight = character.toUpperCase() === this.target;
    if (/^[a-z'.?-]$/i.test(character)) this.typed.push(character.toUpperCase());
    if (!isRight) this.errors++;
    this.count++;
    if (isRight && !this.isOver) this.place = this.count;
    return isRight;
  }

  score(time: number) {
    return this.errors ? 0 : practiceScore(this.practice, time);
  }

  get report() {
    return { Words: this.asked.join(), Answer: this.typed.join() };
  }
}
