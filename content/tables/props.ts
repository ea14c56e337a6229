import { Shelf, soldOn } from '../../src/core/rules/goods';
import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { PropText } from '../../src/core/state/LoadedTables';
import { soldFor, staminaOf } from '../../src/core/tables/propUses';
import { tablesIn } from '../written';

/** What the use of a prop brings is told after everything else about it. */
function told({ Info, ...prop }: PropText): PropText {
  const stamina = staminaOf[Number(prop.Id)];
  const coins = soldFor[Number(prop.Id)];
  const use = stamina ? `使用后增加${stamina}点体力` : coins && `卖掉能拿到${coins.join('-')}金币`;
  return { ...prop, Info: [Info, use].filter(Boolean).join('，') };
}

const [atFragments, atOthers] = [soldOn[Shelf.Fragments], soldOn[Shelf.Others]];
const composing = wordModes[WordMode.Compose].name;

const texts = tablesIn<PropText>(
  'tables/props.txt',
  { props: '№Id Name MoudleId Remark Info?' },
  { atFragments, atOthers, composing },
);

/** What the bag tells of a prop and where more of it is to be had. Ids ending in "_" are patterns, never shown. */
export const props = texts.props.map(told);
