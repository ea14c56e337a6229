import type { Word } from '../../content/words';
import { listener, type Speech } from '../../server/speech/hear';
import { readingOf } from '../../server/speech/scoreReading';
import { type Extent, extentsOf } from '../../server/speech/spoken';
import type { Sound } from '../../server/speech/wav';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';

/** Tells of one word after the other whether a recording passes for it, and listens only once. */
export function passing(sound: Sound) {
  const listen = listener(sound);
  const heard = new Map<Extent, Speech | undefined>();
  return async (word: Word) => {
    for (const extent of extentsOf(word)) {
      if (!heard.has(extent)) heard.set(extent, listen(extent));
      const speech = heard.get(extent);
      if (speech && (await readingOf(speech, word)).Score >= GOOD_ENOUGH) return true;
    }
    return false;
  };
}
