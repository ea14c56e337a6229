import { readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { words } from '../../content/words';
import { lessonFiles } from '../../content/words/lessonFiles';
import { readUnits } from '../../content/words/read';
import { MOST_UNKNOWN, readThrough, Vocabulary } from '../../content/words/understood';
import { isWhole } from '../../content/words/untilWritten';

describe('sentences', () => {
  it.each([
    ['The cities were bigger, and the babies cried.', ['city', 'big', 'baby', 'cry'], []],
    ["Tom can't stop running, he's made a wish.", ['stop', 'run'], ['wish']],
    ['The happiest wolves slept quietly.', ['happy', 'wolf', 'sleep'], ['quietly']],
    ['Let me wake you up.', ['wake up'], []],
  ])('know a word in its forms: %s', (sentence, taught, unknown) => {
    const vocabulary = new Vocabulary();
    for (const word of taught) vocabulary.learn(word);
    expect(vocabulary.read(sentence).unknown).toEqual(unknown);
  });

  // Until all lessons are written, some come before what they build on.
  it.runIf(isWhole(words))('use words that were taught before', () => {
    const vocabulary = new Vocabulary();
    const found = lessonFiles().map((file) => ({
      file,
      ...readThrough(readUnits(readFileSync(file, 'utf8')), vocabulary),
    }));
    expect(found.filter(({ hard, share }) => hard.length || share < 1 - MOST_UNKNOWN)).toEqual([]);
  });
});
