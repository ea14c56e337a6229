import type { PropModule } from '../core/records/prop';
import type {
  TextBookWordCurriculumInfoModule,
  WordBookInfoModule,
  WordCommitInfoModule,
  WordGradeInfoModule,
  WordTypeStrChangeModule,
} from '../core/records/wordBook';
import type { WeekBox } from '../core/serverRecords';
import type { MessageEvent } from './MessageEvent';
import type { ServerEvents } from './protocol';

/** What comes with an event where that isn't an answer of the server. */
interface Payloads {
  /** The id of the task. */
  ACCOUNT_TASK_REWARD_RESPONSE_MSG: number;
  ACCOUNT_BOX_REWARD_RESPONSE_MSG: WeekBox;
  PROP_CHANGE_NOTIFY_MSG: PropModule[];
  /** The level that has ended: `hearLevelEnd` listens for that of a screen. */
  GAME_RESULT_NOTIFY_MSG: object | null;
  /** The furthest level: island and level joined by a comma. */
  GAME_REPORT_RESPONSE_MSG: string | null;
  GRADE_LIST_RESPONSE_MSG: WordGradeInfoModule[];
  BOOK_LIST_RESPONSE_MSG: WordBookInfoModule[];
  CURRICULUM_LIST_RESPONSE_MSG: TextBookWordCurriculumInfoModule[];
  WORD_TYPE_GRADE_LIST_RESPONSE_MSG: TextBookWordCurriculumInfoModule[];
  WORD_TYPE_LIST_RESPONSE_MSG: WordTypeStrChangeModule;
  WORD_SUB_COMMIT_RESPONSE_MSG: WordCommitInfoModule;
  WORDGAME_COMMIT_RESPONSE_MSG: WordCommitInfoModule;
  WORDFAMILY_COMMIT_RESPONSE_MSG: WordCommitInfoModule;
  /** The speech test of the phone app has judged a recording. */
  EVENT_RECORD_RESULT: unknown;
}

/** Names beside those of `MessageEvent`: combat power has risen, and other medals are on show. */
type Plain = 'Update_Ce' | 'Update_MedalList';

/** Nothing comes with all others: what has changed stands in the game's data. */
type News = { [Event in Exclude<MessageEvent | Plain, keyof Payloads | keyof ServerEvents>]: null };

/** Every message with what it carries, so that both ends are checked. */
export interface Messages extends ServerEvents, Payloads, News {}
