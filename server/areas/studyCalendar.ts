/*
 * Answers calendar requests from the player's diary, whose keys are days. A month is picked by key
 * prefix and reported with at least one minute of study a day. A single day gives its words.
 */
import { findWords } from '../../content/words/findWord';
import { listedWord } from '../../content/words/records';
import { MINUTE_MS } from '../rules/day';
import { starsOf } from '../rules/diary';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** On which days the player learnt, how much, and which words. */
export const studyCalendar = {
  'Account.MonthPrize': ({ player }, { ReportMonth }) => ({
    Data: Object.entries(player.diary)
      .filter(([day]) => day.startsWith(`${ReportMonth}-`))
      .map(([ReportDate, { count }]) => ({
        ReportDate,
        StudyNum: count,
        TimeNum: Math.max(Math.round((player.studied[ReportDate] ?? 0) / MINUTE_MS), 1),
        Score: starsOf(count),
      })),
  }),

  'Account.MonthPrizeWordCompress'({ player }, { ReportDay }) {
    // A day without an entry yields false here and is refused below, instead of failing on
    // undefined.
    const words = Object.hasOwn(player.diary, ReportDay) && player.diary[ReportDay].words;
    if (!words) throw new Refusal('未查询到单词');
    return { Data: findWords(words).map(listedWord) };
  },
} satisfies Answers<'studyCalendar'>;
