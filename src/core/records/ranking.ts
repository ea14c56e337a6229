import { int, received, record, text } from './record';

/** Today's new words of a player. */
export class ReportWordRank extends record({
  realName: text('RealName'),
  wordNum: int('WordNum'),
  groupId: int('GroupId'),
}) {}

const row = {
  realName: text('RealName'),
  wordNum: int('WordNum'),
  zoneId: int('ZoneId'),
  className: text('ClassName'),
  teacherName: text('TeacherName'),
  headPortrait: text('HeadPortrait'),
};

export class ReportWordGradeRank extends record(row) {}

export class ReportWordZoneRank extends record({
  ...row,
  /** The server writes the name of this field with a slip. */
  roleId: received<number | undefined>('RollId'),
}) {}
