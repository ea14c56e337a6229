/*
 * Hands loose server data to the factory and checks the modules that come out: texts become
 * numbers, missing fields get defaults, unknown keys fall away. The calls need no setup, since
 * each gets its data as an argument. The exception is the account info, which also looks at the
 * current page. One test swaps that page, so the page from the start is put back after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { ModuleFactory } from '../../src/core/ModuleFactory';
import { Page, page, setPage } from '../../src/engine/page';

/**
 * `page` is a live binding that follows `setPage`, so its first value has to be saved here, before
 * a test changes it.
 */
const emptyPage = page;
afterEach(() => setPage(emptyPage));

test('numbers that come as texts, missing names and unknown keys', () => {
  const player = ModuleFactory.getUserInfo({
    AccountId: '10086',
    RealName: null,
    Coin: '1200金币',
    Diamond: 30.7,
    RoleId: 'none',
    ModelId: '1104',
    Extend: { Stone: 5 },
    Unheard: true,
  });
  // Digits at the start of a text count and the rest is dropped, so "1200金币" gives 1200. A
  // fraction is cut, not rounded: 30.7 gives 30. A text without digits gives 0.
  expect(player).toMatchObject({
    accountId: 10086,
    accountName: '',
    realName: '',
    coin: 1200,
    diamond: 30,
    roleId: 0,
    modelId: 1104,
    extend: { Stone: 5 },
  });
  expect(player).not.toHaveProperty('Unheard');
});

test('flags: on sale for 1 alone, finished unless 0', () => {
  // `true` and "true" do not count as on sale: the server has to send 1, as a number or a text.
  const onSale = [1, '1', 'true', true, 0, undefined].map(
    (OnSale) => ModuleFactory.getPropData({ OnSale }).onSale,
  );
  expect(onSale).toEqual([true, true, false, false, false, false]);
  // The results are those of a loose `!= 0`: an empty text equals 0 and means unfinished, while
  // null and undefined do not and mean finished.
  const finish = [0, '0', '', 1, null, undefined].map(
    (Finish) => ModuleFactory.getWordGame({ Finish }).finish,
  );
  expect(finish).toEqual([false, false, false, true, true, true]);
});

test('a pet wears the pieces whose levels the server names, in whatever order', () => {
  const wornBy = (pet: object) => {
    const { equipment1, equipment2, equipment3, equipment4, equipment5, equipment6 } =
      ModuleFactory.getPet(pet);
    return [equipment1, equipment2, equipment3, equipment4, equipment5, equipment6];
  };
  const none = undefined;
  // A worn piece is named by the pet level first and the slot last: "301" is slot 1 of a pet at
  // level 3. Slots without a piece stay undefined.
  expect(wornBy({ PetLevel: 3, Equipment1: '104', Equipment2: '412' })).toEqual([
    '301',
    '302',
    none,
    none,
    none,
    none,
  ]);
  expect(wornBy({ PetLevel: 2, Equipment1: 636, Equipment6: '205' })).toEqual([
    '201',
    none,
    none,
    none,
    none,
    '206',
  ]);
  // Numbers that fit no piece are passed over and leave all six slots empty.
  expect(wornBy({ PetLevel: 2, Equipment1: '105', Equipment2: '704', Equipment3: '' })).toEqual(
    Array(6).fill(none),
  );
  // Closeness starts at 1, so a 0 from the server is raised; friendliness may stay 0.
  expect(ModuleFactory.getPet({ Closeness: 0 })).toMatchObject({ closeness: 1, friendliness: 0 });
});

test('what becomes of nothing', () => {
  expect(ModuleFactory.getUserInfo(undefined)).toBeUndefined();
  // No pets give undefined, not an empty list, unlike props and word books below.
  expect(ModuleFactory.getPets([])).toBeUndefined();
  expect(ModuleFactory.getProps(null)).toEqual([]);
  // Callers take the result apart as a pair, so it keeps its shape even without data: the props by
  // type, then all of them.
  expect(ModuleFactory.getPropDatas(undefined)).toEqual([{}, []]);
  expect(ModuleFactory.getWordBookList({})).toEqual([]);
  // A result that says nothing about passing counts as passed.
  expect(ModuleFactory.getWordGameResult({})).toMatchObject({ props: [], addExp: 0, pass: true });
  expect(ModuleFactory.getAccountTaskInfoModule({}).task).toBe(0);
});

test('the shop by type of prop', () => {
  const rows = [2, 20, 2].map((PropType, index) => ({ PropId: index, PropType }));
  // The type becomes a key and so a text. Within a type the order of the rows is kept: props 0 and
  // 2 are both of type 2.
  const [byType, all] = ModuleFactory.getPropDatas(rows);
  expect(all).toHaveLength(3);
  expect(byType['2'].map((prop) => prop.propId)).toEqual([0, 2]);
  expect(byType['20']).toHaveLength(1);
});

test('wrong answers of a running game', () => {
  // Errors are the answers given less the right ones: 7 - 5 = 2, with the 5 sent as a text.
  expect(ModuleFactory.getWordGame({ AnswerIndex: 7, Correct: '5' }).errorCount).toBe(2);
});

test('a unit belongs to a book or to a class of words', () => {
  const List = [
    { SbId: 7, SgId: 12 },
    { SbId: 0, SgId: 12 },
  ];
  // The book wins: with 7 in `SbId` the class is set to 0 even though the server sent 12. The
  // class counts only where the book is 0.
  expect(ModuleFactory.getTextBookWordCurriculumList({ List })).toMatchObject([
    { sbid: 7, sgid: 0 },
    { sbid: 0, sgid: 12 },
  ]);
});

test('names of word classes in one text', () => {
  const [animals, food] = [
    { EnName: 'animals', CnName: '动物' },
    { EnName: 'food', CnName: '食物' },
  ];
  // Both texts keep the order of the list, so the second English name belongs to the second
  // Chinese one.
  expect(ModuleFactory.getWordType({ List: [animals, food] })).toMatchObject({
    enname: 'animals|food',
    cnname: '动物|食物',
  });
  expect(ModuleFactory.getWordType({ List: [animals] }).enname).toBe('animals');
});

test('the family page has no newbie guide', () => {
  expect(ModuleFactory.getAccountInfoModule({ Step: 3 }).step).toBe(3);
  // Between the two calls just the page changes, so the step of 10000 comes from its address,
  // whatever the server has sent.
  setPage(
    new (class extends Page {
      override get address() {
        return 'https://play.example/family/index.html';
      }
    })(),
  );
  expect(ModuleFactory.getAccountInfoModule({ Step: 3 }).step).toBe(10000);
});
