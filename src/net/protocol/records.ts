/** Records as the server writes them. */

/** A prop and how many of it: what an upgrade costs or a recipe takes. */
export interface PropCount {
  PropId: number;
  Num: number;
}

export interface Pet {
  PetId: number;
  PetModelId: number;
  PetLevel: number;
  Equipment1?: string;
  Equipment2?: string;
  Equipment3?: string;
  Equipment4?: string;
  Equipment5?: string;
  Equipment6?: string;
  CreateTime: string | number;
  Closeness?: number;
  Friendliness?: number;
  /** What the next stage asks for. */
  UpNeedProp?: {
    Coin: number;
    Diamond: number;
    Level: number;
    NeedCloseness: number;
    NeedProps: PropCount[];
    RoleLevel: number;
    Stone: number;
  };
}

/** What a player wears: slot name to dress prop, 0 for an empty slot. */
export type DressUp = Record<string, number>;

/** What belongs to an account beside its money. */
export interface Extend {
  Stone: number;
  /** Tickets for the prize draw of the review plan, and its state. */
  RaffleNum: number;
  RaffleData: unknown;
  /** Ids of the worn medals, joined by commas. */
  MedalSet: string;
  CardGameLevel: number;
  RecAwardIds?: unknown;
}
