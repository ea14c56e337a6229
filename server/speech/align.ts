import { STATES } from './model';
import { type Phone, REST, statesOf } from './sounds';

/** The states of a word that is said alone, with rest before and after it. */
export const statesAlone = (phones: Phone[]) => statesOf([REST, ...phones, REST]);

/** Goes through all frames and gives how likely each state is the last. `moved` hears where a state was entered. */
function walk(heard: Float32Array[], states: Int16Array, moved?: (frame: number, state: number) => void) {
  const reached = new Float64Array(states.length).fill(Number.NEGATIVE_INFINITY);
  // The rest before the word and the one after it may be missing.
  reached[0] = heard[0][states[0]];
  reached[STATES] = heard[0][states[STATES]];
  for (let frame = 1; frame < heard.length; frame++) {
    const likely = heard[frame];
    for (let state = states.length - 1; state > 0; state--) {
      if (reached[state - 1] > reached[state]) {
        reached[state] = reached[state - 1];
        moved?.(frame, state);
      }
      reached[state] += likely[states[state]];
    }
    reached[0] += likely[states[0]];
  }
  return reached;
}

/** How well a word fits what was heard: the mean likelihood of a frame, as a logarithm. */
export function fit(heard: Float32Array[], states: Int16Array) {
  const ends = walk(heard, states);
  return Math.max(ends[ends.length - 1], ends[ends.length - 1 - STATES]) / heard.length;
}

/** Where each phone of a word lies: its first frame, and the one after its last. */
export function stretches(heard: Float32Array[], phones: Phone[]): [number, number][] {
  const states = statesAlone(phones);
  const entered = new Set<number>();
  const ends = walk(heard, states, (frame, state) => entered.add(frame * states.length + state));
  const last = states.length - 1;
  let state = ends[last] > ends[last - STATES] ? last : last - STATES;
  const found = phones.map((): [number, number] => [0, 0]);
  for (let frame = heard.length - 1; frame >= 0; frame--) {
    const phone = found[Math.floor(state / STATES) - 1];
    if (phone) {
      phone[0] = frame;
      phone[1] ||= frame + 1;
    }
    if (entered.has(frame * states.length + state)) state--;
  }
  return found;
}
