/**
 * The chart of phonetic symbols: the caption of each row, the number of its first symbol, and its symbols, each as
 * players read it, as the server writes it, and as speech engines call it.
 */
const ROWS: [caption: string, first: number, symbols: string][] = [
  ['短元音', 1, 'ʌ Λ ah, ɒ ɔ oh, ə ә ax, i i ih, u u uh, e e eh, æ æ ae'],
  ['长元音', 21, 'ɑ: a: aa, ɔ: ɔ: ao, ɜː ә: er, i: i: iy, u: u: uw'],
  ['8双元音', 31, 'ei ei ey, ai ai ay, ɔi ɔi oy, iə iә ia, eə eә ea, uə uә ua, au au aw, əu әu ow'],
  ['清辅音', 41, 'p p p, t t t, k k k, f f f, s s s, ʃ ∫ sh, tʃ t∫ ch, tr tr tr, θ θ th, ts ts ts'],
  ['浊辅音', 51, 'b b b, d d d, g g g, v v v, z z z, ʒ 3 zh, dʒ d3 jh, dr dr dr, ð ð dh, dz dz dz'],
  ['3个鼻音', 61, 'm m m, n n n, ŋ η ng'],
  ['3个似拼音', 71, 'h h hh, r r r, l l l'],
  ['2个半元音', 81, 'w w w, j j y'],
];

/** Pairs of consonants. Speech engines know them, and the chart doesn't show them. */
const PAIRS = [48, 50, 58, 60];

interface ChartSymbol {
  id: number;
  /** "[ʃ]" */
  label: string;
  /** "∫" */
  text: string;
  isVowel: boolean;
}

const rows = ROWS.map(([caption, first, symbols]) => ({
  caption,
  symbols: symbols.split(', ').map((symbol, at) => {
    const [seen, text, phone] = symbol.split(' ');
    return { id: first + at, label: `[${seen}]`, text, phone, isVowel: first < 41 };
  }),
}));

export const symbolChart: { caption: string; symbols: ChartSymbol[] }[] = rows.map(
  ({ caption, symbols }) => ({
    caption,
    symbols: symbols.filter(({ id }) => !PAIRS.includes(id)),
  }),
);

export const chartSymbols = symbolChart.flatMap(({ symbols }) => symbols);

/** What speech engines call a symbol, by how the server writes it. */
export const symbolToWord: Record<string, string | undefined> = Object.fromEntries(
  rows.flatMap(({ symbols }) => symbols.map(({ text, phone }) => [text, phone])),
);
