/** The grades of the carts, the lowest first: their columns in PlayerLevelConfig, and how they look. */
export const CART_GRADES = [
  { column: 'primary', word: '初级', color: '#FFDA8B', sprite: 'cjjl' },
  { column: 'middle', word: '中级', color: '#00FFA2', sprite: 'zjjl' },
  { column: 'senior', word: '高级', color: '#00CCFF', sprite: 'gjjl' },
  { column: 'top', word: '顶级', color: '#F330FF', sprite: 'djjl' },
  { column: 'super', word: '至尊', color: '#FFA200', sprite: 'zzjl' },
] as const;
export const gradeOf = (defend: number) => CART_GRADES[defend - 1]!;
