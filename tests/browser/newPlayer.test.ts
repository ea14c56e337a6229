import { afterAll, expect, test } from 'vitest';
import { newPage } from './newPage';
import { click, follow, knowScreens, openGame, tap, turnPage } from './player';

const { address, browser, page, complaints, close } = await openGame();
afterAll(close);

test('a new player registers with one tap and sees the story begin', async () => {
  await page.goto(address);
  await knowScreens(page);
  await click(page, 'LoginView', 'registerBtn');
  await click(page, 'QuickRegisterDialog', 'registerBtn');
  await click(page, 'QuickRegisterDialog', 'loginBtn');
  await page.waitForFunction(() => screens.find('NewStoryView'));
  expect(await page.evaluate(() => screens.find('LoginView'))).toBeUndefined();
  expect(complaints).toEqual([]);
});

test('the player skips the story, takes a role with its pet, and comes home', async () => {
  await click(page, 'NewStoryView', 'backBtn');
  await page.waitForFunction(() => screens.find('RoleView'));
  // The role at the right; it comes to the front.
  await page.mouse.click(1000, 400);
  await page.waitForFunction(() => screens.find('RoleView')?.role101.x === 644);
  await click(page, 'RoleView', 'okBtn');
  await click(page, 'RoleQuestion', 'okBtn');
  await click(page, 'RoleView', 'sureBtn');
  await page.waitForFunction(() => !screens.find('RoleView'));
  await click(page, 'NewStoryView', 'backBtn');
  await page.waitForFunction(() => screens.find('MainView') && !screens.find('NewStoryView'));
  expect(complaints).toEqual([]);
});

/** The first words bring level 3, the next ones level 5: the egg cracks, then it hatches. */
async function celebrate() {
  await click(page, 'EggHatchDialog', 'sureBtn');
  await click(page, 'LevelUpDialog', 'closeBtn');
}

test('the guide leads through the first words to their rewards, and home; then the next words are open', async () => {
  await follow(page, '今后我将与您并肩作战');
  await follow(page, '请带领我战胜单词怪物');
  await follow(page, '这里可以切换到教材单词');
  await follow(page, '从这里开启你的单词大冒险');
  await follow(page, '打败它就可以获得奖励');
  await follow(page, '第一步先熟悉单词的发音');

  await turnPage(page);
  await follow(page, '点击查看更多单词详情');
  for (let word = 2; word <= 4; word++) await turnPage(page);
  await celebrate();
  await follow(page, '解锁了词译模式');

  for (let word = 1; word <= 4; word++) {
    const pointed = await page.waitForFunction(() => {
      const { isOpen, guideFinger } = screens.find('ListenAndPick') ?? {};
      return isOpen && guideFinger?.visible && guideFinger.toStage(0, 0);
    });
    await tap(page, (await pointed.jsonValue()) as { x: number; y: number });
    await page.waitForFunction(() => !screens.find('ListenAndPick')?.isOpen);
  }
  await page.waitForFunction(() => screens.find('MywordResult')?.winBox.visible);
  await celebrate();
  await follow(page, '获得了好多奖励');
  await page.waitForFunction(() => !screens.find('WorldIsland') && !screens.find('ListenAndPick'));
  await page.waitForFunction(() => Number(screens.find('MainView')?.coinLabel.text) > 500);

  await follow(page, '我会变得更强大');
  await follow(page, '继续学习能够获得材料');
  await follow(page, '继续挑战和你的精灵一起成长');
  await click(page, 'ResetAccountDialog', 'okBtn');
  await page.waitForFunction(() => !screens.find('ResetAccountDialog'));
  await click(page, 'StudyEntryDialog', 'guideBg');
  await click(page, 'StudyEntryDialog', 'dmxBtn');
  await click(page, 'WorldIsland', 'chain.viewList.0.tiles.1');
  await click(page, 'WorldIsland', 'chosen.panel.meanList.shownCells.0');
  await page.waitForFunction(() => screens.find('WordStudyModeDialog'));
  expect(complaints).toEqual([]);
});

test('the password is there the next time, and nowhere in clear', async () => {
  const account = await page.evaluate(() => localStorage.getItem('userName'));
  await page.reload();
  await knowScreens(page);
  await page.waitForFunction(() => screens.find('LoginView')?.pwd.text);
  const { name, password } = await page.evaluate(() => ({
    name: screens.find('LoginView')?.userName.text,
    password: screens.find('LoginView')?.pwd.text ?? '',
  }));
  expect([name, password]).toEqual([account, expect.stringMatching(/^\d{6}$/)]);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(password);
});

test('the keyboard of a phone covers no field that is typed in', async () => {
  const phone = await newPage(browser, {
    viewport: { width: 800, height: 360 },
    hasTouch: true,
    isMobile: true,
  });
  await phone.goto(`${address}/?screen=login`);
  await knowScreens(phone);
  await click(phone, 'LoginView', 'hadAccount');
  await click(phone, 'LoginView', 'pwd');
  await phone.setViewportSize({ width: 800, height: 150 });
  await phone.waitForFunction(() => {
    const field = document.querySelector('input')?.getBoundingClientRect();
    return field && field.height > 25 && field.top > 0 && field.bottom < innerHeight;
  });
  await phone.close();
});
