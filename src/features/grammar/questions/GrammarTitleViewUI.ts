/*
 * Describes the screen of a timed set: the lamps and the pet's place at the left, the scrolling
 * questions beside them, and title, clock and help on top. GrammarTitleView fills the named parts
 * and passes itself to its QuestionSheet, which works on the members of the question panel.
 */
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { lampTrack } from './lampTrack';
import { questionPanel } from './questionPanel';

/** Of a card in the timed set. */
export const WIDE = 1000;

export class GrammarTitleViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/place1.png'),
    lampTrack({ x: 50, y: 160 }, 0.6),
    box({ var: 'petBox', x: 122, y: 600 }),
    questionPanel(256, WIDE),
    box(
      { var: 'topsp' },
      wayBack('语法训练', 'title', 620),
      box(
        { var: 'top_right' },
        picture('img/grammarTrain/timeBg.png', { x: -190, y: 42, ...MIDDLE }),
        title({ var: 'timeTxt', x: -172, y: 44, size: 30 }),
        button('img/common/问题.png', { var: 'helpBtn', x: -52, y: 42 }),
      ),
    ),
  ),
) {}
