/*
 * Plays a level of the deep sea in both of its modes and checks its stars, then looks for them
 * again after a new visit. pickMeanings plays the first mode and writeWords the second, which
 * finds its keys through typeLetter; showsWon waits for the state that should follow. The second
 * test takes the other way in, from the world map.
 */
import { afterAll, expect, test } from 'vitest';
import type { LevelSelectView } from '../../src/features/adventure/deepSea/LevelSelectView';
import type { SpellWordView } from '../../src/features/wordModes/dictation/SpellWordView';
import { pickMeanings } from './pickMeanings';
import { click, openGame, tap } from './player';

const { page, complaints, visit, close } = await openGame();
afterAll(close);

/**
 * Runs inside the page, so it can use nothing from this module but types. It returns 'over' at the
 * result, the centre of the expected key in stage coordinates while letters are taken, or
 * undefined, which keeps the caller waiting.
 */
const typeLetter = () => {
  if (screens.find('MywordResult')) return 'over';
  const game = screens.find('SpellWordView') as unknown as SpellWordView | undefined;
  const { isOpen, dictated } = (game ?? {}) as unknown as {
    isOpen?: boolean;
    dictated: { expected: string };
  };
  const key = isOpen && game?.keys.child(dictated.expected);
  return key ? key.toStage(key.width / 2, key.height / 2) : undefined;
};

/** Writes what is heard, letter by letter, until the result is there. */
async function writeWords() {
  for (;;) {
    // Asked anew for every letter, since the expected one changes with each tap.
    const key = await (await page.waitForFunction(typeLetter)).jsonValue();
    if (key === 'over' || !key) return;
    await tap(page, key);
  }
}

/** The stars of the first level, and whether the second one is open, once they are as they should be. */
const showsWon = (stars: number, nextIsOpen: boolean) =>
  page.waitForFunction(
    ([stars, nextIsOpen]) => {
      const [first, second] =
        (screens.find('LevelSelectView') as unknown as LevelSelectView)?.levelList.shownCells ?? [];
      const lit = [first?.meaningStar, first?.spellingStar].filter((star) => star?.skin.includes('亮'));
      return first && lit.length === stars && second.levelTxt.visible === nextIsOpen;
    },
    [stars, nextIsOpen],
  );

test('who has passed the six islands plays a level of the deep sea in both modes, and finds it won after a reload', async () => {
  await visit('study');
  await click(page, 'StudyEntryDialog', 'changeIslandBtn');
  await click(page, 'WorldMap', 'island7');
  await click(page, 'IslandConfirmDialog', 'sureBtn');
  await click(page, 'StudyEntryDialog', 'dmxBtn');
  await click(page, 'SevenIsland', 'book7');
  await showsWon(0, false);

  await click(page, 'LevelSelectView', 'levelList.shownCells.0');
  await click(page, 'LevelSelectView', 'meaningBtn');
  await pickMeanings(page, 'MywordResult');
  await click(page, 'MywordResult', 'sureBtn');
  // One star does not open the second level; that takes both modes, as the wait after the spelling
  // shows.
  await showsWon(1, false);
  await click(page, 'LevelSelectView', 'spellingBtn');
  await writeWords();
  await click(page, 'MywordResult', 'sureBtn');
  await showsWon(2, true);

  // The visit starts the game again, so stars seen now were kept and not just left on the screen.
  await visit('study');
  await click(page, 'StudyEntryDialog', 'dmxBtn');
  await click(page, 'SevenIsland', 'book7');
  await showsWon(2, true);
  expect(complaints).toEqual([]);
});

test('the deep sea opens from the world map', async () => {
  // Starts on the map itself; it is enough here that the level list opens, and nothing is played.
  await visit('worldMapFar');
  await click(page, 'WorldMap', 'island7');
  await click(page, 'IslandConfirmDialog', 'sureBtn');
  await click(page, 'SevenIsland', 'book7');
  await page.waitForFunction(() => screens.find('LevelSelectView'));
  expect(complaints).toEqual([]);
});
