type IsSame<A, B> = (<X>() => X extends A ? 1 : 2) extends <X>() => X extends B ? 1 : 2 ? true : false;

/** What can be set on an object. */
type Writable<T> = {
  [K in keyof T as IsSame<Pick<T, K>, { -readonly [P in K]: T[P] }> extends true ? K : never]?: T[K];
};

/** `Object.assign` for fields that the target has: others don't compile. */
export function assign<T extends object, V extends Writable<T>>(
  target: T,
  values: V & Record<Exclude<keyof V, keyof Writable<T>>, never>,
): T {
  return Object.assign(target, values);
}
