/*
 * Draws buildings as layered pictures: a mine and a diamond tree that change with their level, and
 * a gate that has only one look. Later arguments to drawing cover earlier ones, so each picture
 * runs from shadow and glow through the main body to the small things in front. In the gate, the
 * shimmering opening comes before the stone arch, which covers its rim. The mine adds parts at
 * level thresholds, while the tree swaps a seedling for a grown tree after level 1.
 */
import { gemsOf, grownTree } from './diamondTree';
import { drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { LINE } from './houses';
import { boulder, moss } from './rocks';
import { shade } from './scenery';
import { crystal } from './treasures';

/**
 * The two gate palettes must keep the same fields, as mine picks one of them and reads it without
 * asking which. post and beam are gradients; edge is a single colour for outlines and nails.
 */
const WOODEN = { post: ['#d99a58', '#9a6030'], beam: ['#eeb26c', '#b5743a'], edge: '#70421e' };
const GOLDEN = { post: ['#ffe892', '#f0a52a'], beam: ['#fff4b8', '#ffb52e'], edge: '#a8690f' };

/**
 * Passed straight to map, which also hands over the index, so a second parameter here would
 * silently receive it. The cloth is 20 wide around x and has a notch 10 deep at its lower end.
 */
const banner = (x: number) =>
  tag('path', {
    d: `M${x - 10} 138 H${x + 10} V182 L${x} 172 L${x - 10} 182 Z`,
    fill: fade(['#ff9fd0', '#d84a9a']),
    stroke: '#ffd76a',
    'stroke-width': 2.5,
    'stroke-linejoin': 'round',
  }) + tag('path', { d: `M${x} 146 l5 8 l-5 9 l-5 -9 Z`, fill: '#fff6c8' });

/** Where soul stones come from: each level shows more of them, behind a finer gate. */
export function mine(level: number) {
  // Each level brings one more ornament: a crystal badge from 2, banners from 3, the golden gate
  // from 4 and a glow behind the mountain from 5.
  const gate = level > 3 ? GOLDEN : WOODEN;
  // Rows are x, y and size, in the order in which the crystals appear: level 3 shows the first
  // three, and from 5 on the number stays the same. They also grow by 0.05 of their size per
  // level, so the first is about 57 at level 1 and 70 at level 5.
  const stones = [
    [58, 186, 64],
    [262, 182, 72],
    [108, 96, 56],
    [214, 82, 62],
    [160, 46, 74],
  ].slice(0, level);
  // Parts that a level lacks become an empty string or an empty list, so the order of the others
  // is not disturbed. The crystals come before the tunnel and the gate, which therefore stay in
  // front of them.
  return drawing(
    320,
    240,
    shade(160, 214, 310),
    level > 4
      ? tag('ellipse', {
          cx: 160,
          cy: 104,
          rx: 158,
          ry: 116,
          fill: glow(['#fbe8ff/0.95', '#eec4ff/0.7', '#e4b0ff/0']),
        })
      : '',
    tag('path', {
      d: 'M40 214 C44 150 62 112 92 92 Q100 44 140 36 Q168 22 196 42 Q232 54 238 96 Q282 128 286 214 Q160 226 40 214 Z',
      fill: fade(['#c9bbe0', '#9384b8', '#6c5d96']),
    }),
    tag('path', {
      d: 'M92 92 Q100 44 140 36 Q128 70 134 104 Q110 116 104 150 Q84 120 92 92 Z',
      fill: '#fff',
      opacity: 0.24,
    }),
    tag('path', {
      d: 'M196 42 Q232 54 238 96 Q282 128 286 214 H250 Q244 150 212 122 Q216 76 196 42 Z',
      fill: '#3a2a66',
      opacity: 0.18,
    }),
    boulder(52, 218, 92),
    boulder(268, 218, 96),
    moss(150, 40, 96),
    moss(228, 96, 56),
    moss(90, 100, 50),
    moss(52, 160, 50),
    moss(272, 156, 54),
    ...stones.map(([x, y, size]) => crystal(x, y, size * (0.84 + level * 0.05))),
    tag('path', {
      d: 'M116 222 V166 Q118 126 160 124 Q202 126 204 166 V222 Q160 228 116 222 Z',
      fill: fade(['#241a3c', '#4a3870', '#8a6ab0']),
    }),
    tag('path', {
      d: 'M136 226 L152 178 M184 226 L168 178 M139 216 H181 M145 200 H175 M150 187 H170',
      stroke: '#d8a464',
      'stroke-width': 5,
      ...LINE,
    }),
    ...[108, 196].map((x) =>
      tag('rect', {
        x,
        y: 138,
        width: 17,
        height: 88,
        rx: 5,
        fill: fade(gate.post),
        stroke: gate.edge,
        'stroke-width': 3,
      }),
    ),
    tag('rect', {
      x: 94,
      y: 118,
      width: 132,
      height: 23,
      rx: 8,
      fill: fade(gate.beam),
      stroke: gate.edge,
      'stroke-width': 3,
    }),
    ...[108, 212].map((cx) => tag('circle', { cx, cy: 129, r: 3.5, fill: gate.edge })),
    ...(level > 2 ? [96, 224].map(banner) : []),
    tag('circle', { cx: 160, cy: 156, r: 30, fill: glow(['#ffe88a/.9', '#ffd05a/.35', '#ffd05a/0']) }),
    tag('path', { d: 'M160 140 V148', stroke: '#70421e', 'stroke-width': 3 }),
    tag('rect', {
      x: 152,
      y: 147,
      width: 16,
      height: 19,
      rx: 6,
      fill: fade(['#fff6b8', '#ffb83a']),
      stroke: '#8a5a20',
      'stroke-width': 3,
    }),
    level > 1
      ? tag('circle', {
          cx: 160,
          cy: 126,
          r: 18,
          fill: fade(['#fffbe0', '#ffd76a']),
          stroke: gate.edge,
          'stroke-width': 3,
        }) + crystal(160, 127, 27)
      : '',
    emoji('pick', 240, 200, 54),
  );
}

/** A tree that bears diamonds. */
export function diamondTree(level: number) {
  // The point where the trunk meets the ground; plant and gems are both placed from here, so they
  // move together.
  const [x, foot] = [130, 262];
  // gemsOf gives offsets from the foot, which are added to it here. The gems grow with the level:
  // 25 at level 2, 30 at level 4.
  const gems = gemsOf(level).map(([at, y]) => emoji('gem-stone', x + at, foot + y, 20 + level * 2.5));
  // A function, so that the seedling is built only when level 1 asks for it.
  const seedling = () => shade(x, foot, 90) + emoji('seedling', x, foot - 40, 92);
  // The group shifts the origin to the foot, so the grown tree uses the same offsets as the gems.
  const plant = level === 1 ? seedling() : group({ x, y: foot }, grownTree(level));
  // The gems come after the plant, or its leaves would hide them.
  return drawing(260, 280, plant, ...gems);
}

/** The arch through which the journey to the islands begins. */
export const adventureGate = () =>
  drawing(
    330,
    300,
    shade(165, 276, 312),
    tag('path', {
      d: 'M94 276 V160 C94 100 236 100 236 160 V276 Q165 284 94 276 Z',
      fill: fade(['#e9fbff', '#6fd0ff', '#7a6bf0']),
    }),
    tag('path', {
      d: 'M38 278 V150 C38 36 292 36 292 150 V278 Q262 284 234 278 V162 C234 104 96 104 96 162 V278 Q66 284 38 278 Z',
      fill: fade(['#efe4ff', '#b39aec', '#7a5fc4']),
      stroke: '#573c9c',
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }),
    // Stones, fitted into each other.
    tag('path', {
      d: 'M41 236 H94 M41 194 H94 M42 148 L97 156 M67 99 L112 130 M107 77 L136 118 M223 77 L194 118 M263 99 L218 130 M288 148 L233 156 M289 194 H236 M289 236 H236',
      stroke: '#573c9c',
      'stroke-width': 4,
      opacity: 0.45,
      ...LINE,
    }),
    tag('path', {
      d: 'M50 184 V152 Q52 130 60 114 M78 104 Q88 95 102 89 M50 226 V204 M246 184 V166 M246 226 V204',
      stroke: '#fff',
      'stroke-width': 6,
      opacity: 0.55,
      ...LINE,
    }),
    tag('path', {
      d: 'M276 118 C292 150 290 200 290 276 L266 278 V160 Q264 120 238 92 Q262 100 276 118 Z',
      fill: '#2f1a6a',
      opacity: 0.16,
    }),
    moss(74, 90, 60),
    moss(262, 102, 56),
    moss(48, 150, 38),
    tag('circle', { cx: 165, cy: 66, r: 42, fill: '#b86a12' }),
    tag('circle', { cx: 165, cy: 64, r: 41, fill: fade(['#fff0a0', '#ffb52e']) }),
    emoji('globe-showing-asia-australia', 165, 64, 70),
    crystal(42, 262, 66),
    crystal(290, 262, 66),
    emoji('compass', 165, 214, 62),
  );
