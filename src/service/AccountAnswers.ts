/*
 * Turns messages about the account into changes of GameData and then into events for the rest of
 * the game. The constructor registers a handler for each message, group by group, and a handler
 * then runs for a reply as well as for news that nobody asked for. State is written before its
 * event is raised, so a listener that reads GameData finds the new values. Much of that state may
 * not exist yet, which is why handlers look for the player or his extend before they write.
 */
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageEvent } from '../net/MessageEvent';
import { account } from '../net/protocol/account';
import { shell } from '../net/shell';
import { storeGrowth, storeLogin, storeProfile } from './playerRecords';
import { callerFirst, GRANTED, raise, refuse, Service } from './Service';

/** The state of a growth task that is done. */
const DONE = 1000;

/** Only a record that names each task with its state can be complete; a list of tasks keeps being asked for. */
const isComplete = (tasks: object = {}) => Object.values(tasks).every((state) => Number(state) === DONE);

/** What the server tells of the account, asked or unasked, and what that changes in the game state. */
export abstract class AccountAnswers extends Service<typeof account> {
  constructor() {
    super('AccountService', account);
    this.answerLogin();
    this.answerProfile();
    this.answerWealth();
    this.answerTasks();
    this.answerRaffle();
    this.answerSettings();
  }

  private answerLogin() {
    this.answer('Account_Init', ({ Data: login }) => {
      // An answer without a user is no login: nothing is stored and no event goes out.
      if (!login?.User) return;
      storeLogin(login);
      raise(MessageEvent.ACCOUNT_INIT_RESPONSE_MSG);
    });
    this.answer('Account_Role', (reply) => {
      const player = GameData.userInfoModule;
      // A granted reply is still refused if it has no data or if there is no player yet to give
      // the role to.
      if (reply.Code !== GRANTED || !reply.Data || !player) return refuse(reply);
      player.roleId = reply.Data.RoleId;
      raise(MessageEvent.ACCOUNT_ROLE_RESPONSE_MSG, reply);
      // Without a list, the game state makes the first pet of the role.
      GameData.petModuleList = undefined;
      // Called for its effect, after the list was cleared; the event for the pet must follow it,
      // or listeners would look before the pet is made.
      GameData.getPetModule();
      raise(MessageEvent.PET_CREATE_RESPONSE_MSG);
    });
    this.answer('Account_ChangeRole', (reply) => {
      GameData.accountChangeRole = reply;
      raise(MessageEvent.ACCOUNT_CHANGE_ROLE_RESPONSE_MSG);
    });
    this.answer('Account_Step', () => raise(MessageEvent.ACCOUNT_STEP_RESPONSE_MSG));
    this.answer('Account_Full', () => raise(MessageEvent.ACCOUNT_FULL_NOTIFY_MSG));
    this.answer('Account_ManageClose', () => raise(MessageEvent.SOCKET_TEACHERCLOSE_MSG));
  }

  private answerProfile() {
    for (const key of ['Account_Info', 'AccountId_Info'] as const)
      this.answer(key, (reply, tellCaller) => {
        // If tellCaller returns true, the reply is left to the caller and nothing is stored here.
        // Otherwise storeProfile decides by its result whether the event is raised.
        if (!tellCaller() && storeProfile(reply)) raise(MessageEvent.ACCOUNT_INFO_RESPONSE_MSG);
      });
  }

