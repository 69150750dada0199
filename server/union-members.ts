// Who is in a union: founding and joining, applications and their answers, positions, and leaving.
import { rowsOf, settings } from '@content/tables';
import { unionRoom } from '@content/unions';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { Tunable } from '@script/names/enums/tunables';
import { LogId, Position } from '@script/names/enums/wire';
import {
  ConsortiaAllowMemberOkPro,
  ConsortiaAllowMemberPro,
  ConsortiaApplyJoinConsortiaOkPro,
  ConsortiaApplyJoinConsortiaPro,
  ConsortiaChangeMemberPositionOkPro,
  ConsortiaChangeMemberPositionPro,
  ConsortiaCreateConsortiaOkPro,
  ConsortiaCreateConsortiaPro,
  ConsortiaExitConsortiaOkPro,
  ConsortiaExitConsortiaPro,
  ConsortiaGetApprovalMemberListOkPro,
  ConsortiaGetApprovalMemberListPro,
  ConsortiaGetConsortiaListOkPro,
  ConsortiaGetConsortiaListPro,
  ConsortiaGetMemberListOkPro,
  ConsortiaGetMemberListPro,
  ConsortiaRejectMemberOkPro,
  ConsortiaRejectMemberPro,
} from '@script/proto/consortia';
import { type Player, now, on, part, pick, playerOf, profile, refuse, reply, sum } from './frame';
import { type Lord, awaySince, cardOf, lordWith } from './lords';
import { sendLetter } from './mail';
import { isLegible } from './names';
import { neighbours } from './neighbours';
import { redDot } from './reddots';
import { happens, liveOn, ownUnion } from './union-life';
import {
  type Union,
  allUnions,
  foundUnion,
  hasRoom,
  join,
  leaderOf,
  leave,
  membersOf,
  nameOf,
  note,
  tell,
  unionOf,
  unionWith,
} from './unions';

/**
 * flatMap keeps the ids of positions whose member column is set; the others give an empty list and
 * vanish.
 */
const PRICE = Number(settings(Tunable.UnionPrice).value2),
  VIP = Number(settings(Tunable.UnionVip).value1),
  /** seconds until somebody who has left may join again */
  REST = 1800,
  /** whose holders decide on applications */
  OFFICES = rowsOf('ConsortiaPosition').flatMap(({ id, member }) => (member ? id : []));

/**
 * free is the moment from which he may join again; 0 holds nobody back.
 */
const past = part('unionPast', () => ({ free: 0 }));
const memberships = (union: Union) => membersOf(union).map(id => lordWith(id)!);
/**
 * Summed anew from the present members at each call; nothing is stored that could grow stale.
 */
export const powerOfUnion = (union: Union) => sum(memberships(union), ({ power }) => power);
/** the player's union, if his position lets him do this */
export function officeOf(player: Player, positions: number[]) {
  // A player without a union is already refused by ownUnion, which also lets the union live on, so
  // the position is checked against its present state.
  const union = ownUnion(player);
  if (!positions.includes(union.members[player.id]!)) refuse('您权限不够，操作失败!');
  return union;
}

/** Lengths count as the game counts them. Letters and digits are no part of a banner. */
export function checkFlag(name: string, sign: string, icon: number, own?: Union) {
  // Two measures apply: with the u flag the pattern counts whole characters, while length counts
  // UTF-16 units. Four characters outside the basic plane pass the pattern as 4 but are refused as
  // 8 units.
  if (!/^[^A-Za-z0-9]{2,7}$/u.test(name) || name.length > 7 || !isLegible(name)) refuse('联盟名称格式错误');
  // One unit exactly, so a character that needs two is refused as well.
  if (sign.length !== 1 || /[A-Za-z0-9]/.test(sign) || !isLegible(sign)) refuse('旗号格式错误');
  if (![1, 2, 3, 4].includes(icon)) refuse('没有这种旗帜');
  // own is passed when a union is renamed: without it, a union that keeps its name and changes
  // only its sign would collide with itself.
  if (allUnions().some(other => other !== own && other.name === name)) refuse('此名已有联盟使用');
  return { name, sign, icon };
}
on(ConsortiaCreateConsortiaPro, (player, { consortiaName, iconId, sign }) => {
  if (unionOf(player.id)) refuse('您已加入联盟');
  if (profile(player).vip < VIP) refuse(`VIP${VIP}级才可以创建联盟!`);
  // The flag is checked before the jade is taken, so a bad name costs nothing.
  const flag = checkFlag(consortiaName, sign, iconId);
  player.pay(CCYID.JADE, PRICE);
  const { id } = foundUnion(flag, player.id);
  return reply(ConsortiaCreateConsortiaOkPro, { consortiaId: id });
});

