import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { serverNow } from '../../core/serverNow';
import type { Space } from '../../core/serverRecords';
import type { GameNode } from '../../engine/node';
import { wallClock } from '../../engine/time/clock';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { TimeFormat } from '../../text/TimeFormat';
import type { Shown } from './Shown';

type Mine = NonNullable<Space['Mine']>;

const MINING = {
  idle: '未开始采矿',
  usedUp: '本周采矿次数已用完',
  over: '采矿完毕',
  collect: '采矿完毕点击领取',
  running: (seconds: number) => `距采矿结束：${TimeFormat.getRemainTimeStr(seconds * 1000)}`,
};

/** Minings a week, until the table of the levels is there. */
const A_WEEK = 2;

/** What the level of a mine gives. */
export const mineRow = ({ Level }: Mine) => GameData.myspaceData?.MineConfigList[Level - 1];

/** Until the running work ends; 0 when it is over, none when it wasn't begun. */
export const secondsLeft = ({ AllowedRecTime }: Mine) =>
  AllowedRecTime
    ? Math.max(Math.round(TimeFormat.getSeconds(AllowedRecTime) - serverNow() / 1000), 0)
    : undefined;

const isUsedUp = (mine: Mine) => mine.RecNum >= (mineRow(mine)?.WeekTrappersNum ?? A_WEEK);

/** What the sign at the mine says. */
function textOf(mine: Mine, left: number | undefined, isSelf: boolean) {
  if (left === undefined) return isUsedUp(mine) ? MINING.usedUp : MINING.idle;
  if (left > 0) return MINING.running(left);
  return isSelf ? MINING.collect : MINING.over;
}

/** The work in the mine of the shown space: it begins, counts down, and brings something. */
export class Mining {
  private shown?: Shown;
  private collecting = false;

  /**
   * `told` hears how the work stands, each second while somebody works: what the sign says, and the seconds until the
   * end; 0 when it is over, none when it wasn't begun.
   */
  constructor(
    private readonly ui: GameNode,
    private readonly told: (text: string, left?: number) => void,
  ) {}

  get mine() {
    return this.shown?.space.Mine;
  }

  get left() {
    return this.mine && secondsLeft(this.mine);
  }

  /** Somebody has brought something, which waits to be taken. */
  get isDone() {
    return this.left === 0;
  }

  /** All minings of the week are done, and nobody works. */
  get isUsedUp() {
    return !!this.mine && this.left === undefined && isUsedUp(this.mine);
  }

  show(shown: Shown) {
    this.shown = shown;
    this.follow();
  }

  follow() {
    wallClock.cancel(this.tick, this.ui);
    this.tick();
    if (this.left) wallClock.every(1000, this.tick, this.ui);
  }

  private readonly tick = () => {
    const { mine, left, shown } = this;
    if (!left) wallClock.cancel(this.tick, this.ui);
    if (mine && shown) this.told(textOf(mine, left, shown.isSelf), left);
  };

  /** Sends somebody to work, at the cost of a hoe. */
  async begin() {
    const { mine, shown } = this;
    if (!mine || !shown?.isSelf) return;
    if (mine.AllowedRecTime) return Tool.tip('当前已处于开采状态');
    const begun = await PbServiceManager.houseService.Mining(this.ui);
    if (!begun) return;
    this.follow();
    if (!begun.Data.AllowedRecTime) return;
    for (const sound of ['mineclick', 'minesound']) SoundUtil.playLocalSound(`sound/${sound}.wav`);
    Tool.tip('开始采矿了');
  }

  /** Takes what was mined. */
  async collect() {
    if (!this.mine || this.collecting) return;
    this.collecting = true;
    const mined = (await PbServiceManager.houseService.recMineAwards(this.ui))?.Data;
    this.collecting = false;
    if (!mined) return;
    this.follow();
    return mined;
  }
}
