/*
 * Lays out the screen of an older island: sea, island picture, levels, progress, and the bar at
 * the top. Sea, name and progress are only first values, which SmallLevelView replaces with those
 * of its island.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { backButton, pillButton } from '../../../kit/buttons';
import { backdrop, box, picture, SCREEN } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';
import { purseAndHelp } from '../../../kit/topBar';

/**
 * Serves both as the outline of the titles and as the fill of the plate behind the progress.
 */
const edge = '#0b3f6e';

/**
 * The levels are added to mapBox, which stands after the island picture so that they are drawn
 * over it.
 */
export class SmallLevelViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/worldMap/sea1.jpg'),
    picture('', { var: 'islandImg' }),
    box({ var: 'mapBox' }),
    box(
      { x: 650, y: 664 },
      node('Rect', { x: -130, y: -23, width: 260, height: 46, radius: 23, fillColor: edge, alpha: 0.72 }),
      title({ text: '关卡进度', x: -50, size: 27, edge }),
      title({ var: 'progressTxt', text: '01/25', x: 66, size: 27, font: FONT.word, bold: true, edge }),
    ),
    pillButton({
      var: 'demoBtn',
      text: '试玩关',
      tone: 'green',
      x: 1196,
      y: 656,
      width: 160,
      visible: false,
    }),
    box(
      { var: 'topSp', mouseThrough: true },
      box(
        { var: 'top_left' },
        backButton({ x: 52, y: 46 }),
        title({ var: 'nameTxt', text: '魔法森林', x: 102, y: 44, size: 40, anchorX: 0, edge }),
      ),
      purseAndHelp('helpBtn'),
    ),
  ),
) {}
