// What a union tells of itself, and what its leader may change of that.
import { unionRoom } from '@content/unions';
import { CCYID, MarketEnum } from '@script/names/enums/goods';
import {
  LONGEST_UNION_CONTACT,
  LONGEST_UNION_DECLARATION,
  LONGEST_UNION_NOTICE,
  UNION_NAME_PRICE,
} from '@script/names/enums/rules';
import { Position } from '@script/names/enums/wire';
import {
  ConsortiaChangeConsortiaSettingOkPro,
  ConsortiaChangeConsortiaSettingPro,
  ConsortiaGetConsortiaInfoOkPro,
  ConsortiaGetConsortiaInfoPro,
  ConsortiaGetConsortiaLogListOkPro,
  ConsortiaGetConsortiaLogListPro,
  ConsortiaRenameConsortiaOkPro,
  ConsortiaRenameConsortiaPro,
  ConsortiaUpdateAuditSettingOkPro,
  ConsortiaUpdateAuditSettingPro,
} from '@script/proto/consortia';
import { type Player, mirror, on, refuse, reply } from './frame';
import { written } from './names';
import { customers, measures } from './shops';
import { ownUnion } from './union-life';
import { checkFlag, officeOf, powerOfUnion } from './union-members';
import { type Union, dayOfUnion, leaderOf, logOf, membersOf, nameOf, tell, unionOf } from './unions';

const LEADER = [Position.Leader];

/**
 * The player must be a member of this union, since his position is read from it. Power and
 * experience are sent as text.
 */
function recordOf(player: Player, union: Union) {
  // The rest pattern gathers what isn't named here, and only four fields are taken from it, the
  // ones whose names are the same in the reply.
  const { id, name, sign, icon, level, exp, notice, qq, wx, members, applicants, ...admission } = union,
    { declaration, autoAllow, allowLevel, allowCombat } = admission;
  return reply(ConsortiaGetConsortiaInfoOkPro, {
    consortiaId: id,
    consortiaName: name,
    consortiaSign: sign,
    consortiaIcon: icon,
    consortiaHeadName: nameOf(leaderOf(union)),
    consortiaLevel: level,
    consortiaCombat: `${powerOfUnion(union)}`,
    consortiaExp: `${exp}`,
    todayExp: dayOfUnion(union).exp,
    consortiaCurCount: membersOf(union).length,
    consortiaMaxCount: unionRoom(level),
    consortiaNotice: notice,
    consortiaQQ: qq,
    consortiaWX: wx,
    position: members[player.id]!,
    ...{ declaration, autoAllow, allowLevel, allowCombat },
    applyCount: applicants.length,
  });
}
on(ConsortiaGetConsortiaInfoPro, player => recordOf(player, ownUnion(player)));
// others may appoint him, hand the union over to him or give it another name; experience comes by itself
mirror(
  player => {
    // This yields what is watched for changes. Level and experience are left out on purpose of the
    // rule above, and a player without a union gives an empty record.
    const union = unionOf(player.id);
    if (!union) return {};
    const { name, sign, icon, notice, qq, wx, members, applicants } = union;
    return {
      flag: [name, sign, icon],
      texts: [notice, qq, wx],
      people: [members, applicants, nameOf(leaderOf(union))],
    };
  },
  (player, _, isEntering) => {
    // After leaving there is no record to send, and on entering nothing is sent from here either.
    const union = unionOf(player.id);
    if (union && !isEntering) return recordOf(player, union);
  },
);
on(ConsortiaGetConsortiaLogListPro, player => {
  // Four parallel lists. The words of an entry are joined by '|', and paramCount says how many
  // there were.
  const entries = logOf(ownUnion(player));
  return reply(ConsortiaGetConsortiaLogListOkPro, {
    logId: entries.map(({ id }) => id),
    paramCount: entries.map(({ words }) => words.length),
    param: entries.map(({ words }) => words.join('|')),
    logTime: entries.map(({ time }) => time),
  });
});

on(ConsortiaRenameConsortiaPro, (player, { iconId, consortiaName, sign }) => {
  // The union itself is passed along, so that it may keep its name and change only the sign or the
  // icon.
  const union = officeOf(player, LEADER),
    flag = checkFlag(consortiaName, sign, iconId, union);
  // Refused before payment, as the jade would otherwise buy nothing. One difference among the
  // three is enough to go on.
  if (flag.name === union.name && flag.sign === union.sign && flag.icon === union.icon)
    refuse('名称与旗号都没有变化');
  player.pay(CCYID.JADE, UNION_NAME_PRICE);
  Object.assign(union, flag);
  tell(union);
  return reply(ConsortiaRenameConsortiaOkPro, { newConsortiaName: flag.name });
});
on(ConsortiaChangeConsortiaSettingPro, (player, typed) => {
  // Lengths are measured on what written returns, because that is what gets stored, not what was
  // typed.
  const union = officeOf(player, LEADER),
    notice = written(typed.notice, 3),
    [qq, wx] = [written(typed.qq), written(typed.wx)];
  if (notice.length > LONGEST_UNION_NOTICE || Math.max(qq.length, wx.length) > LONGEST_UNION_CONTACT)
    refuse('文字过长');
  Object.assign(union, { notice, qq, wx });
  tell(union);
  return reply(ConsortiaChangeConsortiaSettingOkPro);
});
on(ConsortiaUpdateAuditSettingPro, (player, { declaration: typed, autoAllow, allowLevel, allowCombat }) => {
  const union = officeOf(player, LEADER),
    declaration = written(typed, 2);
  if (declaration.length > LONGEST_UNION_DECLARATION) refuse('宣言过长');
  // Written as a negated comparison to catch text that is no number: 'abc' becomes NaN, for which
  // both < 0 and >= 0 are false, so a plain < 0 would let it pass.
  if (allowLevel < 0 || !(Number(allowCombat) >= 0)) refuse('条件有误');
  // autoAllow becomes 0 or 1 whatever was sent, as the list of unions subtracts these values to
  // sort. allowCombat stays text and is converted where it is compared.
  Object.assign(union, { declaration, autoAllow: Number(autoAllow > 0), allowLevel, allowCombat });
  return reply(ConsortiaUpdateAuditSettingOkPro);
});

// As the shop's customer stands the union, so whoever has none is refused.
customers[MarketEnum.UnionShop] = ownUnion;
// The measure is the union's level; here a player without a union counts as 0 and isn't refused.
measures[MarketEnum.UnionShop] = player => unionOf(player.id)?.level ?? 0;
