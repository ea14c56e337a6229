import { Tool } from '../../app/Tool';
import { buildSettings } from '../../core/buildSettings';
import { GameData } from '../../core/GameData';
import { page } from '../../engine/page';
import type { LoginViewUI } from './LoginViewUI';

/** What a web page offers besides the login. Inside the phone app there is none of it. */
export function showSiteLinks(view: LoginViewUI) {
  const { homePage, downloadBox, andriodBtn, appleBtn, appleCode, beianTxt, hotVersion } = view;
  const onWeb = !Tool.hasNativeShell();
  const { androidApp, appleAppCode, siteOwner, siteRegister } = buildSettings;
  const { channelId, appVersion, hotfix_version } = GameData;
  hotVersion.text = (onWeb ? [channelId, hotfix_version] : [channelId, appVersion, hotfix_version]).join('_');

  homePage.visible = onWeb;
  downloadBox.visible = onWeb && !!(androidApp || appleAppCode);
  andriodBtn.visible = !!androidApp;
  appleBtn.visible = !!appleAppCode;
  // Without a text it would still take a tap, and lead out of the game.
  beianTxt.visible = onWeb && !!siteOwner;
  beianTxt.text = siteOwner;
  if (!onWeb) return;
  homePage.on('click', () => page.goTo(buildSettings.homePage), view);
  beianTxt.on('click', () => page.goTo(siteRegister), view);
  andriodBtn.on('click', () => page.goTo(androidApp), view);
  appleBtn.on('click', toggleAppleCode, view);

  function toggleAppleCode() {
    appleCode.skin = appleAppCode;
    appleCode.visible = !appleCode.visible;
  }
}
