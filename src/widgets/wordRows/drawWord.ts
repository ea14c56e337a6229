import { GameData } from '../../core/GameData';
import { spokenSymbol } from '../../core/rules/wordPlay/wordSet';
import type { LightWord } from '../../core/wordRecords';
import { writeMessage } from '../../kit/message';
import { fitText } from '../../kit/runTime/fitText';
import { AudioMgr } from '../../sound/AudioMgr';
import { showWordImage } from './wordImage';
import type { WordRow } from './wordRow';

const GAP = 10;
const SYMBOL_ROOM = 250;
/** A word isn't made smaller than this for its sounds to stand beside it. */
const SMALLEST = 0.8;

/** The word of a row, its picture, its sounds and its meaning. */
export function drawWord(
  { wordTxt, usSymbolTxt, cnTxt, maskImg, ...image }: WordRow,
  { Word, Symbol: symbol, SymbolUs: symbolUs, Cn }: LightWord,
) {
  const room = showWordImage(image, Word) ? image.imgBox.x - GAP - wordTxt.x : maskImg.width;
  wordTxt.text = Word;
  usSymbolTxt.text = spokenSymbol({ symbol, symbolUs }, GameData.useUS);
  fitText(usSymbolTxt, SYMBOL_ROOM);
  const besideSymbol = room - GAP - usSymbolTxt.box().width;
  const isLong = (wordTxt.width / 2) * SMALLEST > besideSymbol;
  fitText(wordTxt, isLong ? room : besideSymbol);
  cnTxt.width = 2 * (isLong ? besideSymbol : room);
  writeMessage(cnTxt, Cn);
  // The sounds of a long word stand beside its meaning.
  usSymbolTxt.x = GAP + (isLong ? cnTxt.x + cnTxt.textWidth / 2 : wordTxt.x + wordTxt.box().width);
  usSymbolTxt.y = isLong ? cnTxt.y + cnTxt.height / 4 : wordTxt.y + 3;
}

export const sayWord = (word: string) => AudioMgr.playRemoteWord(word);
