import { int, isOne, received, record } from './record';

/** An entry of the bag, or a line of a reward. */
export class PropModule extends record({
  propId: int('PropID'),
  /** How many the player holds. */
  total: int('Total'),
  /** How many just came in or went. */
  change: int('Change'),
  propName: received<string | undefined>('PropName', ''),
  propType: int('PropType'),
  /** Its kind: one of `PropTypeEnum`. */
  moudleId: received<number | undefined>('ModuleId'),
  level: received<number | string | undefined>('Level'),
}) {}

/** A row of the shop. Prices are 0 where it is not sold for that money. */
export class PropDataModule extends record({
  id: int('Id'),
  propId: int('PropId'),
  propType: int('PropType'),
  propName: received<string>('PropName', ''),
  goldPrice: int('GoldPrice'),
  diamondPrice: int('DiamondPrice'),
  /** Price in spirit stones. */
  stone: int('Stone'),
  onSale: isOne('OnSale'),
  available: isOne('Available', true),
  newFlag: isOne('NewFlag'),
  hotFlag: isOne('HotFlag'),
  stock: int('Stock'),
  exchange: int('Exchange'),
  sortNo: int('SortNo'),
  moduleId: int('ModuleId'),
  level: int('Level'),
  /** How many the player has already. */
  PropNum: int('PropNum'),
}) {}
