import { openScreen } from '../../app/openScreen';
import { WordMode } from '../../core/rules/wordMode';
import type { LightWord } from '../../core/wordRecords';
import { keys } from '../../engine/keys';
import { clock } from '../../engine/time/clock';
import { playLevel } from '../../widgets/playing/playLevel';

const WORDS: LightWord[] = [
  { Word: 'horse', Cn: '马', Symbol: '[hɔːs]' },
  { Word: 'ice cream', Cn: '冰淇淋', Symbol: '[ˌaɪs ˈkriːm]' },
  { Word: 'should', Cn: '应该', Symbol: '[ʃʊd]' },
];

/** Reviewed words, of which the first are done and some letters typed. */
async function spelling(
  typed: string,
  first = 0,
  act?: (screen: NonNullable<Opened>) => void,
  monster = 104,
) {
  const words = [...WORDS.slice(first), ...WORDS.slice(0, first)];
  const screen = await openScreen('WordGameView', WordMode.Dictation, -1, -1, monster, words);
  screen?.setSourceTxt('复习本');
  const type = () => {
    for (const char of typed)
      keys.press({ keyCode: char === '\n' ? 13 : 0, char: char.trim(), repeat: false });
    if (screen) act?.(screen);
  };
  if (screen) clock.after(300, type, screen);
}
type Opened = Awaited<ReturnType<typeof openScreen<'WordGameView'>>>;

async function boss(island = 1, act?: (screen: NonNullable<OpenedBoss>) => void) {
  const level = [0, 25, 31, 37, 37, 37, 37][island];
  const screen = await openScreen('WordBossGameView', WordMode.Dictation, island, level, 10000 + island);
  if (screen && act) clock.after(300, act, screen, screen);
}
type OpenedBoss = Awaited<ReturnType<typeof openScreen<'WordBossGameView'>>>;

/** A word that is read aloud, or was. */
async function readAloud(act?: (screen: NonNullable<OpenedReading>) => void) {
  const screen = await openScreen('WordPronunceGameView', WordMode.Reading, 1, 2, 102);
  const look = () => {
    // On a busy machine the words come later.
    if (!screen?.wordTxt.text) return;
    // Else the voice and the microphone would follow.
    clock.cancelAll(screen);
    act?.(screen);
  };
  if (act && screen) clock.every(800, look, screen);
}
type OpenedReading = Awaited<ReturnType<typeof openScreen<'WordPronunceGameView'>>>;

const MARKS = { Accuracy: 86, Fluency: 0.9, Stress: 0.7, Completion: 1 };
const judged = (Score: number, Result: 0 | 1) =>
  readAloud((screen) => screen.judge({ Score, Result, phone: { PhoneScore: MARKS } }));

/** A whole level, with what its result leads to. */
function level(mode: WordMode) {
  return playLevel(mode, 1, 2);
}

export const samples = {
  WordBossGameView: () => boss(),
  bossKeys: () => boss(4, (screen) => screen.showKey.emit('click')),
  bossBeaten: () => boss(1, (screen) => screen.celebrate(() => {})),
  WordGameView: () => spelling('ho'),
  spellingKeys: () => spelling('ho', 0, (screen) => screen.showKey.emit('click')),
  /** The widest monster beside the keyboard. */
  spellingWide: () => spelling('ho', 0, (screen) => screen.showKey.emit('click'), 229),
  spellingPhrase: () => spelling('icecr', 1),
  /** No picture says this word. */
  spellingUndrawn: () => spelling('sh', 2),
  /** Given up: what was wrong is shown. */
  spellingLook: () => spelling('hause\n', 0, (screen) => screen.showKey.emit('click')),
  spellingBlow: () => spelling('horse'),
  WordPronunceGameView: () => readAloud(),
  readAloudMistake: () => readAloud((screen) => screen.wrongBoxBtn.emit('click')),
  readAloudWell: () => judged(88, 1),
  readAloudBadly: () => judged(42, 0),
  /** Another word was heard. */
  readAloudWrong: () => judged(0, 0),
  /** Taken only for patience. */
  readAloudPatiently: () => judged(1, 1),
  spellingLevel: () => level(WordMode.Dictation),
  copyLevel: () => level(WordMode.Copy),
  composeLevel: () => level(WordMode.Compose),
  meaningLevel: () => level(WordMode.Meaning),
};
