import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

/** Other names for an exercise than those of `wordModes`, and other words for what the buttons of results say. */
const OTHERS =
  /词意|词义|全拼|默写|组合模式|组合挑战|测验模式|'(再战一次|再玩一次|再读一次|再次挑战|退出战斗|关卡列表)'/;

const texts = ['src', 'server', 'content'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.(ts|txt|html)$/.test(name))
    .flatMap((name) =>
      readFileSync(`${folder}/${name}`, 'utf8')
        .split('\n')
        .map((line) => `${folder}/${name}: ${line.trim()}`),
    ),
);

it('calls each exercise, and each way on from a result, by one name', () => {
  expect(texts.filter((line) => OTHERS.test(line))).toEqual([]);
});
