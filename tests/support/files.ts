import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Files } from '../../src/engine/load/files';
import { setFiles } from '../../src/engine/load/load';

/** Path -> text, bytes, or anything that stands for its JSON. A promise is a file that takes its time. */
export type FileMap = Record<string, unknown>;

type Find = (path: string) => unknown;

/** The game's files from a map, a folder such as "public", or wherever this finds them. What is missing fails to load. */
export function useFiles(from: FileMap | string | Find) {
  const find = typeof from === 'function' ? from : typeof from === 'string' ? inFolder(from) : mapped(from);
  const files: Files = {
    async read(path, sized) {
      const content = path.startsWith('data:') ? Buffer.from(path.split(',')[1], 'base64') : await find(path);
      if (content === undefined) return;
      const bytes = bytesOf(content);
      sized(bytes.length);
      return bytes;
    },
    voice: (path) => files.read(path, () => {}),
    picture: async (content) => sizeOf(Buffer.from(content)),
  };
  setFiles(files);
}

const mapped =
  (files: FileMap): Find =>
  (path) =>
    files[path];

export const inFolder = (folder: string) => (path: string) => {
  const file = join(folder, path);
  return existsSync(file) ? readFileSync(file) : undefined;
};

function bytesOf(content: unknown): Uint8Array {
  if (content instanceof Uint8Array) return content;
  return Buffer.from(typeof content === 'string' ? content : JSON.stringify(content));
}

/** A picture of this size in pixels, without any. */
export function png(width: number, height: number): Uint8Array {
  const head = Buffer.from('\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\0\0\0\0\0\0', 'latin1');
  head.writeUInt32BE(width, 16);
  head.writeUInt32BE(height, 20);
  return head;
}

/** Reads a picture's size from its head. */
function sizeOf(bytes: Buffer): { width: number; height: number } {
  const kind = bytes.toString('latin1', 0, 16);
  if (kind.startsWith('\x89PNG')) return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  if (kind.startsWith('\xff\xd8')) return jpegSize(bytes);
  if (kind.endsWith('WEBPVP8X'))
    return { width: bytes.readUIntLE(24, 3) + 1, height: bytes.readUIntLE(27, 3) + 1 };
  if (kind.endsWith('WEBPVP8 '))
    return { width: bytes.readUInt16LE(26) & 0x3fff, height: bytes.readUInt16LE(28) & 0x3fff };
  if (kind.endsWith('WEBPVP8L')) {
    const bits = bytes.readUInt32LE(21);
    return { width: (bits & 0x3fff) + 1, height: ((bits >> 14) & 0x3fff) + 1 };
  }
  throw new Error('not a picture');
}

function jpegSize(bytes: Buffer) {
  let at = 2;
  // Skips to the frame header: C0 to CF, but for three markers among them that mean something else.
  while (!/c[0-35-79-bd-f]/.test(bytes.toString('hex', at + 1, at + 2))) at += 2 + bytes.readUInt16BE(at + 2);
  return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
}
