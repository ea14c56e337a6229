import { levelCount } from '../words/levels';

export type Spot = readonly [x: number, y: number];

interface Road {
  /** Rows that the road runs through, from the bottom up. */
  rows: number;
  /** How much the rows wind, and how often. */
  swing: number;
  waves: number;
  /** The road begins on the right. */
  mirrored?: boolean;
}

/** A road for each island of the older maps. */
const ROADS: readonly Road[] = [
  { rows: 3, swing: 26, waves: 1 },
  { rows: 4, swing: 13, waves: 1, mirrored: true },
  { rows: 4, swing: 15, waves: 2 },
  { rows: 4, swing: 17, waves: 1, mirrored: true },
  { rows: 4, swing: 15, waves: 1.5 },
  { rows: 4, swing: 13, waves: 2, mirrored: true },
];

const [LEFT, RIGHT, BOTTOM, TOP] = [196, 1104, 590, 212];
/** Pieces of a row, and of the turn to the next one. */
const FINE = 60;

/** The road of an island as a fine line. */
export function roadOf(island: number): Spot[] {
  const { rows, swing, waves, mirrored } = ROADS[island - 1];
  const step = (BOTTOM - TOP) / (rows - 1);
  const line: Spot[] = [];
  for (let row = 0; row < rows; row++) {
    const isBack = row % 2 > 0;
    const y = BOTTOM - row * step;
    for (let i = 0; i <= FINE; i++) {
      const part = isBack ? 1 - i / FINE : i / FINE;
      line.push([LEFT + part * (RIGHT - LEFT), y + swing * Math.sin(2 * Math.PI * waves * part)]);
    }
    if (row === rows - 1) break;
    const side = isBack ? -1 : 1;
    const end = line[line.length - 1];
    const next = BOTTOM - (row + 1) * step + swing * Math.sin(isBack ? 0 : 2 * Math.PI * waves);
    for (let i = 1; i < FINE; i++) {
      const angle = (Math.PI * i) / FINE;
      const down = (1 + Math.cos(angle)) / 2;
      line.push([end[0] + (side * Math.sin(angle) * step) / 2, next + down * (end[1] - next)]);
    }
  }
  return mirrored ? line.map(([x, y]) => [1300 - x, y]) : line;
}

/** The levels of an island, at equal distances along its road. */
export function levelSpots(island: number): Spot[] {
  const road = roadOf(island);
  const reached = [0];
  for (let i = 1; i < road.length; i++)
    reached.push(reached[i - 1] + Math.hypot(road[i][0] - road[i - 1][0], road[i][1] - road[i - 1][1]));
  const last = levelCount(island) - 1;
  return Array.from({ length: last + 1 }, (_, nr) => {
    const way = (reached[reached.length - 1] * nr) / last;
    const next = Math.max(
      1,
      reached.findIndex((length) => length >= way - 0.001),
    );
    const [[ax, ay], [bx, by]] = [road[next - 1], road[next]];
    const part = (way - reached[next - 1]) / (reached[next] - reached[next - 1]);
    return [Math.round(ax + part * (bx - ax)), Math.round(ay + part * (by - ay))];
  });
}
