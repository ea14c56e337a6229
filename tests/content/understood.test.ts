import { describe, expect, it } from 'vitest';
import { lessonFaults } from '../../content/words/lessonFaults';
import { Vocabulary } from '../../content/words/understood';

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

  it('use words that were taught before, in lessons without any other fault', () => {
    expect(lessonFaults()).toEqual([]);
  });
});
