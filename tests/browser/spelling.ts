import type { Page } from 'playwright-core';
import type { SpelledWord } from '../../src/core/rules/spelling/SpelledWord';
import { click } from './player';

/** The letters of the next word once it lies there empty and can be spelled; none when the result is there. */
export async function nextWord(page: Page, game: string, result: string): Promise<string[]> {
  const letters = await page.waitForFunction(
    ([game, result]) => {
      if (screens.find(result)) return [];
      const { isHeld = true, cells } = (screens.find(game) ?? {}) as unknown as {
        isHeld?: boolean;
        cells?: { word: SpelledWord };
      };
      const open = cells?.word.cells.filter(({ isFixed }) => !isFixed);
      return !isHeld && open?.every(({ typed }) => !typed) && open.map(({ right }) => right);
    },
    [game, result],
  );
  return (await letters.jsonValue()) || [];
}

/** On the keyboard of the screen. */
export const tapKey = (page: Page, game: string, letter: string) => click(page, game, `keys.#${letter}`);
