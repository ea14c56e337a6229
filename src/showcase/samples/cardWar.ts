/*
 * Shows the card war from single cards to a fight and its result. Most samples build their records
 * here: `fighter` feeds `match`, and `match` feeds both the found opponent and `game`. `end` first
 * writes the player's level and score to the shared `GameData` and then opens the result. Only
 * `train` goes through the service, where each message leads to the next step.
 */
import { openScreen } from '../../app/openScreen';
import type { CardMatch } from '../../core/cardRecords';
import { GameData } from '../../core/GameData';
import type { Reward } from '../../core/reward';
import { assign } from '../../engine/assign';
import { CardView } from '../../features/cardWar/cards/CardView';
import { MessageManager } from '../../net/MessageManager';
import type { CardGame } from '../../net/protocol/cardWar';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SamplePage } from '../SamplePage';

const fighter = (AccountId: number, RealName: string, RoleId: number) => ({
  AccountId,
  RealName,
  HeadPortrait: '',
  RoleId,
  AvatarBox: '',
  Level: 12,
  Ce: 9700,
  CardGameScore: 640,
  Blood: 8,
  PetInfo: { PetModelId: RoleId, PetLevel: 1 },
});

/**
 * Built anew on each call, so the player's entry carries the account id of that moment. The
 * opponent has the fixed id 2, by which `game` tells the two apart.
 */
const match = (): CardMatch => ({
  GameId: 1,
  Players: [
    fighter(2, '勇敢的大熊猫宝宝', 103),
    fighter(GameData.accountInfoModule.accountId, '小岛主', 102),
  ],
});

/** The server has told the end, and the player's own record follows it. */
function end(
  isWon: boolean,
  { level, score }: { level: number; score: number },
  Upgrade = 0,
  Awards: Reward & { Score: number } = isWon ? { Score: 25, Coin: 100 } : { Score: -15 },
) {
  // Written before the screen opens, so that it can find the new level and score; without `extend`
  // the record stays as it was.
  const { extend } = GameData.userInfoModule;
  if (extend) assign(extend, { CardGameLevel: level, CardGameScore: score });
  return openScreen('CardGameResult', { LastBloods: {}, PassFlag: isWon ? 1 : 0, Awards, Upgrade });
}

const game = (): CardGame => {
  const HandCards = [101001, 101002, 101004, 103, 102005];
  // Only the player's own side gets a hand and a pile of 24 equal cards; the opponent keeps the
  // plain `fighter` record.
  const Players = match().Players.map((player) =>
    player.AccountId === 2 ? player : { ...player, HandCards, CardList: Array(24).fill(101001) },
  );
  return { ...match(), Players, GameType: 1, Round: 1, LastTime: 0, Process: 0 };
};

/** Fights the robot of the local server, as the matching screen does. */
async function train() {
  const { cardGameService } = PbServiceManager;
  const page = new SamplePage();
  // Both handlers are in place before `CardMatch` is asked, or an early message could be missed. A
  // found match is answered with `StartSyn` for its `GameId`, and the start message then opens the
  // game.
  MessageManager.addMessage('CardGame_Start', page, ({ Game }) => openScreen('CardWarGameView', Game));
  MessageManager.addMessage('CardGame_MatchSuccess', page, ({ Game: { GameId } }) =>
    cardGameService.StartSyn(page, { GameId }),
  );
  await cardGameService.CardMatch(page, { GameType: '0' });
}

export const samples = {
  cards() {
    const page = new SamplePage();
    for (const [i, card] of [101025, 102005, 102001, 101001, 105, 100, -1].entries()) {
      // Seven cards stand 166 apart, from x = 150 to 150 + 6 * 166 = 1146; the third one is
      // selected.
      page.put(new CardView(card, true), 150 + i * 166, 350).select(i === 2);
    }
  },
  CardWarGameView: () => openScreen('CardWarGameView', game()),
  cardWarTraining: train,
  CardMatchView: () => openScreen('CardMatchView', '1'),
  CardGameResult: () => end(true, { level: 1, score: 640 }),
  // The given awards replace the default ones whole, so this win brings neither score nor the 100
  // coins.
  cardWarUnfought: () => end(true, { level: 1, score: 640 }, 0, { Score: 0 }),
  cardWarLost: () => end(false, { level: 1, score: 640 }),
  cardWarPromoted: () => end(true, { level: 6, score: 6010 }, 1),
  cardWarDemoted: () => end(false, { level: 2, score: 1490 }, -1),
  cardWarFound() {
    // Set before the screen opens, so that the match is already there when it looks.
    GameData.matchData = match();
    return openScreen('CardMatchView', '0');
  },
};
