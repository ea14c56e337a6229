import { GOOD_ENOUGH } from '../../core/rules/spokenWell';
import type { SpeechScore } from '../../net/protocol/speech';

/**
 * Whether a word was read well. The server also takes words that were tried often enough: those lead on, but nobody
 * cheers.
 */
export const isReadWell = ({ Score, Result }: Pick<SpeechScore, 'Score' | 'Result'>) =>
  Result !== 0 && Number(Score) >= GOOD_ENOUGH;

export const pointsOf = ({ Score }: SpeechScore) => Number(Score) || 0;

/** Fewer points tell a child nothing that helps: it reads what to do in their place. */
export const UNDERSTOOD = 40;

export const isUnderstood = (score: SpeechScore) => pointsOf(score) >= UNDERSTOOD;

/** What is said in place of a few points. */
export const comfortFor = ({ Result }: SpeechScore) =>
  Result === 0 ? '再听一听，跟着读' : '没关系的，下次再读';

/** The marks of the reading, and where its recording is kept. */
export const soundOf = ({ phone, Phone }: SpeechScore) => phone ?? Phone;

/** Something to read aloud, and how the server hears of it. `Score` is what the server answers. */
export interface Task<Score> {
  text: string;
  /** So long may the player speak; 3 when nothing is said. */
  seconds?: number;
  /** How to go on without a microphone, where trying some more doesn't help. */
  goOn?: string;
  /** Single sounds, given by their symbols. */
  phonetic?: boolean;
  /** Where the page sends its recording, and what it tells beside who reads. */
  upload: { path: `/audio/${string}`; fields: Record<string, string | number> };
  /** Sends on what the phone app's speech engine found. */
  commit(found: unknown): Promise<Score | undefined>;
  /** Sends on what the phone app's speech test found, with the score that it gave. Without this, the engine listens. */
  commitTest?(found: SpeechTest, score: number): Promise<Score | undefined>;
}

/** How one sound of a word was spoken: which was wanted, which was heard, and a score up to 100. */
export interface Phoneme {
  phoneme: string;
  sound_like: string;
  pronunciation?: number;
}

/** What the speech test of the phone app finds. */
export interface SpeechTest {
  result?: { overall?: number; words?: { phonemes?: Phoneme[] }[] };
}

/** Why there is no score. */
export type Reason = 'noMicrophone' | 'silence' | 'lost' | 'cancelled' | 'late' | 'unjudged';

/** What the player is told for each reason. Whatever it is, they may read again. */
export const REASONS: Record<Reason, string> = {
  noMicrophone: '麦克风没有打开，点一点它就能学下一个词',
  silence: '没有听到声音，点一下，马上大声读吧',
  lost: '文件上传失败，请重试',
  cancelled: '文件上传取消，请重试',
  late: '网络可能有波动，请重试',
  unjudged: '评测异常，请重试',
};

/** What the player reads while the browser asks whether the game may listen. */
export const ALLOW = '点一点屏幕上方的“允许”，打开麦克风';

export class NoScore extends Error {
  constructor(readonly reason: Reason) {
    super(reason);
  }
}
