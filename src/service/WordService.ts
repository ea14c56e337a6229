import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { classTraining } from '../net/protocol/classTraining';
import { service } from './service';

/** Units of textbooks and classes of words: how they stand, their questions, and the answers to these. */
export class WordService extends service(classTraining, {
  wordGameTitleRequest({ Data }) {
    GameData.wordGameTitleData = ModuleFactory.getTextBookWordGameDataModule(Data);
  },
  wordGamePrizeRequest({ Data }) {
    GameData.wordGamePrizeData = Data;
  },
  wordGameRankRequest({ Data }) {
    GameData.wordGameRankData = Data.List;
  },
  wordTGameTitleRequest({ Data }) {
    GameData.wordTGameTitleData = ModuleFactory.getTextBookWordGameDataModule(Data);
  },
  wordTGamePrizeRequest({ Data }) {
    GameData.wordTGamePrizeData = Data;
  },
  wordTGameRankRequest({ Data }) {
    GameData.wordTGameRankData = Data.List;
  },
  wordFamilyCommitRequest({ Data }) {
    GameData.wordFamilyCommitData = Data;
  },
}) {}
