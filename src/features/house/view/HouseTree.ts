/*
 * Draws the diamond tree from the space it was last shown, and keeps that record up to date when
 * watering succeeds. Until `show` has been called, drawing and growing do nothing. The answer to
 * watering changes level or experience in the record, redraws the tree, and then floats the gain
 * above it.
 */
import { HIGHEST_LANDMARK } from '../../../core/rules/landmarks';
import { TREE_GROWTH } from '../../../core/tables/treeGrowth';
import { assign } from '../../../engine/assign';
import { clock } from '../../../engine/time/clock';
import { stopTweens, tween } from '../../../engine/time/tween';
import type { DataOf } from '../../../net/protocol';
import type { Shown } from '../../../widgets/space/Shown';
import { Watering } from '../../../widgets/space/Watering';
import { BAR } from './layout/scene';
import type { MyHouseViewUI } from './MyHouseViewUI';

const PAUSE = 300;

/** The diamond tree of the garden, which grows with water. */
export class HouseTree {
  private readonly watering: Watering;
  private shown?: Shown;

  /** `risen` hears that the tree has reached a new level. */
  constructor(
    private readonly ui: MyHouseViewUI,
    private readonly risen: () => void,
  ) {
    this.watering = new Watering(ui, (grown) => this.grow(grown));
  }

  show(shown: Shown) {
    this.shown = shown;
    this.watering.show(shown);
    this.draw();
  }

  water() {
    // The float of the former watering may still run and would go on moving and fading the label.
    stopTweens(this.ui.addExpTxt);
    this.ui.addExpTxt.visible = false;
    this.watering.water();
  }

  private draw() {
    if (!this.shown) return;
    const { Level, Exp } = this.shown.space.Tree;
    // Levels count from 1, the table from 0: level 2 reads TREE_GROWTH[1].
    const need = TREE_GROWTH[Level - 1];
    const isGrown = Level === HIGHEST_LANDMARK;
    const { ui } = this;
    ui.tree.skin = `img/house/tree_${Level}.png`;
    ui.expTxt.text = isGrown ? '已满级' : `${Math.min(Exp, need)}/${need}`;
    // Only the owner is told that the tree is full; a guest keeps seeing the full bar.
    ui.fullTxt.visible = Exp >= need && this.shown.isSelf;
    ui.growthBox.visible = !ui.fullTxt.visible;
    // With 50 of 100 the mask is 66 of 132 wide; more experience than needed still stops at 132.
    ui.processMask.width = isGrown ? BAR : Math.min(1, Exp / need) * BAR;
  }

  private grow({ UpExp, LevelUpState }: DataOf<'MySpace.Water'>) {
    const { shown, ui } = this;
    if (!shown) return;
    const { Tree } = shown.space;
    // A new level starts at 0 and the gain isn't carried over.
    if (LevelUpState === 1) assign(Tree, { Level: Math.min(Tree.Level + 1, HIGHEST_LANDMARK), Exp: 0 });
    else Tree.Exp += UpExp;
    this.draw();
    if (LevelUpState === 1) this.risen();
    // Resolves when the text starts to float, not when it has faded.
    return new Promise<void>((done) => {
      clock.after(
        PAUSE,
        () => {
          assign(ui.addExpTxt, { text: `+${UpExp}`, y: -90, alpha: 1, visible: true });
          tween(ui.addExpTxt, { y: -150, alpha: 0 }, 500);
          done();
        },
        ui,
      );
    });
  }
}
