import { unzlibSync } from 'fflate';
import type { SocketResponse } from '../answers';
import { base64Bytes } from '../base64';
import { decrypt } from '../cipher';

/** Opens encrypted messages; both parts are known after the first login. */
interface FrameKey {
  accountId: number | string;
  /** The value that the server called `Key`. */
  iv: string;
}

/** Reads a message. A text that is no JSON is taken for encrypted, where there is a key. */
export function readFrame(text: string, key?: FrameKey): SocketResponse | null {
  try {
    return JSON.parse(text);
  } catch (error) {
    if (!key) throw error;
    return JSON.parse(decrypt(text, String(key.accountId), key.iv));
  }
}

/** Puts the real `Data` in the place of compressed one. A message whose data is damaged stays as it was. */
export function unpackData(frame: SocketResponse) {
  if (frame.Compress !== true) return;
  frame.Data = JSON.parse(new TextDecoder().decode(unzlibSync(base64Bytes(frame.Data as string))));
  frame.Compress = false;
}
