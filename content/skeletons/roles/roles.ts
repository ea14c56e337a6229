import {
  faceSlots,
  GARMENTS,
  type Garment,
  type RoleSkeleton,
  SKINS,
  SUITS,
  type Suit,
  slotsOf,
} from '../../../src/core/tables/dressData';
import type { SkeletonAnimation } from '../../../src/engine/formats';
import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { shadow, text } from '../drawings';
import type { Figure, Part } from '../figure';
import { cheer, idle, person, read, run, type Slot } from '../rigs/person';
import { clothes, type Style } from './clothes';
import { blink, faceParts, readingFace, skin } from './kidFaces';
import { BLACK, STYLES } from './styles';

const IRIS: Record<RoleSkeleton, string> = { nanhai01: '#5fbf4a', nanhai02: '#4f9cf0', nvhai01: '#e05fa8' };

/** Under all clothes: a shirt, shorts and socks, and short hair. */
const body: Record<string, Part> = {
  shadow: shadow(112, 22),
  leg: {
    box: [-14, -6, 28, 64],
    draw: () =>
      tag('path', { d: 'M-10 -4 H10 L9 46 Q9 54 0 54 Q-9 54 -9 46 Z', fill: skin() }) +
      tag('path', { d: 'M-9 34 H9 L12 48 Q12 54 4 54 H-6 Q-10 54 -9 46 Z', fill: '#ffffff' }),
  },
  arm: {
    box: [-12, -11, 24, 62],
    draw: () =>
      tag('path', { d: 'M-8 -2 Q0 -10 8 -2 L8 38 Q8 48 0 48 Q-8 48 -8 38 Z', fill: skin() }) +
      tag('path', { d: 'M-10 -2 Q0 -14 10 -2 L10 12 Q0 16 -10 12 Z', fill: '#f4f8ff' }),
  },
  /** The hand lies on the book that it holds. */
  hand: {
    box: [-10, 34, 20, 16],
    draw: () => tag('ellipse', { cy: 42, rx: 8, ry: 6.5, fill: skin() }),
  },
  torso: {
    box: [-30, -68, 60, 88],
    draw: () =>
      tag('rect', { x: -9, y: -66, width: 18, height: 14, fill: '#f0b39a' }) +
      tag('path', {
        d: 'M-22 -58 Q0 -48 22 -58 Q28 -30 26 0 H-26 Q-28 -30 -22 -58 Z',
        fill: fade(['#ffffff', '#dfe8f5']),
      }) +
      tag('path', { d: 'M-26 -4 H26 L27 14 Q14 18 0 12 Q-14 18 -27 14 Z', fill: '#7f94b5' }),
  },
  hair: {
    box: [-60, -114, 120, 66],
    draw: () =>
      tag('path', {
        d: 'M-56 -52 C-62 -94 -34 -112 0 -112 C34 -112 62 -94 56 -52 C50 -74 36 -86 0 -86 C-36 -86 -50 -74 -56 -52 Z',
        fill: fade(BLACK),
      }),
  },
  blink,
};

const BODY: Slot[] = [
  { name: 'armL', bone: 'armL', part: 'arm' },
  { name: 'legL', bone: 'legL', part: 'leg' },
  { name: 'legR', bone: 'legR', part: 'leg' },
  { name: 'torso', bone: 'body', part: 'torso' },
  { name: 'armR', bone: 'armR', part: 'arm' },
  { name: 'face', bone: 'head', part: 'changtai' },
  { name: 'handL', bone: 'armL', part: 'hand', layer: 'hands' },
  { name: 'handR', bone: 'armR', part: 'hand', layer: 'hands' },
];

