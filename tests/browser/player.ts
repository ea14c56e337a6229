import type { Page } from 'playwright-core';
import { openBrowser } from '../../scripts/chromium';
import { serve } from '../../scripts/serve';
import type { GameNode } from '../../src/engine/node';
import type { nodeAt as findNodeAt } from '../../src/engine/pointer';
import { newPage } from './newPage';

/** The open screens, as the page has them. */
declare global {
  var screens: { find(name: string): Record<string, GameNode & { text: string }> | undefined };
  var nodeAt: typeof findNodeAt;
  /** Where the node that is to be clicked was in the last frame. */
  var lastPlace: At | undefined;
}

interface At {
  x: number;
  y: number;
}

/** The game with a browser that visits it; what its page complains about is noted. */
export async function openGame(browserArguments?: string[]) {
  const game = await serve(0);
  const browser = await openBrowser(browserArguments);
  const page = await newPage(browser, { viewport: { width: 1300, height: 700 } });
  const complaints: string[] = [];
  page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
  page.on('pageerror', ({ message }) => complaints.push(message));
  const close = async () => {
    await browser.close();
    await game.close();
  };
  return { address: game.address, browser, page, complaints, close };
}

/** Lets the test look at the screens of a page that has just been opened. */
export async function knowScreens(page: Page) {
  const content = `import { nodeAt } from '/src/engine/pointer.ts';
    import { screens } from '/src/engine/stack.ts';
    Object.assign(window, { nodeAt, screens, lastPlace: undefined });`;
  await page.addScriptTag({ type: 'module', content });
  await page.waitForFunction('globalThis.screens');
}

/**
 * Clicks the middle of a node, once its screen is there and the node stands still with nothing above it: a dialog on
 * its way out still covers what lies beneath. Its name may be a path: `page.nextBtn`.
 */
export async function click(page: Page, screen: string, name: string) {
  const place = await page.waitForFunction(
    ([screen, name]) => {
      const found = name
        .split('.')
        .reduce<unknown>((at, part) => (at as Record<string, unknown>)?.[part], screens.find(screen));
      const node = found as GameNode | undefined;
      const place = node?.toStage(node.width / 2, node.height / 2);
      // Some things sway a little all the time.
      const moved = Math.hypot((place?.x ?? 0) - (lastPlace?.x ?? 0), (place?.y ?? 0) - (lastPlace?.y ?? 0));
      const stands = !!lastPlace && moved < 0.5;
      lastPlace = place;
      let touched: GameNode | null | undefined = place && nodeAt(place.x, place.y);
      while (touched && touched !== node) touched = touched.parent;
      return stands && touched && place;
    },
    [screen, name],
  );
  const { x, y } = (await place.jsonValue()) as At;
  await page.mouse.click(x, y);
}

/** Taps where the finger of the newbie guide points, once this bubble stands there in full size. */
export async function follow(page: Page, bubble: string) {
  const place = await page.waitForFunction((text) => {
    const { confirmTxt, confirmBox, finger } = screens.find('GuideDialog') ?? screens.find('TalkBox') ?? {};
    return confirmTxt?.text.includes(text) && confirmBox.scaleX === 1 && finger.toStage(0, 0);
  }, bubble);
  const { x, y } = (await place.jsonValue()) as At;
  await page.mouse.click(x, y);
}

/** Waits until a label shows a text like this. */
export const shows = (page: Page, screen: string, name: string, text: string) =>
  page.waitForFunction(
    ([screen, name, text]) => screens.find(screen)?.[name].text.includes(text),
    [screen, name, text],
  );
