import type { Word } from '../../content/words';
import { listener, type Speech } from '../../server/speech/hear';
import { readingOf } from '../../server/speech/scoreReading';
import type { Extent } from '../../server/speech/spoken';
import type { Sound } from '../../server/speech/wav';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';

/** Tells of one word after the other whether a recording passes for it, and listens only once. */
export function passing(sound: Sound) {
  const listen = listener(sound);
  const heard = new Map<Extent, Speech | undefined>();
  const listenOnce = (extent: Extent) => {
    if (!heard.has(extent)) heard.set(extent, listen(extent));
    return heard.get(extent);
  };
  return async (word: Word) => (await readingOf(word, listenOnce)).Score >= GOOD_ENOUGH;
}
