import { type NetworkInterfaceInfo, networkInterfaces } from 'node:os';

type Networks = Record<string, Pick<NetworkInterfaceInfo, 'address' | 'family' | 'internal'>[] | undefined>;

const THIS_MACHINE = /^(?:localhost|127(?:\.\d+){3}|\[::1\])$/;
/** What routers give to the devices of a house. Other numbers belong mostly to networks within the machine itself. */
const BY_ROUTER = /^(?:192\.168|10)\./;

/** The numbers of this machine in its networks, the likeliest of the house first. */
export const houseNumbers = (networks: Networks = networkInterfaces()) =>
  Object.values(networks)
    .flatMap((network) => network ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address)
    .sort((a, b) => Number(BY_ROUTER.test(b)) - Number(BY_ROUTER.test(a)));

/** The same address for other devices in the house: to them, "localhost" is they themselves. */
export function inHouse(address: string, [number] = houseNumbers()) {
  const url = new URL(address);
  if (number && THIS_MACHINE.test(url.hostname)) url.hostname = number;
  return url.href.replace(/\/$/, '');
}
