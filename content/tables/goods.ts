import { PropTypeEnum } from '../../src/core/PbConst';
import { Shelf } from '../../src/core/rules/goods';
import { tablesIn } from '../written';
import { garments } from './dress';
import { magicPets } from './house';
import { props } from './props';
import { keyedBy } from './rows';

/** Everything that a player can hold. Prices are 0 where it isn't sold for that money. */
export interface Good {
  PropId: number;
  Name: string;
  /** One of `PropTypeEnum`. */
  ModuleId: number;
  /** One of `Shelf`. */
  Shelf: number;
  /** Its quality, 1 to 5. */
  Level: number;
  Coin: number;
  Diamond: number;
  /** In soul stones. */
  Stone: number;
}

/** How much cheaper fragments can be on a day, in percent. */
export const DISCOUNTS = [0, 10, 20, 30, 50];

const { Wings, House, Headbox, Skin, MoChong, Dress, Other, WorldGame } = PropTypeEnum;

type Row = Pick<Good, 'PropId' | 'Name'> & Partial<Good>;

const good = (given: Row): Good => ({
  ModuleId: Other,
  Shelf: Shelf.None,
  Level: 1,
  Coin: 0,
  Diamond: 0,
  Stone: 0,
  ...given,
});

const tables = tablesIn<Row>('tables/goods.txt', {
  wings: '#PropId Name #Level #Coin? #Diamond?',
  frames: '#PropId Name #Level #Coin? #Diamond?',
  suits: '#PropId Name #Level #Diamond',
  houses: '#PropId Name #Level #Diamond',
  fragments: '#PropId Name #Level #Stone',
  treats: '#PropId Name #Level #Coin',
  tools: '#PropId Name #Level #Coin',
});

/** Things of one kind with their prices. */
const shelf = (ModuleId: number, Shelf: number, rows: Row[]) =>
  rows.map((row) => good({ ModuleId, Shelf, ...row }));

const wings = shelf(Wings, Shelf.Looks, tables.wings);

/** These wings only come with the gifts of a month. */
const frostWings = good({ PropId: 4012, Name: '冰霜魔翼', ModuleId: Wings, Level: 5 });

const frames = shelf(Headbox, Shelf.Others, tables.frames);

/** Whole suits that are put on at once. They are made of fragments, too. */
const skins = shelf(Skin, Shelf.Others, tables.suits);

const houses = shelf(House, Shelf.Others, tables.houses);

const fragments = shelf(Other, Shelf.Fragments, tables.fragments);

const tools = [...shelf(Other, Shelf.Others, tables.treats), ...shelf(WorldGame, Shelf.Others, tables.tools)];

/** By suit: quality and the price of a piece. The first one comes with the role. */
const SUITS: Record<string, Partial<Good>> = {
  冒险套装: { Level: 1, Coin: 1000 },
  表情: { Level: 1, Coin: 1000 },
  郊游套装: { Level: 1, Coin: 1500 },
  骑士套装: { Level: 2, Coin: 2500 },
  花园套装: { Level: 2, Coin: 3000 },
  魔法师套装: { Level: 3, Coin: 4000 },
  天神套装: { Level: 4, Diamond: 80 },
  // Suits that are only given away.
  沙滩装扮套装: { Level: 3, Shelf: Shelf.None },
  星河精灵套装: { Level: 4, Shelf: Shelf.None },
};

const clothes = Object.values(garments()).map(({ PropId, Suit, Remark }) =>
  good({ PropId: Number(PropId), Name: Remark, ModuleId: Dress, Shelf: Shelf.Looks, ...SUITS[Suit] }),
);

/** In soul stones, by the form of a magic pet. The last one only comes by growing. */
const PET_PRICES = [0, 1800, 3600, 0];

const pets = magicPets.map(({ PropId, Name, Level: form }) => {
  const Stone = PET_PRICES[Number(form)];
  return good({
    PropId: Number(PropId),
    Name,
    ModuleId: MoChong,
    Level: 2 + Number(form),
    ...(Stone ? { Stone, Shelf: Shelf.Fragments } : {}),
  });
});

/**
 * Finds, food and tools that the game gives away: those of the second level, then those of the third, and so on. All
 * others are of the first.
 */
const LEVELS = [
  [104, 111, 42, 106, 2002],
  [112, 43, 107, 200, 2003],
  [10, 999, 44, 108, 2004],
  [45, 2005],
];
const levelOf = (id: number) => 2 + LEVELS.findIndex((ids) => ids.includes(id));

const finds = props
  .filter(({ Id }) => !Id.endsWith('_'))
  .map(({ Id, Name }) => good({ PropId: Number(Id), Name, Level: levelOf(Number(Id)) }));

/** By prop id. */
export const goods: Record<number, Good> = keyedBy(
  [
    good({ PropId: 800, Name: '默认头像框', ModuleId: Headbox }),
    good({ PropId: 103, Name: 'boss挑战卡', ModuleId: WorldGame }),
    ...finds,
    ...[...tools, ...wings, frostWings, ...frames, ...skins, ...houses, ...fragments, ...clothes, ...pets],
  ],
  ({ PropId }) => PropId,
);
