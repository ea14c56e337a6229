import { type Description, list, type MembersOf, node } from '../../engine/layout/description';
import type { Dialog } from '../../engine/screen';
import { backdrop, box, creamPanel, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { rewardCell } from '../../kit/rewards';
import { saidAbove, speechBubble } from '../../kit/speech';
import { COLOR, FONT } from '../../kit/style';
import { heading, label, title } from '../../kit/text';

/** How long the bar is when the next level is reached. */
export const EXP_LENGTH = 293;

/** A game ends where it was played. */
export const ground = () => backdrop('img/bg/wordGame/bg1.jpg');

/** The player's level and how far the next one is. */
export const experienceBar = () =>
  box(
    { var: 'expBox', x: 650, y: 308 },
    node('Rect', { x: -150, y: -15, width: EXP_LENGTH + 8, height: 30, radius: 15, fillColor: '#e3c48f' }),
    node('Rect', { var: 'expMask', x: -146, y: -11, width: 0, height: 22, radius: 11, fillColor: '#ff9f1c' }),
    picture('img/common/star.png', { x: -164, width: 66, height: 66, anchorX: 0.5, anchorY: 0.5 }),
    label({ text: '等级', x: -204, anchorX: 1, anchorY: 0.5, size: 28, font: FONT.title }),
    title({ var: 'levelTxt', x: -164, y: 3, size: 24 }),
    label({ var: 'addExpTxt', x: 166, anchorY: 0.5, size: 30, font: FONT.title }),
  );

const PANEL = { x: 310, y: 232, width: 680, height: 332 };

/** What the game brought. */
export const rewardRow = () =>
  box(
    { var: 'propBox', x: 650, y: 354 },
    picture('img/newResult/text_reward.png', { anchorX: 0.5, anchorY: 0.5 }),
    list({ var: 'propList', y: 28, spaceX: 24, repeatY: 1, scaleX: 0.9, scaleY: 0.9 }, rewardCell()),
  );

const CELL = { width: 204, height: 50 };

/** The words that were played, where the game brought nothing else to show. */
export const playedWords = () =>
  box(
    { var: 'wordsBox', visible: false },
    label({ var: 'studiedTxt', x: 650, y: 352, ...MIDDLE, size: 27, bold: true }),
    list(
      {
        var: 'playedList',
        x: 336,
        y: 378,
        width: 640,
        height: 160,
        repeatX: 3,
        spaceX: 7,
        spaceY: 5,
        ...SCROLLS,
      },
      box(
        CELL,
        node('Rect', { var: 'plate', ...CELL, radius: 16, fillColor: COLOR.page }),
        picture('', { var: 'markImg', x: 24, y: 25, ...MIDDLE, width: 30, height: 30 }),
        label({
          var: 'playedTxt',
          x: 46,
          width: 152,
          height: CELL.height,
          valign: 'middle',
          wordWrap: true,
          bold: true,
          font: FONT.word,
        }),
      ),
    ),
  );

/** A line beneath the rewards. */
export const resultTip = () =>
  label({ var: 'tipsTxt', x: 650, y: 520, ...MIDDLE, size: 28, bold: true, visible: false });

/** The pet jumps for joy beside what was won. */
export const wonGame = <const C extends readonly Description[]>(...child: C) =>
  box(
    { var: 'winBox' },
    // A grown one has wings.
    box({ var: 'winPetBox', x: 157, y: 632, scaleX: 1.1, scaleY: 1.1 }),
    creamPanel({ ...PANEL }),
    box({ var: 'winAniBox', x: 650, y: 180 }),
    ...child,
  );

/** How long the bar is when the whole island is learnt. */
export const PROGRESS_LENGTH = 228;

/** Beside what a fight brought: what the pet says of it, how long it took, and how much of the island is learnt. */
export const fightNotes = () =>
  box(
    { var: 'extraBox', visible: false },
    box({ var: 'sayBox', x: 128, y: 424 }, ...saidAbove('petTxt')),
    box(
      { var: 'noteBox', x: 1002, y: 232 },
      creamPanel({ width: 280, height: PANEL.height }),
      heading({ var: 'titleTxt', text: '闯关成功！', x: 140, y: 40, size: 32 }),
      label({ var: 'currentTimeTxt', x: 26, y: 70, size: 22 }),
      label({ var: 'bestTimeTxt', x: 26, y: 104, size: 22 }),
      box(
        { var: 'qpBox', x: 26, y: 152 },
        label({ var: 'islandNameTxt', size: 24, bold: true }),
        progressBar({ maskVar: 'processMask', y: 38, width: PROGRESS_LENGTH, height: 24, fill: '#5cc23a' }),
        label({ text: '已学习单词数', y: 74, size: 22 }),
        label({ text: '总词数', y: 106, size: 22 }),
        label({ var: 'studyTxt', x: PROGRESS_LENGTH, y: 74, size: 22, anchorX: 1, bold: true }),
        label({ var: 'totalTxt', x: PROGRESS_LENGTH, y: 106, size: 22, anchorX: 1, bold: true }),
      ),
    ),
  );

/** What the pet says to who has lost: with the room to itself, or beside what else the result shows. */
export const COMFORT = { large: { width: 520, height: 240 }, small: { width: 400, height: 156 } };

/** The pet gives courage. */
export const lostGame = (bubble = COMFORT.large) =>
  box(
    { var: 'loseBox', visible: false },
    box({ var: 'loseAniBox', x: 650, y: 190 }),
    box({ var: 'losePetBox', x: 340, y: 556, scaleX: 1.45, scaleY: 1.45 }),
    box({ var: 'comfortBox', x: 490, y: 292 }, speechBubble({ textVar: 'comfortTxt', ...bubble })),
  );

/** What every ending has, also of a game that brings nothing but coins. */
export type Outlook = Dialog &
  MembersOf<ReturnType<typeof ground>> &
  MembersOf<ReturnType<typeof wonGame<[]>>> &
  MembersOf<ReturnType<typeof lostGame>>;
