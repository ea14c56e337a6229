/*
 * Draws plants, buildings and gear in 32 units around the origin, with shape for filled outlines
 * and line for strokes, and hands them to boxed for scaling. The order of the pieces is their
 * depth: in the dragon boat the rowers come before the hull that hides their lower halves, and the
 * oars after it. Rowers and oars use the same three x positions, so each oar meets its rower.
 * Parts that repeat come from small functions, or from a list mapped onto one path.
 */
import { fade, group, line, tag } from './drawing';
import { emoji } from './emoji';
import { boxed, shape } from './objects';

/**
 * The pairs are gradients for fade and shape, the lighter colour first. The dark ones are single
 * colours for outlines and strokes.
 */
const GREEN = ['#a6e667', '#4fa83f'];
const DARK_GREEN = '#2f7d29';
const WOOD = ['#e0a868', '#a8692f'];
const DARK_WOOD = '#6b3f16';

/**
 * Here x is the left edge, and the height of 15 - top keeps the foot at y 15 for every stalk. A
 * joint is drawn only if it lies more than 2 below the top: with a top of -12 all three pass,
 * while with -9 the limit is -7 and the joint at -8 is dropped, since it would almost touch the
 * rim.
 */
const stalk = (x: number, top: number) =>
  tag('rect', {
    x,
    y: top,
    width: 4,
    height: 15 - top,
    rx: 1,
    fill: fade(GREEN),
    stroke: DARK_GREEN,
    'stroke-width': 0.7,
  }) +
  line(
    [-8, -1, 6]
      .filter((y) => y > top + 2)
      .map((y) => `M${x} ${y} h4`)
      .join(' '),
    1.1,
    DARK_GREEN,
  );

/** Sits in a boat whose side hides the legs. */
const rower = (x: number) =>
  group(
    { x, scale: 0.95 },
    shape('M-2.4 4 L-1.8 -3.4 Q0 -5 1.8 -3.4 L2.6 4 Z', ['#ffd24d', '#f59a23'], '#b5600a'),
    tag('circle', { cy: -6.8, r: 3, fill: '#ffcf9e' }),
    tag('circle', { cx: -1.6, cy: -6.6, r: 0.5, fill: '#3a2414' }),
    shape('M-2.8 -8 Q-2 -10.6 0.4 -10.2 Q3.8 -9.6 2.6 -5 Q1 -5.4 1 -8 Z', ['#5a3a22', '#3a2414'], '#3a2414'),
  );

/** The oars are in front of the boat. */
const oar = (x: number) =>
  line(`M${x + 0.6} -1.4 L${x - 2.4} 0.6`, 1.7, '#ffcf9e') +
  line(`M${x - 1.6} -2.6 L${x - 3.6} 8`, 0.9, '#8a5220') +
  line(`M${x - 3.6} 8 l-0.7 3.8`, 2.4, '#c97f3a');

