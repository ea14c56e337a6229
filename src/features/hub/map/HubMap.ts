import { designScale } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import { assign } from '../../../engine/assign';
import type { Remove } from '../../../engine/events';
import type { Place } from '../../../engine/place';
import { type PointerEvent, startDrag, stopDrag, TAP } from '../../../engine/pointer';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import type { NewMainViewUI } from '../NewMainViewUI';
import { liven } from './life';
import { answersTouch, markTouch } from './touch';
import { inSight, limited, Pinch, REACH, ZOOM } from './zoom';

/** The sea around the island can be grabbed too. */
const GRIP = { x: -4000, y: -4000, width: 10_500, height: 10_000 };
/** Below the upper edge of the stage. */
const SUN_HEIGHT = 42;
const STEP_MS = 500;
const INTRO = { from: ZOOM.least, wait: 1000, ms: 1000, locked: 2500 };

/** The island, which is moved and zoomed by hand, and what always moves on it. */
export class HubMap {
  private readonly pinch = new Pinch();
  /** While set, the wheel does nothing. */
  private locked = false;
  /** While a finger holds the island: where on the stage it came down. */
  private heldFrom?: Place;
  private stopReturn?: Remove;

  constructor(private readonly ui: NewMainViewUI) {
    const { moveBox } = ui;
    moveBox.hitArea = GRIP;
    moveBox.on('down', this.grab, this);
    moveBox.on('click', this.tapped, this);
    stage.on('down', this.press, this);
    stage.on('up', this.lift, this);
    stage.on('wheel', this.turn, this);
    for (const building of [
      ui.houseSp,
      ui.wordsAdventureSprite,
      ui.grammarMallSprite,
      ui.bosscageArea,
      ui.cardWarImg,
      ui.mineArea,
      ui.treeArea,
      ui.petBox,
      ui.moChongBox,
    ])
      answersTouch(building);
    liven(ui);
  }

  /** The window has another shape. */
  fit() {
    const { sky, sun } = this.ui;
    const scale = designScale();
    const height = stage.height / scale;
    assign(sky, { width: stage.width / scale, height });
    sun.y = 350 - height / 2 + SUN_HEIGHT;
  }

  /** Comes down to the island, once the player is known. */
  zoomIn() {
    const { moveBox } = this.ui;
    moveBox.scale = INTRO.from;
    tween(moveBox, { scaleX: 1, scaleY: 1 }, INTRO.ms, { delay: INTRO.wait, ease: 'sineInOut' });
    this.lock(INTRO.locked);
  }

  private get inFront() {
    return this.ui.visible && !screens.cover(this.ui);
  }

  private grab({ x, y }: PointerEvent) {
    if (this.pinch.running) return;
    this.stopReturn?.();
    this.heldFrom ??= { x, y };
    startDrag(this.ui.moveBox, REACH);
  }

  private tapped({ target, x, y }: PointerEvent) {
    if (target === this.ui.moveBox) markTouch(target, target.fromStage(x, y));
  }

  private press({ id, x, y }: PointerEvent) {
    if (GameData.isInGuide || !this.inFront) return;
    this.pinch.press(id, x, y, this.ui.moveBox.scaleX);
    if (!this.pinch.running) return;
    stopDrag(this.ui.moveBox);
    stage.on('move', this.spread, this);
  }

  private spread({ id, x, y }: PointerEvent) {
    const scale = GameData.isInGuide ? undefined : this.pinch.move(id, x, y);
    if (scale) this.ui.moveBox.scale = scale;
  }

  private lift({ id, x, y }: PointerEvent) {
    this.pinch.release(id);
    if (this.pinch.running) return;
    stage.off('move', this.spread, this);
    this.letGo(x, y);
    this.comeBack(this.ui.moveBox.scaleX);
  }

  /** An island that was dragged while a menu lifted it stays where it is seen. */
  private letGo(x: number, y: number) {
    const { moveBox, liftBox } = this.ui;
    const from = this.heldFrom;
    this.heldFrom = undefined;
    if (!from || Math.hypot(x - from.x, y - from.y) < TAP * designScale()) return;
    assign(moveBox, inSight({ x: moveBox.x + liftBox.x, y: moveBox.y + liftBox.y }, 1));
    assign(liftBox, { x: 0, y: 0 });
  }

  /** Only a small island can be pushed out of sight. It glides back as soon as nobody holds it. */
  private comeBack(scale: number) {
    if (scale >= 1 || this.heldFrom) return;
    const { moveBox } = this.ui;
    this.stopReturn = tween(moveBox, inSight(moveBox, scale), STEP_MS, { ease: 'quadOut' });
  }

  private turn({ delta }: PointerEvent) {
    if (GameData.isInGuide || GameData.guideStep <= GuideStep.Last || this.locked || !this.inFront) return;
    const { moveBox } = this.ui;
    const scale = limited(moveBox.scaleX + (delta > 0 ? ZOOM.step : -ZOOM.step));
    tween(moveBox, { scaleX: scale, scaleY: scale }, STEP_MS, { ease: 'quadOut' });
    this.comeBack(scale);
    this.lock(STEP_MS);
  }

  private lock(ms: number) {
    this.locked = true;
    clock.after(ms, this.unlock, this);
  }

  private unlock() {
    this.locked = false;
  }
}
