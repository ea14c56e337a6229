/** Lets only so many run at a time, for what would take the threads that the disk works on as well. */
export function atMost(count: number) {
  const lanes: Promise<unknown>[] = Array(count).fill(Promise.resolve());
  return <T>(work: () => Promise<T>): Promise<T> => {
    const done = (lanes.shift() as Promise<unknown>).then(work);
    lanes.push(done.catch(() => {}));
    return done;
  };
}
