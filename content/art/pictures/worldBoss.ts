/*
 * Draws the pictures of a boss fight: round portraits, medals, signs for answers, light effects
 * and the places where bosses live. The portraits come from the same figures as the skeletons, cut
 * to a circle and brought to a common size. Series are numbered by position, so the order of
 * FACES, MEDALS and BOSS_HOMES decides which picture gets which file name.
 */
import { worldBosses } from '../../skeletons/creatures/worldBosses';
import { portrait } from '../../skeletons/figure';
import { BOSS_HOMES } from '../bossHomes';
import { define, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { letters } from '../lettering';

/** Light and full colour behind the face of each boss, by its figure. */
const FACES: Record<string, [string, string]> = {
  boss_ztfs: ['#ffe0a0', '#e8964a'],
  boss_dx: ['#fff0f8', '#ff9cc8'],
  boss_my: ['#ffd8b0', '#8f5cc8'],
  boss_wg: ['#ffd07a', '#8a3444'],
  boss_hyl: ['#fff2b0', '#f08a3a'],
  boss_xc: ['#d8f4ff', '#7a68e0'],
  boss_bsz: ['#c8e4ff', '#2a3f9c'],
  boss_sn: ['#e4fbff', '#3a74c8'],
  boss_stg: ['#ffe69a', '#4a3a68'],
};

/**
 * Gives the finished url reference for a clip-path attribute. The circle is fixed at 50, 50, so it
 * suits pictures of 100 by 100.
 */
const round = (r: number) =>
  `url(#${define((id) => tag('clipPath', { id }, tag('circle', { cx: 50, cy: 50, r })))})`;

/** A boss looks out of a round window. */
const face = (name: string) => () => {
  // The figure is looked up when the picture is drawn, not when the table is built. A name in
  // FACES must also be a key of worldBosses, or the next line fails.
  const figure = worldBosses()[name];
  // The first bone may carry a scale, negative if mirrored; only its amount counts here. Dividing
  // by it below evens the bosses out: a scale of 1.5 gives 0.54 / 1.5 = 0.36.
  const size = Math.abs(figure.bones[0].scaleY ?? 1);
  // The coloured disc is 1 larger than the clip of 43, so no gap shows at its rim, and the cream
  // disc of 49 is left as a ring 6 wide. The figure's origin lies at 116, below the picture.
  return drawing(
    100,
    100,
    tag('circle', { cx: 50, cy: 50, r: 49, fill: '#fffaf0' }),
    tag(
      'g',
      { 'clip-path': round(43) },
      tag('circle', { cx: 50, cy: 50, r: 44, fill: fade(FACES[name]) }),
      group({ x: 50, y: 116, scale: 0.54 / size }, portrait(figure)),
    ),
  );
};

/**
 * First place comes first, since the index plus one becomes the number in top1 to top3.
 */
const MEDALS = ['1st-place-medal', '2nd-place-medal', '3rd-place-medal'];

/** What an answer adds to the blow: not given yet, known, not known. */
const power = (inside: string, fill: [string, string], edge: string) =>
  drawing(
    64,
    64,
    tag('circle', { cx: 32, cy: 32, r: 28, fill: fade(fill), stroke: edge, 'stroke-width': 5 }),
    inside,
  );

/**
 * Twelve rays at steps of 30 degrees close the circle. Each is about 16 degrees wide, leaving some
 * 14 between, and its corners reach about 444 from the centre, within the 450 available.
 */
const rays = () =>
  drawing(
    900,
    900,
    Array.from({ length: 12 }, (_, i) =>
      group(
        { x: 450, y: 450, turn: i * 30 },
        tag('path', { d: 'M0 0 L-62 -440 H62 Z', fill: fade(['#fff6c0/0', '#fff6c0/.75']) }),
      ),
    ).join(''),
    tag('circle', { cx: 450, cy: 450, r: 300, fill: glow(['#fff/.9', '#fff3b0/.4', '#fff3b0/0']) }),
  );

/**
 * File numbers follow the order of the keys in FACES, so a boss put in the middle would shift the
 * numbers of those after it.
 */
export const worldBoss: Pictures = {
  ...Object.fromEntries(Object.keys(FACES).map((name, i) => [`b${i + 1}.png`, face(name)])),
  ...Object.fromEntries(
    MEDALS.map((name, i) => [`top${i + 1}.png`, () => drawing(52, 52, emoji(name, 26, 26, 50))]),
  ),
  'power0.png': () => power('', ['#2a2450/.55', '#2a2450/.55'], '#ffffff'),
  'power1.png': () => power(emoji('high-voltage', 32, 32, 42), ['#fff6c0', '#ffb02e'], '#fff'),
  'power2.png': () => power(emoji('dashing-away', 32, 32, 36), ['#d8d4e8', '#9a94b8'], '#fff'),
  'yellowback.png': () => ({
    ...drawing(
      650,
      350,
      tag('rect', { width: 650, height: 350, fill: glow(['#ffb84a', '#c0581f', '#6b2a1c']) }),
    ),
    scale: 1,
  }),
  'light.png': () => ({ ...rays(), scale: 0.5 }),
  'succ.png': () =>
    drawing(
      620,
      150,
      letters('挑战成功', 310, 116, 118, { fill: fade(['#fff', '#ffe27a']), edge: '#b5420a', line: 26 }),
    ),
};

/** Where each boss lives. Only one place is ever shown. */
export const worldBossHomes: Pictures = Object.fromEntries(
  BOSS_HOMES.map((home, i) => [`bg${i + 1}.jpg`, home]),
);
