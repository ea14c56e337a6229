import type { Browser } from 'playwright-core';
import { loadBare } from './bare';
import { serveBuilt } from './site';

const RUNS = 5;

/** From the moment that the login is asked for, in milliseconds, and what was loaded on the way. */
const READ = `(() => {
  const files = performance.getEntriesByType('resource');
  const [login] = files.filter(({ name }) => name.includes('tokenlogin'));
  const [home] = performance.getEntriesByName('ciyu:home');
  const onTheWay = files.filter(({ startTime }) => startTime > login.startTime && startTime < home.startTime);
  return { time: home.startTime - login.startTime, files: onTheWay.map(({ name }) => name) };
})()`;

/** A player who logs in by hand needs longer than this. */
const TYPING = 3000;

/** The page thinks that it runs in the phone app, which logs in by the token of the last time. */
const asInTheApp = (token: string) => `
  localStorage.setItem('LoginToken', ${JSON.stringify(token)});
  const answers = { withEngine: () => checkWithEngine('0', '3.9.9', '401') };
  const bridge = { call: (method) => answers[method] && setTimeout(answers[method], ${TYPING}) };
  window.nativeShell = { os: 'android', createBridge: () => bridge, exit() {} };
`;

/** A player who was here before comes back to the built game, whose files the browser has never seen. */
export async function measureWayHome(browser: Browser) {
  const site = await serveBuilt();
  const times: number[] = [];
  const ratios: number[] = [];
  try {
    const body = JSON.stringify({ AccountName: 'demo', LoginPwd: '123456', SysType: 0, channel_id: 401 });
    for (let run = 0; run < RUNS; run++) {
      const answer = await fetch(`${site.address}/ope/api/account_login`, { method: 'POST', body });
      const { LoginToken } = (await answer.json()) as { LoginToken: string };
      const context = await browser.newContext({ viewport: { width: 1300, height: 700 } });
      await context.addInitScript(asInTheApp(LoginToken));
      const page = await context.newPage();
      await page.goto(site.address);
      await page.waitForFunction(`performance.getEntriesByName('ciyu:home').length`);
      const { time, files } = (await page.evaluate(READ)) as { time: number; files: string[] };
      await context.close();
      times.push(time);
      ratios.push(time / (await loadBare(browser, site.address, files)));
    }
  } finally {
    await site.close();
  }
  const median = (values: number[]) => values.sort((a, b) => a - b)[RUNS >> 1];
  return { ratio: median(ratios), seconds: median(times) / 1000 };
}
