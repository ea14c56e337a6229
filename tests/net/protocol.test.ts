/*
 * Checks that `check` turns a request into either `fields` or a `refusal`, and that the
 * descriptions in `areas` agree with the paths in `InterfacePath`. No connection is needed, as the
 * tests call the function and read the tables directly.
 */
import { expect, test } from 'vitest';
import * as areas from '../../src/net/protocol/areas';
import { check } from '../../src/net/protocol/check';
import { InterfacePath } from '../../src/net/protocol/InterfacePath';

test('a request is taken with the fields of its operation alone', () => {
  // `Path` and `Coin` are left out without a refusal, since only `RoleId` is described.
  expect(check('Account.Role', { Path: 'Account.Role', RoleId: 101, Coin: 1e9 })).toEqual({
    fields: { RoleId: 101 },
  });
  expect(check('Account.Info', {})).toEqual({ fields: {} });
});

// `JSON.parse` makes `__proto__` an own key, which an object literal would not. `toString` is a
// name that a plain object inherits, so a careless lookup would find it.
test.each([
  ['Account.Role', {}, 'RoleId is missing'],
  ['Account.Role', { RoleId: null }, 'RoleId is missing'],
  ['Account.Role', { RoleId: '101' }, 'RoleId must be a whole number'],
  ['Account.Role', { RoleId: 1e300 }, 'RoleId must be a whole number'],
  ['Account.Role', [101], 'must be a record'],
  ['Account.Role', null, 'must be a record'],
  ['CardGame.Match', { GameType: '2' }, 'GameType must be one of 0, 1'],
  ['CardGame.OutCardsSyn', { GameId: 1, CardNos: [100, '101'] }, 'CardNos[1] must be a whole number'],
  [
    'Account.Role',
    JSON.parse('{ "RoleId": 101, "__proto__": { "admin": 1 } }'),
    '__proto__ is no field name',
  ],
  ['Account.Role', { RoleId: 101, More: [{ constructor: 1 }] }, 'constructor is no field name'],
  ['Account.Edit', {}, 'is no operation'],
  ['toString', {}, 'is no operation'],
])('%s with %j is refused: %s', (path, sent, refusal) => {
  expect(check(path as 'Account.Role', sent)).toEqual({ refusal: expect.stringContaining(refusal) });
});

test('every message has its key, and no description hides another', () => {
  const described = Object.values(areas).flatMap((area) => Object.values(area).map(({ path }) => path));
  const paths: string[] = Object.values(InterfacePath);
  // Keeps a path that came earlier or has no key: in a, b, a the third has index 2 but is first
  // found at 0.
  expect(described.filter((path, i) => described.indexOf(path) < i || !paths.includes(path))).toEqual([]);
  // Keys keep their letters where the paths have changed.
  expect(InterfacePath.Game_Rank).toBe('WordGame.RecordRank');
  expect(InterfacePath.Prop_Shop).toBe('Prop.ShopCompress');
});
