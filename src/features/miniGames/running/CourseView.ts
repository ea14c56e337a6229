import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import { randomInt } from '../../../engine/random';
import { tween } from '../../../engine/time/tween';
import type { Thing } from './course';
import { Opening } from './Opening';
import { ABOVE, FOLDER, LEFT, RIGHT } from './RunningGameViewUI';
import { LANES } from './Track';

/** Blocks that stand in the way, and how they burst when the player runs into them. */
const BLOCKS = [
  ['jinji', 'ani1'],
  ['xiaofang', 'ani2'],
  ['zhadan', 'ani3'],
];
const GROUND = 202;
const FAR = 5000;
/** Nothing on the course is wider than this. */
const WIDEST = 300;
/** The frame of a door begins before its opening, and is so high. */
const FRAME = 16;
const HIGH = 206;

/** Shows a course. The view is built while the player still reads the question, and then only moves. */
export class CourseView {
  private readonly shown = new Map<Thing, GameNode>();
  private readonly openings = new Map<Thing, Opening[]>();
  private readonly bursts = new Map<Thing, string>();
  /** Coins and the star, which bob, with the height about which they do. */
  private floating: { node: GameNode; y: number }[] = [];

  /** `back` is behind the player, `front` before them. */
  constructor(
    private readonly back: GameNode,
    private readonly front: GameNode,
  ) {}

  build(things: Thing[]) {
    this.clear();
    for (const thing of things) this.add(thing);
  }

  clear() {
    this.back.destroyChildren();
    this.front.destroyChildren();
    this.shown.clear();
    this.openings.clear();
    this.bursts.clear();
    this.floating = [];
  }

  private add(thing: Thing) {
    const { kind, x, lane } = thing;
    const ground = LANES[lane].top + GROUND;
    if (kind === 'door') return this.addDoor(thing);
    if (kind === 'wall') return this.addWall(thing);
    if (kind === 'block') {
      const [look, burst] = BLOCKS[randomInt(0, BLOCKS.length - 1)];
      this.bursts.set(thing, burst);
      return this.picture(thing, `${FOLDER}/${look}.png`, { x: x - 24, y: ground + 6, anchorY: 1 });
    }
    const skin = kind === 'coin' ? `${FOLDER}/Coin.png` : 'img/common/star.png';
    const place = { x, y: ground - 74, anchorX: 0.5, anchorY: 0.5 };
    const node = this.picture(thing, skin, place);
    if (kind === 'star') assign(node, { width: 110, height: 110 });
    this.floating.push({ node, y: place.y });
  }

  private picture(
    thing: Thing,
    skin: string,
    place: { x: number; y: number; anchorX?: number; anchorY?: number },
  ) {
    const node = assign(this.back.addChild(new Image()), { ...place, skin });
    this.shown.set(thing, node);
    return node;
  }

  private addWall(wall: Thing) {
    this.picture(wall, `${FOLDER}/end.png`, { x: wall.x - 50 - FRAME, y: ABOVE });
    const place = { x: wall.x - FRAME, y: LANES[wall.lane].top + GROUND - HIGH };
    assign(this.front.addChild(new Image()), { ...place, skin: `${FOLDER}/frame.png` });
  }

  private addDoor(door: Thing) {
    const openings = LANES.map(({ top }, lane) => {
      const place = { x: door.x - FRAME, y: top + GROUND - HIGH };
      assign(this.back.addChild(new Image()), { ...place, skin: `${FOLDER}/passage.png` });
      return assign(this.front.addChild(new Opening(door.labels?.[lane] ?? '')), place);
    });
    this.openings.set(door, openings);
  }

  /** `x` is where the course begins now, if it can be seen. */
  show(x: number, way: number) {
    this.back.x = this.front.x = Math.min(x, FAR);
    for (const node of [...this.back.children, ...this.front.children])
      node.visible = x + node.x > LEFT - WIDEST && x + node.x < RIGHT;
    for (const [i, { node, y }] of this.floating.entries()) node.y = y + 9 * Math.sin(way / 34 + i * 0.8);
  }

  /** One way through a door: by default the right one. */
  opening(door: Thing, lane = door.lane) {
    return this.openings.get(door)?.[lane];
  }

  /** How a block bursts. */
  effectOf(block: Thing) {
    return this.bursts.get(block);
  }

  /** A coin leaps up, turns round and is gone. */
  collect(coin: Thing) {
    const node = this.take(coin);
    if (!node) return;
    const shrink = () => tween(node, { scaleX: 0, scaleY: 0 }, 100, { done: () => node.destroy() });
    tween(node, { y: node.y - 150, scaleX: -1 }, 200, { ease: 'quadOut', done: shrink });
  }

  /** The thing no longer bobs. */
  take(thing: Thing) {
    const node = this.shown.get(thing);
    this.floating = this.floating.filter((other) => other.node !== node);
    return node;
  }
}
