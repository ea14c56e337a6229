import type { Ground } from './scenery';

/** How the seven areas of the adventure look, wherever they are shown. */
export interface Theme {
  name: string;
  ground: Ground;
  /** The sea around its levels, from far to near. */
  waters: string[];
  /** The one thing that stands for the island. */
  mark: string;
  /** Things that stand around, from large to small. */
  things: string[];
  creature: string;
}

export const ISLANDS: Theme[] = [
  {
    name: '魔法森林',
    ground: 'grass',
    waters: ['#8ff0e6', '#3fc4d8', '#1f8fc0'],
    mark: 'tree',
    things: ['tree', 'evergreen-tree', 'mushroom', 'four-leaf-clover', 'blossom'],
    creature: 'fox',
  },
  {
    name: '水下管道城',
    ground: 'sea',
    waters: ['#3fb4dc', '#1f86c4', '#12548f'],
    mark: 'pipe',
    things: ['pipe', 'coral', 'spiral-shell', 'pipe', 'oyster'],
    creature: 'tropical-fish',
  },
  {
    name: '冰雪岛',
    ground: 'snow',
    waters: ['#d6f0ff', '#93cdf2', '#5a96d8'],
    mark: 'snowman-without-snow',
    things: ['snowman-without-snow', 'evergreen-tree', 'ice', 'sled', 'snowflake'],
    creature: 'penguin',
  },
  {
    name: '宝藏岛',
    ground: 'sand',
    waters: ['#8df0ee', '#34c6e0', '#1690c8'],
    mark: 'chest',
    things: ['palm-tree', 'cactus', 'amphora', 'chest', 'coconut'],
    creature: 'parrot',
  },
  {
    name: '瀑布岛',
    ground: 'jade',
    waters: ['#a4f2dc', '#45c6c0', '#1d86a8'],
    mark: 'waterfall',
    things: ['waterfall', 'palm-tree', 'lotus', 'rock', 'hibiscus'],
    creature: 'frog',
  },
  {
    name: '迷之水底城',
    ground: 'violet',
    waters: ['#7c8af0', '#4f56c0', '#2d2f86'],
    mark: 'sea-palace',
    things: ['sea-palace', 'coral', 'trident-emblem', 'oyster', 'bubbles'],
    creature: 'octopus',
  },
  {
    name: '海底深渊',
    ground: 'lava',
    waters: ['#4a3f8f', '#2f2a6b', '#191a48'],
    mark: 'volcano',
    things: ['volcano', 'dragon', 'gem-stone', 'rock', 'fire'],
    creature: 'shark',
  },
];
