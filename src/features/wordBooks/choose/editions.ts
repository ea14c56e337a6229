import { titleOf } from '../../../core/rules/bookNames';
import type { BookTypeRecord } from '../../../net/protocol/bookRecords';

type Named = { Name: string };

/** Some servers also list books that are out of use, or new ones to be pointed out. */
const EDITIONS = {
  /** Editions that are never offered. */
  hidden: [
    ...['考博', 'MBA', '高级', '高中', '中考核心词汇（分类）', '新概念青少版', 'PET新东方版', '牛津六三版'],
    ...['牛津上海六三版', '北师大版三起', '外研-三起(新版)', '仁爱版(新版样书)'],
  ],
  /** Editions that are not offered in kinds of this name. */
  hiddenIn: { 中阶段: ['沪教版(新版)', '沪教版(2024版)'], 高阶段: ['人教版'] } as Record<string, string[]>,
  /** Editions that are marked as new, with all their books. */
  new: [
    ...['蝶变高考词汇', '星火高考词汇', '雅思词汇新东方版', '分级启蒙英语', '分类词汇书', '朗文新思维LWTE'],
    ...['北师大活动英语课程', 'KET核心词新东方版', 'PET核心词新东方版'],
  ],
  /** Editions that are marked as new, but not in the kind 高阶段. */
  renewed: [
    ...['人教PEP版', '译林版-三起', '外研版-三起', '外研Join版', '新交际英语', '冀教版-三起', '闽教版'],
    ...[
      '教科版',
      '鲁科五四版',
      '北师大版-三起',
      '科普版',
      '人教版',
      '译林版',
      '外研版',
      '北京版',
      '北师大版',
    ],
    ...['沪教牛津版', '沪教牛津版-三起', '冀教版', '辽师大版', '鲁教五四版', '牛津上海五四版', '清华版'],
    ...['人教精通版', '仁爱版', '湘鲁版', '粤教粤人版', '湘少版', '川教版', '接力版', '人教大同版'],
    ...['陕旅版', '外研版新起航', '教科五四版', '沪外教版'],
  ],
  /** Renewed editions that are marked in every kind. */
  renewedEverywhere: ['重庆大学版'],
};

/** The label of this edition goes on with the name of its editor. */
const WITH_EDITOR = /^外研社版[(（]/;
const TRIAL = '测试书';
const NEW_PRINT = '(2025版)';
const HIDDEN_TYPES = ['基础', '专业', '教辅', '考级'];

export const shownTypes = (types: readonly BookTypeRecord[]) =>
  types.filter(({ Name }) => !HIDDEN_TYPES.includes(Name));

/** Whether books of this edition are offered in this kind. */
export const isOffered = (name: string, type: Named) =>
  !name.includes(TRIAL) &&
  ![...EDITIONS.hidden, ...(EDITIONS.hiddenIn[type.Name] ?? [])].includes(titleOf(name));

/** Of an edition and its newer version only the newer one is offered. */
export function shownEditions(editions: readonly Named[], type: Named) {
  const renewed = new Set(editions.flatMap(({ Name }) => (Name.includes('|') ? titleOf(Name) : [])));
  return editions.filter(({ Name }) => isOffered(Name, type) && !renewed.has(Name));
}

export const shownGrades = <Grade extends Named>(grades: readonly Grade[], edition: string) =>
  grades.filter(({ Name }) => edition !== '人教版|2.0' || Name !== '九全');

export function isNewEdition(name: string, type: Named) {
  const title = titleOf(name);
  if ([...EDITIONS.new, ...EDITIONS.renewedEverywhere].includes(title)) return true;
  return type.Name !== '高阶段' && (EDITIONS.renewed.includes(title) || WITH_EDITOR.test(title));
}

export const isNewBook = (name: string, grade: string) =>
  grade.includes(NEW_PRINT) || EDITIONS.new.includes(titleOf(name));
