import { courseGames } from '../../content/phonics/courseGames';
import type { GrammarStep } from '../../src/core/grammarRecords';
import { Goal } from '../../src/core/rules/weekGoals';
import { grammarLessons } from '../rules/grammar';
import { boardOf } from '../rules/letterGroups';
import { weekGoals, weekOf } from '../rules/week';
import type { Player } from './Player';
import { letters, symbols } from './saidSounds';

const WELL_SAID = 90;
/** The lessons that were played, and the stars that come round in them. */
const [PLAYED, STARS] = [16, [3, 3, 2, 3, 1]];
const LAMPS: GrammarStep[] = [100, 100, 50, 25, 50, 25];
/** So many tasks of the growth guide were claimed. */
const GROWN = 10;
/** All letters, and the first groups of the next level. */
const GROUPS = 36;
const WAR_POINTS = 740;
const BATTLES = [Goal.Meaning, Goal.Copy, Goal.Compose, Goal.Reading, Goal.Dictation];

/** `some` of these were said well. */
const saidWell = (sounds: { id: number }[], some: number) =>
  Object.fromEntries(sounds.slice(0, some).map(({ id }) => [id, WELL_SAID]));

/**
 * Beside the words the player has begun every course, fought card wars, and won so much this week that a chest can be
 * opened and more can be claimed: where all islands are won, no new victory brings that.
 */
export function beginCourses(player: Player, now: number) {
  const played = courseGames.slice(0, PLAYED);
  player.course.stars = Object.fromEntries(played.map(({ Id }, i) => [Id, STARS[i % STARS.length]]));
  player.said = { letters: saidWell(letters, letters.length), symbols: saidWell(symbols, 14) };
  const groups = [1, 2].flatMap(boardOf).flatMap(({ group }) => group?.letters ?? []);
  player.groups.passed = groups.slice(0, GROUPS);
  player.grammar.steps = Object.fromEntries(LAMPS.map((step, i) => [grammarLessons[i].id, step]));
  player.cardWar = { score: WAR_POINTS };
  player.grown = Array.from({ length: GROWN }, (_, i) => i + 1);
  player.week = {
    start: weekOf(now),
    done: Object.fromEntries(BATTLES.map((goal) => [goal, weekGoals[goal].total])),
    claimed: [Goal.Meaning, Goal.Copy],
    opened: [],
    hasPaid: true,
  };
}
