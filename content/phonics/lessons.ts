import type { LessonGameName } from '../../src/core/tables/miniGames';
import { type LetterGroup, readGroup } from '../texts/letterGroups';
import { groupLessons } from './course';

/** By what a game that asks for words tells the right ones. */
export type SoughtBy = 'letters' | 'vowels' | 'silent';

export interface PhonicsLesson {
  id: number;
  level: string;
  game: LessonGameName;
  /** A review plays with the groups since the last one. */
  isReview: boolean;
  title: string;
  soughtBy: SoughtBy;
  groups: LetterGroup[];
}

/** Lessons in course order; reviews come with the groups they go over. */
export function phonicsLessons(): PhonicsLesson[] {
  let sinceReview: LetterGroup[] = [];
  const lines = groupLessons.split('\n').filter(Boolean);
  return lines.map((line) => {
    const [id, level, game, title, list, soughtBy = 'letters'] = line.split('|').map((cell) => cell.trim());
    const isReview = !list;
    const groups = isReview ? sinceReview : list.split('; ').map(readGroup);
    sinceReview = isReview ? [] : [...sinceReview, ...groups];
    const typed = { game: game as LessonGameName, soughtBy: soughtBy as SoughtBy };
    return { id: Number(id), level, ...typed, isReview, title, groups };
  });
}

/** What the course says aloud: its letter groups by their sound, and words, such as "up", as they are. */
export function courseVoices(): Map<string, { text: string; symbols?: string }> {
  const groups = phonicsLessons().flatMap(({ groups }) => groups);
  return new Map([
    ...groups.map(({ letters, symbols }) => [letters, { text: letters, symbols }] as const),
    ...groups.flatMap(({ words }) => words.map((text) => [text.toLowerCase(), { text }] as const)),
  ]);
}
