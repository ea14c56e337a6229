/** The six parts of the typing course: keys for each hand and for both, then battles with longer and longer words. */
export const TYPING_PARTS = [
  { name: '左手指法练习', kind: 'practice', keys: '单只左手' },
  { name: '右手指法练习', kind: 'practice', keys: '单只右手' },
  { name: '双手指法练习', kind: 'practice', keys: '双手' },
  { name: '1-3个字母怪物', kind: 'battle', letters: [1, 3] },
  { name: '3-5个字母怪物', kind: 'battle', letters: [3, 5] },
  { name: '5-7个字母怪物', kind: 'battle', letters: [5, 7] },
] as const;

export type TypingPart = 1 | 2 | 3 | 4 | 5 | 6;

export const PASSED = 100;
/** From these scores on a part has one, two and three stars. */
export const STAR_SCORES = [50, 75, PASSED];

/** How long a practice is, and the score that opens it. */
export const PRACTICES = [
  { letters: 3, from: 0 },
  { letters: 8, from: 50 },
  { letters: 12, from: 75 },
] as const;

const QUICK = 30;
const STEADY = 59;

/** What a practice without a mistake is worth, by its place in `PRACTICES`: the longer and quicker, the more. */
export function practiceScore(practice: number, milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  const best = STAR_SCORES[practice];
  if (seconds <= QUICK) return best;
  return seconds <= STEADY ? Math.max(STAR_SCORES[practice - 1] ?? 0, STAR_SCORES[0]) : STAR_SCORES[0];
}

/** The strength that is left after wrong words, in percent. */
export const strengthLeft = (words: number, wrong: number) =>
  words ? Math.floor((100 * (words - wrong)) / words) : 0;

/** Stars of a battle by the strength that was left. */
export const battleStars = (left: number) => (left > 98 ? 3 : left >= 50 ? 2 : left > 0 ? 1 : 0);
