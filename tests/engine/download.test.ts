import { expect, it, vi } from 'vitest';
import { download } from '../../src/engine/load/download';
import { step } from '../support/engine';

/** Each request is answered by the next of these; what is missing never answers. */
function server(...answers: (() => Response)[]) {
  const asked = vi.fn((_address: string, { signal }: RequestInit) => {
    // The mock has already recorded the call when this runs, so the first request finds a length
    // of 1 and takes answer 0.
    const answer = answers[asked.mock.calls.length - 1];
    return new Promise<Response>((told, failed) => {
      // A promise that never settles by itself can still be given up, as with the real `fetch`.
      signal?.addEventListener('abort', () => failed(signal.reason));
      // The answer runs inside a promise chain, so one that throws becomes a rejection and not an
      // exception out of `fetch`.
      if (answer) Promise.resolve().then(answer).then(told, failed);
    });
  });
  vi.stubGlobal('fetch', asked);
  return asked;
}

const found = () => new Response('content');
const broken = () => {
  throw new TypeError('connection reset');
};
const never = undefined as never;

/** What came within this time: the text, "missing", "failed", or "waiting". */
async function outcome(ms: number) {
  let told = 'waiting';
  download('a.json', 'default', () => {}).then(
    (bytes) => {
      told = bytes ? new TextDecoder().decode(bytes) : 'missing';
    },
    () => {
      told = 'failed';
    },
  );
  await step(ms);
  return told;
}

// The last number counts requests. With no connection the fourth break is final, so the `found` in
// fifth place is never asked for.
it.each([
  ['what is there', [found], 100, 'content', 1],
  ['what the server does not have', [() => new Response('', { status: 404 })], 20_000, 'missing', 1],
  ['a connection that breaks off', [broken, broken, found], 5000, 'content', 3],
  ['a server that starts anew', [() => new Response('', { status: 502 }), found], 2000, 'content', 2],
  ['a line that went dead', [never, found], 12_000, 'content', 2],
  ['no connection at all', [broken, broken, broken, broken, found], 20_000, 'failed', 4],
])('%s', async (_, answers, ms, told, times) => {
  const asked = server(...answers);
  expect(await outcome(ms)).toBe(told);
  expect(asked).toHaveBeenCalledTimes(times);
});

it('without a line it waits for one', async () => {
  const device = { onLine: false };
  vi.stubGlobal('navigator', device);
  const asked = server(broken, found);
  // With a line, repeated breaks end in "failed" within 20 seconds, as the table above shows. Here
  // a whole minute leaves the download waiting.
  expect(await outcome(60_000)).toBe('waiting');
  device.onLine = true;
  await step(1000);
  expect(asked).toHaveBeenCalledTimes(2);
  vi.unstubAllGlobals();
});

it('a slow file may take as long as it likes, and lets others wait for their turn', async () => {
  let send = (_: string) => {};
  let end = () => {};
  const slow = new ReadableStream({
    start(stream) {
      send = (text) => stream.enqueue(new TextEncoder().encode(text));
      end = () => stream.close();
    },
  });
  const asked = server(() => new Response(slow));
  const first = download('slow.json', 'default', () => {});
  download('queued.json', 'default', () => {});
  // Five rounds of 8.1 seconds make 40.5, far beyond the 12 in which a dead line is given up, but
  // the pieces keep coming.
  for (let i = 0; i < 5; i++) {
    await step(8000);
    send('.');
    await step(100);
  }
  expect(asked).toHaveBeenCalledTimes(2);
  end();
  expect(new TextDecoder().decode(await first)).toBe('.....');
});
