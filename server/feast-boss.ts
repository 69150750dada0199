// The guest of honour of a feast, with whom everybody may cross swords once. When the feast is over, he thanks them by rank.
import { rowsOf } from '@content/tables';
import { FightSceneType } from '@script/names/enums/world';
import {
  GvgPartyBossOkPro,
  GvgPartyBossPro,
  GvgPartyFightOkPro,
  GvgPartyFightPro,
  GvgPartyMemberPro,
} from '@script/proto/gvg';
import { armyOf, blowOf, bossArmy } from './armies';
import { fight } from './battle';
import { type Feast, type Guest, atEnd, atTable, atTurn, companyOf, kindOf, tell } from './feasts';
import { on, pick, playerOf, refuse, reply } from './frame';
import { cardOf, lordWith } from './lords';
import { sendLetter } from './mail';
import { neighbourOf } from './neighbours';

/** what a bout adds to the mood, and how likely the next simulated guest rises at a turn */
const MOOD = 10,
  EAGER = 0.3;
/**
 * A blow of 0 still ranks, as only undefined means no bout. The filter makes a new array, so
 * sorting leaves the order of the guests alone; equals stay in that order.
 */
const ranked = ({ guests }: Feast) =>
  guests.filter(({ damage }) => damage !== undefined).sort((one, other) => other.damage! - one.damage!);
function strike(feast: Feast, guest: Guest, damage: number) {
  // A set damage is also the mark that the bout is used up. Callers check it first, or the mood
  // would be added twice.
  guest.damage = damage;
  guest.mood += MOOD;
  tell(feast, guest.lord, `与贵客比武，氛围值+${MOOD}`);
}
atTurn((feast, _, chance) => {
  // One guest is drawn at each turn. If he is a player or has had his bout, nobody else rises in
  // his stead.
  const guest = pick(feast.guests, chance),
    lord = neighbourOf(guest.lord);
  if (lord && guest.damage === undefined && chance() < EAGER)
    strike(feast, guest, blowOf(lord.power, kindOf(feast).boss_id, chance));
});

on(GvgPartyBossPro, player => {
  // Place and damage share an index across the lists.
  const { feast, guest } = atTable(player),
    fighters = ranked(feast);
  return reply(GvgPartyBossOkPro, {
    rank: fighters.map((_, place) => place + 1),
    playerInfoJson: fighters.map(({ lord }) => cardOf(lordWith(lord)!)),
    rankValue: fighters.map(({ damage }) => `${damage}`),
    fight: guest.damage !== undefined,
  });
});
on(GvgPartyFightPro, player => {
  const { feast, guest } = atTable(player);
  if (guest.damage !== undefined) refuse('每人只能与贵客比武一次');
  const { hurt, record } = fight(armyOf(player), bossArmy(kindOf(feast).boss_id), FightSceneType.FeastRich);
  // The reply reads the rounded damage back from the guest, so it agrees with the ranking.
  strike(feast, guest, Math.round(hurt));
  for (const other of companyOf(feast, player.id)) other.push(GvgPartyMemberPro);
  return reply(GvgPartyFightOkPro, { ...record, hurtNum: `${guest.damage}` });
});

atEnd(feast => {
  const { name, rank_reward } = kindOf(feast),
    prizes = rowsOf('RankRewardConfig').filter(({ type }) => type === rank_reward);
  // Places count from 0 and end is the last rank of a prize, so an end of 3 covers places 0 to 2.
  // This needs rows in rising order of end; whoever comes after the last row still gets its prize.
  ranked(feast).forEach(({ lord }, place) => {
    const player = playerOf(lord),
      prize = prizes.find(({ end }) => end > place) ?? prizes.at(-1)!;
    // Simulated lords get no letter but hold their places: a player behind two of them is third.
    if (!player) return;
    const text = `${name}上，你与贵客比武名列第${place + 1}。贵客赞赏有加，特备谢礼。`;
    sendLetter(
      player,
      { from: '宴会', title: '比武谢礼', text, ids: prize.item_ids, nums: prize.item_nums },
      feast.ends,
    );
  });
});
