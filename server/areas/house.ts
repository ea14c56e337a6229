/*
 * Runs a player's home: mining, pet hunts, watering, landmark upgrades, and a word quiz that opens
 * the way to the tree's diamonds. Actions check their conditions first, then take the price, and
 * only then change the home. Work on a friend's home changes an account other than the session's,
 * which is why the owner is handed to accounts.keep. The quiz spans two requests: GetStealWords
 * stores its words in home.quiz, and RecStealAward wants them all answered before a fruit is
 * picked.
 */
import { homeLevels } from '../../content/tables/house';
import { words } from '../../content/words';
import { allMeanings } from '../../content/words/near';
import { meant } from '../../content/words/records';
import { PropEnum } from '../../src/core/PbConst';
import { choicesFor } from '../../src/core/rules/choices';
import { type Demands, demandsOf, lackOf, type NextLevel, takesWater } from '../../src/core/rules/landmarks';
import { Goal } from '../../src/core/rules/weekGoals';
import { assign } from '../../src/engine/assign';
import { oneOf, shuffle } from '../../src/engine/random';
import type { Account } from '../Accounts';
import { areFriends } from '../player/friends';
import { changeMoney, changeProps, pay } from '../player/gains';
import { isIslander } from '../player/islanders';
import type { Player } from '../player/Player';
import { mineOf, propOf, publicInfoOf, spaceOf } from '../player/tell';
import { advance, taskOf } from '../player/week';
import { dayOf, timeText } from '../rules/day';
import {
  growthOf,
  mineRow,
  miningEnd,
  miningMs,
  noteVisit,
  oreOf,
  pick,
  ripen,
  thisWeeks,
  treeRow,
} from '../rules/home';
import { bringHome, HUNT_MS } from '../rules/hunt';
import { wordsIn } from '../rules/passes';
import type { Answers, World } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

const QUIZ_WORDS = 5;
/** The client counts in whole seconds. */
const LENIENCE_MS = 2000;

/** The player whose tree may be touched: the one who asks, or a friend. */
function hostOf({ account }: Session, world: World, id: number) {
  const host = world.accounts.named(id);
  if (host !== account && !areFriends(host, account))
    throw new Refusal('成为好友才可以帮忙浇水、收取钻石哦~');
  return host;
}

/** What a player hears who lacks this for the next level of a landmark. */
const LACKING: Record<keyof Demands, string> = {
  houseLevel: '主城等级不足',
  playerLevel: '玩家等级不足',
  minings: '升级条件还没有达成',
  waterings: '升级条件还没有达成',
  coins: '金币不足！',
};

const lackFor = ({ account, player, now }: Session, next: NextLevel) =>
  lackOf(demandsOf(next, spaceOf(account, now()), player));

/** Pays for the next level of a landmark, when everything that it asks for is there. */
function payForLevel(session: Session, next: NextLevel | undefined) {
  // Callers index the level list with the current level, so level 3 finds the fourth row; at the
  // top the index runs past the end and next is undefined. They raise the level only after this
  // returns, so a refusal leaves it as it was.
  if (!next) throw new Refusal('已经是最高等级了');
  const lack = lackFor(session, next);
  if (lack) throw new Refusal(LACKING[lack]);
  changeMoney(session, -next.NeedCoin);
}

function refuseFullTree(session: Session, owner: Account) {
  const { level, watered } = owner.player.home.tree;
  const next = homeLevels.TreeConfigList[level];
  const isOwn = owner === session.account;
  // With a need of 10, the tree is full at 10 and not at 9. On the highest level there is no next
  // row, so the tree never counts as full.
  const isFull = !!next && watered >= next.NeedWaterNum;
  const isTaskDone = !!taskOf(session, Goal.Watering).Finish;
  // Being full need not end the matter: takesWater also weighs whose tree it is, whether it can
  // rise, and whether the asking player's watering goal is done.
  if (takesWater({ isFull, isOwn, canRise: !!next && !lackFor(session, next), isTaskDone })) return;
  throw new Refusal(isOwn ? '钻石树已经长满啦，先给它升级吧~' : '这棵钻石树已经长满啦，不用再浇水了~');
}

/** Words that the player has met, on the islands or in a book; fewer while there are no more. */
function quizWords({ passes, review }: Player) {
  const passed = new Set(Object.keys(passes).flatMap(wordsIn));
  // hasOwn looks at the review record itself, so a word such as "constructor" is not taken as met
  // through the object's prototype.
  const met = words.filter(({ word }) => passed.has(word) || Object.hasOwn(review, word));
  const [first, ...others] = shuffle(met);
  // The shuffle decides which word leads. If no word has been met, first is undefined and the quiz
  // is empty.
  return first ? choicesFor([first], others, QUIZ_WORDS, allMeanings) : [];
}

