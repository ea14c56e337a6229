/*
 * Saves the share card through the browser's download and examines the picture file itself. Its
 * format and size are checked first, then two squares cut out of it show by their colours that the
 * code and the hero were drawn.
 */
import sharp from 'sharp';
import { afterAll, expect, test } from 'vitest';
import { click, openGame } from './player';

const { page, visit, complaints, close } = await openGame();
afterAll(close);

test("a player's card is saved as a picture of its own size, with all that is on it", async () => {
  await visit('shareCard');
  await page.waitForFunction(() => screens.find('ShareToFriendDialog')?.saveImgBtn.disabled === false);
  // The download is awaited from before the tap, or it could begin unseen.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    click(page, 'ShareToFriendDialog', 'saveImgBtn'),
  ]);
  expect(download.suggestedFilename()).toBe('share.png');
  const card = sharp(await download.path());
  expect(await card.metadata()).toMatchObject({ format: 'png', width: 500, height: 461 });
  // The code is black on white, and the hero stands where there is only sky and sea behind them.
  const partOf = (left: number, top: number, size: number) =>
    card.clone().extract({ left, top, width: size, height: size }).removeAlpha().stats();
  const code = await partOf(264, 318, 96);
  // The blue channel must have both dark and bright points; a blank or evenly coloured square
  // fails one of the two limits.
  expect(code.channels[2].min).toBeLessThan(40);
  expect(code.channels[2].max).toBeGreaterThan(240);
  expect((await partOf(98, 270, 40)).dominant.r).toBeGreaterThan(180);
  expect(complaints).toEqual([]);
});
