import { layout } from '../../../engine/layout/layout';
import { box, SCREEN } from '../../../kit/panels';

/** Where the word page stands: beside the monster, or over it with both of its pages. */
export const PAGE_AT = { beside: 550, over: 16 };

export class WordStudyModeDialogUI extends layout(
  box(SCREEN, box({ var: 'plBg' }), box({ var: 'mainBox', x: PAGE_AT.beside, y: 50 })),
) {}
