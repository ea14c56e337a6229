import { findWord, practisedWord, wordChunks } from '../../content/words/records';
import { ReviewFlag } from '../../src/net/protocol/answerFlag';
import { today } from '../player/limits';
import { calendarOf, dueBy, reviewWord } from '../player/reviewPlan';
import { DAY_MS, dayOf } from '../rules/day';
import type { Handlers } from '../socket/handlers';

const ADVENTURE = 0;

const tell = (words: { word: string; due: string }[]) =>
  words.flatMap(({ word, due }) => {
    const known = findWord(word);
    return known ? [{ ...practisedWord(known), NextTime: due }] : [];
  });

/** The review plan: words come back after growing pauses. */
export const review = {
  'Memo.Nums'(session) {
    const counts = new Map<string, { NextTime: string; Source: number; Num: number }>();
    for (const { day, column } of calendarOf(session)) {
      const key = `${day} ${column}`;
      const count = counts.get(key) ?? { NextTime: day, Source: column, Num: 0 };
      counts.set(key, { ...count, Num: count.Num + 1 });
    }
    const days = [...counts.values()].sort((a, b) => (a.NextTime < b.NextTime ? -1 : 1));
    return { Data: days, CurrentDay: dayOf(session.now()) };
  },

  'Memo.Words': (session, { ReportDate, Source }) => ({
    Data: tell(
      calendarOf(session).filter(({ day, column }) => day === ReportDate && String(column) === Source),
    ),
  }),

  'Memo.GetMemoPlanCompress'(session, { SourceType, Tomorrow }) {
    const day = dayOf(session.now() + (Tomorrow ? DAY_MS : 0));
    return { Data: tell(dueBy(session, day, SourceType !== ADVENTURE)) };
  },

  'Memo.TodayProgress'(session) {
    const { reviewed, reviewedInBooks = 0 } = today(session);
    const due = (ofBooks: boolean) => dueBy(session, dayOf(session.now()), ofBooks).length;
    return {
      Data: {
        ClassificationStudy: reviewedInBooks,
        ClassificationNeed: due(true),
        GameStudy: reviewed,
        GameNeed: due(false),
      },
    };
  },

  'Memo.WordGroupCompress': (_session, { Words }) => ({
    Data: [...new Set(Words)].flatMap((word) => findWord(word) ?? []).map(wordChunks),
  }),

  'Memo.Submit'(session, { Word, Flag }) {
    reviewWord(session, Word, Flag === ReviewFlag.Right);
    return {};
  },
} satisfies Handlers;
