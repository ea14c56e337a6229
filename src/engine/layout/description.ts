import type { List } from '../list/list';
import type { GameNode } from '../node';
import type { Kinds } from './kinds';

/** `unknown` would swallow the members beside it. */
type None = Record<never, never>;
declare const members: unique symbol;

/**
 * One node of a layout. `M` are the members that it and its children give to the screen: a node with
 * `var: 'closeBtn'` gives a typed member `closeBtn`.
 */
export interface Description<M = None> {
  type: string;
  props: Record<string, unknown>;
  /** What "@node:7" and timelines mean; unique in the layout. */
  compId?: number;
  child?: readonly Description[];
  animations?: readonly TimelineDescription[];
  readonly [members]?: M;
}

export interface TimelineDescription {
  /** The member of the screen that plays this timeline. */
  name: string;
  id: number;
  frameRate: number;
  /** 2 starts looping as soon as the screen is built. */
  action: 0 | 2;
  nodes: readonly { target: number; keyframes: Record<string, readonly TimelineKey[]> }[];
}

export interface TimelineKey {
  /** Frame number. */
  index: number;
  value: number | string | boolean;
  /** Values on the way to the next key are reckoned, not jumped. */
  tween?: boolean;
  tweenMethod?: string;
  target?: number;
  key?: string;
}

/** What a description names: the parts of a cell, by the layout that makes it. */
export type MembersOf<D> = D extends Description<infer M> ? M : None;
type All<U> = (U extends unknown ? (u: U) => void : never) extends (i: infer I) => void ? I : never;
/** The members that a list of children gives together. */
export type Merge<C extends readonly unknown[]> = C extends readonly [] ? None : All<MembersOf<C[number]>>;
/** The member that a node itself gives, when it is named. */
export type Own<V, T> = V extends string ? { [K in V]: T } : None;

type Settable<T> = {
  [K in keyof T as T[K] extends (...args: never[]) => unknown ? never : K]?: T[K];
};

/** What a layout can set on a node of a kind, and the names that only layouts know. */
export type Props<T extends GameNode, V> = Omit<
  Settable<T>,
  'children' | 'parent' | 'display' | 'destroyed'
> & {
  var?: V;
  /** Makes the node an instance of the class under this key of the registry. */
  runtime?: string;
  renderType?: 'render' | 'mask';
  left?: number;
  compId?: number;
};

/** Describes a node of any kind, with its children. The kit of the game's look stands on this. */
export function node<
  K extends keyof Kinds,
  const V extends string | undefined = undefined,
  const C extends readonly Description[] = [],
>(type: K, props: Props<Kinds[K], V>, ...child: C): Description<Own<V, Kinds[K]> & Merge<C>> {
  const { compId, ...rest } = props;
  return { type, props: rest, compId, child } as Description<Own<V, Kinds[K]> & Merge<C>>;
}

/** Describes a list by one of its cells: what the cell names becomes the parts of each cell. */
export function list<Parts, const V extends string | undefined = undefined>(
  props: Props<List, V>,
  cell: Description<Parts>,
): Description<Own<V, List<Parts>>> {
  const template = { ...cell, props: { ...cell.props, renderType: 'render' } };
  return node('List', props, template as Description) as Description<Own<V, List<Parts>>>;
}
