/*
 * Brings the word mode screens into moments that are hard to reach by playing: half typed, wrong,
 * won, judged. Words come from the service or from the constants here, a screen is opened with
 * them, and a timer owned by that screen then types, taps or judges as a player would. The delays
 * let the screen settle first. Keyboard choice and guide step are shared state, so they are set
 * before opening.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { WordList } from '../../core/rules/wordList';
import { LADDER, WordMode, wordModes } from '../../core/rules/wordMode';
import { wordSets } from '../../core/rules/wordSets';
import { storage } from '../../core/storage';
import type { LevelWord } from '../../core/wordRecords';
import { keys } from '../../engine/keys';
import { viewLayout } from '../../engine/layout/layout';
import { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import type { NewComposeWordView } from '../../features/wordModes/compose/NewComposeWordView';
import { WordModeBaseView } from '../../features/wordModes/frame/WordModeBaseView';
import type { WordPronunceGameDemo } from '../../features/wordModes/reading/WordPronunceGameDemo';
import { box } from '../../kit/panels';
import { PbServiceManager } from '../../service/PbServiceManager';
import { openUnit, unitScreens } from '../../widgets/playing/openUnit';
import { openWords } from '../../widgets/playing/openWords';
import { Keyboard } from '../../widgets/typing/Keyboard';
import { keyBox } from '../../widgets/typing/keyBox';
import { SamplePage } from '../SamplePage';

/** The stage of all word modes, with all that it can show. */
function wordFrame(monster = 104, source = 1, level = 4, arrived?: (frame: WordModeBaseView) => void) {
  // Builds the bare frame and fills it by hand, with no mode and no words behind it. The resize
  // comes after the contents, so that they are in place when the frame arranges itself.
  const page = new SamplePage();
  const frame = page.addChild(new WordModeBaseView());
  frame.initData(source, level);
  frame.setModel(7);
  frame.setTitle(wordModes[WordMode.Meaning].name);
  frame.setSourceTxt('魔法森林 1-1');
  frame.setProcessTxt(3, 8);
  frame.setWrongTxt(1);
  frame.setClockTime(17);
  frame.showPet();
  frame.showMonster(monster);
  frame.updateHp(5, 8);
  frame.showImg('apple');
  frame.showBookTag();
  frame.onResize();
  // An empty node stands in for the content of a mode. The callback starts the fight only when
  // showAni reports back; without one, the frame just stays as it is.
  frame.showAni(new GameNode(), () => arrived?.(frame));
}

/** The guardian of an island takes a blow and strikes back. */
const wordFrameFight = () =>
  wordFrame(10003, 3, 37, (frame) => {
    // The book goes away and both sides get power before the attack. The points fall from 5 to 3
    // of 8 in the callback, so that the bar changes with the blow and not ahead of it.
    frame.hideBook();
    frame.addRightPower();
    frame.addWrongPower();
    frame.powerAttackAni(null, () => frame.updateHp(3, 8));
  });

/** The last hit point is gone. */
const wordFrameVictory = () =>
  wordFrame(104, 1, 4, (frame) => {
    frame.hideBook();
    // Only the player's side gets power here, so nothing strikes back, and the bar goes to 0 in
    // the callback.
    frame.addRightPower();
    frame.powerAttackAni(null, () => frame.updateHp(0, 8));
  });

async function unitWords(SmallId: number, GameMode: WordMode) {
  const { wordGameService } = PbServiceManager;
  const unit = { BigId: 1, SmallId, MicroId: 1, GameMode };
  // A missing answer becomes an empty list, so callers always get an array.
  return (await wordGameService.Words(wordGameService, unit))?.Data ?? [];
}

/** As the player opens it from the panel of a unit. */
async function play(mode: WordMode, chosen?: LevelWord) {
  // A chosen word replaces the whole unit and saves the request. Otherwise the words come from
  // level 2, the same level that the place below names.
  const words = chosen ? [chosen] : await unitWords(2, mode);
  return openUnit(mode, { place: { island: 1, level: 2, unit: 1 }, words, score: 0 }, '魔法森林 2-1');
}

async function meaning(guideStep = 20) {
  // Set before the screen is opened. The default is 20; the guide sample passes 9.
  GameData.guideStep = guideStep;
  const words = await unitWords(2, WordMode.Meaning);
  const screen = await openScreen('ListenAndPick', 1, 2, wordSets.meaning(words, 0), 102, 1);
  screen?.setSourceTxt('魔法森林 2-1');
  return screen;
}

/** What a wrong answer teaches, for as long as one likes to look at it. */
async function meaningMissed() {
  const screen = await meaning();
  if (!screen) return;
  const miss = () => {
    // The first shown cell that isn't the right one: index 1 if the right answer is on top,
    // otherwise 0.
    const wrong = screen.answerList.shownCells.findIndex((cell) => cell !== screen.rightRow);
    screen.answerList.onCellTap?.(wrong, '');
    // Stops the timers of the screen 200 ms after the tap: late enough for the lesson to appear,
    // early enough that the screen doesn't move on.
    clock.after(200, () => clock.cancelAll(screen), screen);
  };
  clock.after(2600, miss, screen);
}

