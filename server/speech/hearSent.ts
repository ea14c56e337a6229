import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import type { Upload } from './Upload';

export const UNREADABLE = '录音无法识别，请重试';

interface Sent {
  AudioData?: unknown;
  [name: string]: unknown;
}

/**
 * Answers phone apps that don't judge recordings themselves. They send the fields of an upload, and the recording as base64
 * text.
 */
export const hearSent =
  <Heard, Reply extends object>({ hear, count }: Upload<Heard, Reply>) =>
  async (session: Session, { AudioData, ...fields }: Sent) => {
    const field = (name: string) => String(fields[name] ?? '');
    const file = typeof AudioData === 'string' ? Buffer.from(AudioData, 'base64') : undefined;
    const heard = file && (await hear(file, field, session));
    if (!heard) throw new Refusal(UNREADABLE);
    return count(session, field, heard);
  };
