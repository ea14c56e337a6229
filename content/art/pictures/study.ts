/*
 * Draws backgrounds, course cards, help pages, buttons and badges, and exports them as three maps
 * from names to drawing functions. Small builders do the work: `helpPage` sets the frame and
 * title, and `atSea` and `explains` add a ground and things to it. The grounds repeat the corners
 * of its inner field, which ends at x 622 and y 434 with a rounding of 34, so these numbers have
 * to change together. Titles of courses and the list of modes come from the game's own tables, so
 * a change there changes the pictures too.
 */
import { LADDER } from '../../../src/core/rules/wordMode';
import { courseNames } from '../../../src/core/tables/courseNames';
import { type Drawing, define, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, rect } from '../frames';
import { friend } from '../gameScenes/parts';
import { ISLANDS } from '../islands';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { modeIcon } from '../modeIcons';
import { cloud, island } from '../scenery';
import { entry, icon, signButton, wayOn } from '../signs';
import { wordGame } from './battle';
import { area } from './worldMap';

/** Quiet hills for learning. They are empty: things on them would stick out behind the cards. */
const hills = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#79cffb', '#c9f0ff', '#fff3d6']) }),
    // Below the titles.
    cloud(180, 204, 230, 0.6),
    cloud(1120, 110, 260, 0.6),
    cloud(690, 76, 140, 0.45),
    tag('path', { d: 'M0 560 Q325 500 650 556 T1300 548 V700 H0 Z', fill: '#a5e58a', opacity: 0.7 }),
    tag('path', { d: 'M0 612 Q325 566 650 612 T1300 606 V700 H0 Z', fill: '#7fd069', opacity: 0.8 }),
  ),
  scale: 1 as const,
  quality: 80,
});

/** A wide card with one big thing and a title, for a course. */
const courseCard = (title: string, name: string, tone: Tone): Drawing => {
  // The foot colour is used twice, for the slab under the card and for the edge of the title, so
  // that both follow the tone.
  const [light, full, foot] = TONES[tone];
  // The slab reaches down to y 180 and the face to 167, which leaves the lower strip that makes
  // the card look thick. The pale circle goes between face and emoji, to lift the emoji off a card
  // of similar colour.
  return drawing(
    270,
    180,
    rect([0, 10, 270, 170], 30, foot),
    rect([3, 3, 264, 164], 28, fade([light, full]), '#fff', 5),
    tag('circle', { cx: 135, cy: 72, r: 58, fill: '#fff', opacity: 0.32 }),
    emoji(name, 135, 70, 98),
    letters(title, 135, 152, 30, { edge: foot }),
  );
};

/** Sea and sky behind an island, or a desk behind a book. */
const scene = (top: string[], floor: string[], ...more: string[]) =>
  drawing(
    500,
    296,
    tag(
      'g',
      { 'clip-path': `url(#${define((id) => tag('clipPath', { id }, rect([0, 0, 500, 296], 30, '#fff')))})` },
      tag('rect', { width: 500, height: 200, fill: fade(top) }),
      ...more,
      tag('rect', { y: 186, width: 500, height: 110, fill: fade(floor) }),
      tag('rect', { y: 186, width: 500, height: 4, fill: '#fff', opacity: 0.4 }),
    ),
  );

/** A page of the help. */
const helpPage = (text: string, ...body: string[]) =>
  drawing(
    652,
    560,
    panel(652, 560).body,
    rect([30, 30, 592, 404], 34, fade(['#c9f0ff', '#fffaf0'])),
    ...body,
    letters(text, 326, 508, 58, { edge: '#b5600a' }),
  );

/** The pet's island in its sea. */
const atSea = (text: string, size: number, ...more: string[]) =>
  helpPage(
    text,
    tag('path', {
      d: 'M30 270 H622 V400 Q622 434 588 434 H64 Q30 434 30 400 Z',
      fill: fade(['#5fdcf0', '#1f8fd2']),
    }),
    island(326, 296, size),
    ...more,
  );

/**
 * Colour of the shade under each thing in `explains`. The shade lies at 0.47 of the size below the
 * middle, close to the thing's foot: the school at y 190 with size 270 has it at about 317. The
 * meadow's highest point is at 296, so a thing whose shade comes out above that would float in the
 * sky. Things given later stand in front, which is why the large school comes first.
 */
const SHADE = '#2f7d19';

/** What lies behind a tab, as one scene on a meadow: large enough to need no reading, and nothing to choose from. */
const explains = (text: string, ...things: Parameters<typeof emoji>[]) =>
  helpPage(
    text,
    tag('path', {
      d: 'M30 330 Q326 262 622 330 V400 Q622 434 588 434 H64 Q30 434 30 400 Z',
      fill: '#9be06b',
    }),
    ...things.flatMap(([name, x, y, size]) => [
      tag('ellipse', { cx: x, cy: y + size * 0.47, rx: size * 0.42, ry: 11, fill: SHADE, opacity: 0.3 }),
      emoji(name, x, y, size),
    ]),
  );

