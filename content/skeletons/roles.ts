/*
 * Assembles one skeleton figure for each role in SKINS, with the clothes of all its suits in it at
 * once. STYLES describes how a suit looks on a role; clothes() turns such a description into lists
 * of parts by garment, and faceParts() supplies the heads with their moods. role() gathers these
 * and the shared body into one table of parts, and lists beside it the slots that hang them on
 * bones. Slots refer to parts by key, so a part has to be in the table under the very name that
 * its slot carries.
 */
import { GARMENTS, type Garment, type RoleSkeleton, SKINS, type Suit } from '../../src/core/tables/dressData';
import { fade, tag } from '../art/drawing';
import { clothes, type Style } from './clothes';
import { shadow } from './drawings';
import type { Figure, Part } from './figure';
import { blink, faceParts, skin } from './kidFaces';
import { person, type Slot } from './rigs/person';

/**
 * Each pair runs from the light to the full colour, as Colors in clothes.ts has it. A pair may
 * serve hair, cloth and metal alike: GOLD colours hair, shoes and gloves of one suit.
 */
const BLACK: [string, string] = ['#5a4a5c', '#2b2230'];
const BROWN: [string, string] = ['#a8683f', '#6b3a22'];
const GOLD: [string, string] = ['#fff0a8', '#ffb62e'];
const WHITE: [string, string] = ['#ffffff', '#d5e0f0'];
const STEEL: [string, string] = ['#f4f8fd', '#9fb2ca'];

/**
 * The nested records make the type checker ask for a style for each role in each suit. The suit
 * keys are more than labels: role() puts them at the front of slot names, so renaming one renames
 * the slots of that suit.
 */
