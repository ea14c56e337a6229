import { box } from '../../kit/panels';

/** Who the player is and what they own. `selfBox` belongs to the own island, `goHomeBtn` to a friend's. */
export const topBar = box(
  { var: 'topBar' },
  box({ var: 'selfBox' }),
  box({ var: 'goHomeBtn', visible: false, width: 100, height: 100 }),
);
