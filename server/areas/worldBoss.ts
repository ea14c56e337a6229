import { ModuleEnum } from '../../src/core/PbConst';
import { unlockLevels } from '../../src/core/rules/unlockLevels';
import { TRIES } from '../../src/core/rules/worldBoss';
import type { BossRank } from '../../src/net/protocol/worldBoss';
import { pay } from '../player/gains';
import { sendRewards } from '../player/mail';
import { hasPassed } from '../player/pace';
import { firstIn, LONGEST } from '../ranking/firstIn';
import { during } from '../rules/during';
import { surprise } from '../rules/prize';
import { weekOf } from '../rules/week';
import type { Answers, World } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { type BossFight, questionFor } from '../worldBoss/question';
import { BOSS, chestOf } from '../worldBoss/settings';
import type { WorldBoss } from '../worldBoss/WorldBoss';

const OPENS_AT = unlockLevels.getModuleUnlockLevel(ModuleEnum.SYS_MOUDLE_WORLDBOSS);

const openChest = (boss: number) => ({ ...chestOf(boss), Props: [surprise()] });

/** The fallen bosses whose chest the player has earned and not opened yet. */
const unopened = (fights: Record<number, BossFight>, hasFallen: (boss: number) => boolean) =>
  Object.keys(fights)
    .map(Number)
    .filter((boss) => fights[boss].answers && !fights[boss].isPaid && hasFallen(boss));

/** The fights of this week. Who was away when a boss fell gets its chest in a letter. */
const fightsOf = ({ player, now }: Session, worldBoss: WorldBoss) =>
  during(player.bosses, 'week', weekOf(now()), { fights: {} }, ({ week, fights }) => {
    const left = unopened(fights, (boss) => worldBoss.hasFallen(boss, week));
    for (const boss of left) fights[boss].isPaid = true;
    const text = '你帮忙打的BOSS倒下啦！这是它留给你的宝箱。';
    sendRewards(player, now(), { text, rewards: left.map(openChest) });
  }).fights;

/** The first boss whose chest waits this week. */
export const waitingChest = (session: Session, worldBoss: WorldBoss): number | undefined =>
  unopened(fightsOf(session, worldBoss), (boss) => !worldBoss.left(boss))[0];

/** How the player's fight with a boss stands this week. */
function fightWith(session: Session, boss: number, worldBoss: WorldBoss) {
  if (!BOSS.words[boss - 1]) throw new Refusal('没有这个BOSS');
  const fights = fightsOf(session, worldBoss);
  fights[boss] ??= { answers: 0 };
  return fights[boss];
}

/** With the next question, which stays the same until it is answered. Nobody has to fight a beaten boss. */
function gameOf(session: Session, boss: number, worldBoss: WorldBoss) {
  const fight = fightWith(session, boss, worldBoss);
  const left = worldBoss.left(boss);
  fight.question = left ? (fight.question ?? questionFor(session.player, boss)) : undefined;
  return {
    BossNo: boss,
    Words: fight.question ?? [],
    SubmitNum: fight.answers,
    LastNum: left,
    RecFlag: fight.isPaid ? 1 : 0,
  };
}

/**
 * Whether the player has had the time for another answer. The blows fall after every three, so the first ones come faster
 * than the others, and a slow line may bring them close together.
 */
const isPlayed = (session: Session, { answers, since = 0 }: BossFight) =>
  hasPassed(session, since, (answers - 2) * BOSS.quickest);

/** Who has taken the most words from a boss this week. */
function ranking({ now }: Session, boss: number, { accounts, worldBoss }: World): BossRank[] {
  const taken = worldBoss.fighters(boss);
  for (const { account, number } of firstIn(accounts, [`boss ${weekOf(now())} ${boss}`]))
    taken[account.id] = -number;
  return Object.entries(taken)
    .flatMap(([id, Num]) => {
      const standing = accounts.byId(Number(id))?.standing;
      return Num && standing ? { RealName: standing.face.RealName, Num } : [];
    })
    .sort((a, b) => b.Num - a.Num)
    .slice(0, LONGEST)
    .map((each, i) => ({ Rid: i + 1, ...each }));
}

/** The bosses of the week: all players fight them together. */
export const worldBoss = {
  'WorldBoss.Info': (session, _, { worldBoss }) => ({
    Data: {
      ChestAt: waitingChest(session, worldBoss),
      TotalWordNums: BOSS.words,
      BossStatus: Object.fromEntries(BOSS.words.map((_, i) => [`Boss${i + 1}`, worldBoss.left(i + 1)])),
    },
  }),

  'WorldBoss.Get': (session, { BossNo }, world) => ({
    Data: {
      Game: gameOf(session, BossNo, world.worldBoss),
      RankList: ranking(session, BossNo, world),
      JoinAwards: BOSS.joining,
    },
  }),

  /** Any of the words on offer may be asked. What answers no open question changes nothing. */
  'WorldBoss.Submit'(session, { Title, Answer, BossNo }, { worldBoss }) {
    const fight = fightWith(session, BossNo, worldBoss);
    if (session.player.level < OPENS_AT) throw new Refusal(`该功能${OPENS_AT}级才能解锁!`);
    if (!worldBoss.isOpen(BossNo)) throw new Refusal('请先打败前面的BOSS！');
    fight.words ??= worldBoss.fighters(BossNo)[session.account.id] ?? 0;
    const isAsked = fight.question?.some(({ En }) => En === Title);
    if (isAsked && fight.answers < TRIES) {
      if (!isPlayed(session, fight)) throw new Refusal('别急，想一想再回答吧~');
      fight.since ??= session.now();
      fight.question = questionFor(session.player, BossNo, fight.question);
      fight.answers++;
      const words = Answer === Title ? 1 : 0;
      fight.words += words;
      worldBoss.strike(BossNo, words);
      if (fight.answers === 1) pay(session, BOSS.joining);
    }
    return { Data: { Game: gameOf(session, BossNo, worldBoss), DamageNum: fight.words } };
  },

  'WorldBoss.RecAwards'(session, { BossNo }, { worldBoss }) {
    const fight = fightWith(session, BossNo, worldBoss);
    if (worldBoss.left(BossNo)) throw new Refusal('击败BOSS后才能领取奖励哦~');
    if (!fight.answers) throw new Refusal('参加过这场战斗才能领取奖励哦~');
    if (fight.isPaid) throw new Refusal('这个宝箱已经领取过了');
    fight.isPaid = true;
    const Awards = openChest(BossNo);
    pay(session, Awards);
    return { Data: { Awards } };
  },
} satisfies Answers<'worldBoss'>;
