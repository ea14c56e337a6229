/*
 * Turns errors met while loading a film script into slips and checks the one line that its writer
 * reads. Each row gives what was thrown and the line expected; the body joins the place and the
 * English wording of what slipInCode makes of it.
 */
import { expect, it } from 'vitest';
import { placeOf, slipInCode } from '../../content/slips';
import { fileOf } from '../../content/written';
import { inEnglish } from '../support/slips';

const film = fileOf('films/dubbing/cake.ts');

function failed(message: string, stack?: string) {
  const error = new Error(message);
  // With no stack given the real one stays, whose frames lead to this test, so the film's place
  // then stands nowhere but in the message.
  if (stack) error.stack = stack;
  return error;
}

it.each([
  [
    'a sign too many',
    failed(`Transform failed with 1 error:\n${film}:15:42: ERROR: Unterminated string literal`),
    'content/films/dubbing/cake.ts:15 Unterminated string literal; mend this line or the one before',
  ],
  [
    'a misspelled name, in a folder with blanks',
    failed('porp is not defined', `at file:///my%20game%20(1)/content/films/dubbing/cake.ts:7:3`),
    'content/films/dubbing/cake.ts:7 porp is not defined',
  ],
  [
    'what another file refuses, with the place that asked for it',
    failed(
      '"cake 1 2" needs a size',
      `at readPiece (/game/content/words/scene.ts:28:11)\n    at ${film}:9:5\n    at other (/game/content/films/index.ts:2:1)`,
    ),
    'content/films/dubbing/cake.ts:9 "cake 1 2" needs a size',
  ],
  ['what has no place', 'no reason', 'content/films/dubbing/cake.ts no reason'],
])('names %s', (_, error, line) => {
  const slip = slipInCode(error, film);
  expect(`${placeOf(slip)} ${inEnglish(slip)}`).toBe(line);
});
