const THIS_DEVICE = /^(localhost|127(\.\d+){3}|\[::1\])$/;

/**
 * "wss://host:port" or "https://host:port". A host may say with its own "ws://" that it goes without encryption; of those
 * that say nothing, only a server on this very device does.
 */
export function originOf(kind: 'ws' | 'http', address: string, port: number | string) {
  const [, scheme, host] = /^(?:(wss?):\/\/)?(.*?)\/*$/.exec(address) ?? [];
  const isPlain = scheme ? scheme === 'ws' : THIS_DEVICE.test(host);
  return `${kind}${isPlain ? '' : 's'}://${host}:${port}`;
}
