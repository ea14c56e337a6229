import { drawing, type Pictures } from '../drawing';
import { emoji } from '../emoji';
import { type ModeName, modeIcon } from '../modeIcons';

const SIZE = 72;

const thing = (name: string) => drawing(SIZE, SIZE, emoji(name, SIZE / 2, SIZE / 2, 62));
const mode = (name: ModeName) => drawing(SIZE, SIZE, modeIcon(name, SIZE / 2, SIZE / 2, 60));

/** What each task of the week is about, for who can't read yet. */
export const task: Pictures = {
  'goal1.png': () => thing('calendar'),
  'goal2.png': () => thing('alarm-clock'),
  'goal3.png': () => mode('meaning'),
  'goal4.png': () => mode('copy'),
  'goal5.png': () => mode('compose'),
  'goal6.png': () => mode('reading'),
  'goal7.png': () => mode('dictation'),
  'goal8.png': () => thing('pick'),
  'goal9.png': () => thing('deciduous-tree'),
  'goal10.png': () => thing('brain'),
};
