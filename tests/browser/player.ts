import type { Page } from 'playwright-core';
import type { GameNode } from '../../src/engine/node';

/** The open screens, as the page has them. */
declare global {
  var screens: { find(name: string): Record<string, GameNode & { text: string }> | undefined };
  /** Where the node that is to be clicked was in the last frame. */
  var lastPlace: At | undefined;
}

interface At {
  x: number;
  y: number;
}

/** Lets the test look at the screens of a page that has just been opened. */
export async function knowScreens(page: Page) {
  const content =
    "import { screens } from '/src/engine/stack.ts'; Object.assign(window, { screens, lastPlace: undefined });";
  await page.addScriptTag({ type: 'module', content });
  await page.waitForFunction('globalThis.screens');
}

/**
 * Clicks the middle of a node, once its screen is there and the node can be seen and stands still. Its name may be a
 * path: `page.nextBtn`.
 */
export async function click(page: Page, screen: string, name: string) {
  const place = await page.waitForFunction(
    ([screen, name]) => {
      const found = name
        .split('.')
        .reduce<unknown>((at, part) => (at as Record<string, unknown>)?.[part], screens.find(screen));
      const node = found as GameNode | undefined;
      for (let at: GameNode | null | undefined = node; at; at = at.parent) if (!at.visible) return;
      const place = node?.toStage(node.width / 2, node.height / 2);
      const stands = place?.x === lastPlace?.x && place?.y === lastPlace?.y;
      lastPlace = place;
      return stands && place;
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
