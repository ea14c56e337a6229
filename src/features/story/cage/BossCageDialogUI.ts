import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, picture, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { purseCorner, wayBack } from '../../../kit/topBar';

/** Frames of a card: its gift is there to be had or claimed, or still to be earned. */
export const FRAME = { earned: 'img/mainview/UI1.png', waiting: 'img/mainview/UI2.png' };

const CARD = { width: 260, height: 190 };

/** A card that plays an act of the story; its name is the number of the act. */
const card = <const V extends string>(name: V, act: number, x: number, text: string) =>
  button(
    FRAME.waiting,
    { var: name, name: `${act}`, x, y: 590, ...CARD },
    picture(`img/mainview/simg${act}.png`, { x: 14, y: 12, width: 232, height: 156 }),
    picture('img/common/playicon.png', { x: 40, y: 38, width: 56, height: 56, anchorX: 0.5, anchorY: 0.5 }),
    node('Rect', { x: 20, y: 127, width: 220, height: 36, radius: 18, fillColor: '#1d1038', alpha: 0.72 }),
    title({ text, x: 130, y: 145, size: 26 }),
  );

const gift = <const V extends string>(name: V, act: number, x: number) =>
  button('img/common/spellBox.png', {
    var: name,
    name: `${act}`,
    x: x + 112,
    y: 508,
    width: 96,
    height: 96,
    visible: false,
  });

const X = [330, 650, 970];

export class BossCageDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/bg/wordGame/bg7.jpg'),
    box({ var: 'storyAniBox', x: 650, y: 306, scaleX: 0.78, scaleY: 0.78 }),
    card('aniplay1', 1, X[0], '《霸道的大魔王》'),
    card('aniplay2', 2, X[1], '《老村长的出现》'),
    card('aniplay3', 3, X[2], '《人物选择动画》'),
    gift('ani2Gift', 2, X[1]),
    gift('ani3Gift', 3, X[2]),
    box({ var: 'topSp' }, wayBack('大魔王的牢笼'), purseCorner),
  ),
) {}
