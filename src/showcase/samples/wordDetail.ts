import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import type { WordDetail } from '../../core/wordRecords';
import { load } from '../../engine/load/load';
import { PbServiceManager } from '../../service/PbServiceManager';
import { openScreen } from '../../util/openScreen';
import { openWordDetail } from '../../util/openWordDetail';

const TABLES = {
  PhonicsColorConfig: 'phonics_color',
  SymbolInfoConfig: 'symbol_info',
  SentenceDigConfig: 'sentence_digging',
  helpData: 'gameHelp',
} as const;

/** The hub loads them before any word is opened. */
const loadTables = () =>
  Promise.all(
    Object.entries(TABLES).map(
      ([field, name]) =>
        new Promise<void>((loaded) =>
          load(`json/${name}.json`, {
            done(table) {
              Object.assign(GameData, { [field]: table });
              loaded();
            },
          }),
        ),
    ),
  );

const lookUp = (word: string) =>
  new Promise<WordDetail>((found) => {
    PbServiceManager.mywordService.gameWord(word, (record) => record && found(record));
  });

/** The page of a word, opened on one of its tabs. */
async function open(word: string, tab: number) {
  storage.setItem('spellTabIdx', String(tab));
  const [record] = await Promise.all([lookUp(word), loadTables()]);
  return openScreen('WordDetailsDialog', record);
}

export const samples = {
  /** As a list does it, with a word that nobody knows. */
  async wordUnknown() {
    openWordDetail('abracadabra');
  },
  WordDetailsDialog: () => open('horse', 0),
  wordSplit: () => open('banana', 1),
  wordPhonics: () => open('butterfly', 2),
};
