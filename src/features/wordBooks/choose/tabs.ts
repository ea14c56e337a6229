import { markTab, type TabList } from '../../../kit/tabs';
import { SoundUtil } from '../../../sound/SoundUtil';

/** Shows the kinds of books, one of them marked. `choose` hears which one is tapped. */
export function showTabs(tabs: TabList, kinds: readonly { Name: string }[], choose: (index: number) => void) {
  tabs.show(kinds, (cell, { Name }, index) => {
    markTab(cell, index === tabs.selectedIndex, Name);
  });
  tabs.onCellTap = (index) => {
    SoundUtil.playLocalSound('sound/menusound.wav');
    tabs.selectedIndex = index;
    choose(index);
  };
}
