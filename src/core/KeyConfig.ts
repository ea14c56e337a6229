/** Where the device keeps what the next login needs. */
export const KeyConfig = {
  LOGIN_TYPE: 'loginType',
  LOGIN_TOKEN: 'LoginToken',
  ACCOUNT: 'userName',
  /** Only ever kept in a protected form. */
  PASSWORD: 'pwd',
  PHONE_NUMBER: 'phonenumber',
  HEAD_IMG: 'headImg',
  NICK_NAME: 'nickName',
  ACCOUNT_ID: 'accountId',
} as const;
