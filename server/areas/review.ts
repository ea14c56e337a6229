/*
 * Shows the calendar of words to be reviewed and takes in the answers. One entry counts the words
 * by day and column, another lists those of a chosen day and column, and both start from
 * calendarOf. An answer goes to reviewWord.
 */
import { findWord } from '../../content/words/findWord';
import { practisedWord } from '../../content/words/records';
import { ReviewFlag } from '../../src/net/protocol/answerFlag';
import { calendarOf, reviewWord } from '../player/reviewPlan';
import { dayOf } from '../rules/day';
import type { Answers } from '../socket/handlers';

export const tellDue = (words: { word: string; due: string }[]) =>
  words.flatMap(({ word, due }) => {
    // Words that can't be found are left out, so the result may be shorter than the input.
    const known = findWord(word);
    return known ? [{ ...practisedWord(known), NextTime: due }] : [];
  });

/** The review plan: words come back after growing pauses. */
export const review = {
  'Memo.Nums'(session) {
    const counts = new Map<string, { NextTime: string; Source: number; Num: number }>();
    for (const { day, column } of calendarOf(session)) {
      const key = `${day} ${column}`;
      // Three words of the same day and column share one entry, which ends with Num 3.
      const count = counts.get(key) ?? { NextTime: day, Source: column, Num: 0 };
      count.Num++;
      counts.set(key, count);
    }
    // Days are compared as text, which puts earlier dates first as long as dayOf writes year,
    // month and day in that order.
    const days = [...counts.values()].sort((a, b) => (a.NextTime < b.NextTime ? -1 : 1));
    return { Data: days, CurrentDay: dayOf(session.now()) };
  },

  'Memo.Words': (session, { ReportDate, Source }) => ({
    Data: tellDue(
      calendarOf(session).filter(({ day, column }) => day === ReportDate && String(column) === Source),
    ),
  }),

  'Memo.Submit'(session, { Word, Flag }) {
    // Any flag other than Right counts as a wrong answer.
    reviewWord(session, Word, Flag === ReviewFlag.Right);
    return {};
  },
} satisfies Answers<'review'>;
