import { SILENCE, STATES } from './model';
import type { Saying } from './sayings';

/** Where a word of a text was said: its first frame, and the one after its last. */
export interface Place {
  word: number;
  from: number;
  to: number;
  /** How much less likely the word was than the likeliest sounds: the mean of its frames, as a logarithm. */
  missed: number;
}

interface Chain extends Place {
  earlier?: Chain;
}

/** One of the ways through what was heard. */
interface Way {
  /** How likely this way is so far. */
  value: number;
  places?: Chain;
  /** When the word began that is being said, and how likely it was before. */
  since: number;
  before: number;
}

const NOWHERE: Way = { value: Number.NEGATIVE_INFINITY, since: 0, before: 0 };
/** How unlikely it is that somebody leaves a word out, as a logarithm. */
const LEFT_OUT = 25;
/** How unlikely it is that somebody begins the text anew after a stumble, as a logarithm. */
const ANEW = 12;
/** How unlikely a frame is in which something else is said, as a logarithm. */
const ELSE = 3.5;

/**
 * Finds the words of a text in what was heard, in one pass. Between two words there may be a rest or something else,
 * and some words may be missing or come twice.
 */
export function follow(frames: Float32Array[], text: Saying[][]): Place[] {
  const words = text.map((sayings) =>
    sayings.map(({ states }) => ({ states, ways: Array.from(states, () => NOWHERE) })),
  );
  /** Before each word, and after the last one. */
  let gaps: Way[] = [{ ...NOWHERE, value: 0 }, ...text.map(() => NOWHERE)];
  moveOn(gaps);
  for (const [at, heard] of frames.entries()) {
    const top = Math.max(...heard);
    const rest = Math.max(...heard.subarray(SILENCE * STATES, (SILENCE + 1) * STATES)) - top;
    const next = gaps.map((gap) => ({ ...gap, value: gap.value + Math.max(rest, -ELSE) }));
    for (const [word, sayings] of words.entries())
      for (const { states, ways } of sayings) {
        const start = { ...gaps[word], since: at, before: gaps[word].value };
        for (let i = states.length - 1; i >= 0; i--) {
          const way = likelier(ways[i], i ? ways[i - 1] : start);
          ways[i] = { ...way, value: way.value + heard[states[i]] - top };
        }
        const said = ways[ways.length - 1];
        if (said.value > next[word + 1].value)
          next[word + 1] = { ...said, places: placed(said, word, at + 1) };
      }
    gaps = next;
    moveOn(gaps);
  }
  const found: Place[] = [];
  for (let place = gaps[text.length].places; place; place = place.earlier) found.unshift(place);
  return found;
}

const placed = ({ places, since, before, value }: Way, word: number, to: number): Chain => ({
  word,
  from: since,
  to,
  missed: (before - value) / (to - since),
  earlier: places,
});

const likelier = (one: Way, other: Way) => (other.value > one.value ? other : one);
const less = (way: Way, by: number) => ({ ...way, value: way.value - by });

/** Without a word being said: back to the beginning, or past what is left out. */
function moveOn(gaps: Way[]) {
  gaps[0] = gaps.reduce((best, gap) => likelier(best, less(gap, ANEW)), gaps[0]);
  for (let i = 1; i < gaps.length; i++) gaps[i] = likelier(gaps[i], less(gaps[i - 1], LEFT_OUT));
}