/** The girl's hair when she wears no other: a fringe and two little plaits, which all other hair covers. */
const girlsHair: Record<string, Part> = {
  hair: {
    box: [-60, -120, 120, 84],
    draw: () =>
      tag('path', {
        d: 'M-55 -44 C-64 -90 -34 -115 0 -114 C34 -115 64 -90 55 -44 C52 -56 46 -67 33 -73 C18 -77 2 -77 -8 -85 C-18 -73 -39 -73 -46 -60 Z',
        fill: fade(BLACK),
      }),
  },
  plaits: {
    box: [-76, -42, 152, 50],
    draw: () =>
      [-1, 1]
        .map((side) =>
          tag('path', {
            d: 'M36 -40 C64 -38 74 -22 68 0 C64 6 60 2 57 -2 C52 -10 44 -18 36 -22 Z',
            fill: fade(BLACK),
            transform: `scale(${side} 1)`,
          }),
        )
        .join(''),
  },
};

const plaits: Slot = { name: 'plaits', bone: 'back', part: 'plaits', behind: true };

/** Trousers lie under the top, which lies under what hangs on it. */
const ORDER: Garment[] = ['kuzi', 'shangyi', 'shipin', 'xiezi', 'shoutao', 'toufa', 'maozi'];

const slotOf = (garment: Garment, i: number, name: string, part = name): Slot => {
  const bone = GARMENTS[garment][i];
  return { name, bone, layer: garment === 'shoutao' ? 'hands' : undefined, part, behind: bone === 'back' };
};

/** The slots of some suits from the skin outwards, and their parts; the hair may be that of others. */
function wardrobe(skeleton: RoleSkeleton, suits: readonly Suit[], hair = suits) {
  const parts: Record<string, Part> = {};
  const slots: Slot[] = [];
  const inSuit = (suit: Suit) => ({ suit, garments: clothes(STYLES[skeleton][suit]) });
  for (const garment of ORDER)
    for (const { suit, garments } of (garment === 'toufa' ? hair : suits).map(inSuit)) {
      const names = slotsOf(skeleton, suit, garment);
      garments[garment].forEach((part, i, pieces) => {
        // Left and right are the same piece.
        const name = names[pieces.indexOf(part)];
        parts[name] = part;
        slots.push(slotOf(garment, i, names[i], name));
      });
    }
  return { parts, slots };
}

const blinkAndHair: Slot[] = [
  { name: 'blink', bone: 'head', part: 'blink' },
  { name: 'hair', bone: 'head', part: 'hair' },
];

/** An open book from outside: a figure that holds it reads. */
const book: Part = {
  box: [-46, -28, 92, 54],
  draw: () =>
    tag('path', {
      d: 'M-39 -19 Q-19 -27 0 -20 Q19 -27 39 -19 V-10 H-39 Z',
      fill: '#fffaf0',
      stroke: '#e2c193',
    }) +
    [-1, 1]
      .map((side) =>
        tag('path', {
          d: `M0 -15 Q${side * 20} -23 ${side * 42} -17 V19 Q${side * 20} 15 0 23 Z`,
          fill: fade(['#b98cf7', '#7a48d8']),
          stroke: '#5f35b5',
          'stroke-width': 2.5,
          'stroke-linejoin': 'round',
        }),
      )
      .join('') +
    tag('path', { d: 'M0 -14 V22', stroke: '#ffd24d', 'stroke-width': 5, 'stroke-linecap': 'round' }) +
    emoji('star', 15, -1, 20),
};

/** What a reader holds: a book, out of which letters rise. */
const HELD = ['book', 'letter0', 'letter1', 'letter2'];

const heldParts: Record<string, Part> = {
  book,
  ...Object.fromEntries(
    ['A', 'B', 'C'].map((letter, i): [string, Part] => [
      `letter${i}`,
      text(letter, 30, ['#e0492f', '#2f7d19', '#175bb0'][i], '#fff', 'word'),
    ]),
  ),
};

const heldSlots = HELD.map((name): Slot => ({ name, bone: name, part: name }));

/** Any other move, with empty hands. */
const emptyHanded = (move: SkeletonAnimation): SkeletonAnimation => ({
  ...move,
  slots: { ...move.slots, ...Object.fromEntries(HELD.map((name) => [name, { alpha: [[0, 0]] }])) },
});

