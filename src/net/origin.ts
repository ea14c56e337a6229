const THIS_DEVICE = /^(localhost|127(\.\d+){3}|\[::1\])$/;

/** "wss://host:port" or "https://host:port". Only a server on this very device may go without encryption. */
export const originOf = (kind: 'ws' | 'http', host: string, port: number | string) =>
  `${kind}${THIS_DEVICE.test(host) ? '' : 's'}://${host}:${port}`;
