import { vi } from 'vitest';

interface Request {
  path: string;
  body: Record<string, unknown>;
}

/** Pages ask these by themselves. */
const UNASKED = ['check_in', 'known'];

/** Stands in for the login server: answers by the end of the address, and keeps what it was asked. */
export function loginServer() {
  const asked: Request[] = [];
  /** "down" breaks the connection; a promise comes late; what is missing never answers. */
  const answers: Record<string, unknown> = { check_in: { code: 0, data: {} } };
  vi.stubGlobal('fetch', async (address: string, { body, signal }: RequestInit) => {
    const path = address.split('/').pop() ?? '';
    // Reports of errors go to a folder.
    if (!path) return new Response('');
    if (!UNASKED.includes(path)) asked.push({ path, body: JSON.parse(String(body || '{}')) });
    const never = new Promise((_, failed) => signal?.addEventListener('abort', () => failed(signal.reason)));
    const answer = await (path in answers ? answers[path] : never);
    if (answer === 'down') throw new Error('no connection');
    return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
  });
  return { asked, answers, paths: () => asked.map(({ path }) => path) };
}

export const ACCEPTED = {
  Code: 200,
  WebSocketAddr: 'host',
  WebSocketPort: 9,
  MemberToken: 'member',
  LoginToken: 'next',
};
