import type { MembersOf } from '../../engine/layout/description';
import type { GameNode } from '../../engine/node';
import { box, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';

/** The title font writes a zero like an empty box. */
export const NUMBER = { font: FONT.word, bold: true, anchorX: 0.5, anchorY: 0.5 } as const;

/** Where the pet stands, and how large it is. The keyboard on the screen would hide what it holds. */
export const PET = {
  alone: { x: 58, y: 334, scale: 1.3 },
  besideKeys: { x: 56, y: 367, scale: 1.15 },
};

/** Both stand on the same ground, their places being the middle of their feet. */
export const pet = () => box({ var: 'petBox', ...PET.alone });

/** Where a monster stands, and how large it is. The keyboard on the screen would hide the face of a wide one. */
export const MONSTER = {
  alone: { x: 125, scale: 1.3 },
  besideKeys: { x: 160, scale: 1.1 },
  /** Battles have a row of tools at the edge as well. */
  besideTools: { x: 156, scale: 0.95 },
};

const RED = '#7a1d16';

/** `bar` is how long its hit points are when none is lost. */
export const monster = (bar = 174, size = 26) =>
  box(
    { var: 'monsterBox', x: 970, y: 160, visible: false },
    box(
      { var: 'monsterAniBox', x: 125, y: 460, scaleX: 1.3, scaleY: 1.3 },
      picture('', { var: 'monsterImg', anchorX: 0.5, anchorY: 1 }),
    ),
    box(
      // Over the monster, but within the stage.
      { var: 'hpBox', x: Math.min(107 - bar / 2, 265 - bar) },
      label({
        var: 'monsterName',
        size,
        bold: true,
        x: 18 + bar / 2,
        y: 12,
        ...MIDDLE,
        // Some grounds are dark.
        stroke: 7,
        strokeColor: COLOR.page,
      }),
      picture('img/common/barbginner.png', { sizeGrid: '14,29,14,29', y: 34, width: bar + 36, height: 34 }),
      picture('img/wordGame/hpbar.png', {
        var: 'totalHpBar',
        sizeGrid: '12,12,12,12',
        x: 18,
        y: 39,
        width: bar,
        height: 24,
      }),
      title({ ...NUMBER, var: 'hpLabel', size, edge: RED, x: 18 + bar / 2, y: 50 }),
      title({
        ...NUMBER,
        var: 'dtHpLabel',
        size: 54,
        edge: '#a8211a',
        x: 18 + bar / 2,
        y: 80,
        visible: false,
      }),
    ),
  );

/** What a layout has in which a monster stands. */
export type MonsterPlace = GameNode & MembersOf<ReturnType<typeof monster>>;
