/*
 * Turns the id of a medal into a picture: the id chooses a sign and a grade, and gradedMedal draws
 * the sign on a disc in the colours of that grade. Ids of adventurer medals leave this path early
 * and get a drawing of their own.
 */
import { gameRecords } from '../../src/core/tables/miniGames';
import { adventurerMedal } from './adventurerMedal';
import { type Drawing, drawing, fade, glow, tag } from './drawing';
import { emoji } from './emoji';

/** What a medal is given for, by the first digits of its id, and those of the phonics games by the whole. */
const SIGNS: Record<string, string> = {
  100: 'memo',
  101: 'deciduous-tree',
  102: 'pick',
  103: 'open-book',
  104: 'compass',
  105: 'studio-microphone',
  106: 'crossed-swords',
  107: 'light-bulb',
  111: 't-shirt',
  113: 'wing',
  114: 'speaking-head',
  115: 'keyboard',
  116: 'flexed-biceps',
  ...Object.fromEntries(gameRecords.map(({ medal }) => [medal.id, medal.sign])),
};

/** Bronze, silver, gold, and on to crystal. */
const GRADES: [light: string, full: string, edge: string][] = [
  ['#ffd9b8', '#d98a55', '#8f4f2a'],
  ['#ffffff', '#b4c6d8', '#5f7896'],
  ['#fff3b0', '#ffbe2e', '#a86a0f'],
  ['#dffaff', '#6fd0f5', '#1f78b8'],
  ['#ead8ff', '#a578f5', '#5330a8'],
  ['#ffd8e8', '#f56a9a', '#a82a5a'],
  ['#ffe0c0', '#ff7a4a', '#a83a14'],
];

export function medal(id: string): Drawing {
  // Matches 10401 to 10407 alone. It must come before the lookup of signs, where 104 would give
  // them the compass.
  const adventurer = /^1040([1-7])$/.exec(id);
  if (adventurer) return adventurerMedal(Number(adventurer[1]), 120);
  // The whole id goes first, so that a game's own sign wins over one for its first three digits.
  const sign = SIGNS[id] ?? SIGNS[id.slice(0, 3)] ?? 'star';
  const only = /^11/.test(id);
  // Grades count from 1 in the id and from 0 here: 01 gives 7 % 7 = 0, bronze, and 08 begins again
  // at bronze. Ids that start with 11 are gold.
  return gradedMedal(sign, only ? 2 : (Number(id.slice(-2)) + GRADES.length - 1) % GRADES.length);
}

/** 0 is bronze. */
export function gradedMedal(sign: string, grade: number): Drawing {
  // A grade outside 0 to 6 finds no colours and fails here.
  const [light, full, edge] = GRADES[grade];
  const line = { stroke: edge, 'stroke-width': 3, 'stroke-linejoin': 'round' };
  return drawing(
    120,
    120,
    tag('path', { d: 'M34 4 H56 L68 44 H48 Z', fill: fade(['#6fb8ff', '#2f78d6']) }),
    tag('path', { d: 'M86 4 H64 L52 44 H72 Z', fill: fade(['#ff8a8a', '#e0492f']) }),
    tag('circle', { cx: 60, cy: 74, r: 42, fill: fade([light, full]), ...line }),
    tag('circle', { cx: 60, cy: 74, r: 36, fill: glow(['#ffffff', light]), ...line, 'stroke-width': 2 }),
    emoji(sign, 60, 74, 54),
  );
}
