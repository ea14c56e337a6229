import { keys } from '../../src/engine/keys';
import type { GameNode } from '../../src/engine/node';
import type { Place } from '../../src/engine/place';
import { fingers } from '../../src/engine/pointer';
import { clock } from '../../src/engine/time/clock';

const center = (at: GameNode | Place): Place =>
  'toStage' in at ? at.toStage(at.width / 2, at.height / 2) : at;

let time = 0;

/** What a player does, through the same hit test as a real finger. A node means its middle. No press is in a hurry. */
export function press(at: GameNode | Place, id = 0, sinceLast = 1000) {
  time = Math.max(time + sinceLast, clock.now());
  fingers.press(center(at).x, center(at).y, id, time);
}
export const move = (at: GameNode | Place, id = 0) => fingers.move(center(at).x, center(at).y, id);
export const lift = (at: GameNode | Place, id = 0) => fingers.release(center(at).x, center(at).y, id);

export function tap(at: GameNode | Place, sinceLast?: number) {
  press(at, 0, sinceLast);
  lift(at);
}

export function key(keyCode: number, char = '', repeat = false) {
  keys.press({ keyCode, char, repeat });
  keys.release({ keyCode, char, repeat });
}

const ENTER = 13;

/** The keys of these signs, one after the other; "#" is the enter key. */
export function type(signs: string) {
  for (const sign of signs) key(sign === '#' ? ENTER : 0, sign === '#' ? '' : sign);
}
