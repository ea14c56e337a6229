/*
 * Watches the films of the cage dialog and claims the gifts that they earn. `open` sets the awards
 * that were received before and shows the dialog, `watch` plays a card's film to its end or skips
 * it, and `gifts` tells which of the two gifts can be seen. The server's answers are given by hand
 * through `line`, so a test can tap again or close the dialog while a claim is still open.
 * Received awards are kept in `GameData.ExtendData.RecAwardIds` as ids joined by commas: `v1000`
 * for the second card, `v1001` for the third.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { BossCageDialog } from '../../../src/features/story/cage/BossCageDialog';
import type { NewStoryView } from '../../../src/features/story/NewStoryView';
import { openLine } from '../../service/line';
import { png, step, useFiles } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

GameConfig.init();

const FILMS = 'newspine/unlimit/story/';
/**
 * An animation without bones or pictures: only the names of the acts and their length of 3000 ms
 * matter here.
 */
const film = (...acts: string[]) => ({
  parts: {},
  bones: [],
  slots: [],
  animations: Object.fromEntries(acts.map((act) => [act, { duration: 3000 }])),
});

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  useFiles({
    [`${FILMS}Diyimu.sk`]: film('animation'),
    [`${FILMS}Diwumu.sk`]: film('animation'),
    [`${FILMS}Dierdisanmu.sk`]: film('duanluo1', 'duanluo2'),
    ...Object.fromEntries(
      ['Diyimu', 'Diwumu', 'Dierdisanmu'].map((name) => [`${FILMS}${name}.png`, png(8, 8)]),
    ),
  });
  setScreens(standIns('RewardDialog'));
  GameData.userInfoModule = { roleId: 101, coin: 5, diamond: 6 } as never;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as never;
});
afterEach(() => leaveGame(line));

async function open(RecAwardIds?: string) {
  GameData.ExtendData = { RecAwardIds } as never;
  const cage = new BossCageDialog();
  cage.popup();
  await step(100);
  return cage;
}

/**
 * Skipping happens one second into the film. The 3500 ms after it carry an unskipped film past its
 * 3000 ms, so in both cases the story must be gone at the end.
 */
async function watch(card: BossCageDialog['aniplay1'], toItsEnd = true) {
  tap(card);
  await step(1000);
  if (!toItsEnd) tap((screens.find('NewStoryView') as NewStoryView).backBtn);
  await step(3500);
  expect(screens.find('NewStoryView')).toBeUndefined();
}

const gifts = (cage: BossCageDialog) => [cage.ani2Gift.visible, cage.ani3Gift.visible];

it('gives a gift for the acts that have one, once they were watched to their end', async () => {
  const cage = await open('v1001');
  // The third award was received before and the second was not, which gives both looks of a card
  // for comparison.
  const [waiting, earned] = [cage.aniplay2.skin, cage.aniplay3.skin];
  expect(waiting).not.toBe(earned);
  await watch(cage.aniplay1);
  await watch(cage.aniplay3);
  await watch(cage.aniplay2, false);
  // No gift shows: the first act has none, the third was already claimed and the second was
  // skipped.
  expect(gifts(cage)).toEqual([false, false]);
  await watch(cage.aniplay2);
  // Card 2 looks earned as soon as its film was watched, before the gift is claimed. Card 1 was
  // watched too but keeps its look.
  expect([gifts(cage), cage.aniplay2.skin, cage.aniplay1.skin]).toEqual([[true, false], earned, waiting]);
});

it('claims a gift once; a refused one comes back when its act was watched again', async () => {
  const cage = await open();
  await watch(cage.aniplay2);
  tap(cage.ani2Gift);
  tap(cage.ani2Gift);
  line.answer({ Code: 500, Msg: '稍后再试' }, 'Account.RecVideoAward');
  await step(100);
  // The refusal hides the gift and opens no dialog; watching the act again is what brings it back.
  expect([gifts(cage), openings]).toEqual([[false, false], []]);
  await watch(cage.aniplay2);
  tap(cage.ani2Gift);
  line.answer({ Data: { Coin: 300 } }, 'Account.RecVideoAward');
  await step(100);
  expect(openings).toEqual([['RewardDialog', { Coin: 300 }]]);
  expect(GameData.ExtendData.RecAwardIds).toBe('v1000');
  // Three taps made two requests, as the second tap came while the first claim was open.
  expect(line.sent('Account.RecVideoAward')).toHaveLength(2);
});

it('whoever leaves before the answer has their gift all the same, but no dialog follows them', async () => {
  const cage = await open('v1000');
  await watch(cage.aniplay3);
  tap(cage.ani3Gift);
  tap(cage.closeBtn);
  line.answer({ Data: { Coin: 500 } }, 'Account.RecVideoAward');
  await step(500);
  // The new id is added behind the one that was there, though the dialog had closed before the
  // answer.
  expect([openings, GameData.ExtendData.RecAwardIds]).toEqual([[], 'v1000,v1001']);
});
