import { serverDay } from '../../../core/serverNow';
import { twoDigits } from '../../../net/dateText';
import type { ChatMessage } from '../../../net/protocol/friends';

/** Messages that follow each other within this time stand under one label. */
const APART_MS = 5 * 60_000;

export interface Said extends ChatMessage {
  /** When the message was written; only the first of several that belong together tells it. */
  time?: string;
}

/** "10:09" today, else "3月5日 10:09". The server tells the time in Shanghai, so its day is meant, too. */
function timeLabel(date: Date, today = new Date(`${serverDay()}T00:00`)) {
  const time = `${date.getHours()}:${twoDigits(date.getMinutes())}`;
  const isToday = date.getMonth() === today.getMonth() && date.getDate() === today.getDate();
  return isToday ? time : `${date.getMonth() + 1}月${date.getDate()}日 ${time}`;
}

/** The messages from the first to the last; the server tells the last one first. */
export function inOrder(messages: readonly ChatMessage[]): Said[] {
  let labelled = 0;
  return messages.toReversed().map((message) => {
    const date = new Date(message.CreateTime.replace(' ', 'T'));
    if (date.getTime() - labelled <= APART_MS) return message;
    labelled = date.getTime();
    return { ...message, time: timeLabel(date) };
  });
}
