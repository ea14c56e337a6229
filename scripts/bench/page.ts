/*
 * Boots the engine in a page and puts the benchmark functions on `globalThis.bench`, where the
 * runner calls them by name. `frame`, `build` and `scroll` hand two pieces of work to `ratio`,
 * while `memory` compares heap sizes itself. Versions and atlas map are loaded before the dialog
 * atlas. `bench` is set last, so its presence tells that the page is ready.
 */
import { Container, Text } from 'pixi.js';
import { startEngine } from '../../src/engine/browser/start';
import { renderer } from '../../src/engine/browser/surface';
import { load, loadAtlasMap, loadVersions } from '../../src/engine/load/load';
import { showPicture } from '../../src/engine/load/pictures';
import { settleAll } from '../../src/engine/settle';
import { prepareToDraw } from '../../src/engine/sight';
import { stage } from '../../src/engine/stage';
import { CollectBookUI } from '../../src/features/review/lists/CollectBookUI';
import { WordTable } from '../../src/features/review/lists/WordTable';
import { GameConfig } from '../../src/features/start/GameConfig';
import { ShowcaseView } from '../../src/showcase/ShowcaseView';
import { covered } from './covered';
import { dragging } from './hub';
import { draw, passed, ratio } from './measure';
import { playing } from './playing';
import { replies } from './replies';
import { bare, describe, ours } from './scene';

/**
 * Resolves with the first texture that arrives. Calls without one are passed over, so the promise
 * waits until the picture is there.
 */
const picture = () =>
  new Promise<import('pixi.js').Texture>((ready) => {
    showPicture('img/dialog/star.png', stage, (texture) => texture && ready(texture));
  });

async function frame() {
  const texture = await picture();
  const scene = ours(describe(600));
  const scene2 = bare(600, texture);
  const root = new Container();
  const root2 = new Container();
  root.addChild(scene.display);
  root2.addChild(scene2);
  let tick = 0;
  const wave = (i: number) => 600 + 500 * Math.sin(tick / 20 + i);
  const one = () => {
    tick++;
    // Moves 50 of the 600 nodes, at indices 0, 7, 14 and so on up to 343, between x = 100 and x =
    // 1100. Both scenes hold the same node at the same index.
    for (let i = 0; i < 50; i++) scene.children[i * 7].x = wave(i);
    prepareToDraw();
    draw(root);
  };
  const other = () => {
    for (let i = 0; i < 50; i++) scene2.children[i * 7].x = wave(i);
    draw(root2);
  };
  return ratio(one, other, 100);
}

async function build() {
  const texture = await picture();
  const layout = describe(300);
  return ratio(
    () => {
      const scene = ours(layout);
      settleAll();
      scene.destroy();
    },
    () => {
      const scene = bare(300, texture);
      // Both scenes know the size of every text.
      for (const child of scene.children) if (child instanceof Text) child.getLocalBounds();
      scene.destroy({ children: true });
    },
    30,
  );
}

/** A book of so many words, through which the player scrolls. `letter`: no other book has the same texts at hand. */
function wordBook(letter: string, count: number) {
  const book = new CollectBookUI();
  const table = new WordTable(book, { heading: ({ title }) => title, picked() {} });
  const texts = Array.from({ length: count }, (_, i) => `${letter}${i}`);
  const words = texts.map((text) => ({ Word: text, Cn: text, Symbol: text }));
  table.show([{ title: 'all', words }]);
  let at = 0;
  let step = 25;
  return () => {
    at += step;
    // The step turns round at both ends: 96 calls of 25 take `at` from 0 to 2400, and the next 96
    // bring it back to 0.
    if (at <= 0 || at >= 2400) step = -step;
    book.itemViewList.scrollValue = at;
    settleAll();
    draw(book.display);
  };
}

/**
 * Both sides are the same screen, so a ratio near 1 means that scrolling hardly gets dearer with
 * the length of the book.
 */
const scroll = async () => ratio(wordBook('a', 5000), wordBook('b', 50), 100);

async function memory() {
  const used = async (times: number) => {
    for (let i = 0; i < times; i++) {
      const screen = new ShowcaseView();
      screen.show();
      // The screen stays open for a frame. `ratio` replaces `requestAnimationFrame` with one that
      // never calls back, so this would hang in a page where `ratio` has run.
      await new Promise(requestAnimationFrame);
      screen.close();
    }
    await passed(300);
    const { gc, performance } = globalThis as never as {
      gc(): void;
      performance: { memory: { usedJSHeapSize: number } };
    };
    // Garbage goes first, so that only what is still held counts. `gc` exists because the runner
    // starts the browser with `--expose-gc`.
    gc();
    return performance.memory.usedJSHeapSize;
  };
  const early = await used(20);
  // These 180 openings come on top of the first 20, so the heap after 200 is compared with the
  // heap after 20.
  return (await used(180)) / early;
}

GameConfig.init();
await startEngine();
await new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));
await new Promise<void>((done) => load('res/atlas/img/dialog.atlas', { done: () => done() }));

// The figure shall show what our layer costs, not how fast this machine fills pixels.
renderer.resize(130, 70);

Object.assign(globalThis, {
  bench: { frame, build, scroll, memory, ...replies, ...dragging, ...covered, ...playing },
});
