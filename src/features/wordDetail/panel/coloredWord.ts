import { GameDataController } from '../../../core/controller/GameDataController';
import type { SoundSplit } from '../../../core/state/LoadedTables';
import type { WordDetail } from '../../../core/wordRecords';
import type { Run } from '../../../engine/text/richText';
import { soundBySound } from '../spelling/symbolLine';

const cut = (text: string) => text.split('+');
const colorOf = (type?: string) => GameDataController.getColorForType(type);

/** The spelling parts of a word, their letters in the colours of their sounds. */
export function coloredParts({ Word, Phonic }: Pick<WordDetail, 'Word' | 'Phonic'>, sounds?: SoundSplit) {
  const parts = (Phonic || Word).split('·');
  if (!sounds?.split_spell_en) return parts.map((text): Run[] => [{ text }]);
  const types = cut(sounds.split_type_en);
  const colors = cut(sounds.split_spell_en).flatMap((group, i) => [...group].map(() => colorOf(types[i])));
  let at = 0;
  return parts.map((part) => [...part].map((text): Run => ({ text, color: colors[at++] })));
}

/** The transcription in the accent in which the word is spoken, in the same colours where they are known. */
export function coloredSymbol(word: WordDetail, useUS: boolean, sounds?: SoundSplit): Run[] {
  const accent = useUS ? 'us' : 'en';
  const whole = (useUS ? word.SymbolUs : word.Symbol) || '';
  const symbols = sounds?.[`symbol_spell_${accent}`];
  if (!sounds || !symbols) return [{ text: whole }];
  const types = cut(sounds[`symbol_type_${accent}`]);
  const known = cut(symbols).map((symbol, i) => ({ symbol, color: colorOf(types[i]) }));
  return [
    { text: useUS ? '美' : '英' },
    ...soundBySound(whole, known).map(({ text, sound }) => ({ text, color: sound?.color })),
  ];
}
