/*
 * Draws the pictures of a letters and reading course: landscape strips for its rows, cards for
 * groups of letters, and the buttons that lead onwards. `strips` and `cards` are built as tables
 * of functions and spread into the exported one, so drawing waits until an entry is called.
 * Colours come from `TONES`, mostly split into light, full and foot, while `quiet` gives the cream
 * plate for the less prominent versions. The strips are made for each pairing of the five worlds
 * with five places, 25 in all.
 */
import { type Drawing, define, drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, pill, rect } from '../frames';
import { block, friend, letterFriend } from '../gameScenes/parts';
import { letters } from '../lettering';
import { PANEL, TONES, type Tone } from '../look';
import { bush, cloud } from '../scenery';
import { soundButton } from '../signs';

// ---- the rows of the course

/** Each world has a sky and two grounds; the name of the lesson covers their middle. */
const WORLDS: { sky: string[]; far: string; near: string[] }[] = [
  { sky: ['#7fd3fb', '#d9f6ff'], far: '#b4ea8a', near: ['#8fdc62', '#5fbb45'] },
  { sky: ['#8fe3f5', '#d5fbff'], far: '#7fd8ea', near: ['#4fc0e0', '#2590c8'] },
  { sky: ['#ffc98a', '#fff0c9'], far: '#ffd98f', near: ['#f5bd62', '#dd9440'] },
  { sky: ['#b79bf5', '#f2dcff'], far: '#d0b0fa', near: ['#a578ea', '#7a4fc8'] },
  { sky: ['#9fc8f5', '#eaf7ff'], far: '#d5efff', near: ['#b0dcf5', '#7ab4e0'] },
];

/**
 * The strips and the plates that lead to the letters share this width, but only the strips use the
 * height.
 */
const [WIDE, HIGH] = [984, 134];

/** A strip of its world. A frame lies over it, so its own edge may be soft. */
function strip(world: number, place: number): Drawing {
  // The world decides the colours alone, and the place decides the shapes. Both are counted from
  // 0, while the file names count from 1.
  const { sky, far, near } = WORLDS[world];
  // Clouds and waves run past the edges, and this clip cuts them to the rounded strip. Its inset
  // of 3 and radius of 27 are the same as those of `frame.png`.
  const clip = define((id) => tag('clipPath', { id }, rect([3, 3, WIDE - 6, HIGH - 6], 27, '#fff')));
  // Five arches, by turns up and down, then closed along the bottom. The bend reaches only half of
  // `high`, so 22 around y 104 swings between 93 and 115. A step of 246 fills the 984 units with
  // four arches and leaves the fifth outside, while 220 needs all five.
  const wave = (y: number, high: number, step: number) =>
    `M0 ${y} ${Array.from({ length: 5 }, (_, i) => `q${step / 2} ${i % 2 ? high : -high} ${step} 0`).join(' ')} V${HIGH} H0 Z`;
  // The place moves the clouds, flattens and lowers the far wave, and flips the near one, so the
  // strips of one world differ. The clouds start at x 300 and 930 for place 0 and end at 684 and
  // 650 for place 4, having passed each other.
  return {
    ...drawing(
      WIDE,
      HIGH,
      tag(
        'g',
        { 'clip-path': `url(#${clip})` },
        tag('rect', { width: WIDE, height: HIGH, fill: fade(sky) }),
        cloud(300 + place * 96, 44, 90, 0.7),
        cloud(930 - place * 70, 36, 70, 0.6),
        path(wave(82 + place * 3, 34 - place * 4, 220), far),
        path(wave(104, place % 2 ? 22 : -22, 246), fade(near)),
      ),
    ),
    scale: 1,
    alone: true,
    quality: 82,
  };
}

const strips: Pictures = Object.fromEntries(
  WORLDS.flatMap((_, world) =>
    WORLDS.map((_, place) => [`list_bg${world + 1}_${place + 1}.png`, () => strip(world, place)]),
  ),
);

// ---- the cards of the letters

const [CARD_WIDE, CARD_HIGH] = [175, 236];

/**
 * The shared base of the letter cards. What is passed as `inside` is drawn last, over the pale
 * oval and the dark band from 182 to 224. The face with its border ends at 228 of 236, which
 * leaves 8 units of the foot colour showing below.
 */
