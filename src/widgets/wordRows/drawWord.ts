import { GameData } from '../../core/GameData';
import { spokenSymbol } from '../../core/rules/wordPlay/wordSet';
import type { LightWord } from '../../core/wordRecords';
import type { Label } from '../../engine/text/label';
import { writeMessage } from '../../kit/message';
import { fitText } from '../../kit/runTime/fitText';
import { SoundUtil } from '../../sound/SoundUtil';
import { wordVoice } from '../../sound/voicePaths';
import { showWordImage } from './wordImage';
import type { WordRow } from './wordRow';

const GAP = 12;
const MEANING_SIZES = [30, 26, 22];

/** The word of a row, its picture, its sounds and its meaning. */
export function drawWord(
  { wordTxt, usSymbolTxt, cnTxt, maskImg, ...image }: WordRow,
  { Word, Symbol: symbol, SymbolUs: symbolUs, Cn }: LightWord,
) {
  const room = image.imgBox.x - GAP - wordTxt.x;
  wordTxt.text = Word;
  usSymbolTxt.text = spokenSymbol({ symbol, symbolUs }, GameData.useUS);
  // Sounds beside a long word stay large enough to be read.
  fitText(usSymbolTxt, room * 0.42);
  fitText(wordTxt, room - GAP - seenWidth(usSymbolTxt));
  usSymbolTxt.x = wordTxt.x + seenWidth(wordTxt) + GAP;
  const hasImg = showWordImage(image, Word);
  cnTxt.width = 2 * (hasImg ? image.imgBox.x - cnTxt.x - GAP : maskImg.width);
  writeMessage(cnTxt, Cn, MEANING_SIZES);
}

const seenWidth = ({ width, scaleX }: Label) => width * scaleX;

export const sayWord = (word: string) => SoundUtil.playSound(wordVoice(word, GameData.useUS));
