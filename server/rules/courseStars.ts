import { courseGames } from '../../content/phonics/courseGames';
import { levelAwards } from '../../content/tables/rewards';
import type { Reward } from '../../src/core/reward';
import { smallGameData } from '../../src/core/tables/smallGameData';
import { surprise } from './prize';

/** What a player has won in the games of the phonics course. */
export interface CourseWins {
  /** The most stars of each lesson, by its number. */
  stars: Record<number, number>;
  medals: number[];
}

const MOST_STARS = 3;

export const isLesson = (id: number, game: string) =>
  courseGames.some(({ Id, GameName }) => Id === id && GameName === game);

/** The first lesson without a star that has a film. */
export const nextFilm = ({ stars }: CourseWins) =>
  courseGames.find(({ Id, Type }) => Type === '学习' && !stars[Id])?.Id;

export const gameOf = (medal: number) =>
  Object.values(smallGameData).find(({ badgeId }) => badgeId === medal)?.name;

/** A game that no lesson plays has no stars to win. */
export function hasAllStars({ stars }: CourseWins, game: string) {
  const lessons = courseGames.filter(({ GameName }) => GameName === game);
  return lessons.length > 0 && lessons.every(({ Id }) => stars[Id] === MOST_STARS);
}

/** The reward for a player who plays a lesson again for the joy of it. */
export const REPLAY: Reward = { Coin: 20, Exp: 1 };
/** So many replays of a day pay. */
export const PAID_REPLAYS = 10;

/** The stars of a lesson bring together what a unit of the islands does, its surprise with the last one. */
export function starPrize(before: number, now: number): Reward {
  const unit = levelAwards.WordGameAwards[0];
  const share = (all: number) =>
    Math.floor((all * now) / MOST_STARS) - Math.floor((all * before) / MOST_STARS);
  return {
    Coin: share(unit.Coin),
    Diamond: share(unit.Diamond),
    Exp: share(unit.Exp),
    Props: now === MOST_STARS ? [surprise()] : [],
  };
}
