import { type Drawing, define, drawing, fade, glow, group, tag } from './drawing';
import { SIZE, WAYS } from './floors';
import { GROWTH } from './growth';
import { ISLANDS } from './islands';
import { levelSpots, roadOf, type Spot } from './levelRoads';
import { block, GROUNDS, scatter, shade } from './scenery';
import { thing } from './things';

const MIDDLE = { x: 650, y: 404 };
const [WIDE, HIGH] = [584, 264];
const CORNERS = 40;
/** Between the bar at the top and the player's progress at the foot. */
const CLEAR = { top: 66, bottom: 640 };
/** How far the shore lies between an ellipse and a box. */
const ROUND = 0.52;
/** How far two things of a kind stand from each other. */
const ALIKE = 190;

/** A broad island with a shore that no ruler has drawn. */
function shore(island: number) {
  const wild = [...scatter(CORNERS, 7 + island)];
  const at = (i: number): Spot => {
    const angle = (2 * Math.PI * i) / CORNERS;
    const round = (value: number) => Math.sign(value) * Math.abs(value) ** ROUND;
    const reach = 1 + (wild[(i + CORNERS) % CORNERS][0] - 0.5) * 0.055;
    return [WIDE * reach * round(Math.cos(angle)), HIGH * reach * round(Math.sin(angle))];
  };
  const middle = (i: number) => at(i).map((value, axis) => (value + at(i + 1)[axis]) / 2);
  const bends = wild.map((_, i) => `Q${at(i + 1).join(' ')} ${middle(i + 1).join(' ')}`);
  return `M${middle(0).join(' ')} ${bends.join(' ')} Z`;
}

const isOnLand = ([x, y]: Spot) =>
  Math.abs((x - MIDDLE.x) / WIDE) ** (2 / ROUND) + Math.abs((y - MIDDLE.y) / HIGH) ** (2 / ROUND) < 0.78;

const line = (d: string, stroke: string, width: number, more: Record<string, string | number> = {}) =>
  tag('path', {
    d,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  });

/** An island of the older maps from above: all of its levels lie along one road. */
export function levelMap(island: number): Drawing {
  const { ground, things } = ISLANDS[island - 1];
  const [light, full, dark] = GROUNDS[ground];
  const [rim, middle] = WAYS[ground];
  const coast = shore(island);
  const road = roadOf(island);
  /** Below each level, stars show how the player has done in it. */
  const stars = levelSpots(island).map(([x, y]): Spot => [x, y + 34]);
  const way = `M${road.map((spot) => spot.map(Math.round).join(' ')).join(' L')}`;
  const isFree = (x: number, y: number, room: number) =>
    isOnLand([x, y]) &&
    road.every(([a, b]) => Math.hypot(a - x, (b - y) * 1.3) > room) &&
    stars.every(([a, b]) => Math.hypot(a - x, (b - y) * 1.6) > room);
  const spread = ([a, b]: readonly number[]): Spot => [
    MIDDLE.x + (2 * a - 1) * WIDE,
    MIDDLE.y + (2 * b - 1) * HIGH,
  ];
  const land = tag('path', { d: coast, transform: `translate(${MIDDLE.x} ${MIDDLE.y})` });
  const patches = [...scatter(26, 3 + island)].map((chance, i) => {
    const [cx, cy] = spread(chance);
    const fill = glow(i % 2 ? [`${light}/.8`, `${light}/0`] : [`${dark}/.3`, `${dark}/0`]);
    return tag('ellipse', { cx, cy, rx: 60 + chance[2] * 80, ry: 20 + chance[2] * 24, fill });
  });
  const growth = [...scatter(230, 11 + island)].flatMap((chance) => {
    const [x, y] = spread(chance);
    return isFree(x, y, 44) ? [{ x, y, drawn: GROWTH[ground](x, y, 15 + chance[2] * 7, chance[2]) }] : [];
  });
  /** Whether a thing of this size would stand before neither the road nor its levels, nor behind a bar. */
  const isInSight = (x: number, y: number, size: number) =>
    isOnLand([x, y]) &&
    y - size > CLEAR.top &&
    y < CLEAR.bottom &&
    !road.some(([a, b]) => Math.abs(a - x) < 34 + size / 2 && b < y + 42 && b > y - size - 24) &&
    !stars.some(([a, b]) => Math.abs(a - x) < 34 + size * 0.4 && b < y && b > y - size - 10);
  const standing: { name: string; x: number; y: number; drawn: string }[] = [];
  for (const chance of scatter(1500, 23 + island)) {
    const [x, y] = spread(chance);
    const away = (other: { x: number; y: number }) => Math.hypot(other.x - x, other.y - y);
    const turn = standing.length % things.length;
    // No two of a kind stand side by side.
    const name = [...things.slice(turn), ...things.slice(0, turn)].find(
      (each) => !standing.some((other) => other.name === each && away(other) < ALIKE),
    );
    if (!name) continue;
    const size = [104, 80, 62, 48, 40]
      .map((room) => room * (SIZE[name] ?? 1))
      .find((fits) => isInSight(x, y, fits));
    const isAlone = standing.every((other) => away(other) > 96);
    if (!size || !isAlone) continue;
    standing.push({ name, x, y, drawn: shade(x, y - 2, size * 0.8) + thing(name, x, y - size * 0.45, size) });
  }
  const drawn = [...growth, ...standing].sort((a, b) => a.y - b.y);
  return {
    ...drawing(
      1300,
      720,
      group(
        MIDDLE,
        group({ y: 46 }, tag('path', { d: coast, fill: '#0b3f7c', opacity: 0.22 })),
        block(coast, 30, ['#d9a05f', '#84532a'], 0.01),
        group({ y: 11 }, line(coast, dark, 15, { 'stroke-dasharray': '1 22 1 31 1 18 1 38' })),
        block(coast, 11, [dark, dark]),
        tag('path', { d: coast, fill: fade([light, full]) }),
        line(coast, light, 10, { opacity: 0.8 }),
      ),
      tag('g', { 'clip-path': `url(#${define((id) => tag('clipPath', { id }, land))})` }, ...patches),
      line(way, rim, 62, { opacity: 0.5 }),
      line(way, middle, 52, { opacity: 0.9 }),
      line(way, rim, 5, { 'stroke-dasharray': '1 22', opacity: 0.45 }),
      ...drawn.map((one) => one.drawn),
    ),
    scale: 1,
    quality: 82,
  };
}
