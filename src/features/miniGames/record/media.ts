import { GameData } from '../../../core/GameData';
import { letterOf } from '../../../core/rules/courseQuestions/lists';

/** Letters have two voices: "Letter" says the name, "Sound" what they sound like in words. */
export type LetterVoice = 'Letter' | 'Sound';

export const letterSound = (letter: string, voice: LetterVoice): string =>
  `sound/smallgame/lettergame/${letter}${voice}.wav`;

/** A letter group or a word, on the content server. */
export const wordSound = (item: string): string => `${GameData.ASSETS_URL}/assets/sounds/words/${item}.wav`;

/** The voice of any item: a letter in this voice, or else a group or a word. */
export function itemSound(item: string, voice: LetterVoice): string {
  const letter = letterOf(item);
  return letter ? letterSound(letter, voice) : wordSound(item);
}
