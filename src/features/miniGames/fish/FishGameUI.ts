/*
 * Lays out the fish game in layers, with empty boxes for ropes, player, whale and fish that
 * FishGame fills while it runs.
 */
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { gameLayout, hearts } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/fishgame';

/**
 * Later entries are drawn over earlier ones: the sea follows the whale's box, so the whale rises
 * from behind it and dives back.
 */
export class FishGameUI extends gameLayout(
  hearts(),
  backdrop(`${FOLDER}/bg.jpg`),
  picture(`${FOLDER}/guest.png`, { var: 'guestImg', ...MIDDLE }),
  picture(`${FOLDER}/ice.png`, { x: -190, y: 470 }),
  box({ var: 'ropeBox' }),
  picture(`${FOLDER}/stand.png`, { x: 110, y: -15, scaleX: 1.06 }),
  box({ var: 'roleBox' }),
  // The words that are still to be chosen stay in sight when the whale leaps.
  box({ var: 'jyAniBox' }),
  box({ var: 'fishBox' }),
  picture(`${FOLDER}/cut.png`, { var: 'cutImg', ...MIDDLE, visible: false }),
  picture(`${FOLDER}/sea.png`, { var: 'seaImg', x: -250, y: 552 }),
  pillButton({ var: 'reSoundBtn', text: '重听一遍', tone: 'blue', x: 650, y: 652 }),
) {}
