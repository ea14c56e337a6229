/*
 * Builds the boxes that show a word in use: its forms, phrases and example sentences. The
 * constructors pass flat lists to `DetailBox`, and `row` lays out one item. Phrases and sentences
 * become `SpokenRow`s with the English above the Chinese, while forms are plain lines without a
 * voice.
 */
import { GameData } from '../../../core/GameData';
import type { DictionaryEntry } from '../../../net/protocol/dictionary';
import { sentenceVoice } from '../../../sound/voicePaths';
import { DetailBox } from './DetailBox';
import { MAIN, markedRuns, QUIET, styledRow, textRow } from './rows';
import { SPOKEN_WIDTH, SpokenRow } from './SpokenRow';
import { sentenceRuns } from './sentenceRuns';

type Part<Name extends keyof DictionaryEntry> = NonNullable<DictionaryEntry[Name]>;
type Form = Part<'word_transform'>[number];
type Phrase = Part<'phrase'>['phrases'][number]['items'][number];

/** Forms of the word, such as its plural. */
export class DeformationBox extends DetailBox<Form> {
  constructor(data: readonly Form[], bgIdx: number) {
    super('变形', data, bgIdx);
  }

  protected row({ pos, word }: Form) {
    // With no sound button beside it, the line keeps the default width of 372 instead of
    // `SPOKEN_WIDTH`.
    return styledRow([
      { str: `${pos}: `, color: QUIET },
      { str: word, color: MAIN },
    ]);
  }
}

export class PhraseBox extends DetailBox<Phrase> {
  constructor({ phrases }: Part<'phrase'>, bgIdx: number) {
    // The groups of phrases are dissolved into one list, in their order; a group without `items`
    // adds nothing.
    super(
      '词组',
      phrases.flatMap(({ items }) => items ?? []),
      bgIdx,
    );
  }

  protected row({ enLabel, meanCn }: Phrase) {
    const runs = markedRuns(enLabel);
    // The marks are only for display, so the voice path is made from the runs joined back into
    // bare text.
    const phrase = runs.map(({ str }) => str).join('');
    return new SpokenRow(
      [sentenceVoice(phrase, GameData.useUS)],
      styledRow(runs, SPOKEN_WIDTH),
      textRow(meanCn, QUIET, SPOKEN_WIDTH),
    );
  }
}

/**
 * The table in boxes.ts makes these by copying each sentence of the word record and adding that
 * record's `Word`, which `row` needs to mark the word within `En`.
 */
export interface Sentence {
  En: string;
  Cn: string;
  /** The word that the sentence is an example of. */
  Word: string;
}

const SENTENCE_SIZE = 46;

export class SentenceBox extends DetailBox<Sentence> {
  constructor(data: readonly Sentence[], bgIdx: number) {
    super('例句', data, bgIdx);
  }

  protected row({ Word, En, Cn }: Sentence) {
    return new SpokenRow(
      En ? [sentenceVoice(En, GameData.useUS)] : [],
      styledRow(sentenceRuns(Word, En), SPOKEN_WIDTH, SENTENCE_SIZE),
      textRow(Cn, QUIET, SPOKEN_WIDTH),
    );
  }
}
