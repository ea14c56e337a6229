import type { Description } from '../engine/layout/description';
import type { Side } from '../engine/node';
import { button } from './buttons';
import { title } from './text';

/**
 * Where a round picture and the name below it take taps: a child who misses the one may hit the other. `beside`: how far
 * a name stands out, at most half of what lies between neighbours.
 */
export const withName = (picture: number, name: number, beside = 12) => ({
  x: -beside,
  y: 0,
  width: picture + 2 * beside,
  height: picture + name,
});

/** How large the round ways to other screens are. */
export const ENTRY = 88;

/** A round picture of the hub with its name below; badges sit on its upper right. */
export const entry = <const V extends string, const B extends readonly Description[]>(
  name: V,
  picture: string,
  caption: string,
  at: { x: number; y: number; handFrom?: Side },
  ...badges: B
) =>
  button(
    `img/mainview/${picture}.png`,
    { var: name, width: ENTRY, height: ENTRY, hitArea: withName(ENTRY, 20), ...at },
    title({ text: caption, x: ENTRY / 2, y: ENTRY + 4, size: 25, edge: '#8a4f1d' }),
    ...badges,
  );

const SIGN = 76;

/** A smaller round way over land and sea; its name may take two lines. */
export const sign = <const V extends string>(
  name: V,
  {
    skin,
    text,
    edge,
    size = 23,
    ...at
  }: { skin: string; text: string; edge: string; size?: number; x: number; y: number },
) =>
  button(
    skin,
    { var: name, hitArea: withName(SIGN, 54, 16), ...at },
    title({ text, x: SIGN / 2, y: SIGN - 2, anchorY: 0, size, leading: -1, align: 'center', edge }),
  );
