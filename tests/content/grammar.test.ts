import { expect, it } from 'vitest';
import { chapters } from '../../content/grammar';
import { lessonFaults } from '../../content/grammar/faults';
import { grammarLessons } from '../../server/rules/grammar';

it('asks nothing in the grammar course that a program can tell to be wrong', () => {
  expect(chapters.flatMap(({ lessons }) => lessons.flatMap(lessonFaults))).toEqual([]);
});

it('gives no number twice: players keep what they have won under them', () => {
  const pages = chapters.flatMap(({ id, lessons }) => [id, ...lessons.map((lesson) => lesson.id)]);
  const questions = grammarLessons.flatMap((lesson) => lesson.questions.map(({ Id }) => Id));
  for (const ids of [pages, questions]) expect(ids.filter((id, i) => ids.indexOf(id) < i)).toEqual([]);
});
