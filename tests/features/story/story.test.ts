/*
 * Plays the story in its three forms: for a new player with the choice of a role, as a replay of
 * all acts, and as a single act. Each film lasts 3000 ms, so the tests walk along the acts with
 * `step` and read the position from `story.step`. `open` lists the screens that are there, and
 * `roles` counts the role choices among them. `homes` counts how often the hub was built, which
 * would betray a second way home even if only one hub were left on the stack.
 */
import { beforeEach, expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { View } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import type { RoleView } from '../../../src/features/role/RoleView';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { NewStoryView } from '../../../src/features/story/NewStoryView';
import { png, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';

GameConfig.init();

const FILMS = 'newspine/unlimit/story/';
const film = (...acts: string[]) => ({
  parts: {},
  bones: [],
  slots: [],
  animations: Object.fromEntries(acts.map((act) => [act, { duration: 3000 }])),
});
const files = {
  [`${FILMS}Diyimu.sk`]: film('animation'),
  [`${FILMS}Diyimu.png`]: png(8, 8),
  [`${FILMS}Dierdisanmu.sk`]: film('duanluo1', 'duanluo2'),
  [`${FILMS}Dierdisanmu.png`]: png(8, 8),
};

let homes = 0;
class Hub extends View {
  override name = 'Hub';
  constructor() {
    super();
    homes++;
  }
}

beforeEach(() => {
  // The stack is shared by the tests, and they compare its whole content, so nothing may be left
  // over.
  for (const screen of screens.screens) screen.destroy();
  useFiles(files);
  setScreens({ NewMainScene: { load: async () => Hub } });
  GameData.userInfoModule = { roleId: 0 } as never;
  homes = 0;
});

const open = () => screens.screens.map(({ name }) => name);
const roles = () => open().filter((name) => name === 'RoleView').length;

it('a new player sees two acts, chooses a role, sees the third and comes home once', async () => {
  const story = new NewStoryView();
  story.popup();
  // 3300 ms lie just past the first film; with the 3700 below it makes 7000, past the second one
  // as well.
  await step(3300);
  expect([story.step, roles()]).toEqual([1, 0]);
  await step(3700);
  expect([story.step, roles()]).toEqual([2, 1]);

  // The third act waits for the role choice to close.
  story.roleView?.close();
  await step(1000);
  expect([story.step, homes]).toEqual([3, 0]);
  tap(story.backBtn);
  // The event is sent straight to the button, so the handler runs even if a tap could no longer
  // reach it. There must still be one way home.
  story.backBtn.emit('click');
  await step(3000);
  expect([open(), homes]).toEqual([['Hub'], 1]);
});

it('who skips, also between two acts, meets the roles once, and then all of the third act', async () => {
  const story = new NewStoryView();
  story.popup();
  // The first film ended at 3000 ms, so this skip falls around the change to the second.
  await step(3300);
  tap(story.backBtn);
  await step(4000);
  // The step stays at 1: skipping goes straight to the roles, and 4000 ms later no second choice
  // has been added.
  expect([story.step, roles()]).toEqual([1, 1]);
  (screens.find('RoleView') as RoleView).close();
  // Still within the 3000 ms of the third film, so an earlier skip must not have cut it short.
  await step(2500);
  expect(homes).toBe(0);
  await step(1000);
  expect([open(), homes]).toEqual([['Hub'], 1]);
});

it('a replay shows the three acts without a choice, and ends for good when it is skipped', async () => {
  new NewStoryView(true).popup();
  // The three films alone take 3 × 3000 ms, and the story is still open then; it closes within the
  // next 1500.
  await step(9000);
  expect(open()).toEqual(['NewStoryView']);
  await step(1500);
  expect(open()).toEqual([]);

  const skipped = new NewStoryView(true);
  skipped.popup();
  await step(3300);
  tap(skipped.backBtn);
  await step(1000);
  expect([open(), homes]).toEqual([[], 0]);
});

// The act may be given as a string or as a number.
it.each(['1', 2, '3'])(
  'act %s alone tells when it was watched to its end, not when it was skipped',
  async (act) => {
    const told: boolean[] = [];
    const watch = () => {
      const story = new NewStoryView(true, act);
      // Notes whether the story was already closed at the moment of the call: the `[true]` below
      // asks for one call, made after closing.
      story.completCall = () => told.push(story.isClose);
      story.popup();
      return story;
    };
    const skipped = watch();
    await step(1000);
    tap(skipped.backBtn);
    // Together 5000 ms, longer than the film, so a call that was only delayed would be caught.
    await step(4000);
    expect(told).toEqual([]);
    watch();
    await step(3500);
    expect([told, open()]).toEqual([[true], []]);
  },
);
