/**
 * Turns web socket close codes into readable reasons.
 */
const REASONS: Record<number, string> = {
  1000: '正常关闭',
  1001: '终端离开',
  1002: '协议错误',
  1003: '数据类型错误',
  1005: '未提供关闭码',
  1006: '异常关闭',
  1007: '数据格式不一致',
  1008: '消息违规',
  1009: '消息太大',
  1010: '客户端终止',
  1011: '服务器终止',
  1015: 'TLS握手失败',
};

/**
 * No code, or 0, gives "未知原因"; an unlisted 4000 gives "关闭码：4000".
 */
export const closeReason = (code?: number) => (code ? (REASONS[code] ?? `关闭码：${code}`) : '未知原因');
