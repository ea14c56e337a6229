import type { RoleId } from './RoleViewUI';

/** The roles stand in a ring; from left to right when the second one is in front. */
const RING: readonly RoleId[] = [102, 103, 101];

/** The roles at the left, in front and at the right when this one has come to the front. */
export function ringAround(front: RoleId): RoleId[] {
  const place = RING.indexOf(front);
  return [-1, 0, 1].map((step) => RING[(place + step + RING.length) % RING.length]);
}
