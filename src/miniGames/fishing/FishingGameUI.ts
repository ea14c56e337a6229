/*
 * Lays out the sea, the whale with rod, line and hook, the list of baits and the button of the
 * reel. Line and hook are children of the whale and go along when it sails. FishingGame sets only
 * the height of rodLine and the y of hookBox; both start from TIP, so the hook stays at the end of
 * the line.
 */
import { list, node } from '../../engine/layout/description';
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { gameLayout, hearts } from '../frame/gameLayout';

const FOLDER = 'img/smallgmae/fishinggame';
/** Where the line leaves the rod, as seen from the whale. */
export const TIP = { x: 148, y: -120 };

/**
 * One cell of the list. FishingGame fills it through the names baitBtn and lettersTxt. The button
 * sits at 75, 39, the middle of the cell.
 */
const bait = () =>
  box(
    { width: 150, height: 78 },
    button(
      `${FOLDER}/bait.png`,
      { var: 'baitBtn', x: 75, y: 39 },
      label({ var: 'lettersTxt', x: 86, y: 36, size: 36, font: FONT.word, bold: true, ...MIDDLE }),
    ),
  );

/** A whale carries the player over the sea. Baits lie at the left, the reel at the right. */
export class FishingGameUI extends gameLayout(
  hearts(),
  backdrop(`${FOLDER}/bg.jpg`),
  box({ var: 'fishBox' }),
  box(
    { var: 'whale', x: 520, y: 330 },
    node('Rect', { var: 'rodLine', x: TIP.x - 1.5, y: TIP.y, width: 3, height: 100, fillColor: '#ffffff' }),
    box(
      { var: 'hookBox', x: TIP.x },
      picture(`${FOLDER}/hook.png`, { anchorX: 0.5, y: -6 }),
      label({ var: 'baitTxt', y: 31, size: 30, font: FONT.word, bold: true, ...MIDDLE }),
    ),
    box({ var: 'roleBox', x: 20, y: -34 }),
    picture(`${FOLDER}/whale.png`, { ...MIDDLE }),
  ),
  picture(`${FOLDER}/wave.png`, { var: 'wavaFront', x: 650, y: 372, ...MIDDLE, mouseEnabled: false }),
  list({ var: 'baitListSp', x: 24, y: 250, repeatX: 1, spaceY: 6 }, bait()),
  pillButton({
    var: 'putBtn',
    textVar: 'putTxt',
    text: '放线',
    x: 1180,
    y: 620,
    width: 200,
    height: 92,
    size: 40,
  }),
) {}
