/*
 * Runs the benchmarks from the command line and prints one line of JSON for each figure. It starts
 * a server and a browser, and for each wanted entry of `IN_PAGE` calls the function of that name
 * in a new page. `start` goes its own way through `measureStart`. `tell` pairs values with figures
 * by position, and a value above its limit makes the exit code 1.
 */
import { openBrowser } from '../chromium';
import { serve } from '../serve';
import { stop } from '../setup.mjs';
import { measureStart } from './start';

interface Figure {
  name: string;
  unit: string;
  limit: number;
}

/** What a hub adds that lies beneath a screen: nothing to draw, and hardly any work. */
const covered = (screen: string): Figure[] => [
  {
    name: `drawing that a hub beneath ${screen} adds, in calls and corners of triangles`,
    unit: 'count',
    limit: 0,
  },
  { name: `time that a hub beneath ${screen} adds to a frame, without drawing`, unit: 'ms', limit: 0.05 },
];

/** Measured inside a page. Ratios are those of processor time, next to the bare library doing the same. */
const IN_PAGE: Record<string, Figure[]> = {
  frame: [{ name: 'frame of 600 nodes to the bare library', unit: 'ratio', limit: 1.1 }],
  drag: [
    {
      name: "frame of the hub while its island is dragged, to the bare library's",
      unit: 'ratio',
      limit: 1.2,
    },
  ],
  game: [{ name: "frame of the busiest mini game to the bare library's", unit: 'ratio', limit: 1.15 }],
  build: [{ name: 'building 300 nodes to making bare ones', unit: 'ratio', limit: 2 }],
  scroll: [{ name: 'scrolling a book of 5000 words to one of 50', unit: 'ratio', limit: 1.1 }],
  memory: [{ name: 'memory after opening a screen 200 times to 20', unit: 'ratio', limit: 1.05 }],
  view: covered('a view'),
  mode: covered('a word mode'),
  replies: [{ name: '10000 messages from text to records, to the bare parser', unit: 'ratio', limit: 3 }],
  packed: [{ name: 'a packed reply of 1 MB to the bare inflater and parser', unit: 'ratio', limit: 1.2 }],
};

/** Of the built game, which a browser has never seen, next to the bare library's first picture of the same files. */
const START: Figure[] = [
  { name: 'from opening the address to the first screen, to the bare library', unit: 'ratio', limit: 2 },
  { name: "from the login to the player's island, to the bare library", unit: 'ratio', limit: 0.8 },
  { name: 'compressed download before the first screen shows, without fonts', unit: 'KB', limit: 600 },
];

const names = [...Object.keys(IN_PAGE), 'start'];
const asked = process.argv.slice(2);
/**
 * Checked before server and browser start, so a mistyped name costs no waiting.
 */
const unknown = asked.find((name) => !names.includes(name));
if (unknown) stop(`There is no figure "${unknown}". There are: ${names.join(', ')}`);
/**
 * Without arguments, every figure is wanted.
 */
const wanted = (name: string) => !asked.length || asked.includes(name);
const short = (value: number) => Math.round(value * 1000) / 1000;
const tell = (figures: Figure[], values: number[]) => {
  for (const [i, { name, unit, limit }] of figures.entries()) {
    console.log(JSON.stringify({ name, value: short(values[i]), unit, limit }));
    // Compares the value before rounding: 1.1004 is printed as 1.1 and still exceeds a limit of
    // 1.1. Setting the exit code, rather than exiting, lets the other figures and the cleanup run.
    if (values[i] > limit) process.exitCode = 1;
  }
};

const game = await serve(0);
/**
 * `memory` needs both flags: one for exact heap sizes, the other for a `gc` that the page can
 * call.
 */
const browser = await openBrowser(['--enable-precise-memory-info', '--js-flags=--expose-gc']);
const system = await browser.newBrowserCDPSession();

/** Milliseconds that processors have worked so far for the open page, and for what draws it. */
async function processorTime() {
  // `cpuTime` is in seconds and grows over the life of a process, so callers subtract two
  // readings. The sum takes in every renderer of this browser, so another busy page would count
  // too.
  const { processInfo } = await system.send('SystemInfo.getProcessInfo');
  const drawing = processInfo.filter(({ type }) => type === 'renderer' || type === 'GPU');
  return drawing.reduce((sum, { cpuTime }) => sum + cpuTime * 1000, 0);
}

try {
  for (const [name, figures] of Object.entries(IN_PAGE)) {
    if (!wanted(name)) continue;
    // Each name gets a new page, since benchmarks change theirs for good: `ratio` turns off
    // `requestAnimationFrame`, and `openLine` swaps the socket.
    const page = await browser.newPage({ viewport: { width: 1300, height: 700 } });
    page.on('pageerror', (error) => console.error(error.message));
    await page.exposeFunction('processorTime', processorTime);
    await page.goto(`${game.address}/scripts/bench/page.html`);
    await page.waitForFunction('globalThis.bench');
    // `flat` lets a benchmark return one number or a list. `view` and `mode` have two figures
    // each, so they need two values in the same order.
    tell(figures, [await page.evaluate(`bench.${name}()`)].flat() as number[]);
    await page.close();
  }
  // The values must come in the order of `START`: first screen, island, download.
  if (wanted('start')) tell(START, await measureStart(browser));
} finally {
  await browser.close();
  await game.close();
}
