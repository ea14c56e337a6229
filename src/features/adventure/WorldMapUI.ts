import { ISLAND_SPOTS, SHIP_SPOT } from '../../core/tables/islandSpots';
import { layout } from '../../engine/layout/layout';
import { backButton, button, pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';

const SHIP = 1;
const CLOUD = 2;

/** The name of an island's node is its number, by which a tap is told. */
const island = <const V extends string>(name: V, nr: number) => {
  const [x, y] = ISLAND_SPOTS[nr - 1];
  return box(
    // The hand keeps clear of the next island.
    { var: name, name: `${nr}`, x, y, width: 300, height: 240, ...MIDDLE, gray: nr > 1, handAt: { x: 224 } },
    button(`img/worldMap/area${nr}.png`, { x: 150, y: 120, maxScale: 1.06 }),
    picture(`img/worldMap/island${nr}.png`, { x: 150, y: 226, anchorX: 0.5, anchorY: 0.5 }),
  );
};

const map = box(
  SCREEN,
  backdrop('img/worldMap/bg.jpg'),
  picture('img/worldMap/route.png'),
  box(
    { compId: SHIP, ...SHIP_SPOT },
    picture('img/worldMap/ship.png', { anchorX: 0.5, anchorY: 0.9 }),
    box({ var: 'petBox', x: -4, y: -26 }),
  ),
  island('island3', 3),
  island('island4', 4),
  island('island2', 2),
  island('island5', 5),
  island('island1', 1),
  island('island6', 6),
  island('island7', 7),
  picture('img/worldMap/posflag.png', { var: 'posImg', anchorX: 0.5, anchorY: 0.55 }),
  picture('img/worldMap/cloud.png', { compId: CLOUD, y: 300 }),
  box(
    { var: 'topSp', mouseThrough: true },
    box(
      { var: 'top_left', mouseThrough: true },
      backButton({ var: 'returnBtn', x: 52, y: 46 }),
      title({ text: '单词大冒险', x: 102, y: 44, size: 40, anchorX: 0, edge: '#0b3f6e' }),
    ),
    box(
      { var: 'top_right', mouseThrough: true },
      button('img/common/问题.png', { var: 'explainBtn', x: -48, y: 46 }),
      pillButton({
        var: 'olderBtn',
        text: '旧版地图',
        tone: 'blue',
        x: -180,
        y: 46,
        width: 180,
        visible: false,
      }),
    ),
  ),
);

/** Up and down without an edge, in three seconds. */
const rocking = (middle: number, reach: number) =>
  Array.from({ length: 13 }, (_, i) => ({
    index: i * 6,
    value: middle + reach * Math.sin((i * Math.PI) / 6),
    tween: true,
  }));

/** The ship rocks on the waves, and a cloud passes over. */
const living = [
  {
    name: 'ship',
    id: 1,
    frameRate: 24,
    action: 2 as const,
    nodes: [{ target: SHIP, keyframes: { rotation: rocking(0, 5), y: rocking(SHIP_SPOT.y, 5) } }],
  },
  {
    name: 'cloud',
    id: 2,
    frameRate: 24,
    action: 2 as const,
    nodes: [
      {
        target: CLOUD,
        keyframes: {
          x: [
            { index: 0, value: -700, tween: true },
            { index: 1600, value: 1900 },
          ],
        },
      },
    ],
  },
];

/** Seven islands in the sea, and the way from one to the next. */
export class WorldMapUI extends layout({ ...map, animations: living }) {}
