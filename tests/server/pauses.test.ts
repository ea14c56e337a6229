import { expect, test, vi } from 'vitest';
import type { Account } from '../../server/Accounts';
import { turnOf } from '../../server/speech/pauses';

const child = (minutes = 60) => ({ standing: { minutes } }) as Account;

test('children come before those who read aloud without end, also when they have read many words in a row', () => {
  const clock = vi.spyOn(performance, 'now');
  /** When it is the turn of the last of so many recordings, and whether it is more than anybody can say. */
  const after = (count: number, seconds: number, every: number, reader = child()) => {
    let turn = { place: 0, isMoreThanSaid: false };
    for (let i = count - 1; i >= 0; i--) {
      clock.mockReturnValue(1e6 - i * every * 1000);
      turn = turnOf(reader, seconds * 1000);
    }
    return turn;
  };
  const [first, row, slips, dubbing] = [
    after(1, 3, 0),
    after(8, 3, 6.5),
    after(20, 3, 6.5),
    after(10, 10, 15),
  ];
  const [begun, script, flood] = [after(2, 4, 5), after(40, 4, 5), after(100, 4, 1)];
  // New accounts have no rows of words behind them.
  expect(after(8, 3, 1, child(0)).place).toBeGreaterThan(after(8, 3, 1).place);
  // A row of words costs nobody their place.
  expect([row.place, slips.place]).toEqual([first.place, first.place]);
  for (const { place } of [first, slips]) expect(place).toBeLessThan(begun.place);
  expect(dubbing.place).toBe(after(1, 10, 0).place);
  expect(dubbing.place).toBeLessThan(script.place);
  // A class may go on for the whole lesson.
  const lesson = [after(400, 3, 6.5), after(200, 10, 15)];
  const areMoreThanSaid = [first, slips, dubbing, ...lesson, flood].map(
    ({ isMoreThanSaid }) => isMoreThanSaid,
  );
  expect(areMoreThanSaid).toEqual([false, false, false, false, false, true]);

  // Who has paused counts as others again.
  const reader = child();
  after(100, 4, 1, reader);
  clock.mockReturnValue(1e6 + 300_000);
  expect(turnOf(reader, 3000)).toEqual({ place: 1e6 + 312_000, isMoreThanSaid: false });
  clock.mockRestore();
});
