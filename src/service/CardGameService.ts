import { MessageManager } from '../net/MessageManager';
import type { DataOf, Reply } from '../net/protocol';
import { GRANTED, Service, tipRefusal, withNothing } from './Service';

/** The card war: matching, cards, magic, blood and ranking. The server leads the game; its steps come as events. */
export class CardGameService extends Service {
  constructor() {
    super('CardGameService');
    this.raise('CardGame_StartSyn');
    this.raiseGranted('CardGame_MatchSuccess', 'CardGame_Start', 'CardGame_Out', 'CardGame_NextRound');
    this.raiseGranted('CardGame_Magic', 'CardGame_MagicOut', 'CardGame_End', 'CardGame_CardShow');
    this.answer('CardGame_ChooseCards', (reply) => {
      if (reply.Code === GRANTED) MessageManager.sendMessage('CardGame_ChooseCards', reply);
      else tipRefusal(reply);
    });
  }

  /** "0" plays against the computer, "1" against a player. */
  CardMatch(GameType: '0' | '1', done?: (reply: Reply<'CardGame_Match'>) => void) {
    this.call('CardGame_Match', { GameType }, done);
  }

  OutMatch(GameType: number, done?: (reply: Reply<'CardGame_OutMatch'>) => void) {
    this.call('CardGame_OutMatch', { GameType }, done);
  }

  StartSyn(GameId: number) {
    this.call('CardGame_StartSyn', { GameId });
  }

  /** Throws two of the dealt cards away. */
  ChooseCardsSyn(GameId: number, CardNos: number[], done?: () => void) {
    this.ask('CardGame_ChooseCardsSyn', { GameId, CardNos }, withNothing(done));
  }

  /** Plays cards; none passes the turn. */
  OutCardsSyn(GameId: number, CardNos: number[], done?: () => void) {
    this.ask('CardGame_OutCardsSyn', { GameId, CardNos }, withNothing(done));
  }

  OutMagicCards(GameId: number, CardNo: number) {
    this.ask('CardGame_OutMagicCards', { GameId, CardNo });
  }

  /** Ends the own magic turn. */
  OutMagicCardSyn(GameId: number) {
    this.ask('CardGame_OutMagicCardSyn', { GameId });
  }

  /** What the opponent's words cost: 0, or minus the number of wrong answers. */
  BloodSyn(GameId: number, BloodChange: number, done?: (data: DataOf<'CardGame_BloodSyn'>) => void) {
    this.fetch('CardGame_BloodSyn', { GameId, BloodChange }, done);
  }

  CardGameOutGame(GameId: number) {
    this.call('CardGame_OutGame', { GameId });
  }

  cardShow() {
    this.call('CardGame_CardShow', {});
  }

  CardWord(CardNo: number, done?: (words: DataOf<'CardGame_CardWord'>) => void) {
    this.fetch('CardGame_CardWord', { CardNo }, done);
  }

  getCardGameRank(done?: (ranking: DataOf<'Report_CardGameRank'>) => void) {
    this.fetch('Report_CardGameRank', {}, done);
  }
}
