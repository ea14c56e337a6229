import { type Drawing, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, rect } from '../frames';
import { letters } from '../lettering';

/** One step of an explanation: a picture and what to do. */
type Step = [picture: string, text: string];

/** Steps one below the other, to be read in a few seconds. Shown at three quarters of its size. */
function steps(...lines: Step[]): Drawing {
  const width = 900;
  const height = 40 + lines.length * 150;
  return drawing(
    width,
    height,
    ...lines.flatMap(([picture, text], i) => {
      const y = 20 + i * 150;
      const { body } = panel(width - 40, 130, {
        fill: '#fffaf0',
        edge: '#f0cf94',
        foot: '#e0b070',
        radius: 30,
        line: 4,
        depth: 6,
      });
      return [
        tag('g', { transform: `translate(20 ${y})` }, body),
        tag('circle', { cx: 74, cy: y + 62, r: 27, fill: fade(['#ffd05a', '#ff9a1f']) }),
        letters(String(i + 1), 74, y + 75, 36),
        rect([128, y + 13, 98, 98], 24, '#ffe7b8'),
        emoji(picture, 177, y + 62, 78),
        letters(text, 250, y + 74, 34, { fill: '#6b3d12', font: 'text', left: true }),
      ];
    }),
  );
}

const HELP: Record<string, Step[]> = {
  世界地图: [
    ['desert-island', '点一座岛屿，出发去冒险'],
    ['triangular-flag', '小旗子插在你正在学习的岛屿上'],
    ['crossed-swords', '打败每一关的怪兽，学会新单词'],
    ['locked', '通过第6个岛屿，解锁海底深渊'],
  ],
};

export const functionShow: Pictures = Object.fromEntries(
  Object.entries(HELP).map(([name, lines]) => [
    `${name}.png`,
    () => ({ ...steps(...lines), scale: 1 as const }),
  ]),
);
