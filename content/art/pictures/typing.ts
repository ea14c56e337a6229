/*
 * Draws the scenes, keys and signs for finger typing and lists them by file name in three tables.
 * Backgrounds, keys and rows are entered as functions, so nothing of them is drawn until the entry
 * is called; helpers such as keyOf and row take their colours first and return that function.
 * Numbered series are spread in from arrays, whose order decides the numbers. PARTS gives kind1 to
 * kind6 and FOES foe4 to foe6, so a monster bears the same number in both series.
 */
import { both, hills } from '../backdrops';
import { drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, path, rect } from '../frames';
import { boulder } from '../rocks';
import { bush, cloud, island, scatter, sun, tree } from '../scenery';
import { icon, signButton } from '../signs';
import { giantBody, giantGem, giantPiece } from '../stoneGiant';
import { thing } from '../things';
import { treasureCave } from '../treasureCave';

/**
 * Face and full colour by number. The number goes straight into the file name, so 2 becomes
 * key2.png, and a new entry here adds a picture without further change.
 */
const KEYS: Record<number, [string, string]> = {
  2: ['#ffffff', '#7fc4ff'],
  3: ['#ffffff', '#8fdc6a'],
  4: ['#ffffff', '#ffc45c'],
  5: ['#ffffff', '#ff9fb6'],
};

/**
 * Two plates make the key look raised: the lower one ends at y 64 and the upper one at y 56, which
 * leaves a strip of the full colour showing below the face. The same colour edges the face.
 */
const keyOf =
  ([light, full]: [string, string]) =>
  () =>
    drawing(66, 66, rect([2, 6, 62, 58], 16, full), rect([4, 2, 58, 54], 14, light, full, 4));

/**
 * The strip at 462 is painted after wall and floor because it covers the seam between them at 470.
 * Without "as const" the scale would widen from the literal 1 to any number.
 */
const classroom = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#ffe9c4', '#ffd9a0'])),
    path('M0 470 H1300 V700 H0 Z', fade(['#e2a05c', '#b8743a'])),
    rect([0, 462, 1300, 14], 0, '#8a4f1d'),
    both((x, side) => group({ x, scaleX: side }, emoji('potted-plant', 70, 400, 130))),
  ),
  scale: 1 as const,
  quality: 82,
});

/** The window of the classroom, before which the pet stands. */
const view = () =>
  drawing(
    780,
    310,
    rect([7, 7, 766, 296], 30, fade(['#6fcaf7', '#d9f5ff']), '#c57d33', 14),
    cloud(150, 130, 170),
    cloud(640, 100, 140),
    island(620, 250, 200),
    thing('chest', 620, 206, 84),
  );

/** A road with sunny edges. */
const road = (y: number) =>
  path(
    `M0 ${y} Q340 ${y - 26} 680 ${y + 4} T1300 ${y - 8} V${y + 84} Q960 ${y + 106} 620 ${y + 80} T0 ${y + 92} Z`,
    fade(['#fbe6b4', '#eec98a', '#d9a865']),
    '#c99454',
    4,
  );

/**
 * Picked by the third scatter value times the length, rounded down: 0.6 gives index 2, the yellow.
 * That value has to stay below 1, or the index runs past the end.
 */
const FLOWERS = ['#ff8fb8', '#ffffff', '#ffd84a', '#b98aff'];

/**
 * The flowers are joined into one string, so that valley can pass them to drawing as a single
 * part, after both roads and before the large bush and tree in front.
 */
const flowers = () =>
  [...scatter(26, 11)]
    .map(([across, down, kind], i) => {
      // The index deals the flowers out in turn to four bands: between the roads, two below the
      // second road, and one along the upper edge of the first. The scatter value lowers them by
      // up to 24 within a band; index 5 with 0.5 lands at 560 + 12 = 572. Moving a road means
      // moving these heights too.
      const y = [366, 560, 630, 214][i % 4] + 24 * down;
      return group(
        { x: 1300 * across, y },
        tag('circle', { r: 6, fill: FLOWERS[Math.floor(kind * FLOWERS.length)] }),
        tag('circle', { r: 2.4, fill: '#ffb02e' }),
      );
    })
    .join('');

