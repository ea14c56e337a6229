import { layout } from '../../engine/layout/layout';
import { box, SCREEN } from '../../kit/panels';

/** The word page fills the dialog. */
export class WordDetailsDialogUI extends layout(box(SCREEN)) {}
