import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { isSeen } from '../../engine/place';
import { startPlayer } from '../../engine/players';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';

type Spot = readonly [x: number, y: number];

/** Sails, drifts or flies from one place to another, again and again. At first it has `part` of the way behind it. */
export interface Traveller {
  skin: string;
  width: number;
  from: Spot;
  to: Spot;
  seconds: number;
  part: number;
  /** What swings on the way, and how fast. */
  swing?: { to: Partial<Record<'rotation' | 'scaleY' | 'y', number>>; ms: number };
}

export const ROCKING = { to: { rotation: 5 }, ms: 1300 };
const FLAPPING = { to: { scaleY: 0.35 }, ms: 190 };
export const sail = { skin: 'sailboat', width: 96, swing: ROCKING };
export const cloud = { skin: 'cloud', width: 260 };
export const gull = { skin: 'gull', width: 60, swing: FLAPPING };

/** An animal and the middle of its foot. */
export type Animal = readonly [skin: string, x: number, y: number, width: number];

/** Height to width of pictures that aren't square. */
const FLAT: Record<string, number> = { gull: 0.6 };

const picture = (skin: string, width: number) =>
  assign(new Image(), {
    skin: `img/mainview/${skin}.png`,
    width,
    height: width * (FLAT[skin] ?? 1),
    anchorX: 0.5,
  });

/** The place of the node depends on the time alone, so that the node rests while nobody sees it. */
function animate(node: GameNode, place: (now: number) => void) {
  startPlayer({ node, move() {}, catchUp: () => isSeen(node.display) && place(clock.now()) });
}

/** Swings between what it is now and these values, without end. */
export function swing(node: GameNode, to: Partial<GameNode>, ms: number) {
  const ends = Object.entries(to).map(([name, end]) => [name, node[name as keyof GameNode], end]);
  animate(node, (now) => {
    const part = (1 - Math.cos((Math.PI * now) / ms)) / 2;
    for (const [name, start, end] of ends as [string, number, number][])
      Object.assign(node, { [name]: start + (end - start) * part });
  });
}

export function travel(layer: GameNode, { skin, width, from, to, seconds, part, swing: way }: Traveller) {
  const carrier = layer.addChild(new Image());
  const shown = carrier.addChild(picture(skin, width));
  shown.anchorY = 0.8;
  if (from[0] < to[0] && skin !== 'cloud') carrier.scaleX = -1;
  const start = clock.now();
  animate(carrier, (now) => {
    const behind = (part + (now - start) / 1000 / seconds) % 1;
    carrier.x = from[0] + (to[0] - from[0]) * behind;
    carrier.y = from[1] + (to[1] - from[1]) * behind;
  });
  if (way) swing(shown, way.to, way.ms);
}

/** The animal hops now and then, and higher when it is tapped. */
export function settle(layer: GameNode, [skin, x, y, width]: Animal, i: number) {
  const animal = layer.addChild(picture(skin, width));
  assign(animal, { x, y, anchorY: 1 });
  const hop = (height: number, delay = 0) =>
    tween(animal, { y: y - height }, 160, {
      delay,
      ease: 'quadOut',
      done: () => tween(animal, { y }, 420, { ease: 'bounceOut', done: rest }),
    });
  const rest = () => hop(14, 1800 + ((i * 977) % 2600));
  rest();
  animal.on('click', () => hop(54), animal);
}
