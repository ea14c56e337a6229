/*
 * Checks how grammar chapters written by hand are read, which slips are named, and which tasks
 * still play. One sound chapter is built as text, and each test replaces a single piece of it, so
 * what changes in the result comes from that piece. The helper returns the messages, with their
 * line numbers, beside the number of tasks per played lesson. The last test looks at the real
 * lessons and the numbers of their questions.
 */
import { expect, it } from 'vitest';
import { isPlayed, withOwnNumber } from '../../content/grammar';
import { chapterSlips } from '../../content/grammar/grammarSlips';
import { readChapters } from '../../content/grammar/read';
import { grammarLessons } from '../../server/rules/grammar';
import { inEnglish } from '../support/slips';

/**
 * Each task takes two lines, the question and its reason. Numbers start at 2, so tasks(5) asks for
 * 2 to 6 cats.
 */
const tasks = (count: number) =>
  Array.from({ length: count }, (_, i) => `? I have ${i + 2} ____. | cat | *cats\n  不止一只，加 s。`).join(
    '\n',
  );
/**
 * The slices keep the questions apart from set to set. The second set skips 10 lines, or 5 tasks,
 * and has 8; the third skips 26 lines, or 13 tasks, and has 10. That makes 5 + 8 + 10 = 23 tasks,
 * the number expected of a chapter without loss.
 */
const chapter = `chapter 1 名词
  = two cats / 两只猫 | cat cat
lesson 1 一个和几个
  ! 两个或更多，名词后面加 s。
set 25
${tasks(5)}
set 50
${tasks(13).split('\n').slice(10).join('\n')}
set 100
${tasks(23).split('\n').slice(26).join('\n')}
`;

/** The chapter with one slip: what is told of it, and how many tasks of how many lessons are played. */
function read(slip: string, instead: string) {
  // Without this a slip that no longer occurs in the chapter would replace nothing, and the test
  // would run on the sound text.
  expect(chapter).toContain(slip);
  const found = readChapters('a.txt', chapter.replace(slip, instead));
  const played = found.chapters.flatMap(({ lessons }) => lessons.filter(isPlayed));
  return {
    told: chapterSlips(found).map((slip) => `${slip.line} ${inEnglish(slip)}`),
    tasks: played.map((lesson) => lesson.tasks.length),
  };
}

it.each([
  [
    'the signs of a Chinese keyboard',
    '? I have 2 ____. | cat | *cats\n  ',
    '？I have 2 ＿＿＿＿.｜cat｜＊cats\n　',
  ],
  ['a copied apostrophe', '? I have 2 ____. | cat | *cats', '> 我有两只猫。 = I’ve got two cats.'],
  ['one blank in place of two', '\n  ! ', '\n ！'],
  ['no blanks', '\n  ! ', '\n! '],
  ['no blanks before an example', '\n  = two cats / ', '\n= two cats/'],
  ['a capital', 'chapter', 'Chapter'],
])('reads %s as it is meant', (_, slip, instead) => {
  // No message and all 23 tasks: the odd form is accepted silently, not dropped.
  expect(read(slip, instead)).toEqual({ told: [], tasks: [23] });
});

it.each([
  ['? I have 2 ____. | cat | *cats', '? I have 2 ____. | cat | cats', 'one right option'],
  ['? I have 2 ____. | cat | *cats', '_ I have 2 cats. = cats', 'has 0 gaps'],
  ['? I have 2 ____. | cat | *cats', '> 我有两只猫。', 'has no answer'],
  ['? I have 2 ____. | cat | *cats', '> I have two cats. = 我有两只猫。', 'the Chinese before "="'],
  ['? I have 2 ____.', 'I have 2 ____.', 'begin it with chapter'],
  ['I have 3 ____.', 'I have 2 ____.', 'is asked twice'],
])('leaves out "%s" as "%s", names it, and plays the other tasks', (slip, instead, told) => {
  // Exactly one message and 22 tasks, so the faulty task goes alone and takes no neighbour with
  // it.
  expect(read(slip, instead)).toEqual({ told: [expect.stringContaining(told)], tasks: [22] });
});

it('plays no lesson that lacks a set', () => {
  // The replacement ends in the capital letter O, not a zero. The lesson then falls short of its
  // sets and is not played at all, rather than played in part.
  expect(read('set 50', 'set 5O')).toEqual({
    told: [
      expect.stringContaining('set 5O: a lesson has'),
      expect.stringContaining('need at least 3, 5, 6 tasks, and have 5, 0, 0'),
    ],
    tasks: [],
  });
});

it.each([
  ['| cat cat', '| cat kat', expect.stringMatching(/^2 .*no drawing "kat".*like it: .*cat/)],
  ['  不止一只，加 s。', '', expect.stringMatching(/^6 .*no reason/)],
  ['| cat | *cats', '| grumbles | *cats', expect.stringMatching(/^6 .*nobody has taught: grumbles/)],
  ['lesson 1 ', 'lesson ', expect.stringMatching(/^3 .*needs a number/)],
])('names what is wrong with "%s" as "%s"', (slip, instead, told) => {
  expect(read(slip, instead)).toEqual({ told: [told], tasks: [23] });
});

it('goes on playing a lesson that was copied with its number, and names the copy', () => {
  // The copy starts at the lesson line, so it joins the same chapter with number 1 and a new name.
  const copied = chapter.slice(chapter.indexOf('lesson')).replace('一个和几个', '我的课');
  const twice = readChapters('a.txt', chapter + copied);
  // The list is exact: the repeated questions of the copy bring no messages of their own beside
  // the one on its number.
  expect(chapterSlips(twice).map(inEnglish)).toEqual([
    expect.stringMatching(/^我的课: needs a number of its own, as 2,/),
  ]);
  const [{ lessons }] = twice.chapters;
  // Of two lessons with one number the first stays, so the older lesson is not pushed out by its
  // copy.
  expect(withOwnNumber(lessons, 9).map(({ name }) => name)).toEqual(['一个和几个']);
});

it('gives no question the number of another: players keep in their error books what they missed', () => {
  const questions = grammarLessons.flatMap((lesson) => lesson.questions.map(({ Id }) => Id));
  expect(questions.filter((id, i) => questions.indexOf(id) < i)).toEqual([]);
});
