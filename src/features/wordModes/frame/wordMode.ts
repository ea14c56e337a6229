import { fitScreen } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { type WordMode, wordModes } from '../../../core/rules/wordMode';
import type { GameNode } from '../../../engine/node';
import type { Dialog } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import { DebugManager } from '../../../net/DebugManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { quietMusic } from '../../../sound/soundSettings';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import type { Trail } from '../../../widgets/results/traceChoice';
import { WordModeBaseView } from './WordModeBaseView';

type ModeLayout = Dialog & { plBg: GameNode };

interface AnyTraits {
  /** The name of the screen, under which it also listens. */
  name: string;
  /** The mode that means the same words again when it is chosen on the result. */
  again?: WordMode;
  /** Silent music comes back when the screen is gone; else it stops. */
  music?: 'silent';
}

/** A step on the ladder of modes, by which the screen is called. */
export interface StepTraits extends AnyTraits {
  mode: WordMode;
}

/** A screen that is no step of the ladder has a title of its own. */
type Traits = StepTraits | (AnyTraits & { title: string; mode?: undefined });

/**
 * All that word modes share, over their own layouts: a full screen on the common frame, in which the player can't be
 * disturbed, and which leaves nothing behind.
 */
export function wordMode<Layout extends ModeLayout>(LayoutClass: new () => Layout) {
  class WordModeView extends gameScreen<ModeLayout>(LayoutClass) {
    readonly _baseView = this.plBg.addChild(new WordModeBaseView());
    readonly trail: Trail;

    constructor(traits: Traits) {
      const { name, mode, again = mode, music } = traits;
      const title = traits.mode === undefined ? traits.title : wordModes[traits.mode].name;
      super();
      this.trail = { name: title, again };
      this.name = name;
      GameData.MeanDialog = this;
      if (music === 'silent') quietMusic(this);
      else SoundUtil.stopMusic();
      this._baseView.setTitle(title);
      if (mode !== undefined) this._baseView.setModel(mode);
      this._baseView.setBackCall(() => this.askToLeave());
      stage.on('resize', this.onResize, this);
      this.onResize();
    }

    /** Notes in the action trail what happens here. */
    protected note(event: string) {
      DebugManager.addAction(`${this.trail.name}${event}`);
    }

    setSourceTxt(text: string) {
      this._baseView.setSourceTxt(text);
    }

    /** The picture of the place where the words are fought for. */
    get ground() {
      return this._baseView.bg.skin;
    }
    set ground(picture: string) {
      this._baseView.bg.skin = picture;
    }

    private onResize() {
      fitScreen(this);
      this._baseView.onResize();
    }

    protected askToLeave() {
      if (this.isHeld) return;
      const leave = () => {
        this.note('中途退出');
        this.goBack();
      };
      if (this.losesAnswers)
        Tool.confirmLoss(
          ['leaveWords', '还没有做完呢！现在退出，做过的单词就不算了。确定要退出吗？'],
          ['退出', leave],
          ['继续'],
        );
      else leave();
    }

    /** The words that were answered so far would have to be answered again. */
    protected get losesAnswers() {
      return false;
    }

    /** While this is true, the back button does nothing. */
    protected get isHeld() {
      return false;
    }

    override close() {
      if (GameData.MeanDialog === this) GameData.MeanDialog = undefined;
      super.close();
    }
  }
  return WordModeView as unknown as new (
    traits: Traits,
  ) => WordModeView & Layout;
}
