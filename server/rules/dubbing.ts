import { scenesToDub } from '../../content/films/dubbing';
import { isSpokenWell } from '../../src/core/rules/spokenWell';
import type { FilmSentence } from '../../src/net/protocol/dubbing';
import { timesIn } from '../speech/judges';
import type { SentenceReading } from '../speech/scoreSentence';

/** How a player has dubbed a scene: the last reading of each sentence, by its text. */
export interface Dubbed {
  said: Record<string, SentenceReading>;
  isPaid?: boolean;
}

/** Seconds around a sentence, so that none of it gets lost when the film is wound there. */
const MARGIN = 0.1;
/** The numbers of a scene's sentences begin with its own. */
const ROOM = 100;

/** All scenes with the numbers by which the game asks for them. */
export const scenes = scenesToDub.map((each, i) => ({ id: i + 1, ...each }));

type Listed = (typeof scenes)[number];

const sentences = new Map<Listed, Promise<FilmSentence[]>>();

/** When each sentence is said in the film is told by its voices, and they have to be made for it: long work. */
export function sentencesIn(listed: Listed) {
  const found = sentences.get(listed) ?? listen(listed);
  sentences.set(listed, found);
  return found;
}

const listen = async ({ id, scene }: Listed): Promise<FilmSentence[]> =>
  (await timesIn(scene)).map(({ text, from, to }, i) => ({
    ...{ Id: id * ROOM + i, Word: text },
    ...{ Tm: from - MARGIN, Dt: to + MARGIN },
  }));

/** A sentence, and the name of its scene. */
export interface Sentence extends FilmSentence {
  scene: string;
}

export async function sentenceWithId(id: number): Promise<Sentence | undefined> {
  const listed = scenes.find((each) => each.id === Math.floor(id / ROOM));
  const sentence = listed && (await sentencesIn(listed)).find(({ Id }) => Id === id);
  return sentence && { ...sentence, scene: listed.name };
}

export const isDubbed = (sentences: FilmSentence[], { said }: Dubbed) =>
  sentences.every(({ Word }) => said[Word] && isSpokenWell(said[Word]));
