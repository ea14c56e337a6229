import type { Drawing } from './art/drawing';

/** Content that takes a while to make. It is made again only when `from`, which says all it depends on, changes. */
export interface Made {
  from: string;
  /** It may end early when nobody wants it any more. */
  make: (givenUp?: AbortSignal) => Promise<string | Uint8Array> | string | Uint8Array;
}

/** Text and bytes are written as they are, a drawing becomes a picture, every other object JSON. */
export type Content = string | Uint8Array | Made | (() => Drawing) | object;

/** What a folder beside this file gives to the packer: `files()` of its `index.ts`, by the path that the game asks for. */
export type Files = Record<string, Content>;

/** Tables may have rows for the words "from" and "make". */
export const isMade = (content: Content): content is Made =>
  typeof content === 'object' && 'make' in content && typeof content.make === 'function';
