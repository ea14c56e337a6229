/*
 * Tries the engine in a real browser, on a page that offers its parts as globals for the tests to
 * read and change. The tests share one browser, but each opens a page of its own shape and closes
 * it at the end. Real mouse, touch and key input is aimed by turning places on the stage into
 * places on the page, and what the screen noticed is read from a log that each reading empties.
 */
import type { Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import type { areAllHere as AreAllHere } from '../../src/engine/load/picture';
import type { GameNode } from '../../src/engine/node';
import type { Speaker } from '../../src/engine/sound/speaker';
import type { screens as Screens } from '../../src/engine/stack';
import type { stage as Stage } from '../../src/engine/stage';
import { newPage } from './newPage';
import type { TestScreen } from './pages/engine';
import { openGame, openPart } from './player';

/** What the page has. */
declare const screen: TestScreen;
declare const speaker: Speaker;
declare const stage: typeof Stage;
declare const screens: typeof Screens;
declare const areAllHere: typeof AreAllHere;

const { address, browser, close } = await openGame(['--autoplay-policy=no-user-gesture-required']);
afterAll(close);

async function openPage(width: number, height: number, deviceScaleFactor = 1) {
  const page = await newPage(browser, { viewport: { width, height }, deviceScaleFactor, hasTouch: true });
  await openPart(page, address, 'engine');
  // The tests use the page's globals right after this, so they must exist first. The string is
  // evaluated in the page until it gives something truthy.
  await page.waitForFunction('globalThis.screens');
  return page;
}

/** Where a part of the screen lies on the page, which is turned when it is upright. */
async function placeOf(page: Page, part: 'input' | 'button' | 'list', x = 0.5, y = 0.5) {
  // x and y are shares of the node's own size, so the default 0.5 is its middle.
  const place = await page.evaluate(
    ([part, x, y]) => {
      const node = screen[part] as GameNode;
      return node.toStage(node.width * x, node.height * y);
    },
    [part, x, y] as const,
  );
  const { width, height } = page.viewportSize() as { width: number; height: number };
  const density = await page.evaluate(() => devicePixelRatio);
  // The stage counts device pixels, the mouse CSS pixels. On a page of 400 by 800 with density 2,
  // the stage point (800, 400) becomes (400, 200) here, and the quarter turn makes it (400 - 200,
  // 400) = (200, 400), the middle of the page.
  const at = { x: place.x / density, y: place.y / density };
  return height > width ? { x: width - at.y, y: at.x } : at;
}

/**
 * Taking the entries out leaves the log empty, so the next reading holds just what came after this
 * one.
 */
const heard = (page: Page) => page.evaluate(() => screen.heard.splice(0));

test('an upright phone shows all turned, and taps and typing arrive', async () => {
  const page = await openPage(400, 800, 2);
  // The long side becomes the width: 800 × 2 = 1600, and 400 × 2 = 800 for the height.
  expect(await page.evaluate(() => [stage.width, stage.height])).toEqual([1600, 800]);

  const button = await placeOf(page, 'button');
  await page.mouse.move(button.x, button.y);
  await page.mouse.down();
  // The button grows while it is held. Waiting for that makes sure that the press was handled
  // before the release follows.
  await page.waitForFunction(() => screen.button.scaleX === 1.1);
  await page.mouse.up();
  expect(await heard(page)).toEqual(['up', 'click']);

  const input = await placeOf(page, 'input');
  await page.touchscreen.tap(input.x, input.y);
  const field = await page.locator('input').boundingBox();
  // The real input element is turned with the stage, so its box on the page is narrow and tall.
  // Half of its 40 pixels, added to its left edge, gives the middle that was tapped.
  expect([field?.width, field?.height]).toEqual([expect.closeTo(40, 0), expect.closeTo(200, 0)]);
  expect((field?.x ?? 0) + 20).toBeCloseTo(input.x, 0);
  // Drops what the tap left in the log, so that the next reading holds the typed letters alone.
  await heard(page);
  await page.keyboard.type('Hi');
  expect([await page.evaluate(() => screen.input.text), await heard(page)]).toEqual(['Hi', ['H', 'i']]);
  await page.close();
});

test('sounds wait for no tap where the browser lets them play at once', async () => {
  const page = await openPage(1000, 600);
  expect(await page.evaluate(() => speaker.firstTap)).toBeUndefined();
  await page.close();
});

test('music that was never paused is resumed without beginning twice', async () => {
  const page = await openPage(1000, 600);
  const begun = await page.evaluate(async () => {
    const files = await (await fetch('version.json')).json();
    const { start } = AudioBufferSourceNode.prototype;
    return new Promise<number>((told) => {
      let begun = 0;
      // Counts the starts of sound sources while still passing them on to the browser.
      AudioBufferSourceNode.prototype.start = function (...when) {
        start.apply(this, when);
        // Only the first start sets the timer. The timer is needed because the voice has no value
        // until play has returned, and the start may happen inside that call. A second start
        // caused by resume would make the count 2.
        if (begun++) return;
        setTimeout(() => {
          voice.resume();
          told(begun);
        });
      };
      const voice = speaker.play(files['sound/click.wav'], 0, 1, () => {});
    });
  });
  expect(begun).toBe(1);
  await page.close();
});

test('a sound is over after its time also while the audio stands still, and sets it going', async () => {
  const page = await openPage(1000, 600);
  const stoppedAt = await page.evaluate(async () => {
    const { audio } = speaker as unknown as { audio: AudioContext };
    const files = await (await fetch('version.json')).json();
    // The clock of a suspended context stands still, while the property defined below tells the
    // engine that it is running.
    await audio.suspend();
    // As in Safari after another app was in front.
    Object.defineProperty(audio, 'state', { value: 'running' });
    // This settles only when the engine reports the end of the sound, which it can't learn from
    // the audio clock as long as that doesn't move.
    await new Promise<void>((ended) => speaker.play(files['sound/click.wav'], 2, 1, ended));
    return audio.currentTime;
  });
  // The clock can pass the remembered time only if the context has been set going again.
  await page.waitForFunction(
    (stoppedAt) => (speaker as unknown as { audio: AudioContext }).audio.currentTime > stoppedAt,
    stoppedAt,
  );
  await page.close();
});

test('a Chinese word becomes text when it is chosen, not while it is spelt', async () => {
  const page = await openPage(1000, 600);
  await page.evaluate(() => {
    screen.input.focus = true;
    screen.input.text = '我';
  });
  const keyboard = await page.context().newCDPSession(page);
  await page.keyboard.press('End');
  // A composition puts "ni" into the field as unfinished text, which must not reach the node yet.
  // The insertion that follows commits the chosen character, after the one that was already there.
  await keyboard.send('Input.imeSetComposition', { text: 'ni', selectionStart: 2, selectionEnd: 2 });
  expect(await page.evaluate(() => screen.input.text)).toBe('我');
  await keyboard.send('Input.insertText', { text: '你' });
  expect(await page.evaluate(() => screen.input.text)).toBe('我你');

  // The field goes where its node goes, and away with it.
  await page.evaluate(() => {
    screen.input.x = 400;
  });
  // On a wide page with density 1 a stage pixel is a CSS pixel, so 400 can be compared without
  // converting.
  await page.waitForFunction(() => document.querySelector('input')?.getBoundingClientRect().x === 400);
  await page.evaluate(() => {
    screen.input.visible = false;
  });
  await page.waitForFunction(() => !screen.input.focus && !document.querySelector('input'));
  await page.close();
});

test('a list follows the finger, also outside the page, and takes that for no tap', async () => {
  const page = await openPage(1000, 600);
  const { x, y } = await placeOf(page, 'list');
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y - 100, { steps: 4 });
  // The finger went up by 100 pixels, so the list has scrolled by the same 100.
  expect(await page.evaluate(() => screen.list.scrollValue)).toBe(100);
  await page.mouse.move(x, -50, { steps: 4 });
  await page.mouse.up();
  // No row is logged: a press that became a drag doesn't count as a tap, even when it is released
  // above the page. The click below doesn't move, so it does name a row; which one depends on how
  // far the list ran.
  expect(await heard(page)).toEqual(['up']);
  await page.waitForFunction(() => screen.list.scrollValue > 350);
  await page.mouse.click(x, y);
  expect((await heard(page)).at(-1)).toMatch(/^row \d+$/);
  await page.close();
});