const longWord = {
  word: 'representative',
  Cn: '代表（人）',
  Symbol: '[ˌreprɪˈzentətɪv]',
  Phonic: '',
  Syllable: '',
};
/** No picture says it. */
const undrawn = { word: 'should', Cn: '应该', Symbol: '[ʃʊd]', Phonic: '', Syllable: '' };
/**
 * Two words with a space between them, for layouts that have to break or shrink. Its first half is
 * 'artificial ' with the space, as 23 / 2 is cut to 11.
 */
const phrase = {
  word: 'artificial intelligence',
  Cn: '人工智能',
  Symbol: '[ˌɑːtɪˈfɪʃl ɪnˈtelɪdʒəns]',
  Phonic: '',
  Syllable: '',
};

/** Half of the first word is typed. */
async function copy(keyboard: '0' | '1', chosen?: LevelWord) {
  // Stored before the screen opens, and kept for later screens too, so each of these samples sets
  // its own value.
  storage.setItem('useKeyboardType', keyboard);
  const words = chosen ? [chosen] : await unitWords(2, WordMode.Copy);
  const screen = await openScreen('CopyModeView', 1, 2, 102, wordSets.copy(words, 0), 1);
  screen?.setSourceTxt('魔法森林 2-1');
  // Slicing drops the fraction: a word of seven letters gives three, and 'representative' gives
  // 'represe'.
  const typed = words[0].word.slice(0, words[0].word.length / 2);
  const type = () => {
    for (const char of typed) keys.press({ keyCode: 0, char, repeat: false });
  };
  // The screen owns the timer. Typing begins after two seconds, when the first word is ready to
  // take letters.
  if (screen) clock.after(2000, type, screen);
}

/** The first word is written half, or wrong, so that it is shown to be copied. */
async function dictate(keyboard: '0' | '1', written: (word: string) => string, chosen?: LevelWord) {
  storage.setItem('useKeyboardType', keyboard);
  // Same choice as in copy: one given word, or those of the unit.
  const words = chosen ? [chosen] : await unitWords(2, WordMode.Dictation);
  const screen = await openScreen(
    'SpellWordView',
    wordSets.dictation(words),
    wordModes[WordMode.Dictation].name,
    102,
    1,
    1,
    2,
  );
  screen?.setSourceTxt('魔法森林 2-1');
  const type = () => {
    // The callback decides what is typed: half of the word, wrong letters of the same length, or
    // an empty text, which presses nothing.
    for (const char of written(words[0].word)) keys.press({ keyCode: 0, char, repeat: false });
  };
  if (screen) clock.after(2000, type, screen);
}
/**
 * Shared by the dictation samples; an odd length is rounded down.
 */
const half = (word: string) => word.slice(0, word.length / 2);

async function compose(look: (screen: NewComposeWordView) => void) {
  // The cast narrows what play returns to the screen of this mode, so that callbacks can reach its
  // puzzle and its ending.
  const screen = (await play(WordMode.Compose)) as NewComposeWordView | undefined;
  // The screen is passed twice: as the owner of the timer and as the argument for look.
  if (screen) clock.after(2200, look, screen, screen);
}

/**
 * Accuracy is out of 100, the other three are shares of 1. The next line holds the bad
 * counterpart.
 */
const WELL_READ = { Accuracy: 92, Fluency: 0.85, Stress: 0.9, Completion: 1 };
const BADLY_READ = { Accuracy: 38, Fluency: 0.6, Stress: 0.4, Completion: 0.75 };

async function reading(look: (screen: WordPronunceGameDemo) => void) {
  const screen = (await play(WordMode.Reading)) as WordPronunceGameDemo | undefined;
  if (screen) clock.after(2200, look, screen, screen);
}

/** The pieces are on their way, or the word is complete. */
const composed = (taps: number) =>
  compose(({ puzzle }) => {
    // The solution is worked out once, before the first tap, and its first places are then tapped
    // in order. A count beyond its length taps all of it.
    for (const place of puzzle.composed.solve().slice(0, taps)) puzzle.tap(place);
  });

/** The first piece doesn't belong there, and the player thinks about it. */
const composeStuck = () =>
  compose(({ puzzle }) => {
    const { offered } = puzzle.composed;
    // Looks for the first offered piece that doesn't lead on to the word, by its place and not by
    // its text.
    puzzle.tap(offered.findIndex((_, place) => !puzzle.composed.leadsOn(place)));
  });

async function quiz(matches = false) {
  // Takes the words of level 4 in compose mode, and the review screen gets them as a compose set.
  const words = await unitWords(4, WordMode.Compose);
  const screen = await openScreen('ReviewWordView', 1, 4, 104, wordSets.compose(words, 0), 1);
  screen?.setSourceTxt('魔法森林 4-1');
  // Matching is left to the table itself, and starts only when asked for and when the screen is
  // there.
  if (screen && matches) clock.after(2200, () => screen.table.playItself(), screen);
}

