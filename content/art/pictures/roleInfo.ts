/*
 * Draws the icons and buttons of the player's card; the entries of one kind are generated from a
 * table, the others are named directly.
 */
import type { Pictures } from '../drawing';
import { entry, icon, signButton } from '../signs';

/**
 * The key becomes the file name and the value names the emoji; renaming a key renames its picture.
 */
const ICONS = {
  words: 'brain',
  progress: 'world-map',
  cards: 'joker',
  time: 'alarm-clock',
  rank: 'trophy',
  dan: 'shield',
  boss: 'dragon-face',
  power: 'flexed-biceps',
};

/** The player's card, and the choice of a picture. */
export const roleInfo: Pictures = {
  'lock.png': () => icon('locked', 44),
  'change.png': () => signButton('again', 'blue', 60),
  'title.png': () => icon('sports-medal', 44),
  'film.png': () => icon('clapper-board', 42),
  'level.png': () => icon('star', 62),
  ...Object.fromEntries(
    Object.entries(ICONS).map(([name, emoji]) => [`${name}.png`, () => entry(emoji, 60)]),
  ),
};