on(ConsortiaGetConsortiaListPro, (player, { content }) => {
  // Every union found lives on before it is shown. The spread makes copies that carry the power
  // along, so the stored unions don't gain that field. Those with autoAllow 1 come first, and
  // among equals the stronger.
  const unions = allUnions()
      .filter(({ name }) => name.includes(content))
      .map(union => ({ ...liveOn(union), power: powerOfUnion(union) }))
      // whoever is in a hurry applies to the first one
      .sort((one, other) => other.autoAllow - one.autoAllow || other.power - one.power),
    column = <Key extends keyof Union>(key: Key) => unions.map(union => union[key]);
  // All lists are built from the same sorted array, so an index means the same union in each of
  // them.
  return reply(ConsortiaGetConsortiaListOkPro, {
    consortiaId: column('id'),
    consortiaName: column('name'),
    consortiaHeadName: unions.map(union => nameOf(leaderOf(union))),
    consortiaSign: column('sign'),
    consortiaIcon: column('icon'),
    declaration: column('declaration'),
    consortiaLevel: column('level'),
    consortiaCurCount: unions.map(union => membersOf(union).length),
    consortiaMaxCount: unions.map(({ level }) => unionRoom(level)),
    consortiaCombat: unions.map(({ power }) => `${power}`),
    approvalStatus: unions.map(({ applicants }) => Number(applicants.includes(player.id))),
    autoAllow: column('autoAllow'),
    allowLevel: column('allowLevel'),
    allowCombat: column('allowCombat'),
    nextJoinTime: past(player).free,
  });
});

/**
 * Both limits are inclusive; allowCombat is kept as text and has to be converted before comparing.
 */
const isWelcome = ({ allowLevel, allowCombat }: Union, { level, power }: Lord) =>
  level >= allowLevel && power >= Number(allowCombat);
/** takes him in, or lets him wait for an answer */
function apply(union: Union, lord: Lord, time?: number) {
  // An open union takes him at once. Otherwise he waits in the list, and a second application adds
  // no second entry.
  if (union.autoAllow) join(union, lord.id, time);
  else if (!union.applicants.includes(lord.id)) union.applicants.push(lord.id);
}
on(ConsortiaApplyJoinConsortiaPro, (player, { consortiaId }) => {
  // The union lives on before his membership is checked: its simulated leader may accept a waiting
  // application in those turns, and then he already belongs to it.
  const union = liveOn(unionWith(consortiaId) ?? refuse('联盟已不存在'));
  if (unionOf(player.id)) refuse('您已加入联盟');
  // This rest holds for every union, also for the one he has left.
  if (past(player).free > now()) refuse('离开联盟半小时后，方可再次加入');
  if (!isWelcome(union, lordWith(player.id)!)) refuse('您当前不满足加入该联盟条件');
  if (!hasRoom(union)) refuse('当前联盟人数已达到上限，不可加入');
  apply(union, lordWith(player.id)!);
  tell(union);
  // Read from the result instead of autoAllow, so it is true exactly when he is in a union now.
  return reply(ConsortiaApplyJoinConsortiaOkPro, { autoJoin: !!unionOf(player.id) });
});

/**
 * Simulated lords have no player behind them: they join, but get neither push nor letter. time is
 * the turn in which it happened, when it is reckoned afterwards.
 */
