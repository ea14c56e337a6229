import type { Page } from 'playwright-core';
import { click } from './player';

/** The exercise, as far as a player sees it. */
interface Game {
  isOpen?: boolean;
  right?: { Cn: string };
  answerList?: { shownCells: { optionTxt: { text: string } }[] };
}

/** Taps the right meaning of each word until the result is there, and gives how many they were. */
export async function pickMeanings(page: Page, result: string) {
  for (let count = 0; ; count++) {
    const row = await page.waitForFunction((result) => {
      if (screens.find(result)) return 'over';
      const { isOpen, right, answerList } = (screens.find('ListenAndPick') ?? {}) as unknown as Game;
      const row = answerList?.shownCells.findIndex(({ optionTxt }) => optionTxt.text === right?.Cn) ?? -1;
      return isOpen && row >= 0 && `answerList.shownCells.${row}`;
    }, result);
    const name = `${await row.jsonValue()}`;
    if (name === 'over') return count;
    await click(page, 'ListenAndPick', name);
    await page.waitForFunction(() => !(screens.find('ListenAndPick') as unknown as Game | undefined)?.isOpen);
  }
}
