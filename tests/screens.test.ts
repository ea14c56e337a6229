import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { openScreen, type Screens, setScreens } from '../src/app/openScreen';
import { ResConfig } from '../src/app/ResConfig';
import { forgetAll } from '../src/engine/load/cache';
import { has, load } from '../src/engine/load/load';
import type { GameNode } from '../src/engine/node';
import { type Owner, onRelease } from '../src/engine/owner';
import { screens } from '../src/engine/stack';
import { stage } from '../src/engine/stage';
import { MessageManager } from '../src/net/MessageManager';
import { PbSocket } from '../src/net/PbSocket';
import { TestDis } from '../src/net/TestDis';
import { SCREENS } from '../src/screens';
import { PbServiceManager } from '../src/service/PbServiceManager';
import { allSamples } from '../src/showcase/samples';
import { closeAll, serve } from './server/client';
import { inFolder, step, useFiles } from './support/engine';
import { useFilms } from './support/films';
import { startGame } from './support/wholeGame';

const onTheWay: Promise<unknown>[] = [];
const samples = await allSamples();
const named = Object.entries<Screens[string]>(SCREENS);
// Screens that need arguments have a sample of the same name.
const opened = {
  ...Object.fromEntries(named.map(([name]) => [name, () => openScreen(name as 'BagDialog')])),
  ...samples,
};

beforeAll(async () => {
  setScreens(SCREENS);
  useFiles((path) => {
    if (!path.startsWith('http')) return inFolder('public')(path);
    const answer = fetch(path).then(async (found) =>
      found.ok ? new Uint8Array(await found.arrayBuffer()) : undefined,
    );
    onTheWay.push(answer);
    return answer;
  });
  const server = await serve();
  const groups = ['ch', 'gl-', 'a', 'n', 'ar', 'oo'].map((letters) => `phonics/group/${letters}`);
  const videos = ['videos/course/3', 'videos/eyeDefend', 'videos/dubbing/cake'];
  const films = [...videos, 'phonics/symbol/26', 'phonics/letter/a', 'phonics/letter/b', ...groups];
  useFilms(Object.fromEntries(films.map((name) => [`${server.url}/assets/${name}.mp4`, {}])));
  await startGame(server.url, 'demo', wait);
  await PbServiceManager.accountService.accountInfoRequest();
});

afterAll(async () => {
  PbSocket.cleanSocket();
  await closeAll();
});

/** Who listens on the bus, and to what they began to listen last. */
const listening = new Map<Owner, string>();
onRelease((owner) => listening.delete(owner));
const { addMessage } = MessageManager;
MessageManager.addMessage = (key, target, handler, receiver) => {
  listening.set(target, key);
  addMessage(key, target, handler, receiver);
};
const { AddNotice } = TestDis;
TestDis.AddNotice = (name, owner, handler) => {
  listening.set(owner, name);
  AddNotice(name, owner, handler);
};

/** Logical time passes, and what is asked of the server on the way is answered. */
async function wait(ms: number) {
  await step(ms / 2);
  await Promise.all(onTheWay.splice(0));
  await step(ms / 2);
}

/** How large each text is seen, in pixels. */
function textsIn(node: GameNode, scale = 1): [GameNode, number][] {
  if (!node.visible || !node.alpha) return [];
  const seen = scale * Math.abs(node.scaleY);
  const { text, fontSize = 0 } = node as GameNode & { text?: unknown; fontSize?: number };
  const own: [GameNode, number][] = typeof text === 'string' && text.trim() ? [[node, fontSize * seen]] : [];
  return [...own, ...node.children.flatMap((child) => textsIn(child, seen))];
}

const SMALLEST_PHONE = [844, 390] as const;
/** In pixels; layouts round a little. */
const READABLE = 11.9;
/** Paper, galleries, the island from afar, and boxes that their book shows larger. */
const MINIATURES = /^(export|figures|space|wordBoxes)/i;

/** Texts that can't be read on a phone. Those that are just growing will be. */
async function tinyTexts(name: string) {
  if (MINIATURES.test(name)) return [];
  stage.resize(...SMALLEST_PHONE);
  const texts = () => screens.screens.flatMap((screen) => textsIn(screen));
  const before = new Map(texts());
  await wait(100);
  return texts()
    .filter(([node, size]) => size < READABLE && before.get(node) === size && size > 0)
    .map(([node, size]) => `${(node as unknown as { text: string }).text}: ${size.toFixed(1)} px`);
}

it.each(Object.entries(opened))(
  '%s opens, follows the window, can be read on a phone, closes, and leaves nothing',
  async (name, open) => {
    const complaints: string[] = [];
    for (const way of ['warn', 'error'] as const)
      vi.spyOn(console, way).mockImplementation((...words) => {
        // A busy machine answers late; that says nothing about the screen.
        if (!words.join(' ').includes('慢请求统计')) complaints.push(words.join(' '));
      });
    let isShown = false;
    const shown = Promise.resolve(open()).finally(() => {
      isShown = true;
    });
    await wait(1000);
    // A busy machine may take longer for an answer than the game's time lasts.
    while (!isShown) {
      await new Promise((later) => setTimeout(later, 20));
      await step(40);
    }
    await shown;
    expect(screens.screens.length).toBeGreaterThan(0);
    const tiny = await tinyTexts(name);
    stage.resize(1000, 700);
    stage.resize(1300, 700);
    // The end of a guide opens what comes next.
    while (screens.screens.length) {
      for (const screen of screens.screens.reverse()) screen.close();
      await wait(1000);
    }
    vi.restoreAllMocks();
    const expected = name === 'videoMissing' ? [expect.stringContaining('missing')] : [];
    const left = [...listening.values()];
    listening.clear();
    expect({ complaints, left, tiny }).toEqual({ complaints: expected, left: [], tiny: [] });
  },
);

it('leads only to screens that there are', () => {
  const next = named.flatMap(([, { leadsTo = [] }]) => leadsTo);
  expect(next.filter((name) => !(name in SCREENS))).toEqual([]);
});

/** Pictures and figures in sight that aren't in memory. Who lives there, even in an egg, and what is taught is no part of a screen. */
function lateIn(node: GameNode): string[] {
  if (!node.visible || !node.alpha) return [];
  const { skin, url = skin } = node as GameNode & { skin?: string; url?: string };
  const files = url && !/^http|monster|\/pet\/|XT0/.test(url) ? [url, url.replace(/sk$/, 'png')] : [];
  return [...files.filter((file) => !has(file)), ...node.children.flatMap(lateIn)];
}

const withSet = named.flatMap(([name, { set }]) => (set ? name : []));

it.each(withSet)('%s has in memory what its first frame shows', async (name) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  forgetAll();
  load([...ResConfig.getResByName('login'), ...ResConfig.getResByName('home')]);
  await wait(100);
  const late = new Map<GameNode, string[]>();
  const look = () => {
    for (const screen of screens.screens) if (!late.has(screen)) late.set(screen, lateIn(screen));
  };
  const looked = stage.on('screens', look, late);
  await Promise.all([opened[name](), wait(1000)]);
  looked();
  for (const screen of screens.screens.reverse()) screen.close();
  await wait(1000);
  expect(late.size).toBeGreaterThan(0);
  expect([...late.values()].flat()).toEqual([]);
});
