import { GameData } from '../GameData';

/** What players read of the name of an edition or a book. What follows "|" tells versions apart, and only the server needs it. */
export const titleOf = (name: string) => name.split('|')[0];

/** A book as players read of it: "词屿分级 一年级上". */
export const nameOf = ({ BookName, Grade }: { BookName: string; Grade: string }) =>
  `${titleOf(BookName)} ${Grade}`;

/** The picture on a book, for its grade. */
export const coverOf = (title: string, grade: string) =>
  `${GameData.ASSETS_URL}/assets/imgs/bookcover/${encodeURIComponent(title)}/${encodeURIComponent(grade)}.png`;
