/*
 * Places an estimated number of words before the next stage of school and gives it a height, which
 * stops growing at 255.
 */
import { expect, it } from 'vitest';
import { heightOf, stageAhead } from '../../../src/core/rules/schoolStages';

it('places an estimate among the stages of school', () => {
  const places = [0, 90, 180, 1200, 4000, 5000].map((words) => [stageAhead(words).grade, heightOf(words)]);
  expect(places).toEqual([
    ['三年级', 0],
    ['三年级', 18],
    ['四年级', 36],
    ['中考', expect.closeTo(193, 0)],
    ['高考', 255],
    ['高考', 255],
  ]);
});
