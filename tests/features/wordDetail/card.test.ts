/*
 * Checks the card of a word and its sheet, from the functions that colour letters and sentences up
 * to the built view. The first half compares text runs directly. The second half builds
 * WordSearchView from content records, reaches the sheet through card, and refills it with
 * setData. Refilling matters because nothing of the word before may remain.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { wordPage } from '../../../content/words/records';
import { GameData } from '../../../src/core/GameData';
import type { WordDetail } from '../../../src/core/wordRecords';
import type { GameNode } from '../../../src/engine/node';
import { stage } from '../../../src/engine/stage';
import { Label } from '../../../src/engine/text/label';
import { RichText } from '../../../src/engine/text/richText';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { coloredParts, coloredSymbol } from '../../../src/features/wordDetail/panel/coloredWord';
import { markedSentence } from '../../../src/features/wordDetail/panel/markedSentence';
import { ALIKE, tipRuns } from '../../../src/features/wordDetail/panel/memoryTip';
import { ONE_OF_SENTENCES, ONLY_SENTENCE } from '../../../src/features/wordDetail/panel/sheetPages';
import { WordSearchView } from '../../../src/features/wordDetail/panel/WordSearchView';
import { partsIn, partsOfLetters } from '../../../src/features/wordDetail/panel/wordRecord';
import { soundsLike, tipName } from '../../../src/text/memoryTip';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';

/**
 * The spelling and the symbol are cut at '+' into pieces that run in parallel: the second 'a'
 * stands for 'ɑː', the others for 'ə'. The American fields are empty, which leaves that symbol
 * uncoloured.
 */
const BANANA = {
  word: 'banana',
  split_spell_en: 'b+a+n+a+n+a',
  split_type_en: '辅音+元音+辅音+元音+辅音+元音',
  symbol_spell_en: 'b+ə+n+ɑː+n+ə',
  symbol_type_en: '辅音+元音+辅音+元音+辅音+元音',
  split_spell_us: '',
  split_type_us: '',
  symbol_spell_us: '',
  symbol_type_us: '',
};

