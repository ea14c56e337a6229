import type { Pictures } from '../drawing';
import { garden } from '../garden';

/** The garden around a player's house, by the role that lives there. */
export const houseView: Pictures = Object.fromEntries(
  [101, 102, 103].map((role) => [`garden${role}.jpg`, () => garden(role)]),
);
