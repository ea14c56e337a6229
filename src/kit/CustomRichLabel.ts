import { assign } from '../engine/assign';
import { Label } from '../engine/text/label';
import type { Font } from '../engine/text/measure';
import { CustomRichLabelUI } from './CustomRichLabelUI';

/** A piece of the line in a look of its own. */
export interface Run {
  str: string;
  color: string;
  bold: boolean;
}

/** One line of text in several colours, as wide as its text. */
export class CustomRichLabel extends CustomRichLabelUI {
  constructor(runs: readonly Run[], font: Font, fontSize: number, stroke = 0, fontScale = 1) {
    super();
    for (const { str, color, bold } of runs) {
      const label = this.hBox.addChild(new Label());
      // An outline would only make black letters fat.
      const outline = color === '#000000' ? 0 : stroke;
      assign(label, { text: str, font, fontSize, color, bold, stroke: outline, scale: fontScale });
    }
  }
}
