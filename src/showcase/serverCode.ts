import { GameData } from '../core/GameData';

/** A code to scan, as the standby server makes one for each player: a picture in base64. */
export async function serverCode(): Promise<string> {
  const body = JSON.stringify({ url: GameData.BASE_URL, inviter_id: GameData.userInfoModule.accountId });
  const code = await fetch(`${GameData.BASE_URL}/qrcode/invite_register`, { method: 'POST', body });
  return (await code.json()).data;
}
