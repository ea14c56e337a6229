import { GameDataController } from '../../../core/controller/GameDataController';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { claim, type PointerEvent, TAP } from '../../../engine/pointer';
import { clock } from '../../../engine/time/clock';
import { stopTweens, tween } from '../../../engine/time/tween';
import type { LevelStatus } from '../../../net/protocol/adventure';
import { floorBeside, offsetBetween, SLOPES } from './floors';
import { WorldIslandView } from './WorldIslandView';

/** So many levels live at a time; the level that leaves the screen becomes the next one that enters it. */
const LIVE = 4;
const GONE = 1300;

/** The speed of a throw is that of its last moments, and it carries on for a while. */
const LAST_MOMENTS = 100;
const GLIDE = 900;

interface Drag {
  id: number;
  startX: number;
  trail: { x: number; time: number }[];
}

/** The levels of an island, one behind the other, climbing to the right. The player drags them past. */
export class LevelChain {
  /** In level order. */
  readonly viewList: WorldIslandView[] = [];
  private drag?: Drag;
  private readonly throwing = { x: 0 };

  constructor(
    private readonly box: GameNode,
    private readonly island: number,
    private readonly levels: readonly LevelStatus[],
    /** Runs for each level whose tiles are new. */
    private readonly filled: (view: WorldIslandView) => void,
  ) {
    // In every frame, as the island also moves as a whole.
    clock.everyFrames(1, () => this.fadeSigns(), box);
  }

  private get first() {
    return this.viewList[0];
  }
  private get last() {
    return this.viewList[this.viewList.length - 1];
  }

  viewOf(level: number) {
    return this.viewList.find(({ smallId }) => smallId === level);
  }

  /** The chain with this level in the middle of the screen. */
  buildIsland(level: number) {
    this.stop();
    for (const view of this.viewList.splice(0)) view.dispose();
    const start = Math.min(Math.max(level, 1), this.levels.length);
    this.add(start, 'after');
    while (this.viewList.length < LIVE - 1 && this.add(this.last.smallId + 1, 'after'));
    while (this.viewList.length < LIVE) {
      const { smallId } = this.first;
      if (!this.add(smallId - 1, 'before') && !this.add(this.last.smallId + 1, 'after')) break;
    }
  }

  private add(level: number, side: 'before' | 'after') {
    if (!this.levels[level - 1]) return false;
    this.put(new WorldIslandView(this.filled), level, side);
    return true;
  }

  /** A level joins at one end. Nearer ones lie above farther ones. */
  private put(view: WorldIslandView, level: number, side: 'before' | 'after') {
    const { box, island, viewList } = this;
    const status = this.levels[level - 1];
    const neighbour = side === 'before' ? this.first : this.last;
    const floor = floorBeside(island, status, neighbour?.floorKey);
    const monster = GameDataController.getCoordsDataModule(island, level)?.monsterID;
    view.setData(island, status, floor, monster);
    if (neighbour) {
      const ends = [neighbour.floorKey, floor] as const;
      const [from, to] = side === 'after' ? ends : [ends[1], ends[0]];
      const [x, y] = offsetBetween(island, from, to);
      const way = side === 'after' ? 1 : -1;
      assign(view, { x: neighbour.x + way * x, y: neighbour.y + way * y });
    }
    box.addChild(view, side === 'after' ? 0 : undefined);
    if (side === 'after') viewList.push(view);
    else viewList.unshift(view);
    this.filled(view);
  }

  // ---- drag

  onStartMove({ x, id }: PointerEvent) {
    this.stop();
    this.drag = { id, startX: x, trail: [{ x, time: clock.now() }] };
  }

  onDragMove({ x, id }: PointerEvent) {
    const { drag } = this;
    if (drag?.id !== id) return;
    const { trail, startX } = drag;
    // A finger that drags taps nothing.
    if (Math.abs(x - startX) >= TAP) claim(id);
    this.move(x - trail[trail.length - 1].x);
    trail.push({ x, time: clock.now() });
  }

  /** Let go in full swing, the chain glides on. */
  onEndMove({ id }: PointerEvent) {
    const { drag } = this;
    if (drag?.id !== id) return;
    this.drag = undefined;
    const now = clock.now();
    const recent = drag.trail.filter(({ time }) => now - time <= LAST_MOMENTS);
    if (recent.length < 2) return;
    const [from, to] = [recent[0], recent[recent.length - 1]];
    const speed = (to.x - from.x) / Math.max(to.time - from.time, clock.frameLength);
    this.glide((speed * GLIDE) / 3);
  }

  /**
   * Brings a level to the middle of the screen. A level that doesn't live yet joins on the way, of which only the end is
   * travelled when it is long.
   */
  glideTo(level: number) {
    const view = this.viewOf(level);
    if (view) return this.glide(-view.x);
    const isAhead = level > this.last.smallId;
    const nearest = isAhead ? this.last : this.first;
    if (Math.abs(level - nearest.smallId) < LIVE) return this.glide(-nearest.x, () => this.glideTo(level));
    this.buildIsland(isAhead ? level - 1 : level + 1);
    this.glideTo(level);
  }

  private glide(x: number, done?: () => void) {
    const { throwing } = this;
    throwing.x = 0;
    let at = 0;
    const step = () => {
      this.move(throwing.x - at);
      at = throwing.x;
    };
    tween(throwing, { x }, GLIDE, { ease: 'cubicOut', step, done, owner: this.box });
  }

  private stop() {
    this.drag = undefined;
    stopTweens(this.throwing);
  }

  private get slope() {
    return SLOPES[this.island - 1];
  }

  /** Moves the whole chain along its slope, as far as there are levels. */
  private move(x: number) {
    if (!this.viewList.length) return;
    this.shift(x);
    while (x < 0 ? this.bringNext() : this.bringPrevious());
    const { first, last, levels } = this;
    if (first.smallId === 1 && first.x > 0) this.shift(-first.x);
    else if (last.smallId === levels.length && last.x < 0) this.shift(-last.x);
  }

  private fadeSigns() {
    for (const view of this.viewList) view.fadeSign();
  }

  private shift(x: number) {
    const y = -x * this.slope;
    for (const view of this.viewList) assign(view, { x: view.x + x, y: view.y + y });
  }

  /** The level that has left the screen comes back at the other end of the chain. */
  private bringNext() {
    const { first, last, levels, viewList } = this;
    if (first.x >= -GONE || last.smallId === levels.length) return false;
    viewList.shift();
    this.put(first, last.smallId + 1, 'after');
    this.straighten(first);
    return true;
  }

  private bringPrevious() {
    const { first, last, viewList } = this;
    if (last.x <= GONE || first.smallId === 1) return false;
    viewList.pop();
    this.put(last, first.smallId - 1, 'before');
    this.straighten(last);
    return true;
  }

  /** Not every step of the chain is as steep as the drag: on a long way the levels would leave the screen's middle. */
  private straighten(view: WorldIslandView) {
    view.y -= (view.y + view.x * this.slope) / 4;
  }
}
