import { coverStage, fitScreen } from '../../../app/fit';
import { showHelp } from '../../../app/showHelp';
import { arenaOf } from '../../../core/rules/arena';
import { type StorageKey, storage } from '../../../core/storage';
import type { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import type { Dialog } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import type { AutoSizeImgRunTime } from '../../../kit/runTime/AutoSizeImgRunTime';
import { MessageManager } from '../../../net/MessageManager';
import { quietMusic } from '../../../sound/soundSettings';
import { gameScreen } from '../../../widgets/playing/gameScreen';

type BattleLayout = Dialog & {
  bgImg: Image;
  titleBg: GameNode;
  sourceTxt: Parameters<AutoSizeImgRunTime['setLabel']>[0];
  returnBtn: GameNode;
  helpBtn: GameNode;
  /** Pinned to the sides of the stage. */
  modeProgressSp?: GameNode;
  sideBox?: GameNode;
};

interface Traits {
  /** Under it the device keeps whether the battle is open. */
  name: StorageKey;
  /** The island on whose ground the battle is fought; words from elsewhere are fought for on the first island. */
  island: number;
  /** A ground of its own in place of the island's. */
  ground?: string;
  /** Which text the question mark shows. Without one there is no question mark. */
  help?: string;
}

/**
 * What every battle is, over its own layout: a full screen on the ground of an island, without music, and which leaves
 * nothing behind.
 */
export function battle<Layout extends BattleLayout>(LayoutClass: new () => Layout) {
  class BattleView extends gameScreen<BattleLayout>(LayoutClass) {
    private readonly key: StorageKey;

    constructor({ name, island, ground = arenaOf(island), help }: Traits) {
      super();
      this.name = this.key = name;
      this.bgImg.skin = ground;
      storage.setItem(name, '1');
      quietMusic(this);
      MessageManager.addMessage('ERROR_WORD_MAX_NOTIFY_MSG', this, () => this.close());
      this.returnBtn.on('click', this.goBack, this);
      this.helpBtn.visible = !!help;
      if (help) this.helpBtn.on('click', () => showHelp(help), this);
      stage.on('resize', this.onResize, this);
      stage.on('fonts', this.fitSource, this);
      this.onResize();
    }

    /** Where the words come from. */
    setSourceTxt(text: string) {
      this.sourceTxt.text = text;
      this.titleBg.visible = true;
      this.fitSource();
    }

    private fitSource() {
      (this.titleBg as AutoSizeImgRunTime).setLabel(this.sourceTxt);
    }

    private onResize() {
      fitScreen(this);
      coverStage(this.bgImg);
      const { modeProgressSp, sideBox } = this;
      if (modeProgressSp) modeProgressSp.x = this.fromStage(0, 0).x;
      if (sideBox) sideBox.x = this.fromStage(stage.width, 0).x;
    }

    override close() {
      storage.setItem(this.key, '0');
      super.close();
    }
  }
  return BattleView as unknown as new (
    traits: Traits,
  ) => BattleView & Layout;
}
