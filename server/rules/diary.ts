/** What was answered on a day: how many different words, and for the last days of study which ones. */
interface DiaryDay {
  readonly count: number;
  readonly words?: readonly string[];
}

export type Diary = Record<string, DiaryDay>;

const KEPT_DAYS = 100;
/** So many words make the first, the second and the third star of a day. */
const STARS = [5, 15, 30];

export function keepDiary(diary: Diary, day: string, word: string) {
  if (!diary[day]) {
    diary[day] = { count: 0, words: [] };
    // The days are counted, not dated: a clock that leaps ahead must not make all of them old.
    for (const past of Object.keys(diary).sort().slice(0, -KEPT_DAYS))
      if (diary[past].words) diary[past] = { count: diary[past].count };
  }
  const { count, words = [] } = diary[day];
  if (!words.includes(word)) diary[day] = { count: count + 1, words: [...words, word] };
}

export const starsOf = (count: number) => STARS.filter((words) => count >= words).length;
