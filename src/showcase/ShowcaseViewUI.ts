/*
 * Describes the showcase page as a tree of nodes, from which `viewLayout` makes the base class. It
 * holds no behaviour: ShowcaseView fills the parts and listens to them.
 */
import { list, node } from '../engine/layout/description';
import { viewLayout } from '../engine/layout/layout';
import { pillButton } from '../kit/buttons';
import { backdrop, box, creamPanel, picture, SCREEN, SCROLLS } from '../kit/panels';
import { label, title } from '../kit/text';

/**
 * ShowcaseView reaches the parts by their `var` names, so a name changed here must change there
 * too. The box inside the list is the pattern of one row, with `wordTxt` and `cnTxt` found on each
 * cell. Seven rows of 72 with gaps of 8 need 552, more than the 372 of the list.
 */
export class ShowcaseViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/loading/bg.jpg'),
    title({ text: '词屿', size: 72, x: 650, y: 90 }),
    box(
      { x: 60, y: 190, width: 380, height: 420 },
      creamPanel({ width: 380, height: 440 }),
      list(
        {
          var: 'wordList',
          x: 24,
          y: 28,
          width: 332,
          height: 372,
          repeatX: 1,
          spaceY: 8,
          ...SCROLLS,
        },
        box(
          { width: 320, height: 72 },
          picture('img/dialog/list_bg.png', {
            var: 'itembg',
            sizeGrid: '24,24,24,24',
            width: 320,
            height: 72,
          }),
          label({ var: 'wordTxt', x: 24, y: 18, size: 28, font: 'Arial' }),
          label({ var: 'cnTxt', x: 180, y: 22, size: 22, color: '#a8743c' }),
        ),
      ),
    ),
    node('Skeleton', { var: 'pet', x: 700, y: 520, scaleX: 1.6, scaleY: 1.6 }),
    pillButton({ var: 'dialogBtn', text: '打开弹窗', x: 1080, y: 420, width: 240 }),
    pillButton({ var: 'jumpBtn', text: '跳一跳', tone: 'green', x: 1080, y: 510, width: 240 }),
  ),
) {}
