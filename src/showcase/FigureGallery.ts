/*
 * Shows skeleton files page by page, one cell for each animation. Opening a family filters the
 * paths in version.json, loads those skeletons, lists their animations as acts and draws a page of
 * them. `family`, `acts` and `page` are the shared state: the page getters are worked out from
 * them, so they must be set before `showPage` runs. Turning past either end opens the neighbouring
 * family, which starts the same path again.
 */
import { assign } from '../engine/assign';
import type { SkeletonFile, VersionFile } from '../engine/formats';
import { buildNode } from '../engine/layout/build';
import { cached, load } from '../engine/load/load';
import { GameNode } from '../engine/node';
import { Rect } from '../engine/shapes';
import { Label } from '../engine/text/label';
import { RoleSkeleton } from '../figures/RoleSkeleton';
import { SkeletonBox } from '../figures/SkeletonBox';
import { pillButton } from '../kit/buttons';
import { FONT } from '../kit/style';
import { label } from '../kit/text';
import { FIGURE_FAMILIES, type FigureFamily } from './figureFamilies';
import { SamplePage } from './SamplePage';
import { suitOf } from './suits';

const TOP = 62;

/** What a role's skeleton shows: all garments lie in it, so it is dressed first. */
const WARDROBE: Record<string, [role: number, suit: number]> = {
  'newspine/unlimit/skin/nanhai02.sk': [101, 0],
  'newspine/unlimit/skin/nvhai01.sk': [102, 2],
  'newspine/unlimit/skin/nanhai01.sk': [103, 1],
};

/**
 * Paths in WARDROBE become a dressed role, others a plain skeleton. Both are used alike by the
 * cell, through `skeleton` and `changeAni`.
 */
function figureOf(path: string, animation: string, scale: number) {
  if (!(path in WARDROBE)) return new SkeletonBox(path, animation, scale);
  const [role, suit] = WARDROBE[path];
  return new RoleSkeleton(role, suitOf(role, suit), scale, animation);
}

/** A figure in one of its animations. */
interface Act {
  path: string;
  animation: string;
}

/**
 * All figures in all their animations, a family after the other. A tap on one of them shows its next animation, the
 * arrows turn the page.
 */
export class FigureGallery extends SamplePage {
  /**
   * One entry for each animation, not for each file: a skeleton with three animations takes three
   * cells.
   */
  private acts: Act[] = [];
  /**
   * Counted from 0; the heading shows it plus 1.
   */
  private page = 0;
  private readonly grounds = this.put(new GameNode(), 0, TOP);
  /** The figures lie above all grounds: one that leaps reaches beyond its own. */
  private readonly cells = this.put(new GameNode(), 0, TOP);
  private readonly heading = this.put(new Label(), 650, 30);

  constructor(private family: FigureFamily) {
    super();
    assign(this.heading, {
      font: FONT.title,
      fontSize: 30,
      color: '#6b3d12',
      anchorX: 0.5,
      anchorY: 0.5,
    });
    this.arrow('上一页', 110, -1);
    this.arrow('下一页', 1190, 1);
    this.open(family);
  }

  private arrow(text: string, x: number, by: number) {
    const arrow = this.put(buildNode(pillButton({ text, width: 160, height: 54, size: 24 })), x, 30);
    arrow.on('click', () => this.turn(by), this);
  }

  private open(family: FigureFamily, fromEnd = false) {
    this.family = family;
    load<VersionFile>('version.json', {
      owner: this,
      done: (versions = {}) => {
        // The version file serves as the list of existing files; its values are not used here.
        const paths = Object.keys(versions).filter((path) => path.endsWith('.sk') && family.path.test(path));
        // The animation names are read from the cache, so the list has to wait until all the
        // skeletons are loaded.
        load(paths, { owner: this, done: () => this.listActs(paths, fromEnd) });
      },
    });
  }

