import { Container } from 'pixi.js';
import { buildInto } from './layout/build';
import type { Description } from './layout/description';
import { GameNode } from './node';
import { type Stacked, screens } from './stack';
import { stage } from './stage';
import { tween } from './time/tween';

/** How a dialog comes and goes: from or to this scale and alpha, around its centre. */
export interface Effect {
  scale: number;
  ms: number;
  ease: 'backOut' | 'quadIn';
}

const POP: Effect = { scale: 0.6, ms: 260, ease: 'backOut' };
const SHRINK: Effect = { scale: 0.7, ms: 140, ease: 'quadIn' };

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
  /** Its place in the stack, taken when its construction began. */
  protected place = screens.nextPlace();

  constructor() {
    super();
    this.createChildren();
  }

  protected createChildren() {
    const { uiView } = this.constructor as typeof Screen;
    if (uiView) buildInto(this, uiView);
  }

  override get solid(): boolean {
    return !this.mouseThrough && (this.modal || this.parent === stage || screens.screens.includes(this));
  }

  /** Leaves the stage however it was shown. A second call does nothing. */
  close() {
    if (this.isClose) return;
    this.isClose = true;
    this.leave();
  }

  protected leave() {
    this.removeSelf();
    screens.update();
    const handler = this.closeHandler;
    this.closeHandler = null;
    (handler as (() => void) | null)?.();
    this.destroy();
  }
}

/** A full-screen view, a panel, or an item of a list. */
export class View extends Screen {
  /** Puts a full-screen view on the stage, above all that was open when its construction began. */
  show() {
    screens.put(this, this.place);
  }
}

export class Dialog extends Screen {
  /** None: it is simply there, or gone. */
  popupEffect: Effect | null = POP;
  closeEffect: Effect | null = SHRINK;
  /** Can be shown again after `close` (toast, loading overlay). */
  reusable = false;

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

  override close() {
    if (this.isClose || !this.parent) return;
    this.isClose = true;
    if (this.closeEffect) this.play(this.closeEffect, 1, this.closeEffect.scale, this.leave);
    else this.leave();
  }

  protected override leave() {
    if (!this.reusable) return super.leave();
    this.removeSelf();
    this.isClose = false;
    screens.update();
    (this.closeHandler as (() => void) | null)?.();
  }

  private open(effect: Effect | null) {
    if (this.destroyed || this.isClose) return;
    const opens = !this.parent;
    screens.put(this, screens.nextPlace());
    if (opens && effect) this.play(effect, effect.scale, 1);
  }

  private play(effect: Effect, from: number, to: number, done?: () => void) {
    const { inner } = this;
    const center = { x: this.width / 2, y: this.height / 2 };
    inner.pivot.copyFrom(center);
    inner.position.copyFrom(center);
    const look = { scale: from, alpha: from < to ? 0 : 1 };
    const draw = () => {
      inner.scale.set(look.scale);
      inner.alpha = look.alpha;
    };
    draw();
    tween(look, { scale: to, alpha: from < to ? 1 : 0 }, effect.ms, {
      ease: effect.ease,
      step: draw,
      done: done && (() => done.call(this)),
      owner: this,
    });
  }
}
