import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { courseGames } from '../../../content/phonics/courseGames';
import { guide } from '../../../content/texts/guide';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import type { CourseGame } from '../../../src/core/courseRecords';
import { GameData } from '../../../src/core/GameData';
import { PetModule } from '../../../src/core/records/pet';
import { name2GameClass, smallGameData } from '../../../src/core/tables/smallGameData';
import { loadAtlasMap, loadVersions } from '../../../src/engine/load/load';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import type { Label } from '../../../src/engine/text/label';
import { GameMenuView } from '../../../src/features/phonics/course/GameMenuView';
import type { LessonSelectDialog } from '../../../src/features/phonics/course/LessonSelectDialog';
import type { LetterModeSelect } from '../../../src/features/phonics/course/LetterModeSelect';
import type { PhoncisLetterView } from '../../../src/features/phonics/course/PhoncisLetterView';
import { PhoncisView } from '../../../src/features/phonics/course/PhoncisView';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { useFilms } from '../../support/films';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';

GameConfig.init();
// Buttons are as large as their pictures.
useFiles('public');
// The picture map is loaded after the versions, and the module waits for both. Without the sizes
// of the pictures the buttons would have no area to tap.
await new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));

const FILM = 'https://films.test/lesson.mp4';
const lessons = courseGames;
const screenOf = ({ GameName }: CourseGame) => name2GameClass[GameName];

/**
 * Same order as the four buttons are tapped in the test of the doors, which compares the recorded
 * openings with this list.
 */
const DOORS = ['GameMenuView', 'PronounceTestView', 'SpellStudyView', 'SymbolsCourseView'];

let line: ReturnType<typeof openLine>;
let tips: string[];

// The lessons are cloned, so nothing a view writes into them can reach `courseGames` or the next
// test. Guide step 2026 lies far beyond the steps 2 to 6 that the guide test walks through, and
// that test sets its own.
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  tips = [];
  vi.spyOn(Tool, 'tip').mockImplementation((text) => void tips.push(text));
  line = openLine();
  useFilms({ [FILM]: { duration: 1 } });
  setScreens(standIns(...Object.values(name2GameClass), 'RewardDialog', ...DOORS));
  Object.assign(GameData, {
    phoincGameData: structuredClone(courseGames),
    RecMedalIdList: [],
    guideStep: 2026,
    startPoint: 'wordwar',
    userInfoModule: { coin: 5, diamond: 6 },
    StaminaRecovery: { Stamina: 7, StaminaLimit: 70 },
    petModuleList: [new PetModule({ PetModelId: 102, PetLevel: 1 })],
    isZozezePlat: false,
  });
});
afterEach(() => leaveGame(line));

const LIST = 'CourseGame.List';
/**
 * Object keys are strings, so the ids are turned back into numbers. PassedNum counts the keys
 * given, including ids that no lesson has.
 */
const won = (stars: Record<number, number>, medals: number[] = []) =>
  line.answer(
    {
      Data: Object.entries(stars).map(([id, Star]) => ({ CourseId: Number(id), Star })),
      RecMedalIdList: medals.map((MedalId) => ({ MedalId })),
      PassedNum: Object.keys(stars).length,
    },
    LIST,
  );
const asked = (path = LIST) => line.sent(path).length;
/**
 * The cast is unchecked: the caller names the type that belongs to the screen's name, and gets
 * undefined when no such screen is open.
 */
const top = <T>(name: string) => screens.find(name) as T | undefined;

interface Stars {
  star1: { skin: string };
  star2: { skin: string };
  star3: { skin: string };
}
/**
 * Won and empty stars differ by their picture, so a star counts if its skin ends in '/star.png'.
 */
const starsIn = ({ star1, star2, star3 }: Stars) =>
  [star1, star2, star3].filter(({ skin }) => skin.endsWith('/star.png')).length;

