import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../../scripts/chromium';
import { serve } from '../../scripts/serve';
import type { Video } from '../../src/engine/video';
import { newPage } from './newPage';

const SCREEN = `<script type="module">
  import { startEngine } from '/src/engine/browser/start.ts';
  import { stage } from '/src/engine/stage.ts';
  import { Video } from '/src/engine/video.ts';
  await startEngine();
  window.show = (url) => {
    window.told = [];
    window.video?.destroy();
    window.video = stage.addChild(new Video());
    Object.assign(video, { width: 640, height: 360 });
    for (const event of ['metadata', 'ready', 'held', 'ended', 'failed'])
      video.on(event, () => told.push(event), {});
    video.url = url;
  };
  show('/assets/videos/course/1.mp4');
  video.on('held', () => console.log('held'), window);
  video.play();
  window.ready = true;
</script>`;

/** What the page above has. */
declare const video: Video;
declare const told: string[];

let game: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
let page: Page;

/** The colours of a point of the stage: the film as the player sees it. */
async function colorAt(x: number, y: number) {
  const picture = await page.screenshot({ clip: { x, y, width: 1, height: 1 } });
  const { default: sharp } = await import('sharp');
  return [...(await sharp(picture).removeAlpha().raw().toBuffer())];
}

const tells = (event: string) => page.waitForFunction((event) => told.includes(event), event);

beforeAll(async () => {
  game = await serve(0);
  browser = await openBrowser(['--autoplay-policy=document-user-activation-required']);
  page = await newPage(browser, { viewport: { width: 1300, height: 700 } });
  // The game's address without the game.
  await page.route('**/screen', (route) => route.fulfill({ contentType: 'text/html', body: SCREEN }));
  await page.goto(`${game.address}/screen`);
  await page.waitForFunction('window.ready');
});
afterAll(async () => {
  await browser?.close();
  await game?.close();
});

test('before the first tap the browser holds a film', async () => {
  const untouched = await newPage(browser);
  await untouched.route('**/screen', (route) => route.fulfill({ contentType: 'text/html', body: SCREEN }));
  // Asking the page for anything would count as a tap, so it has to tell by itself.
  const held = untouched.waitForEvent('console', (message) => message.text() === 'held');
  await untouched.goto(`${game.address}/screen`);
  await held;
  expect(await untouched.evaluate(() => [video.playing, told])).toEqual([
    false,
    ['metadata', 'ready', 'held'],
  ]);
  await untouched.evaluate(() => video.play());
  await untouched.waitForFunction(() => video.position > 0.1);
  await untouched.close();
});

test('the film plays in the canvas, is wound, and ends once', async () => {
  await page.evaluate(`show('/assets/videos/course/1.mp4')`);
  await tells('ready');
  const film = await page.evaluate(() => video.film);
  expect(film).toEqual({ width: 960, height: 540, duration: expect.closeTo(14, 0) });

  await page.evaluate(() => {
    video.position = 7;
    video.play();
  });
  await page.waitForFunction(() => video.position > 7.3);
  // The meadow at the fox's feet.
  const [red, green, blue] = await colorAt(250, 280);
  expect(green).toBeGreaterThan(Math.max(red, blue) + 30);

  await page.evaluate(() => {
    video.position = 13.6;
  });
  await tells('ended');
  await page.waitForTimeout(200);
  expect(await page.evaluate(() => told)).toEqual(['metadata', 'ready', 'ended']);
});

test('a missing film tells its failure once', async () => {
  await page.evaluate(`show('/assets/films/missing.mp4')`);
  await tells('failed');
  await page.waitForTimeout(200);
  expect(await page.evaluate(() => told)).toEqual(['failed']);
});
