import { fade } from '../../art/drawing';
import { path } from '../../art/frames';
import type { Part } from '../figure';

const TOP = -520;
/** Where the strips of cloth meet at the rim, and where ropes begin. */
const RIM = [
  [-214, -352],
  [-132, -328],
  [-46, -318],
  [46, -318],
  [132, -328],
  [214, -352],
];
const CLOTH = [
  ['#ffd65c', '#ff9f2a'],
  ['#ff7d8e', '#e5344f'],
  ['#7fe8a0', '#27ab62'],
  ['#6fbcff', '#2a74dc'],
  ['#ffd65c', '#ff9f2a'],
];
const ROPE = '#8f7fae';

/** The place of each hand of somebody who hangs there. */
const HANDLE = { x: 68, y: -135 };

const strip = (colors: string[], i: number) => {
  const [[x0, y0], [x1, y1]] = [RIM[i], RIM[i + 1]];
  const middle = (x0 + x1) / 2;
  return path(
    `M0 ${TOP} Q${x0} ${TOP} ${x0} ${y0} Q${middle} ${(y0 + y1) / 2 - 26} ${x1} ${y1} Q${x1} ${TOP} 0 ${TOP} Z`,
    fade(colors),
  );
};

/** The ropes of each side end in a loop to hold on to. */
const ropes = (side: number) => {
  const [x, y] = [side * HANDLE.x, HANDLE.y];
  const own = RIM.filter(([end]) => end * side > 0);
  return (
    path(own.map(([end, rim]) => `M${end * 0.97} ${rim - 4} L${x} ${y - 26}`).join(' '), 'none', ROPE, 5) +
    path(`M${x} ${y - 28} L${x - 13} ${y} H${x + 13} Z`, 'none', '#e5344f', 7)
  );
};

/** Drawn around the feet of whoever hangs there. */
export const parachute: Part = {
  box: [-220, TOP - 6, 440, HANDLE.y - TOP + 16],
  draw: () => ropes(-1) + ropes(1) + CLOTH.map(strip).join(''),
};
