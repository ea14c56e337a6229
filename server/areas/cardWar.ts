/*
 * Hands the moves of the card war to the shared wars object and answers questions about cards and
 * ranks. The handlers hold no game state: GameId names the game, and wars.act calls back with that
 * war and the side on which the session plays. Replies to moves carry no outcome.
 */
import { cardOf, isMagic, magicCards, wordsIn } from '../cardWar/cards';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { rank } from './leaderboards';

/** The card war: matching, the moves of a game, and the cards that a player has won. */
export const cardWar = {
  'CardGame.Match'(session, { GameType }, { wars, online }) {
    // GameType is compared as text: '0' starts a training game, and every other value asks for a
    // match.
    wars.match(session, GameType === '0' ? 'training' : 'match', online);
    return {};
  },
  'CardGame.OutMatch'(session, _, { wars }) {
    wars.stopWaiting(session);
    return {};
  },
  'CardGame.StartSyn'(session, { GameId }, { wars }) {
    wars.start(session, GameId);
    return {};
  },
  'CardGame.ChooseCardsSyn'(session, { GameId, CardNos }, { wars }) {
    wars.act(session, GameId, (war, side) => war.discard(side, CardNos));
    return {};
  },
  'CardGame.OutCardsSyn'(session, { GameId, CardNos }, { wars }) {
    wars.act(session, GameId, (war, side) => war.play(side, CardNos));
    return {};
  },
  'CardGame.BloodSyn'(session, { GameId, BloodChange }, { wars }) {
    // The sign is turned for war.answer: a BloodChange of -3 is passed on as 3.
    wars.act(session, GameId, (war, side) => war.answer(side, -BloodChange));
    return { Data: {} };
  },
  'CardGame.OutMagicCards'(session, { GameId, CardNo }, { wars }) {
    wars.act(session, GameId, (war, side) => war.castMagic(side, CardNo));
    return {};
  },
  'CardGame.OutMagicCardSyn'(session, { GameId }, { wars }) {
    wars.act(session, GameId, (war, side) => war.endMagic(side));
    return {};
  },
  'CardGame.OutGame'(session, { GameId }, { wars }) {
    wars.leave(session, GameId);
    return {};
  },

  /** Everybody has the magic cards: they are in each deck. */
  'CardGame.CardShow': ({ player }) => ({ Data: [...magicCards, ...player.cards] }),
  /** Magic asks no words. */
  'CardGame.CardWordCompress'(_session, { CardNo }) {
    // Unknown numbers are refused first, so an empty list of words stands for a magic card and not
    // for a mistaken number.
    if (!cardOf(CardNo)) throw new Refusal('没有这张卡牌');
    const words = isMagic(CardNo) ? [] : wordsIn(CardNo);
    return { Data: words.map(({ word, cn, uk }) => ({ Word: word, Cn: cn, Symbol: `[${uk}]` })) };
  },

  'Report.CardGameRank': ({ account }, _, world) => ({ Data: rank(world, account, 'score') }),
} satisfies Answers<'cardWar'>;