  private listActs(paths: string[], fromEnd: boolean) {
    this.acts = paths.flatMap((path) =>
      Object.keys(cached<SkeletonFile>(path)?.animations ?? {}).map((animation) => ({ path, animation })),
    );
    // Paging backwards enters a family at its last page, so that the arrows run through all acts
    // in one line.
    this.page = fromEnd ? this.pageCount - 1 : 0;
    this.showPage();
  }

  private get columns() {
    return Math.floor(1300 / this.family.width);
  }
  /**
   * A room of 130 by 210 gives 10 columns and 3 rows, so 30 cells. A room wider than 1300 or
   * higher than 638 would give 0 and leave `pageCount` dividing by zero.
   */
  private get perPage() {
    return this.columns * Math.floor((700 - TOP) / this.family.height);
  }
  private get pageCount() {
    return Math.ceil(this.acts.length / this.perPage);
  }

  private turn(by: number) {
    this.page += by;
    if (this.page >= 0 && this.page < this.pageCount) return this.showPage();
    // The added length keeps the sum from going negative, as % in JavaScript keeps the sign. Back
    // from the first of 23 families: 0 - 1 + 23 = 22, the last one.
    const at = FIGURE_FAMILIES.indexOf(this.family) + by + FIGURE_FAMILIES.length;
    this.open(FIGURE_FAMILIES[at % FIGURE_FAMILIES.length], by < 0);
  }

  private showPage() {
    this.heading.text = `${this.family.title}  ${this.page + 1}/${this.pageCount}`;
    this.grounds.destroyChildren();
    this.cells.destroyChildren();
    const { width, height } = this.family;
    const first = this.page * this.perPage;
    // On the last page the slice is simply shorter, and the rooms left over get no ground.
    this.acts.slice(first, first + this.perPage).forEach((act, i) => {
      const [x, y] = [(i % this.columns) * width, Math.floor(i / this.columns) * height];
      // Three units are left free on each side, so neighbouring grounds stand 6 apart.
      const size = { x: x + 3, y: y + 3, width: width - 6, height: height - 6 };
      this.grounds.addChild(assign(new Rect(), { ...size, radius: 12, fillColor: '#bfe7f7' }));
      this.cells.addChild(assign(this.cell(act), { x, y }));
    });
  }

  private cell({ path, animation }: Act) {
    const { width, height, scale, scales = {}, foot = 0.84 } = this.family;
    const cell = assign(new GameNode(), { width, height, mouseEnabled: true });
    // The slash makes the whole file name count: `nan` fits "/nan.sk" but not a longer name that
    // ends in "nan". A key may include its folder, as `parachute/ren01` does.
    const own = Object.entries(scales).find(([end]) => path.endsWith(`/${end}.sk`));
    const figure = cell.addChild(figureOf(path, animation, own?.[1] ?? scale));
    assign(figure, { x: width / 2, y: height * foot });
    // Cuts off the folders and the three characters of ".sk".
    const name = path.slice(path.lastIndexOf('/') + 1, -3);
    const caption = (played: string) =>
      played === name ? name : `${name.replace(/^spine_|^uieffect_|^boss_/, '')} ${played}`;
    // 30 characters in a room of 108 give 100 / 15.6, about 6.4; short captions stay at 14.
    const words = label({
      text: caption(animation),
      // Long names in small rooms are written smaller.
      size: Math.min(14, (width - 8) / (caption(animation).length * 0.52)),
      x: width / 2,
      y: height - 14,
      anchorX: 0.5,
      anchorY: 0.5,
    });
    const written = cell.addChild(buildNode(words) as Label);
    const next = () => {
      const names = figure.skeleton.animationNames;
      // After the last name comes the first again. The parameter itself remembers what is playing,
      // so each cell keeps its own place until the page is drawn anew.
      animation = names[(names.indexOf(animation) + 1) % names.length];
      figure.changeAni(animation);
      written.text = caption(animation);
    };
    cell.on('click', next, cell);
    return cell;
  }
}
