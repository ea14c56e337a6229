/*
 * Turns the replies about textbook units and word classes into something the screens can use.
 * Lists and commits are converted by `ModuleFactory` and sent on as messages, while titles, prizes
 * and ranks are put into `GameData` without a message. Whoever needs the latter has to read the
 * field after the reply has come.
 */
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageManager } from '../net/MessageManager';
import { classTraining } from '../net/protocol/classTraining';
import { service } from './service';

/** Units of textbooks and classes of words: how they stand, their questions, and the answers to these. */
export class WordService extends service(classTraining, {
  gradeListRequest({ Data }) {
    MessageManager.sendMessage('GRADE_LIST_RESPONSE_MSG', ModuleFactory.getWordGradeList(Data));
  },
  bookListRequest({ Data }) {
    MessageManager.sendMessage('BOOK_LIST_RESPONSE_MSG', ModuleFactory.getWordBookList(Data));
  },
  curriculumListRequest({ Data }) {
    const units = ModuleFactory.getTextBookWordCurriculumList(Data);
    MessageManager.sendMessage('CURRICULUM_LIST_RESPONSE_MSG', units);
  },
  // Uses the same conversion as the units of a book, but a message of its own, so that listeners
  // for units don't receive classes.
  wordTypeGradeListRequest({ Data }) {
    const classes = ModuleFactory.getTextBookWordCurriculumList(Data);
    MessageManager.sendMessage('WORD_TYPE_GRADE_LIST_RESPONSE_MSG', classes);
  },
  WordTypeListRequest({ Data }) {
    MessageManager.sendMessage('WORD_TYPE_LIST_RESPONSE_MSG', ModuleFactory.getWordType(Data));
  },
  wordGameTitleRequest({ Data }) {
    GameData.wordGameTitleData = ModuleFactory.getTextBookWordGameDataModule(Data);
  },
  wordGamePrizeRequest({ Data }) {
    GameData.wordGamePrizeData = Data;
  },
  // Keeps the bare list; anything else in `Data` is dropped.
  wordGameRankRequest({ Data }) {
    GameData.wordGameRankData = Data.List;
  },
  // These replies have their own fields, so they don't overwrite those of `wordGameTitleRequest`
  // and its companions.
  wordTGameTitleRequest({ Data }) {
    GameData.wordTGameTitleData = ModuleFactory.getTextBookWordGameDataModule(Data);
  },
  wordTGamePrizeRequest({ Data }) {
    GameData.wordTGamePrizeData = Data;
  },
  wordTGameRankRequest({ Data }) {
    GameData.wordTGameRankData = Data.List;
  },
  subCommitRequest({ Data }) {
    MessageManager.sendMessage('WORD_SUB_COMMIT_RESPONSE_MSG', ModuleFactory.getCommit(Data));
  },
  wordGameCommitRequest({ Data }) {
    MessageManager.sendMessage('WORDGAME_COMMIT_RESPONSE_MSG', ModuleFactory.getCommit(Data));
  },
  // The unconverted data is kept before the message goes out, so a listener can already read it
  // from `GameData`.
  wordFamilyCommitRequest({ Data }) {
    GameData.wordFamilyCommitData = Data;
    MessageManager.sendMessage('WORDFAMILY_COMMIT_RESPONSE_MSG', ModuleFactory.getCommit(Data));
  },
}) {}
