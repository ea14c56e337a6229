import type { GameNode } from './node';
import { type Box, inside, type Place } from './place';
import { stage } from './stage';
import { clock } from './time/clock';

/** What handlers of `click`, `down`, `up`, `move`, `over`, `out` and `wheel` get. Places are the stage's. */
export class PointerEvent {
  /** The node whose handler runs now. */
  current: GameNode;
  stopped = false;

  constructor(
    /** The deepest node that takes input. */
    readonly target: GameNode,
    readonly x: number,
    readonly y: number,
    /** Tells fingers apart. */
    readonly id: number,
    /** Turned up (positive, zooms in) or down; only for `wheel`. */
    readonly delta = 0,
  ) {
    this.current = target;
  }

  /** Keeps the event from the nodes above. */
  stop() {
    this.stopped = true;
  }
}

/** A finger may move this far and still tap, in the units of what it would move. */
export const TAP = 8;

/** Nobody sees what has come under the finger, and taps on it, in fewer milliseconds. */
const SEEN_AFTER = 400;
/** An impatient finger taps again in fewer milliseconds, this close to where it was, as a part of the stage's height: dense screens have more pixels under it. */
const IMPATIENT = { ms: 350, distance: 0.05 };

interface Press extends Place {
  target: GameNode;
  time: number;
  /** The press became something else: a scrolled list, a dragged node, a swipe. */
  claimed: boolean;
}

interface Drag {
  node: GameNode;
  /** Where the finger and the node were at first, in the parent's units. */
  from: Place;
  start: Place;
  area?: Box;
}

const presses = new Map<number, Press>();
const drags = new Map<number, Drag>();
let hovered: GameNode[] = [];
let newestPress = 0;
let lastTap: Press | undefined;
/** When nodes came that take no tap at first. */
const cameAt = new WeakMap<GameNode, number>();

/** The pointer's last place on the stage. */
const pointer: Readonly<Place> = { x: 0, y: 0 };

/** The node that a tap at this place of the stage means. */
export function nodeAt(x: number, y: number) {
  const hit = topmostAt(x, y, stage);
  if (!hit?.pointing) return hit;
  const tip = hit.toStage(0, 0);
  return topmostAt(tip.x, tip.y, stage);
}

function topmostAt(x: number, y: number, under: GameNode): GameNode | undefined {
  if (!under.visible || under.disabled || under.mouseEnabled === false) return undefined;
  const { clip } = under;
  if (clip && !inside(clip, under.fromStage(x, y))) return undefined;
  for (let i = under.sleeps ? -1 : under.children.length - 1; i >= 0; i--) {
    const found = topmostAt(x, y, under.children[i]);
    if (found) return found;
  }
  if (under.mouseThrough && !under.hitArea) return undefined;
  if (under.solid) return under;
  if (!under.takesInput) return undefined;
  return inside(under.hitArea ?? under.area, under.fromStage(x, y)) ? under : undefined;
}

const lineage = (node: GameNode | undefined) => {
  const line: GameNode[] = [];
  for (let at = node; at && at !== stage; at = at.parent ?? undefined) line.push(at);
  return line;
};

type PointerName = 'click' | 'down' | 'up' | 'move' | 'wheel';

/** From the hit node up through its ancestors; the stage hears of every move and release. */
function deliver(type: PointerName, event: PointerEvent) {
  for (const node of lineage(event.target)) {
    if (event.stopped) break;
    event.current = node;
    node.emit(type, event);
  }
  if (event.stopped && type !== 'move' && type !== 'up') return;
  event.current = stage;
  stage.emit(type, event);
}

function at(x: number, y: number, id: number, delta = 0, target = nodeAt(x, y)) {
  Object.assign(pointer, { x, y });
  return new PointerEvent(target ?? stage, x, y, id, delta);
}

/** What is dragged stays under its finger, so nobody has to look for it. */
function dragged(id: number) {
  const target = presses.get(id)?.target;
  const node = drags.get(id)?.node;
  return node && lineage(target).includes(node) ? target : undefined;
}

function hover(event: PointerEvent, now: GameNode[]) {
  const before = hovered;
  hovered = now;
  for (const [type, nodes] of [
    ['out', before.filter((node) => !now.includes(node))],
    ['over', now.filter((node) => !before.includes(node))],
  ] as const) {
    for (const node of nodes) {
      event.current = node;
      node.emit(type, event);
    }
  }
}

/**
 * For a node that has just come, or means something new from now on: who taps on it before it can be seen meant what was
 * there before. What takes the place of a tapped node rests without being told. `arrivesIn`: milliseconds for which it
 * is still on its way, and a finger aims at where it was.
 */
