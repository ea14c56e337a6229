/*
 * Lays out the word dialog: a scrolling grid of word cards, a picture for an empty list, a corner
 * for the pet and two buttons for the exercises. A card holds both a picture and a meaning, and
 * WordListDialog decides for each word which of them is used, placing the word by WORD_Y.
 */
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { wordImage } from '../../../widgets/wordRows/wordImage';

const WIDTH = 880;
/**
 * Three cards and two gaps take 3 * 260 + 2 * 6 = 792 of the list's 806. Two rows with their gaps
 * take 364 of 380, so the top of a third row peeks out.
 */
const CELL = { width: 260, height: 174 };
const IMAGE = { x: 16, y: 14, width: 228 };
/**
 * Centred with the width of the picture, so text and picture both run from 16 to 244. The const
 * assertion keeps align as the literal 'center' instead of any string.
 */
const TEXT = {
  x: CELL.width / 2,
  width: IMAGE.width,
  anchorX: 0.5,
  align: 'center',
  wordWrap: true,
} as const;
/** Without a picture its meaning stands below the word. */
export const WORD_Y = { below: 148, alone: 66 };

/**
 * List and noWordsImg overlap and neither starts hidden, so the dialog has to switch the picture
 * off when there are words.
 */
export class WordListDialogUI extends layout(
  dialogPanel(
    { title: '词汇列表', titleVar: 'nameTxt', width: WIDTH, height: 580 },
    list(
      {
        var: 'wordList',
        x: 42,
        y: 78,
        width: 806,
        height: 380,
        repeatX: 3,
        spaceX: 6,
        spaceY: 8,
        ...SCROLLS,
      },
      box(
        CELL,
        picture('img/common/comlistBg.png', { sizeGrid: '24,24,24,24', ...CELL }),
        wordImage(IMAGE),
        label({
          var: 'wordTxt',
          ...TEXT,
          height: 46,
          anchorY: 0.5,
          valign: 'middle',
          bold: true,
          font: FONT.word,
        }),
        label({ var: 'cnTxt', ...TEXT, y: 93, height: 75 }),
      ),
    ),
    picture('img/review/reviewTip.png', { var: 'noWordsImg', x: WIDTH / 2, y: 266, ...MIDDLE }),
    box({ var: 'petBox', x: -78, y: 566 }),
    pillButton({
      var: 'reviewBtn',
      text: `${wordModes[WordMode.Meaning].title}复习`,
      x: WIDTH / 2 - 150,
      y: 516,
      width: 250,
    }),
    pillButton({
      var: 'spellReviewBtn',
      text: `${wordModes[WordMode.Dictation].title}复习`,
      tone: 'green',
      x: WIDTH / 2 + 150,
      y: 516,
      width: 250,
    }),
  ),
) {}
