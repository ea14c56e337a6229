import { afterAll, expect, test } from 'vitest';
import type { VideoDialog } from '../../src/widgets/video/VideoDialog';
import { click, openGame } from './player';

const { page, complaints, visit, close } = await openGame();
afterAll(close);

const FIRST_LETTERS = 'l1List.shownCells.0';

/** Opens the film of the lesson, and sees how it begins. */
async function watch() {
  await click(page, 'LetterModeSelect', 'learnMode');
  await page.waitForFunction(() => {
    const film = (screens.find('VideoDialog') as unknown as VideoDialog)?.videoElement;
    return film?.isfullscreen && film.currentTime > 0.5;
  });
}

test('a child comes to the first letters, sees their film, plays their game, and finds the way back', async () => {
  await visit('studyCourses');
  await click(page, 'StudyEntryDialog', 'pdBtn');
  await page.waitForFunction(() => screens.find('PhoncisView')?.processTxt.text);
  await click(page, 'PhoncisView', 'letterBtn');
  await click(page, 'PhoncisLetterView', FIRST_LETTERS);
  await watch();
  await click(page, 'VideoDialog', 'videoElement.backBtn');
  await watch();
  await page.evaluate(() => {
    const film = (screens.find('VideoDialog') as unknown as VideoDialog).videoElement;
    film.currentTime = film.totalTime - 1;
  });
  // It ends, and leads on by itself.
  await click(page, 'LetterModeSelect', 'gameMode');
  await click(page, 'MatchGameView', 'closeBtn');
  // The game takes a second tap at the same place at once for a double tap, so something lies between two ways back.
  await click(page, 'PhoncisLetterView', FIRST_LETTERS);
  await click(page, 'LetterModeSelect', 'closeBtn');
  await click(page, 'PhoncisLetterView', 'closeBtn');

  await click(page, 'PhoncisView', 'allgameBtn');
  await click(page, 'GameMenuView', 'gameList.shownCells.2');
  await click(page, 'LessonSelectDialog', 'lessonList.shownCells.0.startBtn');
  await click(page, 'MatchGameView', 'closeBtn');
  await click(page, 'GameMenuView', 'tabList.shownCells.1');
  await click(page, 'GameMenuView', 'closeBtn');
  await page.waitForFunction(() => screens.screens.at(-1)?.name === 'PhoncisView');
  expect(complaints).toEqual([]);
});
