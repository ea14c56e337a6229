import { Image } from '../../engine/image';
import type { Label } from '../../engine/text/label';

/** Labels are written at twice the size they are shown in. */
const LABEL_SCALE = 0.5;
const MARGIN = 40;

/** The background of a title: as wide as its text and a margin. */
export class AutoSizeImgRunTime extends Image {
  setLabel(label: Label) {
    const shown = label.width * LABEL_SCALE;
    this.width = shown + 2 * MARGIN;
    label.x = (this.width - shown) / 2;
  }
}
