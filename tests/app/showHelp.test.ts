/*
 * Checks that showTopics fetches the help texts itself when GameData has none, and hands them to
 * Tool.state as a list.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { showTopics } from '../../src/app/showHelp';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { useFiles } from '../support/engine';

const topics = { 难度级别: '有三级。', 返回键: '点一点就回去。' };
useFiles({ 'json/gameHelp.json': { 词汇量测试主页: topics } });
afterEach(() => vi.restoreAllMocks());

it('brings help by topics, also when its texts were lost at the start', async () => {
  const state = vi.spyOn(Tool, 'state').mockReturnValue(undefined as never);
  GameData.helpData = undefined as never;
  // 返回键 is given here with an empty text, which takes that topic out of the list; 难度级别 keeps the
  // text from the file.
  await showTopics('词汇量测试主页', { 返回键: '' });
  expect(state.mock.calls).toEqual([[[{ typename: '难度级别', explain: '有三级。' }]]]);
});
