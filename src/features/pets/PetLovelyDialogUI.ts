/*
 * Describes the picnic screen as a tree of nodes, from which `layout` makes the base class; nodes
 * with a `var` are reached by that name from outside. The box inside `foodList` is the pattern for
 * its cells, so its names belong to a cell and not to the screen. Positions count from the parent:
 * the mask, the pointer and the texts of the bar all start from the group at 331, 626. `FULL` ties
 * the bar together and is exported, so code that moves the mask or `posFlag` can reckon with the
 * same length.
 */
import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { title } from '../../kit/text';
import { purseAndHelp, wayBack } from '../../kit/topBar';

/**
 * Side of a square food tile, used for the cell and its background alike. The icon's x of 53 is
 * half of it, and is written out by hand, so it has to be changed along with this number.
 */
const FOOD = 106;
/** The bar of closeness when it is full. */
export const FULL = 538;

/** The pet at its picnic: what it can eat, and how close it is to the player. */
export class PetLovelyDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/petInfo/petLovelyBg.jpg'),
    picture('img/petInfo/blanket.png', { x: 280, y: 444 }),
    list(
      { var: 'foodList', x: 40, y: 98, repeatX: 1, spaceY: 10 },
      box(
        { width: FOOD, height: FOOD, mouseEnabled: true },
        picture('img/common/itemBg1.png', { var: 'bg', width: FOOD, height: FOOD }),
        picture('', { var: 'foodIcon', x: 53, y: 47, width: 74, height: 74, ...MIDDLE }),
        title({ var: 'countTxt', x: 78, y: 86, size: 26, edge: '#8a4f1d' }),
        picture('img/common/add.png', { var: 'addIcon', x: 24, y: 82, width: 34, height: 34, ...MIDDLE }),
      ),
    ),
    box({ var: 'petBox', x: 600, y: 528 }),
    node('Animation', {
      var: 'levelUpAni',
      x: 600,
      y: 420,
      width: 420,
      height: 420,
      ...MIDDLE,
      visible: false,
      mouseEnabled: false,
    }),
    creamPanel(
      { x: 974, y: 168, width: 286, height: 330 },
      picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', x: 18, y: 18, width: 250, height: 284 }),
      picture('img/petInfo/laurel.png', { x: 143, y: 136, ...MIDDLE }),
      picture('', { var: 'medalIcon', x: 143, y: 118, width: 130, height: 130, ...MIDDLE }),
      title({ var: 'medalNameTxt', x: 143, y: 266, size: 31 }),
    ),
    box(
      { x: 331, y: 626 },
      progressBar({ maskVar: 'expMask', width: FULL + 1, height: 30, fill: '#ff6f95', track: '#fffaf0' }),
      title({ var: 'totalExp', x: FULL + 44, y: 14, size: 26, edge: '#a83a5f' }),
      picture('img/petInfo/heart.png', { x: -38, y: 15, ...MIDDLE }),
      box(
        { var: 'posFlag', y: -24 },
        picture('img/petInfo/pointer.png', MIDDLE),
        title({ var: 'expTxt', y: -6, size: 22, edge: '#a83a5f' }),
      ),
      title({ var: 'levelTxt', x: FULL / 2, y: 50, size: 28, edge: '#a83a5f' }),
    ),
    box({ var: 'topsp' }, wayBack('亲密度', undefined, 300), purseAndHelp('helpBtn')),
  ),
) {}
