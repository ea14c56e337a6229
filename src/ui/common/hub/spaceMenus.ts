import { box } from '../../kit/panels';

/** What opens above the bottom bar for the mine and the tree. */
export const spaceMenus = box(
  {},
  box({ var: 'treeMsgBox', visible: false }),
  box({ var: 'mineMsgBox', visible: false }),
);
