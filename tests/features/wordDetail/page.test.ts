/*
 * Checks the word page in two ways. Most tests open the whole dialog, answer its dictionary
 * request over line and read the titles of the boxes that were built; the last two lay out only
 * the spelling area on a bare UI and compare rectangles for overlap. The helpers show and open
 * replace the shared dialog and page, so a test that needs an earlier page must hold on to it.
 * Player data, storage and stage size are set anew before each test, because the page reads them
 * while it is built.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { dictionary, wordPage } from '../../../content/words/records';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import type { GameNode } from '../../../src/engine/node';
import { overlap } from '../../../src/engine/place';
import { screens } from '../../../src/engine/stack';
import { stage } from '../../../src/engine/stage';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { DetailBox } from '../../../src/features/wordDetail/boxes/DetailBox';
import type { SpokenRow } from '../../../src/features/wordDetail/boxes/SpokenRow';
import { SpellingArea, Tab } from '../../../src/features/wordDetail/spelling/SpellingArea';
import type { SymbolSplitView } from '../../../src/features/wordDetail/spelling/SymbolSplitView';
import { WordDetailsDialog } from '../../../src/features/wordDetail/WordDetailsDialog';
import type { WordDetailView } from '../../../src/features/wordDetail/WordDetailView';
import { WordDetailViewUI } from '../../../src/features/wordDetail/WordDetailViewUI';
import { SoundUtil } from '../../../src/sound/SoundUtil';
import { wordVoice } from '../../../src/sound/voicePaths';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { lift, move, press, tap } from '../../support/player';

let line: ReturnType<typeof openLine>;
let dialog: WordDetailsDialog;
let page: WordDetailView;

beforeEach(() => {
  GameConfig.init();
  GameData.userInfoModule = { roleId: 101 } as never;
  stage.resize(1300, 700);
  useFiles({});
  hearSounds();
  // Every fetch ends in 404, so no test depends on a network or on files being there.
  vi.stubGlobal('fetch', async () => ({ status: 404 }));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  line = openLine();
  storage.removeItem('sortListData');
  // Far enough in the guide for all buttons to work; the test about new players goes back to 6
  // itself.
  GameData.guideStep = 30;
});

afterEach(async () => {
  // Dialogs close and get 500 ms to finish while the stubs still stand, so that nothing they do on
  // the way out reaches the real fetch or console.
  screens.closeAll();
  await step(500);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

function show(word: string) {
  dialog = new WordDetailsDialog(wordPage(word));
  dialog.popup();
  page = dialog.page;
}

/**
 * Any code but 200 arrives without data, as a refusal does. Tests that need the time before the
 * answer call show instead.
 */
async function open(word: string, Code = 200) {
  show(word);
  line.answer({ Code, Data: Code === 200 ? dictionary(word) : undefined });
  await step(1000);
}

/**
 * The default is evaluated at each call, so it means the page opened last. The content box also
 * holds the background, which the filter leaves out.
 */
const boxes = (of = page) => of.contentBox.children.filter((node) => node instanceof DetailBox);
const titles = (of = page) => boxes(of).map((box) => box.titleTxt.text);

it('stacks what is known of the word, in order', async () => {
  await open('rainy');
  expect(titles()).toEqual(['词根助记', '完整释义', '例句', '派生树', '同根词', '反义词']);
  expect(page.isRenderComplete).toBe(true);
});

it('shows what the word itself tells when the dictionary refuses, or no answer comes', async () => {
  await open('rainy', 400);
  // The example sentences come with the word's own record, so they appear without a dictionary
  // entry, and the page still counts as complete.
  expect([titles(), page.isRenderComplete]).toEqual([['例句'], true]);
  page.setWordData(wordPage('sofa'));
  line.lose();
  await step(500);
  expect([titles(), page.isRenderComplete]).toEqual([['例句', '谐音助记'], true]);
});

