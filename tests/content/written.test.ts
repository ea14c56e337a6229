import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { expect, it } from 'vitest';
import { fileOf, partsOf, readLines, tablesIn, writtenSlips } from '../../content/written';

/** A text as people write it, and what was wrong in it so far. */
function written(text: string) {
  const file = join(mkdtempSync(join(tmpdir(), 'ciyu-')), 'text.txt');
  writeFileSync(file, text);
  const slips = () =>
    writtenSlips.filter((slip) => slip.file === file).map(({ line, what }) => `${line ?? ''} ${what}`);
  return { path: relative(fileOf('.'), file), slips };
}

it('reads parts whatever editor has saved them, and names what stands before the first', () => {
  const { path, slips } = written('\uFEFF# a note\r\nlost\r\n== one\r\nhello\r\n#\r\n\r\n== two\r\n');
  const read = partsOf(path).map(({ name, lines }) => [name.text, readLines(lines, (text) => text)]);
  expect(read).toEqual([
    ['one', ['hello']],
    ['two', []],
  ]);
  expect(slips()).toEqual(['2 lost: stands before the first "=="']);
});

it('leaves out the rows of a table that are written wrongly, and names them', () => {
  const { path, slips } = written(`== wings
# Id| Name  | Coin

1   | {leaf} | 100
2   | cloud | 1O0
3   | star   100
4   | {laef} | 100
5   | moon  ｜
 | sun | 1`);
  const table = tablesIn(path, { leaf: 'green leaf' });
  expect(table('wings', '#Id Name #Coin?')).toEqual([
    { Id: 1, Name: 'green leaf', Coin: 100 },
    { Id: 5, Name: 'moon' },
  ]);
  expect(table('houses', '#Id')).toEqual([]);
  expect(slips()).toEqual([
    '5 2   | cloud | 1O0: "1O0" is no number',
    '6 3   | star   100: has 2 cells, and its table 3; cells are split by "|"',
    '7 4   | {laef} | 100: there is no "laef"; write one of leaf',
    '9 | sun | 1: has nothing for "Id"',
    ' houses: no table has this name; write "== houses" above it',
  ]);
});