async function openCourse(stars: Record<number, number> = {}) {
  const view = new PhoncisView();
  view.show();
  // The list is answered right after `show` has asked for it. Without the answer the view stays in
  // its waiting state, which one test below uses on purpose.
  won(stars);
  await step(100);
  return view;
}

/** The film that was asked for comes, and is over. */
async function seeFilm() {
  line.answer({ Data: { ObjUri: FILM } }, 'Account.GetOssCdnUrl');
  // The film registered in `beforeEach` has a duration of 1, so 1500 is enough for it to start,
  // end and close its screen.
  await step(1500);
  expect(top('VideoDialog')).toBeUndefined();
}

async function openLetters() {
  // Lesson 1 is the first letter card and lesson 4 the first review, so a test can tell their
  // stars apart: 2 and 3.
  const view = await openCourse({ 1: 2, 4: 3 });
  tap(view.letterBtn);
  await step(300);
  return top<PhoncisLetterView>('PhoncisLetterView') as PhoncisLetterView;
}

it('lists the lessons with the stars that were won, and asks again when a game has brought new ones', async () => {
  // Lesson 16 is the second row. No lesson has the id 9999, yet the progress reads 2, because the
  // text follows the server's PassedNum and not the stars that could be matched.
  const view = await openCourse({ 16: 2, 9999: 3 });
  const afterLetters = lessons.filter(({ Level }) => Level !== 'L1');
  const row = (index: number) =>
    view.courseList.cellAt(index) as NonNullable<ReturnType<typeof view.courseList.cellAt>>;
  const shown = () => [view.processTxt.text, starsIn(row(0)), starsIn(row(1))];
  expect([view.courseList.length, ...shown()]).toEqual([afterLetters.length, `2/${lessons.length}`, 0, 2]);
  expect([row(0).titleTxt.text, row(0).desTxt.text]).toEqual(['2级 第1课', '短元音 a：at an ap']);
  const before = asked();
  // The answer to a finished game's result is enough to make the view ask for the list again,
  // although it carries no stars itself.
  line.answer({ Data: {} }, 'CourseGame.Submit');
  expect(asked()).toBe(before + 1);
  won({ 15: 3, 16: 2 });
  expect(shown()).toEqual([`2/${lessons.length}`, 3, 2]);
  // A refusal leaves what stands there.
  line.answer({ Data: {} }, 'CourseGame.Submit');
  // The view gets no data with this refusal. It has to keep the earlier stars and progress rather
  // than clear them.
  line.answer({ Code: 500 }, LIST);
  expect(shown()).toEqual([`2/${lessons.length}`, 3, 2]);
});

it('the letters have a star for each third of what can be won there', async () => {
  const view = await openCourse();
  const shown = [starsIn(view)];
  // There are 14 letter lessons with 3 stars each, 42 in all, so a third is 14. Four full lessons
  // give 12 and no star yet, five give 15 and one star, and 14 give 42 and all three.
  for (const count of [4, 5, 14]) {
    won(Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, 3])));
    shown.push(starsIn(view));
  }
  expect(shown).toEqual([0, 0, 1, 3]);
});

it('other ways to learn have their doors', async () => {
  const view = await openCourse();
  for (const door of [view.allgameBtn, view.dubBtn, view.practiceBtn, view.spellBtn]) {
    tap(door);
    await step(300);
    opened()?.close();
  }
  expect(openings.map(([name]) => name)).toEqual(DOORS);
});

