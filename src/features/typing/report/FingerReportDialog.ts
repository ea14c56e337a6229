/*
 * Plots practice times as dots on a chart and switches between a view by attempt and a view by
 * day. Opening the dialog and each switch run ask, which requests the data for the current mode,
 * has dotsOf turn it into dots and hands them to plot. That method rebuilds the chart from
 * nothing, or shows a box with the pet and a hint when there are no dots. A dot writes its details
 * into the label below the chart.
 */
import { fitDialog } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { GameData } from '../../../core/GameData';
import { GameModeEnum } from '../../../core/PbConst';
import { buildNode } from '../../../engine/layout/build';
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { playersPet } from '../../../figures/playersPet';
import { switchButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { CHART, type Dot, dotsOf } from './chart';

const COLOURS = { right: '#55b833', wrong: '#f4503f' };
/**
 * Twenty columns have nineteen gaps between them: 42 * 19 = 798.
 */
const WIDTH = CHART.step * (CHART.columns - 1);
/**
 * These lines share the scale of the dots: both divide by 120 and start at y 124. Half a minute
 * lies at 124 + 30 / 120 * 298 = 198.5 for a line and a dot alike, with zero at the top.
 */
const SECONDS = [0, 30, 60, 90, 120];

const sign = (text: string, fillColor: string, x: number) =>
  box({ x, y: 92 }, node('Circle', { radius: 9, fillColor }), label({ text, x: 18, size: 22, anchorY: 0.5 }));

class FingerReportDialogUI extends layout(
  dialogPanel(
    { title: '查看战绩', width: 980, height: 600 },
    box(
      { var: 'chartBox', visible: false },
      sign('全对', COLOURS.right, 640),
      sign('有错', COLOURS.wrong, 760),
      label({ var: 'typeTxt', x: 60, y: 80, size: 22, color: COLOR.soft }),
      ...SECONDS.map((seconds) =>
        box(
          { x: 60, y: 124 + (seconds / 120) * CHART.height },
          label({ text: `${seconds}`, size: 22, anchorY: 0.5 }),
          node('Rect', { x: 40, width: WIDTH + 30, height: 2, fillColor: '#f0dcb4' }),
        ),
      ),
      box({ var: 'lineSp', x: 116, y: 124 }),
    ),
    box(
      { var: 'emptyBox', x: 490, visible: false },
      box({ var: 'petBox', y: 330 }),
      label({ var: 'emptyTxt', y: 392, size: 30, bold: true, ...MIDDLE }),
    ),
    label({ var: 'showDetailLable', x: 490, y: 470, size: 22, ...MIDDLE }),
    switchButton({ var: 'changeBtn', textVar: 'btnLabel', text: '按天查看', x: 490, y: 538 }),
  ),
) {}

/** How quick a practice was each time, or on each day. */
export class FingerReportDialog extends FingerReportDialogUI {
  private isByDay = false;

  constructor(private readonly part: number) {
    super();
    this.name = 'FingerReportDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.changeBtn.on('click', this.change, this);
    this.petBox.addChild(playersPet(1.2));
    this.ask();
  }

  private change() {
    this.isByDay = !this.isByDay;
    this.ask();
  }

  /**
   * The mode is read once at the start, so the texts, the request and the dots agree on it. After
   * the wait plot reads isByDay again, which relies on the mode staying as it was until the answer
   * is there.
   */
  private async ask() {
    const { isByDay, part } = this;
    // The button names the view it leads to, not the one on show: by day it offers the view by
    // attempt.
    this.btnLabel.text = isByDay ? '按次查看' : '按天查看';
    this.typeTxt.text = `时间（s）/${isByDay ? '日期' : '次数'}`;
    const { gameService } = PbServiceManager;
    // Both requests take the same fields, with the part as BigId and SmallId; only Score depends
    // on the mode.
    const fields = {
      AccountId: GameData.userInfoModule.accountId,
      GameMode: GameModeEnum.Finger,
      BigId: part,
      SmallId: part,
      Score: isByDay ? 100 : 0,
      SysType: GameData.portType,
    };
    const asked = isByDay
      ? gameService.reportPrizeDayResultRequest(this, fields)
      : gameService.reportPrizeResultRequest(this, fields);
    const answer = await lockWhile<{ Data: Parameters<typeof dotsOf>[0] } | undefined>(this.changeBtn, asked);
    // No answer, or one without Data, counts as an empty list and so ends in the empty box.
    this.plot(dotsOf(answer?.Data ?? [], isByDay));
  }

  private plot(dots: Dot[]) {
    // The lines and dots of the view before would otherwise stay under the new ones.
    this.lineSp.destroyChildren();
    this.chartBox.visible = dots.length > 0;
    this.emptyBox.visible = !dots.length;
    // The record by days only counts practices without a mistake.
    this.emptyTxt.text = this.isByDay ? '还没有全对的记录，去练习一次吧！' : '还没有记录，先去练习一次吧！';
    // The old text belongs to a dot that is gone now.
    this.showDetailLable.text = '';
    const right = dots.filter(({ isRight }) => isRight);
    // Joins each right dot to the right one before it, passing over those with a mistake. Since
    // slice(1) drops the first dot while i starts at 0, right[i] is the predecessor: of dots A, B,
    // C, i = 0 joins A to B and i = 1 joins B to C. Fewer than two right dots give no line. The
    // end of a line is measured from its own start, hence the subtractions.
    for (const [i, { x, y }] of right.slice(1).entries())
      this.lineSp.addChild(
        buildNode(
          node('Line', {
            x: right[i].x,
            y: right[i].y,
            toX: x - right[i].x,
            toY: y - right[i].y,
            lineColor: '#9ad97c',
            lineWidth: 4,
          }),
          this.name,
        ),
      );
    // Dots are added after the lines so that they lie on top of them.
    for (const dot of dots) this.lineSp.addChild(this.dot(dot));
  }

  /** A dot tells about its practice when it is tapped, or when a mouse passes. */
  private dot({ x, y, isRight, label: text, told }: Dot) {
    // The almost invisible circle of radius 18 makes a larger target than the visible one of 10.
    // The label undoes the height of its dot, so all labels stand in one row: at y = 149 it is
    // placed 171 lower, at y = 298 only 22 lower, and both end at 320.
    const made = buildNode(
      box(
        { x, y, mouseEnabled: true },
        node('Circle', { radius: 18, fillColor: '#ffffff', alpha: 0.01 }),
        node('Circle', { radius: 10, fillColor: isRight ? COLOURS.right : COLOURS.wrong }),
        label({ text, y: CHART.height - y + 22, size: 22, ...MIDDLE }),
      ),
      this.name,
    );
    const tell = () => (this.showDetailLable.text = told);
    made.on('over', tell, this);
    made.on('click', tell, this);
    return made;
  }
}
