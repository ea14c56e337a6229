import { list, node } from '../../../engine/layout/description';
import { button, pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture } from '../../../kit/panels';
import { FONT, type Tone } from '../../../kit/style';
import { label, styledText } from '../../../kit/text';
import { gameLayout, hearts, plate } from '../frame/gameLayout';

const FOLDER = 'img/smallgmae/fishinggame';
/** Where the player's hand is, as seen from the whale. */
export const HAND = { x: 26, y: -141 };

const bait = () =>
  box(
    { width: 150, height: 78 },
    button(
      `${FOLDER}/bait.png`,
      { var: 'baitBtn', x: 75, y: 39 },
      label({ var: 'lettersTxt', x: 86, y: 36, size: 38, font: FONT.word, bold: true, ...MIDDLE }),
    ),
  );

/** The fish that were caught, and room for those that are still to come. */
const caught = () =>
  box(
    { x: -588, y: 12 },
    plate(274),
    list(
      { var: 'caughtList', x: 12, y: 5, repeatY: 1 },
      box({ width: 50, height: 50 }, picture('', { var: 'fishImg', width: 50, height: 50 })),
    ),
  );

const wave = <const V extends string>(place: V, y: number, alpha = 1) =>
  picture(`${FOLDER}/wave.png`, { var: place, x: 650, y, alpha, ...MIDDLE, mouseEnabled: false });

const REEL = {
  x: 1164,
  y: 268,
  width: 216,
  height: 108,
  size: 46,
  playSound: false,
  handFrom: 'below',
  handAt: { x: 150, y: 104 },
} as const;

const reel = <const V extends string>(place: V, text: string, tone: Tone, visible: boolean) =>
  pillButton({ var: place, text, tone, visible, ...REEL });

/** A whale carries the player over the sea. Baits lie at the left, the reel at the right, above the water. */
export class FishingGameUI extends gameLayout(
  box({}, hearts(), caught()),
  backdrop(`${FOLDER}/bg.jpg`),
  wave('waveBack', 362, 0.7),
  box(
    { var: 'whale', x: 440, y: 345 },
    box({ var: 'whaleBox', scaleX: -1 }),
    box(
      { var: 'anglerBox' },
      box({ var: 'rodBox', ...HAND }),
      box({ var: 'roleBox', x: -18, y: -92 }),
      node('Rect', { var: 'rodLine', width: 3, fillColor: '#ffffff' }),
      box(
        { var: 'hookBox' },
        picture('', { var: 'junkImg', ...MIDDLE, visible: false }),
        picture(`${FOLDER}/hook.png`, { anchorX: 0.5 }),
        label({ var: 'baitTxt', y: 41, size: 46, font: FONT.word, bold: true, ...MIDDLE }),
      ),
    ),
    box(
      { var: 'wordBox', x: 262, y: -264, visible: false },
      creamPanel({ var: 'wordBg', height: 118 }),
      styledText({
        var: 'wordTxt',
        x: 56,
        y: 14,
        scaleX: 0.5,
        scaleY: 0.5,
        fontSize: 136,
        font: FONT.word,
        bold: true,
        wordWrap: false,
      }),
    ),
  ),
  // The fish are drawn before the whale, which would hide the words of high swimmers.
  box({ var: 'fishBox' }),
  wave('wavaFront', 380),
  list({ var: 'baitListSp', x: 24, y: 100, repeatX: 1, spaceY: 6 }, bait()),
  // Only one of these buttons shows at a time.
  reel('putBtn', '放线', 'orange', true),
  reel('pullBtn', '快拉！', 'green', false),
) {}
