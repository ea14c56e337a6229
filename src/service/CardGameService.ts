import { cardGame } from '../net/protocol/cardGame';
import { type Done, type DoneData, type Failed, Service, withNothing } from './Service';

/** The card war: matching, cards, magic, blood and ranking. The server leads the game; its steps come as events. */
export class CardGameService extends Service<typeof cardGame> {
  constructor() {
    super('CardGameService', cardGame);
  }

  /** "0" plays against the computer, "1" against a player. */
  CardMatch(GameType: '0' | '1', done: Done<'CardGame_Match'>, failed?: Failed) {
    this.call('CardGame_Match', { GameType }, done, failed);
  }

  OutMatch(GameType: number, done?: Done<'CardGame_OutMatch'>, failed?: Failed) {
    this.call('CardGame_OutMatch', { GameType }, done, failed);
  }

  StartSyn(GameId: number, failed?: Failed) {
    this.request('CardGame_StartSyn', { GameId }, failed);
  }

  /** Throws two of the dealt cards away. */
  ChooseCardsSyn(GameId: number, CardNos: number[], done: () => void, failed?: Failed) {
    this.ask('CardGame_ChooseCardsSyn', { GameId, CardNos }, withNothing(done), failed);
  }

  /** Plays cards; none passes the turn. */
  OutCardsSyn(GameId: number, CardNos: number[], done?: () => void, failed?: Failed) {
    this.ask('CardGame_OutCardsSyn', { GameId, CardNos }, withNothing(done), failed);
  }

  /** Its effect comes as an event. */
  OutMagicCards(GameId: number, CardNo: number, failed?: Failed) {
    this.ask('CardGame_OutMagicCards', { GameId, CardNo }, undefined, failed);
  }

  /** Ends the own magic turn. */
  OutMagicCardSyn(GameId: number, failed?: Failed) {
    this.ask('CardGame_OutMagicCardSyn', { GameId }, undefined, failed);
  }

  /** What the opponent's words cost: 0, or minus the number of wrong answers. */
  BloodSyn(GameId: number, BloodChange: number, done?: DoneData<'CardGame_BloodSyn'>, failed?: Failed) {
    this.fetch('CardGame_BloodSyn', { GameId, BloodChange }, done, failed);
  }

  CardGameOutGame(GameId: number) {
    this.request('CardGame_OutGame', { GameId });
  }

  cardShow(failed?: Failed) {
    this.request('CardGame_CardShow', {}, failed);
  }

  CardWord(CardNo: number, done: DoneData<'CardGame_CardWord'>, failed?: Failed) {
    this.fetch('CardGame_CardWord', { CardNo }, done, failed);
  }

  getCardGameRank(done: DoneData<'Report_CardGameRank'>, failed?: Failed) {
    this.fetch('Report_CardGameRank', {}, done, failed);
  }
}
