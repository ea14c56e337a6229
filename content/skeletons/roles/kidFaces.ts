/*
 * Draws whole heads with a mood on them, and the lids that close over them for a blink. Each face
 * is the same head shape with eyes, brows and mouth laid on top, and the iris colour is passed
 * down from faceParts() to the eyes. The chin is at 0 and the crown at -104, the measures that
 * hair and hats are drawn to.
 */
import { fade, glow, group, tag } from '../../art/drawing';
import { EYE } from '../faces';
import type { Part } from '../figure';

const SKIN: [string, string] = ['#ffe3cf', '#f6bda4'];

const HEAD_PATH =
  'M0 -104 C34 -104 54 -80 54 -50 C54 -18 32 2 0 2 C-32 2 -54 -18 -54 -50 C-54 -80 -34 -104 0 -104 Z';

/**
 * Left eye first; index 0 and 1 stand for these sides in the helpers below.
 */
const EYES = [-21, 21];

const EYE_Y = -44;

export const skin = () => fade(SKIN);

/** The head from its chin up, with ears. Every face draws the head anew, so that it covers the face beneath. */
export const headShape = () =>
  [-1, 1].map((side) => tag('ellipse', { cx: side * 54, cy: -44, rx: 9, ry: 12, fill: SKIN[1] })).join('') +
  tag('path', { d: HEAD_PATH, fill: skin() }) +
  [-1, 1]
    .map((side) =>
      tag('ellipse', { cx: side * 35, cy: -27, rx: 10, ry: 6.5, fill: glow(['#ff8f90/.75', '#ff8f90/0']) }),
    )
    .join('');

const line = (d: string, width = 3.4, color = '#5a2a2a') =>
  tag('path', {
    d,
    fill: 'none',
    stroke: color,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  });

/**
 * `only` picks eyes by index, so that a face can mix two moods. The last argument mirrors the
 * right eye.
 */
const eyes = (mood: keyof typeof EYE, iris: string, only = [0, 1]) =>
  only.map((i) => group({ x: EYES[i], y: EYE_Y, scale: 12 }, EYE[mood](iris, i ? -1 : 1))).join('');

/**
 * A positive tilt lowers the inner ends, a negative one raises them. With tilt 6 and y -61 the
 * left brow runs from -67 outside to -55 inside, which looks angry.
 */
const brows = (tilt: number, y = -64) =>
  EYES.map((x, i) => {
    const way = i ? -1 : 1;
    return line(`M${x - 8} ${y - tilt * way} Q${x} ${y - 4} ${x + 8} ${y + tilt * way}`, 4, '#2f2433');
  }).join('');

const mouth = (d: string) =>
  tag('path', { d, fill: '#8f2440', stroke: '#8f2440', 'stroke-width': 2.5, 'stroke-linejoin': 'round' });

const smile = line('M-10 -20 Q0 -10 10 -20');

/** The six faces that a role can make, by the name of their slot. */
const FACES: Record<string, (iris: string) => string> = {
  changtai: (iris) => eyes('open', iris) + brows(0.5, -65) + smile,
  // A wink: the left eye is open, the right one drawn as glad.
  gaoguai: (iris) =>
    eyes('open', iris, [0]) +
    eyes('glad', iris, [1]) +
    brows(-2) +
    mouth('M-10 -21 H12 Q10 -8 0 -8 Q-9 -8 -10 -21 Z') +
    tag('path', { d: 'M-2 -13 Q5 -17 10 -13 Q12 0 5 0 Q-2 0 -2 -13 Z', fill: '#ff7f93' }),
  kaixin: (iris) =>
    eyes('glad', iris) + brows(-1.5, -66) + mouth('M-12 -22 H12 Q10 -6 0 -6 Q-10 -6 -12 -22 Z'),
  // Skin-coloured bars hide the open eyes from -59 to -49, and a dark line at -48 closes them off
  // as half-lowered lids. The bars must follow the eyes.
  lengku: (iris) =>
    eyes('open', iris) +
    EYES.map((x) => tag('rect', { x: x - 13, y: -59, width: 26, height: 10, fill: SKIN[0] })).join('') +
    EYES.map((x) => line(`M${x - 10} -48 H${x + 10}`, 4, '#2a1830')).join('') +
    brows(2, -60) +
    line('M-7 -15 Q4 -15 10 -20'),
  shangxin: (iris) =>
    eyes('open', iris) +
    brows(-4) +
    line('M-9 -13 Q0 -21 9 -13') +
    tag('path', { d: 'M33 -34 Q39 -24 33 -21 Q27 -24 33 -34 Z', fill: '#6fd0ff' }),
  shengqi: (iris) => eyes('open', iris) + brows(6, -61) + line('M-9 -14 Q-4 -20 0 -14 Q4 -20 9 -14'),
};

/**
 * Holds the head with its ears, which reach 63 to each side, with a small margin.
 */
const BOX: Part['box'] = [-66, -108, 132, 114];

export const faceParts = (iris: string): Record<string, Part> =>
  Object.fromEntries(
    Object.entries(FACES).map(([name, draw]) => [name, { box: BOX, draw: () => headShape() + draw(iris) }]),
  );

/** Bent over a book: everything in the face is lower. */
export const readingFace = (iris: string): Part => ({
  box: BOX,
  // The features slide down, but the head stays in place, so hair and hats still fit.
  draw: () => headShape() + group({ y: 7 }, eyes('open', iris), brows(0.5, -65)) + group({ y: 4 }, smile),
});

/** Closed lids with the skin around them, to lie over any face for a moment. */
export const blink: Part = {
  box: [-40, -62, 80, 34],
  // The lids are cut out of a full head drawing, so their skin matches the face beneath. They sit
  // at EYE_Y and would miss eyes that a face draws elsewhere.
  draw: () =>
    tag('clipPath', { id: 'lids' }, ...EYES.map((cx) => tag('ellipse', { cx, cy: EYE_Y, rx: 12, ry: 14 }))) +
    tag('g', { 'clip-path': 'url(#lids)' }, headShape()) +
    EYES.map((x) => line(`M${x - 9} -43 Q${x} -35 ${x + 9} -43`, 4, '#2a1830')).join(''),
};
