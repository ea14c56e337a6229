import { type Drawing, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, path } from '../frames';
import { TONES, type Tone } from '../look';
import { cloud } from '../scenery';
import { icon, sign, signButton, soundButton } from '../signs';

/** Hills under a sky, where a word is looked at: by day, or at dusk after a mistake. */
const hills =
  (sky: string[], [far, near]: string[], clouds: number) =>
  () => ({
    ...drawing(
      1300,
      700,
      tag('rect', { width: 1300, height: 700, fill: fade(sky) }),
      cloud(170, 120, 220, clouds),
      cloud(1130, 96, 250, clouds),
      cloud(650, 70, 150, clouds * 0.7),
      path('M0 520 Q325 440 650 510 T1300 500 V700 H0 Z', far),
      path('M0 600 Q300 540 650 590 T1300 586 V700 H0 Z', near),
      emoji('deciduous-tree', 52, 500, 120),
      emoji('evergreen-tree', 1252, 492, 120),
      emoji('tulip', 150, 627, 36),
      emoji('sunflower', 1150, 626, 38),
    ),
    scale: 1 as const,
    quality: 80,
  });

/** The upper end of a tab. That of the open page runs into the sheet; the others stand behind its edge. */
const tab = (fill: string, edge: string, isOpen = false): Drawing =>
  drawing(
    80,
    64,
    path('M3 64 V26 Q3 3 26 3 H54 Q77 3 77 26 V64', fill),
    path('M3 64 V26 Q3 3 26 3 H54 Q77 3 77 26 V64', 'none', edge, 4),
    isOpen ? '' : path('M0 62.5 H80', 'none', edge, 3),
  );

/** A handle at the right edge of the stage, which pulls the picture in or out. */
const handle = (mark: 'on' | 'back') => () => {
  const [light, full, foot] = TONES.orange;
  return drawing(
    52,
    112,
    path('M52 6 H24 Q3 6 3 28 V88 Q3 110 24 110 H52 Z', foot),
    path('M52 2 H24 Q3 2 3 24 V82 Q3 104 24 104 H52 Z', fade([light, full]), '#fff', 4),
    emoji('framed-picture', 29, 34, 34),
    sign(mark, 29, 74, 36, '#fff', 15),
  );
};

/** A star that waits to be lit. */
const emptyStar = () => {
  const star = 'M32 9 L39 24 L56 26 L44 38 L47 54 L32 46 L17 54 L20 38 L8 26 L25 24 Z';
  return drawing(64, 64, path(star, '#ffffff66', '#ffffff', 6));
};

const badge = (tone: Tone) => () => {
  const [light, full, foot] = TONES[tone];
  return panel(64, 44, { fill: fade([light, full]), edge: foot, radius: 16, line: 2, depth: 0 });
};

const option = (fill: string, edge: string) => page(90, 78, fill, edge, 28);

/** Where one word is looked at closely. */
export const wordCard: Pictures = {
  'Background.png': hills(['#79cffb', '#c9f0ff', '#fff3d6'], ['#a5e58a', '#7fd069'], 0.7),
  'background_wrong.png': hills(['#ff9d7a', '#ffc79a', '#ffe9c4'], ['#d9c67a', '#bfa860'], 0.45),
  'star_wrong.png': () => icon('star', 64),
  'common icon_star_red.png': emptyStar,
  'minirect_g.png': badge('green'),
  'minirect_r.png': badge('red'),
  'minirect_b.png': badge('blue'),
  'itembg_n.png': () => option('#fffaf0', '#f0b75f'),
  'itembg_r.png': () => option('#dff7c4', '#55b833'),
  'itembg_w.png': () => option('#ffe0d8', '#f4503f'),
};

/** The ground of the sheet, on which the pet stands. */
const meadow = () =>
  drawing(
    1294,
    130,
    path('M0 58 Q180 4 420 46 T900 30 T1294 44 V130 H0 Z', '#cdeea6'),
    path('M0 84 Q210 44 460 80 T960 70 T1294 84 V130 H0 Z', '#aedd7c'),
    emoji('tulip', 50, 70, 40),
    emoji('herb', 96, 100, 26),
    emoji('sunflower', 382, 76, 46),
    emoji('mushroom', 340, 106, 24),
  );

/** What is told of the word stands on cards in the colours of its parts. */
const card = (tone: Tone, fill: string[]) => () => {
  const [, edge, foot] = TONES[tone];
  return panel(90, 96, { fill: fade(fill), edge, foot, radius: 26, line: 3, depth: 6 });
};

/** The sheet that tells more of the word. */
export const wordSheet: Pictures = {
  'detailBg.png': () => page(120, 120, '#ffe7b8', '#c57d33', 40),
  'meadow.png': meadow,
  'tabBtn.png': () => tab(fade(['#ffc765', '#f39a2c']), '#c57d33'),
  'tabBtn_s.png': () => tab('#ffe7b8', '#c57d33', true),
  'card0.png': card('green', ['#f0fbe0', '#d6f2b6']),
  'card1.png': card('blue', ['#eef8ff', '#cfe9ff']),
  'card2.png': card('orange', ['#fff6e6', '#ffe0bd']),
  'arrowBtn.png': () => signButton('down', 'orange', 72),
  'sound_normal.png': () => soundButton('blue', 60),
  'showImg.png': handle('back'),
  'showImg_h.png': handle('on'),
};
