import { availableParallelism } from 'node:os';
import type { Film } from '../../content/films/Film';
import type { sentencesOf } from '../../content/films/timetable';
import { Makers } from '../../content/pack/makers';
import { SoonestFirst } from '../../content/pack/soonestFirst';
import { MINUTE_MS } from '../rules/day';
import { AmongEquals } from '../turns/amongEquals';
import type { Judged, Recording } from './judge';
import { turnOf } from './pauses';
import type { Reader } from './Upload';

/** Judges need memory: after this time without a reader they go. */
const REST = 10 * MINUTE_MS;

/** Words are read by whole classes at once, and sentences seldom at the same time, so each may use half of the cores. */
const AT_MOST = Math.ceil(availableParallelism() / 2);

/** Judging is long work, so it leaves the server free to answer the players. */
const judges = (isQuick: boolean) =>
  new Makers<Recording | Film, unknown>({
    isQuick,
    script: new URL('./judge.ts', import.meta.url),
    packages: ['@echogarden/espeak-ng-emscripten'],
    atMost: AT_MOST,
    rest: REST,
  });

/** A sentence is so much longer work that no word waits for it. */
const [ofWords, ofSentences] = [judges(true), judges(false)];

/** That takes seconds, for which the first child who reads a word would wait. */
export const wakeJudge = () => ofWords.wake();

/** In bytes: the page records 16,000 samples a second. */
const A_MILLISECOND = 32;

/** Who sends more than anybody can say shares half of the judges with all others who do. */
const scripts = new SoonestFirst(Math.ceil(AT_MOST / 2));

const readers = new AmongEquals();
/** In ms: to judge a word takes about so long. */
const TAKES = 100;

type Heard<Kind extends keyof Judged> = Awaited<ReturnType<Judged[Kind]>>;

const judging =
  <Kind extends keyof Judged>(kind: Kind, by: typeof ofWords) =>
  (file: Buffer, text: string, { session, isThere }: Reader) => {
    const { place, isMoreThanSaid } = turnOf(session.account, file.length / A_MILLISECOND);
    return readers.wait(session.account, (ahead) => {
      const needs = [
        {
          place: place + ahead * TAKES,
          get isAbsent() {
            return !isThere();
          },
        },
      ];
      const judge = () => by.make({ kind, file, text }, needs) as Promise<Heard<Kind>>;
      return isMoreThanSaid ? scripts.take(needs, judge) : judge();
    });
  };

export const judgeReading = judging('word', ofWords);
export const judgeSound = judging('sound', ofWords);
/** Also gives the recording without the silence around the voice. */
export const judgeSentence = judging('sentence', ofSentences);

/** When each sentence of a film is said. Whoever asks reads them aloud next, and finds the judge awake. */
export const timesIn = (film: Film) => ofSentences.make(film) as ReturnType<typeof sentencesOf>;
