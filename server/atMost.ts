/** Lets only so many calls run at a time, for work that would take the threads of the disk as well. */
export function atMost(count: number) {
  const lanes: Promise<unknown>[] = Array(count).fill(Promise.resolve());
  return <T>(work: () => Promise<T>): Promise<T> => {
    const done = (lanes.shift() as Promise<unknown>).then(work);
    lanes.push(done.catch(() => {}));
    return done;
  };
}
