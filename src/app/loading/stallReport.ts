/** What the loading overlay knows when a load hangs. */
export interface Stall {
  currentFile: string;
  /**
   * 0 means that no details are known: files, sizes, speed and percentage are then left out of the
   * text.
   */
  totalFiles: number;
  loadedFiles: number;
  totalFilesSize: number;
  loadedFilesSize: number;
  downloadSpeed: number;
  /** 0 to 1. */
  progress: number;
  showTimeMs: number;
  /**
   * While this is false, `updateDelayMs` isn't printed, so its -1 stays out of the text.
   */
  hasReceivedUpdate: boolean;
  /** From showing the overlay to the first progress; -1 without any. */
  updateDelayMs: number;
}

export const UNKNOWN_FILE = '未知文件';

/** "1.5 MB/s" */
export function formatSpeed(bytes: number) {
  // Written as a negation so that NaN ends here too, as comparisons with it are false.
  if (!(bytes >= 0)) return '0 B/s';
  if (bytes < 1024) return `${bytes.toFixed(1)} B/s`;
  if (bytes < 1024 * 1024) return `${(bytes / 1024).toFixed(1)} KB/s`;
  return `${(bytes / 1024 / 1024).toFixed(1)} MB/s`;
}

/**
 * The 80 seconds are fixed wording; the time really measured comes last, from `showTimeMs`.
 */
export const stallText = (stall: Stall) =>
  `黑色loading页资源加载超过80秒，${fileText(stall)}${progressText(stall)}${timeText(stall)}`;

function fileText({ currentFile, hasReceivedUpdate }: Stall) {
  // An empty name counts like the placeholder.
  if (currentFile && currentFile !== UNKNOWN_FILE) return `当前文件：${currentFile}`;
  return hasReceivedUpdate ? '加载中但未获取到当前文件信息' : '尚未开始加载文件';
}

function progressText(stall: Stall) {
  const { totalFiles, loadedFiles, totalFilesSize, loadedFilesSize, downloadSpeed, progress } = stall;
  if (!totalFiles)
    return stall.hasReceivedUpdate ? '，已开始加载但未收到详细进度信息' : '，未收到任何加载进度信息';
  // A total of 0 makes `size` 0, and a speed of 0 makes `speed` false. The `|| ''` below keeps
  // either from being printed.
  const size = totalFilesSize && `，文件大小：${megabytes(loadedFilesSize)}/${megabytes(totalFilesSize)}`;
  const speed = downloadSpeed > 0 && `，下载速度：${formatSpeed(downloadSpeed)}`;
  // A `progress` of 0.4567 reads "45.67%".
  return `，进度：${(progress * 100).toFixed(2)}%，已加载：${loadedFiles}/${totalFiles}${size || ''}${speed || ''}`;
}

function timeText({ showTimeMs, hasReceivedUpdate, updateDelayMs }: Stall) {
  const delay = hasReceivedUpdate && `，首次进度更新延迟：${seconds(updateDelayMs)}`;
  return `，显示时长：${seconds(showTimeMs)}${delay || ''}`;
}

const megabytes = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(2)}MB`;
const seconds = (ms: number) => `${(ms / 1000).toFixed(1)}秒`;