beforeEach(() => {
  GameConfig.init();
  // Collected words and colour data are shared state, so they are set afresh before each test.
  Object.assign(GameData, {
    userInfoModule: { roleId: 101 },
    collectWord: [],
    SplitColorData: { banana: BANANA },
  });
  stage.resize(1300, 700);
  useFiles({});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

it.each([
  ['teach', 'She teaches us.', 'She< teaches> us.'],
  ['cat', 'Cats are soft.', '<Cats> are soft.'],
  ['cat', 'I see a cat', 'I see a< cat>'],
  ['ear', 'I hear you.', 'I hear you.'],
  ['look up', 'Look it up.', '<Look> it< up>.'],
  ['put on', 'I put it in the spoon.', 'I put it in the spoon.'],
])('marks "%s" in "%s" only where a word begins with it', (word, En, text) => {
  // A mark takes in the space before the word and its ending, as in '< teaches>'. Both words of
  // 'look up' are found apart, but 'put on' marks nothing: 'on' occurs only inside 'spoon', and
  // one half is not enough.
  const runs = markedSentence(word, { En, Cn: '译文' }, 25, 20);
  expect(runs.map((run) => (run.color === '#FF0000' ? `<${run.text}>` : run.text)).join('')).toBe(
    `${text}\n译文`,
  );
});

it.each([
  ['football', ['foot（脚）+ ball（球）'], '00001111'],
  ['unfortunately', ['un（不）+ fortunate（幸运的）+ ly（……地）'], '0011111111122'],
  ['happiness', ['happy（高兴的）', 'ness（名词）'], '000001111'],
  ['driver', ['drive（开车）+ er（人）'], '000011'],
  ['Sunday', ['sun（太阳）+ day（日子）'], '000111'],
  ['report', ['re 再', 'port（搬运）'], '------'],
])('gives the letters of "%s" to its parts %s', (word, names, owners) => {
  // Each character is the index of the part that owns the letter. In 'driver' the parts overlap in
  // the 'e', which goes to 'er', giving 000011. In 'happiness' the 'i' still belongs to 'happy'.
  // For 'report', where one name lacks the brackets, no letter is given away.
  expect(
    partsOfLetters(word, partsIn(names))
      .map((part) => part ?? '-')
      .join(''),
  ).toBe(owners);
});

it('marks what sounds alike in a memory tip', () => {
  const marked = tipRuns('“巴士”照着 bus stop 的读音来。').filter(({ color }) => color === ALIKE);
  expect(marked.map(({ text }) => text)).toEqual(['“巴士”', 'bus stop']);
});

it.each([
  ['“马克杯”的“马克”就是照着 mug 的读音来的。', '马克', '谐音'],
  ['“吉他”听起来就像 guitar，别漏了 u。', '吉他', '谐音'],
  ['死哭：不想离开学校，哭得死去活来。', undefined, '谐音'],
  ['cent 是“一百”：一个 century 就是一百年。', undefined, '助记'],
])('says what a word sounds like only where the tip does: %s', (tip, alike, name) => {
  // The two answers are independent. The third tip is named for its sound although it quotes no
  // word, and the last quotes '一百' without being about sound.
  expect([soundsLike(tip), tipName(tip)]).toEqual([alike, name]);
});

it('colours letters by their sounds across the parts of a word, and plain symbols stay whole', () => {
  const word = wordPage('banana');
  const texts = coloredParts(word, BANANA).map((part) => part.map(({ text }) => text).join(''));
  // The second part is 'na'. Its two letters differ in sound, so they must differ in colour.
  const [, [n, a]] = coloredParts(word, BANANA);
  expect([texts, n.color === a.color]).toEqual([['ba', 'na', 'na'], false]);
  // Without a colour record the word stays one run with no colour at all.
  expect(coloredParts({ Word: 'cat', Phonic: '' })).toEqual([[{ text: 'cat' }]]);
  const symbol = coloredSymbol(word, false, BANANA);
  expect(symbol.map(({ text }) => text)).toEqual(['英', '[', 'b', 'ə', 'ˈ', 'n', 'ɑː', 'n', 'ə', ']']);
  // The stress mark has no letter and so no colour, while 'n' in the symbol shares the colour of
  // 'n' in the word.
  expect([symbol[4].color, symbol[5].color === n.color]).toEqual([undefined, true]);
  expect(coloredSymbol(word, true, BANANA)).toEqual([{ text: word.SymbolUs }]);
});

it('lights the star of the sheet only when its own word was taken into the collection', async () => {
  const line = openLine();
  hearSounds();
  const card = new WordSearchView(wordPage('banana'));
  card.popup();
  const { sheet } = card.card;
  sheet.show(1);
  await step(500);
  // The lit star is the one whose skin contains 'star_wrong'.
  const isLit = () => sheet.collectBtn.skin.includes('star_wrong');
  // What was collected before the login is told to the first star.
  line.answer({ Data: [{ Word: 'banana' }] }, 'NewWord.ListCompress');
  expect(isLit()).toBe(true);
  line.answer({ Data: [] }, 'NewWord.ListCompress');
  tap(sheet.collectBtn);
  // The failed request must not light the star, nor may the list that follows, as it holds only
  // 'apple'.
  line.answer({ Code: 500, Msg: '' }, 'NewWord.Add');
  line.answer({ Data: [{ Word: 'apple' }] }, 'NewWord.ListCompress');
  expect(isLit()).toBe(false);
  tap(sheet.collectBtn);
  // Now the request succeeds and the list contains the word itself, so the star lights.
  line.answer({}, 'NewWord.Add');
  line.answer({ Data: [{ Word: 'banana' }] }, 'NewWord.ListCompress');
  expect(isLit()).toBe(true);
});

it.each([
  { word: 'sofa', room: ONLY_SENTENCE.room },
  { word: 'family', room: ONLY_SENTENCE.room },
  { word: 'consequence', room: ONLY_SENTENCE.room },
  { word: 'look up', room: ONE_OF_SENTENCES.room },
  { word: 'cup', room: ONE_OF_SENTENCES.room },
])('writes the sentences of "$word" into their room, also after another word', ({ word, room }) => {
  openLine();
  // Starting with another word means that even the first measurement is of a sheet that was filled
  // before.
  const { sheet } = new WordSearchView(wordPage('put on')).card;
  const sizes = () =>
    sheet.sentenceList.shownCells.map(({ sentenceTxt, height }) => {
      const { scaleY, textHeight, textWidth, y } = sentenceTxt;
      // The measured text is unscaled, so the scale has to be applied before comparing it with the
      // room.
      expect(textHeight * scaleY).toBeLessThanOrEqual(room.height);
      expect(textWidth * scaleY).toBeLessThanOrEqual(room.width);
      return { scaleY, y, height };
    });
  sheet.setData(wordPage(word));
  const refilled = sizes();
  const { Sentences, Phrases } = wordPage(word);
  // Sentences and phrases share one list.
  expect(sheet.sentenceList).toHaveLength(Sentences.length + Phrases.length);
  sheet.setData(wordPage('sofa'));
  sheet.setData(wordPage(word));
  // After a detour over 'sofa' the scale, place and height must be the same, so a cell may not
  // build on the values it had for the word before.
  expect(sizes()).toEqual(refilled);
});

it('says the part that is tapped, and a word of one part as a whole', async () => {
  openLine();
  const heard = hearSounds();
  for (const word of ['banana', 'cat']) {
    const card = new WordSearchView(wordPage(word));
    card.popup();
    await step(500);
    // Emptying the array in place drops what was heard while opening and keeps the one that
    // hearSounds writes to.
    heard.length = 0;
    // For 'banana' the first child is the part 'ba', which has its own sound; for 'cat' it is the
    // whole word.
    tap(card.wordBox.children[0]);
    await step(100);
    expect(JSON.stringify(heard)).toContain(
      word === 'cat' ? '/words/en/cat.wav' : '/splitwords/banana/ba.wav',
    );
    card.close();
    await step(500);
  }
});

it('tells opposites beside the meaning that each turns round', () => {
  openLine();
  const { sheet } = new WordSearchView(wordPage('old')).card;
  sheet.show(6);
  const cards = sheet.oppositeList.shownCells.map(({ enTxt, cnTxt }) => `${enTxt.text} ${cnTxt.text}`);
  // 'old' has two opposites, so it appears twice, each time with the meaning that the next card
  // reverses.
  expect(cards).toEqual(['old 旧的', 'new 新的', 'old 老的', 'young 年轻的']);
  sheet.setData(wordPage('cup'));
  // A word without opposites keeps its tab and shows the empty text there.
  expect([sheet.tab6.visible, sheet.emptyTxt.visible]).toEqual([true, true]);
});

it('fills the sheet from a record that lacks almost everything', () => {
  openLine();
  // Filled with 'vitamin' first, so that any text the sparse record fails to replace can be
  // recognised.
  const { sheet } = new WordSearchView(wordPage('vitamin')).card;
  const Structure = { Prefixs: [{ Name: 'un（不）' }], Suffix: [{ Name: 'er 人' }] };
  sheet.setData({ Word: 'new', Sentences: [{}], Speech: '[{}]', Structure } as WordDetail);
  // Gathers the text of labels and rich texts down the tree, leaving out hidden children with all
  // below them, as the player does not see those.
  const texts = (node: GameNode): string[] => [
    ...(node instanceof Label
      ? [node.text]
      : node instanceof RichText
        ? node.runs.map(({ text }) => text)
        : []),
    ...node.children.filter(({ visible }) => visible).flatMap(texts),
  ];
  // 'undefined' and 'null' would come from missing fields, 'vitamin' from the word shown before.
  expect(texts(sheet).join(' ')).not.toMatch(/undefined|vitamin|null/);
});
