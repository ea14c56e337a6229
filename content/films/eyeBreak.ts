/*
 * Describes a film in which three pets lead the viewer through exercises for the eyes. The four
 * ways to look become steps twice, and only the very first of them also hides the title. Things
 * keep their names between steps, so a new butterfly or title takes the place of the one before.
 */
import { type Clip, GLANCE } from './clips';
import type { Film, Step } from './Film';
import { prop } from './things';

/**
 * Everyone who acts together, parted by spaces; each name has to be a key of the cast below.
 */
const all = 'fox dragon tiger';

/** Where the butterfly flies, and how the pet looks after it. */
const WAYS: [does: Clip, tells: string, x: number, y: number][] = [
  ['lookLeft', '眼睛看左边。', 62, 190],
  ['lookRight', '眼睛看右边。', 898, 190],
  ['lookUp', '往上看。', 480, 62],
  ['lookDown', '往下看。', 480, 488],
];

/**
 * Turns one row of WAYS into a step in which all pets look to where the butterfly is: with
 * 'lookLeft' it is at x 62, with 'lookRight' at 898.
 */
const follow = ([does, tells, x, y]: (typeof WAYS)[number]): Step => ({
  who: all,
  does,
  tells,
  lasts: GLANCE,
  shows: { butterfly: prop('butterfly', x, y, 92) },
});

/**
 * Gives a whole `shows` object, so that it can stand alone or be spread beside another thing, as
 * with the tree.
 */
const title = (text: string) => ({ title: { text, x: 480, y: 62, size: 60, color: '#ff9a1f' } });

/** Slow chords, to breathe with. */
const CHORDS = 'C3 G3 E4 G3 C4 G3 | A3 E4 C4 E4 A4 E4 | F3 C4 A3 C4 F4 C4 | G3 D4 B3 D4 G4 D4 | ';

/** A rest for the eyes: they follow a butterfly, look far away, close, and blink. */
export const eyeBreak: Film = {
  place: 'meadow',
  cast: {
    dragon: { pet: 'long02', x: 215, size: 1.4, pitch: 80 },
    fox: { pet: 'huli02', x: 480, size: 1.75, pitch: 68 },
    tiger: { pet: 'leidian02', x: 745, size: 1.4, pitch: 62 },
  },
  script: [
    { who: 'fox', does: 'wave', tells: '眼睛累了吧？我们一起休息一下！', shows: title('护眼操') },
    { who: 'fox', tells: '坐直了，头不动，眼睛跟着小蝴蝶走。', wait: 0.6 },
    ...WAYS.map(follow).map((step, i) => (i ? step : { ...step, hides: 'title' })),
    { who: 'fox', tells: '真棒，再来一次！', hides: 'butterfly' },
    ...WAYS.map(follow),
    {
      who: all,
      does: 'lookRight',
      tells: '现在看看窗外，找一找最远的一棵树。',
      wait: 9,
      hides: 'butterfly',
      shows: { ...title('看远处'), tree: prop('deciduous-tree', 900, 296, 76) },
    },
    {
      who: all,
      does: 'rest',
      tells: '闭上眼睛，慢慢吸气，慢慢呼气。',
      wait: 9,
      hides: 'tree',
      shows: title('闭眼休息'),
    },
    {
      who: all,
      does: 'blink',
      tells: '睁开眼睛，轻轻眨一眨。',
      wait: 3,
      plays: 'getstar',
      shows: title('眨眨眼'),
    },
    {
      who: all,
      does: 'show',
      tells: '眼睛舒服多啦！记得常常看看远处。',
      wait: 1,
      plays: 'getCard',
      hides: 'title',
    },
  ],
  music: [{ play: 'harp', at: 0.4, step: 0.6, notes: CHORDS.repeat(6) }],
};
