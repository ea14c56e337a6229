/*
 * Reads the sources and content as plain text, by paths relative to the working directory, and
 * holds their wording to fixed terms. Offending lines are gathered with their file names and
 * compared with an empty list, so a failure shows where each one is.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { wordModes } from '../src/core/rules/wordMode';

/** Older names of exercises, and other words for what the buttons of results say. */
const OTHERS = /词意|词义|全拼|默写|组合挑战|'(再战一次|再玩一次|再读一次|再次挑战|退出战斗|关卡列表)'/;

/** What may stand before 模式: an exercise, another kind of mode, or no name at all. */
const MODES = [
  ...Object.values(wordModes).map(({ title }) => title),
  ...['学习', '复习', '拼读', '错词', '错题本', '普通', '闯关', '测试'],
  ...['各', '新', '这个', '一个', '所有', '前置', '需要的'],
];

const files = ['src', 'server', 'content'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.(ts|txt|html)$/.test(name))
    .map((name) => ({ file: `${folder}/${name}`, content: readFileSync(`${folder}/${name}`, 'utf8') })),
);
const texts = files.flatMap(({ file, content }) =>
  content.split('\n').map((line) => `${file}: ${line.trim()}`),
);

/**
 * Takes the whole run of Han characters before 模式 and looks only at its end: 进入学习模式 passes, as
 * 进入学习 ends with 学习.
 */
const hasOtherMode = (line: string) =>
  [...line.matchAll(/(\p{Script=Han}+)模式/gu)].some(
    ([, before]) => !MODES.some((name) => before.endsWith(name)),
  );

it('calls each exercise, and each way on from a result, by one name', () => {
  expect(texts.filter((line) => OTHERS.test(line) || hasOtherMode(line))).toEqual([]);
});

it('speaks Chinese to players', () => {
  const told = files.flatMap(({ file, content }) =>
    [...content.matchAll(/\bTool\.(?:tip|alert|confirm|confirmLoss)\(\s*(['"`]).*?\1/g)].map(
      ([words]) => `${file}: ${words}`,
    ),
  );
  // Without this, a pattern that no longer finds the calls would leave an empty list, and the next
  // check would pass.
  expect(told.length).toBeGreaterThan(100);
  expect(told.filter((words) => !/[\p{Script=Han}，]/u.test(words))).toEqual([]);
});
