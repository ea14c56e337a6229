/*
 * A larger font size stands for a font that arrives late and is wider; the fonts event has to make
 * the text fit its 100 again.
 */
import { expect, it } from 'vitest';
import { stage } from '../../src/engine/stage';
import { Label } from '../../src/engine/text/label';
import { fitText } from '../../src/kit/runTime/fitText';

it('still fits when the font arrives in which it is wider', () => {
  const text = Object.assign(new Label(), { text: 'take for granted', fontSize: 40 });
  fitText(text, 100);
  text.fontSize = 60;
  stage.emit('fonts');
  expect(text.width * text.scaleX).toBeCloseTo(100);
});
