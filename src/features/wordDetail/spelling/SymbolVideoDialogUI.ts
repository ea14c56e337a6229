import { layout } from '../../../engine/layout/layout';
import { box, dialogPanel } from '../../../kit/panels';

/** Room for a film of the usual shape. */
export class SymbolVideoDialogUI extends layout(
  dialogPanel(
    { title: '', titleVar: 'titleTxt', width: 900, height: 584, foot: 30 },
    box({ var: 'videoSp', x: 40, y: 76, width: 820, height: 461 }),
  ),
) {}
