import { GameData } from '../../core/GameData';
import { spokenSymbol } from '../../core/rules/wordPlay/wordSet';
import type { LightWord } from '../../core/wordRecords';
import { writeMessage } from '../../kit/message';
import { fitText } from '../../kit/runTime/fitText';
import { SoundUtil } from '../../sound/SoundUtil';
import { wordVoice } from '../../sound/voicePaths';
import { showWordImage } from './wordImage';
import { WORD_ROOM, type WordRow } from './wordRow';

const GAP = 12;
const MEANING_SIZES = [27, 22];

/** The word of a row, its picture, its sounds and its meaning. */
export function drawWord(
  { wordTxt, usSymbolTxt, cnTxt, maskImg, ...image }: WordRow,
  { Word, Symbol: symbol, SymbolUs: symbolUs, Cn }: LightWord,
) {
  wordTxt.text = Word;
  usSymbolTxt.text = spokenSymbol({ symbol, symbolUs }, GameData.useUS);
  for (const text of [wordTxt, usSymbolTxt]) fitText(text, WORD_ROOM);
  const hasImg = showWordImage(image, Word);
  cnTxt.width = 2 * (hasImg ? image.imgBox.x - cnTxt.x - GAP : maskImg.width);
  writeMessage(cnTxt, Cn, MEANING_SIZES);
}

export const sayWord = (word: string) => SoundUtil.playSound(wordVoice(word, GameData.useUS));
