import { type Socket, webSocket } from '../../src/net/socket/webSocket';

type Events = {
  onopen(): void;
  onmessage(event: { data: string }): void;
  onclose(event: { code: number }): void;
};

/** A socket whose other side is the test. */
export class FakeSocket {
  readyState = 0;
  sent: Record<string, unknown>[] = [];

  constructor(readonly address: string) {}

  private get events() {
    return this as unknown as Events;
  }

  send(text: string) {
    this.sent.push(JSON.parse(text));
  }

  /** Closing takes its time, so the event comes late. */
  close() {
    this.readyState = 2;
  }

  open() {
    this.readyState = 1;
    this.events.onopen();
  }

  answer(frame: object | string) {
    this.events.onmessage({ data: typeof frame === 'string' ? frame : JSON.stringify(frame) });
  }

  closed(code = 1006) {
    this.readyState = 3;
    this.events.onclose({ code });
  }

  get paths() {
    return this.sent.map(({ Path }) => Path);
  }
}

/** From now on connections go to these, the newest last. */
export function fakeSockets() {
  const sockets: FakeSocket[] = [];
  webSocket.open = (address) => {
    const socket = new FakeSocket(address);
    sockets.push(socket);
    return socket as unknown as Socket;
  };
  return sockets;
}
