/*
 * Writes a word on the sign over the train and on the detail page in one go, so that turning to
 * the page later only swaps two boxes that are already filled. show has to come first: it sets the
 * current word, by which light counts its letters and late sentences are told apart. The sentence
 * arrives through a callback and may come after the player has moved on. light and cheer move the
 * letters on the sign, while turn leads to the page and the next show leads back.
 */
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { spokenSymbol } from '../../../core/rules/wordPlay/wordSet';
import { assign } from '../../../engine/assign';
import { Label } from '../../../engine/text/label';
import type { Run } from '../../../engine/text/richText';
import { tween } from '../../../engine/time/tween';
import type { PetSkeleton } from '../../../figures/PetSkeleton';
import { playersPet } from '../../../figures/playersPet';
import { writeMessage } from '../../../kit/message';
import { fitText } from '../../../kit/runTime/fitText';
import { hop } from '../../../kit/runTime/lightUp';
import { FONT } from '../../../kit/style';
import { sentenceParts } from '../../../text/sentenceParts';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import type { WordInPieces } from './pieces';
import { BESIDE, COLUMN, HORN_ROOM, LETTERS, SIGN_ROOM, type WordStudyDemoUI } from './WordStudyDemoUI';

const [BLACK, RED, AMBER] = ['#000000', '#ff0000', '#ffc000'];

/** What is written about the word on show: over its train, and on the page that follows. */
export class WordPages {
  /** The example sentence of the word is there. */
  hasSentence = false;
  /**
   * Compared by identity in fetchSentence, so an answer for an earlier word is dropped.
   */
  private word?: WordInPieces;
  private readonly picture: WordPicture;
  private readonly signPicture: WordPicture;
  /** The pet that has left the train to tell more. */
  private readonly teller: PetSkeleton;

  constructor(private readonly ui: WordStudyDemoUI) {
    this.picture = new WordPicture(ui.wordImg);
    this.signPicture = new WordPicture(ui.signImg);
    this.teller = ui.tellerBox.addChild(playersPet());
    ui.once('removed', () => this.picture.fetchAhead(), this);
  }

  show(word: WordInPieces, following?: WordInPieces) {
    const { splitBox, detailBox, enTxt, symTxt, symbolTxt, chineseTxt, cnTxt, splitTxt } = this.ui;
    this.word = word;
    splitBox.visible = true;
    detailBox.visible = false;
    // Only this picture is told the following word, and its answer decides the layout of both
    // views.
    const hasImg = this.picture.show(word.word, following?.word);
    const room = hasImg ? SIGN_ROOM.beside : SIGN_ROOM.alone;
    this.makeRoom(hasImg);
    this.signPicture.show(word.word);
    enTxt.text = word.word;
    symTxt.text = symbolTxt.text = spokenSymbol(word, GameData.useUS);
    chineseTxt.width = 2 * room;
    writeMessage(chineseTxt, word.meaning, 34);
    writeMessage(cnTxt, word.meaning, 32);
    splitTxt.runs = colouredRuns(word);
    // Measured after the runs are set: a text 800 wide is scaled to 500 / 800 = 0.625, a shorter
    // one keeps its size.
    splitTxt.scale = Math.min(1, COLUMN.width / splitTxt.textWidth);
    for (const text of [enTxt, symbolTxt]) fitText(text, COLUMN.width);
    // The horn shares this line, which leaves 396 - 78 = 318 beside a picture and 702 without one.
    fitText(symTxt, room - HORN_ROOM);
    this.writeLetters(word, room);
    this.fetchSentence(word);
  }

  /** A word without a picture stands in the middle. */
  private makeRoom(hasImg: boolean) {
    // The sign is laid out around its middle and moves right for a picture; the page is laid out
    // beside the picture and moves left without one. Its column then runs from 400 to 900 instead
    // of 604 to 1104, with its centre at 650 like the board.
    const { signFrame, wordFrame, signWord, pageWord } = this.ui;
    signFrame.visible = wordFrame.visible = hasImg;
    signWord.x = hasImg ? BESIDE.sign : 0;
    pageWord.x = hasImg ? 0 : -BESIDE.page;
  }

  /**
   * Each character gets its own label, so that it can jump alone. Spaces get one too, which keeps
   * the places in line with those in red. Font size 168 at scale 0.5 shows as 84.
   */
  private writeLetters({ word, red }: WordInPieces, room: number) {
    const { wordList } = this.ui;
    const look = { font: FONT.word, bold: true, fontSize: 2 * LETTERS.size, scale: 0.5 };
    wordList.destroyChildren();
    for (const [place, text] of [...word].entries())
      wordList.addChild(assign(new Label(), { ...look, text, color: red.includes(place) ? RED : BLACK }));
    wordList.scale = Math.min(1, room / wordList.width);
  }

  private fetchSentence(word: WordInPieces) {
    const { sentenceBox, sentenceEn, sentenceCn } = this.ui;
    // Cleared before the request, so the sentence of the word before is never left standing when
    // none is found.
    this.hasSentence = sentenceBox.visible = false;
    GameDataController.getSentenceByWord(word.word, word.meaning, (found) => {
      if (!found?.Sentence || this.word !== word || this.ui.isClose) return;
      this.hasSentence = sentenceBox.visible = true;
      sentenceEn.runs = sentenceParts(word.word, found.Sentence).map(({ text, isWord }) =>
        isWord ? { text, color: RED } : { text },
      );
      sentenceCn.text = found.Cn;
    });
  }

  /** The letters of the piece that is heard jump with it. */
  light(piece: number) {
    const { word, ui } = this;
    if (!word) return;
    // The letters of the earlier pieces are counted to find where this one begins. For "ice
    // cream", piece 1 starts after 3 letters and takes 3 to 7. The space belongs to no piece and
    // is left out below; otherwise the jump would start one place too early.
    const before = word.pieces.slice(0, piece).reduce((sum, { text }) => sum + text.length, 0);
    const letters = ui.wordList.children.filter((letter) => (letter as Label).text !== ' ');
    for (const letter of letters.slice(before, before + word.pieces[piece].text.length)) hop(letter, 40);
  }

  /** All letters jump together. */
  cheer() {
    // The whole row moves, not the single letters: up from 45 to 20, then back with a bounce. The
    // second tween starts when the first is done, since both change y.
    const { wordList } = this.ui;
    const land = () => void tween(wordList, { y: LETTERS.y }, 300, { ease: 'elasticOut' });
    tween(wordList, { y: LETTERS.top }, 200, { done: land });
  }

  /** On to the page that tells more. */
  turn() {
    const { splitBox, detailBox } = this.ui;
    splitBox.visible = false;
    // Starts fully transparent, or the page would flash up before it fades in.
    assign(detailBox, { visible: true, alpha: 0 });
    tween(detailBox, { alpha: 1 }, 250);
    this.teller.cheer();
  }
}

/** The letters in the colours of their sounds, with hyphens between the pieces. */
function colouredRuns({ word, red, amber, cuts }: WordInPieces): Run[] {
  // Red wins where a place is in both lists. A hyphen follows each place in cuts: "banana" cut at
  // 1 and 3 reads "ba-na-na".
  return [...word].flatMap((text, place) => {
    const color = red.includes(place) ? RED : amber.includes(place) ? AMBER : BLACK;
    const letter = { text, color, bold: true };
    return cuts.includes(place) ? [letter, { text: '-', color: BLACK }] : [letter];
  });
}
