/*
 * Waits for a set's result and passes it on to be shown.
 */
import { Tool } from '../../app/Tool';
import type { SetOutcome, SetResult } from '../../service/SetOutcome';
import { awaitReply, type Screen } from '../playing/awaitReply';
import { NOT_SAVED } from '../playing/settling';

/** The last answers may still be on their way. */
export async function awaitOutcome(screen: Screen, outcome: SetOutcome, show: (result: SetResult) => void) {
  const result = await awaitReply(screen, () => outcome.whenKnown());
  // Without a result, show never runs, and the screen closes through the alert's callback.
  if (result) show(result);
  else Tool.alert(NOT_SAVED, () => screen.close());
}
