import { GameData } from '../../../core/GameData';
import type { DictionaryEntry, WordsByMeaning } from '../../../net/protocol/dictionary';
import { sentenceVoice, wordVoice } from '../../../sound/voicePaths';
import { DetailBox } from './DetailBox';
import { parseMeanings } from './parseMeanings';
import { MAIN, QUIET, styledRow, textRow } from './rows';
import { SPOKEN_WIDTH, SpokenRow } from './SpokenRow';

type Part<Name extends keyof DictionaryEntry> = NonNullable<DictionaryEntry[Name]>;

const FEW = 3;
const FEW_MEANINGS = 5;
const MOST_WORDS = 10;

const voiceOf = (word: string) => wordVoice(word, GameData.useUS);

/** All meanings, each with its part of speech. */
export class DetailMeaningBox extends DetailBox<string> {
  constructor(data: string, bgIdx: number) {
    super('完整释义', data, bgIdx);
  }

  protected rows(all: boolean) {
    const meanings = parseMeanings(this.data);
    return (all ? meanings : meanings.slice(0, FEW_MEANINGS)).map((meaning) => textRow(meaning, QUIET));
  }

  protected override get hasMore() {
    return parseMeanings(this.data).length > FEW_MEANINGS;
  }
}

/** What the word means, in English. */
export class YingyingMeanBox extends DetailBox<Part<'english_explan'>> {
  constructor(data: Part<'english_explan'>, bgIdx: number) {
    super('英英释义', data, bgIdx);
  }

  private get meanings() {
    return Object.entries(this.data).flatMap(([speech, list]) => list.map((each) => ({ speech, ...each })));
  }

  protected rows(all: boolean) {
    return this.meanings
      .slice(0, all ? undefined : FEW)
      .map(
        ({ speech, cn, en }) =>
          new SpokenRow(
            [sentenceVoice(en, GameData.useUS)],
            textRow(`${speech}. ${cn}`, QUIET, SPOKEN_WIDTH),
            textRow(en, MAIN, SPOKEN_WIDTH),
          ),
      );
  }

  protected override get hasMore() {
    return this.meanings.length > FEW;
  }
}

/** Words by the meaning that they share with the word, or turn round. */
abstract class WordsBox extends DetailBox<readonly WordsByMeaning[]> {
  protected heading(cn: string) {
    return cn;
  }

  protected rows(all: boolean) {
    return this.data.slice(0, all ? undefined : FEW).map(({ cn, word, meanings = [] }) => {
      const words = word.slice(0, MOST_WORDS);
      const runs = words.flatMap((each, i) => [
        { str: i ? `, ${each}` : each, color: MAIN },
        { str: meanings[i] ? ` ${meanings[i]}` : '', color: QUIET },
      ]);
      return new SpokenRow(
        words.map(voiceOf),
        textRow(this.heading(cn), QUIET, SPOKEN_WIDTH),
        styledRow(runs, SPOKEN_WIDTH),
      );
    });
  }

  protected override get hasMore() {
    return this.data.length > FEW;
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

  protected override heading(cn: string) {
    return `[${cn}]的反义词`;
  }
}

/** Words that look alike and are easily mixed up. */
export class XingjinWordBox extends DetailBox<Part<'similar_words'>> {
  constructor(data: Part<'similar_words'>, bgIdx: number) {
    super('形近词', data, bgIdx);
  }

  protected rows(all: boolean) {
    return this.data.slice(0, all ? undefined : FEW).map(
      ({ word, character, meaningCn }) =>
        new SpokenRow(
          [voiceOf(word)],
          styledRow(
            [
              { str: word, color: MAIN },
              { str: ` ${character} ${meaningCn}`, color: QUIET },
            ],
            SPOKEN_WIDTH,
          ),
        ),
    );
  }

  protected override get hasMore() {
    return this.data.length > FEW;
  }
}
