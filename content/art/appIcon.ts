import { drawing } from './drawing';
import { emoji } from './emoji';
import { letters } from './lettering';
import { cloud, island, shade, skyAndSea } from './scenery';

/** The game on the home screen of a phone, which cuts the corners off: what counts lies in the middle. */
export const appIcon = () => ({
  ...drawing(
    512,
    512,
    skyAndSea(512, 512, 250),
    cloud(110, 96, 130, 0.9),
    cloud(420, 130, 110, 0.85),
    island(256, 300, 400),
    shade(256, 300, 150),
    emoji('palm-tree', 256, 182, 250),
    letters('词屿', 256, 436, 190, { edge: '#b5600a', line: 40 }),
    letters('词屿', 256, 436, 190, { fill: '#ffd24a', edge: '#fff', line: 12 }),
  ),
  scale: 1,
});
