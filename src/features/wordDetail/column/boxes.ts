/*
 * Decides which box, if any, is built for a kind of knowledge about a word. `makeBox` looks the
 * kind up in a table, whose entries pair a box class with a function that finds its data. Most
 * data comes from the dictionary entry, but sentences and the tip come from the word record. When
 * nothing is found, or only something empty, the result is undefined and `ContentColumn` goes on
 * to the next kind.
 */
import { SortType } from '../../../core/tables/SortType';
import type { WordDetail } from '../../../core/wordRecords';
import type { DictionaryEntry, WordsByMeaning } from '../../../net/protocol/dictionary';
import type { DetailBox } from '../boxes/DetailBox';
import {
  DetailMeaningBox,
  FanyiWordBox,
  SimilarWordBox,
  XingjinWordBox,
  YingyingMeanBox,
} from '../boxes/meanings';
import { DerivativeTreeBox, WordRootBox, XieyinZhujiBox, ZhujiBox } from '../boxes/memoryAids';
import { DeformationBox, PhraseBox, SentenceBox } from '../boxes/usage';

export type ContentBox = DetailBox<unknown>;
/**
 * Undefined means that there is nothing to show. `ContentColumn` then keeps its background index
 * for the next box, so the cycle of backgrounds has no gap.
 */
type Make = (word: WordDetail, entry: DictionaryEntry, bgIdx: number) => ContentBox | undefined;

/** Empty texts, lists and maps are nothing to show. */
const has = (content: unknown) =>
  !!content && (typeof content !== 'object' || Object.keys(content).length > 0);

/**
 * Ties a box class to its finder through `Data`, so that the finder must return what the
 * constructor takes. Because emptiness is checked here, the constructors can count on content,
 * such as a first family or a first tree.
 */
const kind =
  <Data>(
    Box: new (data: Data, bgIdx: number) => ContentBox,
    find: (entry: DictionaryEntry, word: WordDetail) => Data | undefined,
  ): Make =>
  (word, entry, bgIdx) => {
    // `has` returns a plain boolean and doesn't narrow the type, hence the cast below.
    const data = find(entry, word);
    return has(data) ? new Box(data as Data, bgIdx) : undefined;
  };

/** Each kind of box with what it shows, from the dictionary or from the word itself. */
const KINDS: Record<number, Make> = {
  [SortType.Zhuji]: kind(ZhujiBox, ({ cigenzhuji }) => (cigenzhuji?.explain ? cigenzhuji : undefined)),
  [SortType.Shiyi]: kind(DetailMeaningBox, ({ cn }) => cn),
  [SortType.Sentence]: kind(SentenceBox, (_, { Word, Sentences }) =>
    Sentences?.filter(Boolean).map((sentence) => ({ ...sentence, Word })),
  ),
  [SortType.Transform]: kind(DeformationBox, ({ word_transform }) => word_transform),
  [SortType.Phrase]: kind(PhraseBox, ({ phrase }) =>
    phrase?.phrases?.some(({ items }) => has(items)) ? phrase : undefined,
  ),
  [SortType.Yingying]: kind(YingyingMeanBox, ({ english_explan }) => english_explan),
  [SortType.Paisheng]: kind(DerivativeTreeBox, ({ derivative_tree }) => derivative_tree),
  [SortType.Cigen]: kind(WordRootBox, ({ wisdom }) => wisdom && firstFamilies(wisdom)),
  [SortType.Similar]: kind(SimilarWordBox, ({ synonyms, cn }) => withMeaning(synonyms, cn)),
  [SortType.Fanyi]: kind(FanyiWordBox, ({ antonyms, cn }) => withMeaning(antonyms, cn)),
  [SortType.Xingjin]: kind(XingjinWordBox, ({ similar_words }) => similar_words),
  [SortType.Xieyin]: kind(XieyinZhujiBox, (_, { Ancillary }) => Ancillary),
};

/** Nothing when the dictionary lacks this about the word. */
export const makeBox = (type: number, ...of: Parameters<Make>) => KINDS[type]?.(...of);

/**
 * Counted over families together, not per family.
 */
const ENOUGH_WORDS = 4;

type Families = NonNullable<DictionaryEntry['wisdom']>;

/** The first families, as many as bring enough words. */
export function firstFamilies(families: Families): Families {
  // Whole families are kept, so the total may pass the limit. Families of 1, 2, 3 and 4 words add
  // up to 1, 3 and 6, so the first three are taken. If the sum never reaches 4, `findIndex` gives
  // -1 and all of them are returned.
  let words = 0;
  const last = families.findIndex(({ wordAffixInfoList }) => {
    words += wordAffixInfoList?.length ?? 0;
    return words >= ENOUGH_WORDS;
  });
  return last < 0 ? families : families.slice(0, last + 1);
}

/** Groups without a meaning of their own belong to the meaning of the word. */
const withMeaning = (groups: WordsByMeaning[] | undefined, cn = '') =>
  groups?.map((group) => ({ ...group, cn: group.cn || cn }));
