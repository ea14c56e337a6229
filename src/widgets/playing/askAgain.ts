import { Tool } from '../../app/Tool';

/** The report of a finished game was refused. */
export function askAgain(again: () => void, screen: { close(): void }) {
  Tool.confirm(
    ['unsent', '成绩没有送到，再试一次吗？'],
    again,
    null,
    () => screen.close(),
    '不用了',
    '再试一次',
  );
}
