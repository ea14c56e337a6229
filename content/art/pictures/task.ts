/*
 * Maps file names to functions that draw small square pictures on demand: tasks tied to a way of
 * practising take the icon of that mode, the others an emoji.
 */
import { WordMode } from '../../../src/core/rules/wordMode';
import { drawing, type Pictures } from '../drawing';
import { emoji } from '../emoji';
import { modeIcon } from '../modeIcons';

/**
 * One side length for both helpers: half of it puts a sign's centre at 36, 36, and sizes of 62 and
 * 60 leave a margin of 5 or 6.
 */
const SIZE = 72;

const thing = (name: string) => drawing(SIZE, SIZE, emoji(name, SIZE / 2, SIZE / 2, 62));
const mode = (which: WordMode) => drawing(SIZE, SIZE, modeIcon(which, SIZE / 2, SIZE / 2, 60));

/** What each task of the week is about, for children who can't read yet. */
export const task: Pictures = {
  'goal1.png': () => thing('calendar'),
  'goal2.png': () => thing('alarm-clock'),
  'goal3.png': () => mode(WordMode.Meaning),
  'goal4.png': () => mode(WordMode.Copy),
  'goal5.png': () => mode(WordMode.Compose),
  'goal6.png': () => mode(WordMode.Reading),
  'goal7.png': () => mode(WordMode.Dictation),
  'goal8.png': () => thing('pick'),
  'goal9.png': () => thing('deciduous-tree'),
  'goal10.png': () => thing('brain'),
};
