import type { Page } from 'playwright-core';
import { inject } from 'vitest';
import { openBrowser } from '../../scripts/chromium';
import { serve } from '../../scripts/serve';
import type { ServerOptions } from '../../server/main';
import type { GameNode } from '../../src/engine/node';
import type { nodeAt as findNodeAt, rests as nodeRests } from '../../src/engine/pointer';
import type { clock as gameClock } from '../../src/engine/time/clock';
import { DENSITY, newPage } from './newPage';

/** The open screens, as the page has them. */
declare global {
  var screens: {
    find(name: string): Record<string, GameNode & { text: string }> | undefined;
    screens: GameNode[];
  };
  var nodeAt: typeof findNodeAt;
  var rests: typeof nodeRests;
  var clock: typeof gameClock;
  /** What the last tap has hit. */
  var touched: GameNode | undefined;
  var touchedAt: number;
  /** How many were drawn. */
  var pictures: number;
  /** Where the node that is to be clicked was in the last picture. */
  var lastPlace: (At & { picture: number }) | undefined;
}

interface At {
  x: number;
  y: number;
}

/** The game with a browser that visits it; what its page complains about is noted. */
export async function openGame(browserArguments: string[] = [], options?: ServerOptions) {
  const game = await serve(0, { site: inject('site'), ...options });
  // Putting the page together is quicker without a graphics card that is only played by software.
  const browser = await openBrowser(['--disable-gpu-compositing', ...browserArguments]);
  const page = await newPage(browser, { viewport: { width: 1300, height: 700 } });
  const complaints: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(`${message.text()} ${message.location().url}`);
  });
  page.on('pageerror', ({ message }) => complaints.push(message));
  /** Opens a screen by its name, as soon as the page stands. */
  const visit = async (screen: string) => {
    await page.goto(`${game.address}/?screen=${screen}`);
    await knowScreens(page);
    await page.waitForFunction('globalThis.ciyu');
  };
  const close = async () => {
    await browser.close();
    await game.close();
  };
  return { address: game.address, browser, page, complaints, visit, close };
}

/** One of `pages/` in place of the game, but under its address. */
export async function openPart(page: Page, address: string, name: string) {
  const body = `<script type="module" src="/${name}.js"></script>`;
  await page.route('**/part', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${address}/part`);
}

/** Lets the test look at the screens of a page that has just been opened. */
export async function knowScreens(page: Page) {
  await page.addScriptTag({ type: 'module', url: '/known.js' });
  await page.waitForFunction('globalThis.screens');
}

/** Taps a place of the stage. */
export const tap = (page: Page, { x, y }: At) => page.mouse.click(x / DENSITY, y / DENSITY);

/**
 * Taps the place that `find` waits for. The loading overlay may just have come: a player sees that, and taps again when it is
 * gone. A page that the tap has ended holds nobody up.
 */
export async function tapWhere(page: Page, find: () => Promise<{ jsonValue(): Promise<unknown> }>) {
  await tap(page, (await (await find()).jsonValue()) as At);
  const covered = page.evaluate(() => {
    let at = touched;
    while (at && at.name !== 'SmallLoading') at = at.parent ?? undefined;
    touched = undefined;
    return !!at;
  });
  if (await covered.catch(() => false)) await tapWhere(page, find);
}

/**
 * Clicks the middle of a node, once its screen is there and the node stands still with nothing above it: a dialog on
 * its way out still covers what lies beneath. Its name may be a path: `page.nextBtn`, or `keys.#a` for a named child.
 * `down`: where in the node, from its top (0) to its foot (1).
 */
export const click = (page: Page, screen: string, name: string, down = 0.5) =>
  tapWhere(page, () => page.waitForFunction(placeOf, [screen, name, down] as const));

function placeOf([screen, name, down]: readonly [string, string, number]) {
  // Another tap, sooner and nearly at the same place, would be the second of a double tap, which the game ignores.
  if (lastPlace?.picture === pictures || clock.now() - touchedAt <= 400) return false;
  const found = name
    .split('.')
    .reduce<unknown>(
      (at, part) =>
        part.startsWith('#')
          ? (at as GameNode | undefined)?.child(part.slice(1))
          : (at as Record<string, unknown>)?.[part],
      screens.find(screen),
    );
  const node = found as GameNode | undefined;
  const place = node?.toStage(node.width / 2, node.height * down);
  // Some things sway a little all the time.
  const moved = Math.hypot((place?.x ?? 0) - (lastPlace?.x ?? 0), (place?.y ?? 0) - (lastPlace?.y ?? 0));
  const stands = !!lastPlace && moved < 2;
  lastPlace = place && { ...place, picture: pictures };
  let touched: GameNode | null | undefined = place && nodeAt(place.x, place.y);
  // Nobody taps on what has only just come.
  if (touched && rests(touched)) return false;
  while (touched && touched !== node) touched = touched.parent;
  return stands && touched && place;
}

/**
 * Taps where the finger of the newbie guide points, once this bubble stands there in full size. Whoever taps sooner than
 * a player can read it makes a double tap of it with the tap before, and the game ignores that.
 */
export const follow = (page: Page, bubble: string) =>
  tapWhere(page, () =>
    page.waitForFunction((text) => {
      const { confirmTxt, confirmBox, finger } = screens.find('GuideDialog') ?? screens.find('TalkBox') ?? {};
      const isRead = clock.now() - touchedAt > 500;
      return isRead && confirmTxt?.text.includes(text) && confirmBox.scaleX === 1 && finger.toStage(0, 0);
    }, bubble),
  );

/** On to the next word of the guided study, as soon as it takes the tap. False: the result is there. */
export async function turnPage(page: Page) {
  const place = await page.waitForFunction(() => {
    if (screens.find('MywordResult')) return 'over';
    const study = screens.find('WordStudyModeDialog');
    const words = study?.wordDetailView as unknown as { isRenderComplete: boolean; clickLock: boolean };
    // The word that was left stays until the next one has come; then the loading overlay lies above.
    const isReady = words?.isRenderComplete && !words.clickLock && !screens.find('SmallLoading');
    return study && !study.isShowAni && isReady;
  });
  if ((await place.jsonValue()) === 'over') return false;
  await click(page, 'WordStudyModeDialog', 'wordDetailView.nextBtn');
  return true;
}

/** Waits until a label shows a text like this. */
export const shows = (page: Page, screen: string, name: string, text: string) =>
  page.waitForFunction(
    ([screen, name, text]) => screens.find(screen)?.[name].text.includes(text),
    [screen, name, text],
  );
