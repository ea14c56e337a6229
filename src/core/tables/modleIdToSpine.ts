/** The skeleton of each role in its first clothes. */
export const modleIdToSpine = { 101: 'RWQB03', 102: 'RWQB01', 103: 'RWQB02' } as const;
