import { type MembersOf, node, type Props } from '../../../engine/layout/description';
import type { GameNode } from '../../../engine/node';
import { button, pillButton } from '../../../kit/buttons';
import { box, creamPanel, picture } from '../../../kit/panels';
import { label, styledText } from '../../../kit/text';

const CARD = { x: 30, y: 96, width: 1240 };
/** Where the lines of the card begin. */
export const LEFT = 84;
const INNER = { sizeGrid: '30,30,30,30' } as const;

/** Where the frame of the picture stands while it is out. */
export const PICTURE_X = 820;

/** The picture of the word (`wordImg`) in its frame. */
export const framedPicture = <const V extends string | undefined = undefined>(
  props: Props<GameNode, V>,
  { width, height }: { width: number; height: number },
) =>
  box(
    props,
    picture('img/dialog/innerbg.png', { ...INNER, width: width + 24, height: height + 24 }),
    picture('', { var: 'wordImg', x: 12, y: 12, width, height }),
  );

export const SPEAKER = 'img/newWordGame/sound_normal.png';

/** Letters of the example, and of what it means. */
export const EXAMPLE = { size: 24, meaning: 19 };

/** The common parts of word cards: meaning, picture and example. The word itself stands above. */
const parts = box(
  {},
  button('img/newWordGame/sound.png', { var: 'usLearnSound', x: LEFT + 32, y: 262, width: 64, height: 64 }),
  node(
    'HBox',
    { x: LEFT, y: 344, anchorY: 0.5, space: 18, centers: true },
    label({ var: 'wordCnTxt', height: 84, bold: true, valign: 'middle', wordWrap: true }),
    pillButton({ var: 'meansBtn', text: '释义', tone: 'blue', width: 110, height: 60, size: 26 }),
  ),
  picture('img/dialog/innerbg.png', { ...INNER, x: 54, y: 398, width: CARD.width - 48, height: 142 }),
  button(SPEAKER, { var: 'sencenSoundBtn', x: LEFT + 32, y: 466 }),
  styledText({ var: 'sentenceTxt', x: LEFT + 84, y: 424, width: 600, leading: 6, scaleX: 1.4, scaleY: 1.4 }),
  pillButton({ var: 'moreBtn', text: '查看更多>', tone: 'blue', x: 1136, y: 469, width: 186, size: 26 }),
  box({ var: 'petPlace', x: PICTURE_X + 212, y: 392, visible: false }),
  framedPicture({ var: 'imgBox', x: PICTURE_X, y: 138 }, { width: 380, height: 190 }),
  button('img/newWordGame/showImg_h.png', { var: 'wordImgBtn', switches: true, x: 1300, y: 246, anchorX: 1 }),
);

/** In a higher card there is room for buttons below the example. */
export const wordCard = (height: number) => [creamPanel({ ...CARD, height }), parts] as const;

export type CardParts = MembersOf<typeof parts>;
