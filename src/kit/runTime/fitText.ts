import { stage } from '../../engine/stage';
import type { Label } from '../../engine/text/label';

/** Writes a label smaller where it would be wider than this, and again when its font arrives. */
export function fitText(text: Label, widest: number) {
  text.scale = 0.5 * Math.min(1, (2 * widest) / text.width);
  stage.on('fonts', fitText, text, text, widest);
}
