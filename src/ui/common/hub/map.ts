import { box, picture } from '../../kit/panels';
import { title } from '../../kit/text';

/** A building that opens a feature; its place is the middle of its foot, as in `HOME_SPOTS`. */
const building = <const V extends string>(name: V, skin: string, x: number, y: number, caption: string) =>
  box(
    { var: name, x, y, width: 260, height: 230, anchorX: 0.5, anchorY: 1, mouseEnabled: true },
    picture(skin, { x: 130, y: 230, anchorX: 0.5, anchorY: 1 }),
    title({ text: caption, x: 130, y: 236, size: 28 }),
    picture('img/mainview/lock.png', { name: 'lockIcon', x: 190, y: 212, visible: false }),
  );

/** The player's island under its sky. It is larger than the stage, and moved by hand. */
export const map = box(
  {},
  picture('img/mainview/sky.jpg', { var: 'sky', x: 650, y: 350, anchorX: 0.5, anchorY: 0.5 }),
  box(
    { var: 'moveBox', x: 705, y: 122, width: 2510, height: 1951, pivotX: 1255, pivotY: 192 },
    picture('img/mainview/island.png'),
    building('wordsAdventureSprite', 'img/mainview/adventure.png', 1540, 440, '单词大冒险'),
    building('cardWarImg', 'img/mainview/cardwar.png', 1730, 640, '词牌大作战'),
    building('grammarMallSprite', 'img/mainview/grammar.png', 1950, 490, '语法训练'),
    building('bosscageArea', 'img/mainview/bosscage.png', 500, 500, ''),
    box({ var: 'petBox', x: 1330, y: 650, width: 130, height: 140, anchorX: 0.5, anchorY: 1 }),
  ),
);
