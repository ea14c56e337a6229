import { drawing, group } from './drawing';
import { emoji } from './emoji';
import { letters } from './lettering';
import { cloud, island, shade, skyAndSea } from './scenery';

const HORIZON = 250;

/** The game on the home screen of a phone. Where that cuts icons round, what counts takes a smaller part of it. */
export const appIcon = (part = 1) => ({
  ...drawing(
    512,
    512,
    skyAndSea(512, 512, HORIZON),
    group(
      { x: 256 * (1 - part), y: HORIZON * (1 - part), scale: part },
      cloud(110, 96, 130, 0.9),
      cloud(420, 130, 110, 0.85),
      island(256, 300, 400),
      shade(256, 300, 150),
      emoji('palm-tree', 256, 182, 250),
      letters('词屿', 256, 436, 190, { edge: '#b5600a', line: 40 }),
      letters('词屿', 256, 436, 190, { fill: '#ffd24a', edge: '#fff', line: 12 }),
    ),
  ),
  scale: 1,
});
