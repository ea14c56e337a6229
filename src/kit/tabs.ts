import type { Description, MembersOf, Own, Props } from '../engine/layout/description';
import type { List } from '../engine/list/list';
import type { GameNode } from '../engine/node';
import type { Label } from '../engine/text/label';
import { box, picture } from './panels';
import { TONE } from './style';
import { markTitle, title } from './text';

/** A list of tabs, for pages that only the server knows. */
export type TabList = List<MembersOf<ReturnType<typeof tab>>>;

type TabProps<V> = Props<GameNode, V> & { text?: string; size?: number };

/** Leads to one page of a screen or dialog. `markTab` tells whether that is the one to see. */
export function tab<const V extends string | undefined = undefined>({
  text = '',
  width = 190,
  height = 62,
  size = 28,
  ...props
}: TabProps<V>): Description<Own<V, GameNode>> {
  const plate = { width, height, sizeGrid: '30,36,36,36' } as const;
  const middle = { x: width / 2, y: height / 2 - 3 };
  return box(
    { width, height, mouseEnabled: true, ...props } as Props<GameNode, V>,
    picture('img/common/tab.png', plate),
    picture('img/common/tab_focus.png', { name: 'focusImg', ...plate }),
    title({ name: 'tabTxt', text, size, ...middle }),
  );
}

/** The tab of the page that is shown is bright; the others leave the eye to the page. */
export function markTab(tab: GameNode, isChosen: boolean, text?: string) {
  const [ground, words] = [tab.child('focusImg'), tab.child<Label>('tabTxt')];
  if (ground) ground.visible = isChosen;
  if (!words) return;
  markTitle(words, isChosen);
  words.strokeColor = TONE.orange.edge;
  if (text !== undefined) words.text = text;
}
