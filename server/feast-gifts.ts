// What is given at feasts: the gifts that guests bring for the host, and red envelopes, of which everybody may take a share.
import { rowsById, rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import {
  GvgPartyGiftListOkPro,
  GvgPartyGiftListPro,
  GvgPartyReceiveAllOkPro,
  GvgPartyReceiveAllPro,
  GvgPartyReceiveGiftOkPro,
  GvgPartyReceiveGiftPro,
  GvgPartyRedReceiveOkPro,
  GvgPartyRedReceivePro,
  GvgPartySendRedOkPro,
  GvgPartySendRedPro,
} from '@script/proto/gvg';
import {
  type Envelope,
  type Feast,
  type Guest,
  atEnd,
  atTable,
  atTurn,
  companyOf,
  guestOf,
  tableOf,
  tell,
} from './feasts';
import { type Player, between, draw, now, on, pick, playerOf, refuse, reply, sum, together } from './frame';
import { cardOf, lordWith } from './lords';
import { sendLetter } from './mail';
import { written } from './names';
import { neighbourOf } from './neighbours';
import { nameOf } from './unions';

const TIERS = rowsOf('PartyRedConfig'),
  GIFTS = rowsById('PartyGiftConfig'),
  /** shares of an envelope of each tier, and how many tokens of the feast one is worth */
  SHARES = [5, 8, 12],
  WORTH = [20, 30, 50],
  /** seconds in which simulated guests take the next share */
  GRAB = 15,
  LONGEST = 40,
  /** seconds for which an envelope is news */
  FRESH = 30,
  /** of the tiers, with simulated guests */
  FAVOURED = [6, 3, 1],
  WISHES = `
薄酒一杯，恭祝诸君武运昌隆！
主人家好酒，当浮一大白！
今宵月色正好，与诸位共饮
山高水长，情谊不散
愿宗门兴旺，岁岁有今朝
相逢即是有缘，我先干为敬
一点心意，给大家添个彩头
此间乐，不思归矣
`
    .trim()
    .split('\n');
/** at the smallest feast; a greater one takes so many times as many */
export const ENVELOPES_AT_MOST = [20, 10, 5];

const isFull = ({ kind, envelopes }: Feast, tier: number, share = 1) =>
  envelopes.filter(one => one.tier === tier).length >= ENVELOPES_AT_MOST[tier - 1]! * kind * share;
function send(feast: Feast, sender: Guest, tier: number, words: string, time: number) {
  const { value } = TIERS[tier - 1]!,
    index = feast.envelopes.length + 1,
    told = { redId: tier, playerInfoJson: cardOf(lordWith(sender.lord)!), index, message: words };
  feast.envelopes.push({ index, tier, sender: sender.lord, words, time, taken: [] });
  sender.mood += value;
  tell(feast, sender.lord, `发出红包，氛围值+${value}`);
  if (now() - time < FRESH)
    for (const player of companyOf(feast, sender.lord)) player.push(GvgPartySendRedOkPro, told);
  return told;
}
on(GvgPartySendRedPro, (player, { redId, message: typed }) => {
  const { feast, guest } = atTable(player),
    { cost } = TIERS[redId - 1] ?? refuse('没有这种红包'),
    message = written(typed);
  if (message.length > LONGEST) refuse(`祝辞不可超过${LONGEST}个字`);
  if (isFull(feast, redId)) refuse('购买次数不足');
  player.pay(CCYID.JADE, cost);
  return reply(GvgPartySendRedOkPro, send(feast, guest, redId, message, now()));
});
/** the more company, the merrier; most of the envelopes are left to players */
atTurn((feast, time, chance) => {
  const tier = draw(FAVOURED, chance) + 1,
    sender = pick(feast.guests, chance);
  if (chance() < 0.02 * feast.guests.length && neighbourOf(sender.lord) && !isFull(feast, tier, 0.5))
    send(feast, sender, tier, pick(WISHES, chance), time);
});

const sharesLeft = ({ tier, time, taken }: Envelope) =>
  Math.max(0, SHARES[tier - 1]! - taken.length - Math.floor((now() - time) / GRAB));
/** the tokens in it; nothing for whoever comes too late, or twice */
function share(player: Player, envelope?: Envelope) {
  if (!envelope || envelope.taken.includes(player.id) || !sharesLeft(envelope)) return 0;
  envelope.taken.push(player.id);
  return Math.round((WORTH[envelope.tier - 1]! * between(50, 150)) / 100);
}
// the envelope lies before him until it is opened: even one of a feast that is over has an answer
on(GvgPartyRedReceivePro, (player, { index }) => {
  const redValue = share(player, tableOf(player)?.envelopes[index - 1]);
  if (redValue) player.grant(CCYID.PARTY, redValue);
  return reply(GvgPartyRedReceiveOkPro, { success: redValue > 0, redValue });
});

on(GvgPartyGiftListPro, player => {
  const feast = tableOf(player);
  if (feast?.host !== player.id) return reply(GvgPartyGiftListOkPro);
  const gifts = feast.guests.filter(({ gift }) => gift),
    { envelopes } = feast;
  return reply(GvgPartyGiftListOkPro, {
    playerId: gifts.map(({ lord }) => lord),
    giftId: gifts.map(({ gift }) => gift),
    giftReceive: gifts.map(({ isTaken }) => isTaken),
    giftTime: gifts.map(({ time }) => time),
    giftMessage: gifts.map(({ lord, gift }) => `${nameOf(lord)}送来${GIFTS.get(gift)!.name}`),
    redIndex: envelopes.map(({ index }) => index),
    redNow: envelopes.map(sharesLeft),
    redMax: envelopes.map(({ tier }) => SHARES[tier - 1]!),
    redReceive: envelopes.map(envelope => envelope.taken.includes(player.id) || !sharesLeft(envelope)),
    redTime: envelopes.map(({ time }) => time),
    redMessage: envelopes.map(({ words }) => words),
  });
});

function unpack(guests: Guest[]) {
  const gifts = guests.filter(({ isTaken }) => !isTaken).map(({ gift }) => GIFTS.get(gift)!);
  for (const guest of guests) guest.isTaken = true;
  return gifts.map(({ get_ids, get_nums }) => [get_ids, get_nums] as const);
}
function ownFeast(player: Player) {
  const { feast } = atTable(player);
  return feast.host === player.id ? feast : refuse('礼物是送给主人的');
}
on(GvgPartyReceiveGiftPro, (player, { playerId, redIndex }) => {
  const feast = ownFeast(player),
    guest = guestOf(feast, playerId);
  if (guest?.isTaken) refuse('已领取');
  const tokens = guest ? 0 : share(player, feast.envelopes[redIndex - 1]) || refuse('红包已抢完'),
    { ids, nums } = guest ? together(unpack([guest])) : { ids: CCYID.PARTY, nums: tokens };
  return reply(GvgPartyReceiveGiftOkPro, player.grant(ids, nums));
});
on(GvgPartyReceiveAllPro, player => {
  const feast = ownFeast(player),
    tokens = sum(feast.envelopes, envelope => share(player, envelope)),
    { ids, nums } = together([...unpack(feast.guests), [`${CCYID.PARTY}`, `${tokens}`]]);
  if (!ids) refuse('没有可领取的礼物');
  return reply(GvgPartyReceiveAllOkPro, player.grant(ids, nums));
});
atEnd(({ host, guests, ends }) => {
  const player = playerOf(host),
    gifts = player ? unpack(guests) : [];
  if (!gifts.length) return;
  const letter = { from: '宴会', title: '来宾礼物', text: '宴席已散，这些礼物还未及拆看，已替您收好。' };
  sendLetter(player!, { ...letter, ...together(gifts) }, ends);
});
