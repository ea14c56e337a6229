import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** All that tests write lies in one folder, which goes when they are done. */
export function setup() {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-tests-'));
  process.env.TMPDIR = folder;
  return () => rmSync(folder, { recursive: true, force: true, maxRetries: 3 });
}
