import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { wallClock } from '../../../engine/time/clock';
import { PbHttp } from '../../../net/PbHttp';

const POLLS = 120;

/** Counts starts and logins. Only Android has the id that they are counted by. */
export function reportUse(act_key: 'ciyu_start' | 'before_login') {
  const { environment, UmId: uid, IS_DEBUG, STANDBY_URL, channelId, appVersion: versions } = GameData;
  if (environment !== 'android' || !uid) return;
  const folder = IS_DEBUG ? 'rc_act_record' : 'act_record';
  const use = { uid, channel_id: Number(channelId), act_key, versions };
  PbHttp.request(`${STANDBY_URL}/${folder}/user_act`, 'post', JSON.stringify(use));
}

/** Reports the start as soon as the id is known; asks for it every second, for two minutes at most. */
export class StartReport {
  private polls = 0;

  constructor() {
    if (GameData.environment !== 'android') return;
    Tool.getUMID();
    wallClock.every(1000, this.poll, this);
  }

  stop() {
    wallClock.cancel(this.poll, this);
  }

  private poll() {
    if (GameData.UmId) reportUse('ciyu_start');
    if (GameData.UmId || ++this.polls > POLLS) this.stop();
    else Tool.getUMID();
  }
}
