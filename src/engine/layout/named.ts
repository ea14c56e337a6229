import type { Description } from './description';

type Renamed<M, N> = { [K in keyof M as K extends keyof N ? N[K] & string : K]: M[K] };

/**
 * The same part under names of the screen, which has it twice: `const TREE = { title: 'treeTitle' } as const`, and then
 * `named(menu(), TREE)`. Nodes that aren't in `names` keep their own.
 */
export function named<M, const N extends { readonly [K in keyof M]?: string }>(
  part: Description<M>,
  names: N & { readonly [K in Exclude<keyof N, keyof M>]: never },
): Description<Renamed<M, N>> {
  const rename = ({ props, child, ...rest }: Description): Description => ({
    ...rest,
    props: { ...props, ...(props.var ? { var: names[props.var as keyof M] ?? props.var } : {}) },
    // The names in a list are those of its cells.
    child: rest.type === 'List' ? child : child?.map(rename),
  });
  return rename(part as Description) as Description<Renamed<M, N>>;
}

/** The nodes of such a part on its screen, by its own names again: `partOf(ui, TREE).title`. */
export const partOf = <U, const N extends Record<string, keyof U>>(ui: U, names: N) =>
  Object.fromEntries(Object.entries(names).map(([own, name]) => [own, ui[name]])) as {
    [K in keyof N]: U[N[K]];
  };
