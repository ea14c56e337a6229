/*
 * Lays out the game's screen: the backdrop, two boxes for figures and a grid with five cells to a
 * row. `ZooGame` extends the class and fills the parts that carry a `var`.
 */
import { list, type MembersOf } from '../../engine/layout/description';
import type { Cell } from '../../engine/list/list';
import { backdrop, box, MIDDLE, picture } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { gameLayout, tries } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/zoo';
const [WIDTH, HEIGHT] = [150, 146];
const CENTRE = { x: WIDTH / 2, y: HEIGHT / 2 };

/**
 * All parts share the cell's centre, so their order decides what covers what: the lid comes last
 * and hides the rest. `animalImg` has no picture until a pair is found.
 */
const cage = () =>
  box(
    { width: WIDTH, height: HEIGHT },
    picture(`${FOLDER}/ground.png`, { ...CENTRE, ...MIDDLE }),
    picture('', { var: 'animalImg', x: CENTRE.x, y: CENTRE.y, ...MIDDLE, visible: false }),
    label({ var: 'wordTxt', ...CENTRE, size: 46, font: FONT.word, bold: true, ...MIDDLE }),
    picture(`${FOLDER}/speaker.png`, { var: 'soundBtn', ...CENTRE, ...MIDDLE }),
    picture('img/common/star.png', { var: 'starImg', ...CENTRE, width: 84, height: 84, ...MIDDLE }),
    picture(`${FOLDER}/lid.png`, { var: 'lid', ...CENTRE, ...MIDDLE }),
  );

/**
 * Derived from the `var` names above, so a renamed part shows up as a type error where it is used.
 */
export type Cage = Cell<MembersOf<ReturnType<typeof cage>>>;

/** Heaps of hay in the zoo, and who helps to clear them away. */
export class ZooGameUI extends gameLayout(
  tries(),
  backdrop(`${FOLDER}/bg.jpg`),
  box({ var: 'roleBox', x: 112, y: 640 }),
  box({ var: 'oldmanBox', x: 1190, y: 640 }),
  list({ var: 'gridList', x: 249, y: 190, repeatX: 5, spaceX: 13, spaceY: 10 }, cage()),
) {}
