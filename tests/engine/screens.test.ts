/*
 * Opens and closes dialogs and views on a stage of 1300 by 700 and checks their order, the dimming
 * mask, their place and the steps of closing. The order is read from screens.screens, from bottom
 * to top. Most tests use dialogs without effects, which come and go within the call; those about
 * effects let time pass with step. Settings and open screens are shared by all tests, so they are
 * put back before each one.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GameNode } from '../../src/engine/node';
import { Dialog, View } from '../../src/engine/screen';
import { Rect } from '../../src/engine/shapes';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { step } from '../support/engine';
import { tap } from '../support/player';

/**
 * Without effects a dialog needs no step between popup or close and the check that follows.
 */
class Plain extends Dialog {
  constructor(name: string) {
    super();
    Object.assign(this, { name, width: 400, height: 300, popupEffect: null, closeEffect: null });
  }
}

const order = () => screens.screens.map((screen) => screen.name);

beforeEach(() => {
  for (const screen of screens.screens) screen.destroy();
  screens.closesOnMaskTap = false;
  screens.targetScale = 1;
  stage.resize(1300, 700);
});

it('puts a view below what its own constructor opens, and above all that was open', () => {
  const old = new Plain('old');
  old.popup();
  class Guided extends View {
    constructor() {
      super();
      this.name = 'view';
      // The guide opens before the view itself is shown, yet the view has to end up beneath it and
      // above the old dialog.
      new Plain('guide').popup();
      this.show();
    }
  }
  new Guided();
  expect(order()).toEqual(['old', 'view', 'guide']);
  // Calling popup on an open dialog brings it to the top and does not add it a second time.
  old.popup();
  expect(order()).toEqual(['view', 'guide', 'old']);
});

it('keeps taps from what lies beneath, and closes on the mask only when asked to', () => {
  const taps = vi.fn();
  const below = new Plain('below');
  below.addChild(Object.assign(new GameNode(), { width: 400, height: 300 })).on('click', taps, below);
  below.popup();
  const above = new Plain('above');
  above.popup();
  // Dialogs of 400 by 300 stand centred from 450 to 850 and from 200 to 500. This tap is in the
  // middle of both, the next one is on the mask.
  tap({ x: 650, y: 350 });
  tap({ x: 5, y: 5 });
  expect([taps.mock.calls.length, order()]).toEqual([0, ['below', 'above']]);
  screens.closesOnMaskTap = true;
  // On the stage the panel spans 550 to 750 by 250 to 450, so the tap at 650, 350 lies on it and
  // must not close the dialog.
  const panel = { width: 200, height: 200, x: 100, y: 50, fillColor: '#ffffff' };
  above.addChild(Object.assign(new Rect(), panel));
  tap({ x: 650, y: 350 });
  expect(order()).toEqual(['below', 'above']);
  tap({ x: 5, y: 5 });
  // With the upper dialog gone the same spot reaches the lower one, which is the one counted tap.
  tap({ x: 650, y: 350 });
  expect([taps.mock.calls.length, order()]).toEqual([1, ['below']]);
});

it('dims beneath the topmost dialog that can be seen, however the others went', () => {
  // The mask is found by its looks, as a visible node that is partly transparent.
  const mask = () => stage.children[0].children.find((node) => node.alpha < 1 && node.visible);
  const [below, above] = ['below', 'above'].map((name) => new Plain(name));
  below.popup();
  above.popup();
  expect(mask()?.zOrder).toBeGreaterThan(below.zOrder);
  // A hidden dialog stays open but no longer counts, so the mask moves down beneath the one that
  // can still be seen.
  above.visible = false;
  expect(mask()?.zOrder).toBeLessThan(below.zOrder);
  screens.maskVisible = false;
  expect(mask()).toBeUndefined();
  screens.maskVisible = true;
  // The only dialog left is hidden, so there is nothing to dim for.
  below.destroy();
  expect(mask()).toBeUndefined();
});

