/*
 * Draws the choice of a figure: a bay, an islet, the title, one picture for each entry of `KIDS`,
 * and turning halos. Three pairs of colours times 13 frames give 39 halo files.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { KIDS, kid } from '../kids';
import { cloud, island, skyAndSea, sun } from '../scenery';
import { titleText } from '../signs';

/** Rays that turn by one of their gaps in a round of 24 frames. */
function halo(frame: number, light: string, full: string) {
  // Twelve rays stand 30 degrees apart, so frame 24 would look like frame 0 and the round closes.
  // Frame 12 is turned by 15.
  const turn = (frame / 24) * 30;
  // One full swing a round: 1.05 at frame 6, 0.95 at frame 18.
  const breath = 1 + 0.05 * Math.sin((frame / 24) * Math.PI * 2);
  const rays = Array.from({ length: 12 }, (_, i) =>
    tag('path', {
      d: 'M-13 -70 L-34 -236 H34 L13 -70 Z',
      fill: fade([`${light}/0`, `${light}/0.85`]),
      transform: `rotate(${i * 30 + turn})`,
    }),
  );
  return {
    ...drawing(
      500,
      500,
      group(
        { x: 250, y: 250, scale: breath },
        tag('circle', { r: 225, fill: glow([`${full}/0.9`, `${full}/0.45`, `${full}/0`]) }),
        ...rays,
        tag('circle', { r: 120, fill: glow(['#ffffff/1', '#ffffff/0.7', '#ffffff/0']) }),
      ),
    ),
    scale: 1 as const,
    // Below this quality, soft light falls into rings.
    quality: 77,
  };
}

const HALOS = { g: ['#fff3a0', '#ffc02e'], h: ['#ffd6ea', '#ff7fb5'], l: ['#d2f4ff', '#4aaef5'] };
/**
 * The steps need not be equal, as the number itself sets the angle: 2.5 degrees from 20 to 22,
 * then 1.25 to 23.
 */
const FRAMES = [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 23];

/**
 * Key and frame form the name, as in `g0.png`; `as const` keeps each entry a pair.
 */
const halos = Object.entries(HALOS).flatMap(([key, [light, full]]) =>
  FRAMES.map((frame) => [`${key}${frame}.png`, () => halo(frame, light, full)] as const),
);

/** The bay of the isles in the morning, where the new friends wait. */
const bay = () => ({
  ...drawing(
    1300,
    700,
    skyAndSea(1300, 700, 330),
    sun(330, 130, 52),
    cloud(190, 190, 230, 0.9),
    cloud(1120, 170, 260, 0.9),
    cloud(470, 200, 120, 0.7),
    cloud(880, 120, 120, 0.7),
  ),
  scale: 1 as const,
  quality: 82,
});

export const role: Pictures = {
  'bg_role.png': bay,
  'islet.png': () => drawing(500, 250, island(250, 75, 440)),
  'xuanze.png': () => titleText('选择你的伙伴', 54, 'blue'),
  ...Object.fromEntries(
    Object.entries(KIDS).map(([id, who]) => [
      `role_${id}.png`,
      () => drawing(260, 420, kid(who, 130, 404, 330)),
    ]),
  ),
  ...Object.fromEntries(halos),
};
