import type { Reward } from '../../core/reward';
import { json, text } from './schema';

/** What every read-aloud commit sends: who reads, and the result of the speech evaluator. */
export const recording = { MemberToken: text, AudioData: json };

/** How a word was read: accuracy from 0 to 100, the other three from 0 to 1. */
export interface Pronunciation {
  PhoneScore: { Accuracy: number; Fluency: number; Stress: number; Completion: number };
  /** Address of the stored recording. */
  SoundFile?: string;
}

/** The answer to a word that was read aloud. The last word brings `PassFlag`, 1 passed or 2 failed, and the reward. */
export interface SpeechScore {
  Score: number;
  /** 0: the word is to be read again. */
  Result: number;
  /** Nobody spoke: only the room was heard. */
  IsSilent?: boolean;
  PassFlag?: 1 | 2;
  Prize?: Reward;
  LastIndex?: number;
  LastTotal?: number;
  /** Words of the running game that were read well so far. */
  Correct?: number;
  Phone?: Pronunciation;
  /** The same record once more: the read-aloud battle knows it by this name. */
  phone?: Pronunciation;
}
