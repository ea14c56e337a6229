import { type Body, Box, MouseJoint, World } from 'planck';
import type { GameNode } from './node';
import type { Owner } from './owner';
import type { Box as Area, Place } from './place';
import { clock } from './time/clock';

/** The library reckons in metres, and best with things of about that size. */
const METRE = 80;
const GRAVITY = { x: 0, y: 18 };
/** So thick that nothing is ever pushed through. */
const WALL = 800;
const MATTER = { density: 1, friction: 0.35, restitution: 0.4 };
const DEGREES = 180 / Math.PI;
/** How strongly things turn upright, and how much that is slowed down. */
const RIGHTING = { pull: 170, drag: 6 };
/** Things that lean less than this, in radians, may come to rest. */
const UPRIGHT = 0.25;

interface Thing {
  body: Body;
  hand?: MouseJoint;
}

const metres = ({ x, y }: Place) => ({ x: x / METRE, y: y / METRE });

/**
 * Lets nodes of one parent fall, tumble over each other, and be pulled about. Their pivots have to be their middles.
 * Only a screen that imports this file loads the library behind it.
 */
export class Physics {
  private readonly world = new World({ gravity: GRAVITY });
  private readonly ground = this.world.createBody();
  private walls?: Body;
  private readonly things = new Map<GameNode, Thing>();

  constructor(owner: Owner) {
    clock.everyFrames(1, () => this.step(), owner);
  }

  /** Puts walls around this part of the parent, and brings back inside the nodes that would be shut out. */
  enclose({ x, y, width, height }: Area) {
    if (this.walls) this.world.destroyBody(this.walls);
    const walls = this.world.createBody();
    this.walls = walls;
    const wall = (middleX: number, middleY: number, wide: number, high: number) =>
      walls.createFixture({
        shape: new Box(wide / 2 / METRE, high / 2 / METRE, metres({ x: middleX, y: middleY })),
        ...MATTER,
      });
    const [middleX, middleY] = [x + width / 2, y + height / 2];
    for (const side of [x - WALL / 2, x + width + WALL / 2]) wall(side, middleY, WALL, height + 2 * WALL);
    for (const side of [y - WALL / 2, y + height + WALL / 2]) wall(middleX, side, width + 2 * WALL, WALL);
    for (const [node, { body }] of this.things) {
      const inside = (at: number, from: number, length: number, size: number) =>
        Math.min(Math.max(at, from + size / 2), from + length - size / 2);
      const place = { x: inside(node.x, x, width, node.width), y: inside(node.y, y, height, node.height) };
      body.setPosition(metres(place));
      body.setAwake(true);
    }
  }

  /** From now on the node falls. */
  add(node: GameNode) {
    const body = this.world.createBody({
      type: 'dynamic',
      position: metres(node),
      angle: node.rotation / DEGREES,
    });
    body.createFixture({ shape: new Box(node.width / 2 / METRE, node.height / 2 / METRE), ...MATTER });
    this.things.set(node, { body });
  }

  /** The node no longer falls, and stays where it is. */
  remove(node: GameNode) {
    const thing = this.things.get(node);
    if (thing) this.world.destroyBody(thing.body);
    this.things.delete(node);
  }

  /** Throws the node: so many units, and degrees, a second. */
  push(node: GameNode, speed: Place, spin = 0) {
    const body = this.things.get(node)?.body;
    body?.setLinearVelocity(metres(speed));
    body?.setAngularVelocity(spin / DEGREES);
  }

  /** Draws the node's middle to this place, upright; other nodes are still in its way. */
  pull(node: GameNode, to: Place) {
    const thing = this.things.get(node);
    if (!thing) return;
    const { body } = thing;
    if (!thing.hand) {
      body.setAngle(0);
      body.setFixedRotation(true);
      const strength = { maxForce: 1000 * body.getMass(), frequencyHz: 8, dampingRatio: 0.9 };
      const hand = new MouseJoint(strength, this.ground, body, body.getPosition());
      thing.hand = this.world.createJoint(hand) ?? undefined;
    }
    thing.hand?.setTarget(metres(to));
  }

  letGo(node: GameNode) {
    const thing = this.things.get(node);
    if (!thing?.hand) return;
    this.world.destroyJoint(thing.hand);
    thing.hand = undefined;
    thing.body.setFixedRotation(false);
  }

  /** Turns a tumbling node upright again, so that the text on it can be read. */
  private rightUp(body: Body) {
    const angle = Math.atan2(Math.sin(body.getAngle()), Math.cos(body.getAngle()));
    if (Math.abs(angle) < UPRIGHT) return;
    const turn = -RIGHTING.pull * angle - RIGHTING.drag * body.getAngularVelocity();
    body.applyTorque(turn * body.getInertia(), true);
  }

  private step() {
    for (const { body } of this.things.values()) this.rightUp(body);
    this.world.step(clock.frameLength / 1000);
    for (const [node, { body }] of this.things) {
      if (!body.isAwake()) continue;
      const { x, y } = body.getPosition();
      node.x = x * METRE;
      node.y = y * METRE;
      node.rotation = body.getAngle() * DEGREES;
    }
  }
}
