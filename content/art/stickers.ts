/*
 * Builds the stickers, each as a function under its number, so that nothing is drawn before one is
 * asked for. Pictures put a face and mostly some small thing together, while words put a speaker
 * under a speech bubble. Both kinds end in cutOut, which gives the whole the same white rim. The
 * two tables are spread into one record with the words last, so a number used in both would show
 * the words; pictures now stay below 100 and words start there.
 */
import { type Drawing, define, drawing, fade, group, tag } from './drawing';
import { emoji, type Look } from './emoji';
import { KIDS, kidFace } from './kids';
import { letters } from './lettering';
import { TONES, type Tone } from './look';
import { type PetName, paw, petMood } from './moods';

/**
 * The positions in both tables and the path of the bubble are written for a box of 128 with its
 * middle at 64, so changing this number alone would not scale them.
 */
const SIZE = 128;

/** Cut out with a white rim, as stickers are. */
function cutOut(...body: string[]): Drawing {
  // The silhouette is widened twice, by 4.2 for a tan layer and by 3.2 for a white one, so a tan
  // line of about 1 shows around the white rim. Each feComposite names no first input and
  // therefore takes the feFlood just before it, which ties these steps to their order. The merge
  // stacks from back to front, with the drawing itself on top. The area reaches 10% beyond the
  // drawing, which is about 10 units for one 100 wide; a very small drawing would have its rim
  // clipped.
  const filter = define((id) =>
    tag(
      'filter',
      { id, x: '-10%', y: '-10%', width: '120%', height: '120%', 'color-interpolation-filters': 'sRGB' },
      tag('feMorphology', { in: 'SourceAlpha', operator: 'dilate', radius: 4.2, result: 'outer' }),
      tag('feGaussianBlur', { in: 'outer', stdDeviation: 0.7, result: 'edge' }),
      tag('feFlood', { 'flood-color': '#c99a5c' }),
      tag('feComposite', { in2: 'edge', operator: 'in', result: 'line' }),
      tag('feMorphology', { in: 'SourceAlpha', operator: 'dilate', radius: 3.2, result: 'inner' }),
      tag('feGaussianBlur', { in: 'inner', stdDeviation: 0.5, result: 'rim' }),
      tag('feFlood', { 'flood-color': '#ffffff' }),
      tag('feComposite', { in2: 'rim', operator: 'in', result: 'white' }),
      tag(
        'feMerge',
        {},
        ...['line', 'white', 'SourceGraphic'].map((layer) => tag('feMergeNode', { in: layer })),
      ),
    ),
  );
  // The filter sits on one group around everything, so overlapping parts share a single outline
  // instead of each getting its own rim.
  return drawing(SIZE, SIZE, group({ filter: `url(#${filter})` }, ...body));
}

/**
 * The annotation keeps these typed as PetName, where a bare array of literals would widen to
 * string.
 */
const [fox, tiger, dragon]: PetName[] = ['fox', 'tiger', 'dragon'];
/**
 * Looked up once, when the module loads, and then shared by pictures 30 to 35.
 */
const [boy, girl, scout] = [KIDS[101], KIDS[102], KIDS[103]];

/** A little thing beside a face. */
const sign = (name: string, x: number, y: number, size = 34, look?: Look) => emoji(name, x, y, size, look);

