/*
 * Draws a scene as one half-size picture: the place first, then the cast, then the things of the
 * first step that shows some, so that later ones lie on top.
 */
import { type Drawing, drawing, group } from '../../art/drawing';
import { pet } from '../../art/story/cast';
import type { Role, Thing } from '../Film';
import { GROUND, HIGH, place, WIDE } from '../places';
import { drawThing } from '../things';
import type { Scene } from './Scene';

const SMALL = 0.5;

/** What a scene is known by: everybody in it, and what appears first. */
export function stillOf({ place: where, cast = {}, script }: Scene): Drawing {
  const things = Object.values(script.find(({ shows }) => shows)?.shows ?? {});
  const shown = [place(where).body, ...Object.values(cast).map(actor), ...things.map(thingOnStage)];
  return drawing(WIDE * SMALL, HIGH * SMALL, group({ scale: SMALL }, ...shown));
}

const actor = (role: Role) =>
  'pet' in role
    ? pet(role.pet, role.x, role.y ?? GROUND, { scale: role.size, flip: role.looks === 'left' })
    : '';

/**
 * A thing's x and y are its centre, but its drawing begins at the top left: 120 wide at 560 starts
 * at 500.
 */
function thingOnStage(thing: Thing) {
  const { width, height, body } = drawThing(thing);
  return group({ x: thing.x - width / 2, y: thing.y - height / 2 }, body);
}