const STYLES: Record<RoleSkeleton, Record<Suit, Style>> = {
  nanhai02: {
    LQF: {
      hair: { color: BLACK, front: 'messy', back: 'short' },
      top: ['#8fdcff', '#2f8df0'],
      trim: '#ffd23a',
      sign: 'high-voltage',
      trousers: ['#6a7896', '#39445c'],
      shoes: ['#ffc06a', '#f2802a'],
      gloves: ['#ffe08a', '#f5a623'],
      hat: 'goggles',
      ornament: { pic: 'compass', size: 22, x: 17, y: -2 },
    },
    ZS: {
      hair: { color: GOLD, front: 'spiky', back: 'short' },
      top: WHITE,
      trim: '#ffb62e',
      sign: 'high-voltage',
      long: true,
      trousers: WHITE,
      shoes: GOLD,
      gloves: GOLD,
      hat: 'laurel',
      ornament: { pic: 'sports-medal', size: 26, x: 0, y: -6 },
    },
    MFS: {
      hair: { color: ['#8f9cff', '#4a52c4'], front: 'messy', back: 'long' },
      top: ['#8a7cf0', '#4a3ab0'],
      trim: '#ffd76a',
      sign: 'crescent-moon',
      long: true,
      trousers: ['#5a4ab0', '#382c80'],
      shoes: ['#8a7cf0', '#4a3ab0'],
      gloves: ['#c9bfff', '#8a7cf0'],
      hat: 'wizard',
      ornament: { pic: 'crystal-ball', size: 24, x: 18, y: -2 },
    },
    SDQS: {
      hair: { color: BROWN, front: 'messy', back: 'short' },
      top: STEEL,
      trim: '#4a78b8',
      sign: 'shield',
      trousers: ['#7f94b5', '#4d6080'],
      shoes: STEEL,
      gloves: STEEL,
      hat: 'helmet',
      ornament: { pic: 'dagger', size: 28, x: 20, y: 2 },
    },
  },
  nvhai01: {
    LQF: {
      hair: { color: BLACK, front: 'parted', back: 'pigtails' },
      top: ['#ffb8d2', '#f2558e'],
      trim: '#fff2f8',
      sign: 'cherry-blossom',
      skirt: true,
      trousers: ['#ff9fc0', '#e03f7c'],
      shoes: ['#b79bff', '#7a52e0'],
      gloves: ['#ffffff', '#ffd3e4'],
      hat: 'bow',
      ornament: { pic: 'teddy-bear', size: 24, x: 18, y: -4 },
    },
    ZS: {
      hair: { color: GOLD, front: 'parted', back: 'long' },
      top: WHITE,
      trim: '#ffb62e',
      sign: 'cherry-blossom',
      skirt: true,
      long: true,
      trousers: WHITE,
      shoes: GOLD,
      gloves: GOLD,
      hat: 'laurel',
      ornament: { pic: 'gem-stone', size: 24, x: 0, y: -4 },
    },
    MFS: {
      hair: { color: ['#ffb3e0', '#c95fb0'], front: 'parted', back: 'pigtails' },
      top: ['#c99bff', '#8a4fd6'],
      trim: '#ffd76a',
      sign: 'glowing-star',
      skirt: true,
      long: true,
      trousers: ['#b58cf5', '#6a3fc4'],
      shoes: ['#ff9fd0', '#d64f9c'],
      gloves: ['#ffe0f2', '#ff9fd0'],
      hat: 'wizard',
      ornament: { pic: 'crystal-ball', size: 24, x: 18, y: -2 },
    },
    SDQS: {
      hair: { color: BROWN, front: 'parted', back: 'long' },
      top: STEEL,
      trim: '#d6588c',
      sign: 'heart-suit',
      skirt: true,
      trousers: ['#ff9fb8', '#d6406c'],
      shoes: STEEL,
      gloves: STEEL,
      hat: 'helmet',
      ornament: { pic: 'dagger', size: 28, x: 20, y: 2 },
    },
  },
  nanhai01: {
    LQF: {
      hair: { color: BROWN, front: 'spiky', back: 'short' },
      top: ['#b8f07a', '#4fb332'],
      trim: '#fff6c0',
      sign: 'dragon-face',
      trousers: ['#edc080', '#b97f35'],
      shoes: ['#ff9a7a', '#e0492f'],
      gloves: ['#ffd9a0', '#e0962f'],
      hat: 'cap',
      ornament: { pic: 'magnifying-glass-tilted-left', size: 24, x: 18, y: -2 },
    },
    ZS: {
      hair: { color: ['#bdeaff', '#5fb4ef'], front: 'spiky', back: 'short' },
      top: WHITE,
      trim: '#ffb62e',
      sign: 'dragon-face',
      long: true,
      trousers: WHITE,
      shoes: GOLD,
      gloves: GOLD,
      hat: 'laurel',
      ornament: { pic: 'droplet', size: 24, x: 0, y: -4 },
    },
    MFS: {
      hair: { color: ['#8fe8d0', '#2f9c94'], front: 'messy', back: 'short' },
      top: ['#5fcfc0', '#1f7f8a'],
      trim: '#ffd76a',
      sign: 'snowflake',
      long: true,
      trousers: ['#3f9c9c', '#1f5f70'],
      shoes: ['#5fcfc0', '#1f7f8a'],
      gloves: ['#c9fff2', '#5fcfc0'],
      hat: 'wizard',
      ornament: { pic: 'crystal-ball', size: 24, x: 18, y: -2 },
    },
    SDQS: {
      hair: { color: BLACK, front: 'messy', back: 'short' },
      top: STEEL,
      trim: '#3f8f4a',
      sign: 'shield',
      trousers: ['#8fae8a', '#4f7052'],
      shoes: STEEL,
      gloves: STEEL,
      hat: 'helmet',
      ornament: { pic: 'dagger', size: 28, x: 20, y: 2 },
    },
  },
};

/**
 * Eyes belong to the role and not to the suit, so a change of clothes leaves them as they are.
 */
const IRIS: Record<RoleSkeleton, string> = { nanhai01: '#5fbf4a', nanhai02: '#4f9cf0', nvhai01: '#e05fa8' };

