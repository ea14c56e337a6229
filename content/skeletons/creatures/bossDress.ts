/*
 * Draws what bosses wear, and the lower end of a ghost, as strings of SVG. A worn piece names the
 * part of the body it hangs on, may be shifted from there or put behind, and brings a box and a
 * function that draws it. The box is left, top, width and height in the coordinates of the
 * drawing, so the two have to be changed together. Within a drawing later shapes cover earlier
 * ones, and many pieces rely on that order. Pieces that come in several colours are functions that
 * return a new piece.
 */
import { both, fade, glow, group, tag } from '../../art/drawing';
import type { Part } from '../figure';
import type { Worn } from '../rigs/creature';

/**
 * Attributes of a stroke with round ends and corners, to be spread into a tag. It sets no fill,
 * and SVG fills a path with black by default, so open lines pass `fill: 'none'` themselves.
 */
const line = (stroke: string, width = 3) => ({
  stroke,
  'stroke-width': width,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
});

/** Tusks that grow up beside the snout of a boar, whose bristles stand on end. */
export const tusks: Worn = {
  name: 'tusks',
  on: 'head',
  part: {
    box: [-66, -88, 132, 144],
    // Five bristles, the middle one tallest and the outer ones leaning outwards: at x = -24 the
    // tip is at -31.2, -62, at x = 0 it is at 0, -75. The tusk is drawn once and mirrored by the
    // scale.
    draw: () =>
      [-24, -12, 0, 12, 24]
        .map((x, i) =>
          tag('path', {
            d: `M${x - 11} -36 L${x + x * 0.3} ${-62 - [0, 8, 13, 8, 0][i]} L${x + 11} -36 Z`,
            fill: fade(['#6b3a2c', '#a85a40']),
            ...line('#5a2c20', 2),
          }),
        )
        .join('') +
      both((side) =>
        tag('path', {
          d: 'M17 35 Q38 38 40 8 Q53 34 35 45 Q21 50 17 35 Z',
          fill: fade(['#ffffff', '#ffe9b8']),
          ...line('#c9964a', 2.5),
          transform: `scale(${side} 1)`,
        }),
      ),
  },
};

/**
 * The fork strokes this path twice, 12 wide in grey and then 5.5 wide in a light colour, which
 * leaves an edge of 3.25 on either side.
 */
const TINES = 'M-24 -92 V-68 Q-24 -50 0 -50 Q24 -50 24 -68 V-92 M0 -50 V-100';

/** A fork for hay, and for being feared. It leans away from the face, and the fist of the boar lies around it. */
export const fork: Worn = {
  name: 'tool',
  on: 'armR',
  x: 8,
  y: 24,
  part: {
    box: [-60, -108, 172, 176],
    // The fist comes after the group, so it covers the handle and doesn't turn with it.
    draw: () =>
      group(
        { turn: 44 },
        tag('path', { d: 'M0 44 V-54', fill: 'none', ...line('#8f5a2c', 10) }),
        tag('path', { d: 'M-3 40 V-50', fill: 'none', ...line('#d99a58', 3) }),
        tag('path', { d: TINES, fill: 'none', ...line('#7a879b', 12) }),
        tag('path', { d: TINES, fill: 'none', ...line('#f4f8fd', 5.5) }),
      ) +
      tag('ellipse', { cx: -3, cy: 1, rx: 14, ry: 12, fill: fade(['#c07a58', '#8f4f38']) }) +
      tag('path', { d: 'M-1 -5 H8 M0 1 H9 M-1 7 H7', fill: 'none', ...line('#5a2c20', 2) }),
  },
};

/** A flying carpet. */
export const carpet: Worn = {
  name: 'carpet',
  on: 'body',
  y: 12,
  behind: true,
  part: {
    box: [-104, -24, 208, 54],
    // The fringe comes first, so that the rug hides its inner ends. The dark hem runs through the
    // same points as the front edge of the rug, -92 10, 0 12 and 92 10; moving one without the
    // other opens a gap.
    draw: () =>
      both((side) =>
        [-14, -4, 6]
          .map((y) =>
            tag('path', {
              d: `M${side * 88} ${y + 4} q${side * 8} 2 ${side * 11} 9`,
              fill: 'none',
              ...line('#ffd76a', 4),
            }),
          )
          .join(''),
      ) +
      tag('path', {
        d: 'M-74 -16 Q-30 -26 0 -16 T74 -16 L92 10 Q46 0 0 12 T-92 10 Z',
        fill: fade(['#ff8a7a', '#c9304f']),
        ...line('#ffd76a', 5),
      }) +
      tag('path', { d: 'M-92 10 Q-46 22 0 12 T92 10 V17 Q46 8 0 20 T-92 17 Z', fill: '#8f1f3f' }) +
      [-50, 0, 50]
        .map((x) => tag('path', { d: `M${x - 14} -4 L${x} -11 L${x + 14} -4 L${x} 4 Z`, fill: '#ffe9a0' }))
        .join(''),
  },
};

