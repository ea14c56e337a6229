import { pillButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { askedWord } from '../frame/askedWord';
import { gameLayout, hearts } from '../frame/gameLayout';

const FOLDER = 'img/smallgmae/dragonEgg';

/** Where eggs lie from left to right, and where the player stands at first. */
export const COLUMNS = [530, 780, 1030];
export const FOOT = 560;

/** A tall cliff with eggs on its ledges, and the mother of the dragons who waits beside it. */
export class DragonEggGameUI extends gameLayout(
  hearts(),
  backdrop(`${FOLDER}/bg.jpg`),
  box(
    { var: 'moveBox' },
    ...COLUMNS.map((x) => picture(`${FOLDER}/island.png`, { x, y: FOOT + 62, ...MIDDLE })),
    box({ var: 'islandBox' }),
    box({ var: 'roleBox' }),
  ),
  picture(`${FOLDER}/nest.png`, { x: 180, y: 626, ...MIDDLE }),
  box({ var: 'dragonBox', x: 120, y: 578 }),
  box({ var: 'sunbox', x: 50, y: 600 }),
  askedWord({ x: 24, y: 96 }),
  pillButton({
    var: 'climbBtn',
    text: '爬上去',
    x: 1214,
    y: 640,
    width: 150,
    height: 78,
    playSound: false,
    handFrom: 'above',
  }),
) {}