it('takes only the entry of the word on show', async () => {
  show('cat');
  page.setWordData(wordPage('rainy'));
  // The entry of cat arrives when the page has already moved on to rainy. It must neither build
  // boxes nor mark the page complete; only the second answer does.
  line.answer({ Data: dictionary('cat') });
  await step(500);
  expect([titles(), page.isRenderComplete]).toEqual([[], false]);
  line.answer({ Data: dictionary('rainy') });
  await step(500);
  expect(page.cnLabel.text).toBe('下雨的');
  expect(titles()).toContain('派生树');
});

it('unfolds one box alone, and puts all back where the player was', async () => {
  await open('rainy');
  page.detailPanel.scrollTo(0, 700);
  // The position is read back instead of assuming 700, since the panel may stop earlier if its
  // content is shorter.
  const { scrollY } = page.detailPanel;
  // Index 4 is 同根词 in the order checked by the first test of this file.
  tap(boxes()[4].moreIcon);
  expect([titles(), page.sortBtn.visible, page.backBtn.visible]).toEqual([['同根词'], false, true]);
  tap(page.backBtn);
  await step(200);
  expect(titles()).toHaveLength(6);
  expect(page.contentBox.children[0]).toBe(page.imgBg);
  expect(page.detailPanel.scrollY).toBe(scrollY);
});

it.each([
  ['rainy', true],
  ['cup', false],
])('offers to unfold the family tree of %s: %s', async (word, unfolds) => {
  await open(word);
  const tree = boxes().find(({ titleTxt }) => titleTxt.text === '派生树');
  // If the box were absent, the optional chain would give undefined and fail both cases, so cup
  // must have a family tree too, just one without the button.
  expect(tree?.moreIcon.visible).toBe(unfolds);
});

it('says an opposite whose text or button is tapped', async () => {
  await open('rainy');
  const said = vi.spyOn(SoundUtil, 'playSound');
  // The opposites are the last of the six boxes, so the panel is scrolled far down before they are
  // tapped.
  page.detailPanel.scrollTo(0, 2000);
  const [opposite] = boxes()[5].vBox.children as SpokenRow[];
  tap(opposite.vBox);
  tap(opposite.soundImg);
  const voice = wordVoice(dictionary('rainy')?.antonyms?.[0].word[0] ?? '', GameData.useUS);
  expect(said.mock.calls.map(([path]) => path)).toEqual([voice, voice]);
});

it('leaves another page that is open alone', async () => {
  await open('rainy');
  const below = page;
  await open('rainy');
  page.detailPanel.scrollTo(0, 700);
  tap(boxes()[4].moreIcon);
  await step(200);
  expect([titles(), titles(below).length, below.backBtn.visible]).toEqual([['同根词'], 6, false]);
  tap(page.backBtn);
  await step(200);
  // Seven children are the six boxes and the background. Both pages show the same word, so a
  // handler that reached every open page would have folded the lower one as well.
  expect([titles(), below.contentBox.children.length]).toEqual([titles(below), 7]);
});

it('keeps the order and the choice of boxes that were saved', async () => {
  await open('rainy');
  tap(page.sortBtn);
  const row = (index: number, part: string) => page.sortList.cellAt(index)?.child(part) as GameNode;
  // Row 0 is switched off, then row 2 is dragged by its icon to the top. So 词根助记 disappears and 例句
  // moves from third to first, while the others keep their order.
  tap(row(0, 'stateIcon'));
  press(row(2, 'sortIcon'));
  move(row(0, 'sortIcon'));
  lift(row(0, 'sortIcon'));
  tap(page.saveBtn);
  await step(500);
  expect(titles()).toEqual(['例句', '完整释义', '派生树', '同根词', '反义词']);
  dialog.close();
  await step(500);
  // A new dialog has to read the order from storage, which shows that saving went further than the
  // open page.
  await open('rainy');
  expect(titles()).toEqual(['例句', '完整释义', '派生树', '同根词', '反义词']);
});

it('tells the guided study once for each press, and never twice in a second', async () => {
  await open('cat');
  const heard = vi.fn();
  page.on('next', heard, page);
  page.setStudyMode();
  await step(300);
  tap(page.nextBtn);
  // This second tap follows at once and is swallowed. The one after 1100 ms counts again, which
  // makes two events for three taps.
  tap(page.nextBtn);
  await step(1100);
  tap(page.nextBtn);
  expect(heard).toHaveBeenCalledTimes(2);
});

