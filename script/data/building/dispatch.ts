// Whom an errand asks for.
import { disciples } from '../disciple/DiscipleModel';

/** Which of the conditions somebody in the team meets: camp, arms, quality, sex and combat power, where they count. */
export function conditionsMet(conditions: string, team: number[]) {
  const people = team.flatMap(id => disciples().discipleMap.get(id) ?? []);
  return conditions.split('|').flatMap((text, place) => {
    const wanted = Number(text);
    if (!(wanted > 0)) return [];
    return people.some(({ config, data, quality }) => {
      const facts = [config.type, config.arms, quality, config.sex];
      return place < facts.length ? facts[place] === wanted : Number(data?.combat) >= wanted;
    });
  });
}
