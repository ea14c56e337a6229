import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { closeButton, pillButton } from '../../kit/buttons';
import { BACKDROP, backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';

/** A clearing in the wood where one pet becomes another. */
export class PetLvupDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/petInfo/bg.jpg'),
    picture('img/petInfo/stone.png', { x: 385, y: 508 }),
    box(
      { var: 'night', alpha: 0 },
      picture('img/petInfo/night.jpg', { var: 'dark', ...BACKDROP }),
      picture('img/petInfo/stoneNight.png', { x: 385, y: 508 }),
    ),
    box({ var: 'aniBox', x: 650, y: 568 }),
    node('Rect', { var: 'flash', ...BACKDROP, fillColor: '#ffffff', alpha: 0, mouseEnabled: false }),
    box(
      { var: 'nameBox', x: 650, y: 122, visible: false, mouseEnabled: false },
      title({ text: '进化成功', y: -66, size: 34 }),
      picture('img/dialog/title_orange.png', { width: 460, height: 92, ...MIDDLE }),
      title({ var: 'nameTxt', y: -7, size: 52 }),
    ),
    pillButton({
      var: 'goOnBtn',
      text: '太棒了',
      x: 650,
      y: 656,
      width: 230,
      height: 74,
      size: 36,
      visible: false,
    }),
    box({ var: 'topsp' }, box({ var: 'top_right' }, closeButton({ x: -59, y: 48 }))),
  ),
) {}