function welcome(union: Union, lord: number, time?: number) {
  const player = playerOf(lord);
  join(union, lord, time);
  if (!player) return;
  // the answer to his application, for which he may still be waiting at the door
  player.push(ConsortiaApplyJoinConsortiaOkPro, { autoJoin: true });
  write(union, player, '入盟喜讯', '已收下你的名帖，大殿里给你留了座。得闲时，来与诸位同盟喝杯茶。');
}
/** what a union tells of itself stands after its name */
function write(union: Union, player: Player, title: string, news: string) {
  sendLetter(player, { title, text: union.name + news, from: union.name, ids: '', nums: '' });
}
// Ids and times away are parallel lists, both in the order of application.
on(ConsortiaGetApprovalMemberListPro, player => {
  const { applicants } = officeOf(player, OFFICES);
  return reply(ConsortiaGetApprovalMemberListOkPro, {
    playerInfoJson: applicants.map(id => cardOf(lordWith(id)!)),
    playerOffTime: applicants.map(awaySince),
  });
});
on(ConsortiaAllowMemberPro, (player, { playerId }) => {
  // Only ids that are on the list of applicants can be taken in, whatever the request names.
  const union = officeOf(player, OFFICES),
    chosen = union.applicants.filter(id => playerId.includes(id));
  for (const id of chosen) {
    // Asked again for each one, since every welcome takes up a place.
    if (!hasRoom(union)) refuse('当前联盟人数已达到上限，不可加入');
    welcome(union, id);
  }
  // another officer may have been quicker
  const removePlayerId = playerId.filter(id => id in union.members);
  // The list holds everyone named who is a member now, no matter which officer let him in. Only if
  // none of them is does the request fail.
  if (!removePlayerId.length) refuse('此人已另投他处');
  tell(union);
  return reply(ConsortiaAllowMemberOkPro, { removePlayerId });
});
on(ConsortiaRejectMemberPro, (player, { playerId }) => {
  // Picked before the list is cut, because afterwards it couldn't be told who was really waiting
  // and should hear of it.
  const union = officeOf(player, OFFICES),
    refused = union.applicants.filter(id => playerId.includes(id));
  union.applicants = union.applicants.filter(id => !refused.includes(id));
  // they may still be waiting at the door
  for (const id of refused) playerOf(id)?.push(ConsortiaRejectMemberOkPro, { playerId: [id] });
  tell(union);
  return reply(ConsortiaRejectMemberOkPro, { playerId });
});
// Only holders of an office are called, as the others couldn't answer the applicants.
redDot(redDotType.SociatyApplyFor, player => {
  const union = unionOf(player.id);
  return !!union?.applicants.length && OFFICES.includes(union.members[player.id]!);
});

on(ConsortiaGetMemberListPro, player => {
  // Lower position numbers come first, then those with a negative time away, then the stronger.
  // With -1 against 600 the comparison gives 0 - 1, which puts the -1 first.
  const union = ownUnion(player),
    members = memberships(union)
      .map(lord => ({ lord, position: union.members[lord.id]!, since: awaySince(lord.id) }))
      .sort(
        (one, other) =>
          one.position - other.position ||
          Number(other.since < 0) - Number(one.since < 0) ||
          other.lord.power - one.lord.power,
      );
  return reply(ConsortiaGetMemberListOkPro, {
    playerInfo: members.map(({ lord }) => cardOf(lord)),
    position: members.map(({ position }) => position),
    playerOffTime: members.map(({ since }) => since),
    funTotal: members.map(() => ''),
  });
});

on(ConsortiaChangeMemberPositionPro, (player, { playerId, newPosition }) => {
  const union = officeOf(player, [Position.Leader]);
  // The leader can't change his own position, so he gives it up only by naming a successor.
  if (playerId === player.id || !(playerId in union.members)) refuse('盟中没有此人');
  if (![Position.Leader, Position.Deputy].includes(newPosition)) refuse('没有这个职位');
  const isHandedOver = newPosition === Position.Leader;
  // The old leader steps down in the same request that raises the new one, so the union keeps
  // exactly one. Naming a deputy leaves the leader as he is.
  if (isHandedOver) union.members[player.id] = Position.Member;
  union.members[playerId] = newPosition;
  // the log tells what became of both, and nothing of a leader who stays
  note(union, LogId.Promoted, [
    player.name,
    nameOf(playerId),
    isHandedOver ? Position.Member : 0,
    newPosition,
  ]);
  tell(union);
  return reply(ConsortiaChangeMemberPositionOkPro);
});

