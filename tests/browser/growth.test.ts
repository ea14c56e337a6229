/*
 * Plays the pet, the bag and the tasks of the week with one player whose data is written before
 * the server starts using it. After a change the pet and bag tests open the screen anew, which
 * shows that the change was kept and not merely drawn. The tests share one page and one list of
 * complaints, so a complaint in one also fails those after it.
 */
import { afterAll, expect, test } from 'vitest';
import { weekOf } from '../../server/rules/week';
import type { BagDialog } from '../../src/features/bag/BagDialog';
import { click, openGame, shows } from './player';
import { preparedFor } from './preparedFor';

/** The top of the knight's suit. */
const TOP = 9281;

/** "demo" with a pet that has just hatched and all that it needs to grow twice, and with two tasks of the week done. */
const folder = await preparedFor((player) => {
  // Without a pet the values go into an object that nobody keeps, and the first test fails at the
  // pet's name instead of here.
  Object.assign(player.pets[0] ?? {}, { PetLevel: 1, Closeness: 20, Friendliness: 0 });
  Object.assign(player.props, { 10: 40, 2005: 3, [TOP]: 1 });
  // The start is reckoned from the present time, so the finished tasks belong to the running week
  // whenever the test is run. Nothing is claimed or opened yet, which leaves both for the last
  // test to do.
  player.week = { start: weekOf(Date.now()), done: { 3: 3, 4: 3 }, claimed: [], opened: [] };
});

const { page, visit, complaints, close } = await openGame([], { folder });
afterAll(close);

test('the pet evolves twice and is fed, and all of it is there the next time', async () => {
  await visit('PetInfoDialog');
  await shows(page, 'PetInfoDialog', 'nameTxt', '萌芽兽');
  // Each round starts from the button of the info dialog, so the dialog that reports the evolution
  // has to be closed first. The new name proves that the round is over.
  for (const name of ['樱狐兽', '樱女兽']) {
    await click(page, 'PetInfoDialog', 'brownBtn');
    await click(page, 'PetLvupDialog', 'closeBtn');
    await shows(page, 'PetInfoDialog', 'nameTxt', name);
  }
  await click(page, 'PetInfoDialog', 'petLoveBtn');
  await click(page, 'PetLvupDesDialog', 'getBtn');
  await shows(page, 'PetLovelyDialog', 'expTxt', '0');
  await click(page, 'PetLovelyDialog', 'foodList.shownCells.4');
  await shows(page, 'PetLovelyDialog', 'expTxt', '100');

  // Opened again, the dialog must show the 100 that the feeding brought.
  await visit('PetLovelyDialog');
  await shows(page, 'PetLovelyDialog', 'expTxt', '100');
  await visit('PetInfoDialog');
  await shows(page, 'PetInfoDialog', 'nameTxt', '樱女兽');
  expect(complaints).toEqual([]);
});

/** Where the top lies in the open tab of the bag, once it is there, and worn. */
async function topInBag(isWorn: boolean) {
  // The tab is chosen on each call, because the bag has been opened anew or not yet been used.
  await click(page, 'BagDialog', 'clouthBtn');
  const found = await page.waitForFunction(
    ([top, isWorn]) => {
      const { shownCells = [] } = (screens.find('BagDialog')?.propList ?? {}) as Partial<
        BagDialog['propList']
      >;
      // While the top isn't among the cells the index is -1 and the cell undefined. That equals
      // neither true nor false, so the wait goes on, as it does while the top is there but in the
      // other state.
      const at = shownCells.findIndex(({ iconImg }) => iconImg.skin.includes(`/${top}.png`));
      return shownCells[at]?.dressTip.visible === isWorn && `propList.shownCells.${at}`;
    },
    [TOP, isWorn] as const,
  );
  return (await found.jsonValue()) as string;
}

test('the hero puts on another top, and wears it the next time', async () => {
  await visit('BagDialog');
  await click(page, 'BagDialog', await topInBag(false));
  await click(page, 'BagDialog', 'useBtn');
  await click(page, 'ConfirmDialog', 'okBtn');
  await shows(page, 'BagDialog', 'useBtnTxt', '卸下');
  await visit('BagDialog');
  await topInBag(true);
  expect(complaints).toEqual([]);
});

/** Beside the prizes, which only tell what they are. */
const putPrizesAway = () => click(page, 'RewardDialog', 'bg', 0.92);

test('two tasks of the week are paid and open a chest; the next one only shows what it holds', async () => {
  await visit('TaskDialog');
  // The first row is used both times: once a task is paid, the other one has to stand there. Each
  // pays 10, so the total reads 10 and then 20.
  for (const activity of ['10', '20']) {
    await click(page, 'TaskDialog', 'taskList.shownCells.0.btn');
    await putPrizesAway();
    await shows(page, 'TaskDialog', 'aliveTxt', activity);
  }
  await click(page, 'TaskDialog', 'boxBtn1');
  await putPrizesAway();
  // This chest answers with a different dialog from the first, one that is closed by its own
  // button.
  await click(page, 'TaskDialog', 'boxBtn2');
  await click(page, 'RewardShowDiaog', 'closeBtn');
  expect(complaints).toEqual([]);
});
