import { type LetterGroup, letterGroups } from '../../content/texts/letterGroups';
import type { WordSet } from './run';

/** How a player stands with the letter groups: which were read, and which are half read. */
export interface GroupsRead {
  passed: string[];
  /** Groups that were passed without a voice: their prize waits for one. */
  unpaid?: string[];
  sets: GroupSet[];
}

export interface GroupSet extends WordSet {
  letters: string;
  /** Words that were passed without a voice. */
  unheard?: string[];
}

const IN_A_ROW = 6;
/** More than any board has cells. */
const LEVEL = 1000;

/** The board of each level, cell by cell. Short rows end in blank ones. */
const boards = letterGroups.map((rows, i) =>
  rows.flatMap((row, at) =>
    Array.from({ length: IN_A_ROW }, (_, column) => ({
      id: LEVEL * (i + 1) + IN_A_ROW * at + column,
      group: row[column] as LetterGroup | undefined,
    })),
  ),
);

export const boardOf = (level: number) => boards[level - 1];

/** Where the film of a group lies. */
export const groupFilm = (group?: LetterGroup) => (group ? `/assets/phonics/group/${group.letters}.mp4` : '');

export const groupWithId = (id: number) =>
  boards[Math.floor(id / LEVEL) - 1]?.find((cell) => cell.id === id)?.group;

/** How many percent of the groups of a level were read: 100 only when all were. */
export function shareRead({ passed }: GroupsRead, level: number) {
  const groups = letterGroups[level - 1].flat();
  const known = groups.filter(({ letters }) => passed.includes(letters));
  return Math.floor((100 * known.length) / (groups.length || 1));
}
