/*
 * Lays out the airship screen and lists the picture layers that pass behind the ship. A layer's
 * pace grows as it comes nearer, from 1/6 for the stars to 3/4 for the stones, which gives the
 * flight its depth. Parts with a `var` are reached by that name from the game's code.
 */
import { box, MIDDLE, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { askedWord } from '../frame/askedWord';
import { gameLayout, hearts } from '../frame/gameLayout';
import type { PassingLayer } from '../frame/PassingWorld';
import { skies } from '../frame/skies';
import { FOLDER } from './PlanetView';

/** From far away to near by. */
export const LAYERS: PassingLayer[] = [
  { skin: `${FOLDER}/stars.png`, width: 1404, y: -140, pace: 1 / 6 },
  { skin: `${FOLDER}/worlds.png`, width: 2100, y: 40, pace: 1 / 3 },
  { skin: `${FOLDER}/stones.png`, width: 1900, y: 590, pace: 3 / 4 },
];

/**
 * At 1/2, its pace lies between those of the worlds and the stones.
 */
export const STREAKS: PassingLayer[] = [
  { skin: `${FOLDER}/starGroup.png`, width: 1920, y: -140, pace: 1 / 2 },
];

/**
 * The meteors, the light and the steering picture start hidden, so whoever needs them has to show
 * them first.
 */
export class AirshipGameUI extends gameLayout(
  box(
    {},
    hearts(),
    picture('img/common/金币.png', { x: -440, y: 42, width: 54, height: 54, ...MIDDLE }),
    title({ var: 'coinTxt', text: 'x0', x: -404, y: 44, size: 30, anchorX: 0 }),
  ),
  skies(FOLDER),
  box({ var: 'spaceBox' }),
  box({ var: 'meteorBox', visible: false }),
  box({ var: 'planetBox' }),
  box({ var: 'coinBox', y: 180 }),
  box(
    { var: 'roleBox', x: -500 },
    picture(`${FOLDER}/light.png`, {
      var: 'light',
      x: 108,
      y: 16,
      anchorY: 0.5,
      scaleX: 0.62,
      visible: false,
    }),
    picture(`${FOLDER}/steer.png`, { var: 'steerImg', x: 190, ...MIDDLE, visible: false }),
  ),
  askedWord({ x: 24, y: 96 }),
) {}
