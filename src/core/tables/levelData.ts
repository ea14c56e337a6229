/** The school years for which each island is made. */
export const levelData = [
  '小学1-3年级',
  '小学4-6年级',
  '初中1-2年级',
  '初中2-3年级',
  '高中1-2年级',
  '高中2-3年级',
  '大学',
];
