/*
 * Lays out help pages as a ribbon with a title above a column of numbered panels. Each text is
 * broken into lines first, the lines decide the height of their panel, and the panels decide the
 * height of the page. One page is written here with pictures; the others come from the help texts
 * and have words only.
 */
import { helpPictures } from '../../texts/help';
import { type Drawing, drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, rect, ribbon } from '../frames';
import { letters } from '../lettering';

interface Step {
  text: string;
  picture?: string;
}

const WIDTH = 900;
const LINE = 46;

/** Breaks after so many characters; a sign never begins a line. */
function wrapped(text: string, most: number) {
  // An empty text gives no lines at all. The limit must be at least 1, or the rest might never get
  // shorter.
  const lines: string[] = [];
  for (let rest = text; rest; ) {
    let end = Math.min(most, rest.length);
    // Signs that would open the next line are pulled onto this one, which may therefore be longer
    // than the limit.
    while (/^[，。、；：！？”）]/.test(rest.slice(end))) end++;
    lines.push(rest.slice(0, end));
    rest = rest.slice(end);
  }
  return lines;
}

/** Numbered steps one below the other, to be read in a few seconds. Shown at three quarters of its size. */
function steps(title: string, list: Step[]): Drawing {
  const parts: string[] = [];
  let y = 100;
  list.forEach(({ text, picture }, i) => {
    const left = picture ? 250 : 130;
    // At 33 a character this allows 17 beside a picture (590 / 33) and 21 without one (710 / 33).
    const lines = wrapped(text, Math.floor((WIDTH - 60 - left) / 33));
    // Two lines need 50 + 92 = 142 and outgrow either minimum.
    const height = Math.max(picture ? 130 : 92, 50 + lines.length * LINE);
    const look = { fill: '#fffaf0', edge: '#f0cf94', foot: '#e0b070', radius: 30, line: 4, depth: 6 };
    const middle = height / 2 - 3;
    parts.push(
      group(
        { x: 20, y },
        panel(WIDTH - 40, height, look).body,
        tag('circle', { cx: 54, cy: middle, r: 27, fill: fade(['#ffd05a', '#ff9a1f']) }),
        letters(String(i + 1), 54, middle + 13, 36),
        picture ? rect([108, middle - 49, 98, 98], 24, '#ffe7b8') + emoji(picture, 157, middle, 78) : '',
        ...lines.map((line, at) =>
          letters(line, left - 20, middle + 12 + (at - (lines.length - 1) / 2) * LINE, 33, {
            fill: '#6b3d12',
            font: 'text',
            left: true,
          }),
        ),
      ),
    );
    // After the last step this is also the page's height: four steps of 130 end at 100 + 4 * 148 =
    // 692.
    y += height + 18;
  });
  const head = ribbon('orange', 420, 76);
  return {
    ...drawing(
      WIDTH,
      y,
      group({ x: WIDTH / 2 - 210, y: 6 }, head.body),
      letters(title, WIDTH / 2, 55, 42, { edge: '#b5600a' }),
      ...parts,
    ),
    scale: 1,
    quality: 88,
  };
}

const WORLD_MAP: Step[] = [
  { picture: 'desert-island', text: '点一座岛屿，出发去冒险。' },
  { picture: 'triangular-flag', text: '小旗子插在你正在学习的岛屿上。' },
  { picture: 'crossed-swords', text: '打败每一关的怪兽，学会新单词。' },
  { picture: 'locked', text: '通过第6个岛屿，解锁海底深渊。' },
];

export const functionShow: Pictures = {
  '世界地图.png': () => steps('世界地图', WORLD_MAP),
  ...Object.fromEntries(
    Object.entries(helpPictures).map(([name, { title, lines }]) => [
      `${name}.png`,
      () =>
        steps(
          title,
          lines.map((text) => ({ text })),
        ),
    ]),
  ),
};