it('a row plays its own film and its own game; a review has no film', async () => {
  const view = await openCourse();
  const reviews = GameData.phoincGameData?.filter(({ Level }) => Level !== 'L1') ?? [];
  const review = reviews.findIndex(({ Type }) => Type === '复习');
  // `cellAt` has a cell just for rows in sight, so the list is scrolled first and the missing cell
  // is reported with a clear error.
  view.courseList.scrollToIndex(review);
  await step(100);
  const row = view.courseList.cellAt(review);
  if (!row) throw new Error('The review is not in sight');
  expect(row.playBox.visible).toBe(false);
  // The picture of a review leads to a tip and no film, while its game button opens the game
  // directly with the lesson's own record.
  tap(row.videoImg);
  tap(row.gameBtn);
  await step(300);
  expect([tips, openings]).toEqual([['复习课没有视频哦~'], [[screenOf(reviews[review]), reviews[review]]]]);
  opened()?.close();
  view.courseList.scrollToIndex(0);
  await step(300);
  const first = view.courseList.cellAt(0);
  if (!first) throw new Error('The first lesson is not in sight');
  tap(first.videoImg);
  // The film's file is named after the lesson's id. The first row of this list is lesson 15,
  // because the letters come before it.
  expect(line.sent().at(-1)).toMatchObject({ ObjKey: 'assets/videos/course/15.mp4' });
  // The film leads on to its game, and so does the row itself.
  await seeFilm();
  const choice = () => top<LetterModeSelect>('LetterModeSelect') as LetterModeSelect;
  // The choice that opened after the film is closed first, so the one found later must come from
  // the tap on the row.
  choice().close();
  await step(500);
  tap(first.titleTxt);
  await step(500);
  tap(choice().gameMode);
  await step(500);
  expect(openings.at(-1)?.[1]).toMatchObject({ Id: 15 });
});

it('letters wait for the first list; reviews play at once, lessons let choose between film and game', async () => {
  const early = new PhoncisView();
  early.show();
  await step(100);
  // No list has arrived, so the tap does nothing. Opening the letters now would show them without
  // their stars.
  tap(early.letterBtn);
  expect(top('PhoncisLetterView')).toBeUndefined();
  early.close();

  const letters = await openLetters();
  // The fourth card is the review; the third is skipped. The letters are split into a list of 6
  // and one of 8.
  const [abc, def, , review] = letters.l1List.shownCells;
  expect([letters.l1List.length, letters.l2List.length]).toEqual([6, 8]);
  expect([abc, review].map((card) => [card.titleTxt.text, starsIn(card)])).toEqual([
    ['', 2],
    ['复习1（A-I）', 3],
  ]);
  // A review has no film, so there is nothing to choose and the game opens at once.
  tap(review);
  await step(300);
  expect(openings.map(([name]) => name)).toEqual([screenOf(lessons[3])]);
  opened()?.close();

  tap(abc);
  await step(500);
  let choice = top<LetterModeSelect>('LetterModeSelect') as LetterModeSelect;
  expect(starsIn(choice)).toBe(2);
  tap(choice.learnMode);
  await step(500);
  // Choosing the film closes the choice itself, and it comes back when the film is over. That is
  // why it has to be closed again before the next card is tapped.
  expect([line.sent().at(-1)?.ObjKey, top('LetterModeSelect')]).toEqual([
    'assets/videos/course/1.mp4',
    undefined,
  ]);
  await seeFilm();
  expect(letters.visible).toBe(true);
  top<LetterModeSelect>('LetterModeSelect')?.close();
  await step(500);

  tap(def);
  await step(500);
  choice = top<LetterModeSelect>('LetterModeSelect') as LetterModeSelect;
  tap(choice.gameMode);
  await step(500);
  // The game gets the very lesson from `GameData`, and the choice is destroyed rather than left
  // beneath the game.
  expect([openings.at(-1), choice.destroyed]).toEqual([
    [screenOf(lessons[1]), GameData.phoincGameData?.[1]],
    true,
  ]);
});

/**
 * A card's x counts from the start of the list's content, so it is compared with the scrolled
 * range. A list 500 wide and scrolled by 200 shows 200 to 700 whole.
 */
const isWholeIn = (list: GameNode & { scrollValue: number }, { x, width }: GameNode) =>
  x >= list.scrollValue && x + width <= list.scrollValue + list.width;

