import { GameData } from '../../core/GameData';
import { type StudyWord, spokenSymbol } from '../../core/rules/wordPlay/wordSet';
import { type MembersOf, node } from '../../engine/layout/description';
import { button } from '../../kit/buttons';
import { writeInRow } from '../../kit/message';
import { box, MIDDLE } from '../../kit/panels';
import { fitText } from '../../kit/runTime/fitText';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

const WIDEST = 480;
/** Sounds, horn and meaning share a line of the page. */
export const LINE = 580;

const HORN = 56;
const GAP = 20;
const MEANING = 28;
/** A long meaning leaves this much to the sounds. */
const SOUNDS = 200;

/** A word, and below it how it sounds and what it means. Its place is the middle of the word. */
export const wordToRead = (place: { x: number; y: number }) =>
  box(
    { var: 'wordBox', ...place },
    label({ var: 'wordTxt', font: FONT.word, bold: true, size: 60, ...MIDDLE }),
    node(
      'HBox',
      { var: 'soundBox', y: 66, space: GAP, centers: true, ...MIDDLE },
      label({ var: 'speekTxt', font: FONT.word, size: 28, color: COLOR.soft }),
      button('img/wordGame/horn.png', { var: 'playSoundBtn', width: HORN, height: HORN }),
      label({ var: 'chineseTxt', height: 76, bold: true, valign: 'middle', wordWrap: true }),
    ),
  );

export function showWord(
  { wordTxt, speekTxt, chineseTxt }: MembersOf<ReturnType<typeof wordToRead>>,
  word: StudyWord,
) {
  wordTxt.text = word.word;
  fitText(wordTxt, WIDEST);
  speekTxt.text = spokenSymbol(word, GameData.useUS);
  const room = LINE - HORN - 2 * GAP;
  fitText(speekTxt, Math.max(SOUNDS, room - MEANING * word.meaning.length));
  writeInRow(chineseTxt, word.meaning, room - speekTxt.box().width, MEANING);
}
