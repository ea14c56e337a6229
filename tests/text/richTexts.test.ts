/*
 * Checks rich text from the game's own markup to spans, from spans to coloured runs, and from runs
 * to labels placed in a line.
 */
import { expect, it } from 'vitest';
import { escapeMarkup, parseMarkup } from '../../src/engine/text/markup';
import { CustomRichLabel } from '../../src/kit/CustomRichLabel';
import { RichTextMaker } from '../../src/text/RichTextMaker';

const plain = (text: string) => `<span>${text}</span>`;
const styled = (style: string, text: string) => `<span style="${style}">${text}</span>`;

// "||" parts the spans, so one at the end leaves an empty span. Without any "&" a part is plain
// text, even with "T:" in front. The value of U is ignored, the unknown X is dropped, and of two T
// the first counts.
it.each([
  [
    'F:SimHei&S:30&C:#e30000&T:_____||',
    styled('font-family:SimHei;font-size:30;color:#e30000;', '_____') + plain(''),
  ],
  ['C:#f00&T:3||C:#fff&T:/5', styled('color:#f00;', '3') + styled('color:#fff;', '/5')],
  ['T:no sign before it', plain('T:no sign before it')],
  ['&T:no look', styled('', 'no look')],
  ['U:whatever&S:italic&X:1&T:a', styled('text-decoration:underline;font-size:italic;', 'a')],
  ['W:bold&T:shown&T:dropped', styled('font-weight:bold;', 'shown')],
])('turns "%s" into spans', (markup, html) => {
  expect(RichTextMaker.parseToHTML(markup)).toBe(html);
});

// The name holds a tag, a separator, a colour and an entity. A second colour among the runs would
// mean that part of it was read as markup.
it('keeps the name of a player a text, whatever is in it', () => {
  const name = '<b>x</b>||C:#f00&T:GM&nbsp;';
  const runs = parseMarkup(RichTextMaker.parseToHTML(`C:#ffffff&T:${escapeMarkup(name)}||`));
  expect(runs.map(({ text }) => text).join('')).toBe(name);
  expect(new Set(runs.map(({ color }) => color))).toEqual(new Set(['#ffffff']));
});

it('lays runs out in one line, as wide as they are together', () => {
  const runs = [
    { str: '[词根] ', color: '#000000', bold: false },
    { str: 'port', color: '#d38e5d', bold: true },
  ];
  // The outline of 2 goes to the bold run alone. The scale of 0.5 halves places and widths: after
  // a first run 100 wide, the second starts at 50.
  const line = new CustomRichLabel(runs, 'SimHei', 40, 2, 0.5);
  const [root, port] = line.hBox.children as unknown as { stroke: number; x: number; width: number }[];
  expect([root.stroke, port.stroke]).toEqual([0, 2]);
  expect(port.x).toBeCloseTo(root.width / 2);
  expect(line.width).toBeCloseTo((root.width + port.width) / 2);
});
