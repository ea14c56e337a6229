/*
 * Checks which nodes are left out of drawing because an opaque screen covers them. A view holds
 * the node below, cover puts a dialog of the stage's size over it, and prepareToDraw works out
 * anew what is seen before isSeen is asked. Tests change one thing at a time and look whether the
 * node below returns.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Image } from '../../src/engine/image';
import { GameNode } from '../../src/engine/node';
import { isSeen } from '../../src/engine/place';
import { Dialog, FADE, View } from '../../src/engine/screen';
import { Rect } from '../../src/engine/shapes';
import { prepareToDraw } from '../../src/engine/sight';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { step, useFiles } from '../support/engine';

const SCREEN = { width: 1300, height: 700 };

/** A picture's head; only the second kind can hold what is seen through. */
function webp(kind: 'VP8 ' | 'VP8X') {
  const head = Buffer.from(`RIFF\0\0\0\0WEBP${kind}`.padEnd(32, '\0'), 'latin1');
  if (kind === 'VP8 ') head.writeUInt16LE(10, 26);
  if (kind === 'VP8 ') head.writeUInt16LE(10, 28);
  return head;
}

let hub: View;
let below: GameNode;

beforeEach(() => {
  for (const screen of screens.screens) screen.destroy();
  stage.resize(1300, 700);
  hub = new View();
  hub.show();
  below = hub.addChild(new GameNode());
});

/**
 * The answer is only as fresh as the last prepareToDraw, so it is run before each question.
 */
const hubIsSeen = () => {
  prepareToDraw();
  return isSeen(below.display);
};

/**
 * The dialog has the stage's exact size and opens without effect, so it covers at once. FADE is
 * kept for the test that watches it close.
 */
function cover(ground: GameNode = Object.assign(new Rect(), { fillColor: '#ffffff' })) {
  const dialog = Object.assign(new Dialog(), { ...SCREEN, fitsItself: true, closeEffect: FADE });
  dialog.popup({ effect: false });
  dialog.addChild(Object.assign(ground, SCREEN));
  return dialog;
}

it('leaves out what a screen covers, until that can be seen again', async () => {
  const dialog = cover();
  const ground = dialog.children[0];
  expect(hubIsSeen()).toBe(false);

  // Each pair breaks one condition of a cover and mends it again: full size, full opacity, being
  // visible, exact place, no mask. A shift of one pixel already uncovers an edge.
  const reveals: [() => void, () => void][] = [
    [() => stage.resize(1400, 700), () => stage.resize(1300, 700)],
    [() => (ground.alpha = 0.9), () => (ground.alpha = 1)],
    [() => (ground.visible = false), () => (ground.visible = true)],
    [() => (dialog.x = 1), () => (dialog.x = 0)],
    [() => (dialog.mask = dialog.addChild(new Rect())), () => (dialog.mask = null)],
  ];
  for (const [reveal, undo] of reveals) {
    reveal();
    expect(hubIsSeen()).toBe(true);
    undo();
    expect(hubIsSeen()).toBe(false);
  }

  dialog.close();
  // Right after close the fade has not yet changed anything, so the cover still holds. By 50 later
  // it can be seen through, well before the dialog is destroyed.
  expect(hubIsSeen()).toBe(false);
  await step(50);
  expect([hubIsSeen(), dialog.destroyed]).toEqual([true, false]);
});

it('takes only a picture for a cover that nothing can be seen through', async () => {
  useFiles({ 'wall.png': webp('VP8 '), 'glass.png': webp('VP8X') });
  const picture = new Image();
  cover(picture);
  for (const [skin, seen] of [
    ['wall.png', false],
    ['glass.png', true],
    ['', true],
  ] as const) {
    // The same picture changes its skin each time, so the verdict on the earlier one must not
    // stick.
    picture.skin = skin;
    await step(100);
    expect([skin, hubIsSeen()]).toEqual([skin, seen]);
  }
});

it('draws what is lifted above the cover, and what lies in front of it', () => {
  const dialog = cover();
  const front = dialog.addChild(new GameNode());
  expect([hubIsSeen(), isSeen(front.display)]).toEqual([false, true]);
  // Lifted to the top layer, the node is in front of the dialog and is drawn. The returned
  // function puts it back beneath the cover.
  const putBack = below.moveInto(screens.top);
  expect(hubIsSeen()).toBe(true);
  putBack();
  expect(hubIsSeen()).toBe(false);
});

it('draws a picture with children anew after a cover within its screen: its old drawing lies elsewhere', () => {
  const picture = hub.addChild(new Image());
  picture.addChild(new GameNode());
  const drawnAnew = vi.fn();
  // The display's 'unload' event is taken as the sign that the old drawing was dropped.
  picture.display.on('unload', drawnAnew);
  hub.addChild(Object.assign(new Rect(), { ...SCREEN, fillColor: '#ffffff' }));
  prepareToDraw();
  expect(drawnAnew).toHaveBeenCalledOnce();
});
