import { compareVersion } from '../core/rules/compareVersion';

/** Texts of word exercises. */
export const StringUtil = {
  getString: <T>(value: T) => value ?? '',

  /** Puts the piece before the character at this place. A place outside the text changes nothing. */
  insert(text: string, index: number | string, piece: string) {
    const at = Number(index);
    return text[at] === undefined ? text : text.slice(0, at) + piece + text.slice(at);
  },

  /** The words that fill the blanks ("___") of a sentence. */
  extractReplacements(template: string, sentence: string) {
    const [start, ...pieces] = template.split('___');
    let from = start.length;
    return pieces.map((piece, at) => {
      const ends = at === pieces.length - 1 && !piece;
      const to = ends ? sentence.length : sentence.indexOf(piece, from);
      const word = sentence.slice(from, to).trim();
      from = to + piece.length;
      return word;
    });
  },

  removeNonEnglishChars: (text: string) => text.replace(/[^A-Za-z]/g, ''),
  isEnglishLetter: (text: string) => /^[A-Za-z]$/.test(text),

  /** Splits a text at its "<b>" marks. Blanks alone are no run, and a "<" that opens no mark is dropped. */
  parseBoldTags: (text: string) =>
    [...text.matchAll(/<b>(.*?)<\/b>|([^<]+)/g)]
      .map(([, bold, plain]) => ({ str: bold ?? plain, bold: bold !== undefined }))
      .filter(({ str, bold }) => (bold ? str : str.trim())),

  isJSON(value: unknown) {
    if (typeof value !== 'string') return false;
    try {
      JSON.parse(value);
      return true;
    } catch {
      return false;
    }
  },

  compareVersion,
};
