/*
 * Builds the picture book as one tree whose order is the depth: the white mask covers all but the
 * way back. Parts that belong to certain pages start hidden, and are shown by their var names or
 * by their place among the children. A page's list of panels counts the children of cartoonSp from
 * 1, so 3, 4 and 5 mean cartoon3 to cartoon5, and their order must stay. The timeline finds its
 * nodes by compId.
 */
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import type { Timeline } from '../../../engine/layout/timeline';
import { backButton } from '../../../kit/buttons';
import { BACKDROP, backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

const img = (name: string) => `img/story/${name}.png`;

/** Panels of a comic page, each a little askew; panels that are shown find their places together. */
const panels = (page: number, names: readonly number[], first: number, width: number) =>
  names.map((name, i) =>
    picture(img(`漫画${page}_${name}`), {
      var: `cartoon${first + i}`,
      y: 256,
      width,
      height: 440,
      rotation: i % 2 ? 1 : -1,
      ...MIDDLE,
      visible: false,
    }),
  );

/** The five ages of the pet that belongs to a role; the last one has wings. */
const AGES = [134, 318, 520, 752, 1034];

/**
 * The children stand in the order in which they later appear. The const type parameter keeps the
 * exact name, so that the view gets a typed member for it.
 */
const ages = <const V extends string>(name: V, role: number) =>
  box(
    { var: name, visible: false },
    ...AGES.map((x, i) =>
      picture(img(`pets${role}_${i + 1}`), { name: `${i + 1}`, x, y: 366, anchorX: 0.5, anchorY: 1 }),
    ),
  );

/** Monsters on the cards of the first island. */
const CARDS = ['66', '87', '84', '198'];

/** Nodes that the timeline moves. */
const [BODY, LEFT, RIGHT] = [1, 2, 3];
/**
 * The length of one sway: at 12 frames a second, 2.5 seconds.
 */
const FRAMES = 30;

/**
 * Eleven keyframes, 3 frames apart, follow one full sine wave, so the last value equals the first
 * and a repeat doesn't jump. With a middle of 0 and 7 to either side, frame 6 has 7 * sin(0.4π),
 * about 6.7. A late of 0.3 begins three tenths into the wave, so that the two hands don't move
 * alike.
 */
const swaying = (target: number, property: string, middle: number, by: number, late = 0) => ({
  target,
  keyframes: {
    [property]: Array.from({ length: 11 }, (_, i) => ({
      index: (i * FRAMES) / 10,
      value: middle + by * Math.sin((i / 10 + late) * 2 * Math.PI),
      tween: true,
    })),
  },
});

/**
 * The pictures are anchored at their feet, so the body stretches upwards and the hands turn about
 * their lower ends.
 */
const demon = box(
  { var: 'yanmoSp', visible: false },
  picture(img('右肩'), { x: 930, y: 500, anchorX: 0.5, anchorY: 1 }),
  picture(img('身体'), { compId: BODY, x: 650, y: 592, anchorX: 0.5, anchorY: 1 }),
  picture(img('左手'), { var: 'leftHand', compId: LEFT, x: 330, y: 580, anchorX: 0.5, anchorY: 1 }),
  picture(img('右手'), { var: 'rightHand', compId: RIGHT, x: 985, y: 580, anchorX: 0.5, anchorY: 1 }),
  picture(img('前景特效 副本'), { var: 'frontImg', x: 650, y: 440, anchorX: 0.5 }),
);

/** Where the line ends and its translation begins, so that the two stand together however long they are. */
export const LINE_FOOT = 98;

/**
 * One box holds the words and takes the taps, so hiding it ends both. The line has no y here,
 * since StoryView works it out from the height of the text.
 */
const words = box(
  { var: 'clickArea', x: 50, y: 500, width: 1200, height: 190, mouseEnabled: true },
  picture(img('chat_bg'), { width: 1200, height: 190, sizeGrid: '40,44,48,44' }),
  label({ var: 'dialogueTxt', x: 46, width: 1110, size: 36, wordWrap: true }),
  label({
    var: 'dialogueTxt_en',
    x: 46,
    y: LINE_FOOT + 3,
    width: 1050,
    size: 28,
    wordWrap: true,
    font: FONT.word,
    color: COLOR.soft,
  }),
  picture(img('icon'), { var: 'nextPoint', x: 1146, y: 140, ...MIDDLE, visible: false }),
);

/** From back to front. */
const book = box(
  SCREEN,
  backdrop('img/story/newbieBg.jpg'),
  demon,
  box(
    { var: 'bottomSp' },
    picture('', { var: 'role1', x: 236, y: 556, anchorX: 0.5, anchorY: 1 }),
    picture('', { var: 'role2', x: 1040, y: 556, anchorX: 0.5, anchorY: 1 }),
    words,
  ),
  box(
    { var: 'cartoonSp', visible: false },
    ...panels(1, [1, 2], 1, 538),
    ...panels(1, [3, 4, 5], 3, 378),
    ...panels(2, [1, 2, 3, 4], 6, 284),
    ...panels(3, [1, 2, 3, 4], 10, 284),
  ),
  picture(img('dream'), { var: 'dream', x: 650, y: 6, anchorX: 0.5, visible: false }),
  ages('petList1', 1),
  ages('petList2', 2),
  ages('petList3', 3),
  box({ var: 'selectPet', x: 424, visible: false }),
  box(
    { var: 'cardList', visible: false },
    ...CARDS.map((card, i) =>
      picture(img(card), { var: `card${i + 1}`, x: 650 + (i - 1.5) * 262, y: 274, ...MIDDLE }),
    ),
  ),
  node('Rect', { var: 'colorMask', ...BACKDROP, fillColor: '#ffffff', visible: false }),
  box({ var: 'topSp' }, box({ var: 'top_left' }, backButton({ var: 'backBtn' }))),
);

/**
 * The member ani1 is only declared, since a real field could overwrite the timeline with undefined
 * once the layout has made it.
 */
export class StoryViewUI extends viewLayout({
  ...book,
  animations: [
    {
      name: 'ani1',
      id: 1,
      frameRate: 12,
      action: 0,
      nodes: [
        swaying(BODY, 'scaleY', 1, 0.02),
        swaying(LEFT, 'rotation', 0, 7),
        swaying(RIGHT, 'rotation', 0, 7, 0.3),
      ],
    },
  ],
}) {
  /** The king of the deep waves his arms. */
  declare readonly ani1: Timeline;
}
