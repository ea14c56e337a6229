import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import type { WordMode } from '../../core/rules/wordMode';
import { type Dialog, FADE } from '../../engine/screen';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { MessageManager } from '../../net/MessageManager';

/**
 * A screen on which words are played with: nobody disturbs the player there, and it leaves nothing behind. Word modes and
 * battles stand on it.
 */
export function gameScreen<Layout extends Dialog>(LayoutClass: new () => Layout) {
  class GameScreen extends (LayoutClass as new () => Dialog) {
    /**
     * The mode that the player has chosen on the result: the code that opened this screen starts it once this one has
     * closed.
     */
    goesOnWith?: WordMode;

    constructor() {
      super();
      this.popupEffect = this.closeEffect = null;
      GameData.inBattle = true;
      GameData.starNum = -1;
      MessageManager.addMessage('CLOSE_WORD_GAME_VIEW_MSG', this, () => this.close());
      MessageManager.addMessage('GAME_AGAIN_MSG', this, () => this.restart());
    }

    /** The player wants to play the same once more. */
    restart() {}

    protected leaveEmpty() {
      Tool.tip('没有可以练习的单词');
      this.close();
    }

    /** The player leaves in the middle. */
    protected goBack() {
      this.closeEffect = FADE;
      this.close();
    }

    override close() {
      if (this.isClose) return;
      clock.cancelAll(this);
      sounds.stopAll();
      GameData.inBattle = false;
      super.close();
    }
  }
  return GameScreen as unknown as new () => GameScreen & Layout;
}
