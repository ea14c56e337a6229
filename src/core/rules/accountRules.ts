/** What a player may call an account and its password, and which phone numbers there are. */

const PHONE = /^1(?:3\d|4[014-9]|5[0-35-9]|6[2567]|7[0-8]|8\d|9[0-35-9])\d{8}$/;
const CHINESE = /[\u4e00-\u9fa5]/;
/** What every keyboard has, without the blank. */
const PLAIN = /^[\x21-\x7e]*$/;
/** Letters, digits and the blank as Chinese keyboards write them. */
const FULL_WIDTH = /[\uff01-\uff5e\u3000]/;

const containsChinese = (text: string) => CHINESE.test(text);
const containsFullWidthChar = (text: string) => FULL_WIDTH.test(text);

const isLong = (text: string, least: number, most: number) => text.length >= least && text.length <= most;
const isNumber = (text: string) => !Number.isNaN(Number(text));

/** The refusal of a wrong password. After any other refusal, the password may still be right. */
export const WRONG_LOGIN = '账号或密码错误';

/** Each rule tells what is wrong, or nothing. */
export function phoneFault(phone: string) {
  if (!phone) return '手机号不能为空';
  if (!PHONE.test(phone)) return '请输入正确的手机号码';
}

export function accountFault(name: string) {
  if (containsFullWidthChar(name)) return '不支持全角字符，请检查输入法设置';
  if (!PLAIN.test(name) || !isLong(name, 4, 32) || isNumber(name))
    return '必须是4-32位以上字母或字母+数字组合';
}

export function passwordFault(password: string) {
  if (!PLAIN.test(password)) return '不支持空格、中文及全角字符，请检查输入内容';
  if (!isLong(password, 3, 32)) return '密码应该设为3-32个字符';
}

/** A password that takes the place of another may hold blanks, and is shorter. */
export function newPasswordFault(password: string) {
  if (containsChinese(password)) return '密码不能包含中文';
  if (!isLong(password, 3, 20)) return '密码必须为3-20位';
}

/** Keys in their order, and what many love: everybody guesses these first, or three signs and more of them. */
const EASY =
  `01234567890 abcdefghijklmnopqrstuvwxyz qwertyuiop asdfghjkl zxcvbnm 147258369 1qaz2wsx3edc 1q2w3e4r5t
  112233445566 123123123 5201314 woaini iloveyou password`
    .split(/\s+/)
    .flatMap((line) => [line, [...line].reverse().join('')]);

/** Nor is it safe to write one sign over and over, the account's own name, or two of all these, as in "abc123". */
export function easyFault(password: string, name = '') {
  const text = password.toLowerCase();
  const isEasy = (part: string) =>
    new Set(part).size < 2 ||
    part === name.toLowerCase() ||
    (part.length > 2 && EASY.some((line) => line.includes(part)));
  if (Array.from(text).some((_, i) => isEasy(text.slice(0, i)) && isEasy(text.slice(i))))
    return '这个密码太好猜啦，换一个别人猜不到的吧！';
}

/** Six digits that nobody can foresee or guess. */
export function newPassword(): string {
  const [number] = crypto.getRandomValues(new Uint32Array(1));
  const password = `${number % 1_000_000}`.padStart(6, '0');
  return easyFault(password) ? newPassword() : password;
}

export function repeatFault(password: string, again: string) {
  if (password !== again) return '两次输入的密码不一致';
}
