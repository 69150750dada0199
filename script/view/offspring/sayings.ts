import { oneOf } from '../../utils/chance';

/** what a child says when it has learned something, by its age */
const SAYINGS = [
  ['抱抱！', '这是什么呀？', '再讲一个故事嘛。', '我会数到十啦！'],
  ['先生今日夸我啦！', '这个字，我认得！', '写完就能去放纸鸢吗？', '我给阿娘背首诗吧。'],
  ['孩儿受教了。', '此处似乎另有一解。', '再练一遍便能记牢。', '等我长大，替您守山门。'],
  ['孩儿长大了，想去看看江湖。'],
];
export const UNNAMED = '我还没有名字呢。';
export const sayingAt = (age: number) => oneOf(SAYINGS[age]!)!;