test('open dialogs stay in the middle when the page changes its shape', async () => {
  const page = await openPage(1400, 600);
  // What evaluate returns is serialized out of the page, so a plain number is returned instead of
  // the opened dialogs.
  await page.evaluate(() => ['one', 'two'].map((name) => screen.open(name)).length);
  await page.setViewportSize({ width: 500, height: 900 });
  await page.waitForFunction(() => stage.width === 900);
  const middle = await page.evaluate(() =>
    screens.dialogs.map((dialog) => ({ ...dialog.toStage(300, 200), scale: dialog.scaleX })),
  );
  // A page of 500 by 900 is shown turned, as a stage of 900 by 500 with its middle at (450, 250).
  // The point (300, 200) inside each dialog must land there, with the dialog scaled by 500 / 600,
  // about 0.83.
  const expected = { x: expect.closeTo(450), y: expect.closeTo(250), scale: expect.closeTo(500 / 600) };
  expect(middle).toEqual([expected, expected]);
  await page.close();
});

test('a graphics card that was gone for a while has all pictures again', async () => {
  const page = await openPage(1000, 600);
  await page.evaluate(() => screen.showPictures());
  // The picture to compare with is worth something only once nothing is still loading.
  await page.waitForFunction(() => areAllHere());
  const before = await page.screenshot();
  await page.evaluate(async () => {
    const card = document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
    card?.loseContext();
    // The page learns of the loss through an event that comes later, so it gets time to handle
    // that before the context returns.
    await new Promise((later) => setTimeout(later, 100));
    card?.restoreContext();
  });
  // The pictures come back bit by bit, so screenshots are taken until one has the same bytes as
  // the first.
  await expect.poll(async () => (await page.screenshot()).equals(before), { timeout: 20_000 }).toBe(true);
  await page.close();
});