/** Each day one of the friends who live on the islands waters the tree. */
function letNeighbourHelp({ player, now }: Session, { accounts }: World) {
  const { home, friends } = player;
  // Friends whose account is not found are dropped by the empty array.
  const neighbours = friends.flatMap((id) => accounts.byId(id) ?? []).filter(isIslander);
  const today = dayOf(now());
  // Without neighbours the day is not marked, so one who becomes a friend later today can still
  // help.
  if (home.helpedOn === today || !neighbours.length) return;
  home.helpedOn = today;
  home.tree.watered++;
  const { id, player: neighbour } = oneOf(neighbours);
  noteVisit(home, { accountId: id, name: neighbour.name, kind: 2, at: now() });
}

/** The space of a player: house, mine, and the tree whose diamonds are won with words. */
export const house = {
  'MySpace.Info'(session, { AccountId }, world) {
    const { now } = session;
    const owner = world.accounts.named(AccountId);
    const { pets, dressUp, home } = owner.player;
    const fruits = ripen(home, now());
    const isOwn = owner === session.account;
    // A neighbour's help and the end of a hunt belong to a visit to one's own space. Ripening
    // works on the owner's home in either case, so another owner is passed to keep.
    if (isOwn) letNeighbourHelp(session, world);
    else world.accounts.keep(owner);
    const MoChongAwards = isOwn ? bringHome(home, now()) : undefined;
    if (MoChongAwards) pay(session, MoChongAwards);
    // Built after the watering and the hunt, so the reply is drawn from the home as they left it.
    return {
      Data: {
        MySpace: spaceOf(owner, now()),
        UserInfo: { ...publicInfoOf(owner), Pets: pets },
        DressUp: dressUp,
        StealInfo: fruits.map((fruit) => ({ ...fruit, AccountId: owner.id })),
        ...(MoChongAwards && { MoChongAwards }),
      },
    };
  },

  'MySpace.EventLogs': ({ player }) => ({
    Data: player.home.visits.map(({ accountId, name, kind, at }) => ({
      accountid: accountId,
      RealName: name,
      EventType: kind,
      CreateTime: timeText(at),
    })),
  }),

  'MySpace.Mining'(session) {
    const { home } = session.player;
    const { mined } = thisWeeks(home, session.now());
    if (home.mine.endsAt) throw new Refusal('当前已处于开采状态');
    // A limit of 5 allows a start with 4 runs behind the player and refuses the sixth.
    if (mined >= mineRow(home).WeekTrappersNum) throw new Refusal('本周采矿次数已用完');
    changeProps(session, [{ PropID: PropEnum.Hoe, Change: -1 }]);
    home.mine.times++;
    home.mine.endsAt = session.now() + miningMs(home);
    advance(session, Goal.Mining);
    return { Data: mineOf(home, session.now()) };
  },

  'MySpace.RecMineAwards'(session) {
    const { home } = session.player;
    const endsAt = miningEnd(home, session.now());
    // A claim may come up to 2000 ms early: with 1500 ms left it passes, with 2500 ms it is
    // refused. No end time means that there is nothing to collect.
    if (!endsAt || endsAt > session.now() + LENIENCE_MS) throw new Refusal('采矿还没有结束');
    // Mining refuses to start while an end time is set, so clearing it frees the mine for the next
    // run.
    home.mine.endsAt = undefined;
    // Counts the finished runs on the current mine level; MineUp sets it back to 0.
    home.mine.done++;
    const AddStoneNum = mineRow(home).StoneNum;
    const ore = oreOf(home);
    pay(session, { Stone: AddStoneNum, Props: [ore] });
    // The stock is read after pay, while Change carries what this run brought.
    const Props = [{ ...propOf(ore.PropID, session.player.props[ore.PropID]), Change: ore.Change }];
    return { Data: { ...mineOf(home, session.now()), Props, AddStoneNum } };
  },

  'MySpace.Hunt'(session) {
    const { home } = session.player;
    if (!home.magicPet) throw new Refusal('还没有魔宠哦~');
    if (home.hunt) throw new Refusal('魔宠还在寻宝，等它回来吧~');
    changeProps(session, [{ PropID: PropEnum.DispatchCard, Change: -1 }]);
    // The pet is stored with the hunt, so choosing another magicPet meanwhile does not change
    // which one is out.
    home.hunt = { pet: home.magicPet, endsAt: session.now() + HUNT_MS };
    return { Data: {} };
  },

  'MySpace.Water'(session, { FriendId }, world) {
    const { home, name } = session.player;
    const owner = hostOf(session, world, FriendId);
    const isOwn = owner.id === session.account.id;
    const { helped } = thisWeeks(home, session.now());
    // The limit comes from the helper's own tree, not the friend's, and does not apply to watering
    // at home.
    if (!isOwn && helped >= treeRow(home).WeekFriendWaterNum) throw new Refusal('本周帮好友浇水次数已用完');
    refuseFullTree(session, owner);
    changeProps(session, [{ PropID: PropEnum.WateringCan, Change: -1 }]);
    const watered = owner.player.home;
    // Growth is taken before and after the watering, and the difference is reported: from 40 to
    // 45, UpExp is 5.
    const before = growthOf(watered);
    watered.tree.watered++;
    if (!isOwn) {
      home.tree.helped++;
      noteVisit(watered, { accountId: session.account.id, name, kind: 2, at: session.now() });
      world.accounts.keep(owner);
    }
    advance(session, Goal.Watering);
    const UpExp = growthOf(watered) - before;
    return { Data: { UpExp, LevelUpState: 0, TotalWaterNum: watered.tree.watered } };
  },

  'MySpace.HouseUp'(session) {
    const { player } = session;
    payForLevel(session, homeLevels.HouseConfigList[player.houseLevel]);
    player.houseLevel++;
    return { Level: player.houseLevel };
  },

  'MySpace.MineUp'(session) {
    const { mine } = session.player.home;
    payForLevel(session, homeLevels.MineConfigList[mine.level]);
    assign(mine, { level: mine.level + 1, done: 0 });
    return { Level: mine.level };
  },

  'MySpace.TreeUp'(session) {
    const { tree } = session.player.home;
    payForLevel(session, homeLevels.TreeConfigList[tree.level]);
    // Water beyond the need is not carried over: with 12 given where 10 were needed, the new level
    // still starts at 0.
    assign(tree, { level: tree.level + 1, watered: 0 });
    return { Level: tree.level };
  },

  'MySpace.GetStealWords'(session, { FriendId }, world) {
    const { id } = hostOf(session, world, FriendId);
    const asked = quizWords(session.player);
    const quiz = { ownerId: id, words: asked.map(({ word }) => word) };
    // Each request replaces the last quiz, so only the newest can be cashed in. With no words to
    // ask, it is cleared and RecStealAward will refuse.
    session.player.home.quiz = asked.length ? quiz : undefined;
    return { Data: asked.map((word) => ({ Word: word.word, ...meant(word) })) };
  },

  'MySpace.RecStealAward'(session, { FriendId, Day, ErrorWords, RightWords }, world) {
    const { home, name } = session.player;
    const owner = hostOf(session, world, FriendId);
    const isOwn = owner.id === session.account.id;
    const answered = new Set([...ErrorWords, ...RightWords]);
    // The owner's id ties the quiz to one tree, so words answered for one friend open no other.
    // Right and wrong answers count alike here; what matters is that no word was left out.
    if (home.quiz?.ownerId !== owner.id || !home.quiz.words.every((word) => answered.has(word)))
      throw new Refusal('答完单词才可以领取奖励哦~');
    const fruit = ripen(owner.player.home, session.now()).find((one) => one.Day === Day);
    const Diamond = fruit ? pick(fruit, session.account.id, isOwn) : 0;
    if (!fruit || !Diamond) throw new Refusal('你来晚了，泡泡已经被领走了哦~');
    // Cleared only after a successful pick: if the fruit was gone, the same quiz still serves for
    // another Day, but each diamond prize uses one up.
    home.quiz = undefined;
    if (!isOwn) {
      noteVisit(owner.player.home, { accountId: session.account.id, name, kind: 3, at: session.now() });
      // Copied before the save is awaited, so the owner hears what this pick left even if another
      // follows meanwhile.
      const Data = { ...fruit, AccountId: owner.id };
      world.accounts.keep(owner).then(() => world.online.tell(owner, 'MySpace.Picked', { Data }));
    }
    pay(session, { Diamond });
    return { Data: { Awards: { Diamond }, Steal: { LastDiamond: fruit.LastDiamond } } };
  },
} satisfies Answers<'house'>;