function card(tone: Tone, ...inside: string[]): Drawing {
  const [light, full, foot] = TONES[tone];
  return drawing(
    CARD_WIDE,
    CARD_HIGH,
    rect([0, 8, CARD_WIDE, CARD_HIGH - 8], 28, foot),
    rect([3, 3, CARD_WIDE - 6, CARD_HIGH - 14], 26, fade([light, full]), '#fff', 6),
    tag('ellipse', { cx: CARD_WIDE / 2, cy: 148, rx: 70, ry: 40, fill: '#fff', opacity: 0.35 }),
    rect([14, 182, CARD_WIDE - 28, 42], 21, '#0a2540', undefined, 0, 0.28),
    ...inside,
  );
}

/** Letters above, and below them things that begin with them. */
const lesson = (text: string, tone: Tone, things: string): Drawing => {
  // One name for each letter, in the same order, separated by single spaces. Both rows take their
  // places from `at`, so a missing or extra name would no longer stand under its letter.
  const names = things.split(' ');
  // Three letters get 48 units each and two get 72.
  const width = 144 / text.length;
  // Centres the row on the card: with three letters the places are 39.5, 87.5 and 135.5, with two
  // they are 51.5 and 123.5.
  const at = (i: number) => CARD_WIDE / 2 + (i - (text.length - 1) / 2) * width;
  // Three pictures of size 60 stand only 48 apart, so every second one is set 20 lower to lessen
  // the overlap. The letters are staggered by 8 and tilted by turns to -5 and 5.
  return card(
    tone,
    ...[...text].map((letter, i) =>
      letters(letter, at(i), 80 + (i % 2) * 8, 66, {
        font: 'word',
        edge: TONES[tone][2],
        turn: (i % 2) * 10 - 5,
      }),
    ),
    ...names.map((name, i) => emoji(name, at(i), i % 2 ? 156 : 136, names.length > 2 ? 60 : 72)),
  );
};

const cards: Pictures = {
  'abcItem.png': () => lesson('ABC', 'red', 'red-apple bear cat-face'),
  'defItem.png': () => lesson('DEF', 'orange', 'dog-face elephant fish'),
  'gItem.png': () => lesson('GHI', 'green', 'grapes horse-face ice-cream'),
  'jItem.png': () => lesson('JK', 'blue', 'jellyfish koala'),
  'lItem.png': () => lesson('LMN', 'red', 'lion monkey-face nose'),
  'oItem.png': () => lesson('OPQ', 'orange', 'octopus panda princess'),
  'rItem.png': () => lesson('RST', 'green', 'rabbit-face sun tiger-face'),
  'uItem.png': () => lesson('UVW', 'blue', 'umbrella violin whale'),
  'xItem.png': () => lesson('XYZ', 'red', 'fox yo-yo zebra'),
  'typeItem.png': () =>
    card(
      'orange',
      ...[...'AEIOU'].map((letter, i) => {
        // Three blocks above at x 38, 88 and 138, and two below at 62 and 114, so both rows centre
        // on 88.
        const [x, y] = i < 3 ? [38 + i * 50, 62] : [62 + (i - 3) * 52, 126];
        // The tilt grows from -14 for the first vowel to 14 for the last, with the middle one
        // upright.
        return block(letter, x, y, 46, i % 2 ? 'blue' : 'red', i * 7 - 14);
      }),
    ),
  /** The lower half of the card is for the title and the stars. */
  'reviewItem.png': () => card('purple', emoji('trophy', CARD_WIDE / 2, 74, 104)),
};

// ---- ways on

/** Cream, so that it leaves the eye to the lesson that comes next. */
const quiet = (width: number, height: number, radius: number) => [
  rect([0, 8, width, height - 8], radius, '#d9a866'),
  rect([2, 2, width - 4, height - 11], radius - 2, fade(['#fffdf6', '#fff1d2']), PANEL.line, 4),
];

/**
 * The tone only tints the cream plate here, through its light colour at an opacity of 0.35.
 */
