/*
 * Builds the picture of the player's island as nested boxes that other classes reach through their
 * `var` names. `standing` turns a key of HOME_SPOTS into a place and a size, and `building` adds a
 * skin, a board and a hidden lock to it. The house, the tree and the mine are put together by
 * hand, since they carry no lock and have parts of their own. Children of the island are listed
 * from the sea up to the air. HubMap drags and scales `moveBox`, while `liftBox` around it holds a
 * separate shift, which `letGo` adds to `moveBox` before it sets it back to zero.
 */
import { HOME_SPOTS, HOMELAND } from '../../../core/tables/homeSpots';
import type { Description } from '../../../engine/layout/description';
import { box, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { bubbleBox } from '../../../widgets/space/bubbleBox';
import { residentBoxes } from '../../../widgets/space/residentBoxes';

/**
 * Taken from the keys of the table, so a spot that is renamed or removed there fails to compile
 * here instead of leaving a building without a place.
 */
type Spot = keyof typeof HOME_SPOTS;

/** Something that stands on the island, on its spot. */
const standing = (spot: Spot, width: number, height: number) => {
  // The spot is the middle of the foot, because of the anchor below. The adventure building, 330
  // by 300, reaches 165 to either side of x and 300 up from y. Its children still count from the
  // upper left corner, so another height shifts them against the ground. The same anchor keeps the
  // foot in place when `answersTouch` squeezes the node.
  const [x, y] = HOME_SPOTS[spot];
  return { x, y, width, height, anchorX: 0.5, anchorY: 1 };
};

/** The wooden board before a building, with its name. */
const board = (text: string, x: number, y: number) =>
  box(
    { x, y, width: text.length * 27 + 44, height: 50, anchorX: 0.5 },
    picture('img/mainview/board.png', { sizeGrid: '20,26,24,26', width: text.length * 27 + 44, height: 50 }),
    title({ text, x: (text.length * 27 + 44) / 2, y: 21, size: 27, edge: '#7a4a1c' }),
  );

/**
 * Found by `name` and not by `var`, since several buildings have one. `building` puts its centre
 * at the upper right corner of the board: five characters on a width of 330 give x = 165 + 65 + 22
 * = 252, while the board ends at 165 + 179 / 2 = 254.5. Whoever changes the width of the board
 * must change that sum too.
 */
const lock = (x: number, y: number) =>
  picture('img/mainview/lock.png', { name: 'lockIcon', x, y, anchorX: 0.5, anchorY: 0.5, visible: false });

/** A building that opens a feature. */
const building = <const V extends string, const C extends readonly Description[]>(
  name: V,
  spot: Spot,
  skin: string,
  [width, height]: [number, number],
  caption: string,
  ...child: C
) =>
  box(
    { var: name, ...standing(spot, width, height), mouseEnabled: true },
    picture(skin),
    ...child,
    board(caption, width / 2, height - 34),
    lock(width / 2 + caption.length * 13 + 22, height - 34),
  );

/** The ring around a landmark whose menu is open. */
const ring = <const V extends string>(name: V, x: number, y: number, size = 1) =>
  picture('img/mainview/menuRing.png', {
    var: name,
    x,
    y,
    scaleX: size,
    scaleY: size,
    anchorX: 0.5,
    anchorY: 0.5,
    visible: false,
  });

/** The place of the sign over the roof of the mine, from the text at its foot. */
export const END_SIGN_Y = -274;

/** Larger than the stage, and moved by hand. */
const island = box(
  { var: 'moveBox', x: 705, y: 122, width: 2510, height: 1951, pivotX: 1255, pivotY: 192 },
  picture('img/mainview/surf.png', {
    var: 'surf',
    x: 1255,
    y: 905,
    width: 2510,
    height: 1951,
    anchorX: 0.5,
    anchorY: 905 / 1951,
  }),
  box({ var: 'seaLife' }),
  picture('img/mainview/island.png', { x: HOMELAND.x, y: HOMELAND.y }),
  box({ var: 'aniBox3', x: 720, y: 884 }),
  box({ var: 'landLife' }),
  box({ var: 'volcanoBox', x: HOME_SPOTS.volcano[0] - 110, y: HOME_SPOTS.volcano[1] - 105 }),
  box(
    { var: 'houseSp', ...standing('house', 300, 260) },
    picture('img/mainview/house1.png', { var: 'houseImg' }),
    board('地标主城', 150, 226),
  ),
  building(
    'wordsAdventureSprite',
    'adventure',
    'img/mainview/adventure.png',
    [330, 300],
    '单词大冒险',
    box({ var: 'aniBox1', x: 165, y: 196 }),
  ),
  building('grammarMallSprite', 'grammar', 'img/mainview/grammar.png', [290, 260], '语法训练'),
  building('bosscageArea', 'bossCage', 'img/mainview/bosscage.png', [220, 220], '大魔王的牢笼'),
  box(
    { var: 'treeArea', ...standing('diamondTree', 210, 210) },
    ring('treeRing', 105, 196, 0.7),
    box({ var: 'treeAniBox', x: 105, y: 206 }),
    board('地标钻石树', 105, 186),
    box({ var: 'kattleBox', x: 180, y: 60, visible: false }),
  ),
  box(
    { var: 'mineArea', ...standing('mine', 320, 240) },
    ring('mineRing', 160, 200, 0.84),
    picture('img/mainview/mine1.png', { var: 'mineImg' }),
    box({ var: 'aniBox2', x: 200, y: 232 }),
    board('地标矿山', 160, 206),
    box(
      { var: 'mineTimeGroup', x: 160, y: 252 },
      picture('img/mainview/chip.png', {
        var: 'mineTimeBg',
        mouseEnabled: true,
        sizeGrid: '20,28,20,28',
        anchorX: 0.5,
        height: 42,
      }),
      title({ var: 'mineTimeTxt', x: 0, y: 20, size: 23, edge: '#0a3a5e' }),
      picture('img/mainview/mineend.png', {
        var: 'mineEndIcon',
        mouseEnabled: true,
        x: -40,
        y: END_SIGN_Y,
        anchorX: 0.5,
        anchorY: 0.5,
        visible: false,
      }),
    ),
  ),
  building('cardWarImg', 'cardWar', 'img/mainview/cardwar.png', [290, 260], '词牌大作战'),
  ...residentBoxes(HOME_SPOTS),
  bubbleBox(HOME_SPOTS.diamondTree[0]),
  box({ var: 'fishAniBox', x: 1575, y: -100 }),
  box({ var: 'airLife' }),
);

/** The player's island in its sea. */
export const map = box(
  {},
  picture('img/mainview/sky.jpg', { var: 'sky', x: 650, y: 350, anchorX: 0.5, anchorY: 0.5 }),
  picture('img/mainview/sun.png', { var: 'sun', x: 1010, anchorX: 0.5, anchorY: 0.5 }),
  // An open menu lifts the island from wherever the player has moved it.
  box({ var: 'liftBox' }, island),
);
