const NAME = /^[\x21-\x7e]{4,32}$/;
const PASSWORD = /^[\x21-\x7e]{3,32}$/;
const PHONE = /^1[3-9]\d{9}$/;

/** What is wrong with a new account; nothing when it can be opened. */
export function faultOf(name: string, password: string) {
  if (!NAME.test(name) || Number.isFinite(Number(name))) return '必须是4-32位以上字母或字母+数字组合';
  if (!PASSWORD.test(password)) return '密码应该设为3-32个字符';
}

export const isPhone = (text: string) => PHONE.test(text);
