/*
 * Places the keys of the letters on the left and a panel with tabs, progress, film and speaking
 * part on the right. SpellLeveView fills the named parts and swaps `readSp` for `writeTxt`, which
 * share the space below the film. The list comes after the panel so that it is drawn on top.
 */
import { list } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { tab } from '../../../kit/tabs';
import { label, title } from '../../../kit/text';
import { purseCorner, wayBack } from '../../../kit/topBar';
import { SPEAKING, speakingPanel } from '../speakingParts';

/**
 * Four keys with gaps of 6 take 4 * 138 + 3 * 6 = 570, so from x 22 they end at 592, 16 short of
 * the panel.
 */
const KEY = { width: 138, height: 76 };
const PANEL = { x: 608, y: 92, width: 676, height: 596 };
/**
 * Centred in the panel at x (676 - 600) / 2 = 38. It ends at y 78 + 306 = 384, 10 above the
 * speaking part.
 */
const FILM = { width: 600, height: 306 };

/** The letters as keys; beside them how the chosen one is said or written. */
export class SpellLeveViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    creamPanel(
      PANEL,
      tab({ var: 'letterTab', text: '字母发音', x: 41, y: 13 }),
      tab({ var: 'writeTab', text: '书写指导', x: 241, y: 13 }),
      label({
        var: 'yRateTxt',
        text: '进度：0%',
        x: 546,
        y: 44,
        ...MIDDLE,
        size: 28,
        font: FONT.title,
        color: COLOR.dark,
      }),
      box({ var: 'videoSp', x: (PANEL.width - FILM.width) / 2, y: 78, ...FILM }),
      speakingPanel({ x: (PANEL.width - SPEAKING.width) / 2, y: 394 }),
      label({
        var: 'writeTxt',
        x: PANEL.width / 2,
        y: 490,
        ...MIDDLE,
        visible: false,
        size: 120,
        font: FONT.word,
        bold: true,
        color: '#c10a07',
      }),
    ),
    // The hand reaches out of the last column over the panel.
    list(
      { var: 'letterList', x: 22, y: 96, repeatX: 4, spaceX: 6, spaceY: 8 },
      box(
        KEY,
        picture('img/newSpell/音标键.png', { var: 'itembg', sizeGrid: '24,24,30,24', ...KEY }),
        title({ var: 'itemTxt', x: KEY.width / 2, y: 34, size: 29, font: FONT.word, bold: true }),
      ),
    ),
    box({ var: 'topsp' }, wayBack('预备级'), purseCorner),
  ),
) {}
