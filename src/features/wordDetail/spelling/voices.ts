import { GameDataController } from '../../../core/controller/GameDataController';
import { SoundUtil } from '../../../sound/SoundUtil';
import { phoneticVoice, wordVoice } from '../../../sound/voicePaths';
import { type LetterSound, type SpellingPart, withoutSlashes } from './spelling';

/** The kind of sound that follows. Only vowels say so in their type. */
interface Next {
  symbol: string;
  type?: string;
}

/** A sound without symbol: letters that say nothing. */
export const SILENT = '[]';

/**
 * The name of a sound's recording. A few sounds have two: "[l]" before a vowel, "[l]2" before a consonant and at the
 * end.
 */
export function soundName(symbol: string, isDouble?: 0 | 1, next?: Next) {
  const name = `[${withoutSlashes(symbol)}]`;
  const isSecond = isDouble && (!next?.symbol || next.type?.includes('元音') === false);
  return isSecond ? `${name}2` : name;
}

export const letterSoundName = ({ symbol, colorData }: LetterSound, next?: LetterSound) =>
  soundName(
    symbol,
    colorData?.isdouble,
    next && { ...next, type: GameDataController.getPhonicsColorDataBySymbol(next.symbol)?.type },
  );

export const splitVoice = (word: string, { word: part, extraIdx }: SpellingPart) =>
  `/assets/sounds/splitwords/${word}/${part}${extraIdx ? `_${extraIdx - 1}` : ''}.wav`;

/** The whole word, said slowly where there is such a recording. */
export function findSlowVoice(word: string, found: (voice: string) => void) {
  const slow = splitVoice(word, { word });
  SoundUtil.checkRemoteResource(slow, (isThere) => found(isThere ? slow : wordVoice(word, true)));
}

/** One voice of a chain, and what it says: letters at these places, or a part of the word. */
export interface Spoken {
  letters?: readonly number[];
  part?: number;
  sound: string;
}

export const partsChain = (word: string, parts: readonly SpellingPart[]): Spoken[] =>
  parts.map((each, part) => ({ part, sound: splitVoice(word, each) }));

/** Sound by sound, and after the sounds of each part the part itself. The whole word is left to the end of the chain. */
export function soundsChain(
  word: string,
  parts: readonly SpellingPart[],
  sounds: readonly LetterSound[],
): Spoken[] {
  const chain: Spoken[] = [];
  const said = new Set<number>();
  let at = 0;
  let end = 0;
  parts.forEach((each, part) => {
    const start = end;
    end += each.word.length;
    const isSaid = () => [...each.word].every((char, i) => char === ' ' || said.has(start + i));
    while (at < sounds.length) {
      const sound = sounds[at++];
      const name = letterSoundName(sound, sounds[at]);
      for (const place of sound.position) said.add(place);
      // A word of one sound is said as a whole.
      if (at === sounds.length && !chain.length) break;
      if (sound.letter !== each.word && name !== SILENT)
        chain.push({ letters: sound.position, sound: phoneticVoice(name) });
      if (!isSaid()) continue;
      if (parts.length === sounds.length) chain.push({ part, sound: phoneticVoice(name) });
      else if (each.word !== word) chain.push({ part, sound: splitVoice(word, each) });
      break;
    }
  });
  return chain;
}
