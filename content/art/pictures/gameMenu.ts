/*
 * Builds a scene and a medal for each phonics game, then adds the menu's own frames and buttons.
 */
import { miniGames } from '../../../src/core/tables/miniGames';
import { games } from '../../phonics/course';
import { drawing, type Pictures } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { PANEL } from '../look';
import { medal } from '../medal';
import { roundButton, sign } from '../signs';

/**
 * Inset by half the line, so the stroke ends exactly at the border: a line of 8 covers 0 to 8.
 */
const frame = (color: string, line: number) =>
  drawing(90, 90, rect([line / 2, line / 2, 90 - line, 90 - line], 24, 'none', color, line));

/**
 * Each name must be a key of miniGames too, which gives the file name and the medal.
 */
const ofGames = (Object.keys(games) as (keyof typeof games)[]).map((name): Pictures => {
  const { pict, medal: prize } = miniGames[name];
  return { [`${pict}.jpg`]: games[name].scene, [`${pict}_b.png`]: () => medal(`${prize.id}`) };
});

/** The menu of the phonics games: a picture and a medal for each. */
export const gameMenu: Pictures = {
  ...Object.assign({}, ...ofGames),
  'frame.png': () => frame(PANEL.edge, 8),
  'list_focus.png': () => frame('#ff7a2e', 10),
  'play.png': () => roundButton('orange', 76, (c) => sign('play', c + 2, c, 56, '#fff', 14)),
  'gift.png': () => drawing(66, 66, emoji('wrapped-gift', 33, 33, 62)),
};
