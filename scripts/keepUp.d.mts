/*
 * Types two helpers of keepUp.mjs for code in TypeScript.
 */
import type { ChildProcess } from 'node:child_process';

export function patience(): () => boolean;
export function endOf(
  begin: () => ChildProcess,
  event?: 'exit' | 'close',
): Promise<[number | null, string | null]>;
