/*
 * Draws the cells for spelling words with their help buttons, and the parts of a gauge. The two
 * maps are exported apart because they go into different folders of pictures. Cells differ only in
 * colour and share one shape, so one can replace another in place.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, rect } from '../frames';
import { roundButton } from '../signs';
import { wholeScreen } from './common';

const cell = (fill: string, edge: string, foot: string) =>
  panel(59, 90, { fill, edge, foot, radius: 14, line: 3, depth: 6 });

/** A tube that fills with the power of right letters. */
const tube = () =>
  drawing(
    56,
    166,
    rect([3, 3, 50, 160], 25, '#0a3a5e', '#ffffff', 5, 0.8),
    rect([13, 16, 7, 120], 3, '#fff', undefined, 0, 0.35),
  );

/**
 * Drawn twice on the same line, the yellow 3 over the orange 7, which leaves 2 of orange on either
 * side. The margin of 4 holds the outer half of the wider stroke.
 */
const ring = (stroke: string, width: number) =>
  tag('rect', { x: 4, y: 4, width: 63, height: 90, rx: 18, fill: 'none', stroke, 'stroke-width': width });

/** The cells into which words are spelled, and the tools that help. */
export const letterCells: Pictures = {
  'letterFrame.png': () => cell('#fffdf8', '#d9b27a', '#b98a4e'),
  'grayFrame.png': () => cell('#e6ebf2', '#8fa3ba', '#60758f'),
  'frame_focus.png': () => drawing(71, 98, ring('#ff9a1f', 7), ring('#ffe27a', 3)),
  'word_0025_status_bg.png': () => drawing(60, 50, rect([0, 0, 60, 50], 25, '#0a3a5e', undefined, 0, 0.5)),
  'show.png': () => roundButton('green', 68, (c) => emoji('keyboard', c, c, 44)),
  'f11.png': () =>
    roundButton('blue', 68, (c) => group({ x: c - 18, y: c - 18, scale: 0.6 }, wholeScreen(false))),
  'hide.png': () => roundButton('orange', 68, (c) => emoji('keyboard', c, c, 44)),
};

/**
 * Tube and filling are separate pictures, so their sizes belong together: the filling is 38 wide
 * and the tube's opening 45.
 */
export const gauge: Pictures = {
  '组 5.png': tube,
  '组 6.png': () => drawing(38, 133, rect([0, 0, 38, 133], 16, fade(['#b9f0ff', '#3fb4ff', '#2f74f2']))),
  '手.png': () => drawing(64, 64, emoji('backhand-index-pointing-up', 32, 32, 62)),
  '道具框.png': () =>
    roundButton('blue', 80, (c) =>
      tag('circle', { cx: c, cy: c, r: 30, fill: glow(['#fff', '#fff/0.9', '#dff4ff']) }),
    ),
};
