import { DAY_MS, dayOf } from './day';

/** What was answered on a day: how many different words, and for some months which ones. */
export interface DiaryDay {
  count: number;
  words?: string[];
}

export type Diary = Record<string, DiaryDay>;

const KEPT_DAYS = 100;
/** So many words make the first, the second and the third star of a day. */
const STARS = [5, 15, 30];

export function keepDiary(diary: Diary, day: string, word: string) {
  if (!diary[day]) {
    diary[day] = { count: 0, words: [] };
    const oldest = dayOf(Date.parse(day) - KEPT_DAYS * DAY_MS);
    for (const past of Object.keys(diary)) if (past < oldest) delete diary[past].words;
  }
  const { words = [] } = diary[day];
  if (words.includes(word)) return;
  words.push(word);
  diary[day] = { count: diary[day].count + 1, words };
}

export const starsOf = (count: number) => STARS.filter((words) => count >= words).length;
