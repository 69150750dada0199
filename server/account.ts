// From the account login into the game: the account's role, or a new one.
import {
  AccountCreateRoleActorOkPro,
  AccountCreateRoleActorPro,
  AccountGetRandomNameOkPro,
  AccountGetRandomNamePro,
  AccountLoginOkPro,
  AccountLoginPro,
  AccountRoleActorLoginOkPro,
  AccountRoleActorLoginPro,
} from '@script/proto/account';
import { PlayerSendCreateRoleGiftPro } from '@script/proto/player';
import { SystemShakeHandsPro } from '@script/proto/system';
import { deedsToday, newPlayer, onGuest, playerWith, profile, refuse, reply } from './frame';
import { comeBack } from './income';
import { checkName, giveStart, recordOf } from './player';
import { personName, sectName, sectStem } from './names';
import { redeem } from './sessions';

onGuest(AccountLoginPro, (client, { uuid, token }) => {
  if (!redeem(token, uuid)) refuse('登录已失效，请重新进入');
  client.account = uuid;
  const player = playerWith(uuid);
  return reply(AccountLoginOkPro, player && { playerIds: [player.id], playerNames: [player.name] });
});

onGuest(AccountGetRandomNamePro, (_, { sex }) =>
  reply(AccountGetRandomNameOkPro, { name: sex ? personName(sex) : sectStem() }),
);

onGuest(AccountCreateRoleActorPro, ({ account }, { playerName, roleId }) => {
  if (!account) refuse('请先登录');
  if (playerWith(account)) refuse('此账号已有角色');
  const name = checkName(playerName),
    player = newPlayer(account);
  Object.assign(profile(player), { name, sect: sectName(), figure: roleId });
  giveStart(player);
  return reply(AccountCreateRoleActorOkPro, { playerId: [player.id], playerName: [name] });
});

onGuest(AccountRoleActorLoginPro, (client, { playerId }) => {
  const player = playerWith(client.account);
  if (player?.id !== playerId) refuse('没有这个角色');
  comeBack(player);
  client.enter(player);
  if (!deedsToday(player).login) player.did('login');
  const record = reply(AccountRoleActorLoginOkPro, recordOf(player)),
    isFirst = !profile(player).welcomed;
  profile(player).welcomed = true;
  return isFirst ? [record, reply(PlayerSendCreateRoleGiftPro)] : record;
});

onGuest(SystemShakeHandsPro, (_, { code }) => reply(SystemShakeHandsPro, { code }));