it('centres plain dialogs by the scale that the resize handlers have set', () => {
  const dialog = new Plain('plain');
  dialog.popup();
  expect(dialog.rectIn()).toEqual({ x: 450, y: 200, width: 400, height: 300 });
  // This listener comes after the dialog has opened, and the scale it sets must still count in the
  // same resize. At scale 2 the dialog is 800 by 600, so x is (2600 - 800) / 2 = 900 and y is 400.
  stage.on(
    'resize',
    () => {
      screens.targetScale = 2;
    },
    dialog,
  );
  const bare = new Plain('without mask');
  bare.show();
  stage.resize(2600, 1400);
  for (const each of [dialog, bare])
    expect(each.rectIn()).toEqual({ x: 900, y: 400, width: 800, height: 600 });
  // A new scale alone leaves an open dialog as it is.
  screens.targetScale = 1;
  expect(dialog.scaleX).toBe(2);
});

it('closes once, in order: off the stage, the handler, destroyed', () => {
  const dialog = new Plain('once');
  const seen: unknown[] = [];
  // Within the handler the dialog is already off the stage but not yet destroyed. A second run
  // would add two more values to seen.
  dialog.closeHandler = () => seen.push(dialog.parent, dialog.destroyed);
  dialog.popup();
  dialog.close();
  dialog.close();
  // A destroyed dialog must not come back into the order.
  dialog.popup();
  expect([seen, dialog.destroyed, order()]).toEqual([[null, false], true, []]);

  const early = new Plain('closed before it was shown');
  early.close();
  early.popup();
  expect([early.destroyed, order()]).toEqual([true, []]);

  const own = new Plain('sets isClose itself');
  own.popup();
  // The flag set from outside must not make close believe that its work is done.
  own.isClose = true;
  own.close();
  expect(own.destroyed).toBe(true);
});

it('gives a view that is put right on the stage its place among the others', () => {
  const view = Object.assign(new View(), { name: 'view' });
  new Plain('dialog').popup();
  // The view was made before the dialog but reaches the stage after it, and still goes below.
  stage.addChild(view);
  expect(order()).toEqual(['view', 'dialog']);
  view.close();
  expect([view.destroyed, order()]).toEqual([true, ['dialog']]);
});

it('plays its effects on the way in and out, and shows a reusable one again', async () => {
  const toast = Object.assign(new Dialog(), { name: 'toast', width: 100, height: 50, reusable: true });
  toast.show();
  await step(400);
  toast.close();
  // While the closing effect runs the dialog keeps its place in the order. Being reusable, it is
  // then taken off but not destroyed.
  expect(order()).toEqual(['toast']);
  await step(400);
  expect([order(), toast.destroyed]).toEqual([[], false]);
  toast.show();
  expect(order()).toEqual(['toast']);

  toast.close();
  await step(60);
  // Shown again in the middle of its closing effect, it must stay; the old effect's end may not
  // remove it later.
  toast.show();
  await step(1000);
  expect([order(), toast.isClose]).toEqual([['toast'], false]);
});

it('takes no tap on a button of a dialog that is on its way out', async () => {
  // Plain has no closing effect, so one is taken from a fresh Dialog to leave time for a second
  // tap.
  const dialog = Object.assign(new Plain('shop'), { closeEffect: new Dialog().closeEffect });
  const buy = vi.fn(() => dialog.close());
  dialog.addChild(Object.assign(new GameNode(), { width: 400, height: 300 })).on('click', buy, dialog);
  dialog.popup();
  tap({ x: 650, y: 350 });
  await step(60);
  tap({ x: 650, y: 350 });
  await step(500);
  expect([buy.mock.calls.length, dialog.destroyed]).toEqual([1, true]);
});

it('closes all dialogs by their own close, but no view', () => {
  const view = Object.assign(new View(), { name: 'view' });
  view.show();
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Plain(name));
  for (const dialog of [a, b, c]) dialog.popup();
  const close = vi.spyOn(a, 'close');
  // The dialog passed in is spared. The spy shows that closing goes through the dialog's own
  // close, so an override would run too.
  screens.closeAll(b);
  expect([order(), close.mock.calls.length]).toEqual([['view', 'b'], 1]);
});
