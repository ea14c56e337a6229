/** Ways to log in, as the device remembers the last one under `KeyConfig.LOGIN_TYPE`. */
export const LoginType = {
  /** This one counts also when nothing is remembered. */
  TOKEN: '0',
  ACCOUNT_PASSWORD: '1',
  PHONE_NUMBER: '2',
  WECHAT: '3',
  SMS_CODE: '4',
} as const;