it('a hand shows where to begin: the letters, the first lesson without a star, its film, then its game', async () => {
  const view = await openCourse();
  const handOn = (...places: GameNode[]) => places.map(isCalled);
  expect(handOn(view.letterBtn)).toEqual([true]);
  // One lesson with a star is not the end of the letters, so the hand stays on them. Inside, it
  // points to index 1, the first card without a star.
  won({ 1: 1 });
  expect(handOn(view.letterBtn)).toEqual([true]);
  tap(view.letterBtn);
  await step(300);
  const letters = top<PhoncisLetterView>('PhoncisLetterView') as PhoncisLetterView;
  expect(letters.l1List.shownCells.findIndex(isCalled)).toBe(1);
  tap(letters.l1List.shownCells[2]);
  await step(500);
  const choice = () => top<LetterModeSelect>('LetterModeSelect') as LetterModeSelect;
  const way = () => handOn(choice().learnMode, choice().gameMode);
  // Before the film has been seen the hand is on the film; after it, when the choice opens again,
  // it is on the game. The two are not marked together.
  expect(way()).toEqual([true, false]);
  tap(choice().learnMode);
  await step(500);
  await seeFilm();
  expect(way()).toEqual([false, true]);
});

it('after the letters the hand is on the next lesson of the list, which is in sight', async () => {
  // Every letter and the first 20 lessons after them have a star, so the next one lies further
  // down the list. Finding it among the shown cells proves that the list scrolled there by itself.
  const done = lessons.findIndex(({ Level }) => Level !== 'L1') + 20;
  const view = await openCourse(Object.fromEntries(lessons.slice(0, done).map(({ Id }) => [Id, 1])));
  const pointed = view.courseList.shownCells.filter(isCalled);
  expect(pointed.map(({ desTxt }) => desTxt.text)).toEqual([lessons[done].Info.split('\n')[0]]);
});

it('the next letters are in sight, also after a game', async () => {
  const done = (count: number) =>
    Object.fromEntries(lessons.slice(0, count).map(({ Id }) => [Id, 1])) as Record<number, number>;
  // The first list holds 6 letters, so with 12 lessons done the next is index 6 of the second
  // list, and with 13 it is index 7.
  const view = await openCourse(done(12));
  tap(view.letterBtn);
  await step(300);
  const { l2List } = top<PhoncisLetterView>('PhoncisLetterView') as PhoncisLetterView;
  const next = () => l2List.shownCells.filter((card) => isCalled(card) && isWholeIn(l2List, card));
  expect(next().map(({ index }) => index)).toEqual([6]);
  // Scrolling back by hand undoes the first positioning. The new stars must bring the next card
  // whole into sight again.
  l2List.scrollToIndex(0);
  won(done(13));
  expect(next().map(({ index }) => index)).toEqual([7]);
});

it('the guide leads from the letters over the first film to the first game, and home', async () => {
  // The guide moves on by one with each screen: opening the course makes step 2 into 3, then the
  // letters, the choice, and the choice after the film follow as 4, 5 and 6.
  Object.assign(GameData, { startPoint: 'spell', guideStep: 2, guideData: guide() });
  const steps: number[] = [];
  const shown = () => steps.push(GameData.guideStep);
  const view = await openCourse();
  shown();
  tap(view.letterBtn);
  await step(500);
  shown();
  tap((top('PhoncisLetterView') as PhoncisLetterView).l1List.shownCells[0]);
  await step(500);
  shown();
  const choice = top('LetterModeSelect') as LetterModeSelect;
  tap(choice.learnMode);
  await step(500);
  await seeFilm();
  await step(500);
  shown();
  tap(choice.gameMode);
  await step(500);
  expect([steps, openings.map(([name]) => name)]).toEqual([[3, 4, 5, 6], [screenOf(lessons[0])]]);
  // Leaving the first game ends the guided tour: the screens below are closed as well and the last
  // message heard is 'showTutorial'.
  opened()?.close();
  await step(500);
  expect([screens.screens.map(({ name }) => name), line.heard.at(-1)?.[0]]).toEqual([[], 'showTutorial']);
});

