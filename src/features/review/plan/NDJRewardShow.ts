/*
 * Shows the prizes of the machine as a list of cells, each with picture, frame and name, and
 * closes on a tap on the background. The constructor sets everything up; a tap on a cell hands its
 * prize to the one shared tip.
 */
import { keepFit } from '../../../app/fit';
import { GameDataController } from '../../../core/controller/GameDataController';
import { prizeMachine } from '../../../core/tables/prizeMachine';
import { ImgUtil } from '../../../figures/ImgUtil';
import { frameOf } from '../../../widgets/rewards/rewardCells';
import { StuffTipsView } from '../../../widgets/rewards/StuffTipsView';
import { NDJRewardShowUI } from './NDJRewardShowUI';

const { parts, ring, tools } = prizeMachine;
/**
 * The order here is the order of the cells: a tapped index is looked up in this same array.
 */
const PRIZES = [...parts, ring, ...tools];

/** What can come out of the prize machine. */
export class NDJRewardShow extends NDJRewardShowUI {
  private readonly tips = new StuffTipsView();

  constructor() {
    super();
    this.name = 'NDJRewardShow';
    this.bg.on('click', this.close, this);
    keepFit(this);
    this.rewardList.show(PRIZES, (cell, id) => {
      cell.icon.skin = ImgUtil.getPropImgUrl(id);
      cell.bg.skin = frameOf(GameDataController.getPropModule(id)?.level);
      cell.nameTxt.text = GameDataController.getPropMsgById(id)?.Name ?? '';
    });
    this.rewardList.onCellTap = (index) => {
      const tapped = this.rewardList.cellAt(index);
      if (tapped) this.tips.setData({ propId: PRIZES[index] }, tapped);
    };
    // Added last, so that the tip lies above the list.
    this.addChild(this.tips);
  }
}
