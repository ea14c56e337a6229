/*
 * Opens the pages, cards and boxes that explain a word. A word is looked up at the service first
 * and its record handed to the screen; the tab is passed through storage instead. Samples that
 * press something wait until the page reports that it has been drawn. The page of all boxes mixes
 * a real record with a dictionary entry written out here, so that rarely filled parts show too.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import { SortType } from '../../core/tables/SortType';
import type { WordDetail } from '../../core/wordRecords';
import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { type ContentBox, makeBox } from '../../features/wordDetail/column/boxes';
import { SymbolVideoDialog } from '../../features/wordDetail/spelling/SymbolVideoDialog';
import type { WordDetailView } from '../../features/wordDetail/WordDetailView';
import type { DictionaryEntry } from '../../net/protocol/dictionary';
import { PbServiceManager } from '../../service/PbServiceManager';
import { openWordDetail } from '../../widgets/openWordDetail';
import { SamplePage } from '../SamplePage';

/**
 * Passes the service itself as the caller. The cast hides that the result is undefined when no
 * answer comes, so callers hand that on as it is.
 */
async function lookUp(Word: string) {
  const { mywordService } = PbServiceManager;
  return (await mywordService.gameWord(mywordService, { Word }))?.Data as WordDetail;
}

/** The page of a word, opened on one of its tabs. */
async function open(word: string, tab: number) {
  // Stored before opening, since the tab isn't among the arguments of the screen. It stays stored
  // afterwards, as text.
  storage.setItem('spellTabIdx', String(tab));
  return openScreen('WordDetailsDialog', await lookUp(word));
}

/** Presses a button of the page when all of it stands. */
async function openAnd(word: string, tab: number, act: (page: WordDetailView) => void) {
  // The empty object keeps the destructuring from failing when no screen opened; page is then
  // undefined and no timer starts.
  const { page } = (await open(word, tab)) ?? {};
  // Checks every 50 ms and returns until the page is complete. Then it cancels before acting, so
  // that the action runs once. Cancelling covers whatever timers the page owns, not just this one,
  // and timers that the action starts are not touched because they come later.
  const wait = () => {
    if (!page?.isRenderComplete) return;
    clock.cancelAll(page);
    act(page);
  };
  if (page) clock.every(50, wait, page);
}

/**
 * Sends the click without an argument, which suits listeners that don't look at the event.
 */
const tap = (node: GameNode) => node.emit('click');

/** A word of which everything is known. */
const FULL: DictionaryEntry = {
  cn: 'n. 学校；学业 v. 教育；训练 adj. 学校的 adv. 在学校里 vt. 使合群 vi. （鱼）成群地游',
  cigenzhuji: {
    prefix: { detail: 're', explain: '再，又' },
    stem: { detail: 'port', explain: '搬运' },
    suffix: { detail: 'er', explain: '做这件事的人' },
    explain: '把事情一次次带回来的人，就是记者。',
  },
  word_transform: [
    { pos: '复数', word: 'schools' },
    { pos: '过去式', word: 'schooled' },
    { pos: '现在分词', word: 'schooling' },
    { pos: '第三人称单数', word: 'schools' },
  ],
  phrase: {
    phrases: [
      { items: [{ enLabel: 'go to <b>school</b>', meanCn: '去上学' }] },
      {
        items: [
          { enLabel: 'be late for <b>school</b> because of the heavy rain', meanCn: '因为下大雨上学迟到' },
          { enLabel: 'after <b>school</b>', meanCn: '放学后' },
          { enLabel: '<b>school</b> bus', meanCn: '校车' },
        ],
      },
    ],
  },
  english_explan: {
    n: [{ en: 'A place where children go to learn.', cn: '孩子们学习的地方' }],
    v: [{ en: 'To teach or train somebody to do something well.', cn: '教会别人做好一件事' }],
  },
  synonyms: [{ cn: '', word: ['college', 'academy', 'institute', 'kindergarten', 'university'] }],
  antonyms: [{ cn: '学校', word: ['home', 'holiday'] }],
  similar_words: [{ word: 'shoal', character: 'n.', meaningCn: '鱼群；浅滩' }],
  wisdom: [
    {
      meanCnGroup: '搬运',
      wordAffixInfoList: ['port', 'airport', 'export'].map((word) => ({
        word,
        labelWord: word.replace('port', '<b>port</b>'),
        wordRememberMethodHighlight: [`${word.replace('port', '')}（向外）+ <b>port</b>（搬运）`],
        wordRootAffixList: [{ affix: 'port', content: '搬运' }],
      })),
    },
  ],
  derivative_tree: [
    {
      word: '<b>school</b>',
      character: 'n.',
      meanCn: '学校',
      level: 1,
      child: [
        {
          word: '<b>school</b>ing',
          character: 'n.',
          meanCn: '学校教育',
          level: 2,
          suffixList: ['ing（……的事）'],
        },
        {
          word: 'pre<b>school</b>',
          character: 'adj.',
          meanCn: '学前的',
          level: 3,
          prefixList: ['pre（在……前）'],
        },
      ],
    },
  ],
};

