import { Container } from 'pixi.js';
import { assign } from './assign';
import { ColorLook } from './look';
import { release } from './owner';
import { type Box, matrixTo, transform } from './place';
import { Placed } from './placed';

const POINTER_EVENTS = new Set(['click', 'down', 'up', 'move', 'over', 'out', 'wheel']);

/** From where a helper comes. */
export type Side = 'right' | 'left' | 'above' | 'below';

/** Stands in for what a destroyed node drew, so that late writes to the node go nowhere. */
const nowhere = new Container();

/** A node of the scene tree. A removed node can come back with all it had; only `destroy` ends it. */
export class GameNode extends Placed {
  /** Where the children are drawn: the node itself, or a part of it that moves on its own. */
  protected inner = this.makeInner();
  name = '';
  parent: GameNode | null = null;
  /** In drawing order. */
  readonly children: GameNode[] = [];
  destroyed = false;
  /** Behaviour that a layout attached. */
  readonly scripts: object[] = [];

  /** Not set: the node takes input when it has a pointer handler. `false` also shuts out the children. */
  mouseEnabled?: boolean = undefined;
  /** Only the children are hit, never the node's own area. */
  mouseThrough = false;
  /** The area that is hit in place of its own, tested after the children. */
  hitArea?: Box = undefined;
  /** A tap on it means what lies at its place, as with a hand that points there. */
  pointing = false;
  /** Each tap on it, or on a part, takes back the last one: a double tap counts once. Where some do nothing: `tappedOnce`. */
  switches = false;
  /** From which side a helper points here, where the right one isn't free. */
  handFrom?: Side = undefined;
  /** Where the helper lies, when not in the usual place of that side. */
  handAt?: { x?: number; y?: number; rotation?: number; scale?: number } = undefined;

  private z = 0;
  private colorLook?: ColorLook;
  private maskChild?: GameNode;
  private isGray = false;
  private isDisabled = false;

  protected makeInner(): Container {
    return this.display;
  }

  // ---- tree

  addChild<T extends GameNode>(child: T, index = this.children.length): T {
    if (this.destroyed || child.destroyed) return child;
    const before = child.parent;
    before?.detach(child);
    child.parent = this;
    const last = this.children[this.children.length - 1];
    if (index >= this.children.length && (last?.z ?? 0) <= child.z) {
      this.children.push(child);
      this.inner.addChild(child.display);
    } else {
      this.children.splice(Math.max(index, 0), 0, child);
      this.sortChildren();
    }
    if (before && before !== this) before.lost(child);
    this.childChanged(child);
    return child;
  }

  childAt(index: number): GameNode | undefined {
    return this.children[index];
  }

  child<T extends GameNode = GameNode>(name: string): T | undefined {
    return this.children.find((child) => child.name === name) as T | undefined;
  }

  indexOf(child: GameNode) {
    return this.children.indexOf(child);
  }

  /** The child hears of it as `removed`; not when it only changes its parent. */
  removeChild(child: GameNode) {
    if (child.parent !== this) return;
    this.detach(child);
    this.lost(child);
    child.emit('removed');
  }

  removeSelf() {
    this.parent?.removeChild(this);
  }

  toTop() {
    this.parent?.addChild(this);
  }

  toBottom() {
    this.parent?.addChild(this, 0);
  }

  destroyChildren() {
    for (const child of [...this.children]) child.destroy();
  }

  destroy() {
    if (this.destroyed) return;
    this.destroyed = true;
    this.destroyChildren();
    this.removeSelf();
    release(this);
    this.offAll();
    const gone = this.display;
    this.display = this.inner = nowhere;
    gone.destroy({ children: true, context: true });
  }

  /** Takes the node into another parent without moving it on the screen. Returns what puts it back as it was. */
  moveInto(parent: GameNode, index?: number): () => void {
    const { parent: oldParent, x, y, scaleX, scaleY, rotation, pivotX, pivotY } = this;
    const oldIndex = oldParent?.indexOf(this);
    const pivot = { x: pivotX, y: pivotY };
    const place = transform(matrixTo(this.display, parent.inner), pivot, this.display.scale);
    parent.addChild(this, index);
    assign(this as GameNode, place);
    return () => {
      if (this.destroyed || !oldParent || oldParent.destroyed) return;
      oldParent.addChild(this, oldIndex);
      assign(this as GameNode, { x, y, scaleX, scaleY, rotation });
    };
  }

