import type { IncomingMessage, ServerResponse } from 'node:http';

/** In seconds. */
const YEAR = 31_536_000;

/** Whether players come by https alone. With a port, the name may belong to other sites as well. */
const isAlwaysSecure = ({ headers: { host = '' } }: IncomingMessage, sites: string[]) =>
  !host.includes(':') && sites.includes(`https://${host}`) && !sites.includes(`http://${host}`);

/**
 * What a published site tells browsers with every answer: it takes no scripts from elsewhere, no stranger shows it in a
 * frame, and none hears where a visitor came from.
 */
export function tellBrowsers(request: IncomingMessage, response: ServerResponse, sites: string[]) {
  const policy = [
    // The drawing library writes code while it runs, and the code that listens to the microphone is a blob.
    "script-src 'self' blob: 'unsafe-inline' 'unsafe-eval'",
    "base-uri 'self'",
    // A site that was built apart shows pages of this server.
    ["frame-ancestors 'self'", ...sites].join(' '),
  ];
  response.setHeader('Content-Security-Policy', policy.join('; '));
  response.setHeader('Referrer-Policy', 'same-origin');
  response.setHeader('X-Content-Type-Options', 'nosniff');
  if (isAlwaysSecure(request, sites)) response.setHeader('Strict-Transport-Security', `max-age=${YEAR}`);
}
