import type { World } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import type { Upload } from './Upload';

export const UNREADABLE = '录音无法识别，请重试';

interface Sent {
  AudioData?: unknown;
  [name: string]: unknown;
}

/** Answers phone apps that don't judge recordings themselves. They send the fields of an upload, and the recording. */
export const hearSent =
  <Heard, Reply extends object>({ hear, count }: Upload<Heard, Reply>) =>
  async (session: Session, { AudioData, ...fields }: Sent, { online }: World) => {
    // A client that comes back asks again for what wasn't answered.
    const isThere = () => online.isOn(session);
    const field = (name: string) => String(fields[name] ?? '');
    const heard = Buffer.isBuffer(AudioData) && (await hear(AudioData, field, { session, isThere }));
    if (!heard) throw new Refusal(UNREADABLE);
    return count(session, field, heard);
  };
