import type { WordDetail } from '../../../core/wordRecords';
import type { DictionaryEntry } from '../../../net/protocol/dictionary';
import { type LetterSound, PLAIN } from './spelling';

/** A piece of the transcription. Sounds of the word are bold. */
interface SymbolText {
  text: string;
  bold?: boolean;
  color?: string;
}

interface Shown {
  word: WordDetail;
  entry?: DictionaryEntry;
  sounds: readonly LetterSound[];
  /** Whole words tell in which accent their transcription is. */
  whole: boolean;
  /** Each sound in the colour of its letters. */
  colored: boolean;
  useUS: boolean;
}

export function symbolLine({ word, entry, sounds, whole, colored, useUS }: Shown): SymbolText[] {
  const own = (useUS && word.SymbolUs) || word.Symbol || '';
  const spoken = (useUS ? entry?.symbolus : entry?.symbol) || own.replace(/[[\]]/g, '');
  if (!entry) return [{ text: spoken }];
  const end = { text: '/' };
  if (whole) return [{ text: useUS ? '美 /' : '英 /' }, { text: spoken }, end];
  if (!sounds.length) return [end, { text: spoken }, end];
  // Letters are taught by their American sounds, also to those who chose British ones.
  const { phonetic_us: taught } = entry;
  const colorOf = (sound: LetterSound) => (colored && sound.colorData?.color) || PLAIN;
  const line = soundBySound(taught || spoken, sounds).map(
    ({ text, sound }): SymbolText => (sound ? { text, bold: true, color: colorOf(sound) } : { text }),
  );
  return [{ text: taught && !useUS ? '美 /' : '/' }, ...line, end];
}

/** Cuts a transcription at its sounds. Signs between them, such as stress marks, belong to none. */
export function soundBySound<Sound extends { symbol: string }>(text: string, sounds: readonly Sound[]) {
  const line: { text: string; sound?: Sound }[] = [];
  const left = sounds.filter(({ symbol }) => symbol);
  for (let at = 0; at < text.length; at += line[line.length - 1].text.length) {
    const isNext = left.length && text.startsWith(left[0].symbol, at);
    line.push(isNext ? { text: left[0].symbol, sound: left.shift() } : { text: text[at] });
  }
  return line;
}
