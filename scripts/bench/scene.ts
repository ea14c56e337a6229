/*
 * Makes the two scenes that the page compares. `describe` writes a layout which `ours` builds with
 * the engine, and `bare` makes the matching library nodes directly. Both take positions from
 * `place`, so the pictures agree as long as texts and styles do.
 */
import { Container, Sprite, Text, type Texture } from 'pixi.js';
import { buildNode } from '../../src/engine/layout/build';
import type { Description } from '../../src/engine/layout/description';
import type { GameNode } from '../../src/engine/node';

/** The same drawing twice: as a layout of the engine, and as bare nodes of the library. Every fifth is a label. */
const place = (i: number) => ({ x: (i * 37) % 1200, y: (i * 61) % 650 });
const PICTURE = 'img/dialog/star.png';

/**
 * `i % 5` is 0 for 0, 5, 10 and so on, so 600 nodes are 120 labels and 480 pictures.
 */
export function describe(count: number): Description {
  const child = Array.from({ length: count }, (_, i) =>
    i % 5
      ? { type: 'Image', props: { ...place(i), skin: PICTURE } }
      : { type: 'Label', props: { ...place(i), text: `word ${i}`, fontSize: 24, color: '#6b3d12' } },
  );
  return { type: 'Box', props: {}, child };
}

export const ours = (description: Description): GameNode => buildNode(description);

/**
 * Keeps the order of `describe`, so that an index means the same node in both scenes. Number 33
 * stands at x = 1221 % 1200 = 21 and y = 2013 % 650 = 63 in each.
 */
export function bare(count: number, texture: Texture): Container {
  const root = new Container();
  for (let i = 0; i < count; i++) {
    const node = i % 5 ? new Sprite(texture) : bareLabel(i);
    const { x, y } = place(i);
    node.position.set(x, y);
    root.addChild(node);
  }
  return root;
}

/**
 * Text, size and colour repeat those in `describe`; a change to one side alone would make the two
 * scenes draw different things.
 */
function bareLabel(i: number) {
  const style = { fontFamily: ['SimHei', 'sans-serif'], fontSize: 24, fill: '#6b3d12', lineHeight: 30 };
  return new Text({ text: `word ${i}`, style });
}
