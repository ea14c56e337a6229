/*
 * Turns the description of a suit into drawable parts, grouped by garment. Shapes come from path
 * tables for hair and from functions for hats, while the style adds colours, emoji and the choice
 * between skirt and trousers or short and long. clothes() only sets up boxes and closures; markup
 * is made when a part's `draw` is called. Coordinates are relative to the joint that carries the
 * piece, with y growing downwards.
 */
import type { Garment } from '../../../src/core/tables/dressData';
import { fade, group, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import type { Part } from '../figure';
import { type Carried, carried } from './carried';

/**
 * The order counts: fade() gets the pair as it is, and hats take it apart by position.
 */
type Colors = [light: string, full: string];

/** What a suit looks like on one role. */
export interface Style {
  /**
   * Both names are keys of the path tables below, so a new haircut becomes available as soon as
   * its path is added there.
   */
  hair: { color: Colors; front: keyof typeof FRINGES; back: keyof typeof MANES };
  top: Colors;
  /** Collar, belt and seams. */
  trim: string;
  /**
   * Name of an emoji, drawn on the chest over the top.
   */
  sign: string;
  /**
   * With `skirt` set, these colour the skirt, and the legs turn white.
   */
  trousers: Colors;
  skirt?: boolean;
  /** A robe or a coat that reaches over the legs. */
  long?: boolean;
  shoes: Colors;
  gloves: Colors;
  /**
   * Either an emoji with its place on the head, or the name of a drawn hat. clothes() tells them
   * apart by whether this is a string.
   */
  hat: { pic: string; size: number; x?: number; y: number; turn?: number } | keyof typeof HATS;
  /** Held in the hand. */
  ornament: Carried;
}

/** Hair over the forehead; the chin is at 0, the top of the head at -104. */
const FRINGES = {
  messy:
    'M-58 -44 C-66 -92 -34 -122 4 -120 C18 -128 30 -120 28 -114 C54 -106 64 -78 57 -44 C52 -50 50 -62 46 -70 C40 -66 34 -70 30 -78 C22 -68 8 -66 2 -76 C-8 -66 -22 -66 -28 -74 C-36 -70 -46 -66 -50 -56 Z',
  parted:
    'M-58 -40 C-68 -92 -36 -120 0 -119 C36 -120 68 -92 58 -40 C54 -54 48 -66 34 -72 C18 -76 2 -76 -8 -84 C-18 -72 -40 -72 -48 -58 Z',
  spiky:
    'M-58 -44 L-64 -74 L-54 -78 L-58 -100 L-40 -100 L-36 -122 L-18 -112 L-4 -130 L10 -114 L30 -124 L34 -104 L56 -104 L50 -84 L64 -74 L57 -44 L48 -70 L36 -62 L28 -78 L14 -64 L0 -80 L-14 -64 L-28 -78 L-38 -62 L-48 -70 Z',
};

/** Hair behind the head. None shows under the chin, where it would be a beard. */
const MANES = {
  buns: 'M-76 -112 a26 26 0 1 0 52 0 a26 26 0 1 0 -52 0 Z M24 -112 a26 26 0 1 0 52 0 a26 26 0 1 0 -52 0 Z',
  short: 'M-57 -54 C-63 -34 -60 -16 -44 -13 H44 C60 -16 63 -34 57 -54 Z',
  pigtails:
    'M-30 -44 C-76 -44 -92 -20 -86 8 C-84 20 -74 22 -72 14 C-60 18 -50 2 -30 -14 Z M30 -44 C76 -44 92 -20 86 8 C84 20 74 22 72 14 C60 18 50 2 30 -14 Z',
  long: 'M0 -100 C-56 -100 -84 10 -58 47 C-40 42 -28 20 -28 -8 H28 C28 20 40 42 58 47 C84 10 56 -100 0 -100 Z',
};

/**
 * Attributes for an outline, to be spread into a tag. Round joins keep sharp corners of a path
 * from growing spikes.
 */
const edged = (color: string, width = 2.5) => ({
  stroke: color,
  'stroke-width': width,
  'stroke-linejoin': 'round',
});

/** Hats that the emoji set lacks. The crown of the head is at -104. */
const HATS = {
  // Every hat may be called with the colours of the top and the trim, whether it uses them or not,
  // so clothes() needs no cases by name.
  cap: ([light, full]: Colors, trim: string) =>
    // It holds down the hair, however that stands up.
    tag('path', { d: 'M-64 -78 C-68 -152 68 -152 64 -78 Q0 -100 -64 -78 Z', fill: fade([light, full]) }) +
    tag('path', {
      d: 'M-63 -82 Q0 -106 63 -82 Q70 -68 56 -68 Q0 -84 -56 -68 Q-70 -68 -63 -82 Z',
      fill: trim,
    }) +
    tag('circle', { cx: 0, cy: -133, r: 5, fill: trim }),
  // The strap is drawn first and the two lenses over it, each with a short white glint at its
  // upper left.
  goggles: ([light, full]: Colors, trim: string) =>
    tag('path', { d: 'M-57 -84 Q0 -106 57 -84 L56 -74 Q0 -96 -56 -74 Z', fill: full }) +
    [-19, 19]
      .map(
        (x) =>
          tag('circle', { cx: x, cy: -88, r: 15, fill: light, ...edged(trim, 5) }) +
          tag('path', {
            d: `M${x - 7} -92 q4 -6 10 -5`,
            stroke: '#fff',
            'stroke-width': 3.5,
            fill: 'none',
            'stroke-linecap': 'round',
          }),
      )
      .join(''),
  // Drawn around its own knot at 0, then moved to the side of the head and tilted as a whole.
  bow: ([light, full]: Colors, trim: string) =>
    group(
      { x: 34, y: -106, turn: 16 },
      tag('path', {
        d: 'M0 0 C-14 -20 -32 -18 -30 0 C-32 18 -14 20 0 0 C14 -20 32 -18 30 0 C32 18 14 20 0 0 Z',
        fill: fade([light, full]),
        ...edged(trim),
      }),
      tag('circle', { r: 6.5, fill: trim }),
    ),
  // Four leaves on each side, mirrored by `side`. The square of i bends the row down along the
  // head: on the right, leaf 0 is at (16, -98) turned by 60, and leaf 3 at (55, -76.4) turned by
  // 108. The gem comes last and covers the gap in the middle.
  laurel: (_: Colors, trim: string) =>
    [-1, 1]
      .map((side) =>
        [0, 1, 2, 3]
          .map((i) =>
            group(
              { x: side * (16 + i * 13), y: -104 + i * i * 2.4 + 6, turn: side * (60 + i * 16) },
              tag('ellipse', { rx: 6, ry: 13, fill: fade(['#fff3a0', trim]), ...edged('#b8801a', 1.5) }),
            ),
          )
          .join(''),
      )
      .join('') + emoji('gem-stone', 0, -98, 22),
  // Brim, then crown, then band: each covers the edge of the one before.
  straw: (_: Colors, trim: string) =>
    tag('ellipse', { cy: -90, rx: 73, ry: 17, fill: fade(['#ffe9a8', '#e2ab4a']), ...edged('#b97f35') }) +
    tag('path', {
      d: 'M-46 -94 C-50 -142 50 -142 46 -94 Q0 -80 -46 -94 Z',
      fill: fade(['#fff0bd', '#f0c468']),
    }) +
    tag('path', { d: 'M-46 -94 L-46 -108 Q0 -93 46 -108 L46 -94 Q0 -80 -46 -94 Z', fill: trim }),
  // The flowers follow the arc of the stem: i - 2 runs from -2 to 2, so they stand at x -50, -25,
  // 0, 25, 50 and y -82, -97, -102, -97, -82. The middle one is larger.
  flowers: () =>
    tag('path', {
      d: 'M-54 -80 Q0 -124 54 -80',
      fill: 'none',
      stroke: '#4fa53c',
      'stroke-width': 9,
      'stroke-linecap': 'round',
    }) +
    ['cherry-blossom', 'sunflower', 'hibiscus', 'sunflower', 'cherry-blossom']
      .map((flower, i) => emoji(flower, (i - 2) * 25, -102 + (i - 2) ** 2 * 5, i === 2 ? 36 : 29))
      .join(''),
  // The tip reaches -176, close to the upper edge (-180) of the box that clothes() gives to drawn
  // hats. A taller hat needs a larger box.
  wizard: ([light, full]: Colors, trim: string) =>
    tag('ellipse', { cy: -92, rx: 72, ry: 15, fill: full }) +
    tag('path', {
      d: 'M-44 -96 C-30 -136 -8 -164 34 -176 Q46 -172 40 -162 Q24 -158 26 -142 Q38 -118 44 -96 Q0 -80 -44 -96 Z',
      fill: fade([light, full]),
    }) +
    tag('path', { d: 'M-44 -96 L-38 -110 Q0 -96 39 -110 L44 -96 Q0 -80 -44 -96 Z', fill: trim }) +
    emoji('star', 2, -130, 26),
  // The plume goes first, so that the shell hides its root. The lower edge is cut out between the
  // cheek pieces to leave the face open.
  helmet: ([light, full]: Colors, trim: string) =>
    tag('path', { d: 'M-6 -122 C-6 -150 30 -156 44 -136 C26 -138 14 -132 8 -118 Z', fill: '#ef5a5a' }) +
    tag('path', {
      d: 'M-60 -50 C-66 -100 -40 -124 0 -124 C40 -124 66 -100 60 -50 L50 -46 Q50 -76 34 -84 Q0 -92 -34 -84 Q-50 -76 -50 -46 Z',
      fill: fade([light, full]),
      ...edged(trim),
    }) +
    tag('path', { d: 'M0 -123 V-88', stroke: trim, 'stroke-width': 6 }),
};

/**
 * Despite its name it serves all kinds of garments: one filled path, with `more` as finished
 * markup on top.
 */
const leg = (d: string, fill: string, more = ''): string => tag('path', { d, fill }) + more;

/** The pieces of every garment, in the order of its slots. Each is drawn around the joint of its bone. */
export function clothes(style: Style): Record<Garment, Part[]> {
  // The closures below read these values when they draw, so a style should not be changed after
  // this call.
  const { hair, top, trim, sign, trousers, skirt, long, shoes, gloves, hat, ornament } = style;
  // One object for both arms; the mirrored bone armL turns it round for the left. role() relies on
  // the shared identity to store such a part once.
  const sleeve: Part = {
    box: [-15, -12, 30, 36],
    draw: () =>
      leg(
        'M-11 -2 Q-11 -10 0 -10 Q11 -10 11 -2 L13 18 Q0 24 -13 18 Z',
        fade(top),
        tag('path', { d: 'M-12 14 Q0 20 12 14', fill: 'none', ...edged(trim, 3.5) }),
      ),
  };
  const trouserLeg: Part = {
    box: [-16, -8, 32, 50],
    // Trousers are 13 wide to each side at the top, enough to hide the bare leg with its 10. Under
    // a skirt the leg is a narrow white stocking. Both reach 36 or more, below the upper edge of
    // the shoe at 30, so no skin shows between.
    draw: () =>
      leg(
        skirt ? 'M-9 0 H9 L8 36 Q0 39 -8 36 Z' : 'M-13 -5 H13 L11.5 36 Q0 41 -11.5 36 Z',
        skirt ? '#ffffff' : fade(trousers),
      ),
  };
  const shoe: Part = {
    box: [-15, 26, 38, 32],
    // The toe points to the right, to 21, and so turns outwards on either foot once the left leg
    // is mirrored.
    draw: () =>
      leg(
        'M-11 30 H11 L12 39 Q21 42 20 49 Q19 55 12 55 H-8 Q-13 55 -12 47 Z',
        fade(shoes),
        tag('path', { d: 'M-11 52 H18', ...edged('#ffffff', 3.5), opacity: 0.8 }),
      ),
  };
  const glove: Part = {
    box: [-19, 24, 32, 28],
    // The thumb sticks out to the left, which is towards the body on the right arm and, mirrored,
    // on the left one too.
    draw: () =>
      leg(
        'M-9 28 H9 L11 40 Q10 50 0 50 Q-8 50 -10 44 Q-17 46 -17 39 Q-16 34 -10 34 Z',
        fade(gloves),
        tag('path', { d: 'M-9 29 H9', ...edged(trim, 4) }),
      ),
  };
  // Height of the hem at its sides. The curve sags 4 further in the middle: for a long top from 34
  // to 38, still inside the box, which ends at 40.
  const hem = long ? 34 : 6;
  // role() matches each list with the bones of its garment by index, so swapping two pieces would
  // hang them on each other's bones.
  return {
    toufa: [
      { box: [-94, -142, 188, 190], draw: () => leg(MANES[hair.back], fade(hair.color)) },
      {
        box: [-70, -132, 140, 100],
        // The pale streak is a shine over the hair; it is the same for all fringes and therefore
        // stays in the area that they share.
        draw: () =>
          leg(
            FRINGES[hair.front],
            fade(hair.color),
            tag('path', {
              d: 'M-34 -98 Q-14 -112 12 -108',
              fill: 'none',
              stroke: '#fff',
              'stroke-width': 7,
              'stroke-linecap': 'round',
              opacity: 0.22,
            }),
          ),
      },
    ],
    shangyi: [
      {
        box: [-44, -66, 88, 106],
        // Collar, belt and sign follow the cloth in this order. A long top spreads to 40 at the
        // hem instead of 28 and gets a belt.
        draw: () =>
          leg(
            `M-22 -60 Q0 -52 22 -60 Q30 -40 ${long ? 40 : 28} ${hem} Q0 ${hem + 8} ${long ? -40 : -28} ${hem} Q-30 -40 -22 -60 Z`,
            fade(top),
            tag('path', {
              d: 'M-15 -60 Q0 -44 15 -60',
              fill: 'none',
              ...edged(trim, 5),
              'stroke-linecap': 'round',
            }) +
              (long ? tag('path', { d: 'M-30 -14 Q0 -6 30 -14', fill: 'none', ...edged(trim, 6) }) : '') +
              emoji(sign, 0, -26, 24),
          ),
      },
      sleeve,
      sleeve,
    ],
    kuzi: [
      {
        box: [-44, -14, 88, 46],
        // Only the hip part. A skirt is complete with it, while trousers get their legs from the
        // two pieces that follow, which move with the leg bones.
        draw: () =>
          skirt
            ? leg(
                'M-25 -10 Q0 -4 25 -10 L40 22 Q30 30 20 24 Q10 31 0 25 Q-10 31 -20 24 Q-30 30 -40 22 Z',
                fade(trousers),
              )
            : leg('M-26 -10 H26 L27 8 Q14 14 0 8 Q-14 14 -27 8 Z', fade(trousers)),
      },
      trouserLeg,
      trouserLeg,
    ],
    xiezi: [shoe, shoe],
    shoutao: [glove, glove],
    maozi: [
      typeof hat === 'string'
        ? { box: [-76, -180, 152, 140], draw: () => HATS[hat](top, trim) }
        : {
            box: [(hat.x ?? 0) - hat.size * 0.6, hat.y - hat.size * 0.6, hat.size * 1.2, hat.size * 1.2],
            // The box is 1.2 times the emoji's size around its middle, a tenth of the size to
            // spare on each side: for size 50 it is 60 wide.
            draw: () => emoji(hat.pic, hat.x ?? 0, hat.y, hat.size, { turn: hat.turn }),
          },
    ],
    shipin: [carried(ornament)],
  };
}
