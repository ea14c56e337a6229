/*
 * Checks how the game's own film player behaves in a browser that lets nothing play before a tap.
 * The page keeps the events it was told in `told`, and the tests wait for one of them and then
 * compare the whole list, which also shows the order and any event that came twice. The first two
 * tests use pages of their own, because a tap can't be taken back; the last two share one page.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Video } from '../../src/engine/video';
import { newPage, PATIENCE } from './newPage';
import { openGame, openPart } from './player';

/** What the page has. */
declare const video: Video;
declare const told: string[];

const { address, browser, close } = await openGame(['--autoplay-policy=document-user-activation-required']);
afterAll(close);
// The colours of the film are looked at.
const page = await newPage(browser, { viewport: { width: 1300, height: 700 }, deviceScaleFactor: 1 });

/** The colours of a point of the stage: the film as the player sees it. */
async function colorAt(x: number, y: number) {
  // At a scale of 1 the clip is a single pixel, so the raw bytes are just its red, green and blue.
  const picture = await page.screenshot({ clip: { x, y, width: 1, height: 1 } });
  const { default: sharp } = await import('sharp');
  return [...(await sharp(picture).removeAlpha().raw().toBuffer())];
}

/**
 * Looks through everything told so far, so an event that came before the wait is found too.
 */
const tells = (event: string) => page.waitForFunction((event) => told.includes(event), event);

beforeAll(async () => {
  await openPart(page, address, 'video');
  await page.waitForFunction('window.ready');
});

test('before the first tap the browser holds a film', async () => {
  const untouched = await newPage(browser);
  // Asking the page for anything would count as a tap, so it has to tell by itself.
  const held = untouched.waitForEvent('console', (message) => message.text() === 'held');
  await openPart(untouched, address, 'video');
  await held;
  expect(await untouched.evaluate(() => [video.playing, told])).toEqual([
    false,
    ['metadata', 'ready', 'held'],
  ]);
  await untouched.evaluate(() => video.play());
  await untouched.waitForFunction(() => video.position > 0.1);
  await untouched.close();
});

test('a phone that loads only the length until the film is played gets it with the tap', async () => {
  const phone = await newPage(browser);
  // Has to be in place before the page makes its first video element.
  await phone.addInitScript(loadOnlyTheLength);
  await openPart(phone, address, 'video');
  await phone.waitForFunction(`globalThis.told?.includes('ready')`);
  await phone.evaluate(() => video.play());
  await phone.waitForFunction(() => video.position > 0.1);
  await phone.close();
});

/** Films tell that they can play only after `play()`, as small phones have it. */
function loadOnlyTheLength() {
  const make = document.createElement;
  document.createElement = function (this: Document, name: string) {
    const element = make.call(this, name);
    if (!(element instanceof HTMLVideoElement)) return element;
    let played = false;
    // These listeners are added as soon as the element exists, and so run before those of the
    // player. Until `play()` they stop the event there; the length, which comes with
    // 'loadedmetadata', gets through.
    for (const event of ['loadeddata', 'canplay', 'canplaythrough'])
      element.addEventListener(event, (told) => played || told.stopImmediatePropagation());
    // Covers the browser's own method on this element alone. The mark is set first, so that the
    // events which playing brings are let through.
    element.play = () => {
      played = true;
      return HTMLVideoElement.prototype.play.call(element);
    };
    return element;
  } as typeof make;
}

test('the film plays in the canvas, is wound, and ends once', async () => {
  await page.evaluate(`show('/assets/videos/welcome.mp4')`);
  await tells('ready');
  const film = await page.evaluate(() => video.film);
  const duration = film?.duration ?? 0;
  expect(film).toMatchObject({ width: 1280, height: 720 });
  expect(duration).toBeGreaterThan(10);

  await page.evaluate(() => {
    video.position = 7;
    video.play();
  });
  // Beyond 7.3 the film has really gone on from where it was wound to, and not merely taken the
  // new position.
  await page.waitForFunction(() => video.position > 7.3);
  // The meadow, between dragon and fox.
  const greenness = async () => {
    const [red, green, blue] = await colorAt(215, 300);
    // How far green stands out: a point of 60, 120, 50 gives 60, while grey gives 0.
    return green - Math.max(red, blue);
  };
  // Asked repeatedly, as the picture may reach the canvas later than the position changes.
  await expect.poll(greenness, { timeout: PATIENCE }).toBeGreaterThan(30);

  await page.evaluate((end) => {
    // Wound close to the end, so that the film ends by playing and the test needn't sit through
    // it.
    video.position = end;
  }, duration - 0.4);
  await tells('ended');
  // Leaves time for a second 'ended' to come, which the exact list would then show.
  await page.waitForTimeout(200);
  expect(await page.evaluate(() => told)).toEqual(['metadata', 'ready', 'ended']);
});

test('a missing film tells its failure once', async () => {
  await page.evaluate(`show('/assets/films/missing.mp4')`);
  await tells('failed');
  await page.waitForTimeout(200);
  expect(await page.evaluate(() => told)).toEqual(['failed']);
});
