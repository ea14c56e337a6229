import { createHash, randomBytes } from 'node:crypto';

export const newToken = () => randomBytes(32).toString('base64url');

/** What is stored of a token: nobody can log in with it. */
export const printOf = (token: string) => createHash('sha256').update(token).digest('hex');
