/**
 * The clothes of the roles as their skeletons know them: a slot for each piece that moves by itself. The figures are
 * made after this table, and the wardrobe names its slots.
 */
export const GARMENTS = {
  toufa: ['back', 'head'],
  shangyi: ['body', 'armL', 'armR'],
  kuzi: ['body', 'legL', 'legR'],
  xiezi: ['legL', 'legR'],
  shoutao: ['armL', 'armR'],
  maozi: ['head'],
  shipin: ['held'],
} as const;
export type Garment = keyof typeof GARMENTS;

/** Each role's skeleton, and how its slots are named after it. */
export const SKINS = {
  nanhai01: { role: 103, skin: 'nan01', face: 'NanHai01' },
  nanhai02: { role: 101, skin: 'nan02', face: 'NanHai02' },
  nvhai01: { role: 102, skin: 'nv', face: 'NvHai' },
} as const;
export type RoleSkeleton = keyof typeof SKINS;

export const SUITS = ['LQF', 'ZS', 'MFS', 'SDQS', 'STZB', 'XHJL', 'HY', 'JY'] as const;
export type Suit = (typeof SUITS)[number];

const MOODS = ['changtai', 'gaoguai', 'kaixin', 'lengku', 'shangxin', 'shengqi'];

/** The slots that show a garment of a suit. */
export const slotsOf = (skeleton: RoleSkeleton, suit: Suit, garment: Garment) =>
  GARMENTS[garment].map((_, i) => `${suit}_${SKINS[skeleton].skin}_${garment}_${i}`);

export const faceSlots = (skeleton: RoleSkeleton) => MOODS.map((mood) => `${SKINS[skeleton].face}_${mood}`);

/** Skeleton -> group -> all slots that are emptied when they are not worn. */
export const dressData: Record<string, Record<string, string[]>> = Object.fromEntries(
  (Object.keys(SKINS) as RoleSkeleton[]).map((skeleton) => [
    skeleton,
    {
      ...Object.fromEntries(
        SUITS.map((suit) => [
          suit,
          (Object.keys(GARMENTS) as Garment[]).flatMap((garment) => slotsOf(skeleton, suit, garment)),
        ]),
      ),
      [skeleton === 'nanhai02' ? 'BIAOQIANG' : 'BIAOQING']: faceSlots(skeleton),
    },
  ]),
);
