import type { Session } from '../socket/Session';

/** A field that is sent with the recording, empty when it is missing. */
export type Field = (name: string) => string;

/** Who reads. A recording is only judged as long as somebody is there to hear of it. */
export interface Reader {
  session: Session;
  isThere: () => boolean;
}

/** Something that players read aloud and upload. `Reply` is what they are told. */
export interface Upload<Heard, Reply extends object> {
  /** Whether it is more than a word or a single sound. */
  isSentence?: boolean;
  /** Judges the recording. Nothing when the file isn't one. */
  hear(file: Buffer, field: Field, reader: Reader): Promise<Heard | undefined>;
  /** What of the recording is kept for the player; all of it when nothing is said. */
  keep?(heard: Heard): Uint8Array;
  /** Counts the reading for the player. `SoundFile` is where the recording can be heard again. Phone apps keep theirs. */
  count(session: Session, field: Field, heard: Heard, SoundFile?: string): Reply;
}
