import { SkeletonBox } from '../../figures/SkeletonBox';
import type { BossGame } from '../../net/protocol/worldBoss';
import type { WordBossDialogUI } from './WordBossDialogUI';

/** Chests by how the boss was fought. A player who hasn't fought it gets nothing. */
const LOOKS = {
  closed: { ani: 'idle', text: '打败它就能打开' },
  waits: { ani: 'idle_jump', text: '点我领奖' },
  open: { ani: 'idle_open', text: '已领取' },
  missed: { ani: 'idle', text: '这次没有参加' },
};

const lookFor = ({ LastNum, RecFlag, SubmitNum }: BossGame) => {
  if (LastNum > 0) return LOOKS.closed;
  if (RecFlag) return LOOKS.open;
  return SubmitNum ? LOOKS.waits : LOOKS.missed;
};

/** The chest that a boss leaves to everybody who has fought it. */
export class Chest {
  private readonly figure = new SkeletonBox('spine/chest_divine.sk', 'idle', 0.55);

  constructor(private readonly ui: WordBossDialogUI) {
    ui.chestAniBox.addChild(this.figure);
  }

  waits(game: BossGame) {
    return lookFor(game) === LOOKS.waits;
  }

  show(game: BossGame) {
    const look = lookFor(game);
    this.ui.newFlag.visible = this.waits(game);
    this.ui.chestTxt.text = look.text;
    this.figure.changeAni(look.ani);
  }
}
