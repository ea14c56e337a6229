import { scenesToDub } from '../../content/films/dubbing';
import { isSpokenWell } from '../../src/core/rules/spokenWell';
import type { FilmSentence } from '../../src/net/protocol/dubbing';
import type { SentenceReading } from '../speech/scoreSentence';

/** How a player has dubbed a scene: the last reading of each sentence, by its text. */
export interface Dubbed {
  said: Record<string, SentenceReading>;
  isPaid?: boolean;
}

/** All scenes with the numbers by which the game asks for them. */
export const scenes = scenesToDub.map((each, i) => ({ id: i + 1, ...each }));

export const isDubbed = (sentences: FilmSentence[], { said }: Dubbed) =>
  sentences.every(({ Word }) => said[Word] && isSpokenWell(said[Word]));