/** All that can be written with. */
function keyBoxWrites() {
  const page = new SamplePage();
  const { keys } = page.addChild(new WritingKeys());
  // Made only for what it does to the keys; nobody needs the object afterwards.
  new Keyboard(keys, {});
}
/**
 * Stands below the function that uses it, which works because that function runs only after the
 * whole module has loaded.
 */
class WritingKeys extends viewLayout(box({}, keyBox('signs'))) {}

/**
 * The modes of the ladder come first, keyed by the name of their screen. A sample written out
 * below replaces one of them if it has the same key, so the order matters.
 */
export const samples = {
  ...Object.fromEntries(LADDER.map((mode) => [unitScreens[mode].screen, () => play(mode)])),
  keyBoxWrites,
  wordFrame: () => wordFrame(),
  // Source 999 in place of 1, with another monster; the other values stay as in the plain frame.
  wordFrameBook: () => wordFrame(10009, 999),
  wordFrameFight,
  wordFrameVictory,
  ListenAndPick: () => meaning(),
  CopyModeView: () => copy('0'),
  /** The letters of the word in place of the keyboard. */
  copyLetters: () => copy('1'),
  /** A whole level, whose words the screen fetches itself. */
  copyLong: () => copy('0', longWord),
  copyLongLetters: () => copy('1', longWord),
  copyPhrase: () => copy('0', phrase),
  copyPhraseLetters: () => copy('1', phrase),
  SpellWordView: () => dictate('0', half),
  dictationLetters: () => dictate('1', half),
  // Cuts a row of wrong letters to the length of the word. The row has eleven, so a longer word
  // gets just those.
  dictationShown: () => dictate('0', (word) => 'zxcvbnmasdf'.slice(0, word.length)),
  dictationLong: () => dictate('0', half, longWord),
  // Nothing is typed, so the letters are seen untouched with the longest word.
  dictationLongLetters: () => dictate('1', () => '', longWord),
  dictationPhraseLetters: () => dictate('1', () => '', phrase),
  composeStuck,
  composeUndrawn: () => play(WordMode.Compose, undrawn),
  composeStarted: () => composed(1),
  // Taps up to four pieces, which completes a word whose solution has no more than that.
  composeRight: () => composed(4),
  composeWrong: () =>
    compose(({ puzzle }) => {
      // The right pieces in the opposite order. They are tapped through to the end, whatever the
      // puzzle makes of each.
      for (const place of puzzle.composed.solve().reverse()) puzzle.tap(place);
    }),
  composeCard: () => compose((screen) => void screen.ending.winCard(() => {})),
  composeCardTurned: () =>
    compose((screen) => {
      // The shade of the card comes with the result of winCard. It is clicked every 500 ms for as
      // long as the screen keeps its timers, with itself as the target.
      const { cardShade } = screen.ending.winCard(() => {});
      clock.every(500, () => cardShade.emit('click', { target: cardShade } as never), screen);
    }),
  readingUndrawn: () => play(WordMode.Reading, undrawn),
  // The result goes straight to the board, so no microphone is needed. The second argument is true
  // for readings that pass and false for the bad one.
  readingWell: () =>
    reading(({ board }) => board.judge({ Score: 91, Result: 1, Phone: { PhoneScore: WELL_READ } }, true)),
  /** Taken only for patience. */
  readingPatiently: () => reading(({ board }) => board.judge({ Score: 1, Result: 1 }, true)),
  readingBadly: () =>
    reading(({ board }) => board.judge({ Score: 43, Result: 0, Phone: { PhoneScore: BADLY_READ } }, false)),
  /** What the speech test of a phone app says. */
  readingSounds: () =>
    reading(({ board }) => {
      const sounds = ['h', 'ɔː', 's', 'k', 'æ', 't', 'ɪ', 'ŋ'];
      // Falls by 9 for each sound, from 95 for the first to 32 for the eighth, so that one reading
      // shows good, middling and poor sounds.
      const phonemes = sounds.map((phoneme, i) => ({
        phoneme,
        sound_like: phoneme,
        pronunciation: 95 - 9 * i,
      }));
      board.judge({ Score: 71, Result: 1, test: { result: { words: [{ phonemes }] } } }, true);
    }),
  // Starts the judging without handing over a result, so the waiting state can be seen.
  readingThinks: () => reading(({ set }) => set.microphone.judge()),
  ReviewWordView: () => quiz(),
  quizMatch: () => quiz(true),
  meaningMissed,
  /** In the newbie guide, a finger shows the right answer. */
  meaningGuide: () => meaning(9),
  /** Words of a list, against any monster. */
  async meaningReview() {
    const words = await unitWords(2, WordMode.Meaning);
    // The review list spells two fields differently: word becomes Word, and Symbol becomes symbol.
    const due = words.map(({ word, Cn, Symbol: symbol }) => ({ Word: word, Cn, Symbol: symbol }));
    await openWords(WordMode.Meaning, due, WordList.Review, '单词大冒险');
  },
};
