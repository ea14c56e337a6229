import { choicesFor } from '../../../core/rules/choices';
import { random, shuffle } from '../../../engine/random';

/** The right answer and two of the wrong ones, in the order in which they are shown. */
export function threeChoices(right: string, wrong: readonly string[]): string[] {
  const [, ...choices] = choicesFor([right], shuffle(wrong), 3, (choice) => [choice]);
  const chance = random();
  choices.splice(chance < 0.33 ? 0 : chance < 0.66 ? 1 : 2, 0, right);
  return choices;
}
