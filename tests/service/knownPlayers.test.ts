/*
 * Checks the list of players that a device keeps: whose entry a new name or face changes, and what
 * is left after a logout or a lost token. Storage is filled anew before each test, the edits run
 * through the account and prop services, and `shown` reads the list back as one text per player.
 */
import { beforeEach, expect, test } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import { forgetPlayer, forgetToken, knownPlayers } from '../../src/service/knownPlayers';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { openLine } from './line';

const line = openLine();
const { accountService, propService } = PbServiceManager;

/** As devices keep them: Ann and Cora came before Ben, and Cora needs a password. */
beforeEach(() => {
  storage.clear();
  // The latest player lies in single keys, the earlier ones in a JSON list with other field names,
  // such as `name` for `userName`.
  const kept = { loginType: '1', userName: 'ben', LoginToken: 'of ben', nickName: '小本', headImg: '103' };
  const ann = { type: '1', name: 'ann', token: 'of ann', nickName: '小安', face: '101' };
  const cora = { type: '1', name: 'cora', token: '', nickName: '小可', face: '102' };
  const texts = { ...kept, playerPlace: '0', playersBefore: JSON.stringify([ann, cora]) };
  for (const [key, text] of Object.entries(texts)) storage.setItem(key as keyof typeof texts, text);
  // The role's id also serves as a face, which is why 103 turns up for Ann further down.
  Object.assign(GameData, { accountInfoModule: { roleId: 103 }, userInfoModule: {} });
});

const shown = () => knownPlayers().map(({ nickName, face, token }) => `${nickName} ${face} ${token}`);

// The token picks the entry, not the place: with "of ann" Ben stays as he was, though he is the
// latest player.
test.each([
  ['of ben', ['大海王 1-5 of ben', '小安 101 of ann', '小可 102 ']],
  ['of ann', ['小本 103 of ben', '大海王 1-5 of ann', '小可 102 ']],
  ['', ['小本 103 of ben', '小安 101 of ann', '小可 102 ']],
])('a new name and face are those of the player of this page, who has the token "%s"', (token, players) => {
  GameData.LOGIN_TOKEN = token;
  accountService.accountEidt(accountService, { RealName: '大海王' });
  line.answer();
  propService.editAvatar(propService, { HeadPortrait: '1-5' });
  line.answer();
  expect(shown()).toEqual(players);
});

test('who goes back to the own face is shown by that of the role', () => {
  GameData.LOGIN_TOKEN = 'of ann';
  propService.editAvatar(propService, { HeadPortrait: '' });
  line.answer();
  expect(shown()[1]).toBe('小安 103 of ann');
});

// `forgetPlayer` drops the entry, while `forgetToken` keeps name and face and takes only the
// token.
test.each([
  ['ben', 'logs out', forgetPlayer, ['小安 101 of ann', '小可 102 ']],
  ['ann', 'logs out', forgetPlayer, ['小本 103 of ben', '小可 102 ']],
  ['ben', 'needs a password', forgetToken, ['小本 103 ', '小安 101 of ann', '小可 102 ']],
  ['ann', 'needs a password', forgetToken, ['小本 103 of ben', '小安 101 ', '小可 102 ']],
])('%s alone %s', (name, _, change, players) => {
  change(`of ${name}`);
  expect(shown()).toEqual(players);
});