on(ConsortiaExitConsortiaPro, (player, { playerId }) => {
  // One request serves for leaving and for removing: whoever names himself leaves, and only the
  // leader may name another.
  const isOwn = playerId === player.id,
    union = isOwn ? ownUnion(player) : officeOf(player, [Position.Leader]);
  if (!(playerId in union.members)) refuse('盟中没有此人');
  // A leader may go only when he is the last member; otherwise the union would be left without
  // one.
  if (isOwn && union.members[playerId] === Position.Leader && membersOf(union).length > 1)
    refuse('请先转交盟主职位方可退出联盟');
  note(union, isOwn ? LogId.Left : LogId.Removed, isOwn ? [player.name] : [player.name, nameOf(playerId)]);
  leave(union, playerId);
  tell(union);
  const gone = playerOf(playerId);
  // The rest applies to the removed as well as to those who leave: gone at 10000, he may join
  // again from 11800.
  if (gone) past(gone).free = now() + REST;
  // myself is true in the push since it concerns its receiver, while the leader's own reply says
  // false.
  if (!isOwn) gone?.push(ConsortiaExitConsortiaOkPro, { myself: true });
  // who is not in the hall would only find the door closed
  if (!isOwn && gone) write(union, gone, '离盟书', '已将你的名字从盟册上划去。江湖路远，各自珍重。');
  return reply(ConsortiaExitConsortiaOkPro, { myself: isOwn });
});

/**
 * A single player in any of the offices is enough, even under a simulated leader. The two events
 * below divide by this: such unions get visitors and decide for themselves, the others answer on
 * their own.
 */
const isRun = ({ members }: Union) =>
  OFFICES.some(office =>
    Object.entries(members).some(([id, position]) => position === office && playerOf(+id)),
  );
/** lords who roam alone ask at the door of unions that players run, every few hours */
const VISITS = 0.2;
happens((union, time, chance) => {
  // A turn in five passes the draw, with 48 turns a day about one in two and a half hours. Five
  // waiting still let a sixth come, six keep further visitors away.
  if (!isRun(union) || chance() > VISITS || !hasRoom(union) || union.applicants.length > 5) return;
  // Only lords who meet the union's conditions come, so officers aren't bothered with those whom a
  // player's application would have to match anyway.
  const alone = neighbours().filter(lord => !unionOf(lord.id) && isWelcome(union, lord));
  if (alone.length) apply(union, pick(alone, chance), time);
});
/** simulated leaders answer within the hour */
happens((union, time) => {
  if (isRun(union)) return;
  // Applicants for whom there is no room stay on the list and are looked at again next turn.
  for (const id of union.applicants) if (hasRoom(union)) welcome(union, id, time);
});

const PATIENCE = 7 * 86_400;
/** A leader who hasn't been here for a week gives way to whoever is next in office, the strongest first. */
happens((union, time) => {
  const leader = leaderOf(union),
    player = playerOf(leader);
  // Simulated leaders don't give way, nor do players who are connected. The week is measured
  // against the time of the turn, so a union reckoned late changes hands at the turn when it was
  // over.
  if (!player || player.client || profile(player).seen + PATIENCE > time) return;
  // The lowest position number wins, and power decides between equals. A leader who is alone has
  // no heir and stays.
  const [heir] = memberships(union)
    .filter(({ id }) => id !== leader)
    .sort((one, other) => union.members[one.id]! - union.members[other.id]! || other.power - one.power);
  if (!heir) return;
  union.members[leader] = Position.Member;
  union.members[heir.id] = Position.Leader;
  // The order matches the other note of this kind: two names, then the new position of the first
  // and of the second. Here the heir stands first.
  note(union, LogId.Promoted, [heir.name, player.name, Position.Leader, Position.Member], time);
});
