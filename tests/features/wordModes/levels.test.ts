import { beforeEach, expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { WordMode } from '../../../src/core/rules/wordMode';
import { Dialog } from '../../../src/engine/screen';
import { playLevel } from '../../../src/widgets/playing/playLevel';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { setOut } from '../adventure/levels';

/** Stands for the screen of a mode. */
class Mode extends Dialog {
  goesOnWith?: WordMode;
  source = '';
  constructor(readonly given: unknown[]) {
    super();
    this.closeEffect = null;
  }
  setSourceTxt(source: string) {
    this.source = source;
  }
}

const CAT = { word: 'cat', Cn: '猫', Symbol: '', Phonic: 'cat', Syllable: 'cat' };
let line: ReturnType<typeof openLine>;
const opened: [name: string, mode: Mode][] = [];
const NAMES = ['CopyModeView', 'NewComposeWordView', 'WordGameView', 'WordBossGameView'];

beforeEach(() => {
  line = openLine();
  useFiles({});
  hearSounds();
  setOut(2, 0);
  opened.length = 0;
  const load = (name: string) => async () =>
    class extends Mode {
      constructor(...given: unknown[]) {
        super(given);
        opened.push([name, this]);
      }
    };
  setScreens(Object.fromEntries(NAMES.map((name) => [name, { load: load(name) }])));
});

async function choose(next: WordMode) {
  const [, mode] = opened[opened.length - 1];
  // Set before `close()`, so that it already stands there when the closing is heard.
  mode.goesOnWith = next;
  mode.close();
  // Only this mode waits for an answer of the server here; without it the screen would not be
  // there for the next `choose`.
  if (next === WordMode.Compose) line.answer({ Data: [CAT] }, 'WordGame.WordsCompress');
  await step(100);
}

it('leads who lost a level back to it, from one exercise to the next', async () => {
  await playLevel(WordMode.Dictation, 1, 5);
  await choose(WordMode.Copy);
  await choose(WordMode.Compose);
  await choose(WordMode.Dictation);
  const composed = expect.objectContaining({ wordData: expect.objectContaining({ Words: ['cat'] }) });
  expect(opened.map(([name, { given, source }]) => [name, source, ...given])).toEqual([
    ['WordGameView', '魔法森林/05关', 2, 1, 5, '105'],
    ['CopyModeView', '魔法森林/05关', 1, 5, '105'],
    ['NewComposeWordView', '魔法森林/05关', 1, 5, '105', composed, 1],
    ['WordGameView', '魔法森林/05关', 2, 1, 5, '105'],
  ]);
});

it('lets the guardian of an island be challenged again', async () => {
  // The same mode opened `WordGameView` for level 5; level 25 gets the boss screen, both at first
  // and when it is taken again.
  await playLevel(WordMode.Dictation, 1, 25);
  await choose(WordMode.Dictation);
  expect(opened.map(([name]) => name)).toEqual(['WordBossGameView', 'WordBossGameView']);
});
