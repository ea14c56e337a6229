import type { IncomingMessage } from 'node:http';
import { apart } from '../plainJson';

/** Methods that change nothing. */
export const LOOKS = ['GET', 'HEAD', 'OPTIONS'];

/** Who reaches the server: this machine alone, all in the same house, or the web. */
export type Reach = 'machine' | 'house' | 'web';

/** Names that always mean this machine, and bare addresses. Any other name may be a stranger's that leads here. */
const OWN_NAME = /^(?:localhost|(?:\d+\.){3}\d+|\[[\da-f:.]+\])(?::\d+)?$/i;

/** No address has more. To take thousands of odd letters apart takes a ms. */
const LONGEST_NAME = 255;

/** As browsers write them: without the port that goes without saying. */
const originsOf = (host: string) =>
  (host.length > LONGEST_NAME ? [] : ['http', 'https'])
    .map((scheme) => `${scheme}://${host}`)
    .flatMap((address) => (URL.canParse(address) ? new URL(address).origin : []));

/**
 * The address under which the visitor reaches this server. Behind a proxy the server itself is asked without encryption:
 * its operator or the page knows better.
 */
export function siteOf({ headers: { host = 'localhost', origin } }: IncomingMessage, sites: string[]) {
  const [plain = 'http://localhost', secure] = originsOf(host);
  const known = [secure, plain].find((own) => sites.includes(own));
  return known ?? (secure && secure === origin ? secure : plain);
}

/** Whether the request came to an address of this server. */
export const isForUs = ({ headers: { host = 'localhost' } }: IncomingMessage, sites: string[]) =>
  OWN_NAME.test(host) || originsOf(host).some((origin) => sites.includes(origin));

/**
 * Whether the request may act for a player. Every page that is open in a browser reaches this machine, so only the
 * game's own page may, and sites that the operator of the server has named. A client that is no page names no origin.
 */
export const mayAct = (request: IncomingMessage, sites: string[]) => {
  const { host = '', origin } = request.headers;
  return isForUs(request, sites) && (!origin || [...originsOf(host), ...sites].includes(origin));
};

/** Whether a network address is that of this very machine. */
export const isHere = (place: string) => /^(?:::1|(?:::ffff:)?127\..+)$/.test(place);

/** Of the newer, long addresses, each house has countless ones, often in 256 networks: the first 56 bits are alike. */
const HOUSE = /^(?:[\da-f]+:){1,3}(?:[\da-f]+(?=[\da-f]{2}:))?/i;

/** The network address that a visitor comes from. A proxy on this machine names it last. */
export function houseOf({ headers, socket: { remoteAddress = '' } }: IncomingMessage) {
  const passed = isHere(remoteAddress) ? `${headers['x-forwarded-for'] ?? ''}` : '';
  const address = passed.slice(passed.lastIndexOf(',') + 1).trim() || remoteAddress;
  return apart(HOUSE.exec(address)?.[0] ?? address);
}
