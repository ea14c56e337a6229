import { islandUnits } from '../../content/words';
import type { Word } from '../../content/words/Word';
import { ELSEWHERE } from '../../src/core/gameRecords';
import { DAY_MS, dayOf, MINUTE_MS } from '../rules/day';
import { afterReview, firstReview, isKnown } from '../rules/review';
import type { Player } from './Player';
import { noteAnswer } from './wordNotes';

/** Minutes of study on each day, from yesterday backwards. On some days nobody came. */
const MINUTES = [
  35, 62, 48, 90, 25, 130, 75, 40, 55, 0, 20, 45, 0, 110, 60, 30, 50, 0, 0, 80, 35, 70, 25, 0, 45, 95, 40,
];
/** For each unit that was learnt, so much time went into reviews and games. */
const MINUTES_A_UNIT = 90;
/** One of so many answers is wrong, and one of so many words is liked. */
const [MISSED, LIKED] = [7, 9];

/** Units of the first islands and those of a book take turns. */
const lessonsWith = (book: Word[][]) =>
  book.flatMap((words, i) => [
    ...[3 * i, 3 * i + 1, 3 * i + 2].flatMap((unit) =>
      islandUnits
        .slice(0, 3)
        .flatMap((units, island) => (units[unit] ? { words: units[unit].words, source: island + 1 } : [])),
    ),
    { words, source: ELSEWHERE },
  ]);

/**
 * Lets a player learn and review for some weeks, until this morning: so reviews, error book, calendar and tickets fit
 * together as they do for a child, on whatever day the player begins. What is due today is still to be reviewed.
 */
export function liveThroughWeeks(player: Player, now: number, book: Word[][]) {
  const lessons = lessonsWith(book);
  let [asked, met] = [0, 0];

  function answer(word: string, at: number) {
    const right = ++asked % MISSED > 0;
    noteAnswer({ player, now: () => at }, word, right);
    return right;
  }

  function review(at: number) {
    for (const [word, reviewed] of Object.entries(player.review)) {
      if (isKnown(reviewed) || reviewed.due > dayOf(at)) continue;
      const right = answer(word, at);
      player.review[word] = afterReview(reviewed, right, at);
      if (right) player.raffle.tickets++;
    }
  }

  function learn(at: number) {
    const { words, source } = lessons.shift() ?? { words: [], source: ELSEWHERE };
    for (const { word } of words) {
      answer(word, at);
      if (!Object.hasOwn(player.review, word)) player.review[word] = firstReview(source, at);
      if (++met % LIKED === 0) player.collection[word] = at;
    }
  }

  for (let day = MINUTES.length; day > 0; day--) {
    const minutes = MINUTES[day - 1];
    if (!minutes) continue;
    const at = now - day * DAY_MS;
    player.studied[dayOf(at)] = minutes * MINUTE_MS;
    review(at);
    for (let left = minutes; left > 0; left -= MINUTES_A_UNIT) learn(at);
  }
  learn(now);
}
