import { GameData } from '../../core/GameData';
import { type StudyWord, spokenSymbol } from '../../core/rules/wordPlay/wordSet';
import { type MembersOf, node } from '../../engine/layout/description';
import { button } from '../../kit/buttons';
import { box, MIDDLE } from '../../kit/panels';
import { fitText } from '../../kit/runTime/fitText';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

const WIDEST = 480;

/** A word, and below it how it sounds and what it means. Its place is the middle of the word. */
export const wordToRead = (place: { x: number; y: number }) =>
  box(
    { var: 'wordBox', ...place },
    label({ var: 'wordTxt', font: FONT.word, bold: true, size: 60, ...MIDDLE }),
    node(
      'HBox',
      { var: 'soundBox', y: 62, space: 20, centers: true, ...MIDDLE },
      label({ var: 'speekTxt', font: FONT.word, size: 28, color: COLOR.soft }),
      button('img/wordGame/horn.png', { var: 'playSoundBtn', width: 56, height: 56 }),
      label({ var: 'chineseTxt', size: 28, bold: true }),
    ),
  );

export function showWord(
  { wordTxt, speekTxt, chineseTxt }: MembersOf<ReturnType<typeof wordToRead>>,
  word: StudyWord,
) {
  wordTxt.text = word.word;
  fitText(wordTxt, WIDEST);
  speekTxt.text = spokenSymbol(word, GameData.useUS);
  chineseTxt.text = word.meaning;
}
