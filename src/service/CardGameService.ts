import {
  type Done,
  type DoneData,
  type Failed,
  GRANTED,
  raise,
  Service,
  tipRefusal,
  withNothing,
} from './Service';

/** The card war: matching, cards, magic, blood and ranking. The server leads the game; its steps come as events. */
export class CardGameService extends Service {
  constructor() {
    super('CardGameService');
    this.raise('CardGame_StartSyn');
    this.raiseGranted('CardGame_MatchSuccess', 'CardGame_Start', 'CardGame_Out', 'CardGame_NextRound');
    this.raiseGranted('CardGame_Magic', 'CardGame_MagicOut', 'CardGame_End', 'CardGame_CardShow');
    this.answer('CardGame_ChooseCards', (reply) => {
      if (reply.Code === GRANTED) raise('CardGame_ChooseCards', reply);
      else tipRefusal(reply);
    });
  }

  /** "0" plays against the computer, "1" against a player. */
  CardMatch(GameType: '0' | '1', done?: Done<'CardGame_Match'>, failed?: Failed) {
    this.call('CardGame_Match', { GameType }, done, failed);
  }

  OutMatch(GameType: number, done?: Done<'CardGame_OutMatch'>, failed?: Failed) {
    this.call('CardGame_OutMatch', { GameType }, done, failed);
  }

  StartSyn(GameId: number) {
    this.call('CardGame_StartSyn', { GameId });
  }

  /** Throws two of the dealt cards away. */
  ChooseCardsSyn(GameId: number, CardNos: number[], done?: () => void, failed?: Failed) {
    this.ask('CardGame_ChooseCardsSyn', { GameId, CardNos }, withNothing(done), failed);
  }

  /** Plays cards; none passes the turn. */
  OutCardsSyn(GameId: number, CardNos: number[], done?: () => void, failed?: Failed) {
    this.ask('CardGame_OutCardsSyn', { GameId, CardNos }, withNothing(done), failed);
  }

  OutMagicCards(GameId: number, CardNo: number) {
    this.ask('CardGame_OutMagicCards', { GameId, CardNo });
  }

  /** Ends the own magic turn. */
  OutMagicCardSyn(GameId: number) {
    this.ask('CardGame_OutMagicCardSyn', { GameId });
  }

  /** What the opponent's words cost: 0, or minus the number of wrong answers. */
  BloodSyn(GameId: number, BloodChange: number, done?: DoneData<'CardGame_BloodSyn'>, failed?: Failed) {
    this.fetch('CardGame_BloodSyn', { GameId, BloodChange }, done, failed);
  }

  CardGameOutGame(GameId: number) {
    this.call('CardGame_OutGame', { GameId });
  }

  cardShow() {
    this.call('CardGame_CardShow', {});
  }

  CardWord(CardNo: number, done?: DoneData<'CardGame_CardWord'>, failed?: Failed) {
    this.fetch('CardGame_CardWord', { CardNo }, done, failed);
  }

  getCardGameRank(done?: DoneData<'Report_CardGameRank'>, failed?: Failed) {
    this.fetch('Report_CardGameRank', {}, done, failed);
  }
}
