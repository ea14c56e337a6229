import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';

/** What the command says about a file that it is asked to complete, and what it leaves of it. */
function complete(asked: string, saved: string, text: string) {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-'));
  writeFileSync(join(folder, saved), text);
  const command = ['--import', 'tsx', 'content/words/complete.ts', join(folder, asked)];
  const { stdout, stderr } = spawnSync(process.execPath, command, { encoding: 'utf8' });
  return [stdout + stderr, readFileSync(join(folder, saved), 'utf8')];
}

it('completes a file by the name that Windows shows', () => {
  const [told, text] = complete('pets.txt', 'pets.txt.txt', '== animals\ncat | n. 猫\n  A cat! / 一只猫！');
  expect(told).toContain('1 words completed');
  expect(text).toContain('cat | n. 猫 | c=k a=æ t=t');
});

it('leaves the document of a word processor as it is, and tells how to save it', () => {
  const document = 'PK\u0003\u0004\r\n';
  const [told, text] = complete('pets.docx', 'pets.docx', document);
  expect(told).toContain('save it as plain text');
  expect(text).toBe(document);
});
