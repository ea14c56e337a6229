import { GameData } from '../../core/GameData';
import { spokenSymbol } from '../../core/rules/wordPlay/wordSet';
import type { LightWord } from '../../core/wordRecords';
import { ImgUtil } from '../../figures/ImgUtil';
import { fitText } from '../../kit/runTime/fitText';
import { SoundUtil } from '../../sound/SoundUtil';
import { wordVoice } from '../../sound/voicePaths';
import { WORD_ROOM, type WordRow } from './wordRow';

/** The word of a row, its picture, its sounds and its meaning. */
export function drawWord(
  { wordTxt, wordImg, usSymbolTxt, cnTxt }: WordRow,
  { Word, Symbol: symbol, SymbolUs: symbolUs, Cn }: LightWord,
) {
  wordTxt.text = Word;
  wordImg.skin = ImgUtil.getWordImgUrl(Word);
  usSymbolTxt.text = spokenSymbol({ symbol, symbolUs }, GameData.useUS);
  for (const text of [wordTxt, usSymbolTxt]) fitText(text, WORD_ROOM);
  cnTxt.text = Cn;
}

export const sayWord = (word: string) => SoundUtil.playSound(wordVoice(word, GameData.useUS));
