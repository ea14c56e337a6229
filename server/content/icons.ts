import type { Look } from '../../content/art/emoji';

type Icon = [emoji: string, look?: Look];

/** Props by id. Ids asked for as "41_new" stand under 41. */
const props: Record<string, Icon> = {
  10: ['ring'],
  30: ['bucket'],
  31: ['pick'],
  32: ['identification-card'],
  41: ['gem-stone', { hue: 60, light: 0.8 }],
  42: ['gem-stone', { hue: 65 }],
  43: ['gem-stone', { hue: 75 }],
  44: ['gem-stone', { hue: 90 }],
  45: ['gem-stone', { hue: 120 }],
  101: ['magnifying-glass-tilted-left'],
  102: ['test-tube'],
  103: ['joker'],
  104: ['egg', { hue: 10, light: 1.1 }],
  110: ['chocolate-bar'],
  111: ['steaming-bowl'],
  112: ['glass-of-milk'],
  2001: ['dango'],
  2002: ['soft-ice-cream'],
  2003: ['meat-on-bone'],
  2004: ['curry-rice'],
  2005: ['poultry-leg'],
};

/** The icon of a thing to hold or to use. Things to wear, to live in or to show have pictures of their own. */
export const propIcon = (id: string): Icon | undefined => props[id.replace(/_new$/, '')];
