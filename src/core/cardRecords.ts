export interface CardPlayer {
  AccountId: number;
  HeadPortrait: string;
  RoleId: number;
  AvatarBox: number | string;
  Level: number;
  RealName: string;
  Ce: number;
  CardGameScore: number;
  Blood: number;
  PetInfo: { PetModelId: number; PetLevel: number };
  /** The dealt cards and the whole deck: each player is only told of their own. */
  HandCards?: number[];
  CardList?: number[];
}

export interface CardMatch {
  GameId: number;
  Players: CardPlayer[];
}
