/*
 * Gives the type of what a listener receives for an event's name. `PayloadOf` tries the
 * hand-written table `Payloads` first, then the protocol's answers, then the paths of requests and
 * pushes. A name found only in `MessageEvent` carries null, and one found nowhere is unknown,
 * which a listener must narrow before use. The order matters: an entry in the table wins over what
 * the protocol says for the same name. For a union of names the result is the union of their
 * payloads.
 */
import type { RunningGame, TypingDay } from '../core/gameRecords';
import type { PropModule } from '../core/records/prop';
import type {
  TextBookWordCurriculumInfoModule,
  WordBookInfoModule,
  WordCommitInfoModule,
  WordGradeInfoModule,
  WordTypeStrChangeModule,
} from '../core/records/wordBook';
import type { Reward } from '../core/reward';
import type { GrowthTasks, WeekBox } from '../core/serverRecords';
import type { MessageEvent } from './MessageEvent';
import type { AnswerKey, DataOf, HeardOf, PushPath, Reply, ReplyAt, RequestPath } from './protocol';
import type { MyBook } from './protocol/bookRecords';

/** What the events carry that the protocol table doesn't describe. Null: nothing came. */
interface Payloads {
  /**
   * Looked up by the operation's name, so a change to that reply in the protocol reaches listeners
   * without an edit here.
   */
  ACCOUNT_ROLE_RESPONSE_MSG: Reply<'Account_Role'>;
  Account_AddExp: DataOf<'Account_AddExp'>;
  Account_StaminaChange: DataOf<'Account_StaminaChange'>;
  Account_NewbieTask: GrowthTasks | null;
  Account_NewbieTaskReward: Reward | null;
  /** The id of the task. */
  ACCOUNT_TASK_REWARD_RESPONSE_MSG: number;
  /**
   * No null here, unlike in `Account_NewbieTaskReward`: the sender must have a box to tell of, and
   * listeners read it unchecked.
   */
  ACCOUNT_BOX_REWARD_RESPONSE_MSG: WeekBox;

  PROP_CHANGE_NOTIFY_MSG: PropModule[];
  PROP_USE_RESPONSE_MSG: Reply<'Prop_Use'>;
  PROP_BUY_RESPONSE_MSG: Reply<'Prop_Buy'>;

  GAME_START_RESPONSE_MSG: RunningGame | null;
  GAME_SUBMIT_RESPONSE_MSG: Reply<'Game_Submit'>;
  /** The furthest level: island and level joined by a comma. */
  GAME_REPORT_RESPONSE_MSG: string | null;
  REPORT_PRIZERESULT_RESPONSE_MSG_DAY: TypingDay[] | null;
  FINGER_PRIZELIST_RESPONSE_MSG: Reply<'Finger_PrizeList'>;
  /** 0: the word was wrong. */
  FINGER_SUBMIT_RESPONSE_MSG: number | null;
  FINGER_RESULTUP_RESPONSE_MSG: Reply<'Finger_ResultUp'>;

  /**
   * Null and an empty list are different values here, and a listener has to handle null before it
   * loops.
   */
  GRADE_LIST_RESPONSE_MSG: WordGradeInfoModule[] | null;
  BOOK_LIST_RESPONSE_MSG: WordBookInfoModule[] | null;
  CURRICULUM_LIST_RESPONSE_MSG: TextBookWordCurriculumInfoModule[] | null;
  WORD_TYPE_GRADE_LIST_RESPONSE_MSG: TextBookWordCurriculumInfoModule[] | null;
  WORD_TYPE_LIST_RESPONSE_MSG: WordTypeStrChangeModule | null;
  /**
   * This event and the next two carry the same record, so one handler can serve all three.
   */
  WORD_SUB_COMMIT_RESPONSE_MSG: WordCommitInfoModule;
  WORDGAME_COMMIT_RESPONSE_MSG: WordCommitInfoModule;
  WORDFAMILY_COMMIT_RESPONSE_MSG: WordCommitInfoModule;
  SUB_RESULT_RESPONSE_MSG: DataOf<'WordSub_Result'>;

  /**
   * The event's name differs from the operation's, which ends in `All`, so the type is tied to it
   * by hand.
   */
  Classification_SchoolBook: DataOf<'Classification_SchoolBookAll'> | null;
  Classification_BookStatus: MyBook[];
  NewWord_Add: Reply<'NewWord_Add'>;
  NewWord_Del: Reply<'NewWord_Del'>;
  WordGame_GetCurrentInfo: DataOf<'WordGame_GetCurrentInfo'>;

  GRAMMARTRAIN_GetCurriculumScores: DataOf<'Grammar_GetCurriculumScores'> | null;
  GRAMMARTRAIN_GetCurriculumSubs: DataOf<'Grammar_GetCurriculumSubs'> | null;
  GRAMMARTRAIN_GetCompSubs: DataOf<'Grammar_GetCompSubs'> | null;
  GRAMMARTRAIN_GetCurriculumRecordErrs: DataOf<'Grammar_GetCurriculumRecordErrs'> | null;
  /**
   * Only the `Prize` field of the reply is passed on, or null. `GRAMMARTRAIN_ErrRecordCommit`
   * below carries its whole reply, so the handlers can't be swapped.
   */
  GRAMMARTRAIN_CurriculumRecordCommit: Reply<'Grammar_CurriculumRecordCommit'>['Prize'] | null;
  GRAMMARTRAIN_CompRecordCommit: Reply<'Grammar_CompRecordCommit'>['Prize'] | null;
  GRAMMARTRAIN_GetRecordErrSubs: Reply<'Grammar_GetRecordErrSubs'>;
  GRAMMARTRAIN_ErrRecordCommit: Reply<'Grammar_ErrRecordCommit'>;
}

/** What listeners get by the name of the event, or by the path of a server message. Unknown names carry anything. */
export type PayloadOf<Event extends string> = Event extends keyof Payloads
  ? Payloads[Event]
  : Event extends AnswerKey
    ? HeardOf<Event>
    : Event extends RequestPath | PushPath
      ? ReplyAt<Event>
      : Event extends keyof typeof MessageEvent
        ? null
        : unknown;