async function allBoxes() {
  // A real record gives the basic fields; FULL supplies the dictionary part, whatever word was
  // looked up.
  const record = await lookUp('school');
  const page = new SamplePage();
  // Spread into a new object, so the looked-up record itself stays unchanged and only this page
  // has the extra field.
  const word = { ...record, Ancillary: '死哭：不想离开学校，哭得死去活来。' };
  // The next free y of each of three columns, with a margin of 20 at the top.
  const heights = [20, 20, 20];
  Object.values(SortType).forEach((type, i) => {
    // The last argument runs through 1, 2, 3, 4 and starts again. It follows the index of the
    // type, so a type without a box uses up its number too.
    const box = makeBox(type, word, FULL, (i % 4) + 1);
    // Picks the column that is shortest so far, and the leftmost among equals. The first three
    // boxes therefore land in columns 0, 1 and 2, and the fourth goes under the lowest of them.
    const column = heights.indexOf(Math.min(...heights));
    // Some types may have nothing to show. They take no room, and the heights stay as they are.
    if (!box) return;
    // Columns stand 425 apart, at 20, 445 and 870. The old height is the top of this box, so it is
    // raised only afterwards, by the box and a gap of 14.
    page.put(box, 20 + column * 425, heights[column]);
    heights[column] += box.height + 14;
  });
}

async function card(word: string, page?: number) {
  const screen = await openScreen('WordSearchView', await lookUp(word));
  // Page 0 counts as no page, just like a missing one: the sheet is then left as the screen made
  // it. Pages that samples ask for start at 1.
  if (page) screen?.card.sheet.show(page);
}

export const samples = {
  WordDetailsDialog: () => open('horse', 0),
  wordSplit: () => open('banana', 1),
  wordPhonics: () => open('butterfly', 2),
  // The same long word on two tabs, to see whether its pieces still fit; the next but one does
  // this for two words with a space.
  wordLong: () => open('kindergarten', 2),
  wordLongSplit: () => open('kindergarten', 1),
  wordTwo: () => open('ice cream', 2),
  // Starts on tab 0 and presses the sort button when the page is complete.
  wordSort: () => openAnd('rainy', 0, ({ sortBtn }) => tap(sortBtn)),
  // Takes the fifth child of the content box, so this depends on the order of the boxes and on
  // 'rainy' having that many. The cast is needed because children are typed as plain nodes.
  wordMore: () =>
    openAnd('rainy', 1, ({ contentBox }) => tap((contentBox.children[4] as ContentBox).moreIcon)),
  // Scrolling waits for the drawing like the taps do: before that, the panel has no full height to
  // scroll through.
  wordScrolled: () => openAnd('rainy', 0, ({ detailPanel }) => detailPanel.scrollTo(0, 420)),
  wordBoxes: allBoxes,
  WordSearchView: () => card('banana'),
  wordCardLong: () => card('kindergarten'),
  // A word without a picture, to see what the card does in its place.
  wordCardUndrawn: () => card('should'),
  /** The sheet with more of the word, on one of its pages. */
  wordSheet: () => card('sofa', 1),
  wordSheetUndrawn: () => card('should', 1),
  wordSheetPhrase: () => card('cup', 1),
  wordSheetSimilar: () => card('great', 3),
  wordSheetOpposites: () => card('old', 6),
  wordSheetRoots: () => card('football', 5),
  /** As a list opens it, with a word that nobody knows. */
  wordUnknown: () => openWordDetail('abracadabra'),
  // Built directly with a record of its own, so no word has to be looked up. The score of 0 is
  // part of that made-up record.
  symbolFilm: () =>
    new SymbolVideoDialog({
      Symbol: '/ɔː/',
      Score: 0,
      Id: 22,
      VideoUrl: `${GameData.ASSETS_URL}/assets/phonics/symbol/ɔː.mp4`,
    }).popup(),
};
