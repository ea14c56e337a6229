import { readFileSync } from 'node:fs';

/** A text as any editor saves it: those of Windows end lines in their own way, and old Chinese ones know no UTF-8. */
export function readText(file: string): string {
  const bytes = readFileSync(file);
  const isModern = Buffer.from(bytes.toString()).equals(bytes);
  return new TextDecoder(isModern ? 'utf-8' : 'gb18030').decode(bytes).replaceAll('\r\n', '\n');
}

/**
 * A text with the signs of lessons and tables as all keyboards write them: "｜" of a Chinese one splits as "|" does. Those
 * that belong into Chinese sentences stay. Where a list may have them, as "，", its reader takes both.
 */
export const plainSigns = (text: string): string =>
  text
    .replace(/^\s*[＃－＞？！]|[｜＝＋＊＿　]/gm, (sign) => sign.normalize('NFKC'))
    // Sounds, as in a=ɑː/æ, and Chinese words have no blanks around it. Elsewhere it parts English from Chinese.
    .replace(/／(?<=\w=\S+)|(?<=[一-鿿])／(?=[一-鿿])/g, '/')
    .replaceAll('／', ' / ')
    // A long sound, as in oar=ɔː.
    .replace(/[:：](?<=\w=[^\s|]+)/g, 'ː');
