import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { lessonFiles } from '../../content/words/lessonFiles';
import { lookThrough } from '../../content/words/lookThrough';
import { Vocabulary } from '../../content/words/understood';
import { inEnglish } from '../support/slips';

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

  it('come with notes that name no other word wrongly', () => {
    const file = join(mkdtempSync(join(tmpdir(), 'ciyu-')), 'pies.txt');
    const flan =
      'flan | n. 蛋挞 | f=f l=l a=æ n=n | pic=pie\n  I like this flan. / 我喜欢这个蛋挞。\n  + like: cake（苹果）, candy（糖果）, tart（果馅饼）, pastri\n  + opposite: yuong（年轻的）\n  + root: pei（派）';
    writeFileSync(file, `== food\n${flan}\n`);
    const { slips } = lookThrough([...lessonFiles(), file]);
    expect(slips.map(inEnglish).filter((told) => /names|part/.test(told))).toEqual([
      'flan: names "cake", whose own lesson doesn\'t tell 苹果',
      'flan: names "pastri", which nobody learns; say what it means: pastri（…）',
      'flan: names "yuong", which looks like a slip of "young"',
      'flan: has no part "pei"',
    ]);
  });
});
