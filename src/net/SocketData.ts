import type { Frame } from './protocol';

/** The fields of one request, in the order in which they were first set. */
export class SocketData {
  private readonly data: Record<string, unknown> = {};

  setData(name: string, value: unknown) {
    this.data[name] = value;
  }

  getData() {
    return this.data;
  }
}

/** Whatever can be sent: a filled `SocketData`, or a fixed message. */
export type Sendable = Pick<SocketData, 'getData'>;

/** A message from the server, answer or push. Some carry fields of their own beside `Data`. */
export interface SocketResponse extends Frame {
  /** `Data` is still a text of compressed bytes. */
  Compress?: boolean;
  /** When the server got the request and when it answered, in its own notation. */
  RequestTime?: unknown;
  RespTime?: unknown;
  [field: string]: unknown;
}