/** Things that lie and stand outside, and that the emoji set lacks. */
export const outdoors = boxed({
  // It brings no water along, so it sails on any.
  'dragon-boat': () =>
    [0.6, 5.8, 11].map(rower).join('') +
    shape(
      'M-12 -1 Q-9 3 -4 3 H9 Q13 2 13.4 -3 Q13.6 -7 16 -8 Q15 -5 15.6 -2 Q15.6 9.6 7 10 H-5 Q-12.6 9.6 -14 1 Z',
      ['#ff7a5c', '#d9362e'],
      '#8f1f1f',
    ) +
    line('M-10.6 4.4 Q-8 6 -4 6 H8.6 Q12.6 6 14 2', 1.1, '#ffd24d') +
    [0.6, 5.8, 11].map(oar).join('') +
    emoji('dragon-face', -8.6, -5.6, 15),
  // Stalks are 4 wide, and the leaves start on their edges: x 9 is the right edge of the stalk at
  // 5, x 2 that of the stalk at -2, and x -9 the left edge of the first. A stalk that moves must
  // take its leaves along.
  bamboo: () =>
    stalk(-9, -12) +
    stalk(-2, -15) +
    stalk(5, -9) +
    [
      'M9 -5 Q15 -9 16 -4 Q12 -3 9 -5 Z',
      'M-9 -7 Q-15 -10 -16 -5 Q-12 -4 -9 -7 Z',
      'M2 -12 Q8 -16 10 -11 Q6 -10 2 -12 Z',
      'M-9 2 Q-15 0 -15.6 5 Q-11 5 -9 2 Z',
      'M9 3 Q14 0 16 4 Q12 6 9 3 Z',
    ]
      .map((d) => shape(d, ['#8fd65a', '#3f9a35'], DARK_GREEN))
      .join(''),
  'green-beans': () =>
    [
      { y: -2, turn: -28 },
      { y: 2, turn: 20 },
      { y: 5, turn: -12 },
      { y: 0, turn: 4 },
    ]
      .map((place) =>
        group(
          place,
          line('M-15.4 -3.4 L-12.4 -1.6 M13 -1.6 Q15 -2 16 -4', 1.4, DARK_GREEN),
          line('M-12.4 -1.6 Q0 3.4 13 -1.6', 3.6, DARK_GREEN),
          line('M-12.4 -1.6 Q0 3.4 13 -1.6', 2.4, '#6cc24a'),
          line('M-9 -1 Q0 2.4 10 -1', 0.6, '#c2ef8c'),
        ),
      )
      .join(''),
  // The order of the turns matters. 30, 150 and 270 make the back ring of three petals, and 90,
  // 210 and 330 are painted over it in the gaps; sorted by angle, the petals would overlap like a
  // fan instead. Each petal is drawn pointing up from its root, and the stamens start at the same
  // heart, 0 -4.
  lily: () =>
    line('M0 2 Q-1 9 1 15', 1.8, DARK_GREEN) +
    shape('M0 13 Q-5 5 -14 7 Q-9 14 0 13 Z M1 14 Q6 7 14 9 Q9 15 1 14 Z', GREEN, DARK_GREEN) +
    [30, 150, 270, 90, 210, 330]
      .map((turn) =>
        group(
          { y: -4, turn },
          shape('M0 0 Q-5.4 -5 0 -12 Q5.4 -5 0 0 Z', ['#ffffff', '#ffe3ef'], '#d98ab0'),
          line('M0 -2 V-8', 0.6, '#f5b0cc'),
        ),
      )
      .join('') +
    line('M0 -4 L-4.6 -7 M0 -4 L-1.6 -9.4 M0 -4 L2.4 -9 M0 -4 L5 -6', 0.7, '#9ac25a') +
    line('M-5 -7 h0 M-1.8 -9.8 h0 M2.6 -9.4 h0 M5.4 -6 h0', 1.7, '#d9661a'),
  // The cap comes after the nut because its lower edge overlaps the nut's top at y -2. Its pattern
  // is three slanted strokes and their mirror images, and the stem begins at the cap's highest
  // point, -10.4.
  acorn: () =>
    shape('M-9 -2 Q-9 9 0 15 Q9 9 9 -2 Z', ['#f0b45e', '#b5701f'], '#7a4510') +
    line('M-5 2 Q-4.6 6 -2 9', 1.6, '#ffe0a8') +
    shape('M-11.4 -1 Q-12 -10 0 -10.4 Q12 -10 11.4 -1 Q0 2.4 -11.4 -1 Z', ['#b5804a', '#7a4d22'], '#4f2f10') +
    line('M-7 -3 L-2 -8 M-1 -2 L5 -8 M5 -2 L9 -5 M7 -3 L2 -8 M1 -2 L-5 -8 M-5 -2 L-9 -5', 0.7, '#4f2f10') +
    line('M0 -10.4 Q0 -13 2.4 -15', 2.2, '#7a4d22'),
  'hang-glider': () =>
    line('M0 -8 L-6 5 H6 Z', 0.8, DARK_WOOD) +
    line('M8 7.6 L14 7.6 M8 6.8 L14 5.4', 2, '#33435c') +
    line('M0.6 8.4 L7.4 7.2', 4, '#2f92f2') +
    line('M0 8 L-4.6 5.2', 1.7, '#2f92f2') +
    line('M-3 7.6 h0', 5.2, '#ffd84d') +
    line('M-5 6.4 Q-3.4 4.2 -1 6.2', 2, '#e5483b') +
    line('M-4.4 7.8 h0', 0.9, '#3a2a4a') +
    shape('M0 -14 L16 -3 Q8 -5 0 -2 Q-8 -5 -16 -3 Z', ['#ffd24d', '#f2912d'], '#b5480c') +
    shape('M0 -14 L6.4 -3.6 Q3 -3.2 0 -2 Q-3 -3.2 -6.4 -3.6 Z', ['#ff7d70', '#e5483b'], '#a82a2a'),
  // The berries are segments of no length, which show as dots 2.4 wide only if the line has round
  // or square caps.
  bush: () =>
    shape(
      'M-15 12 Q-18 4 -11 2 Q-12 -6 -4 -6 Q0 -12 6 -7 Q13 -7 12 1 Q18 4 15 12 Z',
      ['#8fd65a', '#3f9a35'],
      DARK_GREEN,
    ) + line('M-8 5 h0 M-2 0 h0 M4 6 h0 M8 -1 h0 M-3 8 h0 M11 7 h0', 2.4, '#e5483b'),
  // Both pieces are drawn twice, dark and then lighter and narrower: 4.4 under 3 leaves a rim of
  // 0.7, and 3 under 1.8 one of 0.6. The twig comes after the whole stem, so its dark rim stays
  // visible across the joint.
  stick: () =>
    line('M-13 10 Q-2 2 13 -10', 4.4, DARK_WOOD) +
    line('M-13 10 Q-2 2 13 -10', 3, '#c98a4a') +
    line('M1 -1 L2 -8', 3, DARK_WOOD) +
    line('M1 -1 L2 -8', 1.8, '#c98a4a'),
  // The second path holds the end and the long side, each going 3 down from an edge of the top
  // face. They share the corners -15 2, -10 7 and 15 -5 with it, so a corner has to be changed in
  // both paths.
  plank: () =>
    shape('M-15 2 L10 -9 L15 -5 L-10 7 Z', WOOD, DARK_WOOD) +
    shape('M-15 2 L-10 7 V10 L-15 5 Z M-10 7 L15 -5 V-2 L-10 10 Z', ['#b87a3c', '#8f5a28'], DARK_WOOD) +
    line('M-10 2.4 L8 -5.4 M-8 4.6 L2 0.2', 0.8, DARK_WOOD),
  // That of the emoji set stands on a box of grass.
  camp: () =>
    shape('M-6 -10 H7 L15 12 H3 Z', ['#ffd05a', '#ff9a2a'], '#b5600a') +
    shape('M-6 -10 L-15 12 H3 Z', ['#ff8a4a', '#e0592a'], '#a8401a') +
    shape('M-6 -3 L-10.6 12 H-1 Z', ['#5f3a5a', '#3a2440'], '#3a2440') +
    shape('M3 -5 H6.4 L8 0 H4.6 Z', ['#fff3c4', '#ffe08a'], '#b5600a'),
  'gold-bar': () =>
    shape('M-9 -7 H9 L14 7 H-14 Z', ['#fff0a0', '#ffc02e'], '#b57f12') +
    shape('M-9 -7 L-6 -10 H6 L9 -7 Z', ['#fff8cf', '#ffe27a'], '#b57f12') +
    line('M-6 -3.4 H4', 1.6, '#fff'),
  // Built from the ground up, so that each roof covers the top of the walls below it. The wall and
  // the pillars reach y 0, under eaves that come down to about 2.4. The upper storey runs from
  // -8.4 to -6, and the upper roof leaves little more than its last unit in view.
  temple: () =>
    shape('M-15 14 V11 H15 V14 Z', ['#e6edf5', '#a9b8cc'], '#6d7f97') +
    shape('M-10 11 V0 H10 V11 Z', ['#ffd9a0', '#eeb06a'], '#8f4a1d') +
    line('M-9.6 11 V0 M-4 11 V0 M4 11 V0 M9.6 11 V0', 2, '#d8362f') +
    shape('M-2.6 11 V4.4 H2.6 V11 Z', ['#8a2a20', '#5f1a14'], '#4a1512') +
    shape(
      'M-16 1.4 Q-9 -1 -7 -6 H7 Q9 -1 16 1.4 Q15 3 12 2.4 H-12 Q-15 3 -16 1.4 Z',
      ['#5fc0a0', '#2a7f6a'],
      '#1a5a4a',
    ) +
    shape('M-5 -6 V-8.4 H5 V-6 Z', ['#f0604a', '#c0302a'], '#8a1f1a') +
    shape(
      'M-11 -7.6 Q-5 -10 -3 -14 H3 Q5 -10 11 -7.6 Q9 -6.6 8 -7 H-8 Q-9 -6.6 -11 -7.6 Z',
      ['#5fc0a0', '#2a7f6a'],
      '#1a5a4a',
    ) +
    line('M0 -14 V-15.4', 1.8, '#ffd24d'),
});