  private answerWealth() {
    this.answer('Money_Change', ({ Data }) => {
      const change = ModuleFactory.getMoneyChange(Data);
      const player = GameData.userInfoModule;
      if (!change || !player) return;
      // The message brings totals, not differences, so they replace the old amounts and a repeated
      // message does no harm.
      player.diamond = change.totalDiamond;
      player.coin = change.totalCoin;
      raise(MessageEvent.COIN_DIAMOND_RESPONSE_MSG);
    });
    this.answer('Account_AddExp', ({ Data: growth }) => {
      if (!growth) return;
      storeGrowth(growth);
      raise('Account_AddExp', growth);
    });
    this.answer('Account_AddCe', ({ Data: change }) => {
      GameData.addCeData = change;
      // With an AddCe of 0, -5 or none at all, the change is kept in addCeData, but ce stays as it
      // was and nothing is announced.
      if (!change || !(change.AddCe > 0)) return;
      if (GameData.accountInfoModule) GameData.accountInfoModule.ce = change.CurrentCe;
      raise('Update_Ce');
      // In a battle the tip is left out, while the event above is still raised.
      if (!GameData.inBattle) shell.tip(`战力+${change.AddCe}`);
    });
    this.answer('Account_StaminaChange', ({ Data: change }) => {
      if (!change) return;
      // Without a StaminaRecovery there is nothing to update, yet listeners still get the change.
      if (GameData.StaminaRecovery) GameData.StaminaRecovery.Stamina = change.CurrentStamina;
      raise('Account_StaminaChange', change);
    });
  }

  private answerTasks() {
    this.answer('Account_NewbieTask', ({ Code, NewbieTask }) => {
      if (Code === GRANTED) {
        GameData.newbieTask = NewbieTask;
        // States are compared as numbers, so 1000 and '1000' both count as done. A reply that
        // holds an array of task records gives NaN and thus false.
        GameData.newbieComplete = isComplete(NewbieTask);
      }
      // Raised for a refused reply too; the stored tasks then stay as they were.
      raise('Account_NewbieTask', NewbieTask);
    });
    this.answer('Account_NewbieTaskReward', (reply) => {
      if (reply.Code !== GRANTED) return refuse(reply);
      raise('Account_NewbieTaskReward', reply.Awards);
    });
    this.answer('Account_MainTaskUpdate', ({ Data: changed }) => {
      const tasks = GameData.newbieTask?.Tasks ?? [];
      // Gives -1 if the task isn't in the list or the message has no data. Then no task is
      // replaced, but the event is raised all the same.
      const place = tasks.findIndex((task) => task.Id === changed?.Id);
      if (changed && place >= 0) tasks[place] = changed;
      raise('Account_MainTaskUpdate');
    });
    this.answer('Board_Pass', ({ Data }) => {
      // Passes are added to those already there, so several can wait until they are read.
      GameData.boardPassInfoModule.push(Data);
      raise(MessageEvent.BOARD_PASS_NOTIFY_MSG);
    });
    this.answer('ErrorWord_Max', () => raise(MessageEvent.ERROR_WORD_MAX_NOTIFY_MSG));
  }

  private answerRaffle() {
    this.answer('Account_RaffleInfo', ({ Data: raffle }) => {
      const extend = GameData.userInfoModule?.extend;
      // Both are needed: the numbers live in the player's extend, and without one they are
      // dropped.
      if (!extend || !raffle) return;
      extend.RaffleNum = raffle.RaffleNum;
      extend.RaffleData = raffle.RaffleData;
    });
    // The draw is over for its caller either way.
    this.answer('Account_Raffle', (reply) => {
      if (reply.Code !== GRANTED) refuse(reply);
      const extend = GameData.userInfoModule?.extend;
      // Compared with undefined so that 0 draws left is stored as well. A refused draw may bring
      // the number, too.
      if (extend && reply.RaffleNum !== undefined) extend.RaffleNum = reply.RaffleNum;
    });
  }

  private answerSettings() {
    this.answer('Account_EditRealName', callerFirst);
    this.answer('Account_UpdateMedalSet', ({ Code, Data }) => {
      const extend = GameData.userInfoModule?.extend;
      // A refused change leaves the old set in place.
      if (extend && Code === GRANTED) extend.MedalSet = Data ?? '';
    });
    this.answer('Account_Proposal', (reply) => {
      GameData.wishInfoModule = reply;
    });
    this.answer('Monite_BugUp', (reply) => {
      // A refusal ends here: neither the stored data nor the listeners hear of it.
      if (reply.Code !== GRANTED) return refuse(reply);
      GameData.moniteBugUpData = reply.Data;
      raise(MessageEvent.MONITE_BUGUP_RESPONSE_MSG);
    });
  }
}