it('lets new players go on only, and shows it, until the guide has come to the other ways', async () => {
  await open('cat');
  GameData.guideStep = 6;
  page.setStudyMode();
  page.setWordData(wordPage('sofa'));
  line.answer({ Data: dictionary('sofa') });
  await step(1000);
  const { spellTab1, spellTab2, spellTab3, sortBtn, moreImg, nextBtn } = page;
  // Gives the six flags in the order of the line above: three spelling tabs, sorting, more, next.
  // True means that the button can't be used.
  const dead = () =>
    [spellTab1, spellTab2, spellTab3, sortBtn, moreImg, nextBtn].map(({ disabled }) => disabled);
  expect(dead()).toEqual([false, true, true, true, true, false]);
  // The step about more covers all other ways, and they look like it.
  tap(nextBtn);
  expect(dead()).toEqual([false, true, true, false, false, true]);
  // Who has looked at more is led to the next word once again, and not kept longer.
  page.shorOrHideMore();
  expect(dead()).toEqual([false, true, true, true, true, false]);
  // Lets the pause of one second between two presses pass; without it the next tap would be
  // ignored and the buttons would stay locked.
  await step(1100);
  tap(nextBtn);
  expect(dead()).not.toContain(true);
  page.setWordData(wordPage('cat'));
  line.answer({ Data: dictionary('cat') });
  await step(1000);
  // On the following word nothing is locked any more, but the next button is still pointed out.
  expect([isCalled(nextBtn), dead().includes(true)]).toEqual([true, false]);
});

it.each(['banana', 'kindergarten', 'artificial intelligence'])(
  'keeps the sounds of "%s" and their films apart, above the buttons of guided study',
  (word) => {
    const ui = new WordDetailViewUI();
    new SpellingArea(ui, vi.fn(), vi.fn()).show(wordPage(word), dictionary(word));
    const cards = ({ children }: GameNode) => children.flatMap((row) => row.children);
    const around = [ui.preBtn, ui.nextBtn];
    const covered = (node: GameNode, others: GameNode[]) =>
      others.some((other) => other !== node && overlap(node.rectIn(ui), other.rectIn(ui)));

    const letters = cards(ui.phonicSplitBox);
    expect(letters.filter((card) => covered(card, [...letters, ...around]))).toEqual([]);
    const symbols = cards(ui.symbolSplitBox) as SymbolSplitView[];
    // The count is compared with the dictionary first, as the loop below would pass without
    // checking anything if no symbols had been laid out.
    expect(symbols).toHaveLength(dictionary(word)?.symbol_split.length ?? 0);
    for (const symbol of symbols) {
      // A film may cover the symbol it belongs to, so each symbol is left out of its own list of
      // neighbours.
      const others = [...symbols.filter((other) => other !== symbol), ...around];
      expect([covered(symbol, others), covered(symbol.videoBox, others)]).toEqual([false, false]);
    }
  },
);

it.each(['cat', 'artificial intelligence'])('keeps the picture of "%s" on all pages, and free', (word) => {
  const ui = new WordDetailViewUI();
  const area = new SpellingArea(ui, vi.fn(), vi.fn());
  area.show(wordPage(word), dictionary(word));
  area.place(true);
  // The buttons of guided study are shown here so that they take part in the comparison; hidden
  // nodes are filtered out at the end.
  ui.btnBox.visible = true;
  for (const tab of [Tab.split, Tab.phonics, Tab.whole]) {
    area.choose(tab);
    area.changeSpellType();
    const { figureBox, wordBox, symbolBox, cnLabel, phonicSplitBox, symbolSplitBox, btnBox } = ui;
    const others = [wordBox, symbolBox, cnLabel, phonicSplitBox, symbolSplitBox, btnBox];
    const picture = figureBox.children[0].rectIn(ui);
    const covering = others.filter((node) => overlap(picture, node.rectIn(ui)));
    // What belongs to another page stands there unseen.
    expect([figureBox.visible, covering.filter(({ visible }) => visible)]).toEqual([true, []]);
  }
});
