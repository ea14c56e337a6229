/*
 * Lays out a house whose six windows are cells of one list, all built from the same cell
 * description. The cell's named parts also give the Window type, so a renamed part changes what
 * code that fills the list can reach.
 */
import { list, type MembersOf } from '../../../engine/layout/description';
import type { Cell } from '../../../engine/list/list';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { gameLayout, taskSign, tries } from '../frame/gameLayout';

const FOLDER = 'img/smallgmae/matchgame';
const WIDTH = 210;

/** The shutters hang at the sides of a window: they turn about their outer edge. */
const shutter = <const V extends string>(place: V, x: number, anchorX: number) =>
  picture(`${FOLDER}/shutter.png`, { var: place, x, y: 100, anchorX, anchorY: 0.5 });

/**
 * Later parts lie over earlier ones, so the closed shutters cover the friend and the word. The
 * right shutter hangs at 210 - 18 = 192.
 */
const windowCell = () =>
  box(
    { width: WIDTH, height: 220 },
    picture(`${FOLDER}/room.png`, { x: 15, y: 10 }),
    picture('', {
      var: 'monsterImg',
      x: WIDTH / 2,
      y: 104,
      width: 136,
      height: 136,
      ...MIDDLE,
      visible: false,
    }),
    box(
      { var: 'wordbg', x: WIDTH / 2, y: 158 },
      picture(`${FOLDER}/plate.png`, MIDDLE),
      label({ var: 'wordTxt', font: FONT.word, bold: true, size: 38, ...MIDDLE }),
      picture(`${FOLDER}/speaker.png`, { var: 'soundBtn', ...MIDDLE }),
    ),
    picture(`${FOLDER}/frame.png`, {}),
    shutter('leftWin', 18, 0),
    shutter('rightWin', WIDTH - 18, 1),
    picture(`${FOLDER}/flowers.png`, { var: 'lockImg', x: WIDTH / 2, y: 204, ...MIDDLE, visible: false }),
  );

/**
 * Three cells of 210 and two gaps of 150 make 930, so a list that starts at 185 is centred on 185
 * + 465 = 650, the x of the house.
 */
export class MatchGameViewUI extends gameLayout(
  tries(),
  backdrop(`${FOLDER}/bg.jpg`),
  picture(`${FOLDER}/house.png`, { x: 650, y: 702, anchorX: 0.5, anchorY: 1 }),
  list({ var: 'winList', x: 185, y: 204, repeatX: 3, repeatY: 2, spaceX: 150, spaceY: 14 }, windowCell()),
  taskSign(FOLDER, { x: 650, y: 130 }, 30),
) {}

/** A window of the house. */
export type Window = Cell<MembersOf<ReturnType<typeof windowCell>>>;
