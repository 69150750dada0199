import { gift } from './goods';

/** What a code brings, once a player. Those who read the notice know the first. */
export const GIFT_CODES: Record<string, ReturnType<typeof gift>> = {
  开宗立派: gift('仙玉 200, 求仙令 5'),
  云岭有雪: gift('求仙令 3'),
};
