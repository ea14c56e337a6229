/*
 * Boils the status of each level down to the texts and flags of one cell, measured against how far
 * the player has come in the book.
 */
import { progress } from '../../../core/progress';
import { isMistakeLevel, reachOn } from '../../../core/rules/islandProgress';
import { passedModes, WordMode } from '../../../core/rules/wordMode';
import type { LevelStatus } from '../../../net/protocol/adventure';

/** The levels of a word book as their cells show them. */
export function levelItems(book: number, levels: readonly LevelStatus[]) {
  // With a reach of 5, levels 1 to 5 are open.
  const reach = reachOn(book, progress.place, () => false);
  return levels.map(({ SmallId, Micros: [unit], Theme, Word, IsDrawn }, i) => {
    // Only the first unit of a level counts; without units, undefined is handed on.
    const passed = passedModes(unit?.GameModes);
    return {
      level: SmallId,
      theme: Theme ?? '',
      word: Word ?? '',
      isDrawn: !!IsDrawn,
      isOpen: SmallId <= reach,
      asksMistakes: isMistakeLevel(book, i + 1),
      knowsMeanings: passed.includes(WordMode.Meaning),
      spells: passed.includes(WordMode.Compose),
    };
  });
}

export type LevelItem = ReturnType<typeof levelItems>[number];
