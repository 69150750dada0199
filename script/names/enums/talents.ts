type Gains = Partial<Record<'attack' | 'hp' | 'intelligence', number>>;
export interface Talent {
  id: number;
  /** 1 of the sword, 2 of the scroll */
  type: 1 | 2;
  name: string;
  icon: string;
  story: string;
  /** what each level adds to every disciple */
  gains: Gains;
}

/** What a sect can be gifted with, in the order of the ids. */
export const TALENTS: readonly Talent[] = [
  {
    id: 1,
    type: 1,
    name: '剑心通明',
    icon: 'gi:broadsword/red',
    story: '晨起练剑，风雨不辍。',
    gains: { attack: 8 },
  },
  {
    id: 2,
    type: 1,
    name: '铜皮铁骨',
    icon: 'gi:breastplate/red',
    story: '以松涛洗筋，以寒泉锻骨。',
    gains: { hp: 25 },
  },
  {
    id: 3,
    type: 1,
    name: '同门一心',
    icon: 'gi:crossed-swords/red',
    story: '一人有难，满门拔剑。',
    gains: { attack: 4, hp: 12 },
  },
  {
    id: 4,
    type: 2,
    name: '博览群书',
    icon: 'gi:open-book/jade',
    story: '藏经阁的灯，夜夜不熄。',
    gains: { intelligence: 6 },
  },
  {
    id: 5,
    type: 2,
    name: '吐纳有方',
    icon: 'gi:lotus-flower/jade',
    story: '一呼一吸，皆合天时。',
    gains: { hp: 15, intelligence: 2 },
  },
  {
    id: 6,
    type: 2,
    name: '运筹帷幄',
    icon: 'gi:abacus/jade',
    story: '未战而先算，算无遗策。',
    gains: { attack: 3, intelligence: 3 },
  },
];
/** highest level of a talent */
export const TALENT_TOP = 10;
