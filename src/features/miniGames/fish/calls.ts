import type { Question, Title } from '../../../core/courseRecords';
import { commaList } from '../../../core/rules/courseQuestions/lists';
import { shuffle } from '../../../engine/random';
import { letterSound, wordSound } from '../record/media';

/** How many fish hang there in each stage. */
const FISH = [3, 4, 6];

/** The words of a stage: as they hang there, and as they are called. */
export function dinner({ Answer }: Question, level: number) {
  const words = shuffle(commaList(Answer)).slice(0, FISH[level - 1]);
  return { words, calls: shuffle(words) };
}

/** Voices that are heard one after the other: of a letter at first also whether it is a small one. */
export function callOf(title: Title, word: string, level: number): string[] {
  if (title !== '听音选字母') return [wordSound(word)];
  const small = word.toLowerCase();
  const name = letterSound(small, 'Letter');
  return level === 1 ? [wordSound(word === small ? 'small' : 'big'), name] : [name];
}
