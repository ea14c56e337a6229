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
  line.answer({ Code: 500 });
  expect(GameData.collectWord).toEqual([{ Word: 'cat' }]);
});

test('the number of wrong words is stored before anyone hears of it', () => {
  gameService.gameErrorNum(owner);
  line.answer({ Data: { ErrorNum: '7' } });
  expect(GameData.gameErrorNumModule?.errorNum).toBe(7);
  expect(line.heard).toEqual([
    ['GAME_ERROR_NUM_RESPONSE_MSG', undefined],
    ['Game_ErrorNum', { ErrorNum: '7' }],
  ]);
});

test('a refused start leaves no game, and its code for the screen that asked', () => {
  gameService.startRequest(owner, { GameMode: '3', BigId: 1, SmallId: 2 });
  line.answer({ Code: 606, Msg: '错题超过20个' });
  expect([GameData.wordGameModule, GameData.wordGameModuleCode?.code]).toEqual([undefined, 606]);
});
