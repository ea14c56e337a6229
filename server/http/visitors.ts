import type { IncomingMessage } from 'node:http';

/** Names that always mean this machine, and bare addresses. Any other name may be a stranger's that leads here. */
const OWN_NAME = /^(?:localhost|(?:\d+\.){3}\d+|\[[\da-f:.]+\])(?::\d+)?$/i;

const originsOf = (host: string) => [`http://${host}`, `https://${host}`];

/** The address under which the visitor reaches this server. */
export const siteOf = ({ headers: { host = 'localhost', origin } }: IncomingMessage) =>
  originsOf(host).find((own) => own === origin) ?? `http://${host}`;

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

const HERE = /^(?:::1|(?:::ffff:)?127\..+)$/;

/** The network address that a visitor comes from. A proxy on this machine names it last. */
export function placeOf({ headers, socket: { remoteAddress = '' } }: IncomingMessage) {
  const named = HERE.test(remoteAddress)
    ? `${headers['x-forwarded-for'] ?? ''}`.split(',').at(-1)?.trim()
    : '';
  return named || remoteAddress;
}