/** A valley with two roads, on which monsters come. */
const valley = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#6fcaf7', '#c6efff'])),
    sun(1010, 96, 40),
    cloud(330, 96, 200),
    cloud(760, 70, 150, 0.85),
    hills([140, 94, 154, 110, 160, 100], ['#b9a8e6', '#a3c8e8']),
    hills([188, 166, 194, 174, 188], ['#8fdc82', '#6cc35a']),
    path('M0 208 Q330 190 660 212 T1300 202 V700 H0 Z', fade(['#b6ee7c', '#86d45c', '#5fb945'])),
    ...[70, 250, 470, 690, 880, 1120, 1250].map((x, i) => tree(x, 222 + (i % 3) * 4, 84 + (i % 2) * 22)),
    road(250),
    ...[520, 830, 1160].map((x, i) => bush(x, 402 - (i % 2) * 8, 76)),
    boulder(670, 398, 50),
    boulder(1010, 394, 42),
    road(426),
    flowers(),
    bush(960, 690, 130),
    tree(1240, 694, 120),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * One emoji serves for both hands, as flip mirrors it. Where the two stand together they shrink
 * from 46 to 32, with their centres 26 apart, to share a picture 56 wide.
 */
const splayed = 'hand-with-fingers-splayed';
/** The picture of each part of the course: a hand, both hands, or the monsters that come. */
const PARTS = [
  [emoji(splayed, 28, 25, 46)],
  [emoji(splayed, 28, 25, 46, { flip: true })],
  [emoji(splayed, 15, 26, 32), emoji(splayed, 41, 26, 32, { flip: true })],
  [emoji('ghost', 28, 25, 44)],
  [emoji('alien-monster', 28, 25, 44)],
  [emoji('ogre', 28, 25, 46)],
];

/** The monsters of the three battles, large. */
const FOES = ['ghost', 'alien-monster', 'ogre'];

/**
 * The plain row and row_s differ in nothing but these two colours, so they keep the same size and
 * corners and can replace each other in place.
 */
const row = (fill: string, edge: string) => () => page(90, 66, fill, edge, 28);

/** The giant of stone before his cave. */
export const fingerTrainLevel: Pictures = {
  'bg.jpg': treasureCave,
  'body.png': giantBody,
  ...Object.fromEntries(
    [1, 2, 3, 4, 5, 6].flatMap((nr) => [
      [`gem${nr}.png`, giantGem(nr)],
      [`part${nr}_n.png`, giantPiece(nr)],
      [`part${nr}_g.png`, giantPiece(nr, false)],
    ]),
  ),
  'chest.png': () => icon('chest', 170),
  'medal.png': () => icon('sports-medal', 58),
  'row.png': row('#fff3d6', '#e8c284'),
  'row_s.png': row('#ffd873', '#e08a1e'),
  ...Object.fromEntries(PARTS.map((part, i) => [`kind${i + 1}.png`, () => drawing(56, 50, ...part)])),
  ...Object.fromEntries(FOES.map((foe, i) => [`foe${i + 4}.png`, () => icon(foe, 170)])),
  'lock.png': () => icon('locked', 44),
  'pass.png': () => signButton('tick', 'green', 44),
};

/** Where keys are to be found. */
export const fingerPractice: Pictures = {
  'bg.jpg': classroom,
  'view.png': view,
  'card.png': () =>
    drawing(
      240,
      230,
      rect([6, 10, 228, 214], 44, '#c57d33'),
      rect([6, 4, 228, 206], 42, '#fffdf5', '#ff9a1f', 8),
    ),
  'wrong.png': () => drawing(150, 150, emoji('face-with-spiral-eyes', 75, 75, 140)),
  ...Object.fromEntries(
    Object.entries(KEYS).map(([finger, colours]) => [`key${finger}.png`, keyOf(colours)]),
  ),
};

/**
 * A JPEG has no transparency, so the valley starts with a sky over its whole area; the islet is a
 * PNG that holds the island alone and can lie on top of it.
 */
export const fingerTrain: Pictures = {
  'bg.jpg': valley,
  'islet.png': () => drawing(360, 150, island(180, 50, 330, 'grass', false)),
};
