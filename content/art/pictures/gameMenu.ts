import { smallGameData } from '../../../src/core/tables/smallGameData';
import { drawing, type Pictures } from '../drawing';
import { emoji } from '../emoji';
import { pill, rect } from '../frames';
import * as land from '../gameScenes/land';
import * as toys from '../gameScenes/toys';
import * as waterAndSky from '../gameScenes/waterAndSky';
import { PANEL } from '../look';
import { medal } from '../medal';
import { roundButton, sign } from '../signs';

const { fishing: fish, ...others } = waterAndSky;
/** By the names that the games have in their table. */
const scenes: Pictures = { ...toys, ...land, ...others, fish };

const frame = (color: string, line: number) =>
  drawing(90, 90, rect([line / 2, line / 2, 90 - line, 90 - line], 24, 'none', color, line));

const games = Object.values(smallGameData).filter(({ pict }) => scenes[pict]);

/** The menu of the phonics games: a picture and a medal for each. */
export const gameMenu: Pictures = {
  ...Object.fromEntries(games.map(({ pict }) => [`${pict}.jpg`, scenes[pict]])),
  ...Object.fromEntries(games.map(({ badge, badgeId }) => [`${badge}.png`, () => medal(`${badgeId}`)])),
  'frame.png': () => frame(PANEL.edge, 8),
  'list_focus.png': () => frame('#ff7a2e', 10),
  'tab.png': () => pill('orange', 110, 60),
  'play.png': () => roundButton('orange', 76, (c) => sign('play', c + 2, c, 56, '#fff', 14)),
  'gift.png': () => drawing(66, 66, emoji('wrapped-gift', 33, 33, 62)),
};
