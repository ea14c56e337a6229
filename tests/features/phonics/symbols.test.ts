import { afterEach, beforeEach, expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { chartSymbols } from '../../../src/core/tables/symbolChart';
import { screens } from '../../../src/engine/stack';
import type { SymbolDialog } from '../../../src/features/phonics/symbols/SymbolDialog';
import { SymbolsCourseView } from '../../../src/features/phonics/symbols/SymbolsCourseView';
import type { ButtonRunTime } from '../../../src/kit/runTime/ButtonRunTime';
import { ears } from '../../../src/widgets/speaking/ears';
import { openLine } from '../../service/line';
import { hearSounds, png, step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { newVisit } from '../../support/microphone';
import { insideApp, insideBrowser } from '../../support/phoneApp';
import { tap } from '../../support/player';

useFiles(() => png(60, 60));

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  hearSounds();
  Object.assign(GameData, { MEMBER_TOKEN: 'me', userInfoModule: {}, StaminaRecovery: {} });
});
// GameData is shared by the tests, so the engine flag and the pretended phone app are taken back
// here, or they would reach into the next test.
afterEach(() => {
  newVisit();
  insideBrowser();
  GameData.withEngine = false;
  return leaveGame(line);
});

it('is green where the player is good, and hears symbols by the name that the phone app knows', async () => {
  const app = insideApp('android');
  GameData.withEngine = true;
  const view = new SymbolsCourseView();
  view.show();
  const symbol = (Id: number, text: string, Score?: number | string) => ({
    Id,
    Symbol: text,
    Score,
    VideoUrl: '',
  });
  // The last one is a pair, which the chart doesn't show.
  const List = [
    symbol(1, 'Λ', 80),
    symbol(46, '∫', '61'),
    symbol(47, 't∫', 59.6),
    // Said, but not well enough to be green.
    symbol(7, 'æ', 60),
    symbol(48, 'tr', 80),
  ];
  // Of these scores 80 and the string '61' make a key green, while 59.6 and exactly 60 do not.
  // Symbol 48 has 80 too, but without a key it can't appear among the green names.
  line.answer({ Data: { FRate: 10, YRate: 25, List } });
  await step();
  const keys = () => view.chartBox.children as ButtonRunTime[];
  // A key counts as green by the end of its skin's path; the empty array makes flatMap drop the
  // others.
  const green = () => keys().flatMap(({ skin, name }) => (skin.endsWith('/mastered.png') ? name : []));
  const next = () => keys().find(isCalled)?.name;
  expect([green(), view.yRateTxt.text, view.fRateTxt.text]).toEqual([['1', '46'], '元音：25%', '辅音：10%']);
  expect(next()).toBe('2');

  const key = view.chartBox.child('47');
  if (key) tap(key);
  await step(500);
  const dialog = screens.find('SymbolDialog') as SymbolDialog;
  // The score is rounded for the dialog, so 59.6 reads 60 here although its key isn't green. The
  // integral sign in the server's symbol is written as ʃ.
  expect([dialog.titleTxt.text, dialog.scoreTxt.text]).toEqual(['[ tʃ ]', '60']);
  tap(dialog.startRecord);
  await step(3100);
  // The app hands over the judgement and the name of its recording; the judgement goes on to the
  // server as AudioData.
  app.say('getResult', { found: 1 }, 'new.wav');
  await step();
  expect(app.calls).toContainEqual(['jsCallRecord', true, 'ch', true]);
  expect(line.sent().at(-1)).toMatchObject({ Id: 47, MemberToken: 'me', AudioData: { found: 1 } });
  line.answer({ FRate: 14, YRate: 25, Phone: { SuggestedScore: 61, AudioUrl: '' } });
  await step();
  // The new rate is shown at once, but key 47 turns green only after the dialog has closed.
  expect([green(), view.fRateTxt.text]).toEqual([['1', '46'], '辅音：14%']);
  tap(dialog.playSoundBtn);
  // The answer brought an empty AudioUrl, and the button plays the recording named by the app.
  expect(app.calls.at(-1)).toEqual(['jsCallPlay', 'new.wav']);
  dialog.close();
  await step(500);
  expect(green()).toEqual(['1', '46', '47']);
});

it('leads a player who is not heard from symbol to symbol, and back after the last', async () => {
  ears.isOpen = false;
  const view = new SymbolsCourseView();
  view.show();
  // All symbols but the first two have a score already, which leaves a way of two stops.
  const said = chartSymbols
    .slice(2)
    .map(({ id, text }) => ({ Id: id, Symbol: text, Score: 80, VideoUrl: '' }));
  const open = chartSymbols.slice(0, 2).map(({ id, text }) => ({ Id: id, Symbol: text, VideoUrl: '' }));
  line.answer({ Data: { FRate: 0, YRate: 0, List: [...open, ...said] } });
  await step();
  // The close button stands in the same list as the keys, so the end of the way shows up as the
  // only thing called.
  const called = () => [...view.chartBox.children, view.closeBtn].filter(isCalled);
  const way = [];
  for (const _ of open) {
    const [key] = called();
    way.push(key.name);
    tap(key);
    await step(500);
    const dialog = screens.find('SymbolDialog') as SymbolDialog;
    expect(isCalled(dialog.closeBtn)).toBe(true);
    dialog.close();
    await step(500);
  }
  expect([way, called()]).toEqual([open.map(({ Id }) => `${Id}`), [view.closeBtn]]);
});
