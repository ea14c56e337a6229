import { openBrowser } from '../chromium';
import { serve } from '../serve';
import { measureWayHome } from './home';
import { measureStart } from './start';

interface Figure {
  name: string;
  unit: string;
  limit: number;
}

/** Measured inside a page, next to the bare library doing the same. */
const IN_PAGE: Record<string, Figure> = {
  frame: { name: 'frame of 600 nodes to the bare library', unit: 'ratio', limit: 1.1 },
  drag: {
    name: "frame of the hub while its island is dragged, to the bare library's",
    unit: 'ratio',
    limit: 1.25,
  },
  game: { name: "frame of the busiest mini game to the bare library's", unit: 'ratio', limit: 1.25 },
  build: { name: 'building 300 nodes to making bare ones', unit: 'ratio', limit: 2 },
  scroll: { name: 'scrolling a book of 5000 words to one of 50', unit: 'ratio', limit: 1.1 },
  memory: { name: 'memory after opening a screen 200 times to 20', unit: 'ratio', limit: 1.05 },
  view: { name: "frame of a view over the hub to the view's alone", unit: 'ratio', limit: 1.05 },
  mode: { name: "frame of a word mode over the hub to the mode's alone", unit: 'ratio', limit: 1.05 },
  replies: { name: '10000 messages from text to records, to the bare parser', unit: 'ratio', limit: 3 },
  packed: { name: 'a packed reply of 1 MB to the bare inflater and parser', unit: 'ratio', limit: 1.2 },
};

/** Of the built game, as a new player meets it. */
const START = {
  playable: {
    name: 'from opening the address to a playable game, to the bare files',
    unit: 'ratio',
    limit: 9,
  },
  home: {
    name: 'from the login to an island that can be dragged, to the bare files',
    unit: 'ratio',
    limit: 9,
  },
  shown: { name: 'compressed download before the first screen shows, without fonts', unit: 'KB', limit: 600 },
};

const asked = process.argv.slice(2);
const wanted = (name: string) => !asked.length || asked.includes(name);
const short = (value: number) => Math.round(value * 1000) / 1000;
const tell = ({ name, unit, limit }: Figure, value: number, beside?: Record<string, number>) => {
  console.log(JSON.stringify({ name, value: short(value), unit, limit, ...beside }));
  if (value > limit) process.exitCode = 1;
};

const game = await serve(0);
const browser = await openBrowser(['--enable-precise-memory-info', '--js-flags=--expose-gc']);
try {
  for (const [name, figure] of Object.entries(IN_PAGE)) {
    if (!wanted(name)) continue;
    const page = await browser.newPage({ viewport: { width: 1300, height: 700 } });
    page.on('pageerror', (error) => console.error(error.message));
    await page.goto(`${game.address}/scripts/bench/page.html`);
    await page.waitForFunction('globalThis.bench');
    tell(figure, (await page.evaluate(`bench.${name}()`)) as number);
    await page.close();
  }
  if (wanted('start')) {
    const { ratio, seconds, kilobytes } = await measureStart(browser);
    tell(START.playable, ratio, { seconds: short(seconds) });
    tell(START.shown, kilobytes);
  }
  if (wanted('home')) {
    const { ratio, seconds } = await measureWayHome(browser);
    tell(START.home, ratio, { seconds: short(seconds) });
  }
} finally {
  await browser.close();
  await game.close();
}
