type Hear = (error: unknown) => void;

/** Who hears now of callbacks that fail. */
let hear: Hear = tell;

/**
 * Runs a callback of the game. Its error reaches the page's global error hook, also one after an `await`; the caller
 * goes on.
 */
export function guarded(run: () => unknown) {
  const failed = hear;
  try {
    const running = run();
    if (running instanceof Promise) running.catch(failed);
  } catch (error) {
    failed(error);
  }
}

/** Whatever fails in the callbacks that `run` sets off is told to `failed` in place of the page. */
export function withErrorsTo(failed: Hear, run: () => void) {
  const before = hear;
  hear = failed;
  try {
    run();
  } finally {
    hear = before;
  }
}

function tell(error: unknown) {
  if (typeof reportError === 'function') reportError(error);
  else uncaught(error);
}

let uncaught: Hear = (error) => console.error(error);

/** Where there is no page, `hear` gets the errors of callbacks. */
export function onUncaught(hear: Hear) {
  uncaught = hear;
}
