/*
 * Shows the app's common messages: alerts, questions, tips, loading, maintenance and news. Most go
 * straight through Tool with sample texts, some repeated to see how long ones fit; the others
 * build their dialog and set it up before the popup.
 */
import { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { UpdateDialg } from '../../app/dialogs/UpdateDialg';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';

const HOUR = 3_600_000;
/**
 * Gives the wall time at UTC+8 whatever the zone of the device, since toISOString prints UTC. At
 * 04:00 UTC, inHours(2) adds ten hours and yields 14:00:00; the slice drops the milliseconds and
 * the Z.
 */
const inHours = (hours: number) =>
  new Date(Date.now() + (8 + hours) * HOUR).toISOString().slice(0, 19).replace('T', ' ');

export const samples = {
  alert: () => Tool.alert('你好，小小冒险家！准备好出发了吗？'),
  alertLong: () =>
    Tool.alert('系统出现错误，点击确定将上报错误并重启应用，若该问题反复出现，请联系客服！'.repeat(2)),
  confirm: () =>
    Tool.confirm('继续答题会重置之前的答案，是否重置？', null, null, null, null, null, true, true, true),
  confirmWarn() {
    const dialog = new ConfirmDialog('注销后，单词、精灵和金币都会消失，而且找不回来。确定要注销吗？');
    dialog.setType('申请注销', 'warn');
    dialog.popup();
  },
  tip: () => Tool.tip('金币不足，快去闯关赚金币吧！'),
  tipLong: () => Tool.tip('这一关的单词你已经全部学会啦，'.repeat(5)),
  smallLoading() {
    Tool.showLoading();
    // 9 of 20 files is the 0.45 passed below; keep the two in step.
    const info = { total: 20, loaded: 9, totalSize: 4e6, loadedSize: 2e6, downloadSpeed: 1.3e6 };
    Tool.updateLoadingProgress(0.45, 'worldMap.atlas', info);
  },
  maintenance() {
    // Starts an hour ago and ends in two, so the present moment lies inside the plan whenever the
    // sample runs.
    const plan = {
      start_time: inHours(-1),
      end_time: inHours(2),
      content: '词屿正在给每一座小岛换上新衣服，精灵们也要洗个澡。请过一会儿再来玩！',
    };
    GameData.CheckInData = { maintenance_info: { now: plan } };
    Tool.showMaintenance();
  },
  news: () => new UpdateDialg(1, { Content: 'img/functionShow/世界地图.png' }).popup(),
  newsText: () => new UpdateDialg(2, '新的岛屿开放了，快带上你的精灵去看看。\n'.repeat(30)).popup(),
  privacy: () => Tool.showPrivacyPage(),
};
