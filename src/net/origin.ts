const THIS_DEVICE = /^(localhost|127(\.\d+){3}|\[::1\])$/;

/** Whether the address leads every device to itself: a code with it is of no use to a phone. */
export const opensOnlyHere = (address = '') =>
  URL.canParse(address) && THIS_DEVICE.test(new URL(address).hostname);

/**
 * "wss://host:port" or "https://host:port". A host may say with its own "ws://" that it goes without encryption; of those
 * that say nothing, only a server on this very device does.
 */
export function originOf(kind: 'ws' | 'http', address: string, port: number | string) {
  const [, scheme, host] = /^(?:(wss?):\/\/)?(.*?)\/*$/.exec(address) ?? [];
  const isPlain = scheme ? scheme === 'ws' : THIS_DEVICE.test(host);
  return `${kind}${isPlain ? '' : 's'}://${host}:${port}`;
}
