import { hertz } from '../sounds/notes';
import { asSounds } from '../sounds/phonemes';
import { type Speech, sing, speak, type Voice } from '../sounds/speaker';
import { asTaught } from '../words/asTaught';
import { findWord } from '../words/findWord';
import { spelledFor } from '../words/spelledFor';
import { type Film, namesIn, type Step } from './Film';

export interface Said extends Speech {
  from: number;
  to: number;
}

/** A step and its seconds. */
export interface Timed extends Step {
  from: number;
  to: number;
  voice?: Said;
  /** Seconds on the way to where somebody goes. */
  runs?: number;
}

const BEFORE = 0.4;
const BETWEEN = 0.35;
/** A thing that appears is seen, and heard to appear, before it is named. */
const LOOKS = 0.3;
const AFTER = 0.9;
const SLOWLY = 95;
/** Units that a pet runs in a second. */
const RUNS = 300;

/** When each step begins and ends, and its voice. */
export async function timetable({ cast = {}, script, accent }: Film): Promise<Timed[]> {
  const steps: Timed[] = [];
  const places = new Map(Object.entries(cast).map(([name, { x }]) => [name, x]));
  let from = BEFORE;
  for (const step of script) {
    const names = namesIn(step.who);
    const speech = await say(step, accent === 'uk' ? 'en-gb-x-rp' : 'en-us', cast[names[0]]?.pitch);
    const speaks = from + (step.shows && !step.sings ? LOOKS : 0);
    const voice = speech && { ...speech, from: speaks, to: speaks + speech.samples.length / speech.rate };
    const { goes } = step;
    const runs = goes === undefined ? 0 : Math.abs(goes - (places.get(names[0]) ?? 0)) / RUNS;
    if (goes !== undefined) for (const name of names) places.set(name, goes);
    const busy = Math.max(voice?.to ?? from, from + runs);
    const to = step.lasts ? from + step.lasts : busy + (step.wait ?? BETWEEN);
    steps.push({ ...step, from, to, voice, runs });
    from = to;
  }
  return steps;
}

export const lengthOf = (steps: Timed[]) => (steps.at(-1)?.to ?? BEFORE) + AFTER;

async function say({ says, tells, sounds, sings, lasts = 0.5 }: Step, english: Voice, pitch?: number) {
  if (sings) return sing(sings[0], hertz(sings[1]), lasts * 0.9);
  if (tells) return speak(spelledFor(tells, 'cmn'), 'cmn', undefined, pitch);
  if (sounds) return speak(asSounds(sounds), english, SLOWLY, pitch);
  if (!says) return;
  // The letter z has the name that rhymes with c.
  if (/^[A-Z]$/.test(says)) return speak(says, 'en-us', SLOWLY, pitch);
  const word = findWord(says);
  return speak(await asTaught(says, english, word), english, word && SLOWLY, pitch);
}

/** The English sentences of a film with their seconds, for players who speak them again. */
export async function sentencesOf(film: Film) {
  const round = (seconds: number) => Math.round(seconds * 100) / 100;
  return (await timetable(film)).flatMap(({ says, voice }) =>
    says && voice ? [{ text: says, from: round(voice.from), to: round(voice.to) }] : [],
  );
}
