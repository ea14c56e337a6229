import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { speechBubble } from '../../../kit/speech';
import { title } from '../../../kit/text';
import { purseAndHelp, wayBack } from '../../../kit/topBar';

const FOLDER = 'img/fingerTrainLevel';

const piece = <const V extends string>(place: V, nr: number) =>
  picture(`${FOLDER}/part${nr}.png`, { var: place, ...MIDDLE, mouseEnabled: false });

/** The place of the medal between the gems of both halves. */
const MEDAL = 64;

const gem = (nr: number) =>
  picture('img/common/钻石.png', {
    name: `gem${nr}`,
    x: 46 + 62 * (nr - 1) + (nr > 3 ? MEDAL : 0),
    y: 32,
    width: 50,
    height: 50,
    ...MIDDLE,
    gray: true,
  });

/** A giant of stone lies in pieces before a cave of treasures. */
export class FingerEnterViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop(`${FOLDER}/bg.jpg`),
    button(`${FOLDER}/chest.png`, { var: 'rewardBox', x: 880, y: 400 }),
    piece('part1', 1),
    piece('part2', 2),
    piece('part5', 5),
    piece('part6', 6),
    button(`${FOLDER}/body.png`, { var: 'enterBtn', x: 650, y: 356 }),
    piece('part3', 3),
    piece('part4', 4),
    // At the corner of the keyboard on the giant, which stays in sight.
    box({ var: 'handBox', x: 702, y: 446 }),
    box(
      { var: 'talkBox', x: 770, y: 110, mouseEnabled: false },
      speechBubble({ textVar: 'talkTxt', width: 400, height: 120 }),
    ),
    box(
      { var: 'gemBox', x: 449 - MEDAL / 2, y: 622 },
      node('Rect', { width: 402 + MEDAL, height: 64, radius: 32, fillColor: '#0a2540', alpha: 0.45 }),
      ...[1, 2, 3, 4, 5, 6].map(gem),
      picture(`${FOLDER}/medal.png`, { var: 'medalIcon', x: 201 + MEDAL / 2, y: 31, ...MIDDLE, gray: true }),
    ),
    title({ var: 'aimTxt', text: '帮助凯夫收集四肢 获取最终奖励', x: 650, y: 604, size: 22 }),
    box({ var: 'topsp' }, wayBack('指法训练', undefined, 260), purseAndHelp('helpBtn')),
  ),
) {}
