import type { Question } from '../../../core/courseRecords';
import { commaList } from '../../../core/rules/courseQuestions/lists';
import { beside, wrongAnswersInCave } from '../../../core/rules/courseQuestions/pools';
import { random, shuffle } from '../../../engine/random';
import { threeChoices } from '../record/threeChoices';

/**
 * Something that comes towards the player in one of the three lanes, 0 to 2 from above. A door and the wall at the end
 * fill all lanes and are open in this one.
 */
export interface Thing {
  kind: 'door' | 'wall' | 'block' | 'coin' | 'star';
  lane: number;
  /** The distance from the first door. */
  x: number;
  /** The texts on a door, from above. */
  labels?: string[];
}

export const DOORS = 6;
/** From one door to the next, with a block half-way. */
const DOOR_TO_DOOR = 1565;
const HALF_WAY = 800;
const MIDDLE_LANE = 1;

export const LENGTH = DOORS * DOOR_TO_DOOR;

const coins = (count: number, from: number, lane: number): Thing[] =>
  Array.from({ length: count }, (_, i) => ({ kind: 'coin', lane, x: from + 60 * i }));

const otherLane = (lane: number) => shuffle([0, 1, 2].filter((other) => other !== lane))[0];

/** Doors ask the answers in turn. */
function doors(question: Question): Thing[] {
  const answers = shuffle(commaList(question.Answer));
  const wrong = wrongAnswersInCave(question.Option);
  return Array.from({ length: DOORS }, (_, i) => {
    const right = answers[i % answers.length];
    const labels = threeChoices(right, beside(question, right, wrong));
    return { kind: 'door', lane: labels.indexOf(right), x: i * DOOR_TO_DOOR, labels };
  });
}

/** All things that a stage puts in the player's way, in the order in which they come. */
export function courseOf(question: Question): Thing[] {
  const things = doors(question);
  let lastLane: number | undefined;
  for (const { x } of things.slice(0, DOORS - 1)) {
    const lane = Math.floor(random() * 3);
    things.push({ kind: 'block', lane, x: x + HALF_WAY });
    // The coins lie where the last block stood, or lead past this one.
    if (random() < 0.5) things.push(...coins(3, x + HALF_WAY / 2, lastLane ?? lane));
    else things.push(...coins(3, x + HALF_WAY, otherLane(lane)));
    lastLane = lane;
  }
  things.push(...coins(9, LENGTH - DOOR_TO_DOOR + HALF_WAY, MIDDLE_LANE));
  things.push({ kind: 'wall', lane: MIDDLE_LANE, x: LENGTH });
  things.push({ kind: 'star', lane: MIDDLE_LANE, x: LENGTH + HALF_WAY });
  return things.sort((a, b) => a.x - b.x);
}
