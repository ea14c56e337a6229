import { dataEvent, op, read, reply, text } from './schema';

/** Words that the player collects. */
export const collection = {
  NewWordList: read('NewWord.ListCompress', {}, dataEvent<{ Word: string }[]>()),
  NewWordAdd: op('NewWord.Add', { Word: text }, reply()),
  NewWordDel: op('NewWord.Del', { Word: text }, reply()),
};
