import { SEASONS } from '../../src/core/rules/arena';
import type { Place } from './arenas';
import { beams, hills, wood } from './backdrops';
import { GROWTH, type Growth } from './growth';
import { bush, cloud, sun, tree } from './scenery';

type Leaves = [light: string, full: string];

/** The colours of one time of the year, and what lies around then. */
interface Season {
  sky: string[];
  hills: [string, string];
  /** The wood in the distance, from far to near. */
  woods: [Leaves, Leaves];
  beams: string;
  ground: Place['ground'];
  growth: Growth;
  /** The large tree at the left, those at the right, the one behind them, and the bushes. */
  leaves: [left: Leaves, right: Leaves, behind: Leaves, bush: Leaves];
  /** What lies at the left and at the right, where neither pet nor monster hides it. */
  things: [string, string];
}

const summer: Season = {
  sky: ['#6fd0fb', '#b8f0f6', '#f6fbd2'],
  hills: ['#a9e3c8', '#c4eec0'],
  woods: [
    ['#b4ebb0', '#93dba0'],
    ['#96e088', '#62c070'],
  ],
  beams: '#fffbd0',
  ground: ['#b6ef78', '#84d757', '#4dab3f', '#e9ffb4'],
  growth: GROWTH.grass,
  leaves: [
    ['#a9ee71', '#3f9f3a'],
    ['#c2f283', '#56b33f'],
    ['#8fe08a', '#2f8f57'],
    ['#8fe08a', '#2f8f57'],
  ],
  things: ['mushroom', 'mushroom'],
};

const autumn: Season = {
  sky: ['#7fc4f0', '#ffe3b0', '#fff3cf'],
  hills: ['#f3cf94', '#f8e2a8'],
  woods: [
    ['#ffd98a', '#f2b062'],
    ['#ffb866', '#e2803c'],
  ],
  beams: '#fff2c0',
  ground: ['#f6dc7c', '#e3b651', '#b98232', '#fff0b0'],
  growth: (x, y, size, chance) => GROWTH.grass(x, y, size, chance * 0.4),
  leaves: [
    ['#ffd65c', '#ee8a2a'],
    ['#ffb35c', '#dd5f2c'],
    ['#ff9f66', '#cf4a2c'],
    ['#ffb35c', '#d9622c'],
  ],
  things: ['fallen-leaf', 'pumpkin'],
};

const winter: Season = {
  sky: ['#7db4ee', '#cfe8fb', '#f8fcff'],
  hills: ['#cfe2f4', '#e4f0fa'],
  woods: [
    ['#eef6fd', '#c4dcf0'],
    ['#dcecf9', '#9cc3e0'],
  ],
  beams: '#ffffff',
  ground: ['#ffffff', '#e6f3fd', '#b4d4ec', '#ffffff'],
  growth: GROWTH.snow,
  leaves: [
    ['#ffffff', '#a9cfe8'],
    ['#f6fbff', '#93c0de'],
    ['#e9f5fd', '#7fb2d4'],
    ['#ffffff', '#9cc6e2'],
  ],
  things: ['evergreen-tree', 'snowman'],
};

const spring: Season = {
  sky: ['#86d3fb', '#ffe0ee', '#fff6e6'],
  hills: ['#d4e8c4', '#f3d6e0'],
  woods: [
    ['#ffdcea', '#f6b4d0'],
    ['#ffc6dd', '#ec8db6'],
  ],
  beams: '#fff4f8',
  ground: ['#d3f59a', '#a5e37c', '#63bd63', '#f6ffd0'],
  growth: (x, y, size, chance) => GROWTH.grass(x, y, size, 0.35 + chance * 0.65),
  leaves: [
    ['#ffe0ec', '#f28ab8'],
    ['#ffeaf2', '#f6a2c6'],
    ['#ffd0e4', '#e26aa2'],
    ['#c8f28c', '#5fb84c'],
  ],
  things: ['tulip', 'tulip'],
};

const forestIn = (season: Season): Place => {
  const [high, tall, behind, low] = season.leaves;
  const [left, right] = season.things;
  const [far, near] = season.woods;
  return {
    sky: season.sky,
    behind: () => [
      sun(1010, 92, 44),
      // Titles stand in the left corner, and results in the middle.
      cloud(376, 140, 176, 0.9),
      cloud(890, 88, 120, 0.7),
      hills([330, 290, 350, 310, 270, 330], season.hills),
      wood(410, 98, far, 3),
      wood(436, 66, near, 9),
      beams(season.beams, 0.26),
    ],
    ground: season.ground,
    growth: season.growth,
    things: [
      [left, 126, 480, 48],
      [right, 1216, 500, 64],
    ],
    front: () => [
      tree(74, 486, 320, high),
      tree(1276, 478, 290, tall),
      tree(1186, 446, 180, behind),
      tree(196, 448, 150, tall),
      bush(20, 716, 190, low),
      bush(1284, 716, 210, low),
    ],
  };
};

const seasons: Record<(typeof SEASONS)[number], Season> = { summer, autumn, winter, spring };

/** The forest of the first island as the year passes. */
export const [forest, ...OTHER_SEASONS] = SEASONS.map((name) => forestIn(seasons[name]));
