/** How many words each stage of school asks for, and how high its bar in the chart is. */
export const wordQuantityDataModule = [
  { id: 1, num: 180, grade: '三年级', width: 36 },
  { id: 2, num: 350, grade: '四年级', width: 72 },
  { id: 3, num: 550, grade: '五年级', width: 108 },
  { id: 4, num: 700, grade: '六年级', width: 144 },
  { id: 5, num: 800, grade: '小升初', width: 180 },
  { id: 6, num: 1900, grade: '中考', width: 216 },
  { id: 7, num: 4000, grade: '高考', width: 255 },
];
