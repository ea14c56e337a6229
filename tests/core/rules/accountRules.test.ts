/*
 * Runs the checks for phone numbers, account names and passwords on single texts. A rule returns
 * the message to show, or undefined when the text will do, so the rows fix the exact wording and,
 * where a text breaks several rules, which message comes first. `easyFault` also takes the account
 * name, since a password made from it is easy to guess.
 */
import { expect, it } from 'vitest';
import {
  accountFault,
  easyFault,
  newPasswordFault,
  passwordFault,
  phoneFault,
} from '../../../src/core/rules/accountRules';

const NAME = '必须是4-32位以上字母或字母+数字组合';
const SIGNS = '不支持空格、中文及全角字符，请检查输入内容';
const WRONG_PHONE = '请输入正确的手机号码';

// "0x1f" and "1e10" have letters but are refused as names, and both read as numbers in JavaScript.
// The full-width letter gets a message of its own instead of `NAME`. A blank is refused by
// `passwordFault` but accepted by `newPasswordFault`.
it.each([
  [phoneFault, '', '手机号不能为空'],
  [phoneFault, '13800138000', undefined],
  [phoneFault, '14200138000', WRONG_PHONE],
  [phoneFault, '19400138000', WRONG_PHONE],
  [phoneFault, '1380013800', WRONG_PHONE],
  [phoneFault, '138001380001', WRONG_PHONE],
  [accountFault, 'ab12', undefined],
  [accountFault, 'abc', NAME],
  [accountFault, 'a'.repeat(33), NAME],
  [accountFault, '12345', NAME],
  [accountFault, '0x1f', NAME],
  [accountFault, '1e10', NAME],
  [accountFault, '小明abc', NAME],
  [accountFault, 'ab\t12', NAME],
  [accountFault, 'ａ', '不支持全角字符，请检查输入法设置'],
  [passwordFault, 'abc', undefined],
  [passwordFault, 'ab', '密码应该设为3-32个字符'],
  [passwordFault, 'a b c', SIGNS],
  [passwordFault, 'пароль', SIGNS],
  [passwordFault, 'ab\u3000c', SIGNS],
  [newPasswordFault, 'a b', undefined],
  [newPasswordFault, '密', '密码不能包含中文'],
  [newPasswordFault, 'a'.repeat(21), '密码必须为3-20位'],
])('%o of "%s"', (rule, text, fault) => {
  expect(rule(text)).toBe(fault);
});

it('tells passwords that everybody guesses from others', () => {
  // The list runs over two lines, so it is split at any white space. The name counts in either
  // case and doubled.
  const easy =
    `123456 111111 000000 654321 abc123 a123456 123456789a 123123 112233 5201314 520520 woaini1314 qq123456
    1qaz2wsx qwerty Password1 iloveyou 147258369 abc anna ANNA123 annaanna`.split(/\s+/);
  // These must pass, though some come close: "anna2016" holds the name and "20160501" looks like a
  // date.
  const others = '482913 204517 20160501 dog tiger7 anna2016 pandas mimi88 1a2b3c'.split(' ');
  expect(easy.filter((password) => !easyFault(password, 'Anna'))).toEqual([]);
  expect(others.filter((password) => easyFault(password, 'Anna'))).toEqual([]);
});
