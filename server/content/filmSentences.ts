import type { FilmSentence } from '../../src/net/protocol/dubbing';
import { scenes } from '../rules/dubbing';
import { timesIn } from '../speech/judges';

/** Seconds around a sentence, so that none of it gets lost when the film is wound there. */
const MARGIN = 0.1;
/** The numbers of a scene's sentences begin with its own. */
const ROOM = 100;

type Listed = (typeof scenes)[number];

const sentences = new Map<Listed, Promise<FilmSentence[]>>();

/** When each sentence is said in the film is told by its voices, and they have to be made for it: long work. */
export function sentencesIn(listed: Listed) {
  const known = sentences.get(listed);
  if (known) return known;
  const found = listen(listed);
  sentences.set(listed, found);
  // Whoever asks next has them made anew.
  found.catch(() => sentences.delete(listed));
  return found;
}

const listen = async ({ id, scene }: Listed): Promise<FilmSentence[]> =>
  (await timesIn(scene)).map(({ text, from, to }, i) => ({
    Id: id * ROOM + i,
    Word: text,
    Tm: from - MARGIN,
    Dt: to + MARGIN,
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