  get zOrder() {
    return this.z;
  }
  set zOrder(value: number) {
    this.z = value;
    this.parent?.sortChildren();
  }

  private detach(child: GameNode) {
    this.children.splice(this.children.indexOf(child), 1);
    child.parent = null;
    if (!child.destroyed) child.display.removeFromParent();
  }

  /** A child is gone, to another parent or for good. */
  private lost(child: GameNode) {
    if (child === this.maskChild) this.mask = null;
    if (!this.destroyed) this.childChanged(child);
  }

  /** Equal orders keep the order of adding. The displays follow, above what the node draws itself. */
  private sortChildren() {
    const { children, inner } = this;
    if (children.some((child) => child.z !== 0)) children.sort((a, b) => a.z - b.z);
    const own = inner.children.length - children.filter((child) => child.display.parent === inner).length;
    for (let i = 0; i < children.length; i++) {
      const { display } = children[i];
      if (inner.children[own + i] !== display)
        inner.addChildAt(display, Math.min(own + i, inner.children.length));
    }
  }

  /** The attached behaviour of this class. */
  script<T extends object>(ScriptClass: abstract new () => T): T | undefined {
    return this.scripts.find((script) => script instanceof ScriptClass) as T | undefined;
  }

  // ---- children and sizes

  protected override tellParent() {
    this.parent?.childChanged(this);
  }

  /** Puts its children into a row, column or grid. */
  get arranges() {
    return false;
  }

  /** A child came, went, hid, or changed its size. */
  childChanged(_child: GameNode) {
    if (this.setWidth === undefined || this.setHeight === undefined) this.sized();
  }

  /** The area from the node's place as far as its visible children reach; figures stand around their place. */
  protected override natural(): Box {
    let [left, top, right, bottom] = [0, 0, 0, 0];
    for (const child of this.children) {
      if (!child.visible) continue;
      const { x, y, width, height } = child.box();
      left = Math.min(left, x);
      top = Math.min(top, y);
      right = Math.max(right, x + width);
      bottom = Math.max(bottom, y + height);
    }
    return { x: left, y: top, width: right - left, height: bottom - top };
  }

  // ---- input

  /** True for nodes that a tap can mean; all others are as air. */
  get takesInput() {
    if (this.mouseEnabled !== undefined) return this.mouseEnabled;
    return this.hearsAny(POINTER_EVENTS);
  }

  /** Keeps every tap from what lies beneath, over the whole stage. */
  get solid() {
    return false;
  }

  /** Whether the children take no taps for now, as in a screen on its way out. */
  get sleeps() {
    return false;
  }

  /** The part of the node, in its own units, outside which its children cannot be seen or hit. */
  get clip(): Box | undefined {
    return this.maskChild?.box();
  }

  // ---- look

  /** Whether nothing beneath its area can be seen through it. */
  get opaque() {
    return false;
  }

  /** A child whose shape shows where this node can be seen. */
  get mask(): GameNode | null {
    return this.maskChild ?? null;
  }
  set mask(child: GameNode | null) {
    if (this.destroyed) return;
    this.maskChild = child ?? undefined;
    this.display.mask = child?.shape ?? null;
  }
  /** What counts of this node when it is a mask. */
  get shape(): Container {
    return this.display;
  }

  private get look() {
    this.colorLook ??= new ColorLook();
    return this.colorLook;
  }
  /** Only a look: a grey node still takes taps. */
  get gray() {
    return this.isGray;
  }
  set gray(value: boolean) {
    this.isGray = value;
    this.showGray();
  }
  /** Dead to taps, as are its children, and grey whatever `gray` says meanwhile. */
  get disabled() {
    return this.isDisabled;
  }
  set disabled(value: boolean) {
    this.isDisabled = value;
    this.showGray();
  }
  private showGray() {
    const looksGray = this.isGray || this.isDisabled;
    if (looksGray === (this.colorLook?.gray ?? false)) return;
    this.look.gray = looksGray;
    this.look.apply(this.display);
  }
  /** Colour matrices of 4 rows of 5 numbers. */
  get filters(): readonly number[][] {
    return this.colorLook?.matrices ?? [];
  }
  set filters(matrices: readonly number[][] | null) {
    if (!matrices?.length && !this.colorLook) return;
    this.look.matrices = matrices ?? [];
    this.look.apply(this.display);
  }
}
