import { beforeEach, expect, test } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { GameService } from '../../src/service/GameService';
import { MyWordService } from '../../src/service/MyWordService';
import { openLine } from './line';

const line = openLine();
beforeEach(line.forget);

const books = new MyWordService();
const game = new GameService();
const frame = (Code: number) => expect.objectContaining({ Code });
const done = () => line.heard.push(['done']);
const failed = () => line.heard.push(['failed']);

test('a collected word is told, shown, and the collection fetched again', () => {
  books.NewWordAdd('cat');
  line.answer();
  expect(line.heard).toEqual([
    ['NewWord_Add', frame(200)],
    ['tip', '已加入收藏本'],
  ]);
  expect(line.sent().at(-1)).toEqual({ Path: 'NewWord.ListCompress' });
  line.answer({ Data: [{ Word: 'cat' }] });
  expect(GameData.collectWord).toEqual([{ Word: 'cat' }]);
});

test('a removed word: the caller hears before everyone else', () => {
  books.NewWordDel('cat', done, failed);
  line.answer();
  expect(line.heard).toEqual([['tip', '已移除收藏本'], ['done'], ['NewWord_Del', frame(200)]]);
});

test('a refusal changes no collection', () => {
  GameData.collectWord = [{ Word: 'cat' }];
  books.NewWordDel('cat', done, failed);
  line.answer({ Code: 500 });
  expect(line.heard).toEqual([['NewWord_Del', frame(500)], ['failed']]);
  books.NewWordList();
  line.answer({ Code: 500 });
  expect(GameData.collectWord).toEqual([{ Word: 'cat' }]);
});

test('the number of wrong words is stored before anyone hears of it', () => {
  game.gameErrorNum();
  line.answer({ Data: { ErrorNum: '7' } });
  expect(GameData.gameErrorNumModule?.errorNum).toBe(7);
  expect(line.heard).toEqual([
    ['GAME_ERROR_NUM_RESPONSE_MSG', undefined],
    ['Game_ErrorNum', { ErrorNum: '7' }],
  ]);
});
