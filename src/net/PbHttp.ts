/*
 * Sends HTTP requests and reports back by callbacks instead of a promise. `request` prepares
 * headers and body, `fetchText` turns bad statuses and timeouts into failures, and both callbacks
 * run inside `guarded`.
 */
import { GameData } from '../core/GameData';
import { guarded } from '../engine/errors';
import { wallClock } from '../engine/time/clock';
import { Pb } from './Pb';
import { shell } from './shell';

const TIME_LIMIT = 10_000;

export const PbHttp = {
  /** Sends one request. One of the callbacks hears the outcome, once. */
  request(
    url: string,
    method = 'get',
    body: string | null = '',
    onSuccess?: (text: string) => void,
    onError?: (error: string) => void,
    contentType = 'application/x-www-form-urlencoded',
    withAuth = false,
  ) {
    // Without an address nothing is sent and neither callback runs.
    if (!url) {
      shell.alert('Error:url参数不能为空！');
      return;
    }
    Pb.log(`【http请求】url    >>: ${url}`);
    Pb.log(`【http请求】method >>>: ${method}`);
    const headers: Record<string, string> = { 'Content-Type': contentType };
    if (withAuth && GameData.LOGIN_TOKEN) headers.Authorization = GameData.LOGIN_TOKEN;
    // An empty body becomes undefined, since `fetch` rejects a GET that has one. Both handlers go
    // to one `then`, so a failure in `onSuccess` isn't reported to `onError`.
    fetchText(url, { method: method.toUpperCase(), body: body || undefined, headers }).then(
      (text) => guarded(() => onSuccess?.(text)),
      (error) => {
        const text = error instanceof Error ? error.message : String(error);
        Pb.log(`errorHandler: ${text}`);
        guarded(() => onError?.(text));
      },
    );
  },
};

/** The text of an answer. Fails for a status of failure, and when the answer isn't there in time. */
async function fetchText(url: string, request: RequestInit) {
  const limit = new AbortController();
  wallClock.after(TIME_LIMIT, limit.abort, limit, new Error('timeout'));
  try {
    const answer = await fetch(url, { ...request, signal: limit.signal });
    if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
    // The `await` keeps `finally` from cancelling the timer before the body is read, so the ten
    // seconds cover the whole answer.
    return await answer.text();
  } finally {
    wallClock.cancelAll(limit);
  }
}
