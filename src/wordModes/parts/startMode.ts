import type { WordSource } from '../../core/rules/wordPlay/sources';
import type { WordMode } from '../../core/wordMode';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';

/** Asks who has opened the unit, its island or its book, to go on with another mode. */
export function startMode(source: WordSource, mode: WordMode) {
  if (source.kind === 'unit') TestDis.Emit('StartMode', { mode, MicroId: source.unit });
  // Whole levels are played from an island too; it goes on with the unit that is chosen there.
  if (source.kind === 'level') TestDis.Emit('StartMode', { mode });
  if (source.kind !== 'textbook') return;
  const { TypeName, BookName, Grade, Unit } = source.unitData;
  PbServiceManager.mywordService.unitStatus(TypeName, BookName, Grade, Unit, mode);
}
