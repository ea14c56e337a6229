import { type Container, Graphics } from 'pixi.js';
import type { GameNode } from '../node';
import type { Place } from '../place';
import { claim, type PointerEvent } from '../pointer';
import { stage } from '../stage';
import { clock } from '../time/clock';

/** So far a finger may move and still tap, in the node's units. */
const TAP = 8;
/** Part of the speed that is left after each frame. */
const GLIDE = 0.92;
const WHEEL_STEP = 80;
const BAR = 6;

/**
 * Moves the inner part of a node behind its window: by drag with inertia, by wheel, by code. The node tells how
 * large its content is.
 */
export class Scroller {
  dragEnabled = true;
  wheelEnabled = true;
  barVisible = true;
  readonly at: Place = { x: 0, y: 0 };

  private readonly window = new Graphics();
  private readonly bar = new Graphics();
  private hold?: Place;
  private speed: Place = { x: 0, y: 0 };
  private dragging = false;

  constructor(
    private readonly node: GameNode,
    private readonly inner: Container,
    private readonly content: () => { width: number; height: number },
    private readonly axes: { x: boolean; y: boolean },
    private readonly moved: () => void,
  ) {
    node.display.addChild(this.window, this.bar);
    inner.mask = this.window;
    node.on('down', this.press, this);
    node.on('wheel', this.turn, this);
  }

  /** How far it can be scrolled; 0 when all fits. */
  get max(): Place {
    const { width, height } = this.content();
    return {
      x: this.axes.x ? Math.max(0, width - this.node.width) : 0,
      y: this.axes.y ? Math.max(0, height - this.node.height) : 0,
    };
  }

  /** Clamped to what there is. */
  scrollTo(x: number, y: number) {
    const { max, at } = this;
    const clamped = { x: Math.min(Math.max(x, 0), max.x), y: Math.min(Math.max(y, 0), max.y) };
    const moves = clamped.x !== at.x || clamped.y !== at.y;
    Object.assign(at, clamped);
    this.inner.position.set(-at.x, -at.y);
    this.drawBar(max);
    if (moves) this.moved();
  }

  /** After the size of the window or of its content changed. */
  refresh() {
    this.window.clear().rect(0, 0, this.node.width, this.node.height).fill('#ffffff');
    this.scrollTo(this.at.x, this.at.y);
  }

  /** Ends a drag or the glide after it. */
  stop() {
    this.hold = undefined;
    this.dragging = false;
    stage.off('move', this.drag, this);
    stage.off('up', this.release, this);
    clock.cancel(this.glide, this);
  }

  private press({ x, y }: PointerEvent) {
    this.stop();
    if (!this.dragEnabled) return;
    this.hold = this.node.fromStage(x, y);
    this.speed = { x: 0, y: 0 };
    stage.on('move', this.drag, this);
    stage.on('up', this.release, this);
  }

  private drag({ x, y, id }: PointerEvent) {
    const { hold, max } = this;
    if (!hold || this.node.destroyed) return this.stop();
    const now = this.node.fromStage(x, y);
    const by = { x: hold.x - now.x, y: hold.y - now.y };
    if (!this.dragging) {
      if ((!max.x || Math.abs(by.x) < TAP) && (!max.y || Math.abs(by.y) < TAP)) return;
      // Another one scrolls with this finger already: a list inside a panel.
      if (!claim(id)) return this.stop();
      this.dragging = true;
    }
    this.hold = now;
    this.speed = by;
    this.scrollTo(this.at.x + by.x, this.at.y + by.y);
  }

  private release() {
    const glides = this.dragging;
    this.stop();
    if (glides) clock.everyFrames(1, this.glide, this);
  }

  private glide() {
    const { speed, at } = this;
    speed.x *= GLIDE;
    speed.y *= GLIDE;
    if (this.node.destroyed || Math.hypot(speed.x, speed.y) < 0.5) clock.cancel(this.glide, this);
    else this.scrollTo(at.x + speed.x, at.y + speed.y);
  }

  private turn({ delta }: PointerEvent) {
    if (!this.wheelEnabled || !delta) return;
    const by = -Math.sign(delta) * WHEEL_STEP;
    this.stop();
    if (this.max.y) this.scrollTo(this.at.x, this.at.y + by);
    else this.scrollTo(this.at.x + by, this.at.y);
  }

  private drawBar(max: Place) {
    const { bar, node, at } = this;
    bar.clear();
    if (!this.barVisible) return;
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
