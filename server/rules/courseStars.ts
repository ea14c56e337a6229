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
const lessons = courseGames;
const games = new Map(lessons.map(({ Id, GameName }) => [Id, GameName]));
const medalGames = new Map(Object.values(smallGameData).map(({ badgeId, name }) => [badgeId, name]));

export const isLesson = (id: number, game: string) => games.get(id) === game;

/** The first lesson without a star that has a film. */
export const nextFilm = ({ stars }: CourseWins) =>
  lessons.find(({ Id, Type }) => Type === '学习' && !stars[Id])?.Id;

export const gameOf = (medal: number) => medalGames.get(medal);

/** A game that no lesson plays has no stars to win. */
export function hasAllStars({ stars }: CourseWins, game: string) {
  const lessons = [...games].filter(([, name]) => name === game);
  return lessons.length > 0 && lessons.every(([id]) => stars[id] === MOST_STARS);
}

/** The reward for a player who plays a lesson again for the joy of it. */
export const REPLAY: Reward = { Coin: 20, Exp: 1 };
/** So many replays of a day pay. */
export const PAID_REPLAYS = 10;

/** The stars of a lesson bring together what a unit of the islands does, its surprise with the last one. */
export function starPrize(before: number, now: number, random: () => number): Reward {
  const unit = levelAwards.WordGameAwards[0];
  const share = (all: number) =>
    Math.floor((all * now) / MOST_STARS) - Math.floor((all * before) / MOST_STARS);
  return {
    Coin: share(unit.Coin),
    Diamond: share(unit.Diamond),
    Exp: share(unit.Exp),
    Props: now === MOST_STARS ? [surprise(random)] : [],
  };
}
