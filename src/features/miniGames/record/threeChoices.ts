import { random, shuffle } from '../../../engine/random';
import { without } from './lists';

/** The right answer and two of the wrong ones, in the order in which they are shown. */
export function threeChoices(right: string, wrong: readonly string[]): string[] {
  const choices = shuffle(without(wrong, [right])).slice(0, 2);
  const chance = random();
  choices.splice(chance < 0.33 ? 0 : chance < 0.66 ? 1 : 2, 0, right);
  return choices;
}
