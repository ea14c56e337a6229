import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, SCREEN } from '../../../kit/panels';
import { wayBack } from '../../../kit/topBar';

/** Two courses side by side. */
export class NewSpellViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    button('img/newSpell/基础音标弹出.png', { var: 'baseBtn', x: 410, y: 366 }),
    button('img/newSpell/自然拼读弹出.png', { var: 'spellBtn', x: 890, y: 366 }),
    box({ var: 'topsp' }, wayBack('课程选择')),
  ),
) {}