/** A role with all clothes and faces at once: the game empties the slots of those that are not worn. */
function role(skeleton: RoleSkeleton): Figure {
  const faces = faceParts(IRIS[skeleton]);
  const clothes = wardrobe(skeleton, [...SUITS]);
  const moods = Object.keys(faces).map((part, i) => ({ name: faceSlots(skeleton)[i], bone: 'head', part }));
  const isGirl = skeleton === 'nvhai01';
  const laughs = {
    ...cheer,
    slots: { ...cheer.slots, [moods[0].name]: { part: [[0, 'kaixin']] } },
  } satisfies SkeletonAnimation;
  return person({
    parts: { ...body, ...(isGirl ? girlsHair : {}), ...faces, ...clothes.parts, ...heldParts },
    slots: [...(isGirl ? [plaits] : []), ...BODY, ...moods, ...blinkAndHair, ...clothes.slots, ...heldSlots],
    animations: { Idle: emptyHanded(idle), Run: emptyHanded(run), Read: read, Cheer: emptyHanded(laughs) },
  });
}

/** The three roles with all their clothes, each piece in a slot of its own. */
export const roles = (): Record<string, Figure> =>
  Object.fromEntries((Object.keys(SKINS) as RoleSkeleton[]).map((skeleton) => [skeleton, role(skeleton)]));

/** A role dressed for good, as it is shown to choose from. */
function dressed(skeleton: RoleSkeleton, suit: Suit, hair = suit): Figure {
  const { changtai, kaixin } = faceParts(IRIS[skeleton]);
  const reading = readingFace(IRIS[skeleton]);
  const clothes = wardrobe(skeleton, [suit], [hair]);
  return person({
    size: 2.4,
    parts: {
      ...body,
      changtai,
      kaixin,
      reading,
      ...clothes.parts,
      ...heldParts,
    },
    slots: [...BODY, ...blinkAndHair, ...clothes.slots, ...heldSlots],
    animations: {
      idle: emptyHanded(idle),
      book: {
        ...read,
        slots: {
          ...read.slots,
          face: {
            part: [
              [0, 'reading'],
              [1700, 'kaixin'],
              [2800, 'reading'],
            ],
          },
        },
      },
    },
  });
}

/**
 * A role in the suit that all begin with, as it plays along in a game: calm, glad and dazed. It has all hair at once: the
 * game empties the slots of what the player doesn't wear.
 */
export function player(roleId: number, animations: Record<string, SkeletonAnimation>, size: number): Figure {
  const skeleton = (Object.keys(SKINS) as RoleSkeleton[]).find((name) => SKINS[name].role === roleId);
  if (!skeleton) throw new Error(`there is no role ${roleId}`);
  const { changtai, kaixin, gaoguai } = faceParts(IRIS[skeleton]);
  const clothes = wardrobe(skeleton, ['LQF'], SUITS);
  return person({
    size,
    parts: { ...body, changtai, kaixin, gaoguai, ...clothes.parts },
    slots: [...BODY, ...blinkAndHair, ...clothes.slots],
    animations,
  });
}

/** Somebody who is no role, built like them. What is worn besides lies on top, by the bone that carries it. */
export function villager(style: Style, iris: string, worn: Record<string, Part>): Figure {
  const pieces = clothes(style);
  const garments = ORDER.flatMap((garment) =>
    pieces[garment].map((part, i) => ({ part, slot: slotOf(garment, i, `${garment}${i}`) })),
  );
  return person({
    parts: {
      ...body,
      changtai: faceParts(iris).changtai,
      ...Object.fromEntries(garments.map(({ part, slot }) => [slot.name, part])),
      ...worn,
    },
    slots: [
      ...BODY,
      ...garments.map(({ slot }) => slot),
      ...Object.keys(worn).map((bone): Slot => ({ name: bone, bone, part: bone })),
    ],
    animations: { idle },
  });
}

/** The roles on the stage where a player chooses one. */
export const dressedRoles = (hair?: Suit): Record<string, Figure> => ({
  RWQB01: dressed('nvhai01', 'LQF', hair),
  RWQB02: dressed('nanhai01', 'LQF', hair),
  RWQB03: dressed('nanhai02', 'LQF', hair),
});
