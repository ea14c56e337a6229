import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';

/** Nobody reads a question and its answers faster. */
const MEANT_FOR_THE_LAST = 400;

/** A tap that comes as the question changes was meant for the one before, whose time had run out. */
export function restAtFirst(answers: GameNode) {
  answers.mouseEnabled = false;
  clock.after(MEANT_FOR_THE_LAST, wake, answers, answers);
}

function wake(answers: GameNode) {
  answers.mouseEnabled = true;
}
