/*
 * Checks that a wrong answer is dropped when only one of the two has a note: 有人 stands alone,
 * while two different notes leave both choices.
 */
import { expect, it } from 'vitest';
import { choicesFor } from '../../../src/core/rules/choices';

it.each([
  ['有人', '有人（用于疑问句）', 1],
  ['是（我）', '是（你、我们、他们）', 2],
])('a note tells a meaning only from one with another note: %s, %s', (right, other, offered) => {
  expect(choicesFor([right], [other], 4, (meaning) => [meaning])).toHaveLength(offered);
});