/** Soft hair all around a head. */
export const fluff = (colors: [string, string]): Worn => ({
  name: 'fluff',
  on: 'head',
  behind: true,
  part: {
    box: [-84, -84, 168, 168],
    draw: () =>
      Array.from({ length: 14 }, (_, i) => {
        // The ring starts at the bottom, at 0, 58, since the sine gives x and y points down; the
        // eighth tuft is on top at 0, -50. Neighbours are about 25 apart with a radius of 22, so
        // they overlap and leave no gaps.
        const turn = (i / 14) * 2 * Math.PI;
        const [cx, cy] = [Math.sin(turn) * 56, Math.cos(turn) * 54 + 4];
        return tag('circle', { cx, cy, r: 22, fill: fade(colors) });
      }).join(''),
  },
});

export const turban: Worn = {
  name: 'hat',
  on: 'head',
  y: -50,
  part: {
    box: [-56, -58, 112, 84],
    // The feather is drawn first, so the cloth covers its lower end; the jewel comes last, on top
    // of the folds.
    draw: () =>
      tag('path', { d: 'M6 -22 Q-2 -52 20 -56 Q34 -44 14 -20 Z', fill: fade(['#8ff0e0', '#2f9fc4']) }) +
      tag('path', {
        d: 'M-46 8 Q-52 -30 0 -34 Q52 -30 46 8 Q0 24 -46 8 Z',
        fill: fade(['#fffdf4', '#ffd9a0']),
      }) +
      tag('path', {
        d: 'M-46 2 Q-10 -6 12 -32 M-30 12 Q14 4 38 -20 M0 17 Q32 12 47 0',
        fill: 'none',
        ...line('#e0a05a', 3),
      }) +
      tag('circle', { cx: 4, cy: -12, r: 11, fill: glow(['#fff', '#ff5a7a']), ...line('#ffc93a', 4) }),
  },
};

/** Plates along the back of a dinosaur that glow from inside. */
export const plates = (colors: [string, string], edge: string): Worn => ({
  name: 'plates',
  on: 'back',
  behind: true,
  part: {
    box: [-80, -76, 160, 130],
    // Each row is x, y and turn. A plate is symmetrical, so changing the sign of x and turn is
    // enough to mirror it.
    draw: () =>
      both((side) =>
        [
          [34, -50, 20],
          [50, -18, 60],
          [46, 20, 100],
        ]
          .map(([x, y, turn]) =>
            group(
              { x: x * side, y, turn: turn * side },
              tag('path', { d: 'M-17 8 L0 -24 L17 8 Z', fill: fade(colors), ...line(edge, 3) }),
            ),
          )
          .join(''),
      ),
  },
});

/** The collar of a clown. */
export const frill = (colors: [string, string]): Worn => ({
  name: 'frill',
  on: 'body',
  y: -64,
  part: {
    box: [-58, -18, 116, 44],
    // The rounds hang in a bow: the middle one is at y = 10, the outer ones at 10 - 1936 / 190,
    // about -0.2. With seven of them the colours alternate and both ends get the first.
    draw: () =>
      [-44, -29, -15, 0, 15, 29, 44]
        .map((x, i) =>
          tag('circle', {
            cx: x,
            cy: 10 - (x * x) / 190,
            r: 12,
            fill: colors[i % 2],
            ...line('#ffffff', 2.5),
          }),
        )
        .join(''),
  },
});

/** Feelers of somebody from far away; their tips glow. */
export const feelers = (color: string): Worn => ({
  name: 'feelers',
  on: 'head',
  y: -52,
  part: {
    box: [-58, -60, 116, 70],
    // An opacity is appended to the colour after a slash, so `color` must come without one. The
    // halo reaches 42 + 16 = 58, just the edge of the box.
    draw: () =>
      both(
        (side) =>
          tag('path', {
            d: `M${side * 14} 6 Q${side * 18} -28 ${side * 40} -36`,
            fill: 'none',
            ...line('#2f5fc0', 6),
          }) +
          tag('circle', { cx: side * 42, cy: -38, r: 16, fill: glow([`${color}/.9`, `${color}/0`]) }) +
          tag('circle', { cx: side * 42, cy: -38, r: 8, fill: glow(['#fff', color]) }),
      ),
  },
});

/** The lower end of a ghost: it floats, and needs no feet. */
export const wisp = (colors: [string, string]): Part => ({
  box: [-52, -80, 104, 92],
  // The body ends in a wavy hem around y = 0, and a soft white shine lies over it.
  draw: () =>
    tag('path', {
      d: 'M0 -78 Q34 -76 40 -44 Q50 -14 44 4 Q32 -8 22 6 Q10 -8 0 8 Q-12 -8 -22 6 Q-34 -8 -46 6 Q-50 -14 -40 -44 Q-34 -76 0 -78 Z',
      fill: fade(colors),
    }) + tag('ellipse', { cx: 6, cy: -46, rx: 26, ry: 24, fill: glow(['#fff/.5', '#fff/0']) }),
});

/** Golden horns of a ruler. */
export const horns: Worn = {
  name: 'horns',
  on: 'head',
  behind: true,
  part: {
    box: [-92, -88, 184, 90],
    // One horn, mirrored for the other side. Its outer curve is pulled towards x = 98 but only
    // gets to about 83, so it stays within the 92 of the box.
    draw: () =>
      both((side) =>
        tag('path', {
          d: 'M36 -30 Q74 -26 72 -80 Q98 -30 62 -6 Q44 2 30 -8 Z',
          fill: fade(['#fff3b0', '#f0a52a']),
          ...line('#8a5a14', 3),
          transform: `scale(${side} 1)`,
        }),
      ),
  },
};
