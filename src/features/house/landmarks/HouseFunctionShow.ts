import { fitDialog } from '../../../app/fit';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { House } from '../../../core/serverRecords';
import { markTab } from '../../../kit/tabs';
import { leadBack, type Next } from '../../../widgets/leadBack';
import { Shown } from '../../../widgets/space/Shown';
import { HouseFunctionShowUI } from './HouseFunctionShowUI';
import { LandmarkPanel } from './LandmarkPanel';
import { MagicPetPanel } from './MagicPetPanel';

const TABS = ['主城', '采矿', '种树', '魔宠'];
const LANDMARKS = ['city', 'mine', 'tree'] as const;
const MAGIC_PET = 4;

/** The landmarks and the magic pet of a house, each with a tab of its own. In a friend's house there is only to look. */
export class HouseFunctionShow extends HouseFunctionShowUI {
  private readonly shown?: Shown;
  readonly hand = leadBack(this, this.closeBtn, () => this.next());
  private readonly landmark: LandmarkPanel;
  private readonly magicPet: MagicPetPanel;

  /**
   * `type` is the tab to begin with, from 1. Without a house it tells of the player's own. A hand may call to the next
   * level of the landmark, as long as it can be had, or to the way out.
   */
  constructor(
    type = 1,
    house?: House,
    private calledTo?: 'rise' | 'leave',
  ) {
    super();
    this.name = 'HouseFunctionShow';
    this.closeEffect = null;
    this.shown = house && new Shown(house);
    this.landmark = new LandmarkPanel(this);
    this.magicPet = new MagicPetPanel(this);
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', showHelp, this, '地标系列');
    this.tabList.onCellTap = (index) => this.turnTo(index + 1);
    if (!this.turnTo(type)) this.turnTo(1);
    if (calledTo) this.hand.leave();
  }

  get isSelf() {
    return !this.shown || this.shown.isSelf;
  }

  get mySpace() {
    return this.shown?.space ?? GameData.MySpace;
  }

  private turnTo(type: number) {
    const isPet = type === MAGIC_PET;
    if (isPet && this.magicPet.isEmpty) {
      Tool.tip('你还没有魔宠');
      return false;
    }
    this.tabList.show(TABS, (cell, text, i) => {
      markTab(cell, i + 1 === type, text);
    });
    this.petBox.visible = isPet;
    this.landmarkBox.visible = !isPet;
    if (isPet) this.magicPet.show();
    else this.landmark.show(LANDMARKS[type - 1]);
    return true;
  }

  /** A magic pet that could move in, or the level that was asked for. */
  private next(): Next {
    const { calledTo, upBtn, petBox } = this;
    if (petBox.visible) return this.magicPet.current ? undefined : this.petList.cellAt(0);
    const canRise = upBtn.visible && !upBtn.disabled && !upBtn.gray;
    return calledTo === 'rise' && canRise ? upBtn : undefined;
  }
}
