/*
 * Gives `unused` nothing but a path for each entry, so neither parameters nor an answer type are
 * declared here for these calls.
 */
import { unused } from './schema';

export const wordGame = {
  WordGame_BigStatus: unused('WordGame.BigStatus'),
  WordGame_Words: unused('WordGame.WordsCompress'),
  WordGame_ResultUp: unused('WordGame.ResultUp'),
  WordGame_Submit: unused('WordGame.Submit'),
  WordGame_SmallStatus: unused('WordGame.SmallStatus'),
  WordGame_WordGroup: unused('WordGame.WordGroup'),
  WordGame_MicroStatus: unused('WordGame.MicroStatus'),
  WordGame_Process: unused('WordGame.Process'),
};
