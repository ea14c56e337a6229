import { type Drawing, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path } from '../frames';
import { levelMap } from '../levelMaps';
import { TONES, type Tone } from '../look';
import { icon } from '../signs';

const [WIDTH, HEIGHT] = [76, 66];

const oval = (cy: number, rx: number, ry: number, fill: string, stroke?: string, opacity?: number) =>
  tag('ellipse', { cx: WIDTH / 2, cy, rx, ry, fill, stroke, 'stroke-width': stroke && 4, opacity });

/** A thick disc on which a level stands. */
const disc =
  (tone: Tone, sign = '', faint = false) =>
  (): Drawing => {
    const [light, full, foot] = TONES[tone];
    return drawing(
      WIDTH,
      HEIGHT,
      oval(42, 35, 21, '#12304a', undefined, 0.25),
      oval(37, 34, 22, foot),
      oval(29, 34, 24, fade([light, full]), '#fff'),
      oval(17, 20, 6, '#fff', undefined, 0.3),
      sign && emoji(sign, WIDTH / 2, 25, 40, faint ? { colour: 0, opacity: 0.75 } : undefined),
    );
  };

/** A drop that points down to the player's level; the face lies in its round. */
const marker = () =>
  drawing(
    76,
    94,
    path('M38 90 L14 60 A33 33 0 1 1 62 60 Z', '#8a4f1d'),
    path('M38 86 L14 57 A33 33 0 1 1 62 57 Z', fade(['#ffd05a', '#ff9a1f']), '#fff', 4),
    tag('circle', { cx: 38, cy: 36, r: 26, fill: '#fffaf0' }),
  );

/** The levels of the older maps, and how the player has done in them. */
export const smallLevel: Pictures = {
  'stage.png': disc('orange'),
  'stage_g.png': disc('grey'),
  'stage_w.png': disc('green', 'crossed-swords'),
  'stage_wg.png': disc('grey', 'crossed-swords', true),
  'stage_boss.png': disc('purple', 'crown'),
  'marker.png': marker,
  'star.png': () => icon('star', 26),
  'star_g.png': () => icon('star', 26, { colour: 0, light: 1.05, opacity: 0.8 }),
};

/** The islands of the older maps. */
export const levelMaps: Pictures = Object.fromEntries(
  [1, 2, 3, 4, 5, 6].map((island) => [`bigLevel${island}.jpg`, () => levelMap(island)]),
);
