/*
 * Draws the icon of a word mode at a wanted place and size. Each entry of ICONS is a function that
 * draws in a box from 0 to 100, and modeIcon looks it up, calls it and fits the result in.
 */
import { WordMode } from '../../src/core/rules/wordMode';
import { fade, group, tag } from './drawing';
import { emoji } from './emoji';
import { letters } from './lettering';

/**
 * The edge colour comes back as the outline of the letter inside, which ties the two together.
 */
const bubble = (d: string, light: string, full: string, edge: string) =>
  tag('path', { d, fill: fade([light, full]), stroke: edge, 'stroke-width': 4, 'stroke-linejoin': 'round' });

/** One head says it in English, the other in Chinese. */
const translation = () =>
  [
    bubble(
      'M22 6 H56 Q72 6 72 22 V36 Q72 52 56 52 H36 L20 66 V52 Q6 50 6 36 V22 Q6 6 22 6 Z',
      '#a6ecff',
      '#3fa4f5',
      '#175bb0',
    ),
    letters('A', 38, 44, 42, { font: 'word', edge: '#175bb0', line: 7 }),
    bubble(
      'M50 42 H80 Q95 42 95 57 V69 Q95 83 82 84 V96 L66 84 H50 Q35 84 35 69 V57 Q35 42 50 42 Z',
      '#ffe28a',
      '#ff9a1f',
      '#b5600a',
    ),
    letters('文', 65, 77, 37, { edge: '#b5600a', line: 7 }),
  ].join('');

/** What stands for each word mode, in a box of 100. */
const ICONS: Record<WordMode, () => string> = {
  // Emoji are placed by their middle, hence 50, 50 in a box that begins at 0, 0.
  [WordMode.Study]: () => emoji('open-book', 50, 50, 104),
  [WordMode.Meaning]: translation,
  [WordMode.Copy]: () => emoji('pencil', 50, 50, 100),
  [WordMode.Compose]: () => emoji('puzzle-piece', 50, 50, 100),
  [WordMode.Reading]: () => emoji('microphone', 50, 50, 100, { glass: ['#b04ae0', 0.45], light: 1.25 }),
  [WordMode.Dictation]: () => emoji('headphone', 50, 50, 102, { glass: ['#ff4a5c', 0.75] }),
};

/**
 * Here x, y is the middle of the icon: size 50 at 200, 100 puts the corner at 175, 75 with scale
 * 0.5.
 */
export const modeIcon = (mode: WordMode, x: number, y: number, size: number) =>
  group({ x: x - size / 2, y: y - size / 2, scale: size / 100 }, ICONS[mode]());
