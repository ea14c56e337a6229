import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { isSeen } from '../../engine/place';
import { startPlayer } from '../../engine/players';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { SkeletonBox } from '../../figures/SkeletonBox';
import type { NewMainViewUI } from '../NewMainViewUI';

type Spot = readonly [x: number, y: number];

/** Sails, drifts or flies from one place to another, again and again. `part` of the way is behind it at first. */
interface Traveller {
  skin: string;
  width: number;
  from: Spot;
  to: Spot;
  seconds: number;
  part: number;
  /** What swings on the way, and how fast. */
  swing?: { to: Partial<Record<'rotation' | 'scaleY' | 'y', number>>; ms: number };
}

const ROCKING = { to: { rotation: 5 }, ms: 1300 };
const FLAPPING = { to: { scaleY: 0.35 }, ms: 190 };
const sail = { skin: 'sailboat', width: 96, swing: ROCKING };
const cloud = { skin: 'cloud', width: 260 };
const gull = { skin: 'gull', width: 60, swing: FLAPPING };

const AT_SEA: Traveller[] = [
  { ...sail, from: [-260, 1180], to: [150, 1780], seconds: 60, part: 0.3 },
  { ...sail, width: 74, from: [2500, 700], to: [2640, 1700], seconds: 80, part: 0.5 },
  { skin: 'ship', width: 150, from: [2700, 1900], to: [-300, 1880], seconds: 120, part: 0.4, swing: ROCKING },
];

const IN_THE_AIR: Traveller[] = [
  { ...cloud, from: [-400, 250], to: [2900, 190], seconds: 150, part: 0.22 },
  { ...cloud, width: 200, from: [-400, 760], to: [2900, 700], seconds: 190, part: 0.78 },
  { ...cloud, width: 300, from: [-400, 1380], to: [2900, 1300], seconds: 170, part: 0.5 },
  { ...gull, from: [2300, 520], to: [200, 180], seconds: 34, part: 0.3 },
  { ...gull, width: 50, from: [2360, 560], to: [260, 210], seconds: 34, part: 0.3 },
  { ...gull, from: [100, 1500], to: [2400, 900], seconds: 40, part: 0.6 },
];

/** Height to width of pictures that aren't square. */
const FLAT: Record<string, number> = { gull: 0.6 };

/** Animals on the meadows. They hop now and then, and higher when they are tapped. */
const ANIMALS: [skin: string, x: number, y: number, width: number][] = [
  ['rabbit', 1010, 470, 44],
  ['ewe', 1385, 600, 60],
  ['chick', 880, 660, 36],
  ['ewe', 1880, 560, 56],
  ['rabbit', 1370, 770, 44],
  ['turtle', 1290, 1440, 60],
  ['ewe', 1620, 880, 62],
  ['chick', 560, 700, 36],
  ['rabbit', 1850, 880, 46],
];

const picture = (skin: string, width: number) =>
  assign(new Image(), {
    skin: `img/mainview/${skin}.png`,
    width,
    height: width * (FLAT[skin] ?? 1),
    anchorX: 0.5,
  });

/** Where it is depends on the time alone, so that it rests while nobody sees it. */
function animate(node: GameNode, place: (now: number) => void) {
  startPlayer({ node, move() {}, catchUp: () => isSeen(node.display) && place(clock.now()) });
}

/** Swings between what it is now and these values, without end. */
function swing(node: GameNode, to: Partial<GameNode>, ms: number) {
  const ends = Object.entries(to).map(([name, end]) => [name, node[name as keyof GameNode], end]);
  animate(node, (now) => {
    const part = (1 - Math.cos((Math.PI * now) / ms)) / 2;
    for (const [name, start, end] of ends as [string, number, number][])
      Object.assign(node, { [name]: start + (end - start) * part });
  });
}

function travel(layer: GameNode, { skin, width, from, to, seconds, part, swing: way }: Traveller) {
  const carrier = layer.addChild(new Image());
  const shown = carrier.addChild(picture(skin, width));
  shown.anchorY = 0.8;
  if (from[0] < to[0] && skin !== 'cloud') carrier.scaleX = -1;
  const start = clock.now();
  animate(carrier, (now) => {
    const behind = (part + (now - start) / 1000 / seconds) % 1;
    carrier.x = from[0] + (to[0] - from[0]) * behind;
    carrier.y = from[1] + (to[1] - from[1]) * behind;
  });
  if (way) swing(shown, way.to, way.ms);
}

function settle(layer: GameNode, [skin, x, y, width]: (typeof ANIMALS)[number], i: number) {
  const animal = layer.addChild(picture(skin, width));
  assign(animal, { x, y, anchorY: 1 });
  const hop = (height: number, delay = 0) =>
    tween(animal, { y: y - height }, 160, {
      delay,
      ease: 'quadOut',
      done: () => tween(animal, { y }, 420, { ease: 'bounceOut', done: rest }),
    });
  const rest = () => hop(14, 1800 + ((i * 977) % 2600));
  rest();
  animal.on('click', () => hop(54), animal);
}

const figure = (layer: GameNode, ...look: ConstructorParameters<typeof SkeletonBox>) =>
  layer.addChild(new SkeletonBox(...look));

/** The volcano tells of the island that comes next. */
const volcanoOf = (island: number) => String(Math.min(Math.max(island - 1, 1), 6));

/** Water, wind and animals: what moves on the island whoever it belongs to. */
export function liven({ surf, seaLife, landLife, airLife, aniBox1, aniBox3, volcanoBox }: NewMainViewUI) {
  figure(aniBox1, 'newspine/unlimit/chuansongmen.sk', 'animation', 0.4);
  figure(aniBox3, 'newspine/main/hedao.sk', 'animation', 0.45);
  figure(volcanoBox, 'newspine/unlimit/huoshan.sk', volcanoOf(GameData.nowBigID), 0.9).setPos(110, 105);
  swing(surf, { scaleX: 1.012, scaleY: 1.016, alpha: 0.55 }, 2200);
  for (const traveller of AT_SEA) travel(seaLife, traveller);
  for (const [i, animal] of ANIMALS.entries()) settle(landLife, animal, i);
  for (const traveller of IN_THE_AIR) travel(airLife, traveller);
}
