import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { lookThrough } from '../../content/words/lookThrough';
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

  it('come with notes that name no other word wrongly', () => {
    const file = join(mkdtempSync(join(tmpdir(), 'ciyu-')), 'pies.txt');
    const pie =
      'pie | n. 派 | p=p ie=aɪ\n  I like this pie. / 我喜欢这个派。\n  + like: cake（苹果）, candy（糖果）, tart（果馅饼）, pastri\n  + opposite: yuong（年轻的）\n  + root: pei（派）';
    writeFileSync(file, `== food\n${pie}\n`);
    const [{ faults }] = lookThrough([file]);
    expect(faults.filter((fault) => /names|part/.test(fault))).toEqual([
      'pie: names "cake", whose own lesson doesn\'t tell 苹果',
      'pie: names "pastri", which nobody learns; say what it means: pastri（…）',
      'pie: names "yuong", which looks like a slip of "young"',
      'pie: has no part "pei"',
    ]);
  });
});