/**
 * A function and not a finished drawing, since it serves both as the plain button and as the base
 * of `reviewForPrize`; a change of text or size here reaches both.
 */
const review = () => wayOn('开始复习', 'play', 'orange', 250, 80);

/** Ten words bring a draw. */
const reviewForPrize = () => {
  // Takes the finished button apart and lays the tickets over its left end, where they span about
  // 19 to 61 of the 250. Only these three properties are carried over; any other setting on the
  // button's drawing would have to be passed on by hand.
  const { body, width, height } = review();
  return drawing(width, height, body, emoji('admission-tickets', 40, 36, 42));
};

/**
 * The number of an area is its position in ISLANDS plus one, so a new order there puts other
 * islands under the same names. In the pictures made by `scene`, the extra things are painted
 * before the floor, which begins at y 186 and hides whatever reaches below it. The potted plant at
 * y 151 with size 76 ends near 189, so it seems to stand just behind the edge of the desk; placed
 * higher, it would hover.
 */
export const studyEntry: Pictures = {
  'studybg.jpg': hills,
  ...Object.fromEntries(ISLANDS.map((theme, i) => [`area${i + 1}.png`, () => area(theme)])),
  'addBookBtn.png': () => wayOn('选择教材', 'plus', 'orange', 330, 104),
  'challageBtn.png': () => wayOn('开始挑战', 'play', 'orange', 330, 104),
  'reviewBtn.png': review,
  'reviewTen.png': reviewForPrize,
  'sea.png': () =>
    scene(['#7fd6ff', '#dff7ff'], ['#5fdcf0', '#1f8fd2'], cloud(96, 84, 130, 0.9), cloud(420, 66, 110, 0.8)),
  'desk.png': () =>
    scene(
      ['#fff0c9', '#ffe2a6'],
      ['#e6b06a', '#c98640'],
      emoji('potted-plant', 56, 151, 76),
      emoji('globe-showing-asia-australia', 440, 155, 70),
    ),
  'map.png': () => entry('world-map', 76),
  'books.png': () => entry('books', 76),
  'unitTraining.png': () => entry('memo', 76),
  'review.png': () =>
    drawing(
      170,
      150,
      emoji('spiral-calendar', 76, 74, 132),
      emoji('counterclockwise-arrows-button', 132, 112, 62),
    ),
  'ribbon.png': () => drawing(72, 36, rect([1, 1, 70, 34], 12, fade(['#7cc8ff', '#2f8fe0']), '#fff', 3)),
  'bubble.png': () => drawing(70, 52, rect([2, 2, 66, 48], 22, '#fffaf0', '#ff9a1f', 4)),
  // It hides the edge of the bubble where it begins.
  'bubbleTail.png': () =>
    drawing(
      36,
      24,
      tag('path', { d: 'M4 0 H32 V4 L18 20 L4 4 Z', fill: '#fffaf0' }),
      tag('path', {
        d: 'M4 4 L18 20 L32 4',
        fill: 'none',
        stroke: '#ff9a1f',
        'stroke-width': 4,
        'stroke-linejoin': 'round',
        'stroke-linecap': 'round',
      }),
    ),
  'helpAdventure.png': () =>
    atSea(
      '打怪学单词',
      420,
      emoji('ogre', 406, 214, 146),
      friend('102', 240, 302, 166),
      emoji('star', 322, 92, 74),
    ),
  'helpBook.png': () =>
    explains(
      '学课本单词',
      ['school', 326, 190, 270],
      ['backpack', 150, 310, 130],
      ['open-book', 486, 326, 140],
    ),
  'helpMore.png': () =>
    explains(
      '拼读和游戏',
      ['input-latin-letters', 200, 246, 160],
      ['puzzle-piece', 462, 262, 130],
      ['video-game', 334, 340, 170],
    ),
  'helpTap.png': () => atSea('点一下，开始吧！', 400, friend('102', 326, 318, 260)),
  'panel.png': () => panel(),
  'arrow.png': () =>
    drawing(
      52,
      60,
      tag('path', {
        d: 'M5 21 H24 V7 L47 30 L24 53 V39 H5 Z',
        fill: fade(['#ffe28a', '#ffb02e']),
        stroke: '#b5600a',
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }),
    ),
  'change.png': () => signButton('on', 'blue', 48),
  'wordlist.png': () => entry('scroll', 92),
  'reviewbook.png': () => entry('green-book', 92),
  'errorbook.png': () => entry('closed-book', 92),
  'collection.png': () => entry('star', 92),
  'draw.png': () => entry('wrapped-gift', 92),
  'report.png': () => entry('bar-chart', 72),
  'about.png': () => entry('information', 72),
  'done.png': () =>
    drawing(
      130,
      70,
      tag(
        'g',
        { transform: 'rotate(-10 65 35)' },
        rect([8, 12, 114, 46], 12, '#ffffffcc', '#3f9c24', 5),
        letters('已完成', 65, 47, 30, { fill: '#3f9c24' }),
      ),
    ),
  'cover.png': () =>
    drawing(
      140,
      180,
      rect([0, 4, 140, 176], 14, '#b5600a'),
      rect([0, 0, 140, 172], 14, fade(['#ffd98a', '#ffb347'])),
      rect([0, 0, 16, 172], 8, '#00000022'),
      emoji('plus', 74, 84, 56, { shadow: '#ffffff' }),
    ),
  'phonics.png': () => courseCard(courseNames.phonics, 'input-latin-letters', 'orange'),
  'symbols.png': () => courseCard(courseNames.symbols, 'mouth', 'green'),
  'grammar.png': () => courseCard(courseNames.grammar, 'puzzle-piece', 'purple'),
  'typing.png': () => courseCard(courseNames.typing, 'keyboard', 'blue'),
  'dictionary.png': () => courseCard(courseNames.dictionary, 'magnifying-glass-tilted-left', 'green'),
  'test.png': () => courseCard(courseNames.test, 'bar-chart', 'orange'),
  'games.png': () => courseCard(courseNames.games, 'video-game', 'red'),
};

