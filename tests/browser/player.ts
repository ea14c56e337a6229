import type { Page } from 'playwright-core';
import type { GameNode } from '../../src/engine/node';

/** The open screens, as the page has them. */
declare global {
  var screens: { find(name: string): Record<string, GameNode & { text: string }> | undefined };
}

/** Lets the test look at the screens of a page that has just been opened. */
export async function knowScreens(page: Page) {
  const content = "import { screens } from '/src/engine/stack.ts'; Object.assign(window, { screens });";
  await page.addScriptTag({ type: 'module', content });
  await page.waitForFunction('globalThis.screens');
}

/** Clicks the middle of a named node, once its screen is there and the node can be seen. */
export async function click(page: Page, screen: string, name: string) {
  const place = await page.waitForFunction(
    ([screen, name]) => {
      const node = screens.find(screen)?.[name];
      for (let at: GameNode | null | undefined = node; at; at = at.parent) if (!at.visible) return;
      return node?.toStage(node.width / 2, node.height / 2);
    },
    [screen, name],
  );
  const { x, y } = (await place.jsonValue()) as { x: number; y: number };
  await page.mouse.click(x, y);
}

/** Waits until a label shows a text like this. */
export const shows = (page: Page, screen: string, name: string, text: string) =>
  page.waitForFunction(
    ([screen, name, text]) => screens.find(screen)?.[name].text.includes(text),
    [screen, name, text],
  );
