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
  const start = !whole ? '/' : useUS ? '美 /' : '英 /';
  const middle =
    whole || !sounds.length ? [{ text: spoken }] : soundBySound(entry.phonetic_us || spoken, sounds, colored);
  return [{ text: start }, ...middle, { text: '/' }];
}

/** Signs between the sounds, such as stress marks, stay plain. */
function soundBySound(text: string, sounds: readonly LetterSound[], colored: boolean): SymbolText[] {
  const line: SymbolText[] = [];
  const left = sounds.filter(({ symbol }) => symbol);
  for (let at = 0; at < text.length; ) {
    const next = left[0];
    if (next && text.startsWith(next.symbol, at)) {
      line.push({
        text: next.symbol,
        bold: true,
        color: colored ? (next.colorData?.color ?? PLAIN) : PLAIN,
      });
      at += next.symbol.length;
      left.shift();
    } else line.push({ text: text[at++] });
  }
  return line;
}
