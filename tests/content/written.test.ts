/*
 * Feeds texts with typical writing slips to the readers of hand-written tables, and checks both
 * what is read and what is reported. `written` puts each text into a file of its own and returns
 * the path for the reader together with `slips`. Reading adds to the shared list `writtenSlips`,
 * so `slips` has to be called after the reader. It picks its own file out of that list, which
 * keeps the tests apart.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { expect, it } from 'vitest';
import { fileOf, partsOf, readLines, tablesIn, writtenSlips } from '../../content/written';
import { inEnglish } from '../support/slips';

/** A text as people write it, and what was wrong in it so far. */
function written(text: string) {
  // A new folder for each call: the file name is the same each time, and slips are told apart by
  // the full path.
  const file = join(mkdtempSync(join(tmpdir(), 'ciyu-')), 'text.txt');
  writeFileSync(file, text);
  // A function rather than a list, since nothing has been read yet at this point. A slip without a
  // line number leaves a blank in front of its text.
  const slips = () =>
    writtenSlips.filter((slip) => slip.file === file).map((slip) => `${slip.line ?? ''} ${inEnglish(slip)}`);
  return { path: relative(fileOf('.'), file), slips };
}

it('reads parts whatever editor has saved them, and names what stands before the first', () => {
  // The text starts with a byte order mark, has Windows line ends, an empty note and a blank line,
  // and marks its second part with a single "=".
  const { path, slips } = written('\uFEFF# a note\r\nlost\r\n== one\r\nhello\r\n#\r\n\r\n= two\r\n');
  // Text before the first heading is not lost: it becomes a part with an empty name.
  const read = partsOf(path).map(({ name, lines }) => [name.text, readLines(lines, (text) => text)]);
  expect(read).toEqual([
    ['', ['lost']],
    ['one', ['hello']],
    ['two', []],
  ]);
  expect(slips()).toEqual(['2 lost: stands before the first "=="']);
});

it('leaves out the rows of a table that are written wrongly, and names them', () => {
  const { path, slips } = written(`== wings
1   | {leaf} | 100
2   | cloud | 1O0
3   | star   100
4   | {laef} | 100
5   | moon  ｜
 | sun | 1`);
  // In the column list "#" asks for a number and "?" lets a cell stay empty. `{leaf}` in a cell is
  // replaced from the last argument.
  const { wings } = tablesIn(path, { wings: '#Id Name #Coin?' }, { leaf: 'green leaf' });
  // Row 5 stays although its bar is a full-width one. Its empty `Coin` is left out of the object,
  // not set to 0.
  expect(wings).toEqual([
    { Id: 1, Name: 'green leaf', Coin: 100 },
    { Id: 5, Name: 'moon' },
  ]);
  expect(slips()).toEqual([
    '3 2   | cloud | 1O0: "1O0" is no number',
    '4 3   | star   100: has 2 cells; write Id | Name | Coin',
    '5 4   | {laef} | 100: there is no "laef"; write one of leaf',
    '7 | sun | 1: has nothing for "Id"',
  ]);
});

it.each([
  ['twice', '== wings\n== wings\n1\n== houses\n2', []],
  ['again at the end', '== wings\n== houses\n2\n== wings\n1', []],
  ['not at all', '1\n== houses\n2', ['1 1: stands before the first "=="', expect.stringContaining('wings')]],
  ['misspelled', '== wigns\n1\n== houses\n2', [expect.stringContaining('wings')]],
])('reads a table whose name stands there %s', (_, text, told) => {
  const { path, slips } = written(text);
  // The result is the same in all four cases: rows before the first heading, or under a misspelled
  // one, still reach `wings`. Only the reports differ.
  expect(tablesIn(path, { wings: '#Id', houses: '#Id' })).toEqual({
    wings: [{ Id: 1 }],
    houses: [{ Id: 2 }],
  });
  expect(slips()).toEqual(told);
});

it('keeps numbers as they are written where they are texts, and names what is none', () => {
  const { path, slips } = written('== props\n0_\n110\n110x');
  // "№" checks for a number but keeps the text, so "0_" survives as written. The row "110x" is
  // dropped and reported.
  expect(tablesIn(path, { props: '№Id' })).toEqual({ props: [{ Id: '0_' }, { Id: '110' }] });
  expect(slips()).toEqual(['4 110x: "110x" is no number']);
});

it('names a table without rows', () => {
  const { path, slips } = written('== wings\n== houses\n2');
  expect(tablesIn(path, { wings: '#Id', houses: '#Id' })).toEqual({ wings: [], houses: [{ Id: 2 }] });
  expect(slips()).toEqual([expect.stringContaining('wings')]);
});
