import type { Handlers } from '../socket/handlers';

/** Word books can't be added yet, so nobody learns one. */
export const book: Handlers = {
  'Classification.BookStatusAllCompress': () => ({ Data: [] }),
  'Classification.GetCurrentLearn': () => ({}),
};
