import { type Phone, SILENCE, STATES } from './sounds';

const NEVER = Number.NEGATIVE_INFINITY;

/** The states that a word runs through, with rest before and after it. */
const statesOf = (phones: Phone[]) =>
  [SILENCE, ...phones.map(({ phone }) => phone), SILENCE].flatMap((phone) =>
    Array.from({ length: STATES }, (_, state) => phone * STATES + state),
  );

/** One step through all frames: `arrived` hears from which state each was best reached. */
function walk(heard: Float32Array[], states: number[], arrived?: (frame: number, state: number) => void) {
  let before = new Float64Array(states.length).fill(NEVER);
  // The rest before the word and the one after it may be missing.
  before[0] = heard[0][states[0]];
  before[STATES] = heard[0][states[STATES]];
  for (let frame = 1; frame < heard.length; frame++) {
    const now = new Float64Array(states.length);
    for (let state = 0; state < states.length; state++) {
      const moves = state > 0 && before[state - 1] > before[state];
      now[state] = before[moves ? state - 1 : state] + heard[frame][states[state]];
      if (moves) arrived?.(frame, state);
    }
    before = now;
  }
  return before;
}

/** How well a word fits what was heard: the mean likelihood of a frame, as a logarithm. */
export function fit(heard: Float32Array[], phones: Phone[]) {
  const ends = walk(heard, statesOf(phones));
  return Math.max(ends[ends.length - 1], ends[ends.length - 1 - STATES]) / heard.length;
}

/** Where each phone of a word lies: its first frame, and the one after its last. */
export function stretches(heard: Float32Array[], phones: Phone[]): [number, number][] {
  const states = statesOf(phones);
  const moved = new Set<number>();
  const ends = walk(heard, states, (frame, state) => moved.add(frame * states.length + state));
  const last = states.length - 1;
  let state = ends[last] > ends[last - STATES] ? last : last - STATES;
  const found = phones.map((): [number, number] => [0, 0]);
  for (let frame = heard.length - 1; frame >= 0; frame--) {
    const phone = found[Math.floor(state / STATES) - 1];
    if (phone) {
      phone[0] = frame;
      phone[1] ||= frame + 1;
    }
    if (moved.has(frame * states.length + state)) state--;
  }
  return found;
}
