/** Wings -> the prefix of their animations in the skeleton of all wings. */
export const WingIdToAni: Record<number, string> = {
  4000: '07',
  4001: '10',
  4002: '01',
  4003: '09',
  4004: '06',
  4005: '05',
  4006: '11',
  4007: '04',
  4008: '08',
  4009: '02',
  4011: '03',
  4012: '12',
};
