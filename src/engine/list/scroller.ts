import { type Container, Graphics } from 'pixi.js';
import { assign } from '../assign';
import type { Remove } from '../events';
import type { GameNode } from '../node';
import type { Place } from '../place';
import { claim, type PointerEvent, TAP } from '../pointer';
import { stage } from '../stage';
import { clock } from '../time/clock';
import { tween } from '../time/tween';

/** The speed of a drag is that of its last moments: a finger that rested before it let go throws nothing. */
const LAST_MOMENTS = 100;
/** A thrown content comes to rest in this time, and goes as far as its speed would take it in a third. */
const GLIDE = 1200;
/** Of a mouse wheel. A touchpad tells many small turns. */
const WHEEL_STEP = 80;
const BAR = 6;

interface Finger {
  id: number;
  /** The point at which the finger holds the node. */
  at: Place;
  /** Where the content was, and when. */
  trail: (Place & { time: number })[];
  drags: boolean;
}

/**
 * Moves the inner part of a node behind its window: by drag with inertia, by wheel, by code. The node tells how
 * large its content is.
 */
export class Scroller {
  dragEnabled = true;
  wheelEnabled = true;
  readonly at: Place = { x: 0, y: 0 };

  private readonly window = new Graphics();
  private readonly bar = new Graphics();
  private finger?: Finger;
  private endGlide?: Remove;

  constructor(
    private readonly node: GameNode,
    private readonly inner: Container,
    private readonly content: () => { width: number; height: number },
    private readonly axes: () => { x: boolean; y: boolean },
    private readonly moved: () => void,
  ) {
    node.display.addChild(this.window, this.bar);
    inner.mask = this.window;
    node.on('down', this.press, this);
    node.on('wheel', this.turn, this);
  }

  /** Without its bar it scrolls all the same. */
  get barVisible() {
    return this.bar.visible;
  }
  set barVisible(visible: boolean) {
    this.bar.visible = visible;
  }

  /** How far it can be scrolled; 0 when all fits. */
  get max(): Place {
    const { width, height } = this.content();
    const { x, y } = this.axes();
    return {
      x: x ? Math.max(0, width - this.node.width) : 0,
      y: y ? Math.max(0, height - this.node.height) : 0,
    };
  }

  /** Clamped to what there is. */
  scrollTo(x: number, y: number) {
    this.endGlide?.();
    this.place(x, y);
  }

  private place(x: number, y: number) {
    if (this.node.destroyed) return;
    const { max, at } = this;
    const clamped = { x: Math.min(Math.max(x, 0), max.x), y: Math.min(Math.max(y, 0), max.y) };
    const moves = clamped.x !== at.x || clamped.y !== at.y;
    assign(at, clamped);
    this.inner.position.set(-at.x, -at.y);
    this.drawBar(max);
    if (moves) this.moved();
  }

  /** After the size of the window or of its content changed. */
  refresh() {
    if (this.node.destroyed) return;
    this.window.clear().rect(0, 0, this.node.width, this.node.height).fill('#ffffff');
    this.place(this.at.x, this.at.y);
  }

  /** Ends a drag or the glide after it. */
  stop() {
    this.finger = undefined;
    this.endGlide?.();
    stage.off('move', this.drag, this);
    stage.off('up', this.release, this);
  }

  private press({ x, y, id }: PointerEvent) {
    this.stop();
    if (!this.dragEnabled) return;
    this.finger = { id, at: this.node.fromStage(x, y), trail: [], drags: false };
    stage.on('move', this.drag, this);
    stage.on('up', this.release, this);
  }

  private drag({ x, y, id }: PointerEvent) {
    const { finger, max } = this;
    if (!finger || this.node.destroyed) return this.stop();
    if (id !== finger.id) return;
    const now = this.node.fromStage(x, y);
    const by = { x: finger.at.x - now.x, y: finger.at.y - now.y };
    if (!finger.drags) {
      if ((!max.x || Math.abs(by.x) < TAP) && (!max.y || Math.abs(by.y) < TAP)) return;
      // Another scroller has this finger already, as that of a list inside a panel.
      if (!claim(id)) return this.stop();
      finger.drags = true;
    }
    finger.at = now;
    finger.trail.push({ ...this.at, time: clock.now() });
    this.place(this.at.x + by.x, this.at.y + by.y);
  }

  private release({ id }: PointerEvent) {
    const { finger } = this;
    if (id !== finger?.id) return;
    this.stop();
    const now = clock.now();
    const before = finger.trail.find(({ time }) => time > now - LAST_MOMENTS);
    if (before) this.glide(before, now - before.time);
  }

  private glide(from: Place, ms: number) {
    const { x, y } = this.at;
    const content = { x, y };
    const far = GLIDE / 3 / Math.max(ms, clock.frameLength);
    const to = { x: x + (x - from.x) * far, y: y + (y - from.y) * far };
    const step = () => this.place(content.x, content.y);
    this.endGlide = tween(content, to, GLIDE, { ease: 'cubicOut', step, owner: this.node });
  }

  /** As long as the content moves, the wheel turns nothing else. */
  private turn(event: PointerEvent) {
    if (!this.wheelEnabled || !event.delta) return;
    const before = { ...this.at };
    const by = Math.min(Math.max(-event.delta, -WHEEL_STEP), WHEEL_STEP);
    this.stop();
    if (this.max.y) this.scrollTo(before.x, before.y + by);
    else this.scrollTo(before.x + by, before.y);
    if (before.x !== this.at.x || before.y !== this.at.y) event.stop();
  }

  private drawBar(max: Place) {
    const { bar, node, at } = this;
    bar.clear();
    const length = (window: number, rest: number) => Math.max(30, (window * window) / (window + rest));
    if (max.y) {
      const size = length(node.height, max.y);
      bar.roundRect(node.width - BAR - 2, (at.y / max.y) * (node.height - size), BAR, size, BAR / 2);
    } else if (max.x) {
      const size = length(node.width, max.x);
      bar.roundRect((at.x / max.x) * (node.width - size), node.height - BAR - 2, size, BAR, BAR / 2);
    }
    bar.fill({ color: '#c57d33', alpha: 0.7 });
  }
}
