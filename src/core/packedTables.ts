import { cached, type LoadItem, load } from '../engine/load/load';
import { GameData } from './GameData';
import type { LoadedTables } from './state/LoadedTables';

/** Which file fills which field. */
const FILES = {
  wsData: 'ws',
  SplitData: 'word_split',
  SplitsData: 'words_split',
  SplitColorData: 'split_color',
  myspaceData: 'myspace_conf',
  displayAward: 'display_awards_config',
  coordsData: 'coords',
  monsterNameList: 'mosterName',
  alphabetDataModule: 'alphabet',
  keyboardDataModule: 'keyboard',
  helpData: 'gameHelp',
  gameModesData: 'WordGameModes',
  islandWordNum: 'islandWordNum',
  wordGroupData: 'word_group',
  achConfig: 'AchConfig',
  medalConfig: 'medal',
  sentenceData: 'word_sentence',
  PropInfo: 'prop_info',
  FragGroup: 'frag_group',
  MoChongData: 'mochong',
  CardsData: 'cards',
  randomWord: 'random_word',
  DressConfig: 'dress_up',
  SentenceDigConfig: 'sentence_digging',
  PhonicsColorConfig: 'phonics_color',
  SymbolInfoConfig: 'symbol_info',
  undrawnWords: 'undrawn_words',
  phoincGameData: 'course_game',
} satisfies Partial<Record<keyof LoadedTables, string>>;
/** Lists that the game may change, so the cached ones stay as they came. */
const COPIED = ['coordsData', 'monsterNameList'];

/** Tables with a row for every word. They are large, so the screens that read one ask for it. */
const OF_WORDS = (
  ['wsData', 'SplitData', 'SplitsData', 'SplitColorData', 'wordGroupData', 'randomWord'] as const
).map((field) => `json/${FILES[field]}.json`);

/** What the start has to bring of a set. */
export const atOnce = (set: readonly LoadItem[]): LoadItem[] =>
  set.map((item) => ({ ...item, url: [item.url].flat().filter((url) => !OF_WORDS.includes(url)) }));

/** Takes the tables that the set "login" has brought into the game's state. One that is missing leaves its field empty. */
export function takePackedTables() {
  const tables = Object.entries(FILES).map(([field, file]) => {
    const table = cached(`json/${file}.json`);
    return [field, COPIED.includes(field) && Array.isArray(table) ? [...table] : table];
  });
  Object.assign(GameData, Object.fromEntries(tables));
}

/** Brings a table that a screen can't do without, should it have been lost at the start. */
export async function needTable(field: keyof typeof FILES) {
  if (GameData[field]) return;
  const table = await new Promise((done) => load(`json/${FILES[field]}.json`, { done }));
  if (table) Object.assign(GameData, { [field]: table });
}