const way = (tone: Tone, ...inside: string[]) =>
  drawing(
    220,
    140,
    ...quiet(220, 140, 32),
    tag('ellipse', { cx: 110, cy: 50, rx: 84, ry: 38, fill: TONES[tone][0], opacity: 0.35 }),
    ...inside,
  );

/** What leads to the letters, over its ground. */
const toLetters = (...ground: string[]) =>
  drawing(
    WIDE,
    104,
    ...ground,
    block('A', 60, 48, 60, 'orange', -8),
    block('B', 134, 44, 60, 'green', 5),
    block('C', 208, 50, 60, 'red', -4),
    friend('102', 272, 92, 78),
  );

/**
 * Like `card`, but with its own measures: the border ends at 290 of 300, so 10 units of the foot
 * show.
 */
const big = (tone: Tone, ...inside: string[]) => {
  const [light, full, foot] = TONES[tone];
  return drawing(
    310,
    300,
    rect([0, 9, 310, 291], 42, foot),
    rect([4, 3, 302, 284], 38, fade([light, full]), '#fff', 6),
    tag('circle', { cx: 155, cy: 122, r: 100, fill: '#fff', opacity: 0.3 }),
    ...inside,
  );
};

/**
 * Both frames have no fill, so whatever lies beneath them stays visible. For `symbols.png` only
 * the body of the sound button is taken, since it is placed and shrunk inside another drawing.
 */
export const phonics: Pictures = {
  ...strips,
  ...cards,
  'frame.png': () => drawing(90, 90, rect([3, 3, 84, 84], 27, 'none', '#ffffff', 6)),
  'frameNext.png': () => drawing(90, 90, rect([4, 4, 82, 82], 26, 'none', '#ff9a1f', 8)),
  'film.png': () => drawing(196, 114, rect([0, 0, 196, 114], 18, '#fff')),
  'play.png': () => {
    // The canvas takes the size that `pill` reports, so that picture and body agree.
    const { body, width, height } = pill('green', 184, 84);
    return drawing(width, height, body, emoji('video-game', 46, 38, 54));
  },
  'song.png': () => {
    const { body, width, height } = pill('red', 218, 66);
    return drawing(width, height, body, emoji('musical-notes', 44, 29, 46, { shadow: '#fff' }));
  },
  'playLater.png': () => drawing(184, 84, ...quiet(184, 84, 38), emoji('video-game', 46, 38, 54)),
  'letters.png': () =>
    toLetters(
      rect([0, 8, WIDE, 96], 34, TONES.blue[2]),
      rect([4, 3, WIDE - 8, 91], 32, fade([TONES.blue[0], TONES.blue[1]]), '#fff', 6),
    ),
  'lettersLater.png': () => toLetters(...quiet(WIDE, 104, 34)),
  'games.png': () => way('green', emoji('video-game', 110, 50, 92)),
  'dubbing.png': () =>
    way('purple', emoji('clapper-board', 78, 50, 76), emoji('studio-microphone', 146, 50, 76)),
  'practice.png': () =>
    way(
      'orange',
      letters('ch', 76, 68, 62, { font: 'word', edge: TONES.orange[2], line: 10 }),
      emoji('hatching-chick', 148, 50, 78),
    ),
  'symbols.png': () =>
    way(
      'blue',
      letters('[æ]', 84, 66, 54, { font: 'word', edge: TONES.blue[2], line: 10 }),
      group({ x: 134, y: 24, scale: 0.56 }, soundButton('orange', 96).body),
    ),
  'watch.png': () =>
    big(
      'blue',
      path('M120 34 L150 62 L186 30', 'none', '#6b3d12', 8),
      rect([52, 58, 206, 144], 24, '#a8673a', '#6b3d12', 5),
      rect([68, 72, 174, 116], 14, fade(['#dff7ff', '#8fd8ff'])),
      letterFriend('a', 118, 184, 84, 'red', -4),
      letterFriend('b', 196, 184, 84, 'green', 5),
    ),
  'playGame.png': () =>
    big(
      'orange',
      bush(64, 206, 80),
      friend('101', 108, 206, 132),
      emoji('video-game', 206, 138, 124, { turn: 8 }),
      emoji('glowing-star', 262, 58, 40),
    ),
};
