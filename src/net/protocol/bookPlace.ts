import { text } from './schema';

/** How requests name a series of books, a book of it, and a unit of that. */
export const series = { TypeName: text, BookName: text };
export const book = { ...series, Grade: text };
export const unit = { ...book, Unit: text };
