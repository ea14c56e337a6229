import { WordMode } from '../../../core/rules/wordMode';
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { amount } from '../../../kit/amounts';
import { backButton, button, pillButton } from '../../../kit/buttons';
import { sign } from '../../../kit/entry';
import { backdrop, box, creamPanel, SCREEN } from '../../../kit/panels';
import { heading, title } from '../../../kit/text';
import type { IslandProgress } from '../../../net/protocol/adventure';

/** The bar of a progress row at its full length, and what it runs in. */
export const PROGRESS_BAR = { full: 129, around: 135 };

/** So deep lies the chain that the units of the level ahead look out from under what the player owns. */
export const CHAIN_Y = 88;

const BOX = { width: 392, height: 420 };

const SEA = '#0b3f6e';

const islandSign = <const V extends string>(name: V, picture: string, text: string, y: number) =>
  sign(name, { skin: `img/worldMap/${picture}.png`, text, edge: SEA, size: 28, x: 1250, y });

/** How many words the island teaches, at the corner of the sign that puts them on paper. */
const wordCount = box(
  { var: 'countBox', mouseEnabled: false },
  node('Rect', {
    x: -44,
    y: -17,
    width: 88,
    height: 34,
    radius: 17,
    fillColor: '#ff9a1f',
    lineColor: '#ffffff',
    lineWidth: 3,
  }),
  title({ var: 'totalWordTxt', text: '(0词)', y: -1, size: 24 }),
);

/** "复  [=====   ] 12/49  前往": how far a kind of study is, and the way to where it goes on. */
const progressRow = <const B extends string, const T extends string, const S extends string>(
  of: { text: string; bar: B; txt: T; skip: S; name: keyof IslandProgress },
  y: number,
) =>
  box(
    { x: 34, y },
    title({ text: of.text, x: 18, y: 30, size: 32, edge: '#b5600a' }),
    heading({ var: of.txt, text: '0/0', x: 116, y: 18, size: 25 }),
    node('Rect', { x: 48, y: 34, width: PROGRESS_BAR.around, height: 18, radius: 9, fillColor: '#ecd3a0' }),
    node('Rect', { var: of.bar, x: 51, y: 37, width: 0.5, height: 12, radius: 6, fillColor: '#55b833' }),
    pillButton({
      var: of.skip,
      name: of.name,
      text: '前往',
      tone: 'blue',
      x: 262,
      y: 32,
      width: 122,
      height: 60,
    }),
  );

/** An island with its levels, what surrounds them, and the panel of the chosen unit. */
export class WorldIslandUI extends layout(
  box(
    SCREEN,
    backdrop('img/worldMap/sea1.jpg'),
    box({ var: 'islandBox', y: CHAIN_Y, mouseThrough: true }),
    islandSign('totalExportBtn', 'export', '导出岛屿词表', 470),
    wordCount,
    islandSign('lookWordBtn', 'words', '查看岛屿词表', 600),
    islandSign('detailBtn', 'progress', '闯关详情', 470),
    islandSign('skipBtn', 'here', '我的位置', 600),
    box(
      { var: 'topSp', mouseThrough: true },
      box(
        { var: 'top_left', mouseThrough: true },
        backButton({ var: 'returnBtn', x: 52, y: 46 }),
        title({ var: 'mapNameTxt', text: '魔法森林', x: 102, y: 44, size: 40, anchorX: 0, edge: SEA }),
        button('img/common/问题.png', { var: 'explainBtn', x: 420, y: 44, visible: false }),
      ),
      box(
        { var: 'top_right', mouseThrough: true },
        amount({ textVar: 'aliveTxt', skin: 'img/common/alive.png', x: -620 }),
        amount({ textVar: 'coinTxt', skin: 'img/common/金币.png', x: -410, width: 180 }),
        amount({ textVar: 'diamondTxt', skin: 'img/common/钻石.png', x: -190, width: 170 }),
      ),
    ),
    box(
      { var: 'detialBox', x: 1305, y: 100, ...BOX, mouseEnabled: true },
      creamPanel({ ...BOX }),
      title({ text: '通关详情', x: 196, y: 44, size: 36 }),
      button('img/dialog/closebtn.png', { var: 'hideDetailBtn', x: 346, y: 46 }),
      progressRow({ text: '总', bar: 'totalBar', txt: 'totalTxt', skip: 'totalSkip', name: '100' }, 88),
      progressRow({ text: '复', bar: 'fuxiBar', txt: 'fuxiTxt', skip: 'fuxiSkip', name: '99' }, 166),
      progressRow(
        { text: '读', bar: 'readBar', txt: 'readTxt', skip: 'readSkip', name: `${WordMode.Reading}` },
        244,
      ),
      progressRow(
        { text: '写', bar: 'writeBar', txt: 'writeTxt', skip: 'writeSkip', name: `${WordMode.Dictation}` },
        322,
      ),
    ),
    box({ var: 'levelDetailBox', x: 1300, y: 20, visible: false }),
  ),
) {}
