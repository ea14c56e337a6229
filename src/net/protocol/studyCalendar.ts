import type { DayReport } from '../../core/gameRecords';
import type { LightWord } from '../../core/wordRecords';
import { read, reply, text } from './schema';

/** On which days the player learnt, how much, and which words. */
export const studyCalendar = {
  /** `ReportMonth` like "2026-03". */
  accountMonthPrize: read('Account.MonthPrize', { ReportMonth: text }, reply<{ Data: DayReport[] }>()),
  MonthPrizeWord: read('Account.MonthPrizeWordCompress', { ReportDay: text }, reply<{ Data: LightWord[] }>()),
};
