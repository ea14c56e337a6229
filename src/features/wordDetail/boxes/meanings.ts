/*
 * Turns what the dictionary knows about a word's senses and its near, opposite and look-alike
 * words into titled boxes. The constructors bring their data into a flat list and hand it to
 * `DetailBox` with a title and a background index; `row` then makes the display line for one item
 * of that list. Apart from the plain list of meanings, the rows are `SpokenRow`s, so they carry
 * voice paths beside their text. The two boxes for synonyms and antonyms share one `row` and
 * differ in the title and heading.
 */
import { GameData } from '../../../core/GameData';
import type { DictionaryEntry, WordsByMeaning } from '../../../net/protocol/dictionary';
import { sentenceVoice, wordVoice } from '../../../sound/voicePaths';
import { DetailBox } from './DetailBox';
import { parseMeanings } from './parseMeanings';
import { MAIN, QUIET, styledRow, textRow } from './rows';
import { SPOKEN_WIDTH, SpokenRow } from './SpokenRow';

type Part<Name extends keyof DictionaryEntry> = NonNullable<DictionaryEntry[Name]>;

const FEW_MEANINGS = 5;
const MOST_WORDS = 10;

/**
 * Reads the flag at the call and not once at load, so a row made after `useUS` changes gets the
 * path for the new value.
 */
const voiceOf = (word: string) => wordVoice(word, GameData.useUS);

/** All meanings, each with its part of speech. */
export class DetailMeaningBox extends DetailBox<string> {
  constructor(meanings: string, bgIdx: number) {
    super('完整释义', parseMeanings(meanings), bgIdx, FEW_MEANINGS);
  }

  protected row(meaning: string) {
    return textRow(meaning, QUIET);
  }
}

interface Explained {
  speech: string;
  cn: string;
  en: string;
}

/** What the word means, in English. */
export class YingyingMeanBox extends DetailBox<Explained> {
  constructor(data: Part<'english_explan'>, bgIdx: number) {
    // The keys are parts of speech, repeated on their entries: `{ n: [a, b], v: [c] }` becomes
    // three items with the speech n, n and v.
    const meanings = Object.entries(data).flatMap(([speech, list]) =>
      list.map((each) => ({ speech, ...each })),
    );
    super('英英释义', meanings, bgIdx);
  }

  protected row({ speech, cn, en }: Explained) {
    return new SpokenRow(
      [sentenceVoice(en, GameData.useUS)],
      textRow(`${speech}. ${cn}`, QUIET, SPOKEN_WIDTH),
      textRow(en, MAIN, SPOKEN_WIDTH),
    );
  }
}

/** Words by the meaning that they share with the word, or turn round. */
abstract class WordsBox extends DetailBox<WordsByMeaning> {
  protected heading(cn: string) {
    return cn;
  }

  protected row({ cn, word, meanings = [] }: WordsByMeaning) {
    // Cutting from the front keeps the indexes of `meanings` in step with the words, as the two
    // lists are paired only by position.
    const words = word.slice(0, MOST_WORDS);
    // The comma belongs to the word after it, so the first word has none. The words big and large
    // with the single meaning 大的 read "big 大的, large".
    const runs = words.flatMap((each, i) => [
      { str: i ? `, ${each}` : each, color: MAIN },
      { str: meanings[i] ? ` ${meanings[i]}` : '', color: QUIET },
    ]);
    return new SpokenRow(
      words.map(voiceOf),
      textRow(this.heading(cn), QUIET, SPOKEN_WIDTH),
      styledRow(runs, SPOKEN_WIDTH),
    );
  }
}

export class SimilarWordBox extends WordsBox {
  constructor(data: readonly WordsByMeaning[], bgIdx: number) {
    super('近义词', data, bgIdx);
  }
}

export class FanyiWordBox extends WordsBox {
  constructor(data: readonly WordsByMeaning[], bgIdx: number) {
    super('反义词', data, bgIdx);
  }

  /**
   * The shared `row` asks for this line, so a group with the meaning 大的 is headed "[大的]的反义词".
   */
  protected override heading(cn: string) {
    return `[${cn}]的反义词`;
  }
}

type LookAlike = Part<'similar_words'>[number];

/** Words that look alike and are easily mixed up. */
export class XingjinWordBox extends DetailBox<LookAlike> {
  constructor(data: readonly LookAlike[], bgIdx: number) {
    super('形近词', data, bgIdx);
  }

  protected row({ word, character, meaningCn }: LookAlike) {
    const runs = [
      { str: word, color: MAIN },
      { str: ` ${character} ${meaningCn}`, color: QUIET },
    ];
    return new SpokenRow([voiceOf(word)], styledRow(runs, SPOKEN_WIDTH));
  }
}
