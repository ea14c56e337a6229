import type { Slip } from '../../content/slips';

/** What is told of a slip, in English alone. */
export const inEnglish = ({ name, fault }: Slip) => [name, fault[1]].filter(Boolean).join(': ');
