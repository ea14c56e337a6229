import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { cards, coords } from '../../../content/tables/levelTables';
import { monsterNames } from '../../../content/tables/monsters';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { CardBookView } from '../../../src/features/cardWar/book/CardBookView';
import { RARITIES, type Rarity } from '../../../src/features/cardWar/book/collection';
import { MessageManager } from '../../../src/net/MessageManager';
import { openLine } from '../../service/line';
import { hearSounds, step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

// The counts and names expected below come from these tables, so a change in the content can alter
// them without a change in the book.
Object.assign(GameData, { CardsData: cards(), coordsData: coords(), monsterNameList: monsterNames() });
hearSounds();

/**
 * With the three other numbers given in `beforeEach` these make nine owned cards, which the tabs
 * split into 6 UR, 1 SSR and 2 R.
 */
const MAGIC = [100, 101, 102, 103, 104, 105];
let line: ReturnType<typeof openLine>;
let book: CardBookView;
let tip: ReturnType<typeof vi.spyOn>;

// The order is fixed: the line must be open before the book asks for the owned cards, and the
// reply can come only after `popup`. Each test then starts on the SSR tab.
beforeEach(async () => {
  line = openLine();
  tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  setScreens(standIns('WorldMap'));
  GameData.nowBigID = 2;
  book = new CardBookView();
  book.popup();
  await answer([...MAGIC, 101001, 101002, 101025]);
});
afterEach(() => leaveGame(line));

/**
 * `frame` sits beside `Data` in the reply, so `{ Code: 500 }` turns it into a refusal.
 */
async function answer(Data: unknown, frame = {}) {
  line.answer({ Data, ...frame });
  await step(500);
}
/**
 * Relies on the tabs being drawn in the order of `RARITIES`.
 */
const openTab = (rarity: Rarity) => tap(book.typeList.shownCells[RARITIES.indexOf(rarity)]);
/** Few cards have a row of their own. */
const list = () => (book.fewList.visible ? book.fewList : book.cardList);
/**
 * Looked up at each call, because a change of tab may switch to the other list.
 */
const pocket = (index: number) => list().shownCells[index];
/**
 * Messages without a card number fall out, which leaves the numbers of the cards in the order they
 * were asked for.
 */
const asked = () => line.sent().flatMap(({ CardNo }) => CardNo ?? []);
const words = ['cat', 'dog'].map((Word) => ({ Word, Cn: `${Word}!`, Symbol: `[${Word}]` }));

it('counts what is owned of each rarity, and tells where to find the others', () => {
  const { typeList } = book;
  expect(typeList.shownCells.map(({ nameTxt }) => nameTxt.text)).toEqual([
    'SSR级 1/6',
    'UR级 6/6',
    'SR级 0/36',
    'R级 2/162',
  ]);
  // An owned card shows its name in colour. One that is missing is gray and shows the place where
  // it can be won instead.
  const shown = () =>
    list()
      .shownCells.slice(0, 3)
      .map(({ faceBox, nameTxt }) => [nameTxt.text, faceBox.gray]);
  expect(shown()).toEqual([
    ['树王\n西坝', false],
    ['水下管道城\n第31关', true],
    ['冰雪岛\n第37关', true],
  ]);
  openTab('R');
  expect(shown()).toEqual([
    ['青叶松果鼠', false],
    ['青叶慢慢蜗', false],
    ['魔法森林 第3关', true],
  ]);
});

it('opens the card that was tapped first, with its own words, and leads back', async () => {
  openTab('R');
  tap(pocket(0));
  tap(pocket(3));
  // The second tap came before the words of the first card and is dropped, so the words can't end
  // up on the wrong card.
  expect(asked()).toEqual([101001]);
  await answer(words);
  const rows = book.itemViewList.shownCells.map(({ wordTxt }) => wordTxt.text);
  expect([book.figureTxt.text, book.totalWordTxt.text, rows]).toEqual([
    '青叶松果鼠',
    '共计2词',
    ['cat', 'dog'],
  ]);
  tap(book.hideCardBtn);
  // The page gives way to the same tab as before, with its 162 cards, not to the first tab.
  expect([book.cardListBox.visible, book.cardShowBox.visible, list().length]).toEqual([true, false, 162]);
  // A refused one doesn't keep the book from the next.
  tap(pocket(3));
  await answer(undefined, { Code: 500, Msg: '稍后再试' });
  tap(pocket(4));
  // The refusal frees the book for the next request. Pocket 4 has no reply yet, so the page stays
  // hidden. Its number, 101006, shows that the place in the list can't be used to work out a
  // card's number.
  expect([asked(), book.cardShowBox.visible]).toEqual([[101001, 101005, 101006], false]);
});

it('looks a word up once, however often it is tapped meanwhile', async () => {
  tap(pocket(0));
  await answer(words);
  const row = book.itemViewList.shownCells[0];
  // Taps twice and returns the number of requests so far. Hence 1 after the first pair, and 2
  // rather than 3 or 4 after the second, once the failed reply has made the word free again.
  const lookUp = () => {
    tap(row.learnTxt);
    tap(row.learnTxt);
    return line.sent().filter(({ Path }) => Path === 'Classification.Word').length;
  };
  const before = lookUp();
  await answer(undefined, { Code: 500 });
  expect([before, lookUp()]).toEqual([1, 2]);
});

// A listener added at each opening of a card would pile up and redraw the list twice here. The spy
// is cleared after the openings, as those may redraw it too.
it('draws the stars of the words once, however many cards were opened', async () => {
  const refresh = vi.spyOn(book.itemViewList, 'refresh');
  for (const index of [0, 1]) {
    tap(pocket(index));
    await answer(words);
    tap(book.hideCardBtn);
  }
  refresh.mockClear();
  MessageManager.sendMessage('NewWord_List');
  expect(refresh).toHaveBeenCalledOnce();
});

it('forgets a card whose words come when another tab is open', async () => {
  tap(pocket(0));
  // The reply is still on its way when the tab changes; showing it then would cover the new tab
  // with a card from the old one.
  openTab('UR');
  await answer(words);
  expect(book.cardShowBox.visible).toBe(false);
});

// Three neighbours on the SSR tab: the first is owned, the second can be reached, the third lies
// on an island that is still closed. The entry without `says` is the one that leads to the map.
it.each([
  { index: 0, says: '已拥有这张卡了' },
  { index: 1 },
  { index: 2, says: '还未到达这个岛屿，继续努力吧' },
] as const)('the way to card $index: $says', async ({ index, says }) => {
  tap(pocket(index));
  await answer(words);
  tap(book.getBtn);
  // Where a tip is expected no reply is given: those cases are settled without waiting for the
  // server.
  if (!says) line.answer({ Data: { BigId: 2 } }, 'WordGame.GetCurrentInfo');
  await step(500);
  expect(tip.mock.calls.flat()).toEqual(says ? [says] : []);
  expect([openings, book.isClose]).toEqual(says ? [[], false] : [[['WorldMap']], true]);
});
