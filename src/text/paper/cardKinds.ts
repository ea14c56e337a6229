import type { WordDetail } from '../../core/wordRecords';
import type { DictionaryEntry } from '../../net/protocol/dictionary';
import { tipName } from '../memoryTip';
import { StringUtil } from '../StringUtil';
import type { StyledRun } from '../styledRun';

/** What every sheet shows of a word; `Phonic` is its spelling in parts. */
export interface PrintedWord {
  Word: string;
  Cn: string;
  Phonic?: string;
}

/** A word with all that was found about it. */
export type CardRecord = PrintedWord & Partial<WordDetail> & DictionaryEntry;

type Line = readonly StyledRun[];

const MOST = { transform: 10, phrases: 5, synonyms: 3, words: 5, definitions: 3, homophone: 50 };
const OTHER_MEANINGS = '其他释义';

/** Paper and edge; neighbours differ. */
export const CARD_COLORS = [
  ['#fff8ea', '#ffb347'],
  ['#eff8ff', '#6cc3f5'],
  ['#f3fbec', '#8fd46a'],
  ['#fff2f7', '#f79cc0'],
];
export const QUIET = '#666666';

const main = (str: string): StyledRun => ({ str, color: '#000000' });
const quiet = (str: string): StyledRun => ({ str, color: QUIET });

function example({ Sentences }: CardRecord): Line[] | undefined {
  const sentence = Sentences?.find((each) => each?.En || each?.Cn);
  return sentence ? [[main(sentence.En)], [quiet(sentence.Cn)]] : Sentences && [];
}

/** What the word is made of; only where that isn't known, its tip. */
function memoryAid({ cigenzhuji, Ancillary }: CardRecord): Line[] | undefined {
  if (cigenzhuji?.explain) {
    const { prefix, stem, suffix, explain } = cigenzhuji;
    const parts = Object.entries({ 前缀: prefix, 词根: stem, 后缀: suffix });
    const lines = parts.flatMap(([name, part]) =>
      part?.detail ? [[quiet(`[${name}] ${part.detail} ${part.explain}`)]] : [],
    );
    return [...lines, [main(explain)]];
  }
  // The block itself is called 助记.
  if (Ancillary && Ancillary.length <= MOST.homophone)
    return [[main(tipName(Ancillary) === '谐音' ? `[谐音]${Ancillary}` : Ancillary)]];
}

function forms({ word_transform: forms = [] }: CardRecord): Line[] | undefined {
  if (forms.length)
    return forms.slice(0, MOST.transform).map(({ pos, word }) => [quiet(`${pos}: `), main(word)]);
}

function phrases({ phrase }: CardRecord): Line[] | undefined {
  const all = phrase?.phrases?.flatMap(({ items }) => items ?? []) ?? [];
  if (!all.length) return;
  return all
    .slice(0, MOST.phrases)
    .map(({ enLabel, meanCn }) => [
      ...StringUtil.parseBoldTags(enLabel).map(({ str }) => main(str)),
      quiet(` ${meanCn}`),
    ]);
}

function synonyms({ synonyms: groups = [], Cn }: CardRecord): Line[] | undefined {
  if (!groups.length) return;
  return groups
    .filter(({ cn }) => cn !== OTHER_MEANINGS)
    .slice(0, MOST.synonyms)
    .flatMap(({ cn, word }) => [[quiet(cn || Cn)], [main(word.slice(0, MOST.words).join(', '))]]);
}

function definitions({ english_explan: bySpeech = {} }: CardRecord): Line[] | undefined {
  const all = Object.entries(bySpeech).flatMap(([speech, list]) => list.map((each) => ({ speech, ...each })));
  if (!all.length) return;
  return all
    .slice(0, MOST.definitions)
    .flatMap(({ speech, cn, en }) => [[quiet(`${speech}. ${cn}`)], [main(en)]]);
}

/** All that a card can tell of its word, in this order; `flag` is the server's name for it. */
export const CARD_KINDS = [
  // Beside the word itself.
  { flag: 'hasSymbol', name: '音标', isOn: true, lines: () => undefined },
  { flag: 'hasCn', name: '释义', isOn: true, lines: ({ Cn }: CardRecord): Line[] => [[main(Cn)]] },
  { flag: 'hasExamples', name: '例句', isOn: true, lines: example },
  { flag: 'hasCiGen', name: '助记', isOn: false, lines: memoryAid },
  { flag: 'hasTransform', name: '变形', isOn: false, lines: forms },
  { flag: 'hasPhrase', name: '词组', isOn: false, lines: phrases },
  { flag: 'hasSynonym', name: '近义词', isOn: false, lines: synonyms },
  { flag: 'hasEnglishExplain', name: '英英释义', isOn: false, lines: definitions },
] as const;

type Kind = (typeof CARD_KINDS)[number];

/** One choice for each kind, as the server wants to have it. */
export type Choices<Choice = 0 | 1> = Record<Kind['flag'], Choice>;

export const chooseEach = <Choice>(choice: (kind: Kind) => Choice) =>
  Object.fromEntries(CARD_KINDS.map((kind) => [kind.flag, choice(kind)])) as Choices<Choice>;

/** What the cards of a list show. Other sheets have no such choice. */
export type Shown = Choices<0 | 1 | false>;

/** The blocks of a card below its word, on the screen and on paper. Only the meaning needs no title. */
export const blocksOf = (record: CardRecord, shown: Shown) =>
  CARD_KINDS.flatMap(({ flag, name, lines }) => {
    const found = shown[flag] ? lines(record) : undefined;
    return found ? [{ title: flag === 'hasCn' ? '' : `[${name}]`, lines: found }] : [];
  });