export function restAtFirst(node: GameNode, arrivesIn = 0) {
  cameAt.set(node, clock.now() + arrivesIn);
}

/** This tap did something that a double tap neither begins again nor takes back. Where each tap does: `switches`. */
export function tappedOnce() {
  if (lastTap) cameAt.set(lastTap.target, lastTap.time);
}

/** Whether the player can't have seen yet what this node shows, or does. */
export const rests = (node: GameNode, time = clock.now()) =>
  time - (cameAt.get(node) ?? Number.NEGATIVE_INFINITY) <= SEEN_AFTER;

/** Whether the newest press can't become a tap. For who hears `down`: a `click` never comes too soon. */
export function isTooSoon() {
  const press = presses.get(newestPress);
  return !!press && rests(press.target, press.time);
}

/** Whether an impatient finger finds something else where it has just tapped. */
function isReplaced({ target, x, y, time }: Omit<Press, 'claimed'>) {
  if (!lastTap || target === lastTap.target || time - lastTap.time > IMPATIENT.ms) return false;
  const isNear = Math.hypot(x - lastTap.x, y - lastTap.y) < IMPATIENT.distance * stage.height;
  return isNear && (nodeAt(lastTap.x, lastTap.y) ?? stage) !== lastTap.target;
}

/** What the page, or a test, tells of the player's fingers. */
export const fingers = {
  /** `time`: the game's, which waits for the pictures of a slow machine. */
  press(x: number, y: number, id: number, time = clock.now()) {
    const event = at(x, y, id);
    const press = { target: event.target, x, y, time };
    newestPress = id;
    // Too soon for a tap, but it may scroll or drag.
    if (!rests(press.target, time) && isReplaced(press)) cameAt.set(press.target, time);
    presses.set(id, { ...press, claimed: false });
    hover(event, lineage(event.target));
    deliver('down', event);
  },

  move(x: number, y: number, id = 0) {
    const event = at(x, y, id, 0, dragged(id));
    const drag = drags.get(id);
    if (drag) follow(id, drag, x, y);
    hover(event, lineage(event.target));
    deliver('move', event);
  },

  /** `stays`: a mouse goes on hovering, a finger is gone. */
  release(x: number, y: number, id = 0, stays = false) {
    const event = at(x, y, id);
    const press = presses.get(id);
    drags.delete(id);
    deliver('up', event);
    presses.delete(id);
    // Whatever the release has changed, the click is for the pressed node.
    if (press && !press.claimed && press.target === event.target && !rests(press.target, press.time)) {
      lastTap = press;
      if (lineage(press.target).some(({ switches }) => switches)) tappedOnce();
      deliver('click', new PointerEvent(press.target, x, y, id));
    }
    if (!stays) hover(event, []);
  },

  /** The page took the touch away: released, but never a click. */
  cancel(id = 0) {
    claim(id);
    fingers.release(pointer.x, pointer.y, id);
  },

  wheel(x: number, y: number, delta: number) {
    deliver('wheel', at(x, y, 0, delta));
  },
};

/** This press is no longer a tap: it scrolls, drags or swipes. False when another has claimed it already. */
export function claim(id = newestPress): boolean {
  const press = presses.get(id);
  if (!press || press.claimed) return false;
  press.claimed = true;
  return true;
}

function follow(id: number, { node, from, start, area }: Drag, x: number, y: number) {
  const at = node.parent?.fromStage(x, y);
  if (!at) return;
  const clamp = (value: number, low: number, size: number) => Math.min(Math.max(value, low), low + size);
  const to = { x: start.x + at.x - from.x, y: start.y + at.y - from.y };
  node.x = area ? clamp(to.x, area.x, area.width) : to.x;
  node.y = area ? clamp(to.y, area.y, area.height) : to.y;
  // Fingers tremble: what lies in the node can still be tapped.
  if (Math.hypot(at.x - from.x, at.y - from.y) >= TAP) claim(id);
}

/** The node follows the newest press until that is released; its place stays inside the area. */
export function startDrag(node: GameNode, area?: Box) {
  stopDrag(node);
  // The library then moves it in one piece, not child by child.
  node.display.isRenderGroup = true;
  const from = node.parent?.fromStage(pointer.x, pointer.y);
  if (from) drags.set(newestPress, { node, area, from, start: { x: node.x, y: node.y } });
}

export function stopDrag(node: GameNode) {
  for (const [id, drag] of drags) if (drag.node === node) drags.delete(id);
}
