import type { GameNode } from '../../src/engine/node';
import type { Place } from '../../src/engine/place';
import { nodeAt } from '../../src/engine/pointer';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import type { NewComposeWordView } from '../../src/features/wordModes/compose/NewComposeWordView';

const FINGER = 'spine/dianji.sk';
/** Keys that glow, the mode that is next, and the orange buttons: what is lit leads on. */
const LIT = ['img_key_wanted', 'comlistBg_s', 'yellowBtn', 'challageBtn', 'reviewBtn', 'reviewTen'];

function* seenIn(node: GameNode): Generator<GameNode & { url?: string; skin?: string }> {
  if (!node.visible || !node.alpha) return;
  yield node;
  for (const child of node.children) yield* seenIn(child);
}

function isIn(node: GameNode, above: GameNode) {
  let at: GameNode | null = node;
  while (at && at !== above) at = at.parent;
  return !!at;
}

const screenOf = (node: GameNode) => screens.screens.find((screen) => isIn(node, screen));
const middle = (node: GameNode) => node.toStage(node.width / 2, node.height / 2);

/** The newbie guide points at things of other screens too. */
const isGuide = (screen?: GameNode) => ['GuideDialog', 'TalkBox'].includes(screen?.name ?? '');

/** Where fingers tap that lie beneath nothing, that of the guide first. */
function pointed(): Place[] {
  const fingers = [...seenIn(stage)].filter(({ url }) => url === FINGER);
  const ownFirst = fingers.sort((one, other) => +isGuide(screenOf(other)) - +isGuide(screenOf(one)));
  const free = ownFirst.filter((finger) => {
    const { x, y } = finger.toStage(0, 0);
    const [hit, screen] = [nodeAt(x, y), screenOf(finger)];
    return hit && (isGuide(screen) || screenOf(hit) === screen);
  });
  return free.map((finger) => finger.toStage(0, 0));
}

function lit(): Place | undefined {
  const all = [...seenIn(stage)].filter((node) => {
    const { x, y } = middle(node);
    const hit = node.skin && !node.gray && !node.filters.length && nodeAt(x, y);
    return hit && (isIn(hit, node) || isIn(node, hit));
  });
  const found = LIT.map((skin) => all.find((node) => node.skin?.includes(skin))).find((node) => node);
  return found && middle(found);
}

/** What a child sees of the exercises that ask for an answer. */
interface Study {
  isShowAni: boolean;
  wordDetailView?: { isRenderComplete: boolean; nextBtn: GameNode };
}
interface Meanings {
  isOpen: boolean;
  right: { Cn: string };
  answerList: { shownCells: (GameNode & { optionTxt: { text: string } })[] };
}
interface Card {
  pair: object;
  cell: GameNode;
}
interface Quiz {
  table: { cards: Card[]; picked: Card[]; pairs: object[] };
}

/** A child knows the words. */
const answers = {
  WordStudyModeDialog({ isShowAni, wordDetailView: page }: Study) {
    return !isShowAni && page?.isRenderComplete ? page.nextBtn : undefined;
  },
  ListenAndPick({ isOpen, right, answerList }: Meanings) {
    return isOpen ? answerList.shownCells.find(({ optionTxt }) => optionTxt.text === right.Cn) : undefined;
  },
  NewComposeWordView({ puzzle: { composed }, tileList }: NewComposeWordView) {
    const next = composed.solve(composed.picked)[composed.picked.length];
    return next === undefined ? undefined : tileList.cellAt(next);
  },
  ReviewWordView({ table: { cards, picked, pairs } }: Quiz) {
    const pair = picked.length ? picked[0].pair : pairs[0];
    return cards.find((card) => card.pair === pair && !picked.includes(card))?.cell;
  },
};

/** A card that was won shows its back until it is turned. */
const wonCard = () =>
  [...seenIn(stage)].find(({ skin, mouseEnabled }) => skin === 'img/wordGame/卡背.png' && mouseEnabled);

function answer(): Place | undefined {
  const top = screens.screens.findLast(({ visible, solid }) => visible && solid);
  const known = answers[top?.name as keyof typeof answers] as
    | ((game: unknown) => GameNode | undefined)
    | undefined;
  const node = wonCard() ?? known?.(top);
  return node && middle(node);
}

/** Where a child taps who doesn't read: where a finger points, on the answer to what is asked, or on what is lit. */
export const whatCalls = () => pointed()[0] ?? answer() ?? lit();

/** Where the way on changes, and with it the orange button. */
const WAYS_ON = /Result|StudyEntry/;

/** Screens on which fingers point at two things, or at another one than the orange button that leads on. */
export function tornBetween(): string[] {
  const called = new Set(pointed().map(({ x, y }) => nodeAt(x, y)));
  const orange = lit();
  const bright = orange && nodeAt(orange.x, orange.y);
  if (called.size && bright && WAYS_ON.test(`${screenOf(bright)?.name}`)) called.add(bright);
  return called.size > 1 ? [...called].map((node) => `${node && screenOf(node)?.name}`) : [];
}
