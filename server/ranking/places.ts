import { WordMode } from '../../src/core/rules/wordMode';
import type { Player } from '../player/Player';

/** The time of players who have none. */
export const UNTIMED = 100_000_000;

/** A place in an order in which the lowest number comes first, and what else a ranking tells of it. */
export type Place = [order: string, number: number, ...told: number[]];

const WRITTEN = `-${WordMode.Dictation}`;

/**
 * Where players stand with single units, trainings and parts, and to whom a word list belongs. These orders are far too many
 * for the memory: the store keeps them, in one with the fields that they come from.
 */
const places: { [Field in keyof Player]?: (kept: Player[Field]) => Place[] } = {
  records: (records) =>
    Object.entries(records).flatMap(([key, { times, best }]): Place[] => {
      if (!key.endsWith(WRITTEN)) return [];
      const name = key.slice(0, -WRITTEN.length);
      const time = best || UNTIMED;
      return [
        [`fastest ${name}`, time, time, times],
        [`keenest ${name}`, -times, time, times],
      ];
    }),
  drills: (drills) =>
    Object.entries(drills).flatMap(([key, { fastest, times }]) =>
      fastest.map(([time, at]): Place => [`drill ${key}`, time, at, times]),
    ),
  typing: ({ best }) => Object.entries(best).map(([part, time]) => [`typing ${part}`, time]),
  bosses: ({ week, fights }) =>
    Object.entries(fights).flatMap(([boss, { words }]): Place[] =>
      words ? [[`boss ${week} ${boss}`, -words]] : [],
    ),
  paper: (lists) => lists.flatMap(({ key, isReady }): Place[] => (isReady ? [[`paper ${key}`, 0]] : [])),
};

export const placesIn = places as Partial<Record<string, (kept: unknown) => Place[]>>;
