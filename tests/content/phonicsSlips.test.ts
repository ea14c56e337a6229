/*
 * Adds made-up lessons to the course and checks which of them become games and which slips are
 * told. The games are built while `courseGames` is being imported, so the lessons have to be
 * slipped in through a mocked `partsOf` before that. Afterwards the test only reads the two shared
 * results.
 */
import { expect, it, vi } from 'vitest';
import { courseGames } from '../../content/phonics/courseGames';
import { writtenSlips } from '../../content/written';
import { inEnglish } from '../support/slips';

/** Lessons that somebody adds to the last level, and what is told of them. */
const { added } = vi.hoisted(() => ({
  added: [
    ['80 | 海钓王 | 词尾 | 词尾 ly 和 ist | -ly=li friendly lovely; -ist=ɪst artist dentist tourist'],
    ['81 ｜ 动物园 ｜ 词尾 ｜ 词尾 ful 和 ty ｜ -ful＝fəl careful useful；-ty=ti twenty thirty；'],
    ['82 | 动物圆 | 复习', 'there is no "动物圆"'],
    ['83 | 动物园 | 词屋 | 词尾 ly | -ly=li friendly lovely', 'there is no "词屋"'],
    ['79a | 动物园 | 词尾 | 词尾 ly | -ly=li friendly lovely', 'needs a number'],
    ['动物园 | 词尾 | 词尾 ly | -ly=li friendly lovely', 'needs a number'],
    ['84 | 飞船探险 | 词尾 | 词尾 ly | -ly=li friendly lovely', 'needs a number'],
    ['84 | 飞船探险 | 词尾 | 词尾 ful | -ful=fəl careful useful', 'needs a number'],
    ['85 | 飞船探险 | 词尾 | 词尾 ly', 'has no letter groups'],
    ['86 | 飞船探险 | 词尾 | 词尾 ly | -ly friendly lovely', 'write letters, sounds and words'],
    ['87 | 飞船探险 | 词尾 | 词尾 ly | -ly=li friendly love', `-ly isn't li in "love"`],
    ['88 | 飞船探险 | 短元音 | 短元音 un | un=ʌn sun gun', `"gun" isn't for children`],
    ['89 | 听音选字母 | 词尾 | 词尾 ly | -ly=li friendly lovely', 'no questions about letter groups'],
    ['90 | 疯狂赛车 | 词尾 | 词尾 ly | -ly=li friendly lovely', 'has too few or too many words'],
  ],
}));

vi.mock(import('../../content/written'), async (original) => {
  const written = await original();
  const { plainSigns } = await import('../../content/readText');
  return {
    ...written,
    // Other paths get their parts unchanged. The index in `added` becomes the line, by which the
    // test finds each slip again, and `plainSigns` is needed for lesson 81 with its wide signs.
    partsOf(path) {
      const parts = written.partsOf(path);
      if (path === 'phonics/lessons.txt')
        parts
          .at(-1)
          ?.lines.push(...added.map(([text], line) => ({ file: 'added.txt', line, text: plainSigns(text) })));
      return parts;
    },
  };
});

it('leaves out lessons with slips, and names them; the others play', () => {
  const told = writtenSlips.filter(({ file }) => file === 'added.txt');
  const slips = added.flatMap(([, what], line) => (what ? [[line, expect.stringContaining(what)]] : []));
  expect(
    told.sort((a, b) => Number(a.line) - Number(b.line)).map((slip) => [slip.line, inEnglish(slip)]),
  ).toEqual(slips);
  // 80 and 81 are the added lessons without a slip; 79 is there without them.
  expect(courseGames.map(({ Id }) => Id).filter((id) => id > 78)).toEqual([79, 80, 81]);
});
