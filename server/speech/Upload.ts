import type { Session } from '../socket/Session';

/** A field of the uploaded form, empty when it is missing. */
export type Field = (name: string) => string;

/** Something that players read aloud and upload. */
export interface Upload<Heard> {
  /** Judges the recording. Nothing when the file isn't one. */
  hear(file: Buffer, field: Field, session: Session): Promise<Heard | undefined>;
  /** What of the recording is kept for the player; all of it when nothing is said. */
  keep?(heard: Heard): Uint8Array;
  /**
   * Counts the reading for the player, who is told what this gives. `SoundFile` is where the recording can be heard
   * again.
   */
  count(session: Session, field: Field, heard: Heard, SoundFile: string): object;
}
