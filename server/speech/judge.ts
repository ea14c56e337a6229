/**
 * What the workers of `judges.ts` do, and where to begin to read how players are heard:
 *
 * - words: `scoreReading`, `bar` (what is enough), `rivals` (what else it could be), `marks`, and `loudness` for texts that no
 *   lesson teaches
 * - sentences: `scoreSentence`, `sayings`, `follow`
 * - single sounds: `scoreSound`, `spokeUp`, `beeping`, `likeness`, `ownDistances`
 * - all of them: `hear` leads from the file (`wav`, `rustle`) over `spectrum`, `spoken`, `voiced`, `noise` and `cepstra` to the
 *   likely `phones`, and `align` lays the expected `sounds` over these; `model` has the settings that these share
 *
 * `SpeechApi`, `Recordings`, `Upload`, `hearSent` and `pauses` belong to the server, which takes the recordings.
 */
import type { Film } from '../../content/films/Film';
import { sentencesOf } from '../../content/films/timetable';
import { tryOutWords } from '../../content/words';
import { barOf } from './bar';
import { scoreReading } from './scoreReading';
import { scoreSentence } from './scoreSentence';
import { scoreSound } from './scoreSound';

const judged = { word: scoreReading, sound: scoreSound, sentence: scoreSentence };
export type Judged = typeof judged;

/** A recording, and what was to be read. */
export interface Recording {
  kind: keyof Judged;
  file: Uint8Array;
  text: string;
}

/** Who judges has the voices of the game, which also tell when the sentences of a film are said. */
export const make = (task: Recording | Film) =>
  'script' in task ? sentencesOf(task) : judged[task.kind](Buffer.from(task.file), task.text);

// Whoever judges is ready once it has a voice: the first word takes a second.
await barOf(tryOutWords[0]);
