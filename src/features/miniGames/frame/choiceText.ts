import type { MembersOf } from '../../../engine/layout/description';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { fitText } from '../../../kit/runTime/fitText';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

/** The content of one of three choices: a text, or a horn that says that a tap lets one hear it. */
export const choiceText = (at: { x?: number; y: number }, strokeColor: string) =>
  box(
    at,
    label({
      var: 'wordTxt',
      size: 48,
      font: FONT.word,
      bold: true,
      color: '#ffffff',
      stroke: 7,
      strokeColor,
      ...MIDDLE,
    }),
    picture('img/wordGame/horn.png', { var: 'hornImg', ...MIDDLE }),
  );

export function showChoice(
  { wordTxt, hornImg }: MembersOf<ReturnType<typeof choiceText>>,
  word: string,
  isHeard: boolean,
  widest = 110,
) {
  wordTxt.text = isHeard ? '' : word;
  fitText(wordTxt, widest);
  hornImg.visible = isHeard;
}
