// Feasts: a lord opens his doors for half an hour, others come with gifts, and the mood that they make together opens
// boxes for everybody. The hours of the evening are kept by the game itself.
import { functionOf } from '@content/functions';
import { rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import {
  GvgPartyBeginOkPro,
  GvgPartyBeginPro,
  GvgPartyBoxOkPro,
  GvgPartyBoxPro,
  GvgPartyGetListOkPro,
  GvgPartyGetListPro,
  GvgPartyInviteOkPro,
  GvgPartyInvitePro,
  GvgPartyJoinOkPro,
  GvgPartyJoinPro,
  GvgPartyMemberPro,
  GvgPartyOpenOkPro,
  GvgPartyOpenPro,
  GvgPartySendStatusPro,
} from '@script/proto/gvg';
import { boxesOf } from './boxes';
import { say } from './chat';
import { ENVELOPES_AT_MOST } from './feast-gifts';
import {
  atEnd,
  atTable,
  atTurn,
  attend,
  companyOf,
  feasts,
  guestOf,
  hold,
  idlers,
  kindOf,
  moodOf,
  sit,
  tableOf,
  tell,
} from './feasts';
import {
  type Player,
  draw,
  mirror,
  now,
  on,
  onBeat,
  part,
  pick,
  playerOf,
  refuse,
  reply,
  takeOnce,
  together,
} from './frame';
import { cardOf, lordWith } from './lords';
import { sendLetter } from './mail';

const TIMES = 3,
  GIFTS = rowsOf('PartyGiftConfig'),
  /** of the gifts, with simulated lords */
  FAVOURED = [8, 3, 1],
  OPENS_AT = functionOf('UIFeastView').player_level,
  outings = part('feastOutings', () => ({ times: 0 }), 'daily'),
  todayTimes = (player: Player) => [TIMES - outings(player).times, TIMES];

const statusOf = (player: Player) => {
  const feast = tableOf(player);
  return { partyNowId: feast?.host ?? 0, endTime: feast?.ends ?? 0, todayTimes: todayTimes(player) };
};
const status = (player: Player) => reply(GvgPartySendStatusPro, statusOf(player));
mirror(statusOf, status);
onBeat(player => {
  feasts();
  if (tableOf(player)) player.push(GvgPartyMemberPro);
});

function getUp(player: Player) {
  if (tableOf(player)?.host === player.id) refuse('您正在设宴，不可离席');
}
function goOut(player: Player) {
  if (player.level < OPENS_AT) refuse('功能未开启');
  getUp(player);
  if (++outings(player).times > TIMES) refuse('今日次数已用完');
  player.did('feast');
}
// the game counts each outing itself when it hears of it: what holds comes after that
on(GvgPartyBeginPro, (player, { partyId }) => {
  feasts();
  goOut(player);
  player.pay(CCYID.JADE, kindOf({ kind: partyId }).cost);
  hold(partyId, player.id);
  return [reply(GvgPartyBeginOkPro), status(player)];
});

on(GvgPartyGetListPro, player => {
  const open = feasts().filter(feast => feast !== tableOf(player));
  return reply(GvgPartyGetListOkPro, {
    partyId: open.map(({ kind }) => kind),
    playerInfoJson: open.map(({ host }) => cardOf(lordWith(host)!)),
    nowPlayer: open.map(({ guests }) => guests.length),
    maxPlayer: open.map(feast => kindOf(feast).max_player),
    value: open.map(moodOf),
    endTime: open.map(({ ends }) => ends),
    todayTimes: todayTimes(player),
  });
});

/** a gift makes as much mood as a fifth of its price */
function bring(
  feast: ReturnType<typeof feasts>[number],
  lord: number,
  gift: (typeof GIFTS)[number],
  time: number,
) {
  attend(feast, lord, gift.id, time).mood = Math.round(gift.cost_nums / 5);
  tell(feast, lord, `携${gift.name}赴宴`);
}
on(GvgPartyJoinPro, (player, { playerId, partyGift }) => {
  const feast = feasts().find(({ host }) => host === playerId) ?? refuse('宴会已结束'),
    gift = GIFTS.find(({ id }) => id === partyGift) ?? refuse('没有这份礼物');
  // whoever has been there comes back to his seat, and brings no second gift
  if (guestOf(feast, player.id)) {
    getUp(player);
    sit(player, feast);
    return [reply(GvgPartyJoinOkPro), status(player)];
  }
  if (feast.guests.length >= kindOf(feast).max_player) refuse('人数已满');
  goOut(player);
  player.pay(gift.cost_ids, gift.cost_nums);
  bring(feast, player.id, gift, now());
  for (const other of companyOf(feast, player.id)) other.push(GvgPartyMemberPro);
  return [reply(GvgPartyJoinOkPro, player.grant(gift.get_ids, gift.get_nums)), status(player)];
});
/** Simulated lords fill some of the seats, soon at first, and more of them while an invitation is fresh. */
atTurn((feast, time, chance) => {
  const isInvited = Math.max(...feast.invited) > time,
    room = kindOf(feast).max_player ** 0.8 * (isInvited ? 1.4 : 1.1),
    free = 1 - feast.guests.length / room;
  for (let coming = Math.floor((isInvited ? 4 : 1.5) * free + chance()); coming > 0; coming--) {
    const idle = idlers(time);
    if (idle.length) bring(feast, pick(idle, chance).id, GIFTS[draw(FAVOURED, chance)]!, time);
  }
});

on(GvgPartyOpenPro, player => {
  const { feast, guest } = atTable(player),
    ranked = [...feast.guests].sort((one, other) => other.mood - one.mood),
    tiers = ENVELOPES_AT_MOST.map((_, place) => place + 1);
  return reply(GvgPartyOpenOkPro, {
    partyId: feast.kind,
    playerId: feast.host,
    value: moodOf(feast),
    nowPlayer: feast.guests.length,
    maxPlayer: kindOf(feast).max_player,
    endTime: feast.ends,
    inviteTime: feast.invited,
    receive: boxesOf(BOXES + feast.kind).map((_, place) => guest.boxes.includes(place + 1)),
    message: feast.news,
    redNum: tiers.map(tier => feast.envelopes.filter(one => one.tier === tier).length),
    redMax: ENVELOPES_AT_MOST.map(most => most * feast.kind),
    rank: ranked.map((_, place) => place + 1),
    playerInfoJson: ranked.map(({ lord }) => cardOf(lordWith(lord)!)),
    rankValue: ranked.map(({ mood }) => mood),
  });
});

/** the types of the boxes begin after this one */
const BOXES = 23;
on(GvgPartyBoxPro, (player, { sort }) => {
  const { feast, guest } = atTable(player),
    box = boxesOf(BOXES + feast.kind)[sort - 1] ?? refuse('没有这个宝箱');
  if (moodOf(feast) < box.score) refuse('氛围值不足');
  takeOnce(guest.boxes, sort);
  return reply(GvgPartyBoxOkPro, player.grant(box.item_ids, box.item_nums));
});
atEnd(feast => {
  for (const { lord, boxes } of feast.guests) {
    const player = playerOf(lord),
      left = boxesOf(BOXES + feast.kind).filter(
        ({ score }, place) => moodOf(feast) >= score && !boxes.includes(place + 1),
      );
    if (!player || !left.length) continue;
    const goods = together(left.map(({ item_ids, item_nums }) => [item_ids, item_nums]));
    sendLetter(
      player,
      { from: '宴会', title: '宴会宝箱', text: '宾主尽欢，席间未及打开的宝箱，已送到府上。', ...goods },
      feast.ends,
    );
  }
});

/** the only feast to which the whole world can be invited */
const GREATEST = 3,
  UNION = 2,
  /** seconds until the world, and the union, can be invited again */
  REST = [600, 300];
on(GvgPartyInvitePro, (player, { channel }) => {
  const { feast } = atTable(player),
    union = player.figure('union'),
    place = Number(channel === UNION);
  if (feast.host !== player.id) refuse('只有主人可以发送邀请');
  if (!place && feast.kind < GREATEST) refuse('国公宴方可邀请全服玩家');
  if (place && !union) refuse('尚未加入联盟');
  if (feast.invited[place]! > now()) refuse('邀请太过频繁，请稍后再试');
  feast.invited[place] = now() + REST[place]!;
  const link = `<on click='onInviteParty' param='${player.id}'><color=#a32c16>[前去赴宴]</color></on>`;
  say(player, place && union, `府中设下${kindOf(feast).name}，美酒已温，只待诸君！${link}`);
  return reply(GvgPartyInviteOkPro, { inviteTime: feast.invited });
});
