import { guarded } from './errors';
import type { GameNode } from './node';
import type { Box, Place } from './place';
import { stage } from './stage';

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

  /** The nodes above no longer hear of it. */
  stop() {
    this.stopped = true;
  }
}

interface Press {
  target: GameNode;
  /** The press became something else: a scrolled list, a dragged node, a swipe. */
  claimed: boolean;
}

interface Drag {
  node: GameNode;
  /** Where the pointer holds the node, in the parent's units. */
  hold: Place;
  area?: Box;
}

const presses = new Map<number, Press>();
const drags = new Map<number, Drag>();
let hovered: GameNode[] = [];
let newestPress = 0;

/** The pointer's last place on the stage. */
export const pointer: Readonly<Place> = { x: 0, y: 0 };

const inside = (box: Box, { x, y }: Place) =>
  x >= box.x && y >= box.y && x <= box.x + box.width && y <= box.y + box.height;

/** The topmost node that a tap at this place of the stage means. */
export function nodeAt(x: number, y: number, under: GameNode = stage): GameNode | undefined {
  if (!under.visible || under.mouseEnabled === false) return undefined;
  const { clip } = under;
  if (clip && !inside(clip, under.fromStage(x, y))) return undefined;
  for (let i = under.children.length - 1; i >= 0; i--) {
    const found = nodeAt(x, y, under.children[i]);
    if (found) return found;
  }
  if (under.mouseThrough && !under.hitArea) return undefined;
  if (under.solid) return under;
  if (!under.takesInput) return undefined;
  const area = under.hitArea ?? { x: 0, y: 0, width: under.width, height: under.height };
  return inside(area, under.fromStage(x, y)) ? under : undefined;
}

const lineage = (node: GameNode | undefined) => {
  const line: GameNode[] = [];
  for (let at = node; at && at !== stage; at = at.parent ?? undefined) line.push(at);
  return line;
};

/** From the hit node up through its ancestors; the stage hears of every move and release. */
function deliver(type: string, event: PointerEvent) {
  for (const node of lineage(event.target)) {
    if (event.stopped) break;
    event.current = node;
    guarded(() => node.emit(type, event));
  }
  if (event.stopped && type !== 'move' && type !== 'up') return;
  event.current = stage;
  guarded(() => stage.emit(type, event));
}

function at(x: number, y: number, id: number, delta = 0) {
  Object.assign(pointer, { x, y });
  return new PointerEvent(nodeAt(x, y) ?? stage, x, y, id, delta);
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
      guarded(() => node.emit(type, event));
    }
  }
}

/** What the page, or a test, tells of the player's fingers. */
export const fingers = {
  press(x: number, y: number, id = 0) {
    const event = at(x, y, id);
    newestPress = id;
    presses.set(id, { target: event.target, claimed: false });
    hover(event, lineage(event.target));
    deliver('down', event);
  },

  move(x: number, y: number, id = 0) {
    const event = at(x, y, id);
    const drag = drags.get(id);
    if (drag) follow(drag, x, y);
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
    if (press && !press.claimed && press.target === event.target) deliver('click', at(x, y, id));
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

function follow({ node, hold, area }: Drag, x: number, y: number) {
  const at = node.parent?.fromStage(x, y);
  if (!at) return;
  const clamp = (value: number, low: number, size: number) => Math.min(Math.max(value, low), low + size);
  node.x = area ? clamp(at.x - hold.x, area.x, area.width) : at.x - hold.x;
  node.y = area ? clamp(at.y - hold.y, area.y, area.height) : at.y - hold.y;
  claim();
}

/** The node follows the newest press until that is released; its place stays inside the area. */
export function startDrag(node: GameNode, area?: Box) {
  const at = node.parent?.fromStage(pointer.x, pointer.y);
  if (at) drags.set(newestPress, { node, area, hold: { x: at.x - node.x, y: at.y - node.y } });
}

export function stopDrag(node: GameNode) {
  for (const [id, drag] of drags) if (drag.node === node) drags.delete(id);
}