const { 动物园: ZOO } = smallGameData;
const zoo = lessons.filter(({ GameName }) => GameName === ZOO.name);
/**
 * Games without a group do not appear in the menu. The order of this array is also the order of
 * the list of all games, so its indexes can be used there.
 */
const inMenu = Object.values(smallGameData).filter(({ group }) => group);

async function openMenu(stars: Record<number, number> = {}) {
  const menu = new GameMenuView();
  menu.show();
  won(stars);
  await step(100);
  return menu;
}

it('the medal of a game is there for all of its stars, once', async () => {
  const some = Object.fromEntries(zoo.map(({ Id }) => [Id, 2]));
  const all = Object.fromEntries(zoo.map(({ Id }) => [Id, 3]));
  const full = `${zoo.length * 3}/${zoo.length * 3}`;
  const menu = await openMenu(some);
  expect(menu.medalDot.visible).toBe(false);
  tap(menu.tabList.shownCells.at(-1) as GameNode);
  await step(100);
  // The handler is called directly, since the cell of this game need not be in sight for a tap.
  menu.allList.onCellTap?.(inMenu.indexOf(ZOO), '');
  const claimed = () => [menu.gameTxt.text, menu.starTxt.text, menu.getTxt.text, menu.getBtn.disabled];
  // Two stars for each lesson are two thirds of the total, so the medal cannot be claimed yet.
  expect(claimed()).toEqual([ZOO.name, `${zoo.length * 2}/${zoo.length * 3}`, '领取', true]);
  // A game has been played over it.
  line.answer({ Data: {} }, 'CourseGame.Submit');
  // The menu was open the whole time. New stars have to enable the button while the same game
  // stays chosen.
  won(all);
  expect(claimed()).toEqual([ZOO.name, full, '领取', false]);
  // Gives the indexes of the shown games with a dot; the empty array makes `flatMap` leave the
  // others out.
  const dotted = () => menu.allList.shownCells.flatMap((item) => (item.newFlag.visible ? item.index : []));
  expect([menu.medalDot.visible, isCalled(menu.getBtn), dotted()]).toEqual([
    true,
    true,
    [inMenu.indexOf(ZOO)],
  ]);
  tap(menu.getBtn);
  // The second tap comes before the server has answered and must not claim the medal twice.
  tap(menu.getBtn);
  expect(asked('CourseGame.RecAwards')).toBe(1);
  const Awards = { Coin: 3000, MedalId: ZOO.badgeId };
  line.answer({ Awards }, 'CourseGame.RecAwards');
  await step(300);
  // After the answer the button is spent, and the reward dialog receives the awards exactly as the
  // server sent them.
  expect([claimed(), openings]).toEqual([[ZOO.name, full, '已领取', true], [['RewardDialog', Awards]]]);
  // The next game calls.
  expect([menu.medalDot.visible, isCalled(menu.getBtn), dotted()]).toEqual([false, false, []]);
  expect(menu.allList.shownCells.filter(isCalled)).toHaveLength(1);
});

it('all games begin with the medal that waits, then with the first game that has stars left', async () => {
  const [first, second, third] = inMenu.map(({ name }) =>
    lessons.filter(({ GameName }) => GameName === name),
  );
  // The first and third games have all their stars and the second has none, so it is the first one
  // with stars left.
  const stars = Object.fromEntries([...first, ...third].map(({ Id }) => [Id, 3]));
  const menu = await openMenu(stars);
  const [some, all] = [menu.tabList.shownCells[0], menu.tabList.shownCells.at(-1) as GameNode];
  expect(isCalled(all)).toBe(true);
  // Leaving the last tab and coming back makes the menu choose its starting game afresh. With only
  // the first medal taken, the third still waits and comes first. With both taken, the choice
  // falls to the second game.
  const begin = (medals: typeof inMenu) => {
    won(
      stars,
      medals.map(({ badgeId }) => Number(badgeId)),
    );
    tap(some);
    tap(all);
    return menu.gameTxt.text;
  };
  expect([begin([inMenu[0]]), begin([inMenu[0], inMenu[2]])]).toEqual([
    third[0].GameName,
    second[0].GameName,
  ]);
  expect(isCalled(menu.challengeBtn)).toBe(true);
});

