import { unused } from './schema';

export const cardGame = {
  CardGame_CardShow: unused('CardGame.CardShow'),
  CardGame_CardWord: unused('CardGame.CardWordCompress'),
  CardGame_Match: unused('CardGame.Match'),
  CardGame_OutMatch: unused('CardGame.OutMatch'),
  CardGame_StartSyn: unused('CardGame.StartSyn'),
  CardGame_MatchSuccess: unused('CardGame.MatchSuccess'),
  CardGame_Start: unused('CardGame.Start'),
  CardGame_ChooseCardsSyn: unused('CardGame.ChooseCardsSyn'),
  CardGame_ChooseCards: unused('CardGame.ChooseCards'),
  CardGame_OutCardsSyn: unused('CardGame.OutCardsSyn'),
  CardGame_BloodSyn: unused('CardGame.BloodSyn'),
  CardGame_Out: unused('CardGame.Out'),
  CardGame_End: unused('CardGame.End'),
  CardGame_NextRound: unused('CardGame.NextRound'),
  CardGame_Magic: unused('CardGame.Magic'),
  CardGame_MagicOut: unused('CardGame.MagicOut'),
  CardGame_OutMagicCards: unused('CardGame.OutMagicCards'),
  CardGame_OutMagicCardSyn: unused('CardGame.OutMagicCardSyn'),
  CardGame_OutGame: unused('CardGame.OutGame'),
  Report_CardGameRank: unused('Report.CardGameRank'),
};
