import { availableParallelism } from 'node:os';
import type { Film } from '../../content/films/Film';
import type { sentencesOf } from '../../content/films/timetable';
import { Makers } from '../../content/pack/makers';
import type { Player } from '../player/Player';
import type { Judged, Recording } from './judge';

/** Judges need memory: after this time without a reader they go. */
const REST = 10 * 60_000;

/** Words are read by whole classes at once, and sentences seldom at the same time, so each may use half of the cores. */
const AT_MOST = Math.ceil(availableParallelism() / 2);

/** Judging is long work, so it leaves the server free to answer the players. */
const judges = () =>
  new Makers<Recording | Film, unknown>({
    script: new URL('./judge.ts', import.meta.url),
    packages: ['@echogarden/espeak-ng-emscripten'],
    atMost: AT_MOST,
    rest: REST,
  });

/** A sentence is so much longer work that no word waits for it. */
const [ofWords, ofSentences] = [judges(), judges()];

/** That takes seconds, for which the first child who reads a word would wait. */
export const wakeJudge = () => ofWords.wake();

/** In bytes: the page records 16,000 samples a second. */
const A_MILLISECOND = 32;

/** After the last recording of each player. */
const places = new WeakMap<Player, number>();

/** In ms. Who has dubbed a whole film doesn't wait for long with the next word. */
const MOST_LATE = 10_000;

/**
 * A recording gives way to all that come within twice its length, and so does the next one of its player after it: who reads
 * now and then waits for nobody who sends recordings without a pause.
 */
function placeFor(player: Player, file: Buffer) {
  const now = performance.now();
  const before = Math.min(Math.max(places.get(player) ?? 0, now), now + MOST_LATE);
  const place = before + (2 * file.length) / A_MILLISECOND;
  places.set(player, place);
  return place;
}

const judging =
  <Kind extends keyof Judged>(kind: Kind, by: typeof ofWords) =>
  (file: Buffer, text: string, player: Player) =>
    by.make({ kind, file, text }, [{ place: placeFor(player, file) }]) as ReturnType<Judged[Kind]>;

export const judgeReading = judging('word', ofWords);
export const judgeSound = judging('sound', ofWords);
/** Also gives the recording without the silence around the voice. */
export const judgeSentence = judging('sentence', ofSentences);

/** When each sentence of a film is said. Whoever asks reads them aloud next, and finds the judge awake. */
export const timesIn = (film: Film) => ofSentences.make(film) as ReturnType<typeof sentencesOf>;
