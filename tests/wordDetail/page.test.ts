/*
 * Opens the word page with a dictionary service whose requests are caught instead of sent, so a
 * test decides when, in what order and how each one is answered. The callbacks of a request are
 * kept in answers and losses under the same index: 0 for the word the dialog opens with, 1 for the
 * next word set on the page. What the page then shows is read from the titles of its boxes.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { dictionary, wordPage } from '../../content/words/records';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import type { GameNode } from '../../src/engine/node';
import { stage } from '../../src/engine/stage';
import type { DictionaryEntry } from '../../src/net/protocol/dictionary';
import { TestDis } from '../../src/net/TestDis';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { GameConfig } from '../../src/view/GameConfig';
import { DetailBox } from '../../src/wordDetail/boxes/DetailBox';
import { WordDetailsDialog } from '../../src/wordDetail/WordDetailsDialog';
import type { WordDetailView } from '../../src/wordDetail/WordDetailView';
import { hearSounds, step, useFiles } from '../support/engine';
import { lift, move, press, tap } from '../support/player';

type Answer = (reply: { Code: number; Data?: DictionaryEntry }) => void;

const { mywordService } = PbServiceManager;
let answers: Answer[];
let losses: ((reason: string) => void)[];
let dialog: WordDetailsDialog;
let page: WordDetailView;

beforeEach(() => {
  GameConfig.init();
  GameData.userInfoModule = { roleId: 101 } as never;
  stage.resize(1300, 700);
  useFiles({});
  hearSounds();
  vi.stubGlobal('fetch', async () => ({ status: 404 }));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The arrays are looked up when a request is made, so show can replace them before it builds a
  // dialog.
  vi.spyOn(mywordService, 'getWordThirdLibInfo').mockImplementation((_word, done, failed) => {
    answers.push(done as Answer);
    losses.push(failed as (typeof losses)[0]);
  });
  // A saved order of boxes would otherwise pass from one test to the next.
  storage.removeItem('sortListData');
  GameData.guideStep = 30;
});

afterEach(async () => {
  // The dialog closes while the mocks are still in place, and they are taken away after its
  // closing time.
  dialog.close();
  await step(500);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

function show(word: string) {
  answers = [];
  losses = [];
  dialog = new WordDetailsDialog(wordPage(word));
  dialog.popup();
  page = dialog.page;
}

/**
 * With a code other than 200 the reply carries no entry.
 */
async function open(word: string, Code = 200) {
  show(word);
  answers[0]({ Code, Data: Code === 200 ? dictionary(word) : undefined });
  await step(1000);
}

/**
 * The content also holds nodes that are not boxes, such as the picture at index 0.
 */
const boxes = () => page.contentBox.children.filter((node) => node instanceof DetailBox);
const titles = () => boxes().map((box) => box.titleTxt.text);

it('stacks what is known of the word, in order', async () => {
  await open('rainy');
  expect(titles()).toEqual(['词根助记', '完整释义', '例句', '派生树', '同根词', '反义词']);
  expect(page.isRenderComplete).toBe(true);
});

it('shows what the word itself tells when the dictionary refuses, or no answer comes', async () => {
  await open('rainy', 400);
  expect([titles(), page.isRenderComplete]).toEqual([['例句'], true]);
  page.setWordData(wordPage('sofa'));
  // Index 1 is the request for sofa. A lost connection must end like a refusal, with the page
  // complete from the word's own data.
  losses[1]('connection lost');
  await step(500);
  expect([titles(), page.isRenderComplete]).toEqual([['例句', '谐音助记'], true]);
});

it('takes only the entry of the word on show', async () => {
  show('cat');
  page.setWordData(wordPage('rainy'));
  // This entry comes late, for a word no longer on show. It must neither add boxes nor mark the
  // page as complete.
  answers[0]({ Code: 200, Data: dictionary('cat') });
  await step(500);
  expect([titles(), page.isRenderComplete]).toEqual([[], false]);
  answers[1]({ Code: 200, Data: dictionary('rainy') });
  await step(500);
  expect(page.cnLabel.text).toBe('下雨的');
  expect(titles()).toContain('派生树');
});

it('unfolds one box alone, and puts all back where the player was', async () => {
  await open('rainy');
  page.detailPanel.scrollTo(0, 700);
  // The place is read back instead of taken as 700, since the panel may not scroll that far.
  const { scrollY } = page.detailPanel;
  // Index 4 of the six boxes of rainy is 同根词.
  tap(boxes()[4].moreIcon);
  expect([titles(), page.sortBtn.visible, page.backBtn.visible]).toEqual([['同根词'], false, true]);
  tap(page.backBtn);
  await step(200);
  expect(titles()).toHaveLength(6);
  expect(page.contentBox.children[0]).toBe(page.imgBg);
  expect(page.detailPanel.scrollY).toBe(scrollY);
});

it('keeps the order and the choice of boxes that were saved', async () => {
  await open('rainy');
  tap(page.sortBtn);
  const row = (index: number, part: string) => page.sortList.cellAt(index)?.child(part) as GameNode;
  // Switches off 词根助记, the first row. The drag then takes 例句 from row 2 to the top, which leaves
  // five boxes beginning with 例句 and 完整释义.
  tap(row(0, 'stateIcon'));
  press(row(2, 'sortIcon'));
  move(row(0, 'sortIcon'));
  lift(row(0, 'sortIcon'));
  tap(page.saveBtn);
  await step(500);
  expect(titles()).toEqual(['例句', '完整释义', '派生树', '同根词', '反义词']);
  dialog.close();
  await step(500);
  // This is a new dialog, so the order can come only from what was saved.
  await open('rainy');
  expect(titles()).toEqual(['例句', '完整释义', '派生树', '同根词', '反义词']);
});

it('tells the guided study once for each press, and never twice in a second', async () => {
  await open('cat');
  const heard = vi.fn();
  TestDis.AddNotice('DetailBoxNextWord', page, heard);
  page.setStudyMode();
  await step(300);
  tap(page.nextBtn);
  // The second tap follows at once and is swallowed. The one after 1100 ms counts again, which
  // makes two.
  tap(page.nextBtn);
  await step(1100);
  tap(page.nextBtn);
  expect(heard).toHaveBeenCalledTimes(2);
});
