import { expect, it } from 'vitest';
import { lightsOf } from '../../../src/core/rules/stars';
import { passedModes } from '../../../src/core/rules/wordMode';

it.each([
  [undefined, 0],
  ['3,4', 0],
  ['0,7', 2],
  ['0,7,3,1,2', 4],
])('lights a unit up for %s passed', (modes, lights) => {
  expect(lightsOf(passedModes(modes))).toBe(lights);
});
