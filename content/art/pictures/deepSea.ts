/*
 * Paints an underwater world of books and levels: four thick volumes with a creature behind a
 * porthole, the dark trench behind the levels, and the cards and stars for the levels themselves.
 * The volumes differ only in palette and creature, the cards only in colours. The two exported
 * maps are separate, one for the books and one for the screen of levels.
 */
import { beams, corners, floating, hills, kelp } from '../backdrops';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, path, rect } from '../frames';
import { icon } from '../signs';
import { thing } from '../things';

/**
 * Shared by the corner fittings and the rim of the porthole, so that all the metal on a book
 * matches.
 */
const gold = () => fade(['#ffe9a0', '#f0ae34']);

/** A heavy book with a porthole in its cover, through which somebody looks out. */
const tome =
  ([light, full, dark]: string[], creature: string) =>
  (): Drawing => {
    // Shaped for a top left corner with its tip at 0 0, so the turn swings it about that tip: 90
    // fits the top right, 180 the bottom right. The left side gets none, as the dark band of the
    // spine runs there.
    const corner = (x: number, y: number, turn: number) =>
      group({ x, y, turn }, path('M0 0 H42 Q30 14 14 14 Q14 30 0 42 Z', gold(), '#c27a1c', 2));
    // Painted from the back cover forwards. The front cover ends at 242 and the paper at 258, so a
    // strip of page edges shows on the right. Porthole, creature and the blank plate share the
    // middle at 137, which lies right of the cover's own middle at 122 to make up for the spine.
    // The rivets sit 72 out, between the glass at 63 and the rim at 80.
    return drawing(
      264,
      404,
      rect([6, 14, 258, 390], 26, dark),
      rect([20, 16, 238, 376], 18, fade(['#fffaf0', '#f3d9a8'])),
      path('M250 40 V376 M244 40 V376', 'none', '#dcbd86', 2),
      rect([2, 2, 240, 382], 24, fade([light, full]), dark, 4),
      rect([4, 4, 30, 378], 18, dark, undefined, 0, 0.32),
      rect([44, 12, 180, 14], 7, '#fff', undefined, 0, 0.28),
      corner(238, 6, 90),
      corner(238, 380, 180),
      tag('circle', { cx: 137, cy: 189, r: 82, fill: '#7a4a16', opacity: 0.35 }),
      tag('circle', { cx: 137, cy: 184, r: 80, fill: gold(), stroke: '#c27a1c', 'stroke-width': 3 }),
      ...[0, 60, 120, 180, 240, 300].map((turn) =>
        group({ x: 137, y: 184, turn }, tag('circle', { cx: 72, r: 4, fill: '#a8661c' })),
      ),
      tag('circle', { cx: 137, cy: 184, r: 63, fill: glow(['#b8f4ff', '#4cc4ee', '#1c6fc0']) }),
      emoji(creature, 137, 188, 92),
      tag('circle', { cx: 100, cy: 152, r: 7, fill: '#fff', opacity: 0.7 }),
      tag('circle', { cx: 114, cy: 140, r: 4, fill: '#fff', opacity: 0.7 }),
      rect([62, 282, 150, 86], 18, '#fffaf0', '#f0cf94', 4),
    );
  };

/**
 * Calling tome here only fixes the palette and the creature; it returns the function that draws.
 * The colours must come as light, full and dark, since the last one serves for the back cover, the
 * outline and the spine.
 */
export const deepSea: Pictures = {
  'book7.png': tome(['#8fe3ff', '#2f9bea', '#17599f'], 'tropical-fish'),
  'book8.png': tome(['#a9f0c0', '#2fb58c', '#14705a'], 'dolphin'),
  'book9.png': tome(['#ffc8a0', '#f0774a', '#a03c22'], 'octopus'),
  'book10.png': tome(['#d9c2ff', '#8c62e6', '#4d2f9c'], 'spouting-whale'),
};

/** The trench in which the levels lie: light from above, the bottom in the dark. */
const trench = (): Drawing => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#3fb2e6', '#2b6fc4', '#2b3f99', '#221f62']) }),
    beams('#d9fbff', 0.26),
    hills([470, 540, 590, 560, 600, 540, 450], ['#2a4aa4', '#241f66'], 0.8),
    floating(30, '#c9f4ff', 9, true),
    hills([600, 650, 668, 660, 670, 640, 590], ['#3a2f86', '#1b164a']),
    kelp(66, 660, 230, ['#3fc8a0', '#1c5a78']),
    kelp(1240, 660, 260, ['#3fc8a0', '#1c5a78']),
    corners(['#5a3f9c', '#221a54']),
    thing('coral', 170, 640, 86),
    thing('coral', 1130, 644, 76),
  ),
  scale: 1,
  quality: 76,
});

const card = (fill: string, edge: string, foot: string, inside: string) => {
  // Only the body is taken from the panel, so that the strip can be added to the same drawing.
  const { body } = panel(112, 188, { fill, edge, foot, radius: 26, line: 4, depth: 7 });
  // The strip leaves 10 free at the top and on both sides, and at 0.9 a little of the card's fill
  // shines through.
  return drawing(112, 188, body, rect([10, 10, 92, 48], 18, inside, undefined, 0, 0.9));
};

/** The levels of a book, and the stars for what was passed in them. */
export const deepSeaLevels: Pictures = {
  'Background.png': trench,
  '关卡背景.png': () => card('#ffffff', '#8fd0f4', '#2b6fb4', fade(['#7fd6ff', '#3f97ec'])),
  '错题关背景.png': () => card('#fff4e6', '#ffbe7a', '#b4561c', fade(['#ffc46a', '#f5803a'])),
  '未开放背景.png': () => card('#3a86cf', '#62a9e6', '#1a4f8c', fade(['#5fa8e8', '#2f74c0'])),
  '当前关背景.png': () => card('#fffbe0', '#ffd84a', '#e07a10', fade(['#ffe27a', '#ffab1f'])),
  'lock.png': () => icon('locked', 48),
  '星星亮.png': () => icon('star', 44),
  '星星灰.png': () => icon('star', 44, { colour: 0, light: 1.05, opacity: 0.7 }),
};