/** Under all clothes: a shirt, shorts and socks, and short hair. */
const body: Record<string, Part> = {
  shadow: shadow(112, 22),
  leg: {
    box: [-14, -6, 28, 64],
    // Drawn down from the hip at 0, with the sock over the skin. The sock reaches further to the
    // right (12) than to the left (-10), and as the bone legL is mirrored, this one drawing gives
    // two feet that point outwards.
    draw: () =>
      tag('path', { d: 'M-10 -4 H10 L9 46 Q9 54 0 54 Q-9 54 -9 46 Z', fill: skin() }) +
      tag('path', { d: 'M-9 34 H9 L12 48 Q12 54 4 54 H-6 Q-10 54 -9 46 Z', fill: '#ffffff' }),
  },
  arm: {
    box: [-12, -11, 24, 62],
    // The shoulder is at 0 and the hand ends at 48, so the bone `held`, 41 down the arm, lies
    // within the hand. The white shirt sleeve comes second to cover the top of the skin.
    draw: () =>
      tag('path', { d: 'M-8 -2 Q0 -10 8 -2 L8 38 Q8 48 0 48 Q-8 48 -8 38 Z', fill: skin() }) +
      tag('path', { d: 'M-10 -2 Q0 -14 10 -2 L10 12 Q0 16 -10 12 Z', fill: '#f4f8ff' }),
  },
  torso: {
    box: [-30, -66, 60, 84],
    // The neck goes first, and the shirt covers its lower end. It starts at -66, while the head
    // hangs at -60, so 6 units of it stay hidden behind the chin and no gap opens when the head
    // tilts.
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
    // In the coordinates of the head, whose chin is at 0. The lower edge rises to -86 in the
    // middle, which leaves forehead and eyes free.
    draw: () =>
      tag('path', {
        d: 'M-56 -52 C-62 -94 -34 -112 0 -112 C34 -112 62 -94 56 -52 C50 -74 36 -86 0 -86 C-36 -86 -50 -74 -56 -52 Z',
        fill: fade(BLACK),
      }),
  },
  blink,
};

/**
 * Arm and leg are each used by two slots. The part `changtai` is not in `body` but comes from
 * faceParts(), so this list needs the merged table that role() makes.
 */
const BODY: Slot[] = [
  { name: 'armL', bone: 'armL', part: 'arm' },
  { name: 'legL', bone: 'legL', part: 'leg' },
  { name: 'legR', bone: 'legR', part: 'leg' },
  { name: 'torso', bone: 'body', part: 'torso' },
  { name: 'armR', bone: 'armR', part: 'arm' },
  { name: 'face', bone: 'head', part: 'changtai' },
];

/** Trousers lie under the top, which lies under what hangs on it. */
const ORDER: Garment[] = ['kuzi', 'shangyi', 'shipin', 'xiezi', 'shoutao', 'toufa', 'maozi'];

/**
 * Collects parts and slots for one role. The order in which slots are pushed matters, since it
 * runs from the skin outwards.
 */
function role(skeleton: RoleSkeleton): Figure {
  // `skin` gets another name here because the imported colour function already has that one.
  const { skin: name, face } = SKINS[skeleton];
  // The keys of this record are the moods, and they serve twice: as part names in the table and as
  // endings of the slot names below.
  const faces = faceParts(IRIS[skeleton]);
  const parts: Record<string, Part> = { ...body, ...faces };
  const worn: Slot[] = Object.keys(faces).map((mood) => ({
    name: `${face}_${mood}`,
    bone: 'head',
    part: mood,
  }));
  // After the moods, so that the closed lids lie over any of them, and before the garments, so
  // that fringes and hats cover the plain hair.
  worn.push({ name: 'blink', bone: 'head', part: 'blink' }, { name: 'hair', bone: 'head', part: 'hair' });
  // clothes() runs once per suit, and the loops below must go on using these same objects, because
  // parts are told apart by identity.
  const suits = Object.entries(STYLES[skeleton]).map(([suit, style]) => ({ suit, all: clothes(style) }));
  // Maps a part to the slot that first used it. The two sleeves of a suit are one object: piece 1
  // of `shangyi` stores it under its own slot name, and piece 2 gets a slot that points back to
  // that name. Equal looks in two suits are still two parts, as each call of clothes() builds new
  // ones.
  const known = new Map<Part, string>();
  for (const garment of ORDER)
    for (const { suit, all } of suits)
      all[garment].forEach((part, i) => {
        // For example, the left-out middle being the name from SKINS, the first trousers piece of
        // LQF starts with `LQF_` and ends with `_kuzi_0`.
        const slot = `${suit}_${name}_${garment}_${i}`;
        if (!known.has(part)) {
          known.set(part, slot);
          parts[slot] = part;
        }
        // Bones are found by position: piece i of a garment hangs on bone i of its GARMENTS entry,
        // so both lists must keep the same order and length. What hangs on `back` is marked as
        // behind, which keeps long hair under the body instead of over the face.
        const bone = GARMENTS[garment][i];
        worn.push({ name: slot, bone, part: known.get(part) as string, behind: bone === 'back' });
      });
  return person(parts, BODY, worn);
}

/** The three roles with all their clothes, each piece in a slot of its own. */
export const roles = (): Record<string, Figure> =>
  Object.fromEntries((Object.keys(SKINS) as RoleSkeleton[]).map((skeleton) => [skeleton, role(skeleton)]));
