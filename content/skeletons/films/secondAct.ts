import { fade, glow, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { cloud } from '../../art/scenery';
import { pets } from '../creatures/pets';
import { pic, rays, shine, sparkle } from '../drawings';
import type { Figure } from '../figure';
import { beats, pop, sway, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';
import { backdrop, captions, clip, type Lines, still, WIDE, WORDS, word } from './scene';

const secondLines: Lines = { wait: [300, 4000], light: [4200, 7800], friends: [8000, 12_200] };

const thirdLines: Lines = { secret: [300, 4400], go: [4600, 8200] };

const FRIENDS = ['leidian01', 'huli01', 'long01'];

/** The old chief waits, the friends introduce themselves; with one of them the journey begins. */
export function secondAndThirdAct(): Figure {
  const all = pets();
  const hidden: Moves = { alpha: [[0, 0]] };
  const lines = { ...secondLines, ...thirdLines };
  const silent = (own: Lines) =>
    Object.fromEntries(Object.keys(lines).flatMap((line) => (line in own ? [] : [[`line-${line}`, hidden]])));
  const hops = (from: number, lasts: number, height: number): Moves['y'] =>
    Array.from({ length: Math.floor(lasts / 260) }, (_, i) => [from + i * 260, i % 2 ? -height : 0]);
  return thing({
    shownAt: 3.1,
    scale: 1,
    pieces: {
      dawn: backdrop(() => [
        tag('rect', { width: WIDE, height: 430, fill: fade(['#8fb8f5', '#ffd3c0', '#fff0c0']) }),
        tag('rect', { y: 420, width: WIDE, height: 200, fill: fade(['#ffd9a8', '#5fc4e0', '#3fa5d6']) }),
        tag('path', {
          d: `M0 590 Q${WIDE / 2} 520 ${WIDE} 590 V800 H0 Z`,
          fill: fade(['#fff0c0', '#f0cf8a']),
        }),
        cloud(300, 190, 200, 0.9),
        cloud(1260, 160, 240, 0.9),
        emoji('palm-tree', 190, 500, 260),
        emoji('spiral-shell', 1300, 690, 54),
      ]),
      light: { part: shine(460, '#fffbe0'), at: [0, 10] },
      rays: { part: rays(900, '#fff3b0', 12), at: [0, 40] },
      boat: { part: pic('sailboat', 110), at: [0, 20] },
      chief: { part: { box: [-84, -210, 168, 216], draw: () => chief() }, at: [-330, 250] },
      ...Object.fromEntries(
        FRIENDS.map((name, i): [string, Piece] => [
          name,
          { part: still(all[name], [-110, -222, 220, 240], 1.25), at: [-60 + i * 230, 236] },
        ]),
      ),
      book: { part: pic('open-book', 190), at: [0, 40] },
      ...Object.fromEntries(
        WORDS.map(([text, colors], i): [string, Piece] => [
          `word${i}`,
          { part: word(text, colors[1]), at: [0, 20] },
        ]),
      ),
      spark1: { part: sparkle(60), at: [-230, -120] },
      spark2: { part: sparkle(44), at: [250, -90] },
      ...captions(lines),
    },
    clips: {
      duanluo1: clip(
        12_500,
        secondLines,
        {
          ...silent(secondLines),
          rays: hidden,
          book: hidden,
          ...Object.fromEntries(WORDS.map((_, i) => [`word${i}`, hidden])),
          light: {
            scale: [
              [4200, 0],
              [5600, 1.3],
              [12_500, 1.5],
            ],
            alpha: [
              [4200, 0],
              [5200, 1],
              [7600, 1],
              [8200, 0.5],
            ],
          },
          boat: {
            ...beats([4600, 7600], { scale: [0.3, 1.5], y: [-10, 60] }),
            rotation: sway(12_500, 5, { times: 9 }),
            alpha: [
              [4600, 0],
              [5000, 1],
              [7700, 1],
              [8100, 0],
            ],
          },
          chief: {
            ...beats([0, 1200, 2400, 3600, 4300, 4500, 4750, 5000], {
              x: [0, 60, 60, 0, 0, 0, 0, 0],
              y: [0, 0, 0, 0, 0, -40, 0, 0],
            }),
            rotation: sway(12_500, 2.5, { times: 8 }),
          },
          ...Object.fromEntries(
            FRIENDS.map((name, i): [string, Moves] => {
              const from = 8100 + i * 500;
              return [
                name,
                {
                  x: [
                    [from, 700],
                    [from + 900, 0],
                  ],
                  y: [
                    ...(hops(from, 1200, 50) ?? []),
                    [from + 1300, 0],
                    ...(hops(10_600 + i * 130, 1300, 30) ?? []),
                    [12_200, 0],
                  ],
                  scaleY: sway(12_500, 0.02, { around: 1, times: 10 }),
                  alpha: [
                    [from, 0],
                    [from + 60, 1],
                  ],
                },
              ];
            }),
          ),
          spark1: {
            alpha: [
              [5000, 0],
              [5300, 1],
              [6000, 0],
            ],
            rotation: turning(12_500, 360),
          },
          spark2: {
            alpha: [
              [5600, 0],
              [5900, 1],
              [6600, 0],
            ],
            rotation: turning(12_500, 360),
          },
        },
        [
          [4400, 'menusound'],
          [8200, 'changeRole'],
          [9000, 'changeRole'],
          [9600, 'changeRole'],
        ],
      ),
      duanluo2: clip(
        8500,
        thirdLines,
        {
          ...silent(thirdLines),
          boat: hidden,
          chief: { y: hops(4600, 3400, 26), rotation: sway(8500, 3, { times: 6 }) },
          light: { scale: sway(8500, 0.1, { around: 1.4, times: 5 }) },
          rays: {
            rotation: turning(8500, 120),
            alpha: [
              [400, 0],
              [1400, 1],
            ],
          },
          book: {
            scale: pop(200, 700),
            y: sway(8500, 8, { around: -40, times: 5 }),
            rotation: sway(8500, 3, { times: 4 }),
          },
          ...Object.fromEntries(
            WORDS.map((_, i): [string, Moves] => {
              const from = 900 + i * 620;
              const side = (i - 2) * 230;
              return [
                `word${i}`,
                {
                  x: [
                    [from, side * 1.6],
                    [from + 1000, 0],
                  ],
                  y: [
                    [from, -330],
                    [from + 700, -150],
                    [from + 1000, -20],
                  ],
                  scale: [
                    [from, 1.3],
                    [from + 1000, 0.2],
                  ],
                  rotation: [
                    [from, side / 10],
                    [from + 1000, 0],
                  ],
                  alpha: [
                    [from, 0],
                    [from + 200, 1],
                    [from + 900, 1],
                    [from + 1000, 0],
                  ],
                },
              ];
            }),
          ),
          ...Object.fromEntries(
            FRIENDS.map((name, i): [string, Moves] => [
              name,
              {
                x: [[0, [-90, 60, 0][i]]],
                y: [[i * 100, 0], ...(hops(4700 + i * 90, 3200, 70) ?? []), [8200, 0]],
                scaleY: sway(8500, 0.025, { around: 1, times: 8 }),
              },
            ]),
          ),
          spark1: {
            alpha: [
              [1800, 0],
              [2100, 1],
              [2800, 0],
            ],
            rotation: turning(8500, 360),
          },
          spark2: {
            alpha: [
              [2600, 0],
              [2900, 1],
              [3600, 0],
            ],
            rotation: turning(8500, 360),
          },
        },
        [
          [1900, 'right'],
          [2500, 'right'],
          [3100, 'right'],
          [4700, 'new/succ'],
        ],
      ),
    },
  });
}

/** Frey, the old chief of the isles, with his long beard and his stick. */
const chief = () =>
  tag('ellipse', { rx: 60, ry: 10, fill: glow(['#0b3550/.34', '#0b3550/0']) }) +
  tag('path', { d: 'M62 -110 V0', stroke: '#8a5a30', 'stroke-width': 8, 'stroke-linecap': 'round' }) +
  tag('path', {
    d: 'M-34 -92 Q0 -108 34 -92 Q52 -40 56 -4 Q0 8 -56 -4 Q-52 -40 -34 -92 Z',
    fill: fade(['#7fb8f0', '#2f6fc0']),
  }) +
  emoji('old-man-light', 0, -142, 124) +
  tag('path', {
    d: 'M-36 -116 Q-30 -96 0 -98 Q30 -96 36 -116 Q34 -50 0 -28 Q-34 -50 -36 -116 Z',
    fill: fade(['#ffffff', '#dfe6f0']),
  });
