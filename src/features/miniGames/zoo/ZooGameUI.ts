import { assign } from '../../../engine/assign';
import { list, type MembersOf } from '../../../engine/layout/description';
import type { Cell, List } from '../../../engine/list/list';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { gameLayout, tries } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/zoo';
const [WIDTH, HEIGHT] = [150, 138];
const SPACE = 8;
const MOST = 5;
const MEADOW = { x: 650, y: 462 };
/** Two rows of heaps may be larger than three. */
const LARGE = 1.1;
/** Where the hay lies in its cage. */
export const LID = { x: WIDTH / 2, y: HEIGHT / 2 };

const cage = () =>
  box(
    { width: WIDTH, height: HEIGHT },
    box(
      { var: 'card', ...LID },
      picture(`${FOLDER}/card.png`, MIDDLE),
      label({ var: 'wordTxt', size: 44, font: FONT.word, bold: true, ...MIDDLE }),
      picture(`${FOLDER}/speaker.png`, { var: 'soundBtn', ...MIDDLE }),
      picture('img/common/star.png', { var: 'starImg', width: 84, height: 84, ...MIDDLE }),
    ),
    picture('', { var: 'animalImg', ...LID, ...MIDDLE, visible: false }),
    picture(`${FOLDER}/lid.png`, { var: 'lid', ...LID, ...MIDDLE }),
  );

type Parts = MembersOf<ReturnType<typeof cage>>;
export type Cage = Cell<Parts>;

/** Shows the cages in even rows in the middle of the meadow, the last row too. */
export function layCages<Item>(cages: List<Parts>, items: Item[], draw: (cage: Cage, item: Item) => void) {
  const rows = Math.ceil(items.length / MOST);
  const columns = Math.ceil(items.length / rows);
  cages.repeatX = columns;
  cages.show(items, draw);
  const scale = rows > 2 ? 1 : LARGE;
  const [x, y] = [MEADOW.x - (cages.width * scale) / 2, MEADOW.y - (cages.height * scale) / 2];
  assign(cages, { scale, x, y });
  const missing = rows * columns - items.length;
  for (const cell of cages.shownCells.slice((rows - 1) * columns)) cell.x += (missing * (WIDTH + SPACE)) / 2;
}

/** Wide enough for any stage. */
const fence = () =>
  Array.from({ length: 20 }, (_, i) => picture(`${FOLDER}/fence.png`, { x: 100 * i - 314, y: 150 }));

/** Heaps of hay in the zoo, and the helper who clears them away. */
export class ZooGameUI extends gameLayout(
  tries(),
  backdrop(`${FOLDER}/bg.jpg`),
  picture(`${FOLDER}/zebra.png`, { x: 112, y: 164, ...MIDDLE }),
  picture(`${FOLDER}/hippo.png`, { x: 1190, y: 160, ...MIDDLE }),
  box({ var: 'herdBox' }),
  box({}, ...fence()),
  box({ var: 'roleBox', x: 112, y: 640 }),
  box({ var: 'oldmanBox', x: 1160, y: 640 }),
  list({ var: 'gridList', spaceX: SPACE, spaceY: SPACE }, cage()),
) {}
