/** A word list that a player has put on paper. */
export interface PaperList {
  id: number;
  /** Leads to the file, and only the owner of the list is told. */
  key: string;
  title: string;
  type: number;
  time: number;
  /** Missing while the file is made, and for good when that failed. */
  isReady?: boolean;
}
