/*
 * Shows the word training of a class: choosing a unit, spelling, the records and the result. The
 * words, units and players are made up here and handed straight to the screens, while the list of
 * `ClassifyWordView` is left to the screen itself. Typing goes through the shared `keys`, as if
 * from a keyboard, once the screen has had time to open. The records sample has to wait for an
 * answer before it puts its own ranking in.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import type { WordEntrance } from '../../core/PbConst';
import { TextBookWordGameDataModule } from '../../core/records/wordBook';
import { TrainingMode } from '../../core/rules/trainingMode';
import type { BestPlayer, Curriculum } from '../../core/textbookRecords';
import { keys } from '../../engine/keys';
import { clock } from '../../engine/time/clock';
import { PbServiceManager } from '../../service/PbServiceManager';

/**
 * Milliseconds given to a screen to fill its list before a cell is tapped.
 */
const ANSWERED = 600;

/**
 * `Word` and `WordCn` are lists parted by bars and must match place by place; `LastTotal` is their
 * count.
 */
const SET = new TextBookWordGameDataModule({
  Id: 1,
  SgId: 1,
  GameMode: TrainingMode.Common,
  LastTotal: 3,
  SumTime: 83_500,
  Word: 'tiger|ice cream|Monday',
  WordCn: '老虎|冰淇淋|星期一',
});

/** A word of a class, with what was typed of it. */
async function spell(typed: string, LastIndex = 0, act?: (screen: NonNullable<Game>) => void) {
  // A spread copy, so that `SET` stays unchanged for the next sample. The words before `LastIndex`
  // all count as right: with 1, the training stands at "ice cream" with one right answer.
  const set = { ...SET, lastIndex: LastIndex, lastRight: LastIndex };
  const screen = await openScreen('BookWordView', set, '动物 1', 'T');
  screen?.setSourceTxt('线下分类');
  const type = () => {
    // The keys go to whatever listens at that moment, so they are pressed only after the 300 ms
    // wait, and `act` follows when the letters are in.
    for (const char of typed) keys.press({ keyCode: 0, char, repeat: false });
    if (screen) act?.(screen);
  };
  if (screen) clock.after(300, type, screen);
}
type Game = Awaited<ReturnType<typeof openScreen<'BookWordView'>>>;

const UNITS = [
  ['Unit 1 问候', 'hello'],
  ['Unit 2 数字', 'five'],
  ['Unit 3 动物', 'tiger'],
  ['Unit 4 颜色', 'red'],
  ['Unit 5 家人', 'mother'],
  ['Unit 6 身体和五官', 'eye'],
];

/** Units that were passed in every way, and not at all. */
const units = UNITS.map(
  ([Name, Picture], i): Curriculum => ({
    Id: i + 1,
    SbId: 1,
    Name,
    Picture,
    LastTotal: 8 + i,
    LastRight1: 0,
    LastRight2: 0,
    LastRight7: 0,
    PassFlag1: i < 3 ? 1 : 0,
    PassFlag2: i < 2 ? 1 : 0,
    PassFlag7: 0,
  }),
);

const PLAYERS = ['小岛主', '阳光小雨', '乐乐爱英语', '星星', '勇敢的大熊猫宝宝', '小鱼儿'];

/**
 * Times grow and counts fall with the place: the first player has 37,549 and 12, the second 45,849
 * and 11. Every second player has no school, which shows the row without one.
 */
const player = (RealName: string, i: number): BestPlayer => ({
  RealName,
  SumTime: 37_549 + i * 8_300,
  PayNum: 12 - i,
  HeadPortrait: '',
  AvatarBox: '800',
  ModelId: 101 + (i % 3),
  StuId: GameData.userInfoModule.accountId,
  CurrSchool: i % 2 ? '' : '海边小学',
});

async function records(look?: number) {
  const dialog = await openScreen('WordRecordDialog', 'T', 1);
  // The answer to the last question comes last: by then the server's own ranking is there, and empty.
  await PbServiceManager.mywordService.TodayProgress(samples);
  dialog?.showRanking(PLAYERS.map(player));
  // Compared with undefined, because 0 is a valid choice: the first player.
  if (look !== undefined) dialog?.historyList.onCellTap?.(look, '');
}

async function choose(name: 'ClassifyWordView' | 'TextWordLevelView') {
  const dialog =
    name === 'ClassifyWordView'
      ? await openScreen(name)
      : await openScreen(name, units, '三年级上', 1, '词屿分级');
  if (!dialog) return;
  // The two screens name their lists differently; the `in` check also tells TypeScript which
  // screen it has.
  const list = 'typewordList' in dialog ? dialog.typewordList : dialog.unitList;
  clock.after(ANSWERED, () => list.onCellTap?.(0, ''), dialog);
}

/**
 * With `lost` left out, or 0, the result carries time and coins; any other number gives an empty
 * result and is passed on.
 */
const end = (lost?: number, entrance: WordEntrance = 'C') =>
  openScreen(
    'SentenceResultDialog',
    lost ? {} : { currTime: 83_456, LastMinTime: 90_000, Coin: 12 },
    entrance,
    lost,
    '三年级上/词屿分级/Unit 3 动物',
  );

export const samples = {
  TextWordLevelView: () => openScreen('TextWordLevelView', units, '三年级上', 1, '词屿分级'),
  trainingUnit: () => choose('TextWordLevelView'),
  trainingClass: () => choose('ClassifyWordView'),
  WordRecordDialog: () => records(),
  trainingRecordsPlayer: () => records(0),
  BookWordView: () => spell('tig'),
  // Typed without the space of "ice cream".
  trainingKeys: () => spell('icecr', 1, (screen) => screen.showKey.emit('click')),
  // Typed in small letters, though the word in the set is "Monday".
  trainingCapital: () => spell('monday', 2, (screen) => screen.showKey.emit('click')),
  SentenceResultDialog: () => end(),
  trainingLost: () => end(2),
};
