import { assign } from '../../../engine/assign';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { TabList } from './parts';

const MARKED = { color: '#ffffff', stroke: 10, strokeColor: '#2f7d19' };
const PLAIN = { color: '#3f8f24', stroke: 0 };

/** Shows the kinds of books, one of them marked. `choose` hears which one is tapped. */
export function showTabs(tabs: TabList, kinds: readonly { Name: string }[], choose: (index: number) => void) {
  tabs.show(kinds, (cell, { Name }, index) => {
    const isMarked = index === tabs.selectedIndex;
    cell.focusBar.visible = isMarked;
    assign(cell.nameTxt, { text: Name, ...(isMarked ? MARKED : PLAIN) });
  });
  tabs.onCellTap = (index) => {
    SoundUtil.playLocalSound('sound/menusound.wav');
    tabs.selectedIndex = index;
    choose(index);
  };
}
