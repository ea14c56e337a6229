import { WordMode, wordModes } from '../../core/rules/wordMode';
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';

const PANEL = { width: 1196, height: 604 };
const CARD = { width: 116, height: 396, first: 442, space: 12 };

/** Where the cards of the modes stand, from the left. */
export const placeOfCard = (nr: number) => ({ x: CARD.first + nr * (CARD.width + CARD.space), y: 278 });

/** One character a line, from top to bottom. */
const name = (mode: WordMode) =>
  title({
    text: wordModes[mode].name,
    x: CARD.width / 2,
    y: 216,
    width: 36,
    size: 36,
    leading: 2,
    wordWrap: true,
    align: 'center',
    edge: COLOR.dark,
  });

const star = <const V extends string>(name: V) =>
  picture('img/dialog/star_g.png', { var: name, x: CARD.width / 2, y: 346, ...MIDDLE });

const lock = <const V extends string>(name: V) =>
  box(
    { var: name },
    node('Rect', { ...CARD, height: CARD.height - 8, radius: 28, fillColor: '#3b4a5e', alpha: 0.55 }),
    picture('img/myword/lock.png', { x: CARD.width / 2, y: 346, width: 64, height: 64, ...MIDDLE }),
  );

const card = (mode: string) => `img/modelDialog/${mode}.png`;

const reward = (icon: string, nr: number) =>
  box(
    { x: 190 + nr * 84, y: 503 },
    picture(`img/common/itemBg${nr + 1}.png`, { width: 72, height: 72 }),
    picture(icon, { x: 36, y: 35, width: 50, height: 50, ...MIDDLE }),
  );

const QUESTION = { font: FONT.word, bold: true, edge: '#2a3775' };

/** How to play one level: who guards it, and the word modes. The name of each card is the number of its mode. */
export class LevelModelDialogUI extends layout(
  dialogPanel(
    { title: '第3关', titleVar: 'titleTxt', ...PANEL },
    button('img/common/问题.png', { var: 'helpBtn', x: 60, y: 33, width: 52, height: 52 }),
    button('img/myword/rank.png', { var: 'rankIcon', x: PANEL.width - 96, y: 33, width: 50, height: 50 }),
    box(
      { var: 'monsterBox', x: 42, y: 76, width: 320, height: 404 },
      picture('img/modelDialog/monsterbg.png'),
      box(
        { var: 'monster', x: 160, y: 336 },
        picture('', { var: 'monsterImg', y: 8, width: 210, height: 210, anchorX: 0.5, anchorY: 1 }),
      ),
      title({ var: 'unknownTxt', text: '?', x: 160, y: 262, size: 84, ...QUESTION, visible: false }),
      title({ var: 'nameTxt', text: '占领者·奥姆丁', x: 160, y: 42, size: 30, edge: COLOR.dark }),
      title({ var: 'order', text: '7-37', x: 160, y: 82, size: 28, font: FONT.word, bold: true }),
    ),
    button(
      card('study'),
      { var: 'wordStudyBtn', name: `${WordMode.Study}`, ...placeOfCard(0) },
      name(WordMode.Study),
    ),
    button(
      card('meaning'),
      { var: 'modeBtn1', name: `${WordMode.Meaning}`, ...placeOfCard(1) },
      ...[name(WordMode.Meaning), star('modeStar7'), lock('lockIcon7')],
    ),
    button(
      card('copy'),
      { var: 'modeBtn2', name: `${WordMode.Copy}`, ...placeOfCard(2) },
      ...[name(WordMode.Copy), lock('lockIcon3')],
    ),
    button(
      card('compose'),
      { var: 'modeBtn3', name: `${WordMode.Compose}`, ...placeOfCard(3) },
      ...[name(WordMode.Compose), star('modeStar1'), lock('lockIcon1')],
    ),
    button(
      card('reading'),
      { var: 'modeBtn5', name: `${WordMode.Reading}`, ...placeOfCard(4) },
      ...[name(WordMode.Reading), lock('lockIcon4')],
    ),
    button(
      card('dictation'),
      { var: 'modeBtn4', name: `${WordMode.Dictation}`, ...placeOfCard(5) },
      ...[name(WordMode.Dictation), star('modeStar2'), lock('lockIcon2')],
    ),
    label({
      var: 'noteTxt',
      x: 836,
      y: 278,
      width: 640,
      size: 26,
      leading: 22,
      ...MIDDLE,
      align: 'center',
      wordWrap: true,
      visible: false,
    }),
    title({ text: '通关奖励', x: 108, y: 539, size: 28, edge: COLOR.dark }),
    ...[
      reward('img/common/金币.png', 0),
      reward('img/common/expicon.png', 1),
      reward('img/common/spiritStone.png', 2),
      reward('img/modelDialog/food5.png', 3),
      reward('img/modelDialog/wenhao.png', 4),
    ],
    picture('img/common/alive.png', { x: PANEL.width - 130, y: 539, width: 56, height: 56, ...MIDDLE }),
    title({
      text: '-6',
      x: PANEL.width - 74,
      y: 539,
      size: 34,
      font: FONT.word,
      bold: true,
      edge: '#2f7d19',
    }),
  ),
) {}
