import { pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../kit/panels';
import { askedWord } from '../frame/askedWord';
import { gameLayout, hearts } from '../frame/gameLayout';

const FOLDER = 'img/smallgmae/dragonEgg';

/** A tall cliff with eggs on its ledges, and the mother of the dragons who waits beside it. */
export class DragonEggGameUI extends gameLayout(
  hearts(),
  backdrop(`${FOLDER}/bg.jpg`),
  box(
    { var: 'moveBox' },
    picture(`${FOLDER}/island.png`, { x: 780, y: 622, ...MIDDLE }),
    box({ var: 'islandBox' }),
    box({ var: 'roleBox' }),
  ),
  picture(`${FOLDER}/nest.png`, { x: 180, y: 626, ...MIDDLE }),
  box({ var: 'dragonBox', x: 120, y: 590 }),
  box({ var: 'sunbox', x: 40, y: 640 }),
  askedWord({ x: 24, y: 96 }),
  pillButton({ var: 'climbBtn', text: '爬上去', x: 1200, y: 640, width: 180, height: 78 }),
) {}
