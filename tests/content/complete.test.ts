/*
 * Runs the completing command in a process of its own on a file in a fresh temporary folder, then
 * compares what it printed and what the file holds afterwards. The helper takes the name asked for
 * and the name saved separately, because the command has to cope when the two differ.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';

/** What the command says about a file that it is asked to complete, and what it leaves of it. */
function complete(asked: string, saved: string, text: string) {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-'));
  writeFileSync(join(folder, saved), text);
  // The script path is relative, so the tests have to be started from the root of the project.
  const command = ['--import', 'tsx', 'content/words/complete.ts', join(folder, asked)];
  const { stdout, stderr } = spawnSync(process.execPath, command, { encoding: 'utf8' });
  // Both streams are joined, so a test need not know on which of them a message comes.
  return [stdout + stderr, readFileSync(join(folder, saved), 'utf8')];
}

it('completes a file by the name that Windows shows', () => {
  const [told, text] = complete('pets.txt', 'pets.txt.txt', '== animals\ncat | n. 猫\n  A cat! / 一只猫！');
  expect(told).toContain('1 words completed');
  expect(text).toContain('cat | n. 猫 | c=k a=æ t=t');
});

it.each([
  ['pets.docx', 'pets.docx'],
  ['pets.txt', 'pets.rtf'],
])('asked for %s, leaves the document %s as it is, and tells how to save it', (asked, saved) => {
  // Control characters stand in the text so that the command meets something other than a plain
  // word list. The file must come back unchanged.
  const document = 'PK\u0003\u0004\r\n';
  const [told, text] = complete(asked, saved, document);
  expect(told).toContain(`${saved} is no .txt file: open it, and save it as plain text`);
  expect(text).toBe(document);
});

it('loses nothing that was written, also where it is more than a word needs', () => {
  const written = [
    '# 2. my pets',
    '== animals',
    'cat | n. | 猫 | A cat! | 一只猫！ | Unit 3 | pic=dog | cut=c·at',
    'dog\tn.\t狗\tA dog!\t一只狗！',
    'pig | n | 猪 | A pig! | picture=dog',
    '1. 狐狸 fox',
  ];
  const [, text] = complete('pets.txt', 'pets.txt', written.join('\n'));
  const lines = text.split('\n');
  // Lines are compared by index, so a line that was added or moved among these would fail here, as
  // well as a lost field.
  for (const [i, line] of written.entries())
    for (const field of line.split(/ \| |\t/)) expect(lines[i]).toContain(field);
  // Counts words that got sounds: "c=k a=æ t=t" matches once, at the bar. Options like "pic=" and
  // "cut=" have more than one letter before the sign and do not match.
  expect(text.match(/ \| \w=/g)).toHaveLength(3);
});
