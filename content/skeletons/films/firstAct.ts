import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { cloud, skyAndSea, sun } from '../../art/scenery';
import { bosses } from '../creatures/bosses';
import { pic, shine } from '../drawings';
import type { Figure } from '../figure';
import { beats, pop, sway } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';
import {
  backdrop,
  captions,
  clip,
  HIGH,
  isle,
  type Lines,
  SOFT,
  still,
  WIDE,
  WORDS,
  word,
  wordMonster,
} from './scene';

/** Where the words fly to out of the king's mouth. */
const LANDINGS: [number, number][] = [
  [-470, 170],
  [-260, 60],
  [250, 80],
  [450, 180],
  [0, 200],
];

const firstLines: Lines = {
  once: [300, 5200],
  call: [5400, 8800],
  king: [9000, 12_800],
  gulp: [13_000, 16_000],
  burp: [16_200, 20_800],
};

/** The isles, the big hungry one, and how the word monsters came about. */
export function firstAct(): Figure {
  const king = still(bosses().Zhangyu, [-200, -80, 400, 500], 0.98);
  return thing({
    shownAt: 0.7,
    scale: 1,
    pieces: {
      day: backdrop(() => [
        skyAndSea(WIDE, HIGH, 400),
        sun(1240, 130, 50),
        cloud(330, 170, 220),
        cloud(980, 230, 170),
      ]),
      night: backdrop(() => [
        tag('rect', { width: WIDE, height: 420, fill: fade(['#2a2560', '#5a4aa0', '#8f7ac8']) }),
        tag('rect', { y: 410, width: WIDE, height: 390, fill: fade(['#4a5fc0', '#1f2f7a']) }),
        emoji('crescent-moon', 1220, 150, 110),
        ...[
          [200, 90],
          [420, 190],
          [700, 70],
          [940, 210],
          [1400, 260],
        ].map(([x, y]) => emoji('star', x, y, 22)),
      ]),
      far: { part: isle(210, ['#f3fbff', '#bfe0f5']), at: [-30, 20] },
      left: { part: isle(330), at: [-400, 110] },
      right: { part: isle(300, ['#ffe9a0', '#e8b94a']), at: [390, 90] },
      king: { part: king, at: [0, 0] },
      wave: {
        part: {
          box: [(-WIDE / 2) * SOFT, -30, WIDE * SOFT, 200],
          draw: () =>
            tag('path', {
              d: `M${(-WIDE / 2) * SOFT - 60} 0 q20 -24 40 0 ${'t40 0 '.repeat(27)} V180 H${(-WIDE / 2) * SOFT - 60} Z`,
              fill: fade(['#5f74d0', '#33449c', '#1f2f7a']),
            }),
        },
        scale: 1 / SOFT,
        at: [0, 176],
      },
      book: { part: pic('notebook-with-decorative-cover', 120) },
      cake: {
        part: {
          box: [-50, -50, 100, 120],
          draw: () =>
            [-16, 16]
              .map((x) =>
                tag('path', {
                  d: `M${x} 34 V58 h10`,
                  fill: 'none',
                  stroke: '#8a4f1d',
                  'stroke-width': 6,
                  'stroke-linecap': 'round',
                }),
              )
              .join('') + emoji('shortcake', 0, 0, 96),
        },
        at: [0, 170],
      },
      fish: { part: pic('tropical-fish', 80), at: [120, 250] },
      burst: { part: shine(520, '#fff0a0'), at: [0, 60] },
      ...Object.fromEntries(
        WORDS.flatMap(([text, colors], i): [string, Piece][] => [
          [`word${i}`, { part: word(text, colors[1]) }],
          [`monster${i}`, { part: wordMonster(text, colors), at: LANDINGS[i] }],
        ]),
      ),
      ...captions(firstLines),
    },
    clips: {
      animation: clip(
        21_000,
        firstLines,
        {
          night: {
            alpha: [
              [8600, 0],
              [9600, 1],
            ],
          },
          left: { y: sway(21_000, 7, { times: 6 }) },
          right: { y: sway(21_000, 7, { times: 6, late: 0.3 }) },
          far: { y: sway(21_000, 4, { times: 6, late: 0.6 }) },
          cake: {
            ...beats([0, 5500, 7600, 8300, 8900], { x: [-820, -820, -40, 0, 0], scale: [1, 1, 1, 1.15, 1] }),
            y: [
              [5500, 0],
              ...Array.from({ length: 10 }, (_, i): [number, number] => [5600 + i * 200, i % 2 ? 0 : -34]),
              [7700, 0],
            ],
            rotation: [
              [5500, 0],
              ...Array.from({ length: 10 }, (_, i): [number, number] => [5600 + i * 200, i % 2 ? 9 : -9]),
              [7700, 0],
            ],
            alpha: [
              [5400, 0],
              [5500, 1],
              [8700, 1],
              [9000, 0],
            ],
          },
          fish: {
            ...beats([1600, 2100, 2700], { x: [-60, 0, 70], y: [60, -90, 70], rotation: [40, 0, -50] }),
            alpha: [
              [1600, 0],
              [1700, 1],
              [2600, 1],
              [2700, 0],
            ],
          },
          king: {
            ...beats([9200, 11_000, 12_800, 13_500, 13_750, 14_100, 15_900, 16_200, 16_500, 17_000, 21_000], {
              y: [480, -90, -100, -120, -90, -100, -90, -70, -140, -90, -90],
              scaleY: [1, 1, 1, 1.1, 0.86, 1.06, 0.94, 0.84, 1.2, 1, 1],
              scaleX: [1, 1, 1, 0.96, 1.14, 0.98, 1.06, 1.12, 0.9, 1, 1],
            }),
            rotation: sway(21_000, 2.5, { times: 9 }),
            alpha: [
              [9100, 0],
              [9200, 1],
            ],
          },
          wave: {
            x: sway(21_000, 26, { times: 7 }),
            alpha: [
              [9000, 0],
              [9600, 1],
            ],
          },
          book: {
            ...beats([11_400, 12_800, 13_500, 13_720], {
              x: [-400, -170, -10, 0],
              y: [-10, -160, -30, 30],
              scale: [1, 1.1, 0.9, 0.2],
              rotation: [-10, 14, 200, 340],
            }),
            alpha: [
              [11_300, 0],
              [11_600, 1],
              [13_660, 1],
              [13_740, 0],
            ],
          },
          burst: {
            scale: [
              [16_300, 0.2],
              [16_900, 1.8],
            ],
            alpha: [
              [16_300, 0],
              [16_450, 1],
              [17_300, 0],
            ],
          },
          ...Object.fromEntries(
            WORDS.flatMap(([,], i): [string, Moves][] => {
              const from = 16_450 + i * 130;
              const [x, y] = LANDINGS[i];
              return [
                [
                  `word${i}`,
                  {
                    x: [
                      [from, 0],
                      [from + 900, x * 0.8],
                      [from + 1500, x],
                    ],
                    y: [
                      [from, 90],
                      [from + 800, -230],
                      [from + 1500, y],
                    ],
                    scale: [
                      [from, 0.3],
                      [from + 700, 1.4],
                      [from + 1500, 0.9],
                    ],
                    rotation: [
                      [from, 0],
                      [from + 1500, i % 2 ? 360 : -360],
                    ],
                    alpha: [
                      [from, 0],
                      [from + 80, 1],
                      [from + 1440, 1],
                      [from + 1500, 0],
                    ],
                  },
                ],
                [
                  `monster${i}`,
                  {
                    scale: pop(from + 1460, 420),
                    y: sway(21_000, 9, { times: 22, late: i * 0.3, around: -6 }),
                    rotation: sway(21_000, 6, { times: 11, late: i * 0.2 }),
                    alpha: [
                      [from + 1450, 0],
                      [from + 1470, 1],
                    ],
                  },
                ],
              ];
            }),
          ),
        },
        [
          [2000, 'water'],
          [7700, 'right'],
          [13_600, 'hit'],
          [16_300, 'new/open_reward'],
        ],
      ),
    },
  });
}
