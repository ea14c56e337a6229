import { afterAll, expect, test, vi } from 'vitest';
import { type Screens, setScreens } from '../src/app/openScreen';
import { storage } from '../src/core/storage';
import { screens } from '../src/engine/stack';
import { stage } from '../src/engine/stage';
import { clock, wallClock } from '../src/engine/time/clock';
import { enterGame } from '../src/features/login/enterGame';
import { PbSocket } from '../src/net/PbSocket';
import { SCREENS } from '../src/screens';
import { closeAll, serve } from './server/client';
import { tornBetween, whatCalls } from './support/child';
import { inFolder, useFiles } from './support/engine';
import { tap } from './support/player';
import { connect, startGame } from './support/wholeGame';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const MORNING = Date.UTC(2026, 2, 2, 1);
/** From one tap of a child to the next. */
const PACE = 2_000;

afterAll(async () => {
  PbSocket.cleanSocket();
  await closeAll();
});

/** Code and answers that are on their way. The game's time waits for them: a busy machine makes no slow child. */
let awaited = 0;
const arrived = () => {
  awaited--;
};

async function pass(ms: number) {
  for (let left = ms; left > 0; left -= 100) {
    wallClock.advance(100);
    clock.advance(100);
    await new Promise(setImmediate);
    while (awaited) await new Promise((later) => setTimeout(later, 1));
  }
}

/** What the child did with words, and when. */
let done: { what: 'new' | 'review'; at: number }[] = [];
/** The units of textbooks in which it answered. */
const units = new Set<string>();

function watch() {
  const known = new Set<string>();
  const request = PbSocket.request.bind(PbSocket);
  vi.spyOn(PbSocket, 'request').mockImplementation((record, end, isWanted) => {
    const { Path, Word, Unit } = record.getData() as { Path: string; Word?: string; Unit?: string };
    const isNew = Path === 'Classification.Word' && !known.has(`${Word}`);
    if (isNew) known.add(`${Word}`);
    if (Path === 'Classification.GameSubmit' && Unit) units.add(Unit);
    if (isNew || Path === 'Memo.Submit') done.push({ what: isNew ? 'new' : 'review', at: wallClock.now() });
    awaited++;
    request(
      record,
      (...answer) => {
        arrived();
        end?.(...answer);
      },
      isWanted,
    );
  });
}

const slowly = ({ load, ...screen }: Screens[string]) => ({
  ...screen,
  load() {
    awaited++;
    return load().finally(arrived);
  },
});

let url = '';

async function sleepUntil(morning: number) {
  for (const screen of screens.screens.reverse()) screen.destroy();
  PbSocket.cleanSocket();
  wallClock.setNow(morning);
  await connect(url, 'player');
}

/** Where the child has strayed the day before: the tab of the study entrance, and the keys to type with. */
const DAYS = [
  { tab: 0, keys: 0 },
  { tab: 2, keys: 1 },
  { tab: 1, keys: 0 },
] as const;

/** A day of a child, until it is tired or has no stamina left. */
async function playFor(ms: number) {
  done = [];
  enterGame(() => {});
  const end = wallClock.now() + ms;
  const torn = new Set<string>();
  let called = wallClock.now();
  let longestSilence = 0;
  while (wallClock.now() < end && !screens.find('AddLiveDialog')) {
    await pass(PACE);
    longestSilence = Math.max(longestSilence, wallClock.now() - called);
    const place = whatCalls();
    for (const name of tornBetween()) torn.add(name);
    if (place) tap(place);
    // The story is told without a tap.
    if (place || screens.find('NewStoryView')) called = wallClock.now();
  }
  return { ...summary([...done, { what: 'tired', at: wallClock.now() }]), longestSilence, torn: [...torn] };
}

/** In which order it met and reviewed words, and how long it had to wait for new ones after its review. */
function summary(deeds: { what: string; at: number }[]) {
  const kinds = deeds.map(({ what }) => what).slice(0, -1);
  const times = deeds.slice(kinds.lastIndexOf('review') + 1).map(({ at }) => at);
  return {
    course: kinds.filter((what, i) => what !== kinds[i - 1]),
    longestPause: Math.max(...times.slice(1).map((at, i) => at - times[i])),
  };
}

test('a child who only follows fingers and lit buttons is always called on, meets new words every five minutes, and reviews once a day', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  wallClock.setNow(MORNING);
  setScreens(
    Object.fromEntries(
      Object.entries<Screens[string]>(SCREENS).map(([name, screen]) => [name, slowly(screen)]),
    ),
  );
  useFiles((path) => (path.startsWith('http') ? undefined : inFolder('public')(path)));
  ({ url } = await serve({ now: () => wallClock.now() }));
  await startGame(url, 'player', pass);
  watch();

  const days = [];
  for (const [day, { tab, keys }] of DAYS.entries()) {
    storage.setItem('tabIdx', `${tab}`);
    storage.setItem('useKeyboardType', `${keys}`);
    // On a phone first, then on a computer.
    stage.resize(day ? 1300 : 844, day ? 700 : 390);
    if (day) await sleepUntil(MORNING + day * DAY);
    days.push(await playFor(10 * MINUTE));
  }
  const below = (most: number) => expect.toSatisfy((time: number) => time < most);
  const fresh = { torn: [], longestPause: below(5 * MINUTE), longestSilence: below(MINUTE / 4) };
  const later = { ...fresh, course: ['review', 'new'] };
  expect(days).toEqual([{ ...fresh, course: ['new'] }, later, later]);
}, 300_000);

test('a child that then looks at the textbooks is led to choose one, from its first unit to the second, and back to it the next day', async () => {
  storage.setItem('tabIdx', '1');
  for (const rest of [MINUTE, DAY]) {
    await sleepUntil(wallClock.now() + rest);
    const { longestSilence, torn } = await playFor(7 * MINUTE);
    expect(torn).toEqual([]);
    expect(longestSilence).toBeLessThan(MINUTE / 4);
    expect(units.size).toBeGreaterThan(1);
    expect(storage.getItem('tabIdx')).toBe('1');
    units.clear();
  }
}, 300_000);
