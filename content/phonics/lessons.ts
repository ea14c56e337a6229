import type { LessonGameName } from '../../src/core/tables/miniGames';
import { rows } from '../tables/rows';
import { type LetterGroup, readGroup } from '../texts/letterGroups';
import { groupLessons, letterLessons, topics } from './course';

export type Topic = keyof typeof topics;

export interface LetterLesson {
  id: number;
  info: string;
  game: LessonGameName;
  topic: Topic;
  letters: string;
}

/** The lessons before those of letter groups. */
export const lettersFirst = () => rows<LetterLesson>(letterLessons);

export interface PhonicsLesson {
  id: number;
  level: string;
  game: LessonGameName;
  /** A review plays with the groups since the last one. */
  isReview: boolean;
  topic: Topic;
  title: string;
  groups: LetterGroup[];
}

/** Lessons in course order; reviews come with the groups they go over. */
export function phonicsLessons(): PhonicsLesson[] {
  let sinceReview: LetterGroup[] = [];
  const lines = groupLessons.split('\n').filter(Boolean);
  return lines.map((line) => {
    const [id, level, game, topic, title = '', list] = line.split('|').map((cell) => cell.trim());
    const isReview = !list;
    const groups = isReview ? sinceReview : list.split('; ').map(readGroup);
    sinceReview = isReview ? [] : [...sinceReview, ...groups];
    if (!(topic in topics)) throw new Error(`Lesson ${id} has an unknown topic: "${topic}"`);
    const typed = { game: game as LessonGameName, topic: topic as Topic };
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
