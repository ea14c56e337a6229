/** The text of a failure. Events of web sockets often hold no message. */
export function errorText(error: unknown): string {
  if (error === undefined || error === null) return 'Unknown Error';
  if (typeof error === 'string') return error;
  if (typeof error !== 'object') return `Error type: ${typeof error}`;
  const { message } = error as { message?: unknown };
  if (message) return String(message);
  if (error instanceof Error) return 'Error object without message';
  try {
    return JSON.stringify(error);
  } catch {
    return 'Error object cannot be stringified';
  }
}