/** What friends show each other. Their numbers are kept in conversations: none may get another meaning. */
const PICTURES: Record<number, () => string> = {
  // Parts later in the sum are painted over earlier ones, so a paw or thing that belongs in front
  // must follow the face.
  1: () =>
    petMood(fox, 58, 70, 98, 'glad', 'laugh') + paw(fox, 106, 50, 34, 18) + sign('sparkles', 110, 18, 24),
  // Gaps in the numbers need no filler, because the table is read entry by entry; a number that is
  // not there simply has no sticker.
  4: () => petMood(tiger, 64, 66, 104, 'glad', 'laugh', -6) + sign('musical-note', 112, 22, 24),
  5: () => petMood(dragon, 62, 70, 98, 'love') + sign('sparkling-heart', 108, 22, 32),
  6: () => petMood(fox, 64, 62, 100, 'cry', 'wail') + sign('sweat-droplets', 110, 22, 24),
  7: () => petMood(tiger, 62, 68, 100, 'angry', 'sad') + sign('anger-symbol', 108, 24, 34),
  8: () => petMood(dragon, 58, 74, 96, 'asleep', 'oh', -10) + sign('zzz', 106, 24, 38),
  10: () => petMood(fox, 62, 68, 100, 'star', 'laugh') + sign('glowing-star', 110, 22, 30),
  11: () => petMood(tiger, 54, 62, 92, 'wink') + sign('thumbs-up', 98, 92, 52),
  13: () => petMood(dragon, 64, 70, 100, 'wide', 'oh') + sign('double-exclamation-mark', 110, 22, 32),
  // The paws mirror each other around 64: both are 22 away from it, with opposite turns.
  15: () => petMood(fox, 64, 60, 98, 'glad') + paw(fox, 42, 96, 34, 24) + paw(fox, 86, 96, 34, -24),
  // The glasses share the middle of the face, so the two positions have to move together.
  16: () => petMood(tiger, 64, 66, 104, 'open') + sign('sunglasses', 64, 67, 84),
  17: () => petMood(dragon, 58, 60, 96, 'glad', 'laugh') + sign('ice-cream', 100, 86, 58),
  18: () => petMood(fox, 60, 74, 94, 'glad', 'laugh') + sign('party-popper', 104, 32, 44, { flip: true }),
  19: () => petMood(tiger, 58, 74, 94, 'open', 'flat', -8) + sign('red-question-mark', 108, 28, 40),
  20: () => petMood(dragon, 60, 78, 92, 'sad', 'sad') + sign('cloud-with-rain', 98, 26, 50),
  21: () => petMood(fox, 64, 52, 92, 'open') + sign('open-book', 64, 98, 68),
  22: () => petMood(tiger, 54, 64, 94, 'glad', 'laugh') + sign('trophy', 100, 84, 56),
  23: () => petMood(dragon, 60, 72, 96, 'glad') + sign('musical-notes', 108, 26, 38),
  24: () => petMood(fox, 62, 66, 98, 'hurt', 'sad') + sign('adhesive-bandage', 88, 34, 40),
  25: () => petMood(tiger, 52, 70, 92, 'angry', 'laugh') + sign('flexed-biceps', 100, 60, 54),
  26: () => petMood(dragon, 54, 72, 92, 'wink', 'laugh') + paw(dragon, 104, 58, 38, 16),
  27: () => petMood(fox, 56, 74, 92, 'wink') + sign('red-heart', 102, 30, 42, { turn: 14 }),
  28: () =>
    petMood(tiger, 64, 72, 98, 'dizzy', 'tongue', 10) + sign('star', 36, 18, 22) + sign('star', 98, 18, 18),
  29: () => petMood(dragon, 56, 58, 94, 'open') + sign('wrapped-gift', 92, 92, 58),
  30: () => kidFace(girl, 62, 54, 74, 'kaixin') + sign('waving-hand', 98, 100, 44),
  31: () => kidFace(boy, 58, 64, 94, 'gaoguai') + sign('victory-hand', 102, 92, 46),
  32: () => kidFace(scout, 62, 66, 94, 'lengku') + sign('sparkles', 112, 92, 26),
  // The heart is centred at 106 and 36 high, so it ends at 124 and leaves just enough room for the
  // rim.
  33: () => kidFace(girl, 64, 54, 74, 'shangxin') + sign('broken-heart', 64, 106, 36),
  34: () => kidFace(boy, 60, 72, 92, 'shengqi') + sign('cloud-with-lightning', 104, 26, 42),
  35: () => kidFace(scout, 56, 64, 92, 'kaixin') + sign('thumbs-up', 102, 88, 48),
  // The fox comes last and is larger, so it stands in front of the other two.
  36: () =>
    petMood(dragon, 92, 46, 62, 'glad') +
    petMood(tiger, 36, 46, 62, 'glad') +
    petMood(fox, 64, 86, 72, 'glad', 'laugh'),
  37: () => petMood(fox, 52, 58, 92, 'glad') + sign('bouquet', 94, 86, 64),
  38: () => petMood(tiger, 52, 58, 88, 'glad', 'laugh') + sign('birthday-cake', 92, 90, 58),
  // The face is set low, at 84, to leave the upper half to the umbrella.
  39: () => petMood(dragon, 64, 84, 82, 'open') + sign('umbrella', 64, 34, 70),
  40: () => petMood(fox, 56, 66, 96, 'love', 'laugh') + sign('hundred-points', 102, 92, 48),
};

/**
 * A "|" in the text marks the line break and is not drawn. The bubble ends at 67, so a third line,
 * at 88, would fall below it.
 */
interface Saying {
  /** One line or two. */
  text: string;
  /**
   * Picks three colours from TONES: two for the fill of the bubble, and the third for both its
   * outline and the edge of the letters.
   */
  tone: Tone;
  /** Who says it. */
  who: () => string;
}

/**
 * Keeps who as a function, so the speaker is drawn only when saying calls it.
 */
const says = (text: string, tone: Tone, who: () => string): Saying => ({ text, tone, who });

