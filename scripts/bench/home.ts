import type { Browser } from 'playwright-core';
import { serveBuilt } from './site';

const RUNS = 5;

/** From the moment that the login is asked for, in seconds. */
const READ = `(() => {
  const [login] = performance.getEntriesByType('resource').filter(({ name }) => name.includes('tokenlogin'));
  const [home] = performance.getEntriesByName('ciyu:home');
  return (home.startTime - login.startTime) / 1000;
})()`;

/** Who logs in by hand needs longer than this. */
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
      times.push((await page.evaluate(READ)) as number);
      await context.close();
    }
  } finally {
    await site.close();
  }
  return times.sort((a, b) => a - b)[RUNS >> 1];
}
