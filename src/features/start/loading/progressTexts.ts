import { random } from '../../../engine/random';

/** What is told about the load of the start. */
export interface FilesInfo {
  total: number;
  loaded: number;
  /** Bytes a second. */
  downloadSpeed: number;
}

/** Small speeds tremble a little, so that a slow load is seen to go on. */
function formatSpeed(bytes: number) {
  if (!(bytes >= 0)) return '0 B/s';
  const shown = bytes < 50 * 1024 ? bytes * (0.98 + 0.04 * random()) : bytes;
  if (shown < 1024) return `${Math.round(shown)} B/s`;
  if (shown < 10 * 1024) return `${(shown / 1024).toFixed(1)} KB/s`;
  if (shown < 1024 * 1024) return `${Math.round(shown / 1024)} KB/s`;
  return `${(shown / 1024 / 1024).toFixed(1)} MB/s`;
}

const percent = (part: number) => `${Math.round(100 * part)}%`;

/** What players read. Names of files and speeds are for reports alone. */
export const sailingText = (part: number) => `小船正开往词屿… ${percent(part)}`;

export function filesText(name: string, { total, loaded, downloadSpeed }: FilesInfo) {
  const count = total > 0 && ` 文件数量：${loaded}/${total}`;
  const speed = downloadSpeed > 0 && ` 下载速度：${formatSpeed(downloadSpeed)}`;
  return `正在加载：${name || '资源...'}${count || ''}${speed || ''}`;
}

export const slowLoadText = (part: number, files: string, { total, loaded, downloadSpeed }: FilesInfo) =>
  `网络异常，当前进度：Loading...${percent(part)}，${files}，已加载文件：${loaded}/${total}，下载速度：${formatSpeed(downloadSpeed)}`;
