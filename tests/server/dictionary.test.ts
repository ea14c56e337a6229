/*
 * Checks which entry a typed word leads to: case, outer spaces and inflection are seen through,
 * and an empty string means nothing was found.
 */
import { expect, test } from 'vitest';
import { wordDetail } from '../../server/areas/wordDetail';
import type { Session } from '../../server/socket/Session';

test.each([
  ['ICE CREAM', 'ice cream'],
  [' Apples ', 'apple'],
  ['running', 'run'],
  ['goes', 'go'],
  ['mice', 'mouse'],
  ['march', 'March'],
  ['apply', ''],
  [' ', ''],
])('the dictionary finds for %j: %j', (Word, found) => {
  expect(wordDetail['Classification.Word']({} as Session, { Word }).Data.Word).toBe(found);
});
