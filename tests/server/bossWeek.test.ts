/*
 * Runs weeks of boss fights against a WorldBoss whose time and luck are set by hand. begin hands
 * out a clock, a boss keeper on a fresh folder and a restart that reopens the same folder, so a
 * test can step the days and see what was kept. weekOf builds on it to play out seven days for a
 * group of children. The last test leaves the keeper aside and checks the questions alone.
 */
import { afterEach, expect, test } from 'vitest';
import { words } from '../../content/words';
import { newPlayer } from '../../server/player/Player';
import type { Place } from '../../server/rules/progress';
import { Store } from '../../server/store/Store';
import { questionFor } from '../../server/worldBoss/question';
import { BOSS } from '../../server/worldBoss/settings';
import { WorldBoss } from '../../server/worldBoss/WorldBoss';
import { TRIES } from '../../src/core/rules/worldBoss';
import { setRandom } from '../../src/engine/random';
import { chance } from '../support/chance';
import { freshFolder } from './client';

// The random source is shared by the whole program, so one set by a test would otherwise stay for
// the next.
afterEach(() => setRandom());

const DAY = 86_400_000;
const MONDAY = Date.parse('2025-03-03T00:00+08:00');

function begin(random = chance(3)) {
  const clock = { now: MONDAY };
  const folder = freshFolder();
  let store = new Store(folder);
  setRandom(random);
  // The clock is read through a function, so raising clock.now later moves time for keepers that
  // already exist.
  const bossesIn = (kept: Store) => new WorldBoss(kept, () => clock.now);
  const restart = async () => {
    // The old store is closed before a new one opens the same folder. A keeper made earlier stays
    // in memory and can still be compared with the new one.
    await store.close();
    store = new Store(folder);
    return bossesIn(store);
  };
  return { clock, restart, bosses: bossesIn(store) };
}

test('islanders leave the end of a boss to the players, and finish it once one has joined in', async () => {
  const { clock, restart, bosses } = begin();
  clock.now += 5 * DAY;
  expect([bosses.left(1), bosses.isOpen(2)]).toEqual([BOSS.islanders.leave, false]);
  bosses.strike(1, 0);
  bosses.strike(1, 1);

  const after = await restart();
  expect([after.left(1), after.fighters(1)]).toEqual([BOSS.islanders.leave - 1, bosses.fighters(1)]);
  clock.now += DAY;
  expect([after.left(1), after.isOpen(2)]).toEqual([0, true]);

  // Seven days have passed since Monday, so boss 1 is whole again, without fighters, and boss 2 is
  // closed.
  clock.now += DAY;
  expect([after.left(1), after.fighters(1), after.isOpen(2)]).toEqual([BOSS.words[0], {}, false]);
});

test('a boss that fell in the last hours of a week has fallen for all, also after a restart at midnight', async () => {
  let luck = 1;
  const { clock, restart, bosses } = begin(() => luck);
  bosses.strike(1, 0);
  const atMidnight = await restart();
  clock.now += 7 * DAY;
  luck = 0;
  expect(atMidnight.hasFallen(1, '2025-03-03')).toBe(true);
  // Luck changes again before a second restart, so the answer must come from what was kept and not
  // from a new draw.
  luck = 1;
  expect((await restart()).hasFallen(1, '2025-03-03')).toBe(true);
});

/** Each day every child gives so many answers to whichever boss is there, of which three in four are right. */
function weekOf(children: number, answersADay: number) {
  const { clock, bosses } = begin();
  const given = new Map<string, number>();
  const beaten = () => BOSS.words.filter((_, i) => bosses.left(i + 1) === 0).length;
  return Array.from({ length: 7 }, (_, day) => {
    clock.now = MONDAY + (day + 0.7) * DAY;
    for (let turn = 0; turn < children * answersADay && beaten() < BOSS.words.length; turn++) {
      const [boss, child] = [beaten() + 1, turn % children];
      const answers = given.get(`${boss} ${child}`) ?? 0;
      // A turn is used up even if the child has no tries left for this boss.
      if (answers === TRIES) continue;
      given.set(`${boss} ${child}`, answers + 1);
      // Answers 0, 4, 8 and so on are wrong, so a child's first four strikes are 0, 1, 1, 1.
      bosses.strike(boss, answers % 4 ? 1 : 0);
    }
    return beaten();
  });
}

test('a child alone beats a boss on the first day and many in a week, and a school class all of them', () => {
  const alone = weekOf(1, 50);
  expect(alone[0]).toBe(1);
  expect(alone[6]).toBeGreaterThanOrEqual(5);
  const schoolClass = weekOf(20, 30);
  expect(schoolClass[1]).toBeLessThan(9);
  expect(schoolClass[6]).toBe(9);
});

test('each question offers three words with meanings of their own, the last boss the newest', () => {
  const places: Place[] = [
    [1, 0],
    [2, 10],
    [8, 3],
  ];
  const order = new Map(words.map(({ word }, i) => [word, i]));
  for (const furthest of places) {
    const player = { ...newPlayer('', 0), furthest };
    const asked = (boss: number) =>
      Array.from({ length: 200 }, (_, seed) => {
        setRandom(chance(seed));
        const options = questionFor(player, boss);
        expect(new Set(options.map(({ Cn }) => Cn)).size).toBe(3);
        // A word that is not in the list becomes NaN, which makes the comparison below fail
        // instead of passing unseen.
        return options.map(({ En }) => order.get(En) ?? Number.NaN);
      }).flat();
    expect(Math.max(...asked(1))).toBeLessThan(Math.min(...asked(9)));
  }
});
