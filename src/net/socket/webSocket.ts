/** What the connection uses of a web socket. */
export type Socket = Pick<
  WebSocket,
  'readyState' | 'send' | 'close' | 'onopen' | 'onmessage' | 'onclose' | 'onerror'
>;

export const OPEN = 1;

/** Tests put another socket in the place of this one. */
export const webSocket = { open: (address: string): Socket => new WebSocket(address) };
