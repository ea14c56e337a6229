/*
 * Describes the stage of the letter choir: lamps, stairs, parrot, note, the sign with the task and
 * an empty choir box that the game fills with singers. Each var becomes a member that the
 * extending view works with. The note starts hidden and is shown at a call.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';
import { gameBar, winStar } from '../frame/gameBar';

export const FOLDER = 'img/smallgmae/lettersound';

/**
 * The const type parameter keeps the literal name, so that leftBeam and rightBeam are known as
 * members of the view. The beams ignore the mouse, or they would catch taps meant for the letters.
 */
const beam = <const V extends string>(place: V, x: number, rotation: number) =>
  picture(`${FOLDER}/beam.png`, { var: place, x, y: -30, anchorX: 0.5, rotation, mouseEnabled: false });

/**
 * The two beams mirror each other about x 650, 320 to either side, with opposite angles.
 */
export class LetterSoundViewUI extends layout({
  ...box(
    SCREEN,
    backdrop(`${FOLDER}/bg.jpg`),
    picture(`${FOLDER}/stairs.png`, { x: 80, y: 211 }),
    beam('leftBeam', 330, 18),
    beam('rightBeam', 970, -18),
    box({ var: 'choir' }),
    box(
      { var: 'targetSp', x: 650, y: 640 },
      picture(`${FOLDER}/sign.png`, MIDDLE),
      title({ var: 'targetTxt', text: '根据听到的发音，选择正确的字母', size: 32, edge: '#7a4a1d' }),
    ),
    picture(`${FOLDER}/parrot.png`, { var: 'parrotImg', x: 220, y: 700, anchorX: 0.5, anchorY: 1 }),
    picture(`${FOLDER}/note.png`, { var: 'noteImg', ...MIDDLE, visible: false }),
    box(
      { var: 'controlSp', visible: false },
      pillButton({
        var: 'layoutSwitch',
        textVar: 'layoutTxt',
        text: '字母顺序',
        tone: 'blue',
        x: 400,
        y: 640,
      }),
      pillButton({ var: 'caseSwitch', textVar: 'caseTxt', text: '大写字母', tone: 'blue', x: 650, y: 640 }),
      pillButton({ var: 'audioSwitch', textVar: 'audioTxt', text: '字母名字', tone: 'blue', x: 900, y: 640 }),
    ),
    gameBar(box({})),
    winStar(),
  ),
  type: 'Dialog',
}) {}
