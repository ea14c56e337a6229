/*
 * Follows the references between a PDF's raw objects: from a page to its content stream and, for
 * each font in use, to that font's ToUnicode table, which turns glyph numbers into signs. Tables
 * are cached by font name across pages, so a name must mean the same font in the whole document.
 */
import { inflateSync } from 'node:zlib';

/** What is written on each page of a PDF that the server has made, in the order in which it was drawn. */
export function pagesOf(pdf: Buffer): string[] {
  // Latin-1 gives each byte one character, so compressed streams can be turned back into the same
  // bytes.
  const source = pdf.toString('latin1');
  const objects = new Map(
    [...source.matchAll(/^(\d+) 0 obj\n(.*?)\nendobj/gms)].map(([, id, body]) => [id, body]),
  );
  const objectAt = (from: string, key: string) =>
    objects.get(new RegExp(`/${key} (\\d+) 0 R`).exec(from)?.[1] ?? '') ?? '';
  const unpacked = (body: string) =>
    inflateSync(Buffer.from(body.slice(body.indexOf('stream\n') + 7), 'latin1')).toString('latin1');

  // The space after /Page keeps out the /Pages node.
  const pages = [...objects.values()].filter((body) => /^<<\/Type \/Page\s/.test(body));
  const signs = new Map<string, Map<number, string>>();
  const signsOf = (page: string, font: string) => {
    const known = signs.get(font) ?? signsIn(unpacked(objectAt(objectAt(page, font), 'ToUnicode')));
    signs.set(font, known);
    return known;
  };
  return pages.map((page) => {
    let font = '';
    let text = '';
    for (const [, name, glyphs] of unpacked(objectAt(page, 'Contents')).matchAll(
      /\/(F\d+) \S+ Tf|<(\w+)> Tj/g,
    )) {
      if (name) font = name;
      for (const glyph of glyphs?.match(/.{4}/g) ?? [])
        text += signsOf(page, font).get(Number.parseInt(glyph, 16)) ?? '\ufffd';
    }
    return text;
  });
}

/** By their numbers in the font: "<first> <last> <sign>", or "<number> <sign>". */
function signsIn(table: string) {
  const signs = new Map<number, string>();
  const number = (hex: string) => Number.parseInt(hex, 16);
  for (const [, block] of table.matchAll(/beginbf(?:char|range)\n(.*?)endbf/gs))
    for (const row of block.trim().split('\n')) {
      const parts: string[] = row.match(/\w+/g) ?? [];
      // A row of two parts is a range of one; "<0005> <0007> <0041>" gives 5 A, 6 B and 7 C.
      const [first, last, sign] = parts.length === 3 ? parts : [parts[0], ...parts];
      for (let at = number(first); at <= number(last); at++)
        signs.set(at, String.fromCodePoint(number(sign) + at - number(first)));
    }
  return signs;
}
