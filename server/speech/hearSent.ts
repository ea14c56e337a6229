import { Refusal } from '../socket/Refusal';

export const UNREADABLE = '录音无法识别，请重试';

/** A phone app that doesn't judge recordings itself sends them as base64 text. */
export async function hearSent<Heard>(sent: unknown, hear: (file: Buffer) => Promise<Heard | undefined>) {
  const heard = typeof sent === 'string' ? await hear(Buffer.from(sent, 'base64')) : undefined;
  if (!heard) throw new Refusal(UNREADABLE);
  return heard;
}
