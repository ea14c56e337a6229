import { type StorageKey, storage } from '../../core/storage';
import type { Book } from '../../net/protocol/bookRecords';

type Address = Pick<Book, 'BookName' | 'Grade'>;

/** Each book is a key of its own. */
const keyOf = ({ BookName, Grade }: Address) => `${BookName}${Grade}` as StorageKey;

/** The unit of each book that was played last, so that the player finds it again. */
export const lastUnit = {
  of: (book: Address) => storage.getItem(keyOf(book)) ?? '',
  note: (played: Address & { Unit: string }) => storage.setItem(keyOf(played), played.Unit),
};