/** The speaker stands below, beside the thing that belongs to the words. */
const speaks = (name: PetName, eyes: Parameters<typeof petMood>[4], thing: string) => () =>
  petMood(name, 44, 92, 62, eyes) + sign(thing, 94, 98, 42);

/** What friends say to each other: the first words of English that a child can use. */
const WORDS: Record<number, Saying> = {
  100: says('Hi!', 'orange', speaks(fox, 'glad', 'waving-hand')),
  101: says('Hello!', 'blue', speaks(dragon, 'wink', 'waving-hand')),
  102: says('Bye-bye!', 'purple', speaks(tiger, 'glad', 'waving-hand')),
  103: says('Good|morning!', 'orange', speaks(tiger, 'open', 'sun-with-face')),
  104: says('Good|night!', 'purple', speaks(dragon, 'asleep', 'crescent-moon')),
  105: says('Thank|you!', 'red', speaks(fox, 'glad', 'red-heart')),
  106: says("I'm|sorry!", 'blue', speaks(fox, 'sad', 'bouquet')),
  107: says('Great!', 'green', speaks(tiger, 'star', 'thumbs-up')),
  108: says('Good|job!', 'orange', speaks(dragon, 'star', 'trophy')),
  109: says('Wow!', 'red', speaks(fox, 'wide', 'sparkles')),
  110: says('Yes!', 'green', speaks(dragon, 'glad', 'thumbs-up')),
  111: says('No!', 'red', speaks(tiger, 'angry', 'raised-hand')),
  112: says('OK!', 'blue', speaks(tiger, 'wink', 'ok-hand')),
  113: says("Let's|play!", 'green', speaks(fox, 'glad', 'soccer-ball')),
  114: says("Let's|go!", 'orange', speaks(tiger, 'star', 'rocket')),
  115: says('Help!', 'red', speaks(dragon, 'cry', 'ring-buoy')),
  116: says('Please!', 'purple', speaks(fox, 'open', 'folded-hands')),
  117: says('Well|done!', 'green', speaks(fox, 'star', '1st-place-medal')),
  118: says('Come|on!', 'red', speaks(tiger, 'angry', 'flexed-biceps')),
  119: says("I'm|happy!", 'orange', speaks(dragon, 'glad', 'balloon')),
  120: says('I love|it!', 'red', speaks(dragon, 'love', 'sparkling-heart')),
  121: says('Happy|birthday!', 'purple', speaks(fox, 'glad', 'birthday-cake')),
  122: says('Good|luck!', 'green', speaks(tiger, 'wink', 'four-leaf-clover')),
  123: says('See|you!', 'blue', speaks(fox, 'wink', 'rainbow')),
  124: says('Me|too!', 'orange', speaks(dragon, 'wink', 'raised-hand')),
  125: says('Cool!', 'blue', speaks(tiger, 'glad', 'sunglasses')),
  126: says(
    'Best|friends!',
    'purple',
    () => petMood(fox, 38, 94, 56, 'glad') + petMood(dragon, 90, 94, 56, 'glad'),
  ),
};

/**
 * Sets the words in the bubble and the speaker below it; the longest line decides the size for all
 * lines, so they match.
 */
function saying({ text, tone, who }: Saying) {
  const lines = text.split('|');
  const longest = Math.max(...lines.map((line) => line.length));
  // Short text stops at the cap and long text shrinks: "Hi!" would get 190 / 3, about 63, and is
  // held at 40, while "Happy|birthday!" has 9 letters in its longer line and gets about 21.
  const size = Math.min(lines.length > 1 ? 31 : 40, 190 / longest);
  const [light, full, foot] = TONES[tone];
  const bubble =
    'M22 7 H106 Q121 7 121 22 V52 Q121 67 106 67 H64 L50 79 L48 67 H22 Q7 67 7 52 V22 Q7 7 22 7 Z';
  // The speaker goes first, because the bubble and its tail reach down over the top of the face.
  return cutOut(
    who(),
    tag('path', {
      d: bubble,
      fill: fade([light, full]),
      stroke: foot,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    ...lines.map((line, i) => {
      // Two lines stand at 34 and 61. A single line starts from 37, the middle of the bubble
      // between 7 and 67, and is lowered by 0.36 of its size: 51.4 for size 40.
      const y = lines.length > 1 ? 34 + i * 27 : 37 + size * 0.36;
      return letters(line, 64, y, size, { font: 'word', edge: foot, line: size / 7 });
    }),
  );
}

/** All stickers by their number. */
export const stickers: Record<number, () => Drawing> = {
  ...Object.fromEntries(Object.entries(PICTURES).map(([number, draw]) => [number, () => cutOut(draw())])),
  ...Object.fromEntries(Object.entries(WORDS).map(([number, said]) => [number, () => saying(said)])),
};
