import { vi } from 'vitest';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import { check, isRequestPath } from '../../src/net/protocol/check';
import { setShell } from '../../src/net/shell';

type Fields = Record<string, unknown>;

/**
 * A connection to nobody. It keeps what was sent, as it goes over the wire, and writes down in order what the game
 * hears: events with their payload, and texts shown to the player.
 */
export function openLine() {
  const sent: Fields[] = [];
  const heard: [what: string, payload?: unknown][] = [];
  const tips: string[] = [];
  const losers: (((reason: string) => void) | undefined)[] = [];

  setShell({
    tip(text) {
      tips.push(text);
      heard.push(['tip', text]);
    },
  });
  vi.spyOn(PbSocket, 'request').mockImplementation((record, lost) => {
    const { Path, ...fields } = JSON.parse(JSON.stringify(record.getData()));
    const checked = isRequestPath(Path) ? check(Path, fields) : { refusal: `${Path} is no path` };
    if ('refusal' in checked) throw new Error(checked.refusal);
    sent.push({ Path, ...fields });
    losers.push(lost);
  });
  const deliver = MessageManager.sendMessage.bind(MessageManager);
  vi.spyOn(MessageManager, 'sendMessage').mockImplementation((event, payload) => {
    heard.push([event, payload]);
    deliver(event, payload);
  });

  return {
    /** The requests so far. */
    sent: () => sent,
    heard,
    tips,
    /** The server speaks: to the last request, unless a path is given. Gives the events that follow. */
    answer(frame: Fields = {}, Path = sent.at(-1)?.Path) {
      const before = heard.length;
      deliver(Path as string, { Path, Code: 200, ...frame });
      return heard.slice(before).filter(([what]) => what !== 'tip');
    },
    /** The connection ends before the last answer. */
    lose: (reason: string) => losers.at(-1)?.(reason),
    /** Nobody waits for an answer any longer. */
    end() {
      for (const lost of losers.splice(0)) lost?.('over');
    },
    forget() {
      sent.length = 0;
      heard.length = 0;
      tips.length = 0;
    },
  };
}
