/*
 * Runs a month calendar of learning: it asks the service for a month's reports, colours the days
 * by their scores and tells about a tapped day in the panel beside them. Leafing replaces the
 * month and loads again; load clears the calendar, waits, and fills it through showMonth. The
 * drawn cells read the shared reports and chosen day, so both have to be set before the list is
 * drawn or refreshed.
 */
import { keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import type { DayReport } from '../../../core/gameRecords';
import { serverDay } from '../../../core/serverNow';
import type { Image } from '../../../engine/image';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { daysOf, type Month, monthAfter, monthText } from './month';
import { DEPTHS, StudyRecordViewUI } from './StudyRecordViewUI';

const AHEAD = 0.6;
const CHOSEN = '#f59a1f';

/**
 * Lights as many stars from the left as the score says: with a Score of 2 the stars 0 and 1 are
 * lit and star 2 is grey. Without a report all stay grey.
 */
const showStars = (stars: readonly Image[], report?: DayReport) => {
  for (const [i, star] of stars.entries())
    star.skin = `img/newWordGame/星星${i < (report?.Score ?? 0) ? '亮' : '灰'}.png`;
};

/** Which days the player has learnt on, and how much. */
export class StudyRecordView extends StudyRecordViewUI {
  private month: Month;
  private reports: readonly DayReport[] = [];
  /** The day that the panel tells of. */
  private chosen?: string;

  constructor() {
    super();
    this.name = 'StudyRecordView';
    this.closeBtn.on('click', this.close, this);
    this.preBtn.on('click', this.turn, this, -1);
    this.nextBtn.on('click', this.turn, this, 1);
    keepFit(this);
    // A day such as "2026-03-05" gives 2026 and 3, so the month counts from 1, as Month wants it.
    const [year, month] = serverDay().split('-').map(Number);
    this.month = { year, month };
    this.load();
  }

  private turn(months: number) {
    // Gives a new object even for a month seen before; load relies on that to recognise its own
    // request.
    this.month = monthAfter(this.month, months);
    this.load();
  }

  /** However fast the player leafs, the month in sight gets its own stars. */
  private async load() {
    const { month } = this;
    // Takes the stars of the previous month away while the answer is under way.
    this.showMonth([]);
    const asked = { ReportMonth: monthText(month) };
    const answer = await patiently(this, PbServiceManager.gameService.accountMonthPrize, asked);
    // Compares objects, not numbers: after leafing away and back, the first request for that month
    // is dropped too and the latest one fills it.
    if (!answer || month !== this.month) return;
    this.showMonth(answer.Data ?? []);
    const today = serverDay();
    // Greets only while the panel is still without text, so a day tapped during loading isn't
    // overwritten.
    if (!this.tipsTxt.text && today.startsWith(monthText(month))) this.greet(today);
  }

  private showMonth(reports: readonly DayReport[]) {
    const { year, month } = this.month;
    const days = daysOf(this.month);
    const today = serverDay();
    // Has to come before the list is shown, as the cells look their reports up here.
    this.reports = reports;
    this.yearTxt.text = `${year}/${String(month).padStart(2, '0')}`;
    this.dateList.show(days, (cell, day) => {
      cell.visible = !!day;
      if (!day) return;
      const report = this.reportOf(day);
      // Days compare rightly as text because months and dates have two digits: "2026-03-09" comes
      // before "2026-03-10".
      cell.alpha = day > today ? AHEAD : 1;
      cell.tile.fillColor = DEPTHS[report?.Score ?? 0];
      cell.tile.lineColor = day === this.chosen ? CHOSEN : '';
      cell.bg.visible = day === today;
      cell.dateTxt.text = `${Number(day.slice(-2))}`;
      cell.dateTxt.color = day === today ? '#ffffff' : '#363636';
      cell.starSp.visible = !!report;
      cell.wordsTxt.text = `${report?.StudyNum ?? ''}词`;
      showStars([cell.star1, cell.star2, cell.star3], report);
    });
    // Set anew for each month, since it holds that month's days. Empty cells and days to come
    // don't answer a tap.
    this.dateList.onCellTap = (index) => {
      const day = days[index];
      if (day && day <= today) this.tell(day);
    };
  }

  /** Some servers write the time behind the day. */
  private reportOf = (day: string) => this.reports.find(({ ReportDate }) => ReportDate.split(' ')[0] === day);

  /** A player who has not learnt today yet is told nothing about that. */
  private greet(today: string) {
    if (this.reportOf(today)) this.tell(today);
    else this.tipsTxt.text = '点一天，看看你学了多少单词吧！';
  }

  private tell(day: string) {
    const [, month, date] = day.split('-').map(Number);
    this.dayTxt.text = `${month}月${date}日`;

    const report = this.reportOf(day);
    this.tipsTxt.text = report
      ? `这一天你共学了${report.StudyNum}个单词，用时${report.TimeNum}分钟。`
      : '这一天你没有学习哦，明天别忘记啦。';
    // Set before the refresh, which moves the coloured frame to this day.
    this.chosen = day;
    this.dateList.refresh();
    showStars([this.dayStar1, this.dayStar2, this.dayStar3], report);
    this.showWordBtn.visible = this.dayStars.visible = !!report;
    // The handler carries its report, so the former one has to go first; otherwise a tap would
    // open the words of earlier days too.
    this.showWordBtn.off('click', this.openWords, this);
    if (report) this.showWordBtn.on('click', this.openWords, this, report);
  }

  private openWords({ ReportDate }: DayReport) {
    openScreen('DayWordDialog', ReportDate);
  }
}
