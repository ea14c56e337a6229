import type { Description } from '../engine/layout/description';
import { button } from './buttons';
import { title } from './text';

/** How large the round ways to other screens are. */
export const ENTRY = 88;

/**
 * Picture and name together: a child who misses the picture may hit the name. Neighbours stand at least this far apart.
 */
const HIT_AREA = { x: -12, y: 0, width: ENTRY + 24, height: ENTRY + 20 };

/** A round picture of the hub with its name below; badges sit on its upper right. */
export const entry = <const V extends string, const B extends readonly Description[]>(
  name: V,
  picture: string,
  caption: string,
  at: { x: number; y: number },
  ...badges: B
) =>
  button(
    `img/mainview/${picture}.png`,
    { var: name, width: ENTRY, height: ENTRY, hitArea: HIT_AREA, ...at },
    title({ text: caption, x: ENTRY / 2, y: ENTRY + 4, size: 22, edge: '#8a4f1d' }),
    ...badges,
  );
