/*
 * Describes the whole stage of the boss screen as nested boxes, with no behaviour of its own.
 * Parts with a var become members that WordBossDialog and its helpers fill, move or hide, and the
 * cell functions give the lists their entries. PLACES holds the stops between which things slide;
 * the boss, pet, rank and row boxes take their first position from it too, so layout and movement
 * agree.
 */
import { list, type MembersOf, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import type { Cell } from '../../engine/list/list';
import { redDot } from '../../kit/badges';
import { pillButton } from '../../kit/buttons';
import { box, creamPanel, MIDDLE, picture, SCREEN, SCROLLS, shade } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { purseAndHelp, wayBack } from '../../kit/topBar';

/** Where the figures stand, and where the parts around them are. */
export const PLACES = {
  boss: { choosing: 470, fighting: 1126, striking: 500, gone: 1800 },
  pet: { away: -460, fighting: 166 },
  ranks: { shown: 922, away: 1600 },
  row: { shown: 556, away: 900 },
  panel: { shown: 0, away: -1300 },
};
/**
 * Boss and pet share this floor. The chest's box starts at 540 - 174 = 366 and its figure stands
 * 146 further down, at 512.
 */
const GROUND = 540;
/**
 * Width of the full bar. The dialog's showHealth reckons the mask from it, so both have to keep
 * the same number; the pale frame adds 6 on either side and is 332 wide.
 */
export const HEALTH = 320;
const NIGHT = '#3b2a6b';

/**
 * The number and the passed badge share the spot at 46, 96, so showRow shows one and hides the
 * other. Nine cells of 92 with gaps of 5 take 868, which brings the row from 26 to 894.
 */
const bossCell = () =>
  box(
    { width: 92, height: 128 },
    node('Circle', { var: 'glow', x: 46, y: 48, radius: 51, fillColor: '#ffd84a' }),
    picture('', { var: 'faceImg', x: 46, y: 48, ...MIDDLE, width: 92, height: 92 }),
    picture('img/mainview/lock.png', { var: 'lockIcon', x: 76, y: 76, ...MIDDLE, width: 34, height: 40 }),
    title({ var: 'indexTxt', x: 46, y: 96, size: 26, edge: NIGHT }),
    box(
      { var: 'passedBox', x: 46, y: 96 },
      node('Rect', { x: -42, y: -16, width: 84, height: 32, radius: 16, fillColor: '#55b833' }),
      title({ text: '已通关', y: -1, size: 25, edge: '#2f7d19' }),
    ),
  );
/**
 * Derived from the cell itself, so a var renamed there shows up as a type error in showRow.
 */
export type BossCell = Cell<MembersOf<ReturnType<typeof bossCell>>>;

/**
 * The dialog needs the width too, to centre the rewards in the panel.
 */
export const RANKS = { width: 354, height: 450 };
/**
 * Measured from the panel's edge, while the rows begin at 18: damageTxt at 272 in its row stands
 * under the heading at 290.
 */
const COLUMNS = { rank: 42, name: 160, damage: 290 };

/**
 * Picture and number share the spot at 28, 35; drawRank uses one of them for a place. A long name
 * is cut off at 64 + 168 = 232, before the damage at 272. Rows of 71 let three fit into the list's
 * height of 214.
 */
const rankRow = () =>
  box(
    { width: 318, height: 71 },
    picture('', { var: 'topImg', x: 28, y: 35, ...MIDDLE, width: 56, height: 56 }),
    title({ var: 'placeTxt', x: 28, y: 35, size: 30 }),
    label({
      var: 'nameTxt',
      x: 64,
      y: 35,
      anchorY: 0.5,
      width: 168,
      height: 38,
      size: 28,
      bold: true,
      overflow: 'hidden',
    }),
    label({ var: 'damageTxt', x: 272, y: 35, ...MIDDLE, size: 28, bold: true, color: COLOR.wrong }),
  );

const head = (text: string, x: number) => label({ text, x, y: 62, ...MIDDLE, size: 26, color: COLOR.soft });

/** What joining in brings: the thing, and beside it how much. */
const gain = () =>
  box(
    { width: 112, height: 60 },
    picture('', { var: 'icon', x: 28, y: 30, ...MIDDLE, width: 50, height: 50 }),
    label({ var: 'countTxt', x: 56, y: 30, anchorY: 0.5, size: 26, bold: true }),
  );

/** The players who struck most, and the reward for everybody who joins in. */
const ranks = creamPanel(
  { var: 'rankBox', x: PLACES.ranks.shown, y: 92, ...RANKS, mouseEnabled: true },
  label({ var: 'togetherTxt', x: RANKS.width / 2, y: 26, ...MIDDLE, size: 25, font: FONT.title }),
  head('排行', COLUMNS.rank),
  head('名称', COLUMNS.name - 30),
  head('伤害量', COLUMNS.damage),
  list({ var: 'rankList', x: 18, y: 80, width: 318, height: 214, repeatX: 1, ...SCROLLS }, rankRow()),
  label({
    var: 'emptyTxt',
    x: RANKS.width / 2,
    y: 186,
    ...MIDDLE,
    width: 270,
    size: 24,
    color: COLOR.soft,
    align: 'center',
    wordWrap: true,
    leading: 8,
    visible: false,
  }),
  picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', x: 16, y: 304, width: 322, height: 124 }),
  label({ text: '参与奖励:', x: 34, y: 312, size: 25, bold: true }),
  list({ var: 'rewardList', y: 348, repeatY: 1, spaceX: 8 }, gain()),
);

/** The boss with its name and the words that it has left. */
const boss = box(
  { var: 'bossBox', x: PLACES.boss.choosing, y: GROUND },
  box({ var: 'bossAniBox' }),
  box(
    { y: -438 },
    title({ var: 'bossName', size: 40, edge: NIGHT }),
    node('Rect', {
      x: -HEALTH / 2 - 6,
      y: 28,
      width: HEALTH + 12,
      height: 38,
      radius: 19,
      fillColor: '#fff7dd',
    }),
    box(
      { x: -HEALTH / 2, y: 34 },
      progressBar({ maskVar: 'hpMask', width: HEALTH, height: 26, fill: '#f4503f', track: '#6b3d52' }),
    ),
    title({ var: 'remainWord', y: 46, size: 26, edge: '#8a1f18' }),
  ),
  box(
    { y: -420 },
    title({ var: 'flyHpTxt', size: 76, edge: '#ffffff', font: FONT.word, bold: true, visible: false }),
  ),
);

export type RankCell = Cell<MembersOf<ReturnType<typeof rankRow>>>;

/**
 * Three slots of 62 with gaps of 4 are 194 wide, hence the list's x of -97, which centres them
 * over the pet. Their number has to match ROUND in Fight, which hands over that many entries.
 */
const power = () => box({ width: 62, height: 62 }, picture('', { var: 'powerImg', width: 62, height: 62 }));

/** The pet, and over it what the answers so far are worth. */
const pet = box(
  { var: 'petBox', x: PLACES.pet.away, y: GROUND },
  box({ var: 'petAniBox', scale: 1.5 }),
  list({ var: 'powerList', x: -97, y: -340, repeatX: 3, spaceX: 4 }, power()),
);

/** The things of the chest stand on its own ground. */
const chest = box(
  { var: 'rewardBox', x: 680, y: GROUND - 174, width: 180, height: 190, mouseEnabled: true },
  box({ var: 'chestAniBox', x: 90, y: 146 }),
  title({ var: 'chestTxt', x: 90, y: 166, size: 27, edge: NIGHT }),
  redDot(160, 44, 'newFlag'),
);

/** All fight the same nine bosses, one after the other, each player with a number of tries. */
export class WordBossDialogUI extends layout({
  ...box(
    SCREEN,
    shade('#7fb8f0'),
    picture('', { var: 'groundImg', x: 650, y: 350, ...MIDDLE }),
    box(
      { var: 'stageBox', visible: false },
      chest,
      boss,
      pet,
      ranks,
      box(
        { var: 'rowBox', y: PLACES.row.shown },
        list({ var: 'bossList', x: 26, repeatX: 9, spaceX: 5 }, bossCell()),
        pillButton({ var: 'startBtn', text: '挑战', x: 1098, y: 90, width: 300, height: 90, size: 46 }),
      ),
      title({ var: 'remainTxt', x: 1098, y: 571, size: 27, edge: NIGHT }),
    ),
    box({ var: 'topSp' }, wayBack('挑战BOSS'), purseAndHelp('helpBtn')),
  ),
  type: 'Dialog',
}) {}
