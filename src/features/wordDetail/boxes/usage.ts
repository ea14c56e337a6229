import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import type { DictionaryEntry } from '../../../net/protocol/dictionary';
import { sentenceVoice } from '../../../sound/voicePaths';
import { DetailBox } from './DetailBox';
import { MAIN, markedRuns, QUIET, styledRow, textRow } from './rows';
import { SPOKEN_WIDTH, SpokenRow } from './SpokenRow';
import { sentenceRuns } from './sentenceRuns';

type Part<Name extends keyof DictionaryEntry> = NonNullable<DictionaryEntry[Name]>;

const FEW = 3;

/** Forms of the word, such as its plural. */
export class DeformationBox extends DetailBox<Part<'word_transform'>> {
  constructor(data: Part<'word_transform'>, bgIdx: number) {
    super('变形', data, bgIdx);
  }

  protected rows(all: boolean) {
    return this.data.slice(0, all ? undefined : FEW).map(({ pos, word }) =>
      styledRow([
        { str: `${pos}: `, color: QUIET },
        { str: word, color: MAIN },
      ]),
    );
  }

  protected override get hasMore() {
    return this.data.length > FEW;
  }
}

export class PhraseBox extends DetailBox<Part<'phrase'>> {
  constructor(data: Part<'phrase'>, bgIdx: number) {
    super('词组', data, bgIdx);
  }

  private get phrases() {
    return this.data.phrases.flatMap(({ items }) => items ?? []);
  }

  protected rows(all: boolean): GameNode[] {
    return this.phrases.slice(0, all ? undefined : FEW).map(({ enLabel, meanCn }) => {
      const runs = markedRuns(enLabel);
      const phrase = runs.map(({ str }) => str).join('');
      return new SpokenRow(
        [sentenceVoice(phrase, GameData.useUS)],
        styledRow(runs, SPOKEN_WIDTH),
        textRow(meanCn, QUIET, SPOKEN_WIDTH),
      );
    });
  }

  protected override get hasMore() {
    return this.phrases.length > FEW;
  }
}

export interface Sentence {
  En: string;
  Cn: string;
  /** The word that the sentence is an example of. */
  Word: string;
}

export class SentenceBox extends DetailBox<readonly Sentence[]> {
  constructor(data: readonly Sentence[], bgIdx: number) {
    super('例句', data, bgIdx);
  }

  protected rows(all: boolean) {
    return this.data.slice(0, all ? undefined : FEW).map(sentenceRow);
  }

  protected override get hasMore() {
    return this.data.length > FEW;
  }
}

const SENTENCE_SIZE = 46;

const sentenceRow = ({ Word, En, Cn }: Sentence) =>
  new SpokenRow(
    En ? [sentenceVoice(En, GameData.useUS)] : [],
    styledRow(sentenceRuns(Word, En), SPOKEN_WIDTH, SENTENCE_SIZE),
    textRow(Cn, QUIET, SPOKEN_WIDTH),
  );
