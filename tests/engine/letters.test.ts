/*
 * Checks where letters really stand by counting painted pixels, since the measured box of a text
 * says nothing about the ink in it. `ink` settles a node, draws each of its Pixi texts once more
 * on a canvas and turns the painted area back into the node's units.
 */
import { CanvasTextGenerator, type Container, Text } from 'pixi.js';
import { expect, it } from 'vitest';
import type { GameNode } from '../../src/engine/node';
import { Label } from '../../src/engine/text/label';
import { RichText } from '../../src/engine/text/richText';

/** The pixels that each text of a node really covers, in the node's units. */
function ink(node: GameNode & { settle(): void }) {
  // Has to come first, because the places and styles of the texts are read right after it.
  node.settle();
  return textsIn(node.display).map((drawn) => {
    const { text, style, resolution } = drawn;
    const { canvasAndContext, frame } = CanvasTextGenerator.getCanvasAndContext({ text, style, resolution });
    const { data, width } = canvasAndContext.context.getImageData(0, 0, frame.width, frame.height);
    // Alpha is every fourth byte, and values up to 100 are left out as faint edges. In a canvas
    // 300 wide, byte 4003 is pixel 1000: row 3, column 100.
    const covered = [...data.keys()].filter((at) => at % 4 === 3 && data[at] > 100).map((at) => at >> 2);
    const columns = covered.map((at) => at % width);
    const [left, right] = [Math.min(...columns), Math.max(...columns) + 1];
    // The pixels are in row order, so the first and the last give the rows, while the columns need
    // a search.
    const [top, bottom] = [
      Math.floor(covered[0] / width),
      Math.floor((covered.at(-1) as number) / width) + 1,
    ];
    // Ink on the outermost pixels counts as cut off, so a whole letter needs an empty rim.
    const cut = left === 0 || top === 0 || right === frame.width || bottom === frame.height;
    // The canvas begins `padding` before the text's place. With `drawn.x` 10, padding 4 and
    // resolution 2, pixel 20 lies at 10 - 4 + 10 = 16.
    const x = (at: number) => drawn.x - style.padding + at / resolution;
    const y = (at: number) => drawn.y - style.padding + at / resolution;
    return { left: x(left), right: x(right), top: y(top), bottom: y(bottom), cut };
  });
}

const textsIn = (display: Container): Text[] =>
  display.children.flatMap((child) => (child instanceof Text ? [child] : textsIn(child)));

const look = { fontSize: 80, width: 400, height: 160, align: 'center', valign: 'middle' } as const;

it.each(['SimHei', 'YouSheBiaoTiHei', 'Arial'])('letters of %s stand in the middle of their box', (font) => {
  for (const text of ['国国', 'HH', '888'])
    for (const stroke of [0, 14]) {
      const [{ left, right, top, bottom, cut }] = ink(
        Object.assign(new Label(), { ...look, font, text, stroke }),
      );
      expect(Math.abs((left + right) / 2 - 200)).toBeLessThan(3);
      expect(Math.abs((top + bottom) / 2 - 80)).toBeLessThan(3);
      expect(cut).toBe(false);
    }
});

it('outlines and long letters are whole, and lie inside a text of its own size', () => {
  for (const font of ['SimHei', 'YouSheBiaoTiHei', 'Arial'])
    for (const stroke of [0, 10, 30]) {
      // No width or height is given, so `label.height` is what the label reckons for itself.
      const label = Object.assign(new Label(), { font, text: 'Éjgy国', fontSize: 60, stroke });
      const [{ top, bottom, cut }] = ink(label);
      expect(cut).toBe(false);
      expect(top).toBeGreaterThanOrEqual(0);
      expect(bottom).toBeLessThanOrEqual(label.height);
    }
});

it('small and large letters stand on one line', () => {
  const rich = new RichText();
  rich.runs = [
    { text: 'H', fontSize: 20 },
    { text: 'H', fontSize: 60, font: 'Arial' },
    { text: 'H', fontSize: 40, font: 'YouSheBiaoTiHei' },
  ];
  // An H has nothing below its base line, so the lower edges of the ink can be compared as base
  // lines.
  const feet = ink(rich).map(({ bottom }) => bottom);
  expect(Math.max(...feet) - Math.min(...feet)).toBeLessThan(1.5);
});
