import { fitText } from '../../../kit/runTime/fitText';
import type { CopyModeViewUI } from '../copy/CopyModeViewUI';
import type { WordModeBaseView } from '../frame/WordModeBaseView';
import { placeMeaning } from '../parts/placeMeaning';

/** Below the word stand its sounds, and then the keys. Without its sounds, it stands in the middle of that room. */
const WORD_Y = { overKeyboard: -44, aloneOverKeyboard: -22, overLetters: 8 };
const SYMBOL_ROOM = 540;

type Screen = { _baseView: WordModeBaseView } & Pick<
  CopyModeViewUI,
  'cnTxt' | 'phonicTxt' | 'soundBtn' | 'wordBox' | 'keyBox'
>;

/** Shares out the book. The whole keyboard leaves no room below the picture. */
export function arrange(screen: Screen) {
  const { _baseView: frame, cnTxt, phonicTxt, wordBox, keyBox } = screen;
  const isWhole = keyBox.visible;
  placeMeaning(screen, cnTxt.text, !frame.hasImg ? 'nowhere' : isWhole ? 'beside' : 'above');
  const place = !isWhole ? 'overLetters' : phonicTxt.text ? 'overKeyboard' : 'aloneOverKeyboard';
  wordBox.y = WORD_Y[place];
}

/** The picture of the word has been shown before. */
export function writeMeaning(screen: Screen, meaning: string, symbol = '') {
  screen.cnTxt.text = meaning;
  screen.phonicTxt.text = symbol;
  fitText(screen.phonicTxt, SYMBOL_ROOM);
  arrange(screen);
}
