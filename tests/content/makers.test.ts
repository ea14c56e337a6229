/*
 * Puts `Makers` through failing, closing, ordering and giving up work, with one worker at most, so
 * that jobs have to wait for each other or share it. The worker scripts are built as text and
 * loaded from data URLs. Where a script returns `count`, the number tells how many jobs that very
 * worker has begun, which shows both the order of the work and whether a new worker took over.
 */
import { expect, test, vi } from 'vitest';
import { Makers } from '../../content/pack/makers';
import { GivenUp, type Need } from '../../content/pack/soonestFirst';
import { waitFor } from '../support/waitFor';

/** Makers whose one worker does this with each `job`. */
const makersThat = <Job>(work: string, inTurns?: number) => {
  // `count` lives in the worker's module, so it starts from 0 again in each new worker.
  const script = `let count = 0; export const make = async (job, givenUp) => { count++; ${work} };`;
  const url = new URL(`data:text/javascript,${encodeURIComponent(script)}`);
  return new Makers<Job, Job>({ script: url, atMost: 1, inTurns });
};
/**
 * Here the job itself is the time to wait, in milliseconds.
 */
const WAIT = 'await new Promise((done) => setTimeout(done, job));';

test('work fails when its worker ends in the middle, and the next work is done', async () => {
  // In a worker thread `process.exit()` ends only the thread, so the test run survives it.
  const makers = makersThat<string>('return job || process.exit()', 2);
  // `rejects` is attached before anything is awaited; a promise that fails while nobody listens
  // would count as an unhandled rejection.
  const failing = [makers.make(''), makers.make('')].map((made) => expect(made).rejects.toThrow());
  expect(await makers.make('cat')).toBe('cat');
  await Promise.all(failing);
  await makers.close();
});

test('work fails when the system refuses a worker', async () => {
  // As when the system has no room for another thread, this fails at once.
  const nothingToSend = [() => {}] as never[];
  // Functions can't be cloned for a worker, so starting one throws.
  const makers = new Makers({ script: new URL('data:,'), packages: nothingToSend, atMost: 1 });
  await expect(makers.make('')).rejects.toThrow('could not be cloned');
});

test('short work is done before long work that its worker began earlier, and closing leaves both alone', async () => {
  const makers = makersThat<number>(`${WAIT} return job`, 2);
  const done: number[] = [];
  const make = async (time: number) => done.push(await makers.make(time));
  const long = make(1000);
  await make(1);
  // The job of 1000 ms is still going here. Closing must let it finish, or `await long` would
  // fail.
  await makers.close();
  await long;
  expect(done).toEqual([1, 1000]);
  await makers.close();
});

test('a worker that fails while it has nothing to do is told of, and another one goes on', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The job returns at once and the error comes 50 ms later, when no promise is left to reject.
  // The console is the one place where this test can see it.
  const makers = makersThat<string>(
    "if (job === 'late') setTimeout(() => { throw new Error(job) }, 50); return job",
  );
  await makers.make('late');
  await waitFor(() => expect(told).toHaveBeenCalledOnce());
  told.mockRestore();
  expect(await makers.make('cat')).toBe('cat');
  await makers.close();
});

test('work fails when no worker can begin', async () => {
  const makers = new Makers<string>({ script: new URL("data:text/javascript,throw 'no memory'"), atMost: 1 });
  await expect(Promise.all([makers.make('cat'), makers.make('dog')])).rejects.toThrow('no memory');
});

test('what a worker remembers of a failure is gone with the next work', async () => {
  const makers = makersThat<number>("if (job === 2) throw new Error('no file'); return count");
  expect(await makers.make(1)).toBe(1);
  await expect(makers.make(2)).rejects.toThrow('no file');
  // The failed job was the second one of its worker. Had that worker gone on, `count` would be 3
  // here.
  expect(await makers.make(3)).toBe(1);
  await makers.close();
});

test('what is needed soonest is made next, and nothing for who has gone', async () => {
  const makers = makersThat<number>('return count');
  const needs: Need[] = [{ place: 0 }, { place: 3 }, { place: 1 }, { place: 2 }, { place: 9 }];
  // The first job begins before the needs change. After that the places count as they stand when
  // the next job is chosen: the one changed from 9 to 0 comes second, then 2, then 3.
  const made = Promise.allSettled(needs.map((need, job) => makers.make(job, [need])));
  // Meanwhile one has gone, and another can't wait any more.
  needs[2].isAbsent = true;
  needs[4].place = 0;
  const [first, fourth, second, third, last] = await made;
  expect([first, last, third, fourth]).toMatchObject([1, 2, 3, 4].map((value) => ({ value })));
  expect(second).toMatchObject({ reason: expect.any(GivenUp) });
  await makers.close();
});

test.each([
  ['waits', 1],
  ['shares its worker', 2],
])('long work ends in the middle once nobody needs it and somebody else %s', async (_, inTurns) => {
  // The long job waits for the abort signal, so it would hang for good if `givenUp` never fired.
  const makers = makersThat<string>(
    `if (job === 'long') await new Promise((done) => givenUp.addEventListener('abort', done));
    await new Promise((done) => setTimeout(done, 300)); return job`,
    inTurns,
  );
  const gone: Need = { place: 0 };
  const long = expect(makers.make('long', [gone])).rejects.toThrow(GivenUp);
  const short = makers.make('short');
  gone.isAbsent = true;
  // `isAbsent` is a plain field that tells nobody of its change; this call makes the running work
  // be looked at again.
  makers.makeRoom();
  await long;
  expect(await short).toBe('short');
  await makers.close();
});
