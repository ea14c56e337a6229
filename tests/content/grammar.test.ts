import { expect, it } from 'vitest';
import { chapters } from '../../content/grammar';
import { lessonFaults } from '../../content/grammar/faults';

it('asks nothing in the grammar course that a program can tell to be wrong', () => {
  expect(chapters.flatMap(({ lessons }) => lessons.flatMap(lessonFaults))).toEqual([]);
});
