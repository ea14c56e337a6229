import type { Page } from 'playwright-core';
import { click, follow, tapWhere, turnPage } from './player';

/** From the login to the story. */
export async function register(page: Page) {
  await click(page, 'LoginView', 'registerBtn');
  await click(page, 'QuickRegisterDialog', 'registerBtn');
  await click(page, 'QuickRegisterDialog', 'loginBtn');
  await page.waitForFunction(() => screens.find('NewStoryView'));
}

/** Skips the story, takes a role with its pet, and comes home. */
export async function takeRole(page: Page) {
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
}

/** The first words bring level 3, the next ones level 5: the egg cracks, then it hatches. */
async function celebrate(page: Page) {
  await click(page, 'EggHatchDialog', 'sureBtn');
  await click(page, 'LevelUpDialog', 'closeBtn');
}

/** Taps on the meaning to which the finger points. */
const pickWord = (page: Page) =>
  tapWhere(page, () =>
    page.waitForFunction(() => {
      const { isOpen, guideFinger } = screens.find('ListenAndPick') ?? {};
      // Sooner it might be the second of a double tap.
      const isRead = clock.now() - touchedAt > 400;
      return isRead && isOpen && guideFinger?.visible && guideFinger.toStage(0, 0);
    }),
  );

/** Goes where the guide points, until the first unit is studied and won. `meanwhile`: what happens at the second word. */
export async function playFirstUnit(page: Page, meanwhile?: () => Promise<unknown>) {
  await follow(page, '今后我将与您并肩作战');
  await follow(page, '请带领我战胜单词怪物');
  await follow(page, '这里可以切换到教材单词');
  await follow(page, '从这里开启你的单词大冒险');
  await follow(page, '打败它就可以获得奖励');
  await follow(page, '第一步先熟悉单词的发音');

  await turnPage(page);
  await meanwhile?.();
  await follow(page, '点击查看更多单词详情');
  for (let word = 2; word <= 4; word++) await turnPage(page);
  await celebrate(page);
  await follow(page, '解锁了词译模式');

  for (let word = 1; word <= 4; word++) {
    await pickWord(page);
    await page.waitForFunction(() => !screens.find('ListenAndPick')?.isOpen);
  }
  await page.waitForFunction(() => screens.find('MywordResult')?.winBox.visible);
  await celebrate(page);
}
