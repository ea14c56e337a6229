/*
 * Checks what is told to somebody who writes a new lesson. Vocabulary is tried by itself on
 * sentences, with a few words taught beforehand. The other tests write a lesson to a temporary
 * file and look through it together with those of the game, because its slips depend on what other
 * lessons teach.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { lessonFiles } from '../../content/words/lessonFiles';
import { lookThrough } from '../../content/words/lookThrough';
import { Vocabulary } from '../../content/words/understood';
import { inEnglish } from '../support/slips';

/** What is told of a lesson that somebody has added to those of the game. */
function toldOf(lesson: string) {
  const file = join(mkdtempSync(join(tmpdir(), 'ciyu-')), 'pies.txt');
  writeFileSync(file, lesson);
  const { slips } = lookThrough([...lessonFiles(), file]);
  // Slips of the game's own lessons are left out, so the tests see just what the added one causes.
  return slips.filter((slip) => slip.file === file).map(inEnglish);
}

describe('sentences', () => {
  // Each row has a sentence, the words learned before it and those that must be left unknown.
  // Common words such as "the" and "were" are known without being taught.
  it.each([
    ['The cities were bigger, and the babies cried.', ['city', 'big', 'baby', 'cry'], []],
    ["Tom can't stop running, he's made a wish.", ['stop', 'run'], ['wish']],
    ['The happiest wolves slept quietly.', ['happy', 'wolf', 'sleep'], ['quietly']],
    ['Let me wake you up.', ['wake up'], []],
    ['We go home at five p.m. every day.', ['p.m.', 'five'], []],
  ])('know a word in its forms: %s', (sentence, taught, unknown) => {
    const vocabulary = new Vocabulary();
    for (const word of taught) vocabulary.learn(word);
    expect(vocabulary.read(sentence).unknown).toEqual(unknown);
  });

  it('come with notes that name no other word wrongly', () => {
    // Right notes stand among the wrong ones: "candy" and "tart" must draw no remark, while "cake"
    // has a false meaning and "yuong" has two letters swapped.
    const flan =
      'flan | n. 蛋挞 | f=f l=l a=æ n=n | pic=pie\n  I like this flan. / 我喜欢这个蛋挞。\n  + like: cake（苹果）, candy（糖果）, tart（果馅饼）, pastri\n  + opposite: yuong（年轻的）\n  + root: pei（派）';
    expect(toldOf(`== food\n${flan}\n`).filter((told) => /names|part/.test(told))).toEqual([
      'flan: names "cake", whose own lesson doesn\'t tell 苹果',
      'flan: names "pastri", which nobody learns; say what it means: pastri（…）',
      'flan: names "yuong", which looks like a slip of "young"',
      'flan: has no part "pei"',
    ]);
  });
});

it('names the level in which players find a word already', () => {
  // The pattern leaves the numbers of the level open, so the word may move to another level of the
  // same forest.
  expect(toldOf('== food\ncake | n. 蛋糕 | c=k a_e=eɪ k=k\n  My cake. / 我的蛋糕。\n')).toContainEqual(
    expect.stringMatching(/^cake: stands in 魔法森林 \d+-\d+ already, take this one away$/),
  );
});
