// Whose luck is talked about: that of those who play here, and between them that of some lords, who change by the hour.
import { part, pick, sequence, today, now, world } from './frame';
import { neighbours } from './neighbours';

const TOLD = 12,
  HOUR = 3600;

/** `prizeOf` says what a lord has won; each line is a name and a prize, joined by "|" */
export function rumours(name: string, prizeOf: (chance: () => number) => string | number) {
  const heard = part(name, () => ({ day: 0, lines: [] as string[] }));
  return {
    tell(who: string, prize: string | number) {
      const news = heard(world);
      if (news.day !== today()) Object.assign(news, { day: today(), lines: [] });
      news.lines = [`${who}|${prize}`, ...news.lines].slice(0, TOLD / 2);
    },
    list() {
      const { day, lines } = heard(world),
        chance = sequence(Math.floor(now() / HOUR)),
        own = day === today() ? lines : [],
        others = Array.from(
          { length: TOLD - own.length },
          () => `${pick(neighbours(), chance).name}|${prizeOf(chance)}`,
        );
      return [...own, ...others];
    },
  };
}
