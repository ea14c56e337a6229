import { vi } from 'vitest';
import { type SocketResponse, takeIn } from '../../src/net/answers';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import { check, isRequestPath } from '../../src/net/protocol/check';
import type { Asked } from '../../src/net/SocketData';
import { setShell } from '../../src/net/shell';
import type { End } from '../../src/net/socket/pendingRequests';
import { TestDis } from '../../src/net/TestDis';

type Fields = Record<string, unknown>;

/**
 * A connection to nobody. It keeps what was sent, as it goes over the wire, and writes down in order what the game
 * hears: events with their payload, and texts shown to the player.
 *
 * `answer({ Data })` is the server's word to the last request, `answer({ Code: 500, Msg }, 'Pet.Up')` to the oldest
 * open one of a path, or a push where none is open. The game's data and the events follow at once; who has awaited
 * the answer goes on a microtask later, so `await step()` (or `await null`) before you look.
 */
export function openLine() {
  const sent: Fields[] = [];
  const heard: [what: string, payload?: unknown][] = [];
  const tips: string[] = [];
  let open: { asked: Asked; end?: End }[] = [];

  setShell({
    tip(text) {
      tips.push(text);
      heard.push(['tip', text]);
    },
  });
  vi.spyOn(PbSocket, 'request').mockImplementation((record, end) => {
    const asked = record.getData();
    const { Path, ...fields } = JSON.parse(JSON.stringify(asked));
    const checked = isRequestPath(Path) ? check(Path, fields) : { refusal: `${Path} is no path` };
    if ('refusal' in checked) throw new Error(checked.refusal);
    sent.push({ Path, ...fields });
    open.push({ asked, end });
  });
  const deliver = MessageManager.sendMessage;
  vi.spyOn(MessageManager, 'sendMessage').mockImplementation((message, ...payload) => {
    heard.push([message, payload[0]]);
    deliver(message, ...payload);
  });
  const notify = TestDis.Emit;
  vi.spyOn(TestDis, 'Emit').mockImplementation((name, ...value) => {
    heard.push([name, value[0]]);
    notify(name, ...value);
  });

  return {
    /** The requests so far, or those of one path. */
    sent: (path?: string) => (path ? sent.filter(({ Path }) => Path === path) : sent),
    heard,
    tips,
    /** Gives the events that follow. */
    answer(frame: Fields = {}, path = sent.at(-1)?.Path as string) {
      const before = heard.length;
      const request = open.find((one) => one.asked.Path === path);
      open = open.filter((one) => one !== request);
      let answer: ReturnType<typeof takeIn>;
      try {
        answer = takeIn({ Path: path, Code: 200, ...frame } as SocketResponse, request?.asked);
      } finally {
        request?.end?.(answer);
      }
      return heard.slice(before).filter(([what]) => what !== 'tip');
    },
    /** The connection ends before the last request is answered. */
    lose: () => open.pop()?.end?.(undefined, true),
    /** Nobody waits for an answer any longer. */
    end() {
      const waiting = open;
      open = [];
      for (const { end } of waiting) end?.();
    },
    forget() {
      sent.length = 0;
      heard.length = 0;
      tips.length = 0;
    },
  };
}
