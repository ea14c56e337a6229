import type { TypingDay, TypingPlay } from '../../core/gameRecords';
import { grantedAnswer, grantedData, int, num, op, optional, quiet, read, text, textOrInt } from './schema';

/** Typing practice stands in the reports under the name of its part. */
const played = { AccountId: int, BigId: textOrInt, SmallId: textOrInt, Score: num, GameMode: int };
const report = { ...played, SysType: optional(int) };

/** What the player has practised on the keyboard. */
export const typingReport = {
  moniteGamePrizeUpRequest: op(
    'Monite.GamePrizeUp',
    {
      ...report,
      StartTime: text,
      EndTime: text,
      CostTime: int,
      T1: optional(int),
      T2: optional(int),
      T3: optional(int),
    },
    quiet(),
  ),
  reportPrizeResultRequest: read(
    'Report.PrizeResultList',
    report,
    grantedAnswer<{ Data: TypingPlay[] }>(),
    'REPORT_PRIZERESULT_RESPONSE_MSG',
  ),
  reportPrizeDayResultRequest: read(
    'Report.PrizeDayResultList',
    report,
    grantedData<TypingDay[]>(),
    'REPORT_PRIZERESULT_RESPONSE_MSG_DAY',
  ),
};
