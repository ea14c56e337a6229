import { readFileSync } from 'node:fs';

/** What Notepad calls "Unicode" begins with one of these marks. */
function encodingOf(bytes: Buffer) {
  if (bytes[0] === 0xff && bytes[1] === 0xfe) return 'utf-16le';
  if (bytes[0] === 0xfe && bytes[1] === 0xff) return 'utf-16be';
  return Buffer.from(bytes.toString()).equals(bytes) ? 'utf-8' : 'gb18030';
}

/** A text as any editor saves it: those of Windows end lines in their own way, and old Chinese ones know no UTF-8. */
export function readText(file: string): string {
  const bytes = readFileSync(file);
  return new TextDecoder(encodingOf(bytes)).decode(bytes).replaceAll('\r\n', '\n');
}

/** Signs that web pages leave in copied texts, and that nobody sees. */
const UNSEEN = /\u00ad|[\u200b-\u200d]|\u2060/g;

/**
 * A text with the signs of lessons and tables as all keyboards write them: "｜" of a Chinese one splits as "|" does, and
 * blanks of web pages are blanks. Signs that belong into Chinese sentences stay. Where a list may have them, as "，", its
 * reader takes both.
 */
export const plainSigns = (text: string): string =>
  text
    .replace(UNSEEN, '')
    .replace(/^\s*[＃－＞？！]|[｜＝＋＊＿．［］０-９Ａ-Ｚａ-ｚﬀ-ﬆ]|[^\S \t\n]/gm, (sign) =>
      sign.normalize('NFKC'),
    )
    .replace(/[‐‑]/g, '-')
    // It's, boys'
    .replace(/[‘’](?<=[A-Za-z].)/g, "'")
    // Sounds, as in a=ɑː/æ, and Chinese words have no blanks around it. Elsewhere it parts English from Chinese.
    .replace(/／(?<=\w=\S+)|(?<=[一-鿿])／(?=[一-鿿])/g, '/')
    .replaceAll('／', ' / ')
    // A long sound, as in oar=ɔː.
    .replace(/[:：](?<=\w=[^\s|]+)/g, 'ː');
