import { GameDataController } from '../../../core/controller/GameDataController';
import type { LevelWords } from '../../../core/gameRecords';
import { type StudyWord, studyWords } from '../../../core/rules/wordPlay/wordSet';
import { SoundUtil } from '../../../sound/SoundUtil';

/** The letters on one carriage. */
export interface Piece {
  text: string;
  voice: string;
}

export interface WordInPieces extends StudyWord {
  /** The spelling parts of the word, the words of a phrase, or the short word itself. */
  pieces: Piece[];
  isWhole: boolean;
  voice: string;
  /** The places of the letters after which the word is cut; a phrase shows its own gaps, "T-shirt" its own hyphen. */
  cuts: number[];
  red: readonly number[];
  amber: readonly number[];
}

/** From this island on, parts that sound alike share their voices; before it each word has its own. */
const SHARED_VOICES = 3;

/** Voices come from the content server; voices that the game brings along have no slash in front. */
export function hear(voice: string, done?: () => void) {
  if (voice.startsWith('/')) SoundUtil.playSound(voice, done);
  else SoundUtil.playLocalSound(voice, 1, done);
}

const withoutPoint = (text: string) => text.replace('.', '');
const ownVoice = (word: string, name: string) =>
  `/assets/sounds/word_split/${withoutPoint(word)}/${withoutPoint(name)}.wav`;
const sharedVoice = (name: string) => `/assets/sounds/word_spell_split/${name}.wav`;

const wordVoice = (word: string, island: number) =>
  island < SHARED_VOICES ? ownVoice(word, word) : sharedVoice(word);

export const wordsInPieces = (set: LevelWords, island: number): WordInPieces[] =>
  studyWords(set).map((word, i) => inPieces(word, set.Phonics?.[i] || word.word, island));

function inPieces(study: StudyWord, phonic: string, island: number): WordInPieces {
  const { word } = study;
  const isSplit = phonic !== word;
  const chunks = isSplit ? phonic.split('·') : word.split(' ');
  const isWhole = chunks.length === 1;
  const names = isSplit ? GameDataController.getPieceVoices(word) : chunks;
  const voiceOf = (chunk: string, i: number) => {
    if (isWhole) return wordVoice(word, island);
    if (island >= SHARED_VOICES && names?.[i]) return sharedVoice(names[i]);
    // The same letters can sound different the second time: banana.
    return ownVoice(word, chunks.indexOf(chunk) < i ? `${chunk}-` : chunk);
  };
  const ends = chunks.map((_, i) => chunks.slice(0, i + 1).join('').length - 1);
  const [red = [], amber = []] = GameDataController.getLetterMarks(word) ?? [];
  return {
    ...study,
    pieces: chunks.map((text, i) => ({ text, voice: voiceOf(text, i) })),
    isWhole,
    voice: wordVoice(word, island),
    cuts: isSplit ? ends.slice(0, -1).filter((end) => word[end] !== '-') : [],
    red,
    amber,
  };
}