/**
 * Each key goes into four names and its tone colours all four pictures: SSR gives `level_SSR.png`,
 * `Bg_SSR.png`, `Activity_SSR.png` and `monster_SSR.png` in orange. A new rarity needs only a line
 * here.
 */
const RARITY: Record<string, Tone> = { SSR: 'orange', UR: 'purple', SR: 'blue', R: 'green' };

/** Frames and signs by how rare a card is. */
const rare = Object.entries(RARITY).flatMap(([name, tone]): [string, () => Drawing][] => {
  // The colours are looked up once for each rarity while the module loads, but the drawing waits
  // inside the functions. `Bg_` takes light and full, `Activity_` moves one step on to full and
  // foot. The return type written on the callback keeps each entry a pair of name and function;
  // inferred as a mixed array, the entries would not fit `Object.fromEntries` in `myword`.
  const [light, full, foot] = TONES[tone];
  return [
    [
      `level_${name}.png`,
      () =>
        // In the round face of titles, R looks like a Chinese character.
        drawing(
          150,
          70,
          letters(name, 75, 54, 54, { font: 'word', edge: foot, line: 11, fill: fade(['#fff', light]) }),
        ),
    ],
    [`Bg_${name}.png`, () => page(96, 96, light, full, 26)],
    [`Activity_${name}.png`, () => page(96, 64, full, foot, 24)],
    [
      `monster_${name}.png`,
      () => panel(130, 130, { fill: light, edge: full, foot, radius: 34, line: 8, depth: 10 }),
    ],
  ];
});

/**
 * The emoji ends near y 72 and the text, standing on y 90 at size 25, begins a little above that,
 * so the text comes second and stays readable where they touch. Two characters take about 50 of
 * the 96; four would no longer fit.
 */
const flipTab = (name: string, text: string) =>
  drawing(96, 96, emoji(name, 48, 40, 64), letters(text, 48, 90, 25, { edge: '#b5600a' }));

/**
 * The modes and rarities are spread last and would replace a picture of the same name above. Each
 * mode in LADDER brings its own icon, so the ladder can grow without a change here. A mode 3
 * becomes `mode3.png`, a name that `newResult` also uses for a different drawing, so the two maps
 * must not be merged into one.
 */
export const myword: Pictures = {
  'cibiao.png': () => flipTab('scroll', '词表'),
  'guaishou.png': () => flipTab('ogre', '怪兽'),
  'star.png': () => icon('star', 44),
  'star_g.png': () => icon('star', 44, { colour: 0, light: 1.05, opacity: 0.7 }),
  'pass.png': () => signButton('tick', 'green', 52),
  'go.png': () => signButton('play', 'orange', 60),
  'lock.png': () => icon('locked', 44),
  'rank.png': () => icon('trophy', 56),
  ...Object.fromEntries(
    LADDER.map((mode) => [`mode${mode}.png`, () => drawing(64, 64, modeIcon(mode, 32, 32, 62))]),
  ),
  ...Object.fromEntries(rare),
};

/**
 * The two mode pictures are the very functions of `wordGame`, not copies, so they change with it.
 * They are read while this module loads, unlike the calls inside the arrow functions: `battle`
 * must be loaded by then, and an import from there back to here could break that. If a key is
 * renamed there, the entry here becomes undefined.
 */
export const newResult: Pictures = {
  'text_reward.png': () => drawing(180, 50, letters('获得奖励', 90, 38, 36, { fill: '#6b3d12' })),
  // The ways back to easier exercises.
  'mode1.png': wordGame['mode1.png'],
  'mode3.png': wordGame['mode3.png'],
};
