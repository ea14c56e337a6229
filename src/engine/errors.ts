/**
 * Runs a callback of the game. Its error reaches the page's global error hook, also one after an `await`; the caller
 * goes on.
 */
export function guarded(run: () => unknown) {
  try {
    const running = run();
    if (running instanceof Promise) running.catch(tell);
  } catch (error) {
    tell(error);
  }
}

function tell(error: unknown) {
  if (typeof reportError === 'function') reportError(error);
  else uncaught(error);
}

let uncaught = (error: unknown) => console.error(error);

/** Where there is no page, `hear` gets the errors of callbacks. */
export function onUncaught(hear: (error: unknown) => void) {
  uncaught = hear;
}
