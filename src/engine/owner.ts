/**
 * Everything that goes on by itself (a timer, a tween, a handler, a load) names an owner and dies with it.
 * An owner is any object; nodes release themselves when they are destroyed.
 */
export type Owner = object;

const releasers: ((owner: Owner) => void)[] = [];

/** Called once by each part of the engine that keeps things for owners. */
export function onRelease(drop: (owner: Owner) => void) {
  releasers.push(drop);
}

/** Ends all that belongs to this owner. Harmless for an owner of nothing. */
export function release(owner: Owner) {
  for (const drop of releasers) drop(owner);
}

/** True for a destroyed node: nothing new begins for it. */
export const isDead = (owner: Owner) => (owner as { destroyed?: boolean }).destroyed === true;
