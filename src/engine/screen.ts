import { Container } from 'pixi.js';
import { assign } from './assign';
import { guarded } from './errors';
import { buildInto } from './layout/build';
import type { Description } from './layout/description';
import { GameNode } from './node';
import { type Stacked, screens } from './stack';
import { stopTweens, tween } from './time/tween';

/** How a dialog comes and goes: from or to this scale and alpha, around its centre. */
export interface Effect {
  scale: number;
  ms: number;
  ease: 'backOut' | 'quadIn';
}

const SHOWN = { scale: 1, alpha: 1 };
const POP: Effect = { scale: 0.6, ms: 260, ease: 'backOut' };
const SHRINK: Effect = { scale: 0.7, ms: 140, ease: 'quadIn' };
/** For a dialog that covers the whole stage, and so keeps its size. */
export const FADE: Effect = { scale: 1, ms: 250, ease: 'quadIn' };

/**
 * Built from the layout of its class before the constructor of the screen itself runs, so that every named member
 * is there. Declare no member of the layout again: a field without `declare` would wipe it.
 */
export abstract class Screen extends GameNode implements Stacked {
  static uiView?: Description;

  /** True from the start of `close`; late callbacks test it. */
  isClose = false;
  /** Runs once, after the screen left the stage and before it is destroyed. */
  closeHandler: ((...results: never[]) => void) | null = null;
  fitsItself = false;
  modal = false;
  level = 0;
  /** The screen waits for an answer, which decides how it goes on. */
  waits = false;
  /** Its place in the stack, taken when its construction began. */
  protected place = screens.nextPlace();
  /** Screens may set `isClose` themselves before they call `close` of this class. */
  protected leaving = false;

  constructor() {
    super();
    this.createChildren();
  }

  protected createChildren() {
    const { uiView } = this.constructor as typeof Screen;
    if (uiView) buildInto(this, uiView);
  }

  override get solid(): boolean {
    return !this.mouseThrough && screens.has(this);
  }

  /** On its way out, or while it waits, it still covers what lies beneath, but its buttons are dead. */
  override get sleeps() {
    return this.leaving || this.waits;
  }

  /** Leaves the stage however it was shown. A second call does nothing. */
  close() {
    if (this.leaving) return;
    this.leaving = this.isClose = true;
    this.leave();
  }

  protected leave() {
    this.removeSelf();
    const handler = this.closeHandler;
    this.closeHandler = null;
    if (handler) guarded(handler);
    this.destroy();
  }
}

/** A full-screen view, a panel, or an item of a list. */
export class View extends Screen {
  override fitsItself = true;

  /** Puts a full-screen view on the stage, above all that was open when its construction began. */
  show() {
    screens.put(this, this.place);
  }
}

export class Dialog extends Screen {
  /** Without an effect the dialog is simply there, or gone. */
  popupEffect: Effect | null = POP;
  closeEffect: Effect | null = SHRINK;
  /** Can be shown again after `close` (toast, loading overlay). */
  reusable = false;
  private readonly pose = { ...SHOWN };

  /** Effects move the inner part: place and scale of the dialog itself belong to its `onResize`. */
  protected override makeInner() {
    return this.display.addChild(new Container());
  }

  /** Above everything, over the dimming mask; the other dialogs stay open. Again while open: to the front. */
  popup({ effect = true } = {}) {
    this.modal = true;
    this.open(effect ? this.popupEffect : null);
  }

  /** Without the mask. */
  show({ effect = true } = {}) {
    this.modal = false;
    this.open(effect ? this.popupEffect : null);
  }

  /** A dialog that was never shown is over too, and stays away. */
  override close() {
    if (this.leaving || (this.reusable && !this.parent)) return;
    this.leaving = this.isClose = true;
    const { closeEffect } = this;
    if (this.parent && closeEffect)
      this.play(closeEffect, { scale: closeEffect.scale, alpha: 0 }, this.leave);
    else this.leave();
  }

  protected override leave() {
    if (!this.reusable) return super.leave();
    this.removeSelf();
    this.leaving = this.isClose = false;
    if (this.closeHandler) guarded(this.closeHandler);
  }

  private open(effect: Effect | null) {
    if (this.destroyed || (this.leaving && !this.reusable)) return;
    const comes = !this.parent || this.leaving;
    this.leaving = this.isClose = false;
    screens.put(this, screens.nextPlace());
    if (!comes) return;
    stopTweens(this.pose);
    assign(this.pose, effect ? { scale: effect.scale, alpha: 0 } : SHOWN);
    this.draw();
    if (effect) this.play(effect, SHOWN);
  }

  private play({ ms, ease }: Effect, to: typeof SHOWN, done?: () => void) {
    tween(this.pose, { ...to }, ms, { ease, done, step: this.draw, owner: this });
  }

  private draw() {
    const { inner, pose } = this;
    const center = { x: this.width / 2, y: this.height / 2 };
    inner.pivot.copyFrom(center);
    inner.position.copyFrom(center);
    inner.scale.set(pose.scale);
    inner.alpha = pose.alpha;
  }
}
