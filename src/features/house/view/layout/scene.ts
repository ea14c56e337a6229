/*
 * Builds the landmarks of the garden between the life in the sky and that on the lawn. Later
 * entries lie in front of earlier ones, so the order in `scene` is the depth. Each landmark stands
 * at its garden spot, and the parts with a `var` are filled, shown and hidden by the classes of
 * the view.
 */
import { GARDEN_SPOTS } from '../../../../core/tables/gardenSpots';
import { box, MIDDLE, picture } from '../../../../kit/panels';
import { progressBar } from '../../../../kit/progressBar';
import { title } from '../../../../kit/text';
import { bubbleBox } from '../../../../widgets/space/bubbleBox';

/**
 * Width of a full bar. HouseTree and HouseMine multiply it by a share from 0 to 1, so half is 66.
 */
export const BAR = 132;
/** How high the diamonds over the crown of the tree hang, by its level. */
export const CROWNS = [140, 152, 98, 66, 50];
const EDGE = '#0a3a5e';

const at = ([x, y]: readonly [number, number]) => ({ x, y });
/**
 * Anchored at the middle of the lower edge, a picture keeps its foot on the spot whatever its size
 * or scale.
 */
const standing = (scale: number) => ({ anchorX: 0.5, anchorY: 1, scaleX: scale, scaleY: scale });

/** The ground of what landmarks say. */
const sign = <const V extends string | undefined = undefined>(props: {
  var?: V;
  y?: number;
  width?: number;
}) => picture('img/mainview/chip.png', { sizeGrid: '20,28,20,28', height: 40, ...MIDDLE, ...props });

/** The part of its picture that the tree takes; the rest is air. */
const LARGEST_TREE = { x: 60, y: 48, width: 244, height: 344 };

/**
 * `growthBox` and `fullTxt` take the same place, and HouseTree shows one of them at a time. The
 * bar starts at -66, half its width, to lie centred under the tree.
 */
const tree = box(
  { var: 'treeBox', ...at(GARDEN_SPOTS.tree) },
  picture('', { var: 'tree', ...standing(1.1), hitArea: LARGEST_TREE }),
  box(
    { var: 'growthBox' },
    progressBar({ maskVar: 'processMask', x: -BAR / 2, y: -32, width: BAR, height: 26, fill: '#6cc84c' }),
    title({ var: 'expTxt', y: -19, size: 25, edge: '#2f7d19' }),
  ),
  box(
    { var: 'fullTxt', x: -14, y: -16, visible: false },
    sign({ width: 220 }),
    title({ text: '长满啦，点我升级', size: 25, edge: EDGE }),
  ),
  box({ var: 'kattleBox', x: 84, y: -210, visible: false }),
  title({ var: 'addExpTxt', text: '+10', y: -90, size: 44, edge: '#2f7d19', visible: false }),
);

/**
 * Stays hidden until HouseMine is shown a space with a mine. The sign has no width here, because
 * it is fitted to its text at run time.
 */
const mine = box(
  { var: 'mineBox', ...at(GARDEN_SPOTS.mine), visible: false },
  picture('', { var: 'mineIcon', ...standing(0.7) }),
  box({ var: 'hammerBox', x: 60, y: -50 }),
  sign({ var: 'mineTimeBg', y: 16 }),
  title({ var: 'mineTimeTxt', y: 15, size: 25, edge: EDGE }),
  box(
    { var: 'mineExpBox', x: -BAR / 2, y: 40 },
    progressBar({ maskVar: 'mineExpMask', width: BAR, height: 18, fill: '#ffb52e', track: EDGE }),
  ),
  picture('img/mainview/mineend.png', {
    var: 'mineEndIcon',
    y: -246,
    ...MIDDLE,
    visible: false,
    handFrom: 'below',
  }),
);

export const scene = box(
  {},
  box({ var: 'skyLife' }),
  picture('', { var: 'windHouse', ...at(GARDEN_SPOTS.house), ...standing(0.9) }),
  tree,
  bubbleBox(GARDEN_SPOTS.tree[0], 1.15),
  mine,
  box({ var: 'lawnLife' }),
);
