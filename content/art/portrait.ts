import { type Drawing, drawing, fade, group, tag } from './drawing';

/** By island, then by the role that a pet belongs to. */
const GROUNDS: Record<number, string> = {
  1: '#8fdc6a',
  2: '#7fc8e8',
  3: '#a8dcff',
  4: '#ffc56a',
  5: '#6fdcc8',
  6: '#b9a0f5',
  101: '#7fd6ff',
  102: '#ff9fc0',
  103: '#a6e86a',
};
/** Word books have the monsters of the last island. */
const LAST_ISLAND = 6;
const SIZE = 110;

/** A pet or a monster as the picture of a player: on a round ground, as the faces of the roles are. */
export function portrait(home: number, { width, height, body }: Drawing): Drawing {
  const scale = 106 / Math.max(width, height);
  const middle = SIZE / 2;
  const ground = GROUNDS[home] ?? GROUNDS[LAST_ISLAND];
  return drawing(
    SIZE,
    SIZE,
    tag('circle', { cx: middle, cy: middle, r: 52, fill: fade([ground, '#fff3cf']) }),
    group({ x: middle - (width * scale) / 2, y: middle - (height * scale) / 2, scale }, body),
  );
}
