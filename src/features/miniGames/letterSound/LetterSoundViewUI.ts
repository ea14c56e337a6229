/*
 * Lays out the stage of the choir, with two lamps, a parrot and a row of switches. The singers are
 * added to choir at run time. The note and the switches begin hidden: the calls show the note, the
 * free play shows the switches.
 */
import { switchButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { gameLayout, taskSign } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/lettersound';

/**
 * The const type parameter keeps the name literal, so that leftBeam and rightBeam are known to the
 * type of the view.
 */
const beam = <const V extends string>(place: V, x: number, rotation: number) =>
  picture(`${FOLDER}/beam.png`, { var: place, x, y: -30, anchorX: 0.5, rotation, mouseEnabled: false });

export class LetterSoundViewUI extends gameLayout(
  box({}),
  backdrop(`${FOLDER}/bg.jpg`),
  picture(`${FOLDER}/stairs.png`, { x: 80, y: 211 }),
  beam('leftBeam', 330, 18),
  beam('rightBeam', 970, -18),
  box({ var: 'choir' }),
  taskSign(FOLDER, { x: 650, y: 640 }, 32, '根据听到的发音，选择正确的字母'),
  picture(`${FOLDER}/parrot.png`, { var: 'parrotImg', x: 220, y: 700, anchorX: 0.5, anchorY: 1 }),
  picture(`${FOLDER}/note.png`, { var: 'noteImg', ...MIDDLE, visible: false }),
  box(
    { var: 'controlSp', visible: false },
    switchButton({ var: 'layoutSwitch', textVar: 'layoutTxt', text: '字母顺序', x: 400, y: 640 }),
    switchButton({ var: 'caseSwitch', textVar: 'caseTxt', text: '大写字母', x: 650, y: 640 }),
    switchButton({ var: 'audioSwitch', textVar: 'audioTxt', text: '字母名字', x: 900, y: 640 }),
  ),
) {}
