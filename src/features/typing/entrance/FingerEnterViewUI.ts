/*
 * The layout behind the entrance: the scene with the chest, the giant and his pieces, and below it
 * the panel with gems and medal. Later children are drawn over earlier ones, so the chest starts
 * behind the body, and pieces 3 and 4 lie in front of it. Pieces have no position here; the view
 * places them.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { speechBubble } from '../../../kit/speech';
import { title } from '../../../kit/text';
import { purseAndHelp, wayBack } from '../../../kit/topBar';
import { pieceSkin } from './pieceSkin';

const FOLDER = 'img/fingerTrainLevel';

/**
 * The type parameter keeps the literal name, so that the view gets a typed field such as part1.
 * Pieces ignore the mouse because they overlap the giant, who is the button.
 */
const piece = <const V extends string>(place: V, nr: number) =>
  picture(pieceSkin(nr, false), { var: place, ...MIDDLE, mouseEnabled: false });

const AIM = { width: 500, height: 104 };
/** The medal has its place between the gems of both halves. */
const GEM_AT = [44, 108, 172, 328, 392, 456];

/**
 * A gem has a name instead of a var, and the view looks it up by that. Number 4 stands at
 * GEM_AT[3] = 328, and is grey until its part is passed.
 */
const gem = (nr: number) =>
  picture(`${FOLDER}/gem${nr}.png`, { name: `gem${nr}`, x: GEM_AT[nr - 1], y: 72, ...MIDDLE, gray: true });

/** A giant of stone lies in pieces before a cave of treasures. */
export class FingerEnterViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop(`${FOLDER}/bg.jpg`),
    button(`${FOLDER}/chest.png`, { var: 'rewardBox', x: 758, y: 424 }),
    piece('part1', 1),
    piece('part2', 2),
    piece('part5', 5),
    piece('part6', 6),
    button(`${FOLDER}/body.png`, { var: 'enterBtn', x: 600, y: 350 }),
    piece('part3', 3),
    piece('part4', 4),
    // At the corner of the keyboard on the giant, which stays in sight.
    box({ var: 'handBox', x: 656, y: 446 }),
    box(
      { var: 'talkBox', x: 714, y: 100, mouseEnabled: false },
      speechBubble({ textVar: 'talkTxt', width: 400, height: 120 }),
    ),
    box(
      { var: 'gemBox', x: 650, y: 590, width: AIM.width, height: AIM.height, anchorX: 0.5 },
      node('Rect', { ...AIM, radius: 34, fillColor: '#0a2540', alpha: 0.6 }),
      title({ text: '帮助凯夫收集四肢 获取最终奖励', x: AIM.width / 2, y: 24, size: 29, edge: '#0a3a5e' }),
      ...[1, 2, 3, 4, 5, 6].map(gem),
      picture(`${FOLDER}/medal.png`, { var: 'medalIcon', x: AIM.width / 2, y: 72, ...MIDDLE, gray: true }),
    ),
    box({ var: 'topsp' }, wayBack(courseNames.typing, undefined, 260), purseAndHelp('helpBtn')),
  ),
) {}
