/*
 * Opens the bag and drives it like a player: the click on a tab button comes first, then, when an
 * index is given, a tap on a cell of that tab's list.
 */
import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';

/** The bag on one of its tabs, with one of its things chosen. */
async function bag(nr: number, index?: number) {
  const dialog = await openScreen('BagDialog');
  if (!dialog) return;
  const buttons = ['staffBtn', 'propBtn', 'clouthBtn', 'dressBtn', 'soulStoneBtn', 'composeBtn'] as const;
  // Tabs count from 1, so 6 clicks `composeBtn`, the one tab whose cells come from `composeList`.
  dialog[buttons[nr - 1]].emit('click', undefined as never);
  const list = nr === 6 ? dialog.composeList : dialog.propList;
  const choose = () => {
    if (list.length && !dialog.selectIconImg.visible) list.onCellTap?.(index ?? 0, '');
  };
  // Tried every 300 ms, because the list may still be empty; once an icon is visible, `choose`
  // does nothing more.
  if (index !== undefined) clock.every(300, choose, dialog);
}

export const samples = {
  BagDialog: () => bag(1),
  bagProp: () => bag(2, 3),
  bagDress: () => bag(3, 2),
  bagFrames: () => bag(4, 0),
  bagApart: () => bag(5, 2),
  bagApartNone: () => bag(5),
  bagCraft: () => bag(6, 3),
  bagCraftNone: () => bag(6),
  GetWayDialog: () => openScreen('GetWayDialog', { propId: 41 }),
};