it('the list of a game opens at its next lesson', async () => {
  // All lessons but the last have full stars, so the last is the next one to play. Its button
  // shares the picture of the claim button, and since it is among the shown cells, the list has
  // opened at its end.
  const menu = await openMenu(Object.fromEntries(zoo.slice(0, -1).map(({ Id }) => [Id, 3])));
  menu.tabList.onCellTap?.(6, '');
  menu.allList.onCellTap?.(inMenu.indexOf(ZOO), '');
  tap(menu.challengeBtn);
  await step(500);
  const { lessonList } = top('LessonSelectDialog') as LessonSelectDialog;
  const orange = lessonList.shownCells.filter(({ startBtn }) => startBtn.skin === menu.getBtn.skin);
  expect(orange.map(({ index }) => index)).toEqual([zoo.length - 1]);
});

it('each tab has its games, and a game asks which lesson is to be played', async () => {
  const menu = await openMenu({ [zoo[0].Id]: 1 });
  const names = () => menu.gameList.shownCells.map(({ nameTxt }) => nameTxt.text);
  const tabs = menu.tabList.shownCells;
  const groupOf = (tab: GameNode) => tab.child<Label>('tabTxt')?.text ?? '';
  const shown: string[][] = [];
  // The last tab holds the list of all games, so it is left out. Every shown name is paired with
  // its tab's label.
  for (const tab of tabs.slice(0, -1)) {
    tap(tab);
    shown.push(...names().map((name) => [groupOf(tab), name]));
  }
  // The order of tabs and cards does not matter here, so both sides are sorted. Because whole
  // pairs are compared, a game under a wrong tab or under two tabs would be noticed.
  expect(shown.sort()).toEqual(inMenu.map(({ group, name }) => [group, name]).sort());
  tap(tabs.find((tab) => groupOf(tab) === ZOO.group) as GameNode);
  const card = menu.gameList.shownCells[names().indexOf(ZOO.name)];
  // One star in a single lesson, out of three for each lesson of the game.
  expect(card.starTxt.text).toBe(`1/${zoo.length * 3}`);
  tap(card);
  await step(500);
  const choice = top('LessonSelectDialog') as LessonSelectDialog;
  expect(choice.lessonList.length).toBe(zoo.length);
  tap(choice.lessonList.shownCells[1].startBtn);
  await step(500);
  // The second row was tapped, so the second lesson of this game has to be opened, and the dialog
  // must be gone by then.
  expect(openings).toEqual([[screenOf(zoo[1]), expect.objectContaining({ Id: zoo[1].Id })]]);
  expect(choice.destroyed).toBe(true);
});

it('the edition of some stores has films in place of games', async () => {
  GameData.isZozezePlat = true;
  const view = await openCourse();
  const [row] = view.courseList.shownCells;
  expect([view.allgameBtn.visible, row.btnLabel.text]).toEqual([false, '观看']);
  // The button that starts a game elsewhere asks for the lesson's film here, and says so with
  // '观看'.
  tap(row.gameBtn);
  expect(line.sent().at(-1)).toMatchObject({ ObjKey: 'assets/videos/course/15.mp4' });
  // The film is closed first so that it does not cover the letter button.
  top<{ close(): void }>('VideoDialog')?.close();
  await step(300);
  tap(view.letterBtn);
  // The letters, too, are replaced by a single film instead of their own screen.
  expect(line.sent().at(-1)).toMatchObject({ ObjKey: 'assets/videos/course/letterMusic.mp4' });
});
