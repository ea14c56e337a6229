import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { base64Bytes } from './base64';

/** Digest of a text, of which only the low byte of each character counts: voice files are named so. */
export const md5Hex = (text: string) =>
  bytesToHex(md5(Uint8Array.from({ length: text.length }, (_, at) => text.charCodeAt(at))));

const padded = (text: string, length: number) => new TextEncoder().encode(text.padEnd(length, '\0'));

/** Opens AES-256-CBC in base64. Fails for a wrong key or a damaged text. */
export function decrypt(cipherText: string, key: string, iv: string) {
  const bytes = cbc(padded(key, 32), padded(iv, 16)).decrypt(base64Bytes(cipherText));
  return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
}
