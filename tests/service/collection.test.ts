/*
 * Checks how the services for words and games turn answers into `GameData`, tips and events. As in
 * the account tests, a request is made and then answered by hand through `line`, and a message
 * with a path arrives unasked. A change to the collection takes two answers, one for the change
 * and one for the list that is fetched after it.
 */
import { beforeEach, expect, test } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { openLine } from './line';

const { gameService, mywordService } = PbServiceManager;
const line = openLine();
const owner = {};

beforeEach(() => {
  line.end();
  line.forget();
});

test.each([
  ['NewWordAdd', '已加入收藏本'],
  ['NewWordDel', '已移除收藏本'],
] as const)('%s is shown, and the collection fetched again', (operation, tip) => {
  mywordService[operation](owner, { Word: 'cat' });
  // This first answer makes the service ask for the list by itself, and the second one below
  // replies to that request. Its word is the name of the operation, so a list left over from the
  // other row could not pass.
  line.answer();
  expect(line.tips).toEqual([tip]);
  expect(line.sent().at(-1)).toEqual({ Path: 'NewWord.ListCompress' });
  line.answer({ Data: [{ Word: operation }] });
  expect(GameData.collectWord).toEqual([{ Word: operation }]);
});

test('a refusal changes no collection', () => {
  GameData.collectWord = [{ Word: 'cat' }];
  mywordService.NewWordDel(owner, { Word: 'cat' });
  line.answer({ Code: 500, Msg: '不行' });
  expect(line.tips).toEqual(['不行']);
  mywordService.NewWordList(owner);
  // A refused list must not empty the collection, just as a refused removal must not take the word
  // out.
  line.answer({ Code: 500 });
  expect(GameData.collectWord).toEqual([{ Word: 'cat' }]);
});

test('the number of wrong words is stored before anyone hears of it', () => {
  gameService.gameErrorNum(owner);
  line.answer({ Data: { ErrorNum: '7' } });
  // The number arrives as text and is stored as a number. The second event still hands on the
  // answer as it came, with "7".
  expect(GameData.gameErrorNumModule?.errorNum).toBe(7);
  expect(line.heard).toEqual([
    ['GAME_ERROR_NUM_RESPONSE_MSG', undefined],
    ['Game_ErrorNum', { ErrorNum: '7' }],
  ]);
});

test('a refused start leaves no game, and its code for the screen that asked', () => {
  gameService.startRequest(owner, { GameMode: '3', BigId: 1, SmallId: 2 });
  line.answer({ Code: 606, Msg: '错题超过20个' });
  // The code is kept apart from the game, so the screen can tell why there is none.
  expect([GameData.wordGameModule, GameData.wordGameModuleCode?.code]).toEqual([undefined, 606]);
});

test.each([
  ['WordGrade.List', { List: [{ Id: 3, Name: '三年级' }] }, 'GRADE_LIST', [{ id: 3, name: '三年级' }]],
  [
    'WordType.List',
    { List: ['cat', 'dog'].map((EnName, CnName) => ({ EnName, CnName })) },
    'WORD_TYPE_LIST',
    { enname: 'cat|dog', cnname: '0|1' },
  ],
  [
    'WordFamily.Commit',
    { LastIndex: 4, Result: 1, ErrNum: 1, RightNum: 3 },
    'WORDFAMILY_COMMIT',
    { lastindex: 4, result: 1, errnum: 1, rightnum: 3 },
  ],
])('everybody hears of %s as a record of the game, also when nobody has asked', (path, Data, event, told) => {
  // The events carry records with field names in lower case, unlike the answers of the server.
  expect(line.answer({ Data }, path)).toMatchObject([[`${event}_RESPONSE_MSG`, told]]);
});
