import { Tool } from '../../util/Tool';

export const samples = {
  alert: () => Tool.alert('你好，小小冒险家！准备好出发了吗？'),
  confirm: () =>
    Tool.confirm('继续答题会重置之前的答案，是否重置？', null, null, null, null, null, true, true, true),
  tip: () => Tool.tip('金币不足，快去闯关赚金币吧！'),
  smallLoading() {
    Tool.showLoading();
    const info = { total: 20, loaded: 9, totalSize: 4e6, loadedSize: 2e6, downloadSpeed: 1.3e6 };
    Tool.updateLoadingProgress(0.45, 'worldMap.atlas', info);
  },
};
