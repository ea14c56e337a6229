import { vi } from 'vitest';
import { PbSocket } from '../../src/net/PbSocket';
import { setMicrophone } from '../../src/phone/recording/microphone';
import { ears } from '../../src/widgets/speaking/ears';

/** What earlier tests have shown of their microphones is forgotten. */
export function newVisit() {
  ears.isOpen = true;
  ears.heard(1);
}

/** One that hears what the test says, and counts how many are open. None opens before it is `allowed`. */
export function fakeMicrophone({ rate = 48_000, allowed = Promise.resolve() } = {}) {
  const fake = { open: 0, hear: (_samples: Float32Array) => {} };
  setMicrophone(async () => {
    await allowed;
    fake.open++;
    const start = (hear: typeof fake.hear) => Object.assign(fake, { hear });
    return { rate, start, close: () => fake.open-- };
  });
  return fake;
}

/** The player refuses it, or there is none. */
export const noMicrophone = (name = 'NotAllowedError') =>
  setMicrophone(async () => {
    throw Object.assign(new Error('no sound'), { name });
  });

/** Uploads of the page go nowhere; the test answers them, the oldest first. The game's connection is there. */
export function catchUploads() {
  vi.spyOn(PbSocket, 'ensureConnected').mockImplementation((ready) => ready());
  const sent: { address: string; fields: Record<string, unknown> }[] = [];
  const open: Upload[] = [];
  class Upload {
    status = 200;
    responseText = '';
    upload = {};
    onload?: (event: object) => void;
    onerror?: (event: object) => void;
    onabort?: (event: object) => void;
    private address = '';
    open(_method: string, address: string) {
      this.address = address;
    }
    send(form: FormData) {
      sent.push({ address: this.address, fields: Object.fromEntries(form) });
      open.push(this);
    }
    abort() {
      const place = open.indexOf(this);
      if (place < 0) return;
      open.splice(place, 1);
      this.onabort?.({ target: this });
    }
  }
  vi.stubGlobal('XMLHttpRequest', Upload);
  return {
    sent,
    open,
    answer(reply: object | string) {
      const request = open.shift();
      if (!request) throw new Error('nothing was uploaded');
      request.responseText = typeof reply === 'string' ? reply : JSON.stringify(reply);
      request.onload?.({ target: request });
    },
    fail(how: 'onerror' | 'onabort' = 'onerror') {
      const request = open.shift();
      request?.[how]?.({ target: request });
    },
  };
}
