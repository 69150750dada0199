// How the bonds of beauties strengthen disciples: those who are close to her, or a whole camp.
import { bondsOfBeauty } from '@content/beauties';
import { rowsById, rowsOf } from '@content/tables';
import { beauties } from './beauty';
import { type Strength, personOf, strengthens } from './disciple';
import { numbers } from './frame';

const ROWS = rowsById('PartnerConfig'),
  BONDS = new Map(rowsOf('PartnerRelationConfig').map(row => [`${row.relation} ${row.level}`, row])),
  /** by the effects of a bond */
  RAISED: Record<number, keyof Strength> = {
    1: 'attack',
    2: 'intelligence',
    3: 'hp',
    4: 'magic',
    5: 'speed',
    6: 'critical',
    7: 'guard',
  };
/**
 * Where `act_type` is set, it alone decides, and every disciple of that type is close to her;
 * otherwise only those listed in `act_emp` are.
 */
const isClose = (beauty: number, disciple: number) => {
  const { act_emp, act_type } = ROWS.get(beauty)!;
  return act_type ? personOf(disciple).type === act_type : numbers(act_emp).includes(disciple);
};

// Shares of critical and guard are taken from a fixed 100, so a share of 5 adds 5 points; the
// other attributes take theirs from `grown`.
strengthens((player, disciple, grown) => {
  const gains: Partial<Strength> = {},
    own = { ...grown, critical: 100, guard: 100 };
  for (const [id, { bonds, intimacy }] of Object.entries(beauties(player))) {
    if (!isClose(+id, disciple)) continue;
    const unlocks = numbers(ROWS.get(+id)!.relation_unlocks);
    bondsOfBeauty(+id).forEach((bond, place) => {
      if (intimacy < unlocks[place]!) return;
      const { effect_ids, effect_nums } = BONDS.get(`${bond} ${bonds[place]}`)!,
        shares = numbers(effect_nums);
      numbers(effect_ids).forEach((effect, i) => {
        const name = RAISED[effect]!;
        // Shares add up and don't compound, since each is taken from `own` and rounded before it
        // joins the sum: two of 10 on an attack of 200 give 20 + 20 = 40.
        gains[name] = (gains[name] ?? 0) + Math.round((own[name] * shares[i]!) / 100);
      });
    });
  }
  return gains;
});
