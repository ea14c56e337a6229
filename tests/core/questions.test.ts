/*
 * Searches the game's own source text for the words of each question in the table, so that a
 * question reworded in a screen does not silently lose its voice.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { QUESTIONS } from '../../src/core/tables/questions';

const TABLE = 'core/tables/questions.ts';

it('the voice of each question is found by words that the game still asks', () => {
  // Windows gives paths with backslashes, which would not match `TABLE`.
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).map((file) =>
    file.replaceAll('\\', '/'),
  );
  // The table itself is left out, since it holds all the words and each would be found there.
  const source = files
    .filter((file) => file.endsWith('.ts') && file !== TABLE && !file.startsWith('showcase'))
    .map((file) => readFileSync(`src/${file}`, 'utf8'))
    .join('\n');
  expect(Object.values(QUESTIONS).filter((words) => !source.includes(words))).toEqual([]);
});
