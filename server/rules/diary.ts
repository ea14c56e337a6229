/** What was answered on a day: how many different words, and for the last days of study which ones. */
interface DiaryDay {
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
    // The days are counted, not dated: a clock that leaps ahead must not make all of them old.
    for (const past of Object.keys(diary).sort().slice(0, -KEPT_DAYS)) delete diary[past].words;
  }
  const { words = [] } = diary[day];
  if (words.includes(word)) return;
  words.push(word);
  diary[day] = { count: diary[day].count + 1, words };
}

export const starsOf = (count: number) => STARS.filter((words) => count >= words).length;
